// Grorax on the player's back.
import { type Context, clipped } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import type { Dir } from '../../world/map-def.ts'
import type { UI } from '../ui.ts'

/** Draws the player by `carrier`, with whom they carry. */
export function drawWithCarried(ui: UI, c: Context, x: number, y: number, dir: Dir, carrier: () => void): void {
  const { game } = ui
  if (!game?.state.flags.ks_carry) return carrier()
  const carried = (dx: number, dy: number): void => Gfx.drawSprite(c, lookOf('grorax', game), dir, 0, x + dx, y + dy)
  if (dir !== 'up') {
    carried(dir === 'left' ? 6 : dir === 'right' ? -6 : 0, -12)
    return carrier()
  }
  carrier()
  carried(9, -17)
  // Seen from behind, she hides the back, and the two heads are side by side.
  clipped(c, { x: x - 8, y: y - 24, w: 48, h: 32 }, carrier)
}
