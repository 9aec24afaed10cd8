// What reward pages are made of: the cell of an item or an outfit, and the stamp on what is taken.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import type { Look } from '../../../art/people/look.ts'
import { hidreskanOutfitLook, lookOf, outfitLook } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { HIDRESKAN_OUTFITS, OUTFITS } from '../../../core/content/wardrobe.ts'
import { fmt } from '../../../core/format.ts'
import type { UI } from '../../../shell/ui.ts'
import { STAMP_RED } from './formats.ts'

function wearerCell(c: Context, look: Look, rarity: number, x: number, y: number, size: number): void {
  rarityCell(c, x, y, size, size, rarity)
  Gfx.drawPortrait(c, look, x + 2, y + 1, size - 4)
  Gfx.menuIcon(c, 'outfit', x + size - 15, y + size - 15, 14, '#fff0c0')
}

export function outfitCell(ui: UI, c: Context, id: string, x: number, y: number, size: number): void {
  const look = outfitLook(id, ui.game?.state.gender) ?? lookOf('@', ui.game)
  wearerCell(c, look, OUTFITS[id]?.rarity ?? 5, x, y, size)
}

export function rewardCell(ui: UI, c: Context, id: string, count: number, x: number, y: number, size: number): void {
  rarityCell(c, x, y, size, size, ITEMS[id]?.rar ?? 5)
  Gfx.itemIcon(c, id, x + 0.1 * size, y + 0.06 * size, Math.round(0.8 * size))
  const w = Math.ceil(ui.measure(fmt(count), 9, true)) + 6
  rect(c, '#0a0a10', x + size - w, y + size - 12, w, 12)
  ui.text(fmt(count), x + size - 3, y + size - 10, { size: 9, bold: true, align: 'right', col: '#fff' })
}

/** A costume of the conductor. */
export function hidreskanCell(c: Context, id: string, x: number, y: number, size: number): void {
  wearerCell(c, hidreskanOutfitLook(id), HIDRESKAN_OUTFITS[id]?.rarity ?? 5, x, y, size)
}

/** A rubber stamp around (x, y). */
export function stamp(ui: UI, x: number, y: number, label: string): void {
  const c = ui.ctx
  const w = ui.measure(label, 11, true) + 16
  c.save()
  c.translate(x, y)
  c.rotate(-0.16)
  c.globalAlpha *= 0.92
  c.strokeStyle = STAMP_RED
  c.lineWidth = 2
  c.strokeRect(-w / 2, -9.5, w, 19)
  c.lineWidth = 1
  c.strokeRect(3.5 - w / 2, -6, w - 7, 12)
  ui.text(label, 0, -5, { size: 11, bold: true, align: 'center', col: STAMP_RED, shadow: false })
  c.restore()
}
