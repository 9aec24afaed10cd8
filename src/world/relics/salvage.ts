// Salvaging many relics at once: which may go, what they pay, and the deed.
import { ITEMS } from '../../core/content/items.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { RELIC_CRAFT } from './craft-table.ts'
import { type RelicFilter, relicFix } from './filter.ts'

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
  return game.relicWornBy(uid) !== undefined
}

/** Whether the salvage grid lists it, which it does with locked relics too. */
function relicSalvageable(game: Game, relic: Relic | undefined, scope: RelicSalvageScope = {}): boolean {
  return !!relic && !relicWorn(game, relic.uid) && inScope(relicFix(relic), scope)
}

export function relicCanSalvage(game: Game, relic: Relic | undefined, scope?: RelicSalvageScope): boolean {
  return relicSalvageable(game, relic, scope) && !relic?.lock
}

const salvage = extend(Game, {
  /** All for which `relicSalvageable` holds, in the bag's order, with one walk over the roster. */
  spareRelics(scope: RelicSalvageScope = {}): Relic[] {
    const worn = this.relicWearers()
    return this.ensureRelics().filter((relic) => inScope(relic, scope) && !worn.has(relic.uid))
  },

  relicSalvageableTotal(scope?: RelicSalvageScope): number {
    return this.spareRelics(scope).filter(({ lock }) => !lock).length
  },

  /** Locked relics come last. */
  relicSalvageList(options: RelicSalvageListOptions = {}): Relic[] {
    const { filter, sortKey, sortDir, trashFirst } = options
    const spare = this.spareRelics(options)
    return this.sortRelics(filter ? this.filterRelics(spare, filter) : spare, sortKey, sortDir, { salvage: true, trashFirst })
  },

  /** Leaves out what is gone, worn or locked, and whatever comes after the cap. */
  relicSalvagePreview(uids: readonly number[]): RelicSalvagePreview {
    const asked = new Map<number, Relic | undefined>(uids.map((uid) => [uid, undefined]))
    for (const relic of asked.size ? this.spareRelics({ includeEnhanced: true }) : []) {
      if (!relic.lock && asked.has(relic.uid)) asked.set(relic.uid, relic)
    }
    const list = [...asked.values()].filter((relic) => !!relic).slice(0, RELIC_CRAFT.salvageCap)
    const remains = list.reduce((sum, relic) => sum + this.salvageValue(relic), 0)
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
  },

  /** Does what the preview says and returns it; nothing when no relic can go. */
  relicSalvage(uids: readonly number[]): RelicSalvagePreview | undefined {
    const preview = this.relicSalvagePreview(uids)
    if (!preview.count) return undefined
    const { inv } = this.state
    const gone = new Set(preview.list)
    inv.relics = inv.relics.filter((relic) => !gone.has(relic))
    this.give({ items: { remains: preview.remains } })
    this.state.credits += preview.credits
    return preview
  },
})

type Salvage = typeof salvage
declare module '../game.ts' {
  interface Game extends Salvage {}
}
