// What the salvage grid draws right of its side pane and below it: counters, cards, the yield, the bar of buttons.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawCursor, drawGrid } from '../../../shell/widgets/grid.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { checkBox, drawToggleSwitch, radioMark } from '../../../shell/widgets/switches.ts'
import { ASC } from '../../../world/growth/asc-table.ts'
import { salvageBox } from './picks.ts'
import type { ConeSalvageState } from './state.ts'

const COUNTERS_Y = 47
/**
 * Five rows of 63 take 315, so the grid ends at 383, just above the yield at 385. The yield ends
 * at 412 and the bar begins at 419. A change to one of these heights has to be carried into the
 * others.
 */
const GRID = { y: 68, rows: 5, rowH: 63 }
const CARD = { w: 50, h: 57 }
const RESULT = { y: 385, w: 70, h: 27 }
const BAR = { y: 419, h: 24 }
const SORT = { w: 132, row: 22 }
const PICKED = '#ffb24a'

/**
 * Laid out from the right edge inwards: the switch, its label, and then whatever room is left for
 * the two counters. Texts are measured because their width changes with language and text size.
 */
export function drawCounters(c: Context, state: ConeSalvageState): void {
  const { ui, game, includeEnhanced } = state
  const { gx, gw, wide } = salvageBox(ui)
  const owned = `Количество: ${game.state.inv.cones.length}/${ASC.coneInvCap}`
  const open = `Можно разобрать ${state.view().open}`
  const label = 'Включать усиленные конусы'
  const switchX = gx + gw - 28
  const labelX = switchX - 6 - ui.measure(label, 10)
  const openX = gx + ui.measure(owned, 10) + (wide ? 24 : 10)
  // Big text leaves no room for the two counters in one line.
  const stacked = openX + ui.measure(open, 10) + 8 > labelX
  // Side by side both counters sit at y 49; stacked they move to 42 and 54, around the same
  // middle, so the label and the switch stay where they are.
  ui.text(owned, gx, COUNTERS_Y + (stacked ? -5 : 2), { size: 10, col: C.sub })
  ui.text(open, stacked ? gx : openX, COUNTERS_Y + (stacked ? 7 : 2), { size: 10 })
  ui.text(label, labelX, COUNTERS_Y + 2, { size: 10, col: includeEnhanced ? C.gold : C.sub })
  // The label's area ends at the switch's left edge, and both run the same toggle, so the words
  // can be clicked as well as the switch.
  ui.hit(labelX, COUNTERS_Y - 2, switchX - labelX, 18, () => state.toggleEnhanced())
  drawToggleSwitch(ui, c, switchX, COUNTERS_Y, includeEnhanced, () => state.toggleEnhanced())
}

export function drawCards(c: Context, state: ConeSalvageState): void {
  const { ui } = state
  const { gx, gw, cols } = salvageBox(ui)
  const { cones, hidden } = state.view()
  drawGrid(ui, { ...GRID, x: gx + 2, w: gw - 2, cols }, cones, state, (cone, index, x, y) => {
    // A cone that stores no level counts as level 1.
    const { uid, id, sup, lock, lvl = 1 } = cone
    const selected = state.picked.has(uid)
    Gfx.drawConeCard(c, id, x, y, CARD.w, CARD.h, { lvl, sup, supBadge: true, lock, selected })
    // A picked card shows its own mark instead of the cursor. Among the others, the frame goes to
    // the card at the cursor's index and to the card of the side pane, which need not be the same
    // one.
    if (!selected && (index === state.sel || uid === state.focusUid)) drawCursor(ui, x, y, CARD.w, CARD.h)
    // The cursor moves first, so that the arrow keys go on from the clicked card. togglePick then
    // also makes this cone the one in the side pane, even if it is locked.
    ui.hit(x, y, CARD.w, CARD.h, () => {
      state.sel = index
      state.togglePick(cone)
    })
    // This corner reaches 4 units beyond the card, up and to the left, where the card's own area
    // would miss a click.
    if (selected) ui.hit(x - 4, y - 4, 13, 13, () => state.togglePick(cone))
  })
  if (cones.length) return
  // With an empty list, `hidden` decides the advice: cones kept back by the filter can be shown
  // with the switch, otherwise there is nothing to offer.
  const why = hidden
    ? 'Нет конусов 1-го уровня. Включите «Включать усиленные конусы».'
    : 'Нет подходящих Световых конусов для разбора.'
  ui.text(why, gx + gw / 2, 212, { size: 11, align: 'center', col: C.sub })
}

