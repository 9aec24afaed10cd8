// Spare cones: sorting them, locking them in bulk, and salvaging them for aether.
import { CONES } from '../../core/content/cones.ts'
import { ITEMS } from '../../core/content/items.ts'
import type { Game } from '../game.ts'
import type { ConeItem } from '../goods.ts'
import { addItem } from '../rewards/give.ts'
import { ASC, type ConeSort } from './asc-table.ts'
import { coneBooks, coneLvlOf, coneNeed, coneStatsOf } from './cone-levels.ts'
import { AETHER, MOST_SUP, removeCones, wornCones } from './cone-stock.ts'
import type { Items } from './material-lines.ts'
import { expTo } from './plan.ts'

export interface ConeSalvagePreview {
  /** Those accepted. */
  uids: number[]
  count: number
  hasRare4: boolean
  hasEnhanced: boolean
  maxLvl: number
  items: { id: string; count: number; name: string; rar: number }[]
}

export interface SalvageOptions {
  includeEnhanced?: boolean
}

export type ConeLockMode = 'unlock4' | 'lock4_down' | 'unlock4_extra'

/** The share of the invested experience that comes back, and the least for a cone above level 1. */
const REFUND = 0.8
const LEAST_REFUND = 500

const rarityOf = ({ id }: ConeItem): number => CONES[id]?.rarity ?? 0
const invested = ({ lvl = 1, exp = 0, asc = 0 }: ConeItem): boolean => lvl > 1 || exp > 0 || asc > 0
const enhanced = (cone: ConeItem): boolean => invested(cone) || cone.sup > 1

/** The test of `coneSalvageable` for many cones. */
function salvageable(game: Game, options: SalvageOptions | boolean = false): (cone: ConeItem) => boolean {
  const worn = wornCones(game.state)
  const any = typeof options === 'boolean' ? options : options.includeEnhanced
  return (cone) => !!ASC.coneSalvageYield[rarityOf(cone)] && !worn.has(cone.uid) && (any || !enhanced(cone))
}

/** The place of each text in an order, so that a long list compares numbers. */
const ranks = (texts: string[], language?: string): Map<string, number> =>
  new Map([...new Set(texts)].sort(new Intl.Collator(language).compare).map((text, i) => [text, i]))

function sortValue(game: Game, cones: readonly ConeItem[], key: ConeSort): (cone: ConeItem) => number {
  if (key === 'lvl') return (cone) => coneLvlOf(game, cone).lvl
  if (key === 'atk' || key === 'def' || key === 'hp') return (cone) => coneStatsOf(game, cone)[key]
  if (key === 'uid') return ({ uid }) => uid
  if (key !== 'name') return rarityOf
  const nameOf = ({ id }: ConeItem): string => CONES[id]?.name ?? ''
  const names = ranks(cones.map(nameOf), 'ru')
  return (cone) => names.get(nameOf(cone)) ?? 0
}

/** The lock that each four-star gets when just enough copies are kept for the last superimposition. */
function keepEnough(game: Game, fours: ConeItem[]): [ConeItem, boolean][] {
  const worn = wornCones(game.state)
  const spare = salvageable(game)
  const first = (test: (cone: ConeItem) => unknown, a: ConeItem, b: ConeItem): number => Number(!!test(b)) - Number(!!test(a))
  fours.sort(
    (a, b) =>
      first(({ uid }) => worn.has(uid), a, b) || first(invested, a, b) || b.sup - a.sup || first(({ lock }) => lock, a, b),
  )
  const kept: Items = {}
  return fours.map((cone) => {
    const enough = kept[cone.id] >= MOST_SUP
    kept[cone.id] = (kept[cone.id] ?? 0) + cone.sup
    return [cone, !enough || (!!cone.lock && !spare(cone))]
  })
}

/** Adds what a cone leaves. */
function addYield(game: Game, cone: ConeItem, payout: Items): void {
  const base = ASC.coneSalvageYield[rarityOf(cone)]
  if (base) payout[base.id] += base.count * cone.sup
  let refund = Math.floor(coneInvestedExp(cone) * REFUND)
  if ((cone.lvl ?? 1) > 1) refund = Math.max(refund, LEAST_REFUND)
  for (const { id, exp } of coneBooks(game).reverse()) {
    payout[id] += Math.floor(refund / exp)
    refund %= exp
  }
}

/** Locks aside. */
function coneSalvageable(game: Game, cone: ConeItem, options?: SalvageOptions | boolean): boolean {
  return salvageable(game, options)(cone)
}

