// The side panel's list of areas, with marks on where the hero is and where the missions lead.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { hgrad, rect } from '../../../art/shapes.ts'
import { EXPRESS_AREAS, type WorldArea, type WorldDef } from '../../../core/content/worlds.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import { areaOpen } from '../../../world/travel/areas.ts'
import { questIcon } from '../../phone/missions/view.ts'
import { hereMark } from './fittings.ts'
import type { NavRow, NavScreen } from './view.ts'
import { navBox } from './ways.ts'

/**
 * Pixels kept free above and below the rows, and the width given up to a scroll bar.
 */
const LIST = { top: 48, bottom: 8, bar: 14 }
/**
 * The width that one mark takes from the row, both when names are measured and when marks are
 * drawn.
 */
const MARK = 16

/**
 * `area` is declared as undefined here so that a test of `item.area` tells the two kinds of item
 * apart.
 */
interface HeadItem {
  head: string
  area?: undefined
  h: number
}

interface AreaItem {
  area: WorldArea
  open: boolean
  here: boolean
  /** The main mission leads here. */
  aim: boolean
  /** The quest that leads here. */
  qaim: string | undefined
  /**
   * One or two lines, already clipped to the room that the marks leave.
   */
  lines: string[]
  size: number
  /** The height of its body, and with the gap under it. */
  rh: number
  h: number
}

type Item = HeadItem | AreaItem

/**
 * The part of the layout that does not depend on the scroll position, so it can be kept while the
 * list scrolls.
 */
interface Measured {
  items: Item[]
  tight: boolean
  /** What the rows leave to the scroll bar. */
  inset: number
  /**
   * The highest index the first visible row may have; it counts rows, not pixels. 0 means that
   * there is nothing to scroll.
   */
  maxTop: number
  y: number
  view: number
}

export interface NavListLayout extends Measured {
  shown: (Item & { y: number })[]
}

const heightOf = (items: readonly Item[]): number => items.reduce((sum, { h }) => sum + h, 0)

function measure(ui: UI, { world, quest }: NavScreen): Measured {
  const game = ui.game!
  const { panel } = navBox(ui)
  const rows = navRows(ui, world)
  const [goal, errand] = [game.objTarget(), game.questTarget(quest)]
  const tight = rows.length > 10
  const view = panel.h - LIST.top - LIST.bottom
  // Run once without a scroll bar and again with the inset found: the bar narrows the rows, so a
  // name may wrap that fitted before, and heights change with it.
  const itemsWith = (inset: number): Item[] =>
    rows.map(({ head, area }) => {
      if (!area) return { head, h: tight ? 18 : 22 }
      const open = areaOpen(game, area)
      const here = area.map === game.state.map
      const aim = area.map === goal?.map
      const qaim = area.map === errand?.map ? errand.quest : undefined
      const label = open ? area.name : '???'
      // Each mark costs 16 pixels. An open area with the hero and the main goal in it has panel.w
      // - 74 left for its name when there is no bar.
      const room = panel.w - 42 - inset - MARK * [here, aim, qaim, !open].filter(Boolean).length
      let lines = [label]
      const size = ui.measure(label, 12, true) > room ? 11 : 12
      // A name too long at size 12 drops to 11 and may take two lines. Whatever wraps beyond the
      // first line is joined into the second and clipped there, so a row has two lines at most.
      if (size < 12) {
        const [first, ...rest] = ui.wrap(label, room - 4, 11)
        lines = (rest.length ? [first, rest.join(' ')] : [first]).map((line) => ui.clip(line, room + 4, 11))
      }
      // One line in a loose list gives a body of 24 and a step of 26; two lines in a tight list
      // give 30 and 31.
      const rh = (lines.length > 1 ? 30 : 20) + (tight ? 0 : 4)
      return { area, open, here, aim, qaim, lines, size, rh, h: rh + (tight ? 1 : 2) }
    })
  const inset = heightOf(itemsWith(0)) > view ? LIST.bar : 0
  const items = itemsWith(inset)
  // The first row from which all the rest fits. With three rows of 26 and a view of 60, the sums
  // are 78, then 52, so the result is 1. An empty list makes findIndex return -1, which becomes 0.
  const maxTop = Math.max(
    0,
    items.findIndex((_, i) => heightOf(items.slice(i)) <= view),
  )
  return { items, tight, inset, maxTop, y: panel.y + LIST.top, view }
}

/**
 * Keyed weakly by the screen, so a measurement does not keep a closed screen alive.
 */
const measured = new WeakMap<NavScreen, () => Measured>()

function drawHead(ui: UI, c: Context, { head, h }: HeadItem, x: number, y: number, w: number): void {
  const middle = y + h / 2 - 1
  const label = ui.clip(head, w - 16, 10)
  rect(c, 'rgba(201, 164, 92, 0.1)', x, y + 1, w, h - 4)
  ui.diamond(x + 6, middle, 3, C.brass)
  ui.text(label, x + 14, middle - 5, { size: 10, col: C.sub })
  const end = x + 20 + ui.measure(label, 10)
  if (end < x + w) rect(c, 'rgba(201, 164, 92, 0.4)', end, middle, x + w - end, 1)
}

