// What there is to know of the goods chosen in the bond shop, and the button that buys them.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { rect } from '../../../art/shapes.ts'
import { coneStatsAt } from '../../../core/cones.ts'
import { CONES } from '../../../core/content/cones.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { PATHS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { drawEffect, effectTitle } from '../../../screens/roster/cones/parts.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { kaiskynSupTargets } from '../../../world/growth/cone-levels.ts'
import { MOST_SUP } from '../../../world/growth/cone-stock.ts'
import { MAX_LVL } from '../../../world/levels.ts'
import { quovFrameBox } from '../screens/frames.ts'
import { SIM, stars } from '../screens/palette.ts'
import type { KaiskynShop, KaiskynShopRow } from './shop.ts'

/**
 * The text starts 14 inside the frame, whose left edge is 234. X + WIDTH is 610, again 14 short of
 * the right edge at 624, and the buy button ends there too.
 */
const X = 248
const WIDTH = 362

function drawSupButton(
  { ui, view, showSup }: { ui: UI; view: number; showSup(sup: number): void },
  sup: number,
  y: number,
): void {
  // S1 stands at 446 and S5 at 578, so the row ends at 607, just within the column.
  const x = 446 + 33 * (sup - 1)
  const shown = sup === view
  rect(ui.ctx, shown ? SIM.violet : 'rgba(4, 2, 14, 0.85)', x, y, 29, 17)
  ui.frameLine(x, y, 29, 17, SIM.line)
  ui.text(`S${sup}`, x + 14.5, y + 3, { size: 10, bold: true, align: 'center', col: shown ? SIM.ink : C.cream, shadow: !shown })
  ui.hit(x, y, 29, 17, () => showSup(sup))
}

/**
 * Shows a cone as it would be at the superimposition in shop.view. That choice changes the effect
 * text and the card in the showcase only; buying does not pass it on.
 */
function drawCone(shop: KaiskynShop, c: Context, id: string, top: number): void {
  const { ui, view } = shop
  const { path, rarity } = CONES[id]
  Gfx.pathIcon(c, path, X, top, 13)
  ui.text(`${inLang(PATHS[path].name)} · ${stars(rarity)}`, X + 18, top, { size: 11, col: RARITY[rarity] })
  for (let sup = 1; sup <= MOST_SUP; sup++) {
    // The arrow keeps showSup bound to the shop; the bare method would lose its `this` when the
    // button calls it.
    drawSupButton({ ui, view, showSup: (to) => shop.showSup(to) }, sup, top - 2)
  }
  // The two ends of the cone's growth, from which each stat is written as low→high.
  const [low, high] = [coneStatsAt(id, 1, 0), coneStatsAt(id, MAX_LVL, 6)]
  const grows = (stat: keyof typeof low): string => `${fmt(low[stat])}→${fmt(high[stat])}`
  rect(c, 'rgba(4, 2, 14, 0.7)', X, top + 21, WIDTH, 20)
  const stats = [`HP ${grows('hp')}`, `${t('Атк', 'ATK')} ${grows('atk')}`, `${t('Защ', 'DEF')} ${grows('def')}`].join('  ·  ')
  ui.text(`${inLang('Ур.')} 1→${MAX_LVL}:  ${stats}`, X + 8, top + 25, { size: 10 })
  ui.text(effectTitle(id), X, top + 47, { size: 11, bold: true, serif: true, col: SIM.cyan, within: WIDTH })
  drawEffect(ui, id, view, X, top + 62, WIDTH, 10, 7)
  ui.text('Накладывается до S5 предметом «Наложитель (спецзаказ)».', X, 274, { size: 9, col: C.sub })
}

/**
 * Draws the buttons for the amount, which stays between 1 and shop.cap(). With 7 bonds and a price
 * of 2 the cap is 3, so + and the maximum button go dead at 3. With no bonds the cap is still 1
 * and all three are dead.
 */
function drawStepper(shop: KaiskynShop, row: KaiskynShopRow): void {
  const { ui, qty } = shop
  const cap = shop.cap(row)
  ui.text('Количество к обмену:', X, 268, { size: 11, col: C.sub })
  ui.button(422, 264, 24, 22, '−', () => shop.step(-1), { disabled: qty <= 1, bold: true })
  ui.text(`×${qty}`, 470, 268, { bold: true, align: 'center' })
  ui.button(494, 264, 24, 22, '+', () => shop.step(1), { disabled: qty >= cap, bold: true })
  ui.button(524, 264, 56, 22, 'Макс', () => shop.setQty(cap), { disabled: qty >= cap, size: 11 })
}

function drawItem(shop: KaiskynShop, row: KaiskynShopRow, top: number): void {
  const { ui, game } = shop
  const { rar, text } = ITEMS[row.id]
  ui.text(`${stars(rar)} · ${inLang('Диковинный обмен Кайскин')}`, X, top, { size: 11, col: RARITY[rar] })
  // Six lines at most: the last one then starts 99 below top, which leaves the note at 240 free
  // even under a name of two lines.
  for (const [i, line] of ui.wrap(text, WIDTH, 11).slice(0, 6).entries()) ui.text(line, X, top + 24 + 15 * i, { size: 11 })
  if (row.id === 'kaiskyn_sup') {
    const fit = kaiskynSupTargets(game).length
    const note = fit
      ? t(`Подходящих конусов Кайскин ниже S5 у вас: ${fit}`, `Your Kaiskyn cones below S5: ${fit}`)
      : 'Подходит ко всем 5★ конусам из Магазина Кайскин.'
    ui.text(note, X, 240, { size: 10, col: fit ? C.ok : C.sub })
  }
  // A sold-out item has no amount to choose, and step() refuses it as well.
  if (!row.soldOut) drawStepper(shop, row)
}

function buyLabel({ kind, soldOut }: KaiskynShopRow, short: boolean): string {
  // Sold out comes before too few bonds, so goods already bought never ask for money.
  if (soldOut) return kind === 'cone' ? 'Уже в коллекции' : 'Запас выкуплен'
  return short ? 'Не хватает облигаций' : 'Обменять · Enter'
}

export function drawDetail(shop: KaiskynShop, c: Context): void {
  const { ui, row, bonds } = shop
  quovFrameBox(ui, 234, 44, 390, 288)
  const name = ui.wrap(row.name, WIDTH, 15, true, true).slice(0, 2)
  for (const [i, line] of name.entries()) ui.text(line, X, 56 + 18 * i, { size: 15, bold: true, serif: true, col: C.gold })
  // The rest moves down with the name: one line puts top at 80, two lines at 98.
  const top = 62 + 18 * name.length
  if (row.kind === 'cone') drawCone(shop, c, row.id, top)
  else drawItem(shop, row, top)

  const cost = shop.cost(row)
  const short = bonds < cost
  const open = !row.soldOut && !short
  rect(c, SIM.line, X, 290, WIDTH, 1)
  Gfx.itemIcon(c, 'kaiskyn_bond', X, 299, 22)
  const price = t(`Цена: ${cost} облиг.`, `Price: ${cost} ${cost === 1 ? 'bond' : 'bonds'}`)
  // The same order as in buyLabel: dim when sold out, red when too dear, gold when it can be had.
  ui.text(price, 276, 304, { bold: true, col: row.soldOut ? C.dim : short ? C.bad : C.gold })
  const look = { active: open, disabled: !open, bold: true, spends: true }
  // The button is disabled when the goods can't be had, but Enter calls shop.buy() directly, so
  // buy() makes its own checks and says why it refuses.
  ui.button(438, 297, 172, 26, buyLabel(row, short), () => shop.buy(), look)
}
