// What both views are made of: the row of tabs, the list, the place of the card, and the cells of a reward.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { SCROLL_W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import { type Box, TONE } from '../../screen/panels.ts'
import type { TrialReward, TutorialTab } from '../content/records.ts'
import { HUE } from './colours.ts'
import { drawTutorialPointer } from './frame.ts'
import type { TutorialScreen } from './tutorial-screen.ts'

export const CARD_W = 392
export const CARD_Y = 66
export const CARD_X = 238
export const LIST_X = 20
export const LIST_W = 188

/** Gives the x of each tab's middle. */
export function drawTabs(
  ui: UI,
  c: Context,
  tabs: readonly TutorialTab[],
  current: number,
  pitch: number,
  choose: (i: number) => void,
): number[] {
  return tabs.map(({ icon }, i) => {
    const x = LIST_X + 2 + pitch * i
    Gfx.menuIcon(c, icon, x - 10, 53, 20, i === current ? HUE.white : TONE.grey)
    if (i === current) rect(c, HUE.white, x - 11, 76, 22, 2)
    ui.hit(x - pitch / 2, 50, pitch, 30, () => choose(i))
    return x
  })
}

export interface ListShape {
  y: number
  rowH: number
  gap: number
  shown: number
}

export interface ListOf<T> {
  items: readonly T[]
  sel: number
  scroll: ScrollState
  /** Adds what a row shows beside its title. */
  mark(item: T, row: Box, selected: boolean): void
}

export function drawRows<T extends { title: string }>(
  c: Context,
  screen: TutorialScreen,
  shape: ListShape,
  list: ListOf<T>,
): void {
  const { ui } = screen
  const { items, sel, scroll } = list
  const { rowH: h, gap, shown } = shape
  const [x, w] = [LIST_X, LIST_W]
  const top = ui.listTop(scroll, sel, items.length, shown)
  items.slice(top, top + shown).forEach((item, i) => {
    const y = shape.y + (h + gap) * i
    const selected = top + i === sel
    rect(c, selected ? TONE.paper : TONE.row, x, y, w, h)
    if (selected) drawTutorialPointer(c, x - 7, y + h / 2)
    else {
      ui.frameLine(x, y, w, h, TONE.border)
      ui.hit(x, y, w, h, () => screen.select(top + i))
    }
    const lines = ui.wrap(item.title, w - 40, 11, true).slice(0, 2)
    const style = { size: 11, bold: true, col: selected ? TONE.ink : TONE.text, shadow: false }
    for (const [n, line] of lines.entries()) ui.text(line, x + 11, y + h / 2 + 1 - 7 * lines.length + 14 * n, style)
    list.mark(item, { x, y, w, h }, selected)
  })
  const height = (h + gap) * shown - gap
  if (items.length > shown) ui.scrollBar(x + w + 4, shape.y, height, scroll, items.length, shown)
  ui.wheelZone(x, shape.y, w + 4 + SCROLL_W, height, (step) => {
    const next = (screen.mode ? screen.trow : screen.row) + Math.sign(step)
    if (items[next]) screen.select(next)
  })
}

export const CELL = 36
export const CELL_PITCH = 44

/** Item ids with their counts, in the order of the cells. */
export const cellsOf = ({ jade, items = {}, credits }: TrialReward): [string, number][] =>
  Object.entries({ jade, ...items, ...(credits && { credits }) })

/** The room of an article's page, of a trial's summary and of the coach's line. */
export const PAGE_TEXT = { w: 320, size: 10, lineH: 15, maxLines: 6 }
export const SUMMARY_TEXT = { w: 364, size: 10, lineH: 14, maxLines: 3 }
export const COACH_TEXT = { w: 326, size: 9, lineH: 12, maxLines: 2 }
