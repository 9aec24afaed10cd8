// The hall and the props of the three guests' films and pictures.
import { type Context, clipped } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { heart, heartPath } from '../../../art/outlines.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inRow } from '../../../cine/kit/span.ts'
import { hoop } from '../../../cine/pictures/kit.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { TURN } from '../paint.ts'

export { device, heartShield, portal, wand } from '../../../draws/intros/props/gadgets.ts'

const { ell, FLOOR, hx, lerp, lighter, poly, rect, rgba, shine } = Kit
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

/** The grey girl becomes the pink guardian: a ring of light climbs up her while `k` runs from 0 to 1. */
export function becomingPink(
  S: Kit.CineStage,
  girl: Pick<Kit.FusionMember, 'look'>,
  x: number,
  k: number,
  o: Kit.FigureOptions = {},
): void {
  const { g, T } = S
  const [left, right] = Kit.stageEdges(g)
  const edge = Math.round(lerp(216, 34, k))
  const part = (who: { look: Look }, top: number, bottom: number): void => {
    if (bottom > top) clipped(g, { x: left, y: top, w: right - left, h: bottom - top }, () => Kit.near(S, who, x, o))
  }
  part(girl, 0, k < 1 ? edge : 0)
  part(inPink(), k > 0 ? (k < 1 ? edge : 0) : Kit.LH, Kit.LH)
  if (k <= 0 || k >= 1) return
  Kit.lighter(g, () => {
    Kit.vgrad(
      g,
      edge,
      240,
      [
        [0, rgba(ROSE, 0.35)],
        [1, rgba(ROSE, 0)],
      ],
      x - 56,
      112,
    )
    Kit.arc(g, '#ffd0ec', 4, x, edge, 58, 11)
    Kit.arc(g, ROSE, 2, x, edge, 68, 14)
  })
  shine(g, x, edge, 60, '#ff9ad0', 0.45)
  for (let i = 0; i < 10; i++) {
    const angle = 5 * T + (Math.PI * i) / 5
    Kit.heartFx(g, x + 62 * Math.cos(angle), edge + 13 * sin(angle) + 14 * hx(i, 1, 83), 5 + 3 * hx(i, 2, 83), 1)
  }
}

/** A heart of solid glass around the point, 56 in half its width. */
export const solidHeart = Kit.prop((g) => {
  heart(g, 0, 0, 66, '#a82460')
  heart(g, 0, -1, 60, '#e8488c')
  heart(g, -4, -5, 47, '#ff74ac')
  poly(g, '#ffb4d4', [-44, -22, -34, -38, -18, -40, -30, -30, -38, -14])
  poly(g, '#c83474', [0, 50, 34, 12, 42, -6, 24, 12])
})

/** A heart-shaped cage around the point: its bars, its lock, and a rim as thick as a wrist. */
export const heartCage = Kit.prop((g) => {
  g.save()
  heartPath(g, 0, 0, 64)
  g.clip()
  for (const x of [-42, -22, 18, 38]) {
    rect(g, '#8c1c50', x - 1, -70, 6, 140)
    rect(g, '#ff9ac8', x, -70, 3, 140)
  }
  g.restore()
  for (const [col, w] of [
    ['#8c1c50', 11],
    ['#e8488c', 8],
    ['#ffb0d4', 3],
  ] as const) {
    heartPath(g, 0, 0, 62)
    g.strokeStyle = col
    g.lineWidth = w
    g.stroke()
  }
  rect(g, '#a8782c', -9, 2, 18, 16)
  rect(g, '#ffd060', -7, 4, 14, 12)
  rect(g, '#3a2010', -1.5, 7, 3, 6)
})

export function chains(g: Context, x: number, y: number, r: number, a: number): void {
  if (!(a > 0)) return
  hoop(g, rgba(RAY, 0.7 * a), 1.5, x, y, r, 0.5 * r)
  for (let i = 0; i < 10; i++) {
    const angle = (TURN * i) / 10
    hoop(g, rgba('#e8f2ff', a), 2, x + r * cos(angle), y + 0.5 * r * sin(angle), 4, 2.6, 1.5 * (i % 2))
  }
}

/** A shot of light with a white core. */
export function ray(g: Context, col: string, a: number, x0: number, y0: number, x1: number, y1: number): void {
  if (!(a > 0)) return
  lighter(g, () => Kit.line(g, rgba(col, 0.3 * a), 26, x0, y0, x1, y1))
  // It grows thin as it dies.
  for (const [ink, w] of [
    [dark(col, 0.35), 13],
    [col, 10],
    [light(col, 0.6), 6],
    ['#ffffff', 3],
  ] as const) {
    const wide = w * Math.min(1, 1.5 * a)
    Kit.line(g, ink, wide, x0, y0, x1, y1)
    ell(g, ink, x0, y0, wide / 2, wide / 2)
  }
}

/** A spotlight's beam, `top` wide under the ceiling at `x`, and `wide` where it ends. */
export function beam(g: Context, col: string, a: number, x: number, top: number, end: Kit.Point, wide: number): void {
  lighter(g, () => poly(g, rgba(col, a), [x - top / 2, 14, x + top / 2, 14, end.x + wide / 2, end.y, end.x - wide / 2, end.y]))
}

/** The convention's stage; `cast` paints who stands on it, behind the audience. */
export function hall({ g, T }: Kit.CineStage, tint: string | undefined, cast: () => void): void {
  Kit.skyOf(g, '#06061a', '#0e0a20', [0.6, '#16123a'])
  rect(g, '#1a1a2c', 0, 14, 320, 4)
  inRow(g, 10, 32, (x, i) => {
    const lamp = [RED, ROSE, BLUE][(i + 30) % 3]
    rect(g, rgba('#2a2460', 0.25), x - 5, 34, 13, FLOOR - 34)
    rect(g, '#2a2a40', x, 18, 3, 16)
    ell(g, rgba(lamp, 0.25), x + 1.5, 35, 5, 4)
    rect(g, lamp, x, 34, 3, 2)
  })
  if (tint) beam(g, tint, 0.18, 160, 28, { x: 160, y: FLOOR }, 180)
  Kit.vgrad(g, 178, FLOOR - 6, [
    [0, '#3a2c62'],
    [1, '#221a42'],
  ])
  ell(g, rgba(tint ?? '#8a78d0', 0.25), 160, 192, 130, 10)
  rect(g, '#4a3c78', 0, FLOOR - 6, 320, 1)
  rect(g, '#1c1834', 0, FLOOR - 5, 320, 5)
  cast()
  inRow(g, 4, 12, (x, i) => {
    const y = FLOOR - 10 + 4 * abs(i % 2) - 2 * abs(sin(6 * T + i))
    ell(g, '#3a3060', x, y - 1, 5, 5)
    ell(g, '#0a0816', x, y, 5, 5)
    rect(g, '#0a0816', x - 6, y + 4, 12, 14)
  })
}
