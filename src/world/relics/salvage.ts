// Salvaging many relics at once: which may go, what they pay, and the deed.
import { ITEMS } from '../../core/content/items.ts'
import type { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { relicWornBy } from '../roster/relics.ts'
import { RELIC_CRAFT } from './craft-table.ts'
import { type RelicFilter, relicFix } from './filter.ts'
import { salvageValue } from './sale.ts'
import { ensureRelics, filterRelics, relicWearers, sortRelics } from './stock.ts'

export interface RelicSalvageScope {
  /** Relics above +0 count too. */
  includeEnhanced?: boolean
}

export interface RelicSalvageListOptions extends RelicSalvageScope {
  filter?: Partial<RelicFilter>
  sortKey?: string
  sortDir?: number
  trashFirst?: boolean
}

export interface RelicSalvagePreview {
  count: number
  list: Relic[]
  remains: number
  credits: number
  /** The two rewards as they are shown; none when nothing is taken. */
  items: { id: string; name: string; rar: number; count: number }[]
  hasEnhanced: boolean
  hasTrash: boolean
  maxLvl: number
}

const inScope = (relic: Relic, { includeEnhanced }: RelicSalvageScope): boolean => !!includeEnhanced || relic.lvl <= 0

function relicWorn(game: Game, uid: number): boolean {
  return relicWornBy(game, uid) !== undefined
}

/** Whether the salvage grid lists it, which it does with locked relics too. */
function relicSalvageable(game: Game, relic: Relic | undefined, scope: RelicSalvageScope = {}): boolean {
  return !!relic && !relicWorn(game, relic.uid) && inScope(relicFix(relic), scope)
}

/** @public */
export function relicCanSalvage(game: Game, relic: Relic | undefined, scope?: RelicSalvageScope): boolean {
  return relicSalvageable(game, relic, scope) && !relic?.lock
}

/** All for which `relicSalvageable` holds, in the bag's order, with one walk over the roster. */
export function spareRelics(game: Game, scope: RelicSalvageScope = {}): Relic[] {
  const worn = relicWearers(game)
  return ensureRelics(game).filter((relic) => inScope(relic, scope) && !worn.has(relic.uid))
}

export function relicSalvageableTotal(game: Game, scope?: RelicSalvageScope): number {
  return spareRelics(game, scope).filter(({ lock }) => !lock).length
}

/** Locked relics come last. */
export function relicSalvageList(game: Game, options: RelicSalvageListOptions = {}): Relic[] {
  const { filter, sortKey, sortDir, trashFirst } = options
  const spare = spareRelics(game, options)
  return sortRelics(game, filter ? filterRelics(spare, filter) : spare, sortKey, sortDir, { salvage: true, trashFirst })
}

/** Leaves out what is gone, worn or locked, and whatever comes after the cap. */
export function relicSalvagePreview(game: Game, uids: readonly number[]): RelicSalvagePreview {
  const asked = new Map<number, Relic | undefined>(uids.map((uid) => [uid, undefined]))
  for (const relic of asked.size ? spareRelics(game, { includeEnhanced: true }) : []) {
    if (!relic.lock && asked.has(relic.uid)) asked.set(relic.uid, relic)
  }
  const list = [...asked.values()].filter((relic) => !!relic).slice(0, RELIC_CRAFT.salvageCap)
  const remains = list.reduce((sum, relic) => sum + salvageValue(relic), 0)
  const credits = list.length * RELIC_CRAFT.credits
  const maxLvl = Math.max(0, ...list.map(({ lvl }) => lvl))
  const rewards = [
    { id: 'remains', name: ITEMS.remains.name, rar: 5, count: remains },
    { id: 'credits', name: 'Кредиты', rar: 3, count: credits },
  ]
  return {
    count: list.length,
    list,
    remains,
    credits,
    items: list.length ? rewards : [],
    hasEnhanced: maxLvl > 0,
    hasTrash: list.some(({ trash }) => trash),
    maxLvl,
  }
}

/** Does what the preview says and returns it; nothing when no relic can go. */
export function relicSalvage(game: Game, uids: readonly number[]): RelicSalvagePreview | undefined {
  const preview = relicSalvagePreview(game, uids)
  if (!preview.count) return undefined
  const { inv } = game.state
  const gone = new Set(preview.list)
  inv.relics = inv.relics.filter((relic) => !gone.has(relic))
  game.give({ items: { remains: preview.remains } })
  game.state.credits += preview.credits
  return preview
}
