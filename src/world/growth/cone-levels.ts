// How a cone grows: aether and other cones give experience, copies superimpose it, ascensions lift its cap.
import { type ConeStats, coneStatsAt } from '../../core/cones.ts'
import { CONES } from '../../core/content/cones.ts'
import { ITEMS } from '../../core/content/items.ts'
import { extend } from '../../core/extend.ts'
import { ascCap, ascPhase } from '../../core/growth.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import { Game } from '../game.ts'
import type { ConeItem } from '../goods.ts'
import { MAX_LVL } from '../levels.ts'
import type { RosterEntry } from '../state.ts'
import { ASC } from './asc-table.ts'
import { AETHER, MOST_SUP, removeCones, wearerOf, wornCones } from './cone-stock.ts'
import { type Items, pathLine, tiered } from './material-lines.ts'
import {
  type AscCost,
  type AscInfo,
  ascensionCost,
  ascensionState,
  climb,
  defaultOf,
  type ExpBook,
  type ExpSpent,
  expTo,
  limitOf,
  type Progress,
  pay,
  payPlan,
  pickedBooks,
  planFor,
  reachOf,
  type UpPlan,
} from './plan.ts'

/** A cone with all its fields. */
export type WholeCone = Required<ConeItem>

const owned = (game: Game, cone?: ConeItem | null): cone is ConeItem => !!cone && game.state.inv.cones.includes(cone)

const conesOf = (game: Game, uids: readonly number[]): ConeItem[] => {
  const named = new Set(uids)
  return game.state.inv.cones.filter(({ uid }) => named.has(uid))
}

/** The other cones that are neither worn nor locked. */
function spareCones(game: Game, cone: ConeItem): ConeItem[] {
  const worn = wornCones(game.state)
  return game.state.inv.cones.filter(({ uid, lock }) => uid !== cone.uid && !lock && !worn.has(uid))
}

function coneAddExp(game: Game, cone: ConeItem, gain: number): void {
  Object.assign(cone, game.coneAfter(cone, gain))
}

/** Of leaving a phase; null for the last. */
export function coneAscCost(game: Game, cone: ConeItem, phase?: number): AscCost | null {
  const from = phase ?? game.coneFix(cone).asc
  const { rarity, path } = CONES[cone.id]
  const row = ASC.coneCost[rarity][from]
  return row
    ? ascensionCost(from, row.cr, { ...tiered(ASC.coneFoe[cone.id], row.foe), ...tiered(pathLine(path), row.path) })
    : null
}

export function coneWorn(game: Game, uid: number): boolean {
  return !!wearerOf(game.state, uid)
}

