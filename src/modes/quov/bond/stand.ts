// The stand of the bond shop: the goods on their pedestal, and the shelf below.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, rect } from '../../../art/shapes.ts'
import { CONES } from '../../../core/content/cones.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { PATHS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { quovBackdrop } from '../screens/backdrop.ts'
import { quovFrameBox } from '../screens/frames.ts'
import { SIM } from '../screens/palette.ts'
import { kaiskynShopState } from './rules.ts'
import type { KaiskynShop, KaiskynShopRow } from './shop.ts'
import { KAISKYN_SCORE_STEP } from './table.ts'

const SOLD_LINE = '#4a6a58'
/**
 * The centre line of the showcase frame, which starts at 16 and is 208 wide.
 */
const MIDDLE = 120
/**
 * With gaps of 3 from x = 16, the nine offers end at 625, close to the right edge of the frames
 * above. A tenth would reach 693, so a longer list needs narrower cells.
 */
const CELL = { w: 65, h: 104, y: 340 }

/** The backdrop, and what the player has to spend. */
export function drawFrame(shop: KaiskynShop, c: Context): void {
  const { ui, game, bonds } = shop
  quovBackdrop(ui, c, true)
  ui.plate(12, 10, 'Магазин Кайскин')
  // quovAwardRun takes the whole bonds out of the score and leaves the remainder, so 580 of 2000
  // fills 0.29 of the bar.
  const { score } = kaiskynShopState(game)
  quovFrameBox(ui, 182, 8, 256, 28, 'rgba(80, 224, 255, 0.45)')
  ui.text('Очки симуляции', 192, 12, { size: 9, col: C.sub })
  ui.text(`${fmt(score)} / ${fmt(KAISKYN_SCORE_STEP)}`, 428, 12, { size: 9, bold: true, align: 'right', col: SIM.cyan })
  ui.bar(192, 25, 236, 5, score / KAISKYN_SCORE_STEP, SIM.cyan)
  quovFrameBox(ui, 446, 8, 152, 28, SIM.violet)
  Gfx.itemIcon(c, 'kaiskyn_bond', 454, 12, 20)
  ui.text(t('Облигации:', 'Bonds:'), 478, 15, { size: 10, col: C.sub })
  ui.text(fmt(bonds), 590, 14, { size: 13, bold: true, align: 'right', col: C.gold })
  ui.closeBtn(608, 10, () => shop.leave())
}

/**
 * The glow is gold under a cone and cyan under an item, and both fade out through the same violet.
 */
function drawPedestal(c: Context, gold: boolean): void {
  const glow = c.createRadialGradient(MIDDLE, 174, 8, MIDDLE, 174, 92)
  glow.addColorStop(0, gold ? 'rgba(232, 176, 64, 0.28)' : 'rgba(80, 224, 255, 0.24)')
  glow.addColorStop(0.55, 'rgba(200, 144, 255, 0.14)')
  glow.addColorStop(1, 'rgba(200, 144, 255, 0)')
  c.fillStyle = glow
  c.fillRect(22, 52, 196, 204)
  ell(c, 'rgba(80, 224, 255, 0.55)', MIDDLE, 232, 68, 13)
  ell(c, 'rgba(200, 144, 255, 0.4)', MIDDLE, 236, 52, 8)
}

function stockText({ kind, soldOut, left, limit }: KaiskynShopRow): [text: string, col: string] {
  // Has to be asked first: a sold-out offer also has a limit and would otherwise read as 0 left.
  if (soldOut) return [kind === 'cone' ? '✓ В коллекции' : '✓ Запас выкуплен', C.ok]
  if (limit === undefined) return ['Обмен без ограничения', C.gold]
  return [t(`Осталось в витрине: ${left} / ${limit}`, `Left in the showcase: ${left} / ${limit}`), SIM.cyan]
}

/**
 * Draws the chosen goods large. Only what stands inside moving() depends on the time; the frame,
 * the pedestal and the texts change with the choice and the stock.
 */