function drawArea(ui: UI, c: Context, nav: NavScreen, item: AreaItem, x: number, y: number, w: number): void {
  const { area, open, here, aim, qaim, lines, size, rh } = item
  const shown = area.map === nav.area
  const middle = y + rh / 2
  if (shown) {
    hgrad(c, x, x + w, y, y + rh, [
      [0, 'rgba(242, 220, 154, 0.3)'],
      [1, 'rgba(242, 220, 154, 0.03)'],
    ])
    rect(c, C.brassHi, x, y, 2, rh)
    ui.cursor(x + 5, middle)
  }
  // Marks are set from the right edge leftward, each moving the next one in by MARK. Their
  // conditions have to match those counted for `room` in measure, or they would overlap the name.
  let markX = x + w - MARK
  if (here) {
    hereMark(c, markX + 7, middle, 9)
    markX -= MARK
  }
  for (const icon of [aim && 'goal', qaim && questIcon(qaim), !open && 'padlock']) {
    if (!icon) continue
    Gfx.mapIcon(c, icon, markX, middle - 7, 14)
    markX -= MARK
  }
  const col = !open ? C.dim : shown ? C.gold : C.cream
  lines.forEach((line, i) => {
    // Centres the block on the row: one line starts at middle - 6, two start at middle - 12 and
    // middle.
    ui.text(line, x + 16, middle - 6 * lines.length + 12 * i, { size, bold: shown, col })
  })
  // A click on the area already shown does nothing, and makes no sound either.
  ui.hit(x, y, w, rh, () => {
    if (shown) return
    nav.setArea(area.map)
    ui.sfx('select')
  })
}

export function navList(ui: UI, c: Context, nav: NavScreen): void {
  const { x, y, w } = navBox(ui).panel
  const layout = navListLayout(ui, nav)
  ui.button(x + 10, y + 12, w - 20, 26, 'Вуплимский путь', () => nav.key(undefined, 'Tab'), { icon: 'warp' })
  const rowW = w - 16 - layout.inset
  for (const item of layout.shown) {
    if (item.area) drawArea(ui, c, nav, item, x + 8, item.y, rowW)
    else drawHead(ui, c, item, x + 8, item.y, rowW)
  }
  if (!layout.maxTop) return
  // One row a step, however large the wheel's delta. The value may leave the range here;
  // navListLayout clamps it when the list is next laid out.
  ui.wheelZone(x, layout.y, w, layout.view, (step) => {
    nav.sc.top += Math.sign(step)
  })
  const rows = layout.items.length
  ui.scrollBar(x + w - 17, layout.y, layout.view, nav.sc, rows, rows - layout.maxTop)
}

/** The cars of the train head the list of every world. */
export function navRows(ui: UI, { groups }: WorldDef): NavRow[] {
  // Cars that are hidden or not yet open are left out altogether, unlike areas of the groups,
  // which stay in the list as "???".
  const cars = EXPRESS_AREAS.filter((area) => !area.hidden && areaOpen(ui.game!, area))
  const all = cars.length ? [{ name: 'Вуплимский экспресс', areas: cars }, ...groups] : groups
  // A single group needs no heading, so its rows start with an area.
  return all.flatMap(({ name, areas }): NavRow[] => [
    ...(all.length > 1 ? [{ head: name }] : []),
    ...areas.map((area) => ({ area })),
  ])
}

/** The rows with their heights. The list follows the shown area only when that changes. */
export function navListLayout(ui: UI, nav: NavScreen): NavListLayout {
  // The world and the view's width are in the key because rows, names' room and wrapping follow
  // from them.
  if (!measured.has(nav))
    measured.set(
      nav,
      kept(
        ui,
        () => measure(ui, nav),
        () => `${nav.world.id}|${ui.vw}`,
      ),
    )
  const layout = measured.get(nav)!()
  const { items, view } = layout
  const { sc } = nav
  // `top` is used as an index into the items, so it has to be a whole number within range before
  // anything is sliced.
  sc.top = clamp(Math.round(sc.top), 0, layout.maxTop)
  // `sc.sel` remembers the area last followed. While it equals the shown area the result is -1 and
  // the wheel may scroll the row out of view; an area that is not in the list gives -1 too.
  const at = sc.sel === nav.area ? -1 : items.findIndex(({ area }) => area?.map === nav.area)
  sc.sel = nav.area
  if (at >= 0) {
    // Going up, a heading directly above the area is brought into view with it.
    sc.top = Math.min(sc.top, at > 0 && !items[at - 1].area ? at - 1 : at)
    // Going down, rows are dropped from the top until the area's row fits. The loop ends even for
    // a row taller than the view, since the slice becomes empty and its height 0.
    while (heightOf(items.slice(sc.top, at + 1)) > view) sc.top++
  }
  const shown: NavListLayout['shown'] = []
  let y = layout.y
  for (const item of items.slice(sc.top)) {
    // A row that would fit only in part is left out, so the list needs no clipping.
    if (y + item.h > layout.y + view) break
    shown.push({ ...item, y })
    y += item.h
  }
  return { ...layout, shown }
}
