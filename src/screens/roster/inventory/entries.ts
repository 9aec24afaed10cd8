// What a tab of the inventory lists, and in which order.
import { CONES } from '../../../core/content/cones.ts'
import { ITEMS, type ItemDef, type ItemKind } from '../../../core/content/items.ts'
import { TRACE_PATH_LINES } from '../../../core/content/traces.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { TRACE_FOE_LINES } from '../../../world/growth/material-lines.ts'
import type { RelicFilter } from '../../../world/relics/filter.ts'
import { ensureRelics, filterRelics, sortRelics } from '../../../world/relics/stock.ts'
import { type EntryOf, INV_TABS, type InvEntry } from './tabs.ts'

/**
 * How the relic tab is narrowed and sorted. The inventory screen carries these fields itself and
 * can be passed to `invEntries` as it is.
 */
export interface RelicView {
  filter: RelicFilter
  slotKey: string
  sortKey: string
  sortDir: 1 | -1
}

const FAMILIES: readonly ItemDef['mat'][] = ['path', 'foe', 'echo', 'asc', 'tracks', 'shadow', 'syn']
const LINES = [...Object.keys(TRACE_PATH_LINES), ...Object.keys(TRACE_FOE_LINES)]

/**
 * Family counts first, then line, then tier: the second family, the third line and tier 3 give
 * 1000 + 20 + 3 = 1023. Tiers must stay below 10 and lines below 100, or one would spill into the
 * next. A family not listed gets -1000 and comes first.
 */
const materialRank = ({ mat, line, tier }: ItemDef): number =>
  1000 * FAMILIES.indexOf(mat) + 10 * (line ? LINES.indexOf(line) : 0) + (tier ?? 0)

function itemsOf(game: Game, kind: ItemKind): InvEntry[] {
  const held = Object.entries(game.state.inv.items)
    .map(([id, n]): EntryOf<'item'> => ({ kind: 'item', id, n, d: ITEMS[id] }))
    .filter(({ n, d }) => n > 0 && (d?.kind === kind || (kind === 'mat' && d?.kind === 'synmat')))
  // Tabs other than materials keep the order of the keys in the inventory.
  return kind === 'mat' ? held.sort((a, b) => materialRank(a.d) - materialRank(b.d)) : held
}

export function invEntries(ui: UI, tab: number, scr?: RelicView): InvEntry[] {
  const { game } = ui
  if (!game) return []
  const { id } = INV_TABS[tab]
  if (id === 'cones') return game.state.inv.cones.map((cn) => ({ kind: 'cone', cn, d: CONES[cn.id] }))
  if (id !== 'relics') return itemsOf(game, id)
  // Without a view the filter, slot and sort arguments are undefined, and the choice is left to
  // the relic functions.
  const passing = filterRelics(ensureRelics(game), scr?.filter, scr?.slotKey)
  return sortRelics(game, passing, scr?.sortKey, scr?.sortDir).map((rel) => ({ kind: 'relic', rel }))
}
