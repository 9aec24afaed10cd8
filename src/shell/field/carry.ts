// Grorax on the player's back.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import type { Dir } from '../../world/map-def.ts'
import type { UI } from '../ui.ts'

/** Called before the player is drawn, and after. */
export function drawCarry(ui: UI, c: Context, x: number, y: number, dir: Dir, before: boolean): void {
  const { game } = ui
  if (!game?.state.flags.ks_carry || before === (dir === 'up')) return
  const side = dir === 'left' ? 6 : dir === 'right' ? -6 : 0
  Gfx.drawSprite(c, lookOf('grorax', game), dir, 0, x + side, y - 12)
}
