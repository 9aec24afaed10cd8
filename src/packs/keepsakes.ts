// The small things that stand and hang in several of the packs' eidolon pictures.
import type { Context } from '../art/canvas.ts'
import { dark, light } from '../art/colours.ts'
import { FONT } from '../art/stage.ts'
import { ell, path, placed, poly, rect, rgba, shadow } from '../cine/cut-ins/kit.ts'
import { inLang } from '../core/language.ts'
import { lettering } from '../draws/intros/kit.ts'

/** A written sheet with its middle at the point, pinned at the top. */
export function note(g: Context, x: number, y: number, rot: number, paper = '#f0e8d0'): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, dark(paper, 0.6), -6, -8, 14, 19)
    rect(g, paper, -7, -9, 14, 19)
    for (let line = 0; line < 4; line++) rect(g, '#5c5468', -5, -4 + 3 * line, line === 3 ? 5 : 10, 1)
    ell(g, '#d03838', 0, -8, 1.5, 1.5)
  })
}

/** A stool whose seat is at the point. */
export function stool(g: Context, x: number, y: number, wood: string): void {
  shadow(g, x, y + 20, 28)
  for (const side of [-1, 1]) path(g, dark(wood, 0.35), 2, [x + 8 * side, y, x + 10 * side, y + 20])
  rect(g, dark(wood, 0.35), x - 9, y + 11, 18, 1)
  rect(g, wood, x - 13, y, 26, 3)
}

/** A cup that stands on the point. */
export function teacup(g: Context, x: number, y: number, col: string): void {
  poly(g, col, [x - 5, y - 6, x + 5, y - 6, x + 3, y, x - 3, y])
  ell(g, '#6c4420', x, y - 6, 4, 1)
}

/** A watering can that stands on the point, its spout to the left. */
export function wateringCan(g: Context, x: number, y: number, tin: string): void {
  shadow(g, x, y, 24)
  path(g, dark(tin, 0.2), 1.5, [x + 7, y - 13, x + 12, y - 12, x + 12, y - 6, x + 7, y - 3])
  path(g, tin, 2, [x - 5, y - 3, x - 13, y - 15])
  ell(g, light(tin, 0.4), x - 13, y - 16, 3, 1.6, -0.6)
  rect(g, tin, x - 6, y - 15, 14, 15)
  rect(g, light(tin, 0.4), x - 4, y - 15, 2, 15)
  ell(g, dark(tin, 0.5), x + 1, y - 15, 7, 1.6)
}

/** A bell that hangs by a cord from the row `from`, its lip at the point. */
export function bell(g: Context, x: number, y: number, from: number): void {
  rect(g, '#a08868', x, from, 1, y - from + 6)
  ell(g, '#d8a848', x + 0.5, y - 8, 4.5, 5)
  poly(g, '#d8a848', [x - 4, y - 8, x + 5, y - 8, x + 7, y, x - 6, y])
  rect(g, '#fce8a0', x - 2, y - 10, 1, 8)
  rect(g, '#d04040', x - 1, y + 4, 3, 6)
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

/** A small shelf on two brackets, the middle of its top at the point. */
export function shelf(g: Context, x: number, y: number, wood: string): void {
  for (const side of [-1, 1]) rect(g, dark(wood, 0.4), x + 11 * side - 1, y + 3, 2, 5)
  rect(g, wood, x - 16, y, 32, 3)
  rect(g, light(wood, 0.3), x - 16, y, 32, 1)
}

/** Three puffs that rise from the point. */
export function steam(g: Context, t: number, x: number, y: number): void {
  for (let i = 0; i < 3; i++) {
    const risen = (0.4 * t + i / 3) % 1
    const r = 1.5 + 3 * risen
    ell(g, rgba('#fff8f0', 0.5 * Math.sin(Math.PI * risen)), x + 3 * Math.sin(5 * risen + i), y - 22 * risen, r, r)
  }
}
