// The hall and the props of the three guests' films and pictures.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inRow } from '../../../cine/kit/span.ts'
import { loop } from '../../../cine/pictures/kit.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { TURN } from '../paint.ts'

export { device, heartShield, portal, wand } from '../../../draws/intros/props/gadgets.ts'

const { ell, FLOOR, lighter, poly, rect, rgba } = Kit
const { sin, cos, abs } = Math

/** The colours of the thief, the guardian and the ranger, and of the ranger's fire. */
export const RED = '#e0304a'
export const ROSE = '#ff6aa8'
export const BLUE = '#4a90e0'
export const CHARGE = '#5ab8ff'
export const RAY = '#7ad0ff'
export const GOLD = '#ffd060'

/** The row of a hero's feet. */
export const FEET = FLOOR + 22

export const inPink = (): { look: Look } => ({ look: CHARS.shozhim.pinkLook ?? CHARS.shozhim.look })

export function chains(g: Context, x: number, y: number, r: number, a: number): void {
  if (!(a > 0)) return
  for (let i = 0; i < 10; i++) {
    const angle = (TURN * i) / 10
    loop(g, rgba('#e8f2ff', a), 2, x + r * cos(angle), y + 0.5 * r * sin(angle), 4, 2.6, 1.5 * (i % 2))
  }
}

/** A shot of light. */
export function ray(g: Context, col: string, a: number, x0: number, y0: number, x1: number, y1: number): void {
  if (a > 0) Kit.line(g, rgba(col, a), 3, x0, y0, x1, y1)
}

/** A spotlight's beam, `top` wide under the ceiling at `x`, and `wide` where it ends. */
export function beam(g: Context, col: string, a: number, x: number, top: number, end: Kit.Point, wide: number): void {
  lighter(g, () => poly(g, rgba(col, a), [x - top / 2, 14, x + top / 2, 14, end.x + wide / 2, end.y, end.x - wide / 2, end.y]))
}

/** The convention's stage; `cast` paints who stands on it, behind the audience. */
export function hall({ g, T }: Kit.CineStage, tint: string | undefined, cast: () => void): void {
  Kit.skyOf(g, '#06061a', '#0e0a20', [0.6, '#16123a'])
  rect(g, '#1a1a2c', 0, 14, 320, 4)
  inRow(g, 10, 32, (x) => rect(g, '#2a2a40', x, 18, 3, 16))
  if (tint) beam(g, tint, 0.18, 160, 28, { x: 160, y: FLOOR }, 180)
  rect(g, '#1c1834', 0, FLOOR - 6, 320, 6)
  cast()
  inRow(g, 4, 12, (x, i) => {
    const y = FLOOR - 10 + 4 * abs(i % 2) - 2 * abs(sin(6 * T + i))
    ell(g, '#0a0816', x, y, 5, 5)
    rect(g, '#0a0816', x - 6, y + 4, 12, 14)
  })
}
