// What comes last at a moment of the fight, after the answers of every folder: the bonds' own units, the countdown and its rescues.

import { decideBattle } from '../../../battle/turns/ending.ts'
import { yurmMarks } from '../bonds/start.ts'
import { yurmTier } from '../bonds/tiers.ts'
import { TUN } from '../tables/tuning.ts'
import { yurmQueue } from './fight.ts'
import { joinFight } from './join.ts'
import { yurmBondUnits } from './summons.ts'
import { yurmCheck } from './waves.ts'

joinFight({
  start(battle) {
    yurmBondUnits(battle)
  },

  foes(battle, foes) {
    if (foes === battle.enemies && yurmTier(battle, 'aoe') >= 0) yurmMarks(battle)
  },

  tick(battle, d) {
    const { yurm, yurmInfo: info } = battle
    if (!yurm || !info || battle.over) return
    info.t += d
    if (info.left === null) {
      if (yurm.limit !== null && info.t >= yurm.limit) decideBattle(battle, false)
      return
    }
    info.left = Math.max(0, info.left - d)
    if (yurm.kind === 'boss' && !info.finale && info.left > 0 && info.left < TUN.finaleAt) {
      info.finale = true
      battle.push({ t: 'yurmPhase', k: 'finale' })
    }
    if (info.left > 0) return
    battle.push({ t: 'text', text: 'Отсчёт закончился. Узел не пройден.', warn: true })
    decideBattle(battle, false)
  },

  /** What a turn spends is counted from what it has begun with, its gifts too. */
  begun(battle) {
    const info = battle.yurmInfo!
    info.sp = battle.sp
    info.spBefore = battle.sp
    if (info.spItem !== null) info.spItem = battle.sp
  },

  acted(battle) {
    yurmQueue(battle)
    yurmCheck(battle)
  },

  foeWakes(battle, foe) {
    battle.tell('beforeFoe', foe)
    battle.cleanup()
  },

  lastChance(battle, u) {
    const { yurm, yurmInfo: info } = battle
    if (!yurm || !info || !u.yurmU) return false
    info.near++
    u.hp = u.maxHp
    u.dots = []
    const cost = info.left === null ? 0 : Math.round(yurm.near * battle.times('rescueCost', u))
    // A countdown that this ends runs out with the next moment that passes.
    if (info.left !== null) info.left = Math.max(0, info.left - cost)
    battle.push({ t: 'revive', u, hp: u.hp, text: cost ? `О гибели! Отсчёт −${cost}` : 'О гибели!' })
    battle.push({ t: 'yurmNear', u, cost })
    battle.tell('rescued', u)
    return true
  },
})
