// How the bookshelf looks: the crests of the worlds, a grid of series, and the pane with the volumes of the selected one.
import type { Context } from '../../../art/canvas.ts'
import { rect, vgrad } from '../../../art/shapes.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { BOOK_WORLDS } from '../content/books.ts'
import type { CountRecord } from '../model/books.ts'
import { around, drawAstrolabeBg, drawNewBadge, drawStar4, drawWatermark } from '../screen/emblems.ts'
import { type Box, drawPanel, drawThinBar, drawWrapped, roomy, TONE } from '../screen/panels.ts'
import { drawBookItemIcon, drawWorldTabIcon } from './icons.ts'
import type { ShelfItem, ShelfScreen } from './shelf-screen.ts'

export const GRID_ROWS = 3
export const gridColumns = (ui: UI): number => (roomy(ui) ? 5 : 4)

const CARD = { w: 88, h: 114, strip: 28 }
const GAP = 10
const TOP = 58
const GRID_H = GRID_ROWS * (CARD.h + GAP) - GAP
const FOOT = TOP + GRID_H + 10
const VOLUME_H = 24

const HINTS: readonly Hint[] = [
  ['←→↑↓', 'Выбор'],
  ['Enter', 'Читать'],
  ['Q/E', 'Мир'],
  ['F', 'Фильтр'],
  ['Esc', 'Закрыть'],
]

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
  const first = Math.round(ui.left + 0.45 * ui.vw - 21 * (BOOK_WORLDS.length - 1))
  const x = ui.left + 48
  drawSpines(c, ui.left + 16, 33)
  ui.text('Книги', x, 9, { size: 9, col: TONE.gold })
  drawWrapped(ui, s.world().name, { x, y: 20, w: first - 22 - x }, 14, { size: 12, bold: true, col: TONE.light }, 2)
  BOOK_WORLDS.forEach(({ crest }, i) => {
    const cx = first + 42 * i
    drawWorldTabIcon(c, crest, cx, 25, 14, i === s.worldIdx)
    if (s.counts()[i].hasNew) drawStar4(c, cx + 15, 11, 5, TONE.gold)
    ui.hit(cx - 21, 4, 42, 44, () => s.showWorld(i))
  })
  ui.closeBtn(ui.right - 32, 10, () => ui.pop())
}

function drawCard(ui: UI, c: Context, series: ShelfItem, x: number, y: number, selected: boolean): void {
  const { w, h, strip } = CARD
  const { got, icon, title, hasNew } = series
  const stripY = y + h - strip
  vgrad(
    c,
    y,
    stripY,
    [
      [0, got ? '#1c2a4c' : '#141c32'],
      [1, got ? '#3a4c7c' : '#1e2842'],
    ],
    x,
    w,
  )
  drawWatermark(c, x + w / 2, y + 37, 32, got ? 0.12 : 0.06)
  c.save()
  if (!got) c.globalAlpha *= 0.42
  drawBookItemIcon(c, icon, x, y + 2, w, 70)
  c.restore()
  rect(c, 'rgba(6,10,22,0.62)', x, stripY - 14, w, 14)
  ui.text(collected(series), x + w / 2, stripY - 12, { size: 9, align: 'center', col: progressTone(series) })
  rect(c, got ? TONE.paper : '#a4a8b4', x, stripY, w, strip)
  const [line, ...rest] = ui.wrap(title, w - 6, 9)
  const lines = rest.length ? [line, rest.join(' ')] : [line]
  lines.forEach((text, i) => {
    const style = { size: 9, align: 'center', col: TONE.ink, shadow: false, within: w - 4 } as const
    ui.text(text, x + w / 2, stripY + 15 - 5.5 * lines.length + 11 * i, style)
  })
  ui.frameLine(x, y, w, h, TONE.border)
  if (selected) for (const out of [2, 3]) ui.frameLine(x - out, y - out, w + 2 * out, h + 2 * out, '#ffffff')
  if (hasNew) drawNewBadge(c, ui, x + w - 36, y + 2)
}

function drawGrid(s: ShelfScreen, c: Context, grid: Box): void {
  const { ui } = s
  const list = s.seriesList()
  const columns = gridColumns(ui)
  const rows = Math.ceil(list.length / columns)
  s.rowTop = clamp(s.rowTop, 0, Math.max(0, rows - GRID_ROWS))
  for (let cell = 0; cell < columns * GRID_ROWS; cell++) {
    const i = s.rowTop * columns + cell
    const [x, y] = [grid.x + (cell % columns) * (CARD.w + GAP), grid.y + Math.floor(cell / columns) * (CARD.h + GAP)]
    if (!list[i]) {
      rect(c, 'rgba(10,16,32,0.3)', x, y, CARD.w, CARD.h)
      continue
    }
    drawCard(ui, c, list[i], x, y, i === s.sel)
    ui.hit(x, y, CARD.w, CARD.h, () => {
      if (i === s.sel) return s.readCurrent()
      s.selectSeries(i)
      ui.sfx('select')
    })
  }
  drawThinBar(c, grid.x + grid.w + 6, grid.y, grid.h, s.rowTop, GRID_ROWS, rows)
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
  series.vols.slice(0, 7).forEach((volume, i) => {
    const top = y + 15 + (VOLUME_H + 3) * i
    const selected = i === s.volIdx
    const found = s.has(volume)
    const label = `${found ? '✓' : '·'} ${inLang(volume.label)}`
    const col = selected ? TONE.ink : found ? TONE.light : TONE.grey
    rect(c, selected ? TONE.paper : TONE.row, x, top, w, VOLUME_H)
    ui.text(label, x + 8, top + 7, { size: 10, col, shadow: !selected, within: w - 14 })
    ui.hit(x, top, w, VOLUME_H, () => {
      s.volIdx = i
      ui.sfx('select')
    })
  })
}

export function drawShelf(s: ShelfScreen, c: Context, top: boolean): void {
  const { ui } = s
  const grid = { x: ui.left + 16, y: TOP, w: gridColumns(ui) * (CARD.w + GAP) - GAP, h: GRID_H }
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
