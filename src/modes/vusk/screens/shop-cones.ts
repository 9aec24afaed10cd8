// The shelf of cones, and what there is to know of the chosen one.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { coneText } from '../../../core/cones.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { linesOf, paragraph } from '../../../shell/widgets/paragraph.ts'
import type { VuskShopLine } from '../types.ts'
import { MEMORY } from './palette.ts'
import type { MemoryShop } from './shop.ts'

export const SHELF = { cols: 4, rows: 2, x: 22, y: 46, step: 100, pitch: 178 }
const CARD = { w: 84, h: 118 }
const BOX = { x: 424, y: 46, w: 200, h: 350 }

function drawCone(shop: MemoryShop, c: Context, line: VuskShopLine, i: number, x: number, y: number): void {
  const { ui, sel } = shop
  const { row, name, price, cur, afford, own } = line
  const lit = i === sel
  if (lit) {
    rect(c, 'rgba(242, 220, 154, 0.16)', x - 6, y - 5, CARD.w + 12, SHELF.pitch - 8)
    ui.frameLine(x - 6, y - 5, CARD.w + 12, SHELF.pitch - 8, 'rgba(242, 220, 154, 0.5)')
  }
  Gfx.drawConeCard(c, row.cone!, x, y, CARD.w, CARD.h, { sup: own || null })
  const middle = x + CARD.w / 2
  const style = { size: 10, bold: lit, align: 'center', col: lit ? C.gold : C.cream } as const
  linesOf(ui, name, CARD.w + 8, 2, style).forEach((text, k) => {
    ui.text(text, middle, y + CARD.h + 4 + 12 * k, style)
  })
  const width = 19 + ui.measure(String(price), 11, true)
  ui.money(middle - width / 2, y + CARD.h + 31, cur, price, { col: afford ? C.cream : C.bad })
  ui.hit(x - 6, y - 5, CARD.w + 12, SHELF.pitch - 8, () => shop.pick(i), { spends: lit })
}

function drawAbout(shop: MemoryShop, c: Context, { row, afford, own }: VuskShopLine): void {
  const { ui, game } = shop
  const id = row.cone!
  const { name, path, stats } = CONES[id]
  const [x, w, foot] = [BOX.x + 11, BOX.w - 22, BOX.y + BOX.h]
  ui.barredBox(BOX.x, BOX.y, BOX.w, BOX.h)
  let y = paragraph(ui, name, x, BOX.y + 9, w, 2, { size: 14, bold: true, serif: true, col: C.gold }) + 3
  Gfx.pathIcon(c, path, x, y, 14, MEMORY.blue)
  ui.text(`${inLang(PATHS[path].name)} · 4★`, x + 19, y, { size: 11, col: MEMORY.ice })
  const fits = Object.keys(game.state.roster).filter((key) => CHARS[game.kitOf(key)].path === path)
  const names = fits.map((key) => inLang(shortName(ui, key))).join(', ')
  const who = `${inLang('Подходит')}: ${names || inLang('пока никому из команды')}`
  y = paragraph(ui, who, x, y + 19, w, 2, { size: 10, col: C.sub }) + 5
  paragraph(ui, coneText(id, 1), x, y, w, 11, { size: 10 })

  const { hp, atk, def } = stats
  const base = [hp, atk, def].map(Math.round)
  const told = t(`ОЗ ${base[0]} · Атака ${base[1]} · Защита ${base[2]}`, `HP ${base[0]} · ATK ${base[1]} · DEF ${base[2]}`)
  ui.text(told, x, foot - 102, { size: 10, col: MEMORY.ice })
  ui.text(own ? `Есть: S${own}` : 'Есть: нет', x, foot - 86, { size: 11, bold: true, col: own ? C.ok : C.sub })
  ui.text('Сияющий отсвет дают этапы Делот,', x, foot - 68, { size: 10, col: C.sub })
  ui.text('Гриплут и Фахат.', x, foot - 55, { size: 10, col: C.sub })
  const look = { bold: true, active: afford, disabled: !afford, spends: true }
  ui.button(x, foot - 37, w, 27, 'Купить · 200', () => shop.buy(), look)
}

export function drawCones(shop: MemoryShop, c: Context): void {
  const { ui, scroll, sel } = shop
  const { cols, rows, x, y, step, pitch } = SHELF
  const lines = shop.lines()
  const count = Math.ceil(lines.length / cols)
  const top = ui.listTop(scroll, Math.floor(sel / cols), count, rows)
  const first = top * cols
  ui.wheelZone(0, y, BOX.x, rows * pitch, (turn) => {
    scroll.top += turn
  })
  lines.slice(first, first + rows * cols).forEach((line, k) => {
    drawCone(shop, c, line, first + k, x + step * (k % cols), y + pitch * Math.floor(k / cols))
  })
  if (count > rows) ui.scrollBar(411, y - 4, rows * pitch - 2, scroll, count, rows)
  const line = lines[sel]
  if (line) drawAbout(shop, c, line)
}
