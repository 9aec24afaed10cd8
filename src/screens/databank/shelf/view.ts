// How the bookshelf looks: the crests of the worlds, a grid of series, and the pane with the volumes of the selected one.
import type { Context } from '../../../art/canvas.ts'
import { rect, vgrad } from '../../../art/shapes.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { BOOK_WORLDS } from '../content/books.ts'
import type { BookVolume } from '../content/records.ts'
import type { CountRecord } from '../model/books.ts'
import { around, drawAstrolabeBg, drawNewBadge, drawStar4, drawWatermark } from '../screen/emblems.ts'
import { type Box, drawPanel, drawThinBar, drawWrapped, roomy, TONE } from '../screen/panels.ts'
import { drawBookItemIcon, drawWorldTabIcon } from './icons.ts'
import type { ShelfItem, ShelfScreen } from './shelf-screen.ts'

const GAP = 10
const TOP = 58
const GRID_H = 362

/** As many rows as columns; a few series get larger cards. */
export function shelfGrid(ui: UI, count: number) {
  const w = roomy(ui) ? 480 : 382
  const side = count <= 4 ? 2 : 3
  return { w, side, card: { w: (w + GAP) / side - GAP, h: (GRID_H + GAP) / side - GAP } }
}

const FOOT = TOP + GRID_H + 10
const VOLUME_H = 24
/** The cover stands in the pane where the volumes leave room for it. */
const COVER = { least: 70, most: 150 }

const HINTS: readonly Hint[] = [
  ['←→↑↓', 'Выбор'],
  ['Enter', 'Читать'],
  ['Q/E', 'Мир'],
  ['F', 'Фильтр'],
  ['Esc', 'Закрыть'],
]

export const notFound = ({ where }: BookVolume): string => `Эта книга ещё не найдена: ${where ?? 'исследуйте мир'}`
const collected = ({ got, total }: CountRecord): string => `Собрано: ${got}/${total}`
const progressTone = ({ got, total }: CountRecord): string => (!got ? TONE.grey : got < total ? '#b4d0f4' : TONE.gold)

function drawSpines(c: Context, x: number, y: number): void {
  const spine = (left: number, h: number, col: string): void => {
    rect(c, col, left, -h, 6, h)
    for (const band of [3 - h, -5]) rect(c, TONE.ink, left + 1, band, 4, 1)
  }
  around(c, x, y, () => {
    spine(0, 22, TONE.gold)
    spine(7, 18, TONE.light)
    around(c, 18, 0, () => spine(0, 20, '#c8a868'), -0.22)
    rect(c, TONE.gold, -1, 1, 26, 1)
  })
}

function drawHeader(s: ShelfScreen, c: Context): void {
  const { ui } = s
  const first = Math.round(ui.left + 0.62 * ui.vw - 21 * (BOOK_WORLDS.length - 1))
  const x = ui.left + 48
  drawSpines(c, ui.left + 16, 33)
  ui.text('Книги', x, 9, { size: 9, col: TONE.gold })
  drawWrapped(ui, s.world().name, { x, y: 20, w: first - 22 - x }, 14, { size: 14, bold: true, col: TONE.light }, 2)
  BOOK_WORLDS.forEach(({ crest, name }, i) => {
    const cx = first + 42 * i
    drawWorldTabIcon(c, crest, cx, 25, 14, i === s.worldIdx)
    if (s.counts()[i].hasNew) drawStar4(c, cx + 15, 11, 5, TONE.gold)
    ui.hit(cx - 21, 4, 42, 44, () => s.showWorld(i))
    ui.iconTip(name, cx - 21, 4, 42, 44)
  })
  ui.closeBtn(ui.right - 32, 10, () => ui.pop())
}

/** The series as a thing, on the ground that fits how much of it is found. */
function drawCover(ui: UI, c: Context, { got, icon }: ShelfItem, { x, y, w, h }: Box): void {
  const ground = got ? (['#1c2a4c', '#3a4c7c'] as const) : (['#141c32', '#1e2842'] as const)
  vgrad(
    c,
    y,
    y + h,
    ground.map((col, i) => [i, col] as const),
    x,
    w,
  )
  drawWatermark(c, x + w / 2, y + 0.48 * h, 0.42 * h, got ? 0.12 : 0.06)
  c.save()
  if (!got) c.globalAlpha *= 0.42
  drawBookItemIcon(c, icon, x, y + 0.03 * h, w, 0.9 * h)
  c.restore()
  const size = Math.round(0.4 * h)
  if (!got) ui.text('?', x + w / 2, y + (h - 1.15 * size) / 2, { size, bold: true, serif: true, align: 'center', col: TONE.gold })
}

