// The tab on which a relic's set and slot are chosen, and remains become resin.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { disc, ring } from '../../../art/shapes.ts'
import { CAVERN_SETS, RELIC_SETS } from '../../../core/content/relics.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { drawLines } from '../../../shell/widgets/paragraph.ts'
import { setBonusText } from '../../../shell/widgets/stat-lines.ts'
import type { Dir } from '../../../world/map-def.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { resinLeft } from '../../../world/synthesis/crafting.ts'
import { box } from '../widgets/paint.ts'
import type { SynthBench } from './bench.ts'
import { GRID, HINTS_Y, type SynthBox, synthBox, titleBlock } from './layout.ts'
import { BLACK, blockTitle, cellFrame, dome, drawStars, OUTLINE, RELIC_RARITY, relicMedal, synthDivider } from './parts.ts'
import { openRelicCraft } from './relic-craft.ts'
import { held, relicSets, relicSlots } from './rows.ts'

const RELIC_GRID = { cavernY: 72, planarY: 334, widePlanarY: 286, pitch: 60, ch: 54 }
const SLOT_Y = 236
const SLOT_DOME = ['#5a5c80', '#1a1c34'] as const
const SLOT_RIM = '#3a3c5a'
const AMBER = '#e8a040'

const HINTS: Record<SynthBench['rfocus'], readonly Hint[]> = {
  grid: [
    ['Q/E', 'Раздел'],
    ['←↑↓→', 'Набор'],
    ['Enter', 'Слоты'],
    ['R', 'Смола'],
    ['Esc', 'Назад'],
  ],
  slot: [
    ['Q/E', 'Раздел'],
    ['←→', 'Слот'],
    ['Enter', 'Синтез'],
    ['R', 'Смола'],
    ['Esc', 'К наборам'],
  ],
}

const planarTop = (wide: boolean): number => (wide ? RELIC_GRID.widePlanarY : RELIC_GRID.planarY)

function relicCellPos(index: number, { wide, grid }: SynthBox): { x: number; y: number } {
  const planar = index >= CAVERN_SETS.length
  const place = planar ? index - CAVERN_SETS.length : index
  const top = planar ? planarTop(wide) : RELIC_GRID.cavernY
  return { x: grid.x + (place % grid.cols) * GRID.pitchX, y: top + Math.floor(place / grid.cols) * RELIC_GRID.pitch }
}

/** The set that a direction leads to: up and down go to the nearest cell of the next row. */
function relicMove({ ui, rsel }: SynthBench, dir: Dir): number {
  const sets = relicSets()
  if (dir === 'left' || dir === 'right') return clamp(rsel + (dir === 'left' ? -1 : 1), 0, sets.length - 1)
  const layout = synthBox(ui)
  const from = relicCellPos(rsel, layout)
  const cells = sets.map((_, index) => {
    const { x, y } = relicCellPos(index, layout)
    return { index, ahead: dir === 'up' ? from.y - y : y - from.y, aside: Math.abs(x - from.x) }
  })
  return cells.filter(({ ahead }) => ahead > 0).sort((a, b) => a.ahead - b.ahead || a.aside - b.aside)[0]?.index ?? rsel
}

function selectSet(bench: SynthBench, index: number): void {
  bench.rfocus = 'grid'
  if (index === bench.rsel) return
  bench.rsel = index
  bench.rslot = 0
  bench.ui.sfx('select')
}

function selectSlot(bench: SynthBench, index: number): void {
  bench.rslot = index
  bench.rfocus = 'slot'
  bench.ui.sfx('select')
}

function relicHeader(ui: UI, y: number, label: string, { wx, ww }: SynthBox['grid']): void {
  box(ui, wx + 8, y, ww - 16, 16, 'rgba(255, 255, 255, 0.1)')
  ui.diamond(wx + 16, y + 8, 3.5, AMBER, OUTLINE)
  ui.text(label, wx + 26, y + 2, { size: 11 })
}

function synthRelicGrid(c: Context, bench: SynthBench, layout: SynthBox): void {
  const { ui } = bench
  const { grid } = layout
  const { ch } = RELIC_GRID
  ui.win(grid.wx, grid.wy, grid.ww, grid.wh, { alpha: 0.88, corners: false })
  relicHeader(ui, RELIC_GRID.cavernY - 20, 'Пещерные реликвии', grid)
  relicHeader(ui, planarTop(layout.wide) - 20, 'Планарные украшения', grid)
  relicSets().forEach((set, i) => {
    const { x, y } = relicCellPos(i, layout)
    Gfx.rarityCell(c, x, y, GRID.w, ch, RELIC_RARITY)
    Gfx.itemIcon(c, `relic:${relicSlots(set)[0].key}`, x + 9, y + 3, 40, set)
    drawStars(ui, RELIC_RARITY, x + GRID.w / 2, y + 41)
    if (i === bench.rsel) cellFrame(ui, x, y, GRID.w, ch, bench.rfocus === 'grid' ? C.brassHi : C.brass)
    ui.hit(x, y, GRID.w, ch, () => selectSet(bench, i))
  })
}

