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
import { grobraxLevel } from '../rewards/experience.ts'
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
  Object.assign(cone, coneAfter(game, cone, gain))
}

/** Of leaving a phase; null for the last. */
export function coneAscCost(game: Game, cone: ConeItem, phase?: number): AscCost | null {
  const from = phase ?? coneFix(game, cone).asc
  const { rarity, path } = CONES[cone.id]
  const row = ASC.coneCost[rarity][from]
  return row
    ? ascensionCost(from, row.cr, { ...tiered(ASC.coneFoe[cone.id], row.foe), ...tiered(pathLine(path), row.path) })
    : null
}

/** @public */
export function coneWorn(game: Game, uid: number): boolean {
  return !!wearerOf(game.state, uid)
}

/** Gives a cone of an old save the fields that it lacks. */
export function coneFix(game: Game, cone: ConeItem): WholeCone {
  if (cone.lvl === undefined) {
    cone.lvl = wearerOf(game.state, cone.uid)?.lvl ?? 1
    cone.asc = ascPhase(cone.lvl)
    cone.exp = 0
  }
  cone.exp ??= 0
  cone.asc ??= 0
  cone.lock ??= false
  return cone as WholeCone
}

/** A cone without a level of its own has that of its wearer. */
export function coneLvlOf(game: Game, cone: ConeItem, wearer?: RosterEntry): { lvl: number; asc: number; cap: number } {
  const lvl = cone.lvl ?? (wearer ?? wearerOf(game.state, cone.uid))?.lvl ?? 1
  const asc = cone.lvl === undefined ? ascPhase(lvl) : (cone.asc ?? 0)
  return { lvl, asc, cap: ascCap(asc) }
}

export function coneStatsOf(game: Game, cone: ConeItem): ConeStats {
  const { lvl, asc } = coneLvlOf(game, cone)
  return coneStatsAt(cone.id, lvl, asc)
}

/** Tells whether the cone is locked now. */
export function toggleConeLock(game: Game, uid: number): boolean {
  const cone = coneOf(game, uid)
  if (cone) cone.lock = !cone.lock
  return !!cone?.lock
}

/** Experience to leave a level. */
export function coneNeed(cone: ConeItem, level: number): number {
  return ASC.coneExp[CONES[cone.id].rarity][clamp(level, 1, MAX_LVL - 1) - 1]
}

export function coneBooks(game: Game): ExpBook[] {
  return AETHER.map((id) => ({ id, exp: ITEMS[id].coneExp ?? 0, have: game.state.inv.items[id] ?? 0 }))
}

export function coneCredits(experience: number): number {
  return Math.round((experience / ASC.coneCredit) * TUNING.upCredit)
}

export function coneToCap(game: Game, cone: ConeItem): number {
  const whole = coneFix(game, cone)
  return expTo(whole, ascCap(whole.asc), (level) => coneNeed(cone, level))
}

export function coneAfter(game: Game, cone: ConeItem, gain: number): Progress {
  const whole = coneFix(game, cone)
  return climb(whole, gain, ascCap(whole.asc), (level) => coneNeed(cone, level))
}

/** The cones that may be fed to this one. */
export function coneFree(game: Game, cone: ConeItem): ConeItem[] {
  return spareCones(game, cone).filter(({ id }) => !CONES[id].kaiskyn)
}

export function coneFeedExp(game: Game, uids: readonly number[]): number {
  return conesOf(game, uids).reduce((sum, { id }) => sum + ASC.coneFodder[CONES[id].rarity], 0)
}

/** The player is asked before such fodder goes. */
export function coneFeedRisky(game: Game, uids: readonly number[]): boolean {
  return conesOf(game, uids).some(({ id, lvl = 1, sup }) => lvl > 1 || sup > 1 || CONES[id].rarity >= 5)
}

/** The copies that may be merged into this one, the least grown first. */
export function coneCopies(game: Game, cone: ConeItem): ConeItem[] {
  return spareCones(game, cone)
    .filter(({ id }) => id === cone.id)
    .sort((a, b) => (a.lvl ?? 1) - (b.lvl ?? 1) || a.sup - b.sup)
}