function drawCard(ui: UI, c: Context, series: ShelfItem, { x, y, w, h }: Box, selected: boolean): void {
  const { title, hasNew } = series
  const size = w > 150 ? 12 : 10
  const strip = size + 19
  const stripY = y + h - strip
  drawCover(ui, c, series, { x, y, w, h: h - strip - 8 })
  rect(c, 'rgba(6,10,22,0.62)', x, stripY - size - 5, w, size + 5)
  ui.text(collected(series), x + w / 2, stripY - size - 3, { size, align: 'center', col: progressTone(series) })
  rect(c, TONE.paper, x, stripY, w, strip)
  const [line, ...rest] = ui.wrap(title, w - 6, size)
  const lines = rest.length ? [line, rest.join(' ')] : [line]
  const step = size + 2
  lines.forEach((text, i) => {
    const style = { size, align: 'center', col: TONE.ink, shadow: false } as const
    ui.text(ui.clip(text, w - 4, size), x + w / 2, stripY + (strip - step * lines.length) / 2 + 1 + step * i, style)
  })
  ui.frameLine(x, y, w, h, TONE.border)
  if (selected) for (const out of [2, 3]) ui.frameLine(x - out, y - out, w + 2 * out, h + 2 * out, '#ffffff')
  if (hasNew) drawNewBadge(c, ui, x + w - 36, y + 2)
}

function drawGrid(s: ShelfScreen, c: Context, grid: Box): void {
  const { ui } = s
  const list = s.seriesList()
  const { side, card } = shelfGrid(ui, list.length)
  const all = Math.ceil(list.length / side)
  s.rowTop = clamp(s.rowTop, 0, Math.max(0, all - side))
  const first = s.rowTop * side
  list.slice(first, first + side * side).forEach((series, cell) => {
    const i = first + cell
    const [x, y] = [grid.x + (cell % side) * (card.w + GAP), grid.y + Math.floor(cell / side) * (card.h + GAP)]
    drawCard(ui, c, series, { x, y, ...card }, i === s.sel)
    ui.hit(x, y, card.w, card.h, () => {
      if (i === s.sel) return s.readCurrent()
      s.selectSeries(i)
      ui.sfx('select')
    })
  })
  drawThinBar(c, grid.x + grid.w + 6, grid.y, grid.h, s.rowTop, side, all)
  ui.wheelZone(grid.x, grid.y, grid.w, grid.h, (step) => {
    s.rowTop += step
  })
}

function drawPane(s: ShelfScreen, c: Context, pane: Box, series: ShelfItem): void {
  const { ui } = s
  const [x, w] = [pane.x + 12, pane.w - 24]
  let y = drawWrapped(ui, series.title, { x, y: pane.y + 12, w }, 16, { size: 13, bold: true, col: TONE.gold }, 2)
  ui.text(collected(series), x, y + 3, { size: 10, col: progressTone(series) })
  y = drawWrapped(ui, series.desc, { x, y: y + 22, w }, 14, { size: 10, col: TONE.text }, 6)
  rect(c, TONE.border, x, y + 7, w, 1)
  const rowsY = y + 15
  const vols = series.vols.slice(0, 7)
  vols.forEach((volume, i) => {
    const top = rowsY + (VOLUME_H + 3) * i
    const selected = i === s.volIdx
    const found = s.has(volume)
    const label = ui.clip(`${found ? '✓' : '·'} ${inLang(volume.label)}`, w - 14, 10)
    rect(c, selected ? TONE.paper : TONE.row, x, top, w, VOLUME_H)
    ui.text(label, x + 8, top + 7, { size: 10, col: selected ? TONE.ink : found ? TONE.light : TONE.grey, shadow: !selected })
    ui.hit(x, top, w, VOLUME_H, () => {
      s.volIdx = i
      ui.sfx('select')
    })
  })
  const chosen = series.vols[s.volIdx]
  y = rowsY + (VOLUME_H + 3) * vols.length + 6
  if (chosen && !s.has(chosen)) y = drawWrapped(ui, notFound(chosen), { x, y, w }, 14, { size: 10, col: TONE.greyBlue }, 3) + 8
  const h = Math.min(pane.y + pane.h - 12 - y, COVER.most)
  if (h >= COVER.least) drawCover(ui, c, series, { x, y: pane.y + pane.h - 12 - h, w, h })
}

export function drawShelf(s: ShelfScreen, c: Context, top: boolean): void {
  const { ui } = s
  const grid = { x: ui.left + 16, y: TOP, w: shelfGrid(ui, 0).w, h: GRID_H }
  const x = grid.x + grid.w + 16
  const pane = { ...grid, x, w: ui.right - 16 - x }
  const series = s.seriesList()[s.sel]
  drawAstrolabeBg(c, ui)
  drawHeader(s, c)
  drawGrid(s, c, grid)
  drawPanel(ui, c, pane, 44)
  if (series) drawPane(s, c, pane, series)
  else ui.text('Нет книг по фильтру.', x + pane.w / 2, TOP + 150, { size: 11, align: 'center', col: TONE.greyBlue })
  // The reader has its own keys in this place.
  if (!top) return
  ui.button(grid.x, FOOT, 150, 22, `${inLang('Фильтр')}: ${inLang(s.filter().label)}`, () => s.nextFilter(), { size: 10 })
  ui.text(collected(s.counts()[s.worldIdx]), grid.x + grid.w, FOOT + 5, { size: 11, align: 'right', col: TONE.gold })
  ui.button(x, FOOT, pane.w, 22, 'Читать', () => s.readCurrent(), { size: 11, active: !!series?.got, disabled: !series?.got })
  ui.hints(HINTS, grid.x, 462)
}
