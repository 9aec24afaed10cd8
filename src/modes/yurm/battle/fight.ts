// A fight of the auto-chess within the shared battle: how it begins, its countdown, and who hears of what happens.
import { Battle } from '../../../battle/battle.ts'
import { battleFields, unitFields } from '../../../battle/fields.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { TUN } from '../tables/tuning.ts'
import type { BondId, YurmFightUnit } from '../types.ts'
import { newInfo, type YurmBattleInfo } from './info.ts'
import { wayOf } from './units.ts'

battleFields(() => ({ yurmInfo: null }))
unitFields(() => ({ yurmU: null }))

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

  /** So much action value has passed. */
  yurmTick(d: number): void {
    const { yurm, yurmInfo: info } = this
    if (!yurm || !info || this.over) return
    this.yurmCheck()
    if (this.over) return
    this.yurmItemsTick(d)
    this.yurmKitsTick()
    if (this.over) return
    info.t += d
    if (info.left === null) {
      if (yurm.limit !== null && info.t >= yurm.limit) this.finish(false)
      return
    }
    info.left = Math.max(0, info.left - d)
    if (yurm.kind === 'boss' && !info.finale && info.left > 0 && info.left < TUN.finaleAt) {
      info.finale = true
      this.push({ t: 'yurmPhase', k: 'finale' })
    }
    if (info.left > 0) return
    this.push({ t: 'text', text: 'Отсчёт закончился. Узел не пройден.', warn: true })
    this.finish(false)
  },

  /** An ally has acted. */
  yurmActed(u: BattleUnit, ult: boolean): void {
    this.yurmMember(u)
    this.yurmItemsAfter(u, ult)
  },

  yurmKilled(foe: BattleUnit, src: BattleUnit | null): void {
    this.yurmKills.push(foe.id)
    this.yurmEchoKill(foe, src)
    this.yurmItemsKill(foe, src)
    this.yurmKitsKill(foe, src)
    this.yurmHeatMove(foe)
    const info = this.yurmInfo
    if (info && this.yurmTier('dot') > 0 && !foe.data.boss && !foe.data.elite) info.overQ++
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

wrap(
  Battle,
  'memo',
  (previous) =>
    function (...told) {
      previous.apply(this, told)
      if (!this.yurm) return
      const [moment, ctx] = told
      if (moment === 'start') this.yurmStart()
      if (!this.yurmInfo) return
      if (moment === 'tick') this.yurmTick(ctx.d)
      else if (moment === 'turn') {
        this.yurmBondsTurn(ctx.u)
        this.yurmItemsTurn(ctx.u)
        this.yurmKitsTurn(ctx.u)
      } else if (moment === 'after') {
        this.yurmActed(ctx.u, ctx.kind === 'ult')
        this.yurmKitsAfter(ctx.u, ctx.kind)
        this.yurmQueue()
        this.yurmCheck()
      } else if (moment === 'kill' && ctx.u.side === 'enemy') this.yurmKilled(ctx.u, ctx.src)
    },
)

wrap(
  Battle,
  'yurmNear',
  (previous) =>
    function (u) {
      const { yurm, yurmInfo: info } = this
      if (!yurm || !info || !u.yurmU) return previous.call(this, u)
      if (this.yurmKitsNear(u) || this.yurmKitsNearAny(u)) return true
      info.near++
      u.hp = u.maxHp
      u.dots = []
      const cost = info.left === null ? 0 : Math.round(yurm.near * this.yurmKitsNearMul(u))
      // A countdown that this ends runs out with the next moment that passes.
      if (info.left !== null) info.left = Math.max(0, info.left - cost)
      this.push({ t: 'revive', u, hp: u.hp, text: cost ? `О гибели! Отсчёт −${cost}` : 'О гибели!' })
      this.push({ t: 'yurmNear', u, cost })
      this.yurmMisfortune(u)
      this.yurmKitsNearAfter(u)
      return true
    },
)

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
