// Small signs of relic slots: the badge on a piece's icon and the tabs of relic lists.
import type { SlotKey } from '../../../core/content/relics.ts'
import type { Context } from '../../canvas.ts'
import { blit, sized } from '../raster.ts'
import { RELIC_ART } from './slots.ts'

const isSlot = (slot: string): slot is SlotKey => Object.hasOwn(RELIC_ART, slot)

/** The round badge of a slot, 14 pixels across. */
export function slotBadge(c: Context, slot: string, x: number, y: number): void {
  for (const [r, col] of [
    [7, '#c8a050'],
    [6, '#141830'],
  ] as const) {
    c.beginPath()
    c.arc(x + 7, y + 7, r, 0, Math.PI * 2)
    c.fillStyle = col
    c.fill()
  }
  if (isSlot(slot))
    blit(
      c,
      sized(`slot|${slot}`, 11, (p) => RELIC_ART[slot](p, '#e8dcb8')),
      x + 1.5,
      y + 1.5,
      11,
    )
}

/** The sign of a tab: one slot, or all of them. */
export function slotTabIcon(c: Context, slot: string | undefined, x: number, y: number, col = '#f1ead8'): void {
  if (slot && slot !== 'all') {
    if (isSlot(slot))
      blit(
        c,
        sized(`slotTab|${slot}|${col}`, 14, (p) => RELIC_ART[slot](p, col)),
        x,
        y,
        14,
      )
    return
  }
  const [ox, oy] = [Math.round(x), Math.round(y)]
  c.save()
  c.fillStyle = col
  for (const [dx, dy] of [
    [1, 1],
    [1, 8],
    [8, 8],
  ] as const)
    c.fillRect(ox + dx, oy + dy, 5, 5)
  c.beginPath()
  c.moveTo(ox + 10.5, oy + 0.5)
  c.lineTo(ox + 13.5, oy + 3.5)
  c.lineTo(ox + 10.5, oy + 6.5)
  c.lineTo(ox + 7.5, oy + 3.5)
  c.fill()
  c.restore()
}
