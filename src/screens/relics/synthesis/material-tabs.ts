// The tabs that cook, synthesize and exchange: a grid of what can be made, and the panel of the selected thing.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { drawNothing } from '../../../shell/widgets/nothing.ts'
import { drawLines, paragraph } from '../../../shell/widgets/paragraph.ts'
import { traceSource } from '../../../world/growth/material-lines.ts'
import { recipeWhere } from '../../../world/synthesis/recipes.ts'
import { domainTrack } from '../domains/widgets.ts'
import { box } from '../widgets/paint.ts'
import type { SynthBench } from './bench.ts'
import { GRID, HINTS_Y, type SynthBox, titleBlock } from './layout.ts'
import { blockTitle, cellFrame, drawStars, guideLines, rarityOf, synthDivider, synthMedal, synthPlaque } from './parts.ts'
import { held, type SynthRow, synthNeeds } from './rows.ts'

const NEED_CELL = { y: 240, size: 52, pitch: 76 }
/** What stands in the way takes the place of the slider. */
const FOOT = { y: 326, notice: 52, button: 386 }
const COUNT_STRIP = '#0a0c1e'

const inStock = (count: number): string => `${t('В наличии', 'Owned')}: ${count}`

function synthCell(c: Context, ui: UI, { to, have, known }: SynthRow, x: number, y: number, h: number, selected: boolean): void {
  const rarity = known ? rarityOf(to) : 1
  const mid = x + GRID.w / 2
  const foot = y + h - 18
  Gfx.rarityCell(c, x, y, GRID.w, h - 18, rarity)
  Gfx[known ? 'itemIcon' : 'itemSilhouette'](c, to, x + 9, y + (h - 62) / 2, 40)
  drawStars(ui, rarityOf(to), mid, foot - 10)
  box(ui, x, foot, GRID.w, 16, COUNT_STRIP)
  box(ui, x, foot + 15, GRID.w, 1, RARITY[rarity])
  ui.text(known ? String(have) : '?', mid, foot + 2, {
    size: 11,
    bold: true,
    align: 'center',
    col: known && have ? C.cream : C.dim,
  })
  if (selected) cellFrame(ui, x, y, GRID.w, h - 2, C.brassHi)
}

function synthGrid(c: Context, bench: SynthBench, { grid }: SynthBox): void {
  const { ui, sc, filter } = bench
  const { wx, wy, ww, wh, cols } = grid
  const rows = bench.rows()
  const lines = Math.ceil(rows.length / cols)
  // A few rows share the height of many.
  const pitch = Math.min(GRID.tallest, Math.floor((GRID.rows * GRID.pitchY) / clamp(lines, 1, GRID.rows)))
  const first = cols * ui.listTop(sc, Math.floor(bench.sel / cols), lines, GRID.rows)
  ui.win(wx, wy, ww, wh, { alpha: 0.88, corners: false })
  rows.slice(first, first + cols * GRID.rows).forEach((row, i) => {
    const [x, y] = [grid.x + (i % cols) * GRID.pitchX, GRID.y + Math.floor(i / cols) * pitch]
    synthCell(c, ui, row, x, y, pitch - 4, first + i === bench.sel)
    ui.hit(x, y, GRID.w, pitch - 4, () => bench.pick(first + i))
  })
  if (lines > GRID.rows) ui.scrollBar(wx + ww - 16, GRID.y, 346, sc, lines, GRID.rows)
  ui.wheelZone(wx, wy, ww, 360, (step) => {
    sc.top = (sc.top ?? 0) + step
  })
  ui.button(wx + 8, 414, 120, 22, filter ? 'Фильтр: можно' : 'Фильтр: все', () => bench.toggleFilter(), {
    size: 10,
    active: filter,
  })
}

function synthFoodTop(c: Context, ui: UI, { to, have, known }: SynthRow, layout: SynthBox): void {
  const { medalX, x, w } = titleBlock(layout)
  synthMedal(c, to, medalX, 130, 46, known)
  ui.text(inStock(have), medalX, 188, { size: 11, align: 'center', col: C.sub })
  blockTitle(ui, ITEMS[to].name, layout)
  ui.text('Эффект', x, 88, { size: 11, col: C.sub })
  drawLines(ui, ui.wrap(ITEMS[to].text, w, 11).slice(0, 4), x, 104, 14, { size: 11 })
}

function materialTop(c: Context, ui: UI, { to, have }: SynthRow, { panel }: SynthBox): void {
  const name = ui.clip(ITEMS[to].name, panel.w - 40, 16, true, true)
  ui.text(name, panel.mid, 56, { size: 16, bold: true, serif: true, align: 'center', col: C.gold })
  ui.text(inStock(have), panel.mid, 78, { size: 11, align: 'center', col: C.sub })
  guideLines(ui, panel, 146, 46)
  synthMedal(c, to, panel.mid, 146, 46)
}

function synthNeedCell(c: Context, ui: UI, id: string, have: number, need: number, x: number): void {
  const { y, size } = NEED_CELL
  Gfx.rarityCell(c, x, y, size, size, rarityOf(id))
  Gfx.itemIcon(c, id, x + 6, y + 5, 40)
  ui.text(`${have}/${need}`, x + size / 2, y + size + 5, { bold: true, align: 'center', col: have >= need ? C.ok : C.bad })
  ui.iconTip(ITEMS[id].name, x, y, size, size + 16)
}

