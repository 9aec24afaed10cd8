// The guest book, lying open.
import type { Context } from '../../../art/canvas.ts'
import { hgrad, poly, rect } from '../../../art/shapes.ts'
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BookPage } from './pages.ts'
import { GOLD, INK, NAME_INK } from './palette.ts'

const BOOK = { x: 40, y: 44, w: 560, h: 384 }
const PAGE = { y: BOOK.y + 14, w: 264, h: 356, entries: 3 }
const [BINDING, COVER, SPINE] = ['#2a0c0e', '#5a1c20', '#3a1012']
const [PAPER, PAPER_EDGE, FLOURISH, FAINT] = ['#efe4c8', '#d8c8a4', '#c8b48a', '#8a7a5a']
const [GUTTER, NO_GUTTER] = ['rgba(90, 60, 30, 0.35)', 'rgba(90, 60, 30, 0)']
const CENTRED = { size: 11, align: 'center', shadow: false } as const

export const spreadsOf = (entries: readonly BookPage[]): number => Math.max(1, Math.ceil(entries.length / (2 * PAGE.entries)))

/** Returns where the next entry begins. */
function drawEntry(ui: UI, c: Context, { who = '', text }: BookPage, x: number, y: number): number {
  ui.text(who, x + 18, y, { size: 13, bold: true, serif: true, col: NAME_INK, shadow: false })
  const lines = ui.wrap(t(`«${text.replaceAll('«', '„').replaceAll('»', '“')}»`, `“${text}”`), PAGE.w - 40, 11)
  for (const [i, line] of lines.entries()) ui.text(line, x + 22, y + 18 + 14 * i, { size: 11, col: INK, shadow: false })
  const foot = y + 22 + 14 * lines.length
  rect(c, FLOURISH, x + 22, foot, 40, 1)
  rect(c, FLOURISH, x + 66, foot, 4, 1)
  return foot + 16
}

/** `page` counts from 0; even ones lie on the left. */
function drawPage(ui: UI, c: Context, entries: readonly BookPage[], page: number, last: boolean): void {
  const left = page % 2 === 0
  const x = left ? BOOK.x + 14 : BOOK.x + BOOK.w / 2 + 2
  const [middle, bottom] = [x + PAGE.w / 2, PAGE.y + PAGE.h]
  const gutter = left ? x + PAGE.w - 24 : x
  rect(c, PAPER, x, PAGE.y, PAGE.w, PAGE.h)
  hgrad(c, gutter, gutter + 24, PAGE.y, bottom, [
    [0, left ? NO_GUTTER : GUTTER],
    [1, left ? GUTTER : NO_GUTTER],
  ])
  rect(c, PAPER_EDGE, x, bottom - 2, PAGE.w, 2)

  let y = PAGE.y + 16
  if (page === 0) {
    ui.text('Гостевая книга', middle, y, { ...CENTRED, size: 16, bold: true, serif: true, col: '#7a4a1a' })
    rect(c, '#b89a60', x + 40, y + 23, PAGE.w - 80, 1)
    y += 34
    if (!entries.length) ui.text('Пока ни одной записи.', middle, y + 20, { ...CENTRED, col: FAINT })
  }
  const own = entries.slice(page * PAGE.entries, (page + 1) * PAGE.entries)
  for (const entry of own) y = drawEntry(ui, c, entry, x, y)
  if (last && own.length < PAGE.entries) {
    const from = Math.max(y + 10, bottom - 60)
    const lines = ui.wrap('Чистых страниц ещё много. Путь продолжается.', PAGE.w - 60, 11)
    for (const [i, line] of lines.entries()) ui.text(line, middle, from + 14 * i, { ...CENTRED, col: '#9a8a6a' })
  }
  ui.text(String(page + 1), middle, bottom - 18, { ...CENTRED, size: 10, col: FAINT })
}

/** A corner of a page that has another behind it is turned up, and a click on that page turns it. */
function pageCorner(ui: UI, c: Context, side: -1 | 1, turn: (by: number) => void): void {
  const [middle, bottom] = [BOOK.x + BOOK.w / 2, PAGE.y + PAGE.h]
  const edge = middle + side * (PAGE.w + 2)
  const inner = edge - side * 18
  poly(c, PAPER_EDGE, [edge, bottom, inner, bottom, edge, bottom - 18])
  poly(c, FLOURISH, [inner, bottom - 18, inner, bottom, edge, bottom - 18])
  ui.hit(Math.min(middle, edge), PAGE.y, PAGE.w, PAGE.h, () => turn(side))
}

export function drawGuestBook(
  ui: UI,
  c: Context,
  entries: readonly BookPage[],
  spread: number,
  turn: (by: number) => void,
): void {
  const { x, y, w, h } = BOOK
  const last = spread === spreadsOf(entries) - 1
  rect(c, BINDING, x - 4, y - 4, w + 8, h + 8)
  rect(c, COVER, x, y, w, h)
  for (const rule of [y + 4, y + h - 5]) rect(c, GOLD, x + 4, rule, w - 8, 1)
  for (const page of [2 * spread, 2 * spread + 1]) drawPage(ui, c, entries, page, last)
  if (spread > 0) pageCorner(ui, c, -1, turn)
  if (!last) pageCorner(ui, c, 1, turn)
  rect(c, SPINE, x + w / 2 - 2, y + 10, 4, h - 20)
  rect(c, GOLD, x + w / 2 - 0.5, y + 10, 1, h - 20)
}
