// Grids of cards and cells: they scroll, and keys and clicks walk them.
import { SCROLL_W } from '../constants.ts'
import type { Key } from '../keys.ts'
import type { UI } from '../ui.ts'
import type { ScrollState } from './lists.ts'

export interface Grid {
  x: number
  y: number
  /** With the scroll bar. */
  w: number
  cols: number
  rows: number
  rowH: number
  /** From column to column; an even share of the width when left out. */
  step?: number
}

/** Unlike the white frame of a chosen card. */
const CURSOR = '#ffc850'

/** Calls `cell` for each visible card, with the corner of its place. */
export function drawGrid<T>(
  ui: UI,
  { x, y, w, cols, rows, rowH, step = Math.floor((w - SCROLL_W) / cols) }: Grid,
  cards: readonly T[],
  { sel, sc }: { sel: number; sc: ScrollState },
  cell: (card: T, index: number, x: number, y: number) => void,
): void {
  const total = Math.ceil(cards.length / cols)
  const first = ui.listTop(sc, Math.floor(sel / cols), total, rows) * cols
  cards.slice(first, first + rows * cols).forEach((card, i) => {
    cell(card, first + i, x + (i % cols) * step, y + Math.floor(i / cols) * rowH)
  })
  if (total > rows) ui.scrollBar(x + w - SCROLL_W, y, rows * rowH - 4, sc, total, rows)
  ui.wheelZone(x, y, w, rows * rowH, (turn) => {
    sc.top = (sc.top ?? 0) + turn
  })
}

/** Where an arrow key leads; nowhere when it would leave the grid. */
export function gridStep(key: Key | undefined, sel: number, cols: number, count: number): number | undefined {
  const to = sel + (key === 'left' ? -1 : key === 'right' ? 1 : key === 'up' ? -cols : key === 'down' ? cols : 0)
  return to !== sel && to >= 0 && to < count ? to : undefined
}

export function drawCursor(ui: UI, x: number, y: number, w: number, h: number): void {
  for (const gap of [2, 3]) ui.frameLine(x - gap, y - gap, w + 2 * gap, h + 2 * gap, CURSOR)
}

/** Left and right go round the whole list, up and down stop at its ends. True when the key was one of them. */
export function walkGrid(ui: UI, screen: { sel: number }, key: Key | undefined, cols: number, count: number): boolean {
  if (key === 'left') screen.sel = (screen.sel + count - 1) % count
  else if (key === 'right') screen.sel = screen.sel < count - 1 ? screen.sel + 1 : 0
  else if (key === 'up') screen.sel = Math.max(0, screen.sel - cols)
  else if (key === 'down') screen.sel = Math.min(count - 1, screen.sel + cols)
  else return false
  ui.sfx('select')
  return true
}

/** The first click on a cell selects it, the second is Enter. */
export function clickCell(ui: UI, screen: { sel: number; key(key: Key, code: string): void }, index: number): void {
  if (index === screen.sel) return screen.key('ok', 'Enter')
  screen.sel = index
  ui.sfx('select')
}
