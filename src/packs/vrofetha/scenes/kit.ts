// What the agency's films and pictures are made of: `import * as Vrofetha from './kit.ts'`.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inRow } from '../../../cine/kit/span.ts'

export { shadow } from '../../../cine/cut-ins/kit.ts'
export { caseGun, coin } from '../../../draws/intros/props/trades.ts'
export * from '../../keepsakes.ts'

const { arc, ell, FLOOR, hx, lighter, path, placed, rect, rgba, ring } = Kit
const { sin, cos, PI } = Math

export const VIOLET = '#c88aff'
export const VOLT = '#d8f040'
export const GOLD = '#ffd040'
/** The row of a hero's feet in a film. */
export const FEET = FLOOR + 22
/** Where the stage's floor meets its curtain. */
const BACK = 178

/** A dark stage under its lighting bars, with a spotlight of the colour `tint`. */
export function stage(g: Context, tint?: string): void {
  const light = tint ?? '#8088c0'
  Kit.skyOf(g, '#06061a', '#0c0c1e', [0.6, '#1c2048'])
  // The curtain at the back, in the colour of the light.
  inRow(g, 0, 16, (x, i) => {
    rect(g, rgba(light, i % 2 ? 0.07 : 0.02), x, 30, 9, BACK - 30)
    rect(g, 'rgba(0, 0, 0, 0.3)', x + 12, 30, 4, BACK - 30)
  })
  for (let i = g._wide ? -1 : 0; i < (g._wide ? 10 : 9); i++) {
    const foot = 40 + 7 * ((i + 3) % 3)
    rect(g, '#2c3058', 16 + 36 * i, 0, 2, foot)
    rect(g, light, 14 + 36 * i, foot, 6, 2)
  }
  Kit.vgrad(g, BACK, Kit.LH, [
    [0, '#343a6c'],
    [1, '#12132a'],
  ])
  for (let i = -9; i <= 9; i++) Kit.line(g, 'rgba(8, 8, 24, 0.5)', 1, 160 + 22 * i, BACK, 160 + 44 * i, Kit.LH)
  ell(g, rgba(light, 0.22), 160, 200, 150, 18)
  ell(g, rgba(light, 0.14), 160, 200, 110, 12)
  if (tint) Kit.lightCone(g, tint, 0.16, 160, 160, 150)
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
    for (const turn of [0, PI]) arc(g, rgba(VIOLET, 0.6 * a), 1.5, 0, 0, 0.8 * r, 0.8 * r, 3 * T + turn, 3 * T + turn + 2)
  })
  for (let i = 0; i < 14; i++) {
    const out = 1 - ((0.8 * T + hx(i, 1, 105)) % 1)
    const angle = (PI * i) / 7
    ell(g, rgba(i % 3 ? '#e8c8ff' : '#ff7ac8', a * out), x + r * out * cos(angle), y + 0.6 * r * out * sin(angle), 1.6, 1.6)
  }
}

const casing = Kit.thing((g) => {
  path(g, '#a8acba', 2.4, [-14, -12, -14, -17, 14, -17, 14, -12])
  rect(g, '#5a5e70', -22, -12, 44, 24)
  rect(g, '#7c8298', -22, -12, 44, 2)
  rect(g, VOLT, -18, -9, 22, 2)
  for (const x of [8, 12, 16]) rect(g, '#ff6a5a', x, -9, 2, 2)
  rect(g, '#22242e', -5, -4, 10, 11)
  rect(g, '#e8e0c8', -4, -2, 8, 7)
  for (const x of [-2, 2]) ell(g, '#22242e', x, 1, 1.2, 1.2)
})

/** Blainupan's player, 44 × 24 about the point at size 1; its speakers jump with `beat`. */
export function player(g: Context, x: number, y: number, beat: number, s = 1): void {
  casing(g, x, y, s)
  for (const side of [-1, 1]) speaker(g, x + 13 * side * s, y + 2 * s, (7 + beat) * s)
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
