// The contracts section of the hub: their cards, and a panel about the selected one.
import type { Context } from '../../../art/canvas.ts'
import { rect, shaded } from '../../../art/shapes.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { drawLines, linesOf, paragraph } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { textPx } from '../../../shell/widgets/text.ts'
import * as Parts from '../hub/parts.ts'
import { PAGES, type SupplyHub } from '../hub/sections.ts'
import { limitRefusal } from '../shop/wording.ts'
import { type ContractView, contractList } from './book.ts'
import { contractChest } from './chests.ts'
import { openContractBuy } from './dialog.ts'
import { lotCell } from './lots.ts'
import { CONTRACTS, contractLots } from './table.ts'

/**
 * Four cards of 108 with gaps of 8 take 456 px. Two rows end at y = 378, just above the panel at
 * 390, so there is room for eight cards; a ninth would start at 386 and run into the panel.
 */
const GRID: Parts.CardGrid = { x: 170, y: 70, cols: 4, w: 108, h: 150, gap: 8, rowGap: 8 }
/**
 * Spreading `GRID` keeps `cols` equal in both layouts, which `contractsKey` relies on. The row is
 * 4 × 156 + 3 × 12 = 660 px wide, the width of `WIDE_INFO`.
 */
const WIDE_GRID: Parts.CardGrid = { ...GRID, x: 73, w: 156, gap: 12 }
const INFO: Zone = { x: 166, y: 390, w: 462, h: 66 }
const WIDE_INFO: Zone = { ...INFO, x: 73, w: 660 }
const FOOT = 24
/**
 * `week` and `version` are looked up by a contract's period, so these keys must match those of
 * `CONTRACT_PERIODS`. `left` and `none` colour the stock tag.
 */
const TAGS = { left: '#f0b040', version: '#e8602a', week: 'rgba(30,30,40,0.85)', none: '#c83434' }
const HINTS: readonly Hint[] = [
  ['←↑↓→', 'Контракт'],
  ['Tab', 'Раздел'],
  ['Enter', 'Купить'],
  ['Esc', 'Назад'],
]

/** Until the contract's period ends; empty without one. */
function timeLeft(ui: UI, { ends }: ContractView): string {
  // Minutes are rounded up and never fall below 1: 90 seconds give 2 minutes, and an end already
  // passed still gives 1. A full hour is 60 minutes, shown as 1 h 0 min.
  if (ends === null) return ''
  const all = Math.max(1, Math.ceil((ends - ui.game!.now()) / 60_000))
  const [hours, minutes] = [Math.floor(all / 60), all % 60]
  return hours ? t(`${hours} ч. ${minutes} мин.`, `${hours} h ${minutes} min`) : t(`${minutes} мин.`, `${minutes} min`)
}

function periodNote(ui: UI, view: ContractView): string {
  const time = timeLeft(ui, view)
  if (view.c.period === 'version') return t(`До конца версии: ${time}`, `Version ends in ${time}`)
  return view.c.period ? t(`До новой недели: ${time}`, `New week in ${time}`) : 'Один раз за игру'
}

/** The name ends at `bottom`, on a shade that grows with it. */
function drawName(ui: UI, c: Context, name: string, { x, w }: Zone, bottom: number): void {
  const usual = ui.wide() ? 10 : 9
  // A name that needs more than three lines at the usual size is set one pixel smaller and gets
  // two more pixels of width. The final lines are then made anew in that style.
  const long = ui.wrap(name, w - 8, usual, true).length > 3
  const style = { size: long ? usual - 1 : usual, bold: true, align: 'center' } as const
  const lines = linesOf(ui, name, w - (long ? 6 : 8), 4, style)
  const step = textPx(ui, style.size) + 1
  // The lines are stacked upwards from `bottom`, so a longer name covers more of the chest and
  // leaves the stars below it in place.
  const top = bottom - lines.length * step
  const shade = shaded(c.createLinearGradient(0, top - 10, 0, top + 2), 'rgba(8, 8, 24, 0)', 'rgba(8, 8, 24, 0.66)')
  // The shade starts 10 px above the text and ends at `bottom` + 14. `contractCard` passes `foot -
  // 14`, so it stops exactly at the price bar and also lies behind the stars.
  rect(c, shade, x, top - 10, w, bottom + 24 - top)
  drawLines(ui, lines, x + w / 2, top, step, style)
}

/**
 * The order of painting matters: the back, then the chest, then the name's shade over the chest,
 * then the tags, and the veil last. Lack of jade only changes the price's colour; a reached limit
 * veils the card.
 */
function contractCard(ui: UI, c: Context, view: ContractView, card: Zone, selected: boolean): void {
  const { x, y, w, h } = card
  const { name, rar, look, price, limit, period } = view.c
  const [cx, foot] = [x + w / 2, y + h - FOOT]
  Parts.drawCardBack(c, card, { rar, selected, foot: FOOT, glowY: 54 })
  contractChest(c, look, cx, y + 22)
  drawName(ui, c, name, card, foot - 14)
  Parts.drawStars(ui, rar, cx, foot - 13, { size: 8, align: 'center' })
  Parts.drawPrice(ui, cx, foot + FOOT / 2, { cur: 'jade', price, short: view.block === 'jade' })
  if (view.left > 0) Parts.supplyTag(ui, x, y, `Доступно: ${view.left}/${limit}`, TAGS.left, true)
  else Parts.supplyTag(ui, x, y, 'Достигнут лимит', TAGS.none)
  const time = timeLeft(ui, view)
  // A contract without a period has no second tag. The tag lies at y + 13 and is 12 high, so both
  // tags end at y + 25, clear of the veil that starts at y + 30.
  if (period) Parts.supplyTag(ui, x, y + 13, period === 'week' ? `⟳ ${time}` : t(`Ещё ${time}`, `${time} left`), TAGS[period])
  if (view.block === 'limit') Parts.veilCard(c, card, 30)
}

