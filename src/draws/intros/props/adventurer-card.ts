// An adventurer's card.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { addGlow, placed, rect } from '../../../cine/cut-ins/kit.ts'

/** As `luck` runs from 0 to 1, its bar runs far off the card's edge. */
export function card(g: Context, look: Look, x: number, y: number, rot: number, luck: number, T: number): void {
  const track = '#b8a478'
  placed(g, Math.round(x), Math.round(y), rot, 1, () => {
    rect(g, 'rgba(0, 0, 0, 0.3)', -30, -19, 64, 42)
    rect(g, '#f0e0b4', -32, -21, 64, 42)
    rect(g, '#3a8a50', -32, -21, 64, 7)
    rect(g, '#c8f0c8', -28, -18, 26, 1)
    rect(g, '#3a2c20', -29, -11, 18, 18)
    Gfx.drawPortrait(g, look, -28, -10, 16)
    for (const [i, fill] of [12, 15, 11].entries()) {
      rect(g, track, -8, -10 + 6 * i, 36, 3)
      rect(g, '#6a5434', -8, -10 + 6 * i, fill, 3)
    }
    rect(g, track, -8, 11, 36, 5)
    const length = Math.round(150 * luck)
    if (length <= 0) return
    rect(g, '#f0b428', -8, 11, length, 5)
    rect(g, '#fff4b8', -8, 11, length, 1)
    addGlow(g, length - 8, 13, 14, '#fff4b8', 0.7 + 0.2 * Math.sin(12 * T))
  })
}
