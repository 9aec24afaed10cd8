// The list beside a debug form, from which its entry is picked with the mouse.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { debugPlolokCatalog } from '../../../battle/screen/glaiklor/debug-page.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import { debugMusicCatalog } from '../../music/catalog.ts'
import { charIds, chosen, coneIds, heldOf, itemIds, itemOf } from '../grants/lists.ts'
import { debugSceneCatalog } from '../scenes/form.ts'
import { sceneNow } from '../scenes/kinds.ts'
import { type DebugMenuState, RAR_TXT } from '../state.ts'
import { tabsOf } from '../tabs.ts'

export interface Catalog {
  /** Where it is scrolled to belongs to this key. */
  view: string
  /** The row of the form whose value it lists. */
  row: number
  items: readonly ListItem[]
  sel: number
  choose(i: number): void
}

function charItem(game: Game, id: string): ListItem {
  const kit = game.kitOf(id)
  const hero = game.state.roster[id]
  return {
    label: CHARS[kit].name,
    col: hero ? C.cream : C.sub,
    right: hero ? t(`ур. ${hero.lvl} · E${hero.eid}`, `lv. ${hero.lvl} · E${hero.eid}`) : 'нет',
    rcol: hero ? C.ok : C.dim,
    icon: (c, x, middle) => Gfx.drawPortraitSoon(c, lookOf(kit, game), x, middle - 9, 18),
    iconW: 22,
  }
}

function coneItem(copies: ReadonlyMap<string, number>, id: string): ListItem {
  const { name, rarity, path } = CONES[id]
  const count = copies.get(id)
  return {
    label: name,
    col: RAR_TXT[rarity],
    right: count ? t(`есть ${count}`, `owned: ${count}`) : '★'.repeat(rarity),
    rcol: count ? C.ok : C.dim,
    icon: (c, x, middle) => Gfx.pathIcon(c, path, x, middle - 7, 14),
    iconW: 20,
  }
}

function goodsItem(game: Game, id: string): ListItem {
  const held = heldOf(game, id)
  const { name, rar } = itemOf(id)
  return {
    label: name,
    col: RAR_TXT[rar ?? 0] ?? C.cream,
    right: held ? fmt(held) : '—',
    rcol: held ? C.sub : C.dim,
    icon: (c, x, middle) => Gfx.itemIcon(c, id, x, middle - 9, 18),
    iconW: 22,
  }
}

function catalogOf(ui: UI, game: Game, state: DebugMenuState): Catalog | undefined {
  const tab = tabsOf(ui)[state.tab]?.id
  const listOf = (choice: { i: number }, ids: string[], item: (id: string) => ListItem): Catalog => {
    chosen(ids, choice)
    const choose = (i: number): void => {
      choice.i = i
    }
    return { view: tab, row: 0, items: ids.map(item), sel: choice.i, choose }
  }
  if (tab === 'chars') return listOf(state.ch, charIds(game), (id) => charItem(game, id))
  if (tab === 'cones') {
    const copies = new Map<string, number>()
    for (const { id } of game.state.inv.cones) copies.set(id, (copies.get(id) ?? 0) + 1)
    return listOf(state.cn, coneIds(game), (id) => coneItem(copies, id))
  }
  if (tab === 'items') return listOf(state.it, itemIds(), (id) => goodsItem(game, id))
  return tab === 'scenes' ? debugSceneCatalog(ui, state) : undefined
}

/** The catalog of the current tab, if it has one. */
export function debugCatalog(ui: UI, c: Context, state: DebugMenuState, x: number, y: number, w: number): void {
  if (tabsOf(ui)[state.tab]?.id === 'music') return debugMusicCatalog(ui, c, state, x, y, w)
  const scenes = tabsOf(ui)[state.tab]?.id === 'scenes'
  if (scenes && sceneNow(ui.game!, state.sc).kind.id === 'plolok') return debugPlolokCatalog(ui, c, state, x, y, w)
  const catalog = catalogOf(ui, ui.game!, state)
  if (!catalog) return
  const { view, row, items, sel, choose } = catalog
  state.views[view] ??= {}
  const onClick = (i: number): void => {
    if (i === sel && state.row === row) return
    if (i !== sel) choose(i)
    state.row = row
    ui.sfx('select')
  }
  ui.list(x, y, w, items, sel, { rowH: 19, max: 19, size: 11, scroll: state.views[view], focus: state.row === row, onClick })
}