export function coneInvestedExp(cone: ConeItem): number {
  return (cone.exp ?? 0) + expTo({ lvl: 1, exp: 0 }, cone.lvl ?? 1, (level) => coneNeed(cone, level))
}

/** A sorted copy. With `salvage`, unlocked cones come before their locked equals. */
export function sortCones(
  game: Game,
  cones: readonly ConeItem[],
  key: ConeSort = 'rarity',
  dir = 1,
  options: { salvage?: boolean } = {},
): ConeItem[] {
  const measure = sortValue(game, cones, key)
  const ids = ranks(cones.map(({ id }) => id))
  const places = new Map(game.state.inv.cones.map((cone, i) => [cone, i]))
  return cones
    .map((cone) => ({
      cone,
      value: measure(cone) * dir,
      lock: Number(!!(options.salvage && cone.lock)),
      rarity: rarityOf(cone) * dir,
      id: ids.get(cone.id) ?? 0,
      place: places.get(cone) ?? 0,
    }))
    .sort((a, b) => a.value - b.value || a.lock - b.lock || a.rarity - b.rarity || a.id - b.id || a.place - b.place)
    .map(({ cone }) => cone)
}

/** @public */
export function coneIsEnhanced(cone: ConeItem): boolean {
  return enhanced(cone)
}

/** @public */
export function coneCanSalvage(game: Game, cone: ConeItem, options?: SalvageOptions | boolean): boolean {
  return !cone.lock && coneSalvageable(game, cone, options)
}

export function coneSalvageableTotal(game: Game, options?: SalvageOptions | boolean): number {
  return game.state.inv.cones.filter(salvageable(game, options)).filter(({ lock }) => !lock).length
}

/** What the salvage screen shows, locked cones too. The screen's own record may stand for all three arguments. */
export function coneSalvageList(
  game: Game,
  sort: ConeSort | (SalvageOptions & { sortKey?: ConeSort; sortDir?: number; dir?: number }) = 'rarity',
  dir = 1,
  options?: SalvageOptions | boolean,
): ConeItem[] {
  if (typeof sort === 'object') return coneSalvageList(game, sort.sortKey, sort.sortDir ?? sort.dir, sort)
  return sortCones(game, game.state.inv.cones.filter(salvageable(game, options)), sort, dir, { salvage: true })
}

/** Tells how many locks changed. */
export function coneManageLock(game: Game, mode: ConeLockMode): number {
  const { cones } = game.state.inv
  const fours = cones.filter((cone) => rarityOf(cone) === 4)
  let wanted: [ConeItem, boolean][] = []
  if (mode === 'unlock4') wanted = fours.map((cone) => [cone, false])
  else if (mode === 'lock4_down') wanted = cones.filter((cone) => rarityOf(cone) <= 4).map((cone) => [cone, true])
  else if (mode === 'unlock4_extra') wanted = keepEnough(game, fours)
  const changed = wanted.filter(([cone, lock]) => !!cone.lock !== lock)
  for (const [cone, lock] of changed) cone.lock = lock
  return changed.length
}

/** Locked, worn and five-star cones are passed over, and all beyond the cap. */
export function coneSalvagePreview(game: Game, uids: readonly number[]): ConeSalvagePreview {
  const able = game.state.inv.cones.filter(salvageable(game, true)).filter(({ lock }) => !lock)
  const byUid = new Map(able.map((cone) => [cone.uid, cone]))
  const cones = [...new Set(uids)].flatMap((uid) => byUid.get(uid) ?? []).slice(0, ASC.coneSalvageCap)
  const payout = Object.fromEntries(AETHER.map((id) => [id, 0]))
  for (const cone of cones) addYield(game, cone, payout)
  return {
    uids: cones.map(({ uid }) => uid),
    count: cones.length,
    hasRare4: cones.some((cone) => rarityOf(cone) === 4),
    hasEnhanced: cones.some(enhanced),
    maxLvl: Math.max(1, ...cones.map(({ lvl = 1 }) => lvl)),
    items: AETHER.filter((id) => payout[id]).map((id) => ({ id, count: payout[id], name: ITEMS[id].name, rar: ITEMS[id].rar })),
  }
}

export function coneSalvage(game: Game, uids: readonly number[]): ConeSalvagePreview | null {
  const preview = coneSalvagePreview(game, uids)
  if (!preview.count) return null
  removeCones(game.state, preview.uids)
  for (const { id, count } of preview.items) addItem(game, id, count)
  return preview
}