function bonusLines(ui: UI, set: string, w: number): string[] {
  const { planar, text, short = '' } = RELIC_SETS[set]
  const texts = planar ? [text ?? short] : [2, 4].map((n) => `${n} ${t('шт.', 'pc.')}: ${setBonusText(set, n)}.`)
  return texts.flatMap((line) => ui.wrap(line, w, 10)).slice(0, 6)
}

function slotRow(c: Context, bench: SynthBench, set: string, { wide, panel }: SynthBox): void {
  const { ui } = bench
  const slots = relicSlots(set)
  slots.forEach(({ key, name }, i) => {
    const x = panel.mid + (i - (slots.length - 1) / 2) * (wide ? 96 : 80)
    const chosen = i === bench.rslot
    const lit = chosen && bench.rfocus === 'slot'
    disc(c, BLACK, x, SLOT_Y, 25)
    dome(c, x, SLOT_Y, 24, SLOT_DOME)
    ring(c, lit ? C.brassHi : chosen ? C.brass : SLOT_RIM, lit ? 3 : 2, x, SLOT_Y, 23)
    Gfx.itemIcon(c, `relic:${key}`, x - 17, SLOT_Y - 17, 34, set)
    ui.text(name, x, SLOT_Y + 30, { size: 11, bold: chosen, align: 'center', col: chosen ? C.gold : C.cream })
    ui.hit(x - 25, SLOT_Y - 25, 50, 64, () => (lit ? openRelicCraft(ui, bench) : selectSlot(bench, i)))
  })
}

function pricesAndButtons(bench: SynthBench, { panel: { x, w, mid } }: SynthBox): void {
  const { ui, game } = bench
  const { cost, resinCost, resinHour } = RELIC_CRAFT
  const remains = held(game, 'remains')
  const left = resinLeft(game)
  const poor = remains < cost
  ui.text(`Стоимость: ${cost} Обломков Реликвии`, mid, 296, { size: 11, align: 'center', col: poor ? C.bad : C.cream })
  ui.text('Основную характеристику выбирает Вельдрисная смола.', mid, 312, { size: 9, align: 'center', col: C.dim })
  ui.button(mid - 100, 332, 200, 26, 'Синтезировать', () => openRelicCraft(ui, bench), {
    size: 11,
    icon: 'synth',
    disabled: poor,
  })

  const noResin = !left || remains < resinCost
  const look = { size: 10, disabled: noResin, spends: true }
  ui.button(x + 16, 372, 230, 22, `Смола за ${resinCost} Обломков`, () => bench.buyResin(), look)
  ui.text(`В этом часу: ${left}/${resinHour}`, x + w - 16, 377, { size: 10, align: 'right', col: left ? C.sub : C.bad })

  const footer = ui.wrap('Обломки дают расщеплённые реликвии в разделе «Разбор Реликвий».', w - 168, 9)
  drawLines(ui, footer.slice(0, 2), x + 16, 404, 12, { size: 9, col: C.dim })
  ui.button(x + w - 144, 404, 128, 22, 'Разбор Реликвий', () => bench.setTab('relicSalvage'), { size: 10, icon: 'rsalv' })
}

function synthRelicPanel(c: Context, bench: SynthBench, layout: SynthBox): void {
  const { ui } = bench
  const { panel } = layout
  const { medalX, x, w } = titleBlock(layout)
  const set = relicSets()[bench.rsel]
  const slots = relicSlots(set)
  bench.rslot = Math.min(bench.rslot, slots.length - 1)
  ui.win(panel.x, panel.y, panel.w, panel.h, { alpha: 0.82 })
  relicMedal(c, set, slots[bench.rslot].key, medalX, 124, 40)
  blockTitle(ui, RELIC_SETS[set].name, layout)
  drawLines(ui, bonusLines(ui, set, w), x, 88, 13, { size: 10 })
  synthDivider(ui, 190, 'Выберите предмет для синтеза', panel)
  slotRow(c, bench, set, layout)
  pricesAndButtons(bench, layout)
}

export function drawRelicTab(c: Context, bench: SynthBench, layout: SynthBox): void {
  synthRelicGrid(c, bench, layout)
  synthRelicPanel(c, bench, layout)
  bench.ui.hints(HINTS[bench.rfocus], layout.lx, HINTS_Y)
}

function slotKey(bench: SynthBench, key: Key | undefined): void {
  const count = relicSlots(relicSets()[bench.rsel]).length
  if (key === 'ok') openRelicCraft(bench.ui, bench)
  else if (key === 'left' || key === 'right') selectSlot(bench, (bench.rslot + (key === 'left' ? count - 1 : 1)) % count)
  else if (key === 'back' || key === 'up') {
    bench.rfocus = 'grid'
    bench.ui.sfx('cancel')
  }
}

/** False when the key is left to the bench. */
export function synthRelicKey(bench: SynthBench, key: Key | undefined, code: string): boolean {
  if (code === 'KeyR') bench.buyResin()
  else if (bench.rfocus === 'slot') slotKey(bench, key)
  else if (isDirection(key)) selectSet(bench, relicMove(bench, key))
  else if (key === 'ok') selectSlot(bench, bench.rslot)
  else return false
  return true
}