/** The donor goes, with its levels. */
export function coneMerge(game: Game, cone?: ConeItem | null, donor?: ConeItem | null): { sup: number } | null {
  if (!owned(game, cone) || !donor || !coneCopies(game, cone).includes(donor) || cone.sup + donor.sup > MOST_SUP) return null
  cone.sup += donor.sup
  removeCones(game.state, [donor.uid])
  return { sup: cone.sup }
}

/** The special orders that can still be superimposed. */
export function kaiskynSupTargets(game: Game): ConeItem[] {
  return game.state.inv.cones.filter(({ id, sup }) => CONES[id]?.kaiskyn && sup < MOST_SUP)
}

/** A special order takes an item in place of a copy. */
export function coneKaiskynSup(game: Game, cone?: ConeItem | null): { sup: number } | null {
  if (!cone || !kaiskynSupTargets(game).includes(cone) || !game.state.inv.items.kaiskyn_sup) return null
  pay(game.state, 0, { kaiskyn_sup: 1 })
  return { sup: ++cone.sup }
}

export function coneSupMode(game: Game): 'auto' | 'manual' {
  return game.state.coneSup === 'manual' ? 'manual' : 'auto'
}

export function setConeSup(game: Game, mode: string): void {
  game.state.coneSup = mode === 'manual' ? 'manual' : 'auto'
}

export function coneAscInfo(game: Game, cone: ConeItem): AscInfo {
  const { lvl, asc } = coneFix(game, cone)
  return ascensionState(game, lvl, asc, coneAscCost(game, cone))
}

export function coneAscend(game: Game, cone: ConeItem): { from: number; to: number; cap: number } | null {
  if (!owned(game, cone)) return null
  const { asc: from, cost, why } = coneAscInfo(game, cone)
  if (why || !cost) return null
  pay(game.state, cost.credits, cost.items)
  cone.asc = cost.to
  return { from, to: cost.to, cap: ascCap(cost.to) }
}

export function coneLimit(game: Game, cone: ConeItem): number {
  return limitOf(coneFix(game, cone).asc, grobraxLevel(game))
}

/** With aether only, never with fodder. */
export function conePlan(game: Game, cone: ConeItem, target: number): UpPlan {
  const { lvl, exp, asc } = coneFix(game, cone)
  return planFor(
    {
      lvl,
      exp,
      asc,
      limit: coneLimit(game, cone),
      need: (level) => coneNeed(cone, level),
      books: coneBooks(game),
      credit: (experience) => coneCredits(experience),
      cost: (phase) => coneAscCost(game, cone, phase),
    },
    target,
    game.state,
  )
}

export function coneReach(game: Game, cone: ConeItem): number {
  return reachOf(coneFix(game, cone).lvl, coneLimit(game, cone), (target) => conePlan(game, cone, target))
}

export function coneDefault(game: Game, cone: ConeItem): number {
  const { lvl, asc } = coneFix(game, cone)
  return defaultOf(lvl, coneReach(game, cone), coneLimit(game, cone), ascCap(asc))
}

export function coneOf(game: Game, uid: number | null | undefined): ConeItem | undefined {
  return game.state.inv.cones.find((cone) => cone.uid === uid)
}

const coneLevels = extend(Game, {
  /** Spends aether and fodder. Experience beyond the cap is lost. */
  coneUseExp(cone: ConeItem, picks: Partial<Items>, fodder: readonly number[] = []): ExpSpent | null {
    if (!owned(this, cone)) return null
    const whole = coneFix(this, cone)
    const picked = pickedBooks(coneBooks(this), picks)
    const free = new Set(coneFree(this, cone).map(({ uid }) => uid))
    if (whole.lvl >= ascCap(whole.asc) || !picked || !fodder.every((uid) => free.has(uid))) return null
    const gain = picked.gain + coneFeedExp(this, fodder)
    const cost = coneCredits(gain)
    if (!gain || this.state.credits < cost) return null
    const from = whole.lvl
    pay(this.state, cost, picked.items)
    removeCones(this.state, fodder)
    coneAddExp(this, cone, gain)
    return { from, to: whole.lvl, gain, cost }
  },

  coneApply(cone: ConeItem, target: number): UpPlan | null {
    if (!owned(this, cone)) return null
    const plan = conePlan(this, cone, target)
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
