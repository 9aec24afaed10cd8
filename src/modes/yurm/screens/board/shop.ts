// The five cards of the shop.
import type { Context } from '../../../../art/canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { sizeFor } from '../../../../shell/widgets/text.ts'
import { yurmSellValue } from '../../run/board.ts'
import { yurmUnits } from '../../run/roster.ts'
import { yurmCanBuy, yurmShopPrice } from '../../run/shop.ts'
import { bondName, bondOf } from '../../tables/bonds.ts'
import { COST_COL, UNITS } from '../../tables/units.ts'
import type { BondId, UnitId, UnitPos } from '../../types.ts'
import { isTracked } from '../goals/tracking.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin, yurmStars } from '../kit/widgets.ts'
import { openYurmCard } from '../nodes/unit-card.ts'
import { buy } from './actions.ts'
import type { YurmBoard } from './board.ts'
import { cursorFrame } from './cells.ts'
import { type Box, COUNT, cell, SHOP_AREA } from './layout.ts'
import { unitName } from './names.ts'
import type { BoardView } from './view.ts'

const PLACE: Readonly<Record<UnitPos, string>> = { on: 'поле', off: 'вне', both: 'оба' }
const PORTRAIT = 40
const MOST_BONDS = 3

/** Whether the unit would take the bond to its next step. */
const lifts = ({ bonds, deployed }: BoardView, id: UnitId, key: BondId): boolean => {
  const bond = bonds[key]
  return !!bond && !deployed.has(id) && bond.next !== null && bond.n + 1 >= bond.next
}

function drawCard(board: YurmBoard, c: Context, view: BoardView, i: number, { x, y, w, h }: Box): void {
  const { ui, game } = board
  const { run } = view
  const id = run.shop[i]!
  const { kitOn, cost, pos, bonds } = UNITS[id]
  const col = COST_COL[cost]
  rect(c, '#000000', x - 1, y - 1, w + 2, h + 2)
  rect(c, '#10163c', x, y, w, h)
  rect(c, col, x, y, w, 3)
  rect(c, col, x, y + h - 2, w, 2)
  ui.portraitCard(c, lookOf(kitOn, game), x + 4, y + 7, PORTRAIT, { soon: true, elem: CHARS[kitOn].elem, border: col })
  if (run.shopStar?.[i] === 2) {
    rect(c, 'rgba(4, 6, 20, 0.72)', x + 5, y + 36, PORTRAIT - 2, 10)
    yurmStars(ui, x + 4 + PORTRAIT / 2, y + 41, 2, 4, 'center')
  }
  if (isTracked(game, run, id)) ui.diamond(x + 6, y + 9, 4, '#5ce08a', '#04180a')
  ui.text(unitName(game, id), x + 47, y + 7, { size: 10, bold: true, within: 64 })
  ui.text(String(i + 1), x + w - 1, y + 4, { size: 8, align: 'right', col: C.sub })
  const price = yurmShopPrice(run, i)
  yurmCoin(ui, x + 54, y + 30, 5)
  ui.text(String(price), x + 63, y + 23, { bold: true, col: yurmCanBuy(game, i) ? C.bad : K.gold })
  ui.text(PLACE[pos], x + w - 4, y + 25, { size: 9, align: 'right', col: C.sub })
  bonds.slice(0, MOST_BONDS).forEach((key, n) => {
    const known = bondOf(key)
    const up = lifts(view, id, key)
    const name = up ? `▲ ${inLang(bondName(key))}` : bondName(key)
    const size = sizeFor(ui, name, 104, 9)
    const col = up ? '#ffffff' : (known?.col ?? C.dim)
    ui.text(name, x + 6, y + 50 + 11 * n, { size, bold: !!known, col, within: 104 })
  })
}

export function drawShop(board: YurmBoard, c: Context, view: BoardView): void {
  const { ui, cur, drag } = board
  const { run } = view
  for (let i = 0; i < COUNT.shop; i++) {
    const box = cell('shop', i)
    const { x, y, w, h } = box
    if (run.shop[i]) drawCard(board, c, view, i, box)
    else {
      rect(c, 'rgba(8, 12, 38, 0.85)', x, y, w, h)
      ui.frameLine(x, y, w, h, '#3c4884')
      ui.text('продано', x + w / 2, y + h / 2 - 7, { size: 11, align: 'center', col: C.dim })
    }
    if (cur.zone === 'shop' && cur.i === i && !drag?.moved) cursorFrame(board, box, 1)
    const press = (button: number): void => {
      board.point('shop', i)
      if (button !== 2) return buy(board, i)
      const unit = board.unitAt(run)
      if (unit) openYurmCard(ui, unit)
    }
    ui.hit(x, y, w, h, press, { exact: true })
  }
  if (!drag?.moved || drag.kind !== 'unit') return
  const unit = yurmUnits(run).find(({ u }) => u.uid === drag.uid)?.u
  if (unit) cover(board, c, `Отпустите здесь, чтобы продать за ${yurmSellValue(unit)}`, 364, 13)
}

function cover({ ui }: YurmBoard, c: Context, text: string, y0: number, size: number): void {
  const { x, y, w, h } = SHOP_AREA
  rect(c, 'rgba(60, 8, 16, 0.86)', x, y, w, h)
  ui.frameLine(x, y, w, h, '#d8424a')
  ui.text(text, x + w / 2, y0, { size, bold: true, align: 'center' })
}

export const drawReplayCover = (board: YurmBoard, c: Context): void =>
  cover(board, c, 'Переигровка: тот же бой. Магазин, опыт и продажа закрыты, героев можно переставить.', 394, 11)
