// The small things that stand and hang in several of the packs' eidolon pictures.
import type { Context } from '../art/canvas.ts'
import { FONT } from '../art/stage.ts'
import { ell, placed, poly, rect, rgba } from '../cine/cut-ins/kit.ts'
import { inLang } from '../core/language.ts'
import { lettering } from '../draws/intros/kit.ts'

/** A cup that stands on the point. */
export function teacup(g: Context, x: number, y: number, col: string): void {
  poly(g, col, [x - 5, y - 6, x + 5, y - 6, x + 3, y, x - 3, y])
  ell(g, '#6c4420', x, y - 6, 4, 1)
}

/** A wall clock that shows six. */
export function clock(g: Context, x: number, y: number, rim: string): void {
  ell(g, rim, x, y, 11, 11)
  ell(g, '#f4f0e0', x, y, 9, 9)
  for (let hour = 0; hour < 12; hour++) placed(g, x, y, (Math.PI * hour) / 6, 1, () => rect(g, '#847c88', -0.5, 7, 1, 1.5))
  rect(g, '#241c2c', x - 0.5, y - 7, 1, 7)
  rect(g, '#241c2c', x - 1, y, 2, 5)
}

/** Bold words that stand on the point, in the player's language. */
export function sign(g: Context, text: string, x: number, y: number, size: number, col: string): void {
  lettering(g, inLang(text), x, y, `bold ${size}px ${FONT}`, col)
}

/** Three puffs that rise from the point. */
export function threePuffs(g: Context, t: number, x: number, y: number): void {
  for (let i = 0; i < 3; i++) {
    const risen = (0.4 * t + i / 3) % 1
    const r = 1.5 + 3 * risen
    ell(g, rgba('#fff8f0', 0.5 * Math.sin(Math.PI * risen)), x + 3 * Math.sin(5 * risen + i), y - 22 * risen, r, r)
  }
}
