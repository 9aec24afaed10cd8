// What only the heroes' own scenes need.
import type { Context } from '../../../art/canvas.ts'
import { bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import type { CineStage, Who } from '../../../cine/stage.ts'
import * as Kit from '../../intros/kit.ts'
import { star4 } from '../../intros/ticket.ts'

const { ell, hx, lerp, lettering, lighter, path, placed, poly, rect, rgba, ring } = Kit
const { cos, floor, max, sin, PI } = Math

/** Where an eye is on a bust of this size with the middle of its lower edge at the point, and how large a unit is there. */
export function bustAt(S: CineStage, who: Who, x: number, y: number, size: number, side: -1 | 1): Kit.Point & { u: number } {
  const u = size / 64
  const eye = bustEye(S.look(who), side)
  return { x: x + (eye.x - 32) * u, y: y - size + eye.y * u, u }
}

/** Spectacles on such a bust, `low` pixels below its eyes. */
export function glasses(S: CineStage, who: Who, x: number, y: number, size: number, low: number, col = '#4a4a56'): void {
  const { g } = S
  const [left, right] = ([-1, 1] as const).map((side) => bustAt(S, who, x, y, size, side))
  const { u } = left
  const top = Math.round(left.y - 2.6 * u + low)
  g.strokeStyle = col
  g.lineWidth = max(1, 0.8 * u)
  for (const eye of [left, right]) g.strokeRect(Math.round(eye.x - 4.4 * u), top, 8.8 * u, 5.6 * u)
  path(g, col, max(1, 0.7 * u), [left.x + 4.4 * u, left.y + low, right.x - 4.4 * u, left.y + low])
  lighter(g, () => {
    for (const eye of [left, right]) rect(g, rgba('#fff8d0', 0.3), eye.x - 3.6 * u, left.y - 2 * u + low, 2 * u, 4.4 * u)
  })
}

/** Dark glasses, which hide nobody. */
export function sunglasses(S: CineStage, who: Who, x: number, y: number, size: number): void {
  const { g } = S
  const [left, right] = ([-1, 1] as const).map((side) => bustAt(S, who, x, y, size, side))
  const { u } = left
  rect(g, '#16161e', left.x - 6 * u, left.y - 3.6 * u, right.x - left.x + 12 * u, 1.6 * u)
  for (const { x: ex, y: ey } of [left, right]) {
    poly(g, '#16161e', [ex - 6 * u, ey - 3.4 * u, ex + 5.6 * u, ey - 3.4 * u, ex + 4.4 * u, ey + 3 * u, ex - 4.4 * u, ey + 3 * u])
    poly(g, '#4a5a88', [ex - 4 * u, ey - 2.4 * u, ex - u, ey - 2.4 * u, ex - 2.4 * u, ey + 1.4 * u, ex - 3.6 * u, ey + 1.4 * u])
  }
}

/** One of the small dark things that nobody has come to fetch. Each seed wobbles out of step. */
export function shade(g: Context, x: number, y: number, s: number, T: number, a: number, seed: number): void {
  if (a <= 0) return
  const [tar, mask, blue] = ['#0a080c', '#eef0f8', '#2a5ad8']
  placed(g, x, y, 0, s, () => {
    g.globalAlpha *= a
    ell(g, 'rgba(0, 0, 0, 0.35)', 0, 4, 24, 4)
    const body = Array.from({ length: 16 }, (_, i) => {
      const [angle, r] = [(PI * i) / 8, 14 + 2.4 * sin((3 * PI * i) / 8 + 5 * T + seed)]
      return [r * cos(angle), -14 + 0.9 * r * sin(angle)]
    })
    poly(g, tar, body.flat())
    for (let i = 0; i < 3; i++) {
      const angle = PI * (0.2 + 0.3 * i) + 0.2 * sin(4 * T + i + seed)
      poly(g, tar, [8 * cos(angle), -4, 26 * cos(angle), 6 + 2 * i, 10 * cos(angle), 4])
    }
    for (const side of [-1, 1]) poly(g, tar, [6 * side, -24, 15 * side, -33 + 2 * sin(6 * T + seed), 12 * side, -17])
    ell(g, '#8890a8', 0.8, -17, 8.4, 9.4)
    ell(g, mask, 0, -18, 8, 9)
    for (const side of [-1, 1]) {
      poly(g, blue, [6 * side, -22, side, -20, 6 * side, -18])
      ell(g, tar, 3.4 * side, -16, 1.9, 1.5)
      ell(g, '#ffd040', 3.4 * side, -16, 1, 1)
    }
    path(g, tar, 1, [-3, -12, -1, -11, 1, -12, 3, -11])
  })
}

/** Lightning that strikes the second point. It takes another way twenty times a second. */
export function bolt(g: Context, x0: number, y0: number, x1: number, y1: number, seed: number, T: number, a: number): void {
  if (a <= 0) return
  const points = [x0, y0]
  for (let i = 1; i < 8; i++) points.push(lerp(x0, x1, i / 8) + 22 * (hx(i, seed, floor(20 * T)) - 0.5), lerp(y0, y1, i / 8))
  points.push(x1, y1)
  lighter(g, () => {
    path(g, rgba('#b46aff', 0.4 * a), 5, points)
    path(g, rgba('#f4e8ff', a), 1.6, points)
    Kit.glow(g, x1, y1, 16, '#d8b0ff', 0.8 * a)
  })
}

/** Lightning behind a spirit, now here and now there, `rate` times a second. */
export function flicker(g: Context, T: number, n: number, rate: number, seed: number): void {
  for (let i = 0; i < n; i++) {
    const x = 20 + 290 * hx(i, floor(rate * T), seed + 1)
    if (hx(i, floor(rate * T), seed) > 0.55) bolt(g, x + 20, -4, x, 150 + 20 * i, 11 + i, T, 0.6)
  }
}

/** A ring and a flash where a blow has landed, `k` after it from 0 to 1. */
export function impact(g: Context, x: number, y: number, k: number, col = '#ffffff', r = 40): void {
  if (k <= 0 || k >= 1) return
  lighter(g, () => {
    ring(g, rgba(col, 1 - k), 2, x, y, 6 + r * k)
    Kit.glow(g, x, y, 0.75 * r * (1 - k), '#ffffff', 0.8)
  })
  star4(g, x, y, 0.7 * r * (1 - k), rgba('#ffffff', 1 - k), 0.16)
}

const paintedLid = Kit.prop((g) => {
  ell(g, '#8ca8a0', 0, 0, 17, 4)
  rect(g, '#5c7470', -4, -6, 8, 3)
})

/** The lid of a street bin, with its middle at the point. */
export function lid(g: Context, x: number, y: number, rot: number, s: number): void {
  paintedLid(g, x, y, { s, rot })
}

/** A window of the analysis. */
export function hud(g: Context, x: number, y: number, w: number, h: number, title: string): void {
  rect(g, rgba('#1a0a24', 0.85), x, y, w, h)
  g.strokeStyle = '#ff6ab0'
  g.lineWidth = 1
  g.strokeRect(x + 0.5, y + 0.5, w - 1, h - 1)
  rect(g, '#ff6ab0', x, y, w, 12)
  lettering(g, title, x + 4, y + 9, `bold 8px ${SERIF}`, '#1a0a24', 'left')
}