export function drawShowcase(shop: KaiskynShop, c: Context): void {
  const { ui, row, view } = shop
  const { kind, id, have } = row
  quovFrameBox(ui, 16, 44, 208, 288, row.soldOut ? SOLD_LINE : SIM.violet)
  drawPedestal(c, kind === 'cone')
  // The area for the click stays still while the card bobs over it.
  if (kind === 'cone') ui.hit(62, 60, 116, 166, () => shop.inspect())
  moving(() => {
    // Swings between -3 and 3. The positions are rounded below, so the card's top moves in whole
    // pixels from 59 to 65.
    const bob = 3 * Math.sin(2.4 * ui.t)
    if (kind === 'cone') {
      Gfx.drawConeCard(c, id, 62, Math.round(62 + bob), 116, 162, { sup: view })
      return
    }
    Gfx.rarityCell(c, 78, Math.round(98 + bob), 84, 84, ITEMS[id].rar)
    // The icon sits 6 inside its cell and uses the same bob, so the two move as one.
    Gfx.itemIcon(c, id, 84, Math.round(104 + bob), 72)
  })
  // Every item other than kaiskyn_sup gets the line about the pass, so a further item in the table
  // needs a branch of its own here.
  const note =
    kind === 'cone'
      ? 'Нажмите V — полный осмотр'
      : id === 'kaiskyn_sup'
        ? 'Спецзаказ станции «Кайскин»'
        : 'Пропуск Dadurovud ovarozodu'
  ui.text(note, MIDDLE, 250, { size: 9, align: 'center', col: C.sub })
  rect(c, 'rgba(4, 2, 14, 0.85)', 28, 270, 184, 22)
  const [stock, col] = stockText(row)
  ui.text(stock, MIDDLE, 275, { size: 10, bold: true, align: 'center', col })
  ui.text(t(`У вас сейчас: ${have}`, `You have: ${fmt(have)}`), MIDDLE, 302, { size: 10, align: 'center' })
}

function drawCell(shop: KaiskynShop, c: Context, row: KaiskynShopRow, i: number): void {
  const { ui } = shop
  const { kind, id, price, soldOut, limit, left } = row
  // Cell 0 starts at 16 and each next one 68 further on, so cell 8 starts at 560.
  const [x, y] = [16 + i * (CELL.w + 3), CELL.y]
  const middle = x + CELL.w / 2
  const chosen = i === shop.sel
  rect(c, chosen ? 'rgba(96, 56, 150, 0.75)' : 'rgba(8, 4, 22, 0.82)', x, y, CELL.w, CELL.h)
  ui.frameLine(x, y, CELL.w, CELL.h, chosen ? C.gold : soldOut ? '#3c5c4a' : 'rgba(200, 144, 255, 0.35)')
  // A second line one pixel further in makes the border of the chosen cell double.
  if (chosen) ui.frameLine(x + 1, y + 1, CELL.w - 2, CELL.h - 2, C.gold)
  if (kind === 'cone') {
    const { path } = CONES[id]
    Gfx.drawConeCard(c, id, x + 10, 345, 45, 63, { info: false })
    Gfx.pathIcon(c, path, x + 4, 410, 12)
    // The name of a Path is cut to six letters and a full stop, as only 47 pixels are left beside
    // the icon.
    ui.text(`${inLang(PATHS[path].name).slice(0, 6)}.`, x + 18, 411, { size: 8 })
  } else {
    Gfx.rarityCell(c, x + 12, 352, 41, 41, ITEMS[id].rar)
    Gfx.itemIcon(c, id, x + 15, 355, 35)
    const stock = limit === undefined ? '∞' : `${left}/${limit}`
    ui.text(stock, middle, 410, { size: 9, align: 'center', col: soldOut ? C.ok : SIM.cyan })
  }
  if (soldOut) ui.text('✓ Куплено', middle, 427, { size: 9, bold: true, align: 'center', col: C.ok })
  else {
    Gfx.itemIcon(c, 'kaiskyn_bond', middle - 15, 425, 14)
    // Compares the bonds with the price of one piece, whatever amount is chosen; the cost of the
    // whole amount is shown in the detail.
    ui.text(String(price), middle + 3, 427, { size: 10, bold: true, col: shop.bonds < price ? C.bad : C.gold })
  }
  // The first click on a cell only picks it, so the click counts as spending just on the cell
  // already chosen.
  ui.hit(x, y, CELL.w, CELL.h, () => shop.click(i), { spends: i === shop.sel })
}

export function drawShelf(shop: KaiskynShop, c: Context): void {
  shop.rows().forEach((row, i) => {
    drawCell(shop, c, row, i)
  })
  // The hints follow what step() and inspect() do for the chosen goods: superimposition and closer
  // look for a cone, the amount for an item in stock, and neither for a sold-out item.
  const { kind, soldOut } = shop.row
  const hints: Hint[] = [['←→', 'Витрина']]
  if (kind === 'cone') hints.push(['↑↓ / 1-5', 'S1-S5'], ['V', 'Подробнее'])
  else if (!soldOut) hints.push(['↑↓', 'Кол-во'])
  shop.ui.hints([...hints, ['Enter', 'Обменять'], ['Esc', 'Уйти']], 320, 462, { align: 'center' })
}