const coneLevels = extend(Game, {
  coneOf(uid: number | null | undefined): ConeItem | undefined {
    return this.state.inv.cones.find((cone) => cone.uid === uid)
  },

  /** Gives a cone of an old save the fields that it lacks. */
  coneFix(cone: ConeItem): WholeCone {
    if (cone.lvl === undefined) {
      cone.lvl = wearerOf(this.state, cone.uid)?.lvl ?? 1
      cone.asc = ascPhase(cone.lvl)
      cone.exp = 0
    }
    cone.exp ??= 0
    cone.asc ??= 0
    cone.lock ??= false
    return cone as WholeCone
  },

  /** A cone without a level of its own has that of its wearer. */
  coneLvlOf(cone: ConeItem, wearer?: RosterEntry): { lvl: number; asc: number; cap: number } {
    const lvl = cone.lvl ?? (wearer ?? wearerOf(this.state, cone.uid))?.lvl ?? 1
    const asc = cone.lvl === undefined ? ascPhase(lvl) : (cone.asc ?? 0)
    return { lvl, asc, cap: ascCap(asc) }
  },

  coneStatsOf(cone: ConeItem): ConeStats {
    const { lvl, asc } = this.coneLvlOf(cone)
    return coneStatsAt(cone.id, lvl, asc)
  },

  /** Tells whether the cone is locked now. */
  toggleConeLock(uid: number): boolean {
    const cone = this.coneOf(uid)
    if (cone) cone.lock = !cone.lock
    return !!cone?.lock
  },

  /** Experience to leave a level. */
  coneNeed(cone: ConeItem, level: number): number {
    return ASC.coneExp[CONES[cone.id].rarity][clamp(level, 1, MAX_LVL - 1) - 1]
  },

  coneBooks(): ExpBook[] {
    return AETHER.map((id) => ({ id, exp: ITEMS[id].coneExp ?? 0, have: this.state.inv.items[id] ?? 0 }))
  },

  coneCredits(experience: number): number {
    return Math.round((experience / ASC.coneCredit) * TUNING.upCredit)
  },

  coneToCap(cone: ConeItem): number {
    const whole = this.coneFix(cone)
    return expTo(whole, ascCap(whole.asc), (level) => this.coneNeed(cone, level))
  },

  coneAfter(cone: ConeItem, gain: number): Progress {
    const whole = this.coneFix(cone)
    return climb(whole, gain, ascCap(whole.asc), (level) => this.coneNeed(cone, level))
  },

  /** The cones that may be fed to this one. */
  coneFree(cone: ConeItem): ConeItem[] {
    return spareCones(this, cone).filter(({ id }) => !CONES[id].kaiskyn)
  },

  coneFeedExp(uids: readonly number[]): number {
    return conesOf(this, uids).reduce((sum, { id }) => sum + ASC.coneFodder[CONES[id].rarity], 0)
  },

  /** The player is asked before such fodder goes. */
  coneFeedRisky(uids: readonly number[]): boolean {
    return conesOf(this, uids).some(({ id, lvl = 1, sup }) => lvl > 1 || sup > 1 || CONES[id].rarity >= 5)
  },

  /** Spends aether and fodder. Experience beyond the cap is lost. */
  coneUseExp(cone: ConeItem, picks: Partial<Items>, fodder: readonly number[] = []): ExpSpent | null {
    if (!owned(this, cone)) return null
    const whole = this.coneFix(cone)
    const picked = pickedBooks(this.coneBooks(), picks)
    const free = new Set(this.coneFree(cone).map(({ uid }) => uid))
    if (whole.lvl >= ascCap(whole.asc) || !picked || !fodder.every((uid) => free.has(uid))) return null
    const gain = picked.gain + this.coneFeedExp(fodder)
    const cost = this.coneCredits(gain)
    if (!gain || this.state.credits < cost) return null
    const from = whole.lvl
    pay(this.state, cost, picked.items)
    removeCones(this.state, fodder)
    coneAddExp(this, cone, gain)
    return { from, to: whole.lvl, gain, cost }
  },

  /** The copies that may be merged into this one, the least grown first. */
  coneCopies(cone: ConeItem): ConeItem[] {
    return spareCones(this, cone)
      .filter(({ id }) => id === cone.id)
      .sort((a, b) => (a.lvl ?? 1) - (b.lvl ?? 1) || a.sup - b.sup)
  },

  /** The donor goes, with its levels. */
  coneMerge(cone?: ConeItem | null, donor?: ConeItem | null): { sup: number } | null {
    if (!owned(this, cone) || !donor || !this.coneCopies(cone).includes(donor) || cone.sup + donor.sup > MOST_SUP) return null
    cone.sup += donor.sup
    removeCones(this.state, [donor.uid])
    return { sup: cone.sup }
  },

  /** The special orders that can still be superimposed. */
  kaiskynSupTargets(): ConeItem[] {
    return this.state.inv.cones.filter(({ id, sup }) => CONES[id]?.kaiskyn && sup < MOST_SUP)
  },

  /** A special order takes an item in place of a copy. */
  coneKaiskynSup(cone?: ConeItem | null): { sup: number } | null {
    if (!cone || !this.kaiskynSupTargets().includes(cone) || !this.state.inv.items.kaiskyn_sup) return null
    pay(this.state, 0, { kaiskyn_sup: 1 })
    return { sup: ++cone.sup }
  },

  coneSupMode(): 'auto' | 'manual' {
    return this.state.coneSup === 'manual' ? 'manual' : 'auto'
  },

  setConeSup(mode: string): void {
    this.state.coneSup = mode === 'manual' ? 'manual' : 'auto'
  },

  coneAscInfo(cone: ConeItem): AscInfo {
    const { lvl, asc } = this.coneFix(cone)
    return ascensionState(this, lvl, asc, coneAscCost(this, cone))
  },

  coneAscend(cone: ConeItem): { from: number; to: number; cap: number } | null {
    if (!owned(this, cone)) return null
    const { asc: from, cost, why } = this.coneAscInfo(cone)
    if (why || !cost) return null
    pay(this.state, cost.credits, cost.items)
    cone.asc = cost.to
    return { from, to: cost.to, cap: ascCap(cost.to) }
  },

  coneLimit(cone: ConeItem): number {
    return limitOf(this.coneFix(cone).asc, this.grobraxLevel())
  },

  /** With aether only, never with fodder. */
  conePlan(cone: ConeItem, target: number): UpPlan {
    const { lvl, exp, asc } = this.coneFix(cone)
    return planFor(
      {
        lvl,
        exp,
        asc,
        limit: this.coneLimit(cone),
        need: (level) => this.coneNeed(cone, level),
        books: this.coneBooks(),
        credit: (experience) => this.coneCredits(experience),
        cost: (phase) => coneAscCost(this, cone, phase),
      },
      target,
      this.state,
    )
  },

  coneReach(cone: ConeItem): number {
    return reachOf(this.coneFix(cone).lvl, this.coneLimit(cone), (target) => this.conePlan(cone, target))
  },

  coneDefault(cone: ConeItem): number {
    const { lvl, asc } = this.coneFix(cone)
    return defaultOf(lvl, this.coneReach(cone), this.coneLimit(cone), ascCap(asc))
  },

  coneApply(cone: ConeItem, target: number): UpPlan | null {
    if (!owned(this, cone)) return null
    const plan = this.conePlan(cone, target)
    if (!plan.ok) return null
    payPlan(this.state, plan, false)
    cone.asc = plan.ascTo
    coneAddExp(this, cone, plan.sum)
    return plan
  },
})

type ConeLevels = typeof coneLevels
declare module '../game.ts' {
  interface Game extends ConeLevels {}
}
