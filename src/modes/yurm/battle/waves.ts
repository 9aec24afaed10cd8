// What the foes of an auto-chess fight are worth: their stars, the big piggy bank, and what a boss gives a whole wave.
import { doBreak } from '../../../battle/abilities/breaks.ts'
import type { Battle } from '../../../battle/battle.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { PHASE_FX } from '../tables/rivals.ts'
import { TUN } from '../tables/tuning.ts'
import { lasting } from './lasting.ts'
import { aside } from './units.ts'

/** Of `hp`, as whole points. */
function setHp(foe: BattleUnit, hp: number): void {
  foe.maxHp = Math.max(1, Math.round(hp))
  foe.hp = foe.maxHp
  foe.base.hp = foe.maxHp
}

/** While the boss's shield stands, no foe loses toughness. */
function yurmAura(battle: Battle, boss: BattleUnit, list: readonly BattleUnit[]): void {
  const { name, shield = 0 } = PHASE_FX.aura
  boss.shield = Math.round(boss.maxHp * shield * (list.length - 1))
  if (!boss.shield) return
  boss.shieldT = 999
  for (const foe of list) lasting(foe, name, 'toughIn', -1)
  if (battle.yurmInfo) battle.yurmInfo.aura = boss
  battle.push({ t: 'yurmPhase', k: 'aura' })
}

/** Whoever joins a wave that is being fought was made without the factors of the fight. */
export function yurmReinforce(battle: Battle, list: readonly BattleUnit[]): void {
  const { yurm } = battle
  if (!yurm) return
  for (const foe of list) {
    if (foe.yurmDone) continue
    foe.yurmDone = true
    setHp(foe, foe.maxHp * yurm.foeHp)
    foe.base.spd *= yurm.spdMul
    foe.yurmStar = 1
  }
}

/** Gives the foes of a wave what their stars and their boss are worth. */
export function yurmFoes(battle: Battle, list: readonly BattleUnit[], wave: number): void {
  const { yurm, yurmInfo: info } = battle
  if (!yurm || !info) return
  // An aura that fell with its whole wave breaks over nobody else.
  info.aura = null
  info.auraBreak = null
  list.forEach((foe, slot) => {
    if (foe.yurmDone) return
    foe.yurmDone = true
    const star = yurm.stars[wave]?.[slot] ?? 1
    const big = wave === 0 && slot === yurm.big
    setHp(foe, foe.maxHp * TUN.starHp[star - 1] * (big ? TUN.bigDazazar : 1))
    foe.base.atk = (foe.base.atk ?? 0) * TUN.starAtk[star - 1]
    foe.base.spd *= yurm.spdMul
    foe.yurmStar = star
    if (!big) return
    foe.yurmBig = true
    foe.name = 'Большая свинка-копилка'
    info.bigStep = 0
  })
  const boss = list.find(({ data }) => data.boss)
  const fx = yurm.phaseFx[wave]
  if (!boss || !fx) return
  if (fx === 'aura') yurmAura(battle, boss, list)
  else if (fx === 'wrath') {
    const { name, dmg = 0 } = PHASE_FX.wrath
    lasting(boss, name, 'dmgP', dmg)
    battle.push({ t: 'yurmPhase', k: 'wrath' })
  }
}

/** The aura is gone once somebody has emptied its shield. */
export function yurmCheck(battle: Battle): void {
  const info = battle.yurmInfo
  const breaker = info?.auraBreak
  if (!info || !breaker || battle.over) return
  info.auraBreak = null
  info.aura = null
  const { name, cut = 0, cutBoss = 0 } = PHASE_FX.aura
  for (const foe of battle.enemies) foe.buffs = foe.buffs.filter((buff) => buff.name !== name)
  battle.push({ t: 'yurmPhase', k: 'auraBreak' })
  const e = breaker.elem
  aside(battle, breaker, 'follow', () => {
    for (const foe of battle.living) {
      const raw = foe.maxHp * (foe.data.boss ? cutBoss : cut)
      battle.hit(breaker, foe, 0, { raw, e, kind: 'follow', label: 'Аура разбита' })
      if (!alive(foe) || foe.broken) continue
      foe.tough = 0
      doBreak(battle, breaker, foe, e)
    }
  })
  battle.cleanup()
}