/**
 * The left side is laid out by a running x, `at`, which moves past whatever was drawn. The stock,
 * the period and the button are placed from the right edge instead, so they don't shift with the
 * goods.
 */
function contractInfo(ui: UI, c: Context, hub: SupplyHub, view: ContractView): void {
  const wide = ui.wide()
  const { x, y, w, h } = wide ? WIDE_INFO : INFO
  const { name, give, pick, from, text, limit } = view.c
  const size = wide ? 12 : 11
  ui.win(x, y, w, h, { alpha: 0.9, corners: false })
  ui.text(name, x + 10, y + 8, { size, bold: true, col: C.gold, within: w - 20 })

  const lots = contractLots(give)
  for (const [i, lot] of lots.entries()) lotCell(ui, c, lot, x + 10 + 38 * i, y + 24, 34)
  // With one fixed lot and a choice, `at` goes from x + 48 past the plus to x + 64, then past the
  // choice to x + 118. With an empty `give` there is no plus, and the choice starts at x + 10.
  let at = x + 10 + 38 * lots.length
  if (from) {
    if (lots.length) {
      ui.text('+', at + 2, y + 34, { size: 14, bold: true, col: C.sub })
      at += 16
    }
    ui.text('на выбор', at, y + 28, { size: 9, col: C.sub })
    ui.text(`${pick} из ${from.length}`, at, y + 41, { bold: true })
    at += 54
  }
  // The width shrinks as `at` grows, so the text's right edge stays at x + 396 whatever stands
  // before it. The narrow panel leaves the text out.
  if (wide) paragraph(ui, text, at + 6, y + 29, x + 390 - at, 2, { size: 9, col: C.sub })

  const right = x + w - 138
  const stock = `Можно купить: ${Math.max(0, view.left)} из ${limit}`
  ui.text(stock, right, y + 26, { size: 10, bold: true, align: 'right', col: view.left > 0 ? C.cream : C.bad })
  ui.text(periodNote(ui, view), right, y + 42, { size: 9, align: 'right', col: C.sub })
  const label = view.block === 'limit' ? 'Распродано' : 'Купить'
  ui.button(x + w - 128, y + 21, 118, 24, label, () => contractAct(ui, hub), { active: !view.block, disabled: !!view.block })
}

function select(ui: UI, hub: SupplyHub, i: number): void {
  // Choosing the selected card again is silent. This also covers arrows at the edge of the grid
  // and keys that aren't arrows, for which `cardAfter` returns the same index.
  if (i === hub.csel) return
  hub.csel = i
  ui.sfx('select')
}

function contractGrid(ui: UI): Parts.CardGrid {
  return ui.wide() ? WIDE_GRID : GRID
}

function drawContracts(ui: UI, c: Context, hub: SupplyHub): void {
  const game = ui.game!
  const views = contractList(game)
  const grid = contractGrid(ui)
  const title = 'Контракты Кайскин'
  // The selection is clamped before the cards and the panel read it, so an index past the end
  // falls back to the last contract.
  hub.csel = Math.min(hub.csel, views.length - 1)
  Parts.supplyPill(ui, ui.right - 154, 10, 'jade', game.state.jade)
  ui.text(title, grid.x, 44, { ...Parts.TITLE, size: 14 })
  // The measuring arguments repeat the title's style: size 14, bold, serif. If the title's style
  // changes, they must change too, or the gap of 12 px is lost.
  ui.text('Оплата звёздным нефритом', grid.x + ui.measure(title, 14, true, true) + 12, 48, { size: 10, col: C.sub })
  views.forEach((view, i) => {
    const card = Parts.cardAt(grid, i)
    contractCard(ui, c, view, card, i === hub.csel)
    // The first click on a card selects it, and a click on the selected card acts like Enter.
    ui.hit(card.x, card.y, card.w, card.h, () => (i === hub.csel ? contractAct(ui, hub) : select(ui, hub, i)))
  })
  contractInfo(ui, c, hub, views[hub.csel])
  ui.hints(HINTS, grid.x, Parts.HINTS_Y)
}

function contractsKey(ui: UI, hub: SupplyHub, key: Key | undefined): void {
  // With seven contracts in four columns, Down from index 4 aims at 8 and stops at 6.
  if (key === 'ok') contractAct(ui, hub)
  else select(ui, hub, Parts.cardAfter(key, hub.csel, GRID.cols, CONTRACTS.length))
}

/**
 * Enter, the button and a click on the selected card all end here. The list is built again at the
 * press, so the decision rests on the present stock and jade, not on those last drawn.
 */
function contractAct(ui: UI, hub: SupplyHub): void {
  const view = contractList(ui.game!)[hub.csel]
  if (!view) return
  const { id, period, price } = view.c
  if (!view.block) openContractBuy(ui, id)
  else if (view.block === 'jade') refuse(ui, `Не хватает звёздного нефрита: нужно ${fmt(price)}.`)
  else refuse(ui, period ? limitRefusal(timeLeft(ui, view)) : 'Этот контракт продаётся только один раз.')
}

// Loading this module registers the page. The hub finds it by the section's id and passes itself
// in, since the selection `csel` is kept on the hub.
PAGES.contracts = { draw: (ui, c, hub) => drawContracts(ui, c, hub), key: (ui, hub, key) => contractsKey(ui, hub, key) }
