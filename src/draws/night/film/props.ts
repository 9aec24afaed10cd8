// What only the heroes' own scenes need.
import type { Context } from '../../../art/canvas.ts'
import { bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import type { CineStage, Who } from '../../../cine/stage.ts'
import * as Kit from '../../intros/kit.ts'
import { star4 } from '../../intros/ticket.ts'

const { ell, glow, hx, lerp, lettering, lighter, path, placed, poly, rect, rgba, ring } = Kit
const { cos, floor, max, round, sin, PI } = Math

/** A four-pointed star. */
export const star = (g: Context, x: number, y: number, r: number, col: string): void => star4(g, x, y, r, col, 0.16)

/** Where an eye is on a bust of this size with the middle of its lower edge at the point, and how large a unit is there. */
export function bustAt(S: CineStage, who: Who, x: number, y: number, size: number, side: -1 | 1): Kit.Point & { u: number } {
  const u = size / 64
  const eye = bustEye(S.look(who), side)
  return { x: x + (eye.x - 32) * u, y: y - size + eye.y * u, u }
}

/** Spectacles on such a bust, `low` pixels below its eyes. */
export function glasses(S: CineStage, who: Who, x: number, y: number, size: number, low: number, col: string): void {
  const { g } = S
  const [left, right] = ([-1, 1] as const).map((side) => bustAt(S, who, x, y, size, side))
  const { u, y: eyes } = left
  g.strokeStyle = col
  g.lineWidth = max(1, 1.1 * u)
  for (const eye of [left, right]) g.strokeRect(round(eye.x - 4.4 * u), round(eyes - 2.6 * u + low), 8.8 * u, 5.6 * u)
  path(g, col, g.lineWidth, [left.x + 4.4 * u, eyes + low, right.x - 4.4 * u, eyes + low])
  lighter(g, () => {
    for (const eye of [left, right]) rect(g, rgba('#fff8d0', 0.25), eye.x - 3.6 * u, eyes - 2 * u + low, 2 * u, 4.4 * u)
  })
}

/** One of the small dark things that nobody has come to fetch. Each seed wobbles out of step. */
export function shade(g: Context, x: number, y: number, s: number, T: number, a: number, seed: number): void {
  if (a <= 0) return
  const tar = '#0a080c'
  placed(g, x, y, 0, s, () => {
    g.globalAlpha *= Math.min(1, a)
    const body = Array.from({ length: 17 }, (_, i) => {
      const angle = (PI * i) / 8
      const r = 14 + 2.4 * sin(3 * angle + 5 * T + seed)
      return [r * cos(angle), -14 + 0.9 * r * sin(angle)]
    })
    poly(g, tar, body.flat())
    for (let i = 0; i < 3; i++) {
      const angle = PI * (0.2 + 0.3 * i) + 0.2 * sin(4 * T + i + seed)
      poly(g, tar, [8 * cos(angle), -2, 26 * cos(angle), 6 + 2 * i, 10 * cos(angle), 4])
    }
    ell(g, '#eef0f8', 0, -18, 8, 9)
    for (const side of [-1, 1]) {
      poly(g, '#2a5ad8', [6 * side, -22, side, -20, 6 * side, -18])
      ell(g, '#ffd040', 3.4 * side, -16, 1, 1)
    }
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
    glow(g, x1, y1, 16, '#d8b0ff', 0.8 * a)
  })
}

const paintedCan = Kit.prop((g, { lid }: { lid: boolean }) => {
  rect(g, '#7a8088', -10, -26, 20, 26)
  rect(g, '#9aa0a8', -10, -26, 4, 26)
  for (const y of [-22, -14, -6]) rect(g, '#5a6068', -10, y, 20, 1.4)
  if (!lid) return
  rect(g, '#8a9098', -12, -29, 24, 4)
  rect(g, '#5a6068', -3, -32, 6, 3)
})

/** A metal bin that stands on the point. */
export function trashCan(g: Context, x: number, y: number, s: number, rot: number, lid = true): void {
  paintedCan(g, x, y, { s, rot, lid })
}

/** A row of flames that stands on the point. */
export function flames(g: Context, T: number, x: number, y: number, w: number, h: number, a: number): void {
  lighter(g, () => {
    glow(g, x, y - 0.3 * h, w, '#ff6a20', 0.5 * a)
    for (let i = 0; i < 9; i++) {
      const at = x + ((i - 4) * w) / 9
      const tip = y - h * (0.5 + 0.5 * hx(i, floor(10 * T), 121))
      poly(g, rgba(i % 2 ? '#ffb040' : '#ff5a1a', a), [at - w / 14, y, at + 4 * sin(8 * T + i), tip, at + w / 14, y])
    }
  })
}

/** `n` petals that fall down the stage. */
export function petals(g: Context, T: number, n: number, seed: number, col: string): void {
  for (let i = 0; i < n; i++) {
    const k = (0.35 * T + hx(i, 1, seed)) % 1
    ell(g, i % 3 ? col : '#ffffff', 320 * hx(i, 2, seed) + 10 * sin(2 * T + i), 240 * k, 2.6, 1.4, 2 * T + i)
  }
}

/** A spike of ice that stands on the point. */
export function iceSpike(g: Context, x: number, y: number, h: number, a: number): void {
  if (h <= 0) return
  poly(g, rgba('#bfe8ff', a), [x - 0.22 * h, y, x, y - h, x + 0.22 * h, y])
  poly(g, rgba('#ffffff', 0.8 * a), [x - 0.06 * h, y, x, y - h, x + 0.08 * h, y - 0.3 * h])
}

const paintedBunny = Kit.prop((g) => {
  for (const side of [-1, 1]) {
    ell(g, '#f4f0ec', 5 * side, -14, 3, 9, 0.2 * side)
    ell(g, '#ffb0c0', 5 * side, -13, 1.2, 6, 0.2 * side)
  }
  ell(g, '#f4f0ec', 0, 0, 10, 9)
  for (const side of [-1, 1]) ell(g, '#1e1e22', 3 * side, -1, 1, 1)
  ell(g, '#ff8aa0', 0, 2, 1, 0.7)
  for (let i = 0; i < 4; i++) path(g, '#c8242e', 0.8, [-6 + 4 * i, 7, -4 + 4 * i, 5])
})

/** The head of a toy bunny, stitched by hand. */
export function bunny(g: Context, x: number, y: number, s: number, a = 1): void {
  if (a > 0) paintedBunny(g, x, y, { s, a: g.globalAlpha * a })
}

/** A ring and a flash where a blow has landed, `k` after it from 0 to 1. */
export function impact(
  g: Context,
  x: number,
  y: number,
  k: number,
  col: string,
  w: number,
  from: number,
  r: number,
  shine: number,
): void {
  if (k <= 0 || k >= 1) return
  lighter(g, () => {
    ring(g, rgba(col, 1 - k), w, x, y, from + r * k)
    glow(g, x, y, shine * (1 - k), '#ffffff', 0.8)
  })
}

/** A window of the analysis. */
export function hud(g: Context, x: number, y: number, w: number, h: number, title: string): void {
  rect(g, rgba('#1a0a24', 0.8), x, y, w, h)
  g.strokeStyle = '#ff6ab0'
  g.lineWidth = 1
  g.strokeRect(x + 0.5, y + 0.5, w - 1, h - 1)
  rect(g, '#ff6ab0', x, y, w, 11)
  lettering(g, title, x + 4, y + 9, `bold 8px ${SERIF}`, '#1a0a24', 'left')
}
