// The counter that takes feathers: resin, experience and credits.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { glow, rect } from '../../../art/shapes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { rewardCell } from '../../../screens/phone/events/rewards.ts'
import { C } from '../../../shell/constants.ts'
import { linesOf, paragraph } from '../../../shell/widgets/paragraph.ts'
import { relicCraftOpen } from '../../../world/synthesis/crafting.ts'
import { TUN } from '../tuning.ts'
import type { VuskShopLine } from '../types.ts'
import { MEMORY } from './palette.ts'
import type { MemoryShop } from './shop.ts'

const LIST = { x: 16, y: 46, w: 400, h: 396 }
const BOX = { x: 424, y: 46, w: 200, h: 396 }
/** From its top to the controls. */
const CONTROLS = 204

/** The few goods share the whole counter. */
function drawRow(shop: MemoryShop, c: Context, line: VuskShopLine, i: number, rowH: number): void {
  const { ui, sel } = shop
  const { row, name, price, cur, left, lim, afford } = line
  const { item = 'credits', credits = 1 } = row
  const [x, y, w, h] = [LIST.x + 6, LIST.y + 6 + rowH * i, LIST.w - 12, rowH - 6]
  const lit = i === sel
  const cell = Math.min(76, h - 12)
  const [textX, middle] = [x + cell + 28, y + h / 2]
  rect(c, lit ? 'rgba(242, 220, 154, 0.16)' : 'rgba(122, 200, 255, 0.06)', x, y, w, h)
  if (lit) rect(c, C.brass, x, y, 3, h)
  rewardCell(ui, c, item, credits, x + 14, Math.round(middle - cell / 2), cell)
  const room = w - cell - 110
  ui.text(ui.clip(name, room, 15, true, true), textX, middle - 18, {
    size: 15,
    bold: true,
    serif: true,
    col: lit ? C.gold : C.cream,
  })
  const stock = lim ? `Осталось ${Math.max(0, left)} из ${lim}` : 'Без ограничений'
  ui.text(stock, textX, middle + 4, { size: 11, col: left > 0 ? C.sub : C.bad })
  const width = 23 + ui.measure(fmt(price), 11, true)
  ui.money(x + w - 14 - width, middle - 7, cur, price, { size: 20, col: afford ? C.cream : C.bad })
  ui.hit(x, y, w, h, () => shop.pick(i))
}

function drawAmount(shop: MemoryShop, line: VuskShopLine, x: number, w: number, y: number): void {
  const { ui, qty } = shop
  const most = shop.most(line)
  const count = Math.min(qty, most)
  ui.text('Количество', x, y + 4, { size: 11, col: C.sub })
  ui.button(x + w - 88, y, 24, 22, '−', () => shop.step(-1), { bold: true, disabled: count <= 1, repeats: true })
  ui.text(String(count), x + w - 44, y + 4, { bold: true, align: 'center' })
  ui.button(x + w - 24, y, 24, 22, '+', () => shop.step(1), { bold: true, disabled: count >= most, repeats: true })
  ui.text(`Итого: ${fmt(line.price * count)}`, x + w, y + 29, { size: 11, bold: true, align: 'right', col: C.gold })
}

function drawAbout(shop: MemoryShop, c: Context, line: VuskShopLine, x: number, w: number): void {
  const { ui } = shop
  const { row, name, afford } = line
  const text = row.item ? ITEMS[row.item].text : 'Кредиты для покупок и улучшений.'
  const [title, style] = [{ size: 14, bold: true, serif: true, col: C.gold }, { size: 11 }]
  const foot = BOX.y + CONTROLS - 4
  const told = 18 * linesOf(ui, name, w, 2, title).length + 14 * linesOf(ui, text, w, 7, style).length + 8
  // It takes all the room that the words leave.
  const size = Math.min(116, foot - BOX.y - 10 - told)
  const top = BOX.y + 8
  glow(c, x + w / 2, top + size / 2, 0.8 * size, MEMORY.blue, 0.3)
  Gfx.itemIcon(c, row.item ?? 'credits', Math.round(x + (w - size) / 2), top, size)
  paragraph(ui, text, x, paragraph(ui, name, x, top + size + 2, w, 2, title) + 4, w, 7, style)
  if (shop.most(line) > 1) drawAmount(shop, line, x, w, BOX.y + CONTROLS)
  ui.button(x, BOX.y + CONTROLS + 48, w, 27, 'Купить', () => shop.buy(), { bold: true, active: afford, disabled: !afford })
}

export function drawJokes(shop: MemoryShop, c: Context): void {
  const { ui, game, sel } = shop
  const lines = shop.lines()
  ui.barredBox(LIST.x, LIST.y, LIST.w, LIST.h)
  const rowH = Math.min(128, Math.floor((LIST.h - 8) / lines.length))
  lines.forEach((line, i) => {
    drawRow(shop, c, line, i, rowH)
  })
  ui.barredBox(BOX.x, BOX.y, BOX.w, BOX.h)
  const [x, w, foot] = [BOX.x + 11, BOX.w - 22, BOX.y + BOX.h]
  const line = lines[sel]
  if (line) drawAbout(shop, c, line, x, w)
  rect(c, MEMORY.line, x, foot - 110, w, 1)
  const resin = game.state.inv.items.resin ?? 0
  ui.text(`Смола: ${fmt(resin)}`, x, foot - 101, { bold: true, col: resin ? C.gold : C.sub })
  ui.button(x, foot - 80, w, 25, 'Синтез реликвий', () => shop.openCraft(), { disabled: !relicCraftOpen(game) })
  paragraph(ui, `Лавка обновляется раз в ${TUN.shopDays} дня.`, x, foot - 46, w, 1, { size: 10, col: C.sub })
  paragraph(ui, 'Перья дают звёзды Riro и Гриплут.', x, foot - 32, w, 2, { size: 10, col: C.sub })
}