export function drawYield(c: Context, state: ConeSalvageState): void {
  const { ui } = state
  const { gx, gw } = salvageBox(ui)
  const { count, items } = state.view().preview
  const textY = RESULT.y + 8
  const countX = gx + ui.measure('Выбрано', 11) + 5
  ui.text('Выбрано', gx, textY, { size: 11, col: C.sub })
  ui.text(String(count), countX, textY - 1, { bold: true, col: PICKED })
  ui.text(`/ ${ASC.coneSalvageCap}`, countX + ui.measure(String(count), 12, true) + 4, textY, { size: 11, col: C.sub })
  if (!items.length) return
  // Cells are 70 wide with gaps of 4, and the last one has no gap after it. Two items take 2 × 74
  // − 4 = 144, so the row ends exactly at the grid's right edge.
  const left = gx + gw - items.length * (RESULT.w + 4) + 4
  ui.text('Результат', left - 8, textY, { size: 11, align: 'right', col: C.sub })
  // Here `count` is the amount of one item and hides the outer count of picked cones. The toast
  // below gives the EXP of a single item, not of the whole amount.
  items.forEach(({ id, name, rar, count }, i) => {
    const x = left + i * (RESULT.w + 4)
    Gfx.rarityCell(c, x, RESULT.y, RESULT.w, RESULT.h, rar)
    Gfx.itemIcon(c, id, x + 1, RESULT.y, 24)
    ui.text(fmt(count), x + RESULT.w - 4, RESULT.y + 7, { size: 11, bold: true, align: 'right' })
    ui.hit(x, RESULT.y, RESULT.w, RESULT.h, () => ui.toast(`${name}: +${ITEMS[id].coneExp} опыта Светового конуса`))
  })
}

/**
 * Positions run in a chain from the pane's left edge: sort at 0, direction at 136, locks at 174,
 * the check box at 212. A wider sort button pushes all that follow it, except the salvage button,
 * which hangs on the right edge.
 */
export function drawBar(c: Context, state: ConeSalvageState): void {
  const { ui } = state
  const { px, rx } = salvageBox(ui)
  const { preview, allPicked } = state.view()
  const { y, h } = BAR
  const sort = ASC.coneSorts.find(({ key }) => key === state.sortKey)?.label
  ui.button(px, y, SORT.w, h, `${sort} ▾`, () => state.toggleSortMenu(), { size: 11, active: state.sortMenu })
  ui.button(px + SORT.w + 4, y, 30, h, state.sortDir > 0 ? '1↓' : '1↑', () => state.flipSort(), { size: 11 })

  const lockX = px + SORT.w + 42
  c.beginPath()
  c.arc(lockX + h / 2, y + h / 2, h / 2, 0, Math.PI * 2)
  c.fillStyle = '#e8e4d8'
  c.fill()
  Gfx.lockGearIcon(c, lockX + 6, y + 5)
  ui.hit(lockX, y, h, h, () => state.manageLocks())

  const allX = lockX + h + 14
  checkBox(c, allX, y + 5, allPicked)
  ui.text('Выбрать всё', allX + 20, y + 6, { size: 11 })
  // Begins 4 left of the box and ends 4 past the text, which itself starts 20 after the box: 28 −
  // 4 = 24.
  ui.hit(allX - 4, y, 28 + ui.measure('Выбрать всё', 11), h, () => state.toggleAll())

  const some = preview.count > 0
  // Disabled while nothing is picked. The X key reaches act() without this button, so act() has to
  // answer an empty choice itself.
  ui.button(rx - 162, y, 150, h, 'Разобрать', () => state.act(), { icon: 'synth', active: some, disabled: !some })
}

/**
 * Inside a host Q and E change the section, so the filter is shown under T there, and the Esc hint
 * is left to the host.
 */
export function drawHints(ui: UI, inSynth: boolean): void {
  const own: Hint[] = [
    ['←↑↓→', 'Выбор'],
    ['Enter', 'Отметить'],
    ['L', 'Замок'],
    [inSynth ? 'T' : 'E', 'Усиленные'],
    ['A', 'Выбрать всё'],
    ['M', 'Блокировка'],
    ['S/D', 'Сортировка'],
    ['X', 'Разобрать'],
  ]
  const all: Hint[] = inSynth ? [['Q/E', 'Раздел'], ...own] : [...own, ['Esc', 'Назад']]
  // There are nine hints in both cases. A narrow screen splits them into five and four, at y 448
  // and 463; a wide one has a single row at 456.
  const rows = ui.wide() ? [all] : [all.slice(0, 5), all.slice(5)]
  for (const [i, row] of rows.entries()) ui.hints(row, W / 2 + 6, (ui.wide() ? 456 : 448) + i * 15, { align: 'center' })
}

export function drawSortPopup(c: Context, state: ConeSalvageState): void {
  const { ui } = state
  const { px } = salvageBox(ui)
  const [w, h] = [SORT.w + 34, ASC.coneSorts.length * SORT.row + 14]
  // The list opens upwards and ends 3 above the bar. Four sorts, for example, would make it 4 × 22
  // + 14 = 102 high, with its top at 314.
  const top = BAR.y - h - 3
  // Covers the whole screen, so that a click beside the list closes it and does not pick a card
  // beneath. The rows add their areas after this one, on top of it.
  ui.hit(ui.left, 0, ui.vw, HGT, () => (state.sortMenu = false))
  ui.win(px, top, w, h, { alpha: 1, corners: false })
  ASC.coneSorts.forEach(({ key, label }, i) => {
    const y = top + 7 + i * SORT.row
    const current = key === state.sortKey
    ui.text(label, px + 12, y + 5, { size: 11, bold: current, col: current ? C.gold : C.cream })
    radioMark(c, px + w - 18, y + SORT.row / 2, current)
    ui.hit(px, y, w, SORT.row, () => state.sortBy(key))
  })
}
