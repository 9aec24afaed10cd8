// A good of the supply shop as a picture and as a card.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { type CardGrid, drawCardBack, drawPrice, drawStars, supplyTag, TAG, veilCard } from '../hub/parts.ts'
import { type SupplyGood, supplyRefresh } from './shelves.ts'
import { shortWait, titleOf } from './wording.ts'

const GRID: CardGrid = { x: 170, y: 70, cols: 5, w: 86, h: 134, gap: 5, rowGap: 6 }
const WIDE_GRID: CardGrid = { ...GRID, x: 73, w: 124, gap: 10 }
const FOOT = 26
const BARGAIN = '#d83a3a'

function drawTags(ui: UI, { limit, left, block }: SupplyGood, x: number, y: number): void {
  if (!limit) return
  const game = ui.game!
  if (block === 'max') supplyTag(ui, x, y, 'Эйдолоны VI', TAG.none)
  else if (left) supplyTag(ui, x, y, `Доступно: ${left}/${limit}`, TAG.ok, true)
  else supplyTag(ui, x, y, 'Достигнут лимит', TAG.none)
  supplyTag(ui, x, y + 13, `⟳ ${shortWait(supplyRefresh(game) - game.now())}`, TAG.dark)
}

export function supplyGrid(ui: UI): CardGrid {
  return ui.wide() ? WIDE_GRID : GRID
}

/** 56 high, centred on `cx`. */
export function supplyArt(c: Context, { kind, ref }: SupplyGood, cx: number, y: number): void {
  if (kind === 'cone') Gfx.drawConeCard(c, ref, cx - 20, y, 40, 56, { info: false })
  else if (kind === 'char') Gfx.drawPortraitSoon(c, lookOf(ref), cx - 29, y - 2, 58)
  else Gfx.itemIcon(c, ref, cx - 24, y + 4, 48)
}

export function supplyCard(ui: UI, c: Context, good: SupplyGood, x: number, y: number, selected: boolean, balance: number): void {
  const { w, h } = supplyGrid(ui)
  const cx = x + w / 2
  drawCardBack(c, { x, y, w, h }, { rar: good.rar, selected, foot: FOOT, glowY: 44 })
  supplyArt(c, good, cx, y + 16)

  c.fillStyle = 'rgba(8, 8, 24, 0.6)'
  c.fillRect(x, y + 75, w, h - FOOT - 75)
  const name = titleOf(good)
  const size = ui.wide() ? 10 : 9
  const top = y + (ui.wrap(name, w - 8, size).length > 1 ? 76 : 81)
  paragraph(ui, name, cx, top, w - 8, 2, { size, align: 'center', step: 10, within: w })
  drawStars(ui, good.rar, cx, y + 97, { size: 9, align: 'center' })

  drawPrice(ui, cx, y + h - FOOT / 2, { ...good, short: !good.block && balance < good.price })
  if (good.was) supplyTag(ui, x + w - Math.round(ui.measure('Выгода', 9, true) + 8), y + 30, 'Выгода', BARGAIN)
  drawTags(ui, good, x, y)
  if (good.block) veilCard(c, { x, y, w, h }, 28)
}
