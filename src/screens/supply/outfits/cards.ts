// An outfit's card, and the grid of them that the store and the phone's wardrobe show.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY_BG, rarityCell } from '../../../art/icons/rarity.ts'
import type { Look } from '../../../art/people/look.ts'
import { outfitLook } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import { clickCell, gridStep } from '../../../shell/widgets/grid.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { ownsOutfit } from '../../../world/roster/outfits.ts'
import { drawCardBack, drawPrice, PAPER, supplyTag, TAG } from '../hub/parts.ts'

export const OWNED_GREEN = '#2c7c44'
const CARD = { h: 162, gap: 10, rows: 2 }

export const stars = (id: string): string => '★'.repeat(OUTFITS[id].rarity)

/** The outfit on its hero; the player's hero has the body of this game. */
export const dressed = (ui: UI, id: string): Look => outfitLook(id, ui.game?.state.gender)!

/** The outline of a card: square below, round above. */
export function archPath(c: Context, x: number, y: number, w: number, h: number): void {
  const r = w > 180 ? 18 : Math.min(w / 2, 0.48 * h)
  c.beginPath()
  c.roundRect(x, y, w, h, [r, r, 0, 0])
}

/** Such a card in the colours of a rarity, and what `paint` draws inside it. */
export function archCard(c: Context, x: number, y: number, w: number, h: number, rarity: number, paint: () => void): void {
  const [dark, light] = RARITY_BG[rarity]
  const fill = c.createLinearGradient(0, y, 0, y + h)
  fill.addColorStop(0, dark)
  fill.addColorStop(1, light)
  c.save()
  archPath(c, x, y, w, h)
  c.fillStyle = fill
  c.fill()
  c.clip()
  paint()
  c.restore()
}

export function archLine(c: Context, x: number, y: number, w: number, h: number, col: string, width: number): void {
  archPath(c, x, y, w, h)
  c.strokeStyle = col
  c.lineWidth = width
  c.stroke()
  c.lineWidth = 1
}

/** The paper foot of a card: `owned` for an outfit of the collection, else its price. */
export function cardFoot(
  ui: UI,
  c: Context,
  id: string,
  owned: string,
  x: number,
  y: number,
  w: number,
  h: number,
  size: number,
): void {
  const game = ui.game!
  const { price } = OUTFITS[id]
  rect(c, PAPER, x, y, w, h)
  if (!ownsOutfit(game, id)) drawPrice(ui, x + w / 2, y + h / 2, { cur: 'jade', price, short: false, size })
  else ui.text(owned, x + w / 2, y + (h - 12) / 2, { size: 11, bold: true, shadow: false, align: 'center', col: OWNED_GREEN })
}

/** A square portrait in the outfit. */
export function portraitCell(ui: UI, c: Context, id: string, x: number, y: number, size: number): void {
  rarityCell(c, x, y, size, size, OUTFITS[id].rarity)
  Gfx.drawPortrait(c, dressed(ui, id), x, y, size)
  ui.frameLine(x - 1, y - 1, size + 2, size + 2, C.brass)
}

const STRIP = 26
const FOOT = 24

/** `shown` marks the outfit that stands in the store's showcase. */
export function wardrobeCard(
  ui: UI,
  c: Context,
  id: string,
  x: number,
  y: number,
  lit: boolean,
  shown: boolean,
  w: number,
): void {
  const { char, name, rarity } = OUTFITS[id]
  const { h } = CARD
  const strip = y + h - FOOT - STRIP
  drawCardBack(c, { x, y, w, h }, { rar: rarity, selected: lit, foot: FOOT + STRIP, glowY: 56 })
  Gfx.drawPortraitSoon(c, dressed(ui, id), x + w / 2 - 42, y + 6, 84)
  supplyTag(ui, x + 2, y + 2, CHARS[char].name, TAG.dark)
  if (shown) supplyTag(ui, x + w - 10 - Math.round(ui.measure('В витрине', 9, true)), strip - 16, 'В витрине', TAG.ok, true)
  rect(c, '#12163a', x, strip, w, STRIP)
  const style = { size: 9, bold: true, align: 'center' } as const
  linesOf(ui, name, w - 8, 2, style).forEach((line, i, { length }) => {
    ui.text(line, x + w / 2, strip + 13 - 5.5 * length + 11 * i, style)
  })
  cardFoot(ui, c, id, ui.game!.outfitOf(char) === id ? 'Надето' : 'В коллекции', x, strip + STRIP, w, FOOT, 12)
}

export interface CardGrid {
  readonly order: readonly string[]
  sel: number
  readonly sc: ScrollState
  /** Gets Enter for a click on the selected card. */
  key(key: Key, code: string): void
}

export interface GridBox {
  readonly x: number
  readonly y: number
  readonly cols: number
  readonly cardW: number
  /** Where the scroll bar stands. */
  readonly barX: number
}

export const gridSize = ({ cols, cardW }: Pick<GridBox, 'cols' | 'cardW'>): [w: number, h: number] => [
  cols * (cardW + CARD.gap) - CARD.gap,
  CARD.rows * (CARD.h + CARD.gap) - CARD.gap,
]

export function drawCardGrid(ui: UI, c: Context, grid: CardGrid, box: GridBox, shown?: string): void {
  const { order, sc } = grid
  const { x, y, cols, cardW, barX } = box
  const [w, h] = gridSize(box)
  const total = Math.ceil(order.length / cols)
  const top = ui.listTop(sc, Math.floor(grid.sel / cols), total, CARD.rows)
  ui.wheelZone(x, y, w, h, (step) => {
    sc.top = top + step
  })
  if (total > CARD.rows) ui.scrollBar(barX, y, h, sc, total, CARD.rows)
  order.slice(top * cols, (top + CARD.rows) * cols).forEach((id, n) => {
    const i = top * cols + n
    const [cardX, cardY] = [x + (n % cols) * (cardW + CARD.gap), y + Math.floor(n / cols) * (CARD.h + CARD.gap)]
    wardrobeCard(ui, c, id, cardX, cardY, i === grid.sel, id === shown, cardW)
    ui.hit(cardX, cardY, cardW, CARD.h, () => clickCell(ui, grid, i))
  })
}

/** Down also reaches the last card of a short last row. */
export function moveInGrid(ui: UI, grid: CardGrid, key: Key | undefined, cols: number): void {
  const last = grid.order.length - 1
  const aboveLastRow = Math.floor(grid.sel / cols) < Math.floor(last / cols)
  const to = gridStep(key, grid.sel, cols, last + 1) ?? (key === 'down' && aboveLastRow ? last : undefined)
  if (to === undefined) return
  grid.sel = to
  ui.sfx('select')
}