function emptySlot(c: Context, ui: UI, mid: number): void {
  const { y, size } = NEED_CELL
  box(ui, mid - size / 2, y, size, size, 'rgba(255, 255, 255, 0.05)')
  c.save()
  c.setLineDash([3, 3])
  c.lineWidth = 1
  c.strokeStyle = C.brassDk
  c.strokeRect(mid - size / 2 + 0.5, y + 0.5, size - 1, size - 1)
  c.restore()
  box(ui, mid - 10, y + size / 2 - 1, 20, 2, C.brassHi)
  box(ui, mid - 1, y + size / 2 - 10, 2, 20, C.brassHi)
}

function synthSlider(bench: SynthBench, max: number, { panel, slider }: SynthBox): void {
  const { ui, qty } = bench
  const end = { size: 10, align: 'center', col: C.sub } as const
  ui.text(`${t('Количество', 'Quantity')}: ${qty}`, panel.mid, FOOT.y, { bold: true, align: 'center' })
  ui.button(panel.x + 16, FOOT.y + 22, 30, 18, '−', () => bench.setQty(qty - 1), {
    bold: true,
    disabled: qty <= 1,
    repeats: true,
  })
  ui.text('1', slider.x - 12, FOOT.y + 25, end)
  domainTrack(ui, slider, qty, max, (amount) => bench.setQty(amount))
  ui.text(String(max), slider.x + slider.w + 20, FOOT.y + 25, end)
  ui.button(panel.x + panel.w - 46, FOOT.y + 22, 30, 18, '+', () => bench.setQty(qty + 1), {
    bold: true,
    disabled: qty >= max,
    repeats: true,
  })
}

function panelButtons(bench: SynthBench, max: number, { wide, panel }: SynthBox): void {
  const { ui } = bench
  const swaps = bench.tabId === 'swap'
  const w = swaps ? (wide ? 210 : 172) : 200
  const x = swaps ? panel.x + panel.w - 16 - w : panel.mid - w / 2
  if (swaps) ui.button(panel.x + 16, FOOT.button, w, 28, 'Автодобавление', () => bench.autoAdd(), { size: 11 })
  ui.button(x, FOOT.button, w, 28, 'Синтезировать', () => bench.act(), { icon: 'synth', active: max >= 1, disabled: max < 1 })
}

function sourceLine({ game, tabId, qty }: SynthBench, row: SynthRow): string {
  if (!row.known) return recipeWhere(row.to)
  if (tabId !== 'food') return `${t('Где взять', 'Source')}: ${traceSource(row.to)}`
  const [short] = synthNeeds(tabId, row).find(([id, count]) => held(game, id) < count * qty) ?? []
  return short ? `${ITEMS[short].name}: ${traceSource(short)}` : ''
}

function synthPanel(c: Context, bench: SynthBench, layout: SynthBox): void {
  const { ui, game, tabId } = bench
  const { panel } = layout
  const row = bench.current()
  ui.win(panel.x, panel.y, panel.w, panel.h, { alpha: 0.82 })
  if (!row) {
    const why = bench.filter ? 'Сейчас синтезировать нечего. F показывает всё.' : 'Пусто.'
    return drawNothing(ui, 'synth', why, panel.mid, panel.y + panel.h / 2, 240)
  }
  if (tabId === 'food') synthFoodTop(c, ui, row, layout)
  else materialTop(c, ui, row, layout)
  const amount = bench.qty > 1 ? t(`: на ${bench.qty} шт.`, ` for ${bench.qty}`) : ''
  synthDivider(ui, 216, inLang('Необходимые материалы') + amount, panel)

  const { y, size, pitch } = NEED_CELL
  const needs = synthNeeds(tabId, row, bench.srcFor(row))
  const left = panel.mid - (size + (needs.length - 1) * pitch) / 2
  for (const [i, [id, count]] of needs.entries()) synthNeedCell(c, ui, id, held(game, id), count * bench.qty, left + i * pitch)
  if (!needs.length) emptySlot(c, ui, panel.mid)
  if (tabId === 'swap') ui.hit(panel.mid - size / 2, y, size, size, () => bench.openPicker())

  const max = bench.maxNow()
  const source = sourceLine(bench, row)
  if (max >= 1) {
    synthSlider(bench, max, layout)
    paragraph(ui, source, panel.mid, FOOT.button + 32, panel.w - 32, 2, { size: 10, align: 'center', col: C.sub })
  } else if (!needs.length) synthPlaque(ui, FOOT.y, FOOT.notice, 'Пожалуйста, добавьте материалы', source, panel, C.cream)
  else synthPlaque(ui, FOOT.y, FOOT.notice, row.known ? 'Не хватает материалов' : 'Рецепт не изучен', source, panel)
  panelButtons(bench, max, layout)
}

const SWAP_HINTS: readonly Hint[] = [
  ['Tab', 'Материал'],
  ['R', 'Авто'],
]

export function drawMaterialTab(c: Context, bench: SynthBench, layout: SynthBox): void {
  bench.settle()
  synthGrid(c, bench, layout)
  synthPanel(c, bench, layout)
  const amount: Hint[] = bench.maxNow() > 1 ? [['A/D', 'Количество']] : []
  const make: Hint[] = bench.maxNow() ? [['Enter', t('Синтез', 'Make')]] : []
  const hints: Hint[] = [
    ['Q/E', 'Раздел'],
    ['←↑↓→', 'Выбор'],
    ...amount,
    ...(bench.lacksSource() ? ([['Enter', 'Добавить']] as const) : make),
    ...(bench.tabId === 'swap' ? SWAP_HINTS : []),
    ['F', 'Фильтр'],
    ['Esc', 'Назад'],
  ]
  bench.ui.hints(hints, layout.lx, HINTS_Y)
}
