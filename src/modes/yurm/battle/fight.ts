// A fight of the auto-chess within the shared battle: how it begins, its countdown, and who hears of what happens.
import { Battle } from '../../../battle/battle.ts'
import { battleFields, unitFields } from '../../../battle/fields.ts'
import { joins } from '../../../battle/moments.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { TUN } from '../tables/tuning.ts'
import type { BondId, YurmFightUnit } from '../types.ts'
import { newInfo, type YurmBattleInfo } from './info.ts'
import { wayOf } from './units.ts'

battleFields(() => ({ yurmInfo: null }))
unitFields(() => ({ yurmU: null }))

/** So much action value has passed. */
function yurmTick(battle: Battle, d: number): void {
  const { yurm, yurmInfo: info } = battle
  if (!yurm || !info || battle.over) return
  battle.yurmCheck()
  if (battle.over) return
  battle.yurmItemsTick(d)
  battle.yurmKitsTick()
  if (battle.over) return
  info.t += d
  if (info.left === null) {
    if (yurm.limit !== null && info.t >= yurm.limit) battle.finish(false)
    return
  }
  info.left = Math.max(0, info.left - d)
  if (yurm.kind === 'boss' && !info.finale && info.left > 0 && info.left < TUN.finaleAt) {
    info.finale = true
    battle.push({ t: 'yurmPhase', k: 'finale' })
  }
  if (info.left > 0) return
  battle.push({ t: 'text', text: 'Отсчёт закончился. Узел не пройден.', warn: true })
  battle.finish(false)
}

/** An ally has acted. */
function yurmActed(battle: Battle, u: BattleUnit, ult: boolean): void {
  battle.yurmMember(u)
  battle.yurmItemsAfter(u, ult)
}

function yurmKilled(battle: Battle, foe: BattleUnit, src: BattleUnit | null): void {
  battle.yurmKills.push(foe.id)
  battle.yurmEchoKill(foe, src)
  battle.yurmItemsKill(foe, src)
  battle.yurmKitsKill(foe, src)
  battle.yurmHeatMove(foe)
  const info = battle.yurmInfo
  if (info && battle.yurmTier('dot') > 0 && !foe.data.boss && !foe.data.elite) info.overQ++
}

const fight = extend(Battle, {
  /** The tier of a bond, from 0; −1 when it isn't in force. */
  yurmTier(bond: BondId): number {
    return this.yurm?.tiers[bond] ?? -1
  },

  yurmStart(): void {
    const { yurm } = this
    if (!yurm) return
    const info = newInfo()
    this.yurmInfo = info
    info.left = yurm.countdown
    this.yurmFoes(this.enemies, 0)
    for (const foe of this.enemies) foe.av = wayOf(foe)
    this.opts.party.forEach((spec, i) => {
      const about = spec.yurm === undefined ? undefined : yurm.units[spec.yurm]
      if (!about) return
      this.allies[i].yurmU = about
      info.units.push(this.allies[i])
    })
    this.yurmOffUnits()
    this.yurmBondsStart()
    this.yurmItemsStart()
    this.yurmKitsStart()
    this.yurmBondUnits()
  },

  /** The bonds answer the extra actions and ultimates since the last time. */
  yurmQueue(): void {
    const info = this.yurmInfo
    if (!info || this.over) return
    const { oneMoreQ, ultQ } = info
    info.oneMoreQ = []
    info.ultQ = []
    for (const u of oneMoreQ) this.yurmOneMore(u)
    for (const u of ultQ) this.yurmEnergyUlt(u)
  },
})

joins(({ yurm }) => !!yurm)({
  start(battle) {
    battle.yurmStart()
  },
  tick(battle, d) {
    yurmTick(battle, d)
  },
  wakes(battle, u) {
    battle.yurmBondsTurn(u)
    battle.yurmItemsTurn(u)
    battle.yurmKitsTurn(u)
  },
  acted(battle, u, kind) {
    yurmActed(battle, u, kind === 'ult')
    battle.yurmKitsAfter(u, kind)
    battle.yurmQueue()
    battle.yurmCheck()
  },
  beaten(battle, src, foe) {
    yurmKilled(battle, foe, src)
  },
  lastChance(battle, u) {
    const { yurm, yurmInfo: info } = battle
    if (!yurm || !info || !u.yurmU) return false
    if (battle.yurmKitsNear(u) || battle.yurmKitsNearAny(u)) return true
    info.near++
    u.hp = u.maxHp
    u.dots = []
    const cost = info.left === null ? 0 : Math.round(yurm.near * battle.yurmKitsNearMul(u))
    // A countdown that battle ends runs out with the next moment that passes.
    if (info.left !== null) info.left = Math.max(0, info.left - cost)
    battle.push({ t: 'revive', u, hp: u.hp, text: cost ? `О гибели! Отсчёт −${cost}` : 'О гибели!' })
    battle.push({ t: 'yurmNear', u, cost })
    battle.yurmMisfortune(u)
    battle.yurmKitsNearAfter(u)
    return true
  },
})

type Fight = typeof fight
declare module '../../../battle/battle.ts' {
  interface Battle extends Fight {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** In a fight of the auto-chess, from its start on. */
    yurmInfo: YurmBattleInfo | null
  }
  interface UnitFields {
    /** What the board knows of an ally. */
    yurmU: YurmFightUnit | null
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** A turning point of the fight. */
    yurmPhase: { k: string }
    /** `u` was saved from death, and what that took off the countdown. */
    yurmNear: { u: BattleUnit; cost: number }
  }
}
