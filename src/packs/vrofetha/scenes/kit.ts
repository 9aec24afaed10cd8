// What the agency's films and pictures are made of: `import * as Vrofetha from './kit.ts'`.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inRow } from '../../../cine/kit/span.ts'

export { shadow } from '../../../cine/cut-ins/kit.ts'
export { caseGun, plainCoin } from '../../../draws/intros/props/trades.ts'
export * from '../../keepsakes.ts'

const { ell, FLOOR, hx, lighter, path, placed, rect, rgba, ring } = Kit
const { sin, cos, PI } = Math

export const VIOLET = '#c88aff'
export const VOLT = '#d8f040'
export const GOLD = '#ffd040'
/** The row of a hero's feet in a film. */
export const FEET = FLOOR + 22

/** A dark stage under its bars, with a spotlight of the colour `tint`. */
export function stage(g: Context, tint?: string): void {
  Kit.skyOf(g, '#06061a', '#0c0c1e', [0.6, '#141632'])
  inRow(g, 16, 36, (x, i) => rect(g, '#2c3058', x, 0, 2, 40 + 7 * ((i + 3) % 3)))
  if (tint) Kit.lightCone(g, tint, 0.16, 160, 160, 150)
  rect(g, '#080812', 0, 196, Kit.LW, Kit.LH - 196)
}

export const star = (g: Context, x: number, y: number, r: number, col: string, a = 1): void =>
  Kit.star5(g, x, y, r, 0, rgba(col, a))

export function bolt(g: Context, [x0, y0, x1, y1]: Kit.Stroke, seed: number, a: number): void {
  if (a <= 0) return
  const joints = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((i) => [
    Kit.lerp(x0, x1, i / 7) + (i % 7 ? 24 * hx(i, seed, 105) - 12 : 0),
    Kit.lerp(y0, y1, i / 7),
  ])
  lighter(g, () => {
    path(g, rgba(VOLT, a / 2), 6, joints)
    path(g, rgba('#ffffff', a), 2, joints)
  })
}

/** Gamagyn's field, which draws everything to its middle. */
export function dome(g: Context, T: number, x: number, y: number, r: number, a: number): void {
  if (a <= 0 || r <= 0) return
  placed(g, x, y, 0, 1, () => {
    g.scale(1, 0.6)
    const depth = g.createRadialGradient(0, 0, 0, 0, 0, r)
    depth.addColorStop(0, rgba('#1a0828', 0.9 * a))
    depth.addColorStop(0.6, rgba('#6a2aa8', 0.5 * a))
    depth.addColorStop(1, rgba(VIOLET, 0))
    g.fillStyle = depth
    g.fillRect(-r, -r, 2 * r, 2 * r)
  })
  for (let i = 0; i < 14; i++) {
    const out = 1 - ((0.8 * T + hx(i, 1, 105)) % 1)
    const angle = (PI * i) / 7
    ell(g, rgba(i % 3 ? '#e8c8ff' : '#ff7ac8', a * out), x + r * out * cos(angle), y + 0.6 * r * out * sin(angle), 1.6, 1.6)
  }
}

/** A small player with two speakers, which jump with `beat`. */
export function player(g: Context, x: number, y: number, beat: number): void {
  rect(g, '#5a5e70', x - 22, y - 12, 44, 24)
  for (const side of [-1, 1]) ell(g, '#14141c', x + 13 * side, y, 7 + beat, 7 + beat)
}

export function speaker(g: Context, x: number, y: number, r: number): void {
  ell(g, '#14141c', x, y, r, r)
  ring(g, '#8a8e9c', 1, x, y, 0.85 * r)
  ell(g, '#c8a050', x, y, 0.3 * r, 0.3 * r)
}

/** `n` notes that rise from the point, one after another, and fade. */
export function notes(g: Context, T: number, n: number, x: number, y: number, col: string, a = 1): void {
  for (let i = 0; i < n; i++) {
    const risen = (T + i / n) % 1
    const ink = rgba(col, a * Math.min(1, 8 * risen, 2 - 2 * risen))
    placed(g, x + (8 + 14 * risen) * sin(2.4 * i + 3 * risen), y - 80 * risen, 0, 1, () => {
      ell(g, ink, 0, 0, 3.4, 2.4, -0.4)
      path(g, ink, 1.5, [2.6, 0, 2.6, -11, 7, -7])
    })
  }
}
