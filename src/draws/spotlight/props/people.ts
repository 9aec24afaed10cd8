// Hands, faces and small visitors, and the two kinds of robots that guests bring along.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { bustCanvas, bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { buildOf, FOOT } from '../../../art/people/figure/bodies.ts'
import { POSES, skeletonOf } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import type { BustOptions, FigureOptions, Who } from '../../../cine/stage.ts'
import { Cache } from '../../../core/cache.ts'

const { abs, sin } = Math
const { ell, hx, LH, LW, placed, poly, rect } = Kit

/** Where an eye of a drawn bust is, −1 at the viewer's left, and how large a unit of its face is. */
export function bustAt(
  look: Look,
  x: number,
  y: number,
  size: number,
  side: -1 | 1,
  flip = false,
): { x: number; y: number; u: number } {
  const u = size / 64
  const eye = bustEye(look, flip ? (-side as -1 | 1) : side)
  return { x: x + (flip ? 32 - eye.x : eye.x - 32) * u, y: y - size + eye.y * u, u }
}

/** A bust that stands above the stage's lower edge, where the captions are: its clothes go on down to it. */
export function closeUp(S: Kit.CineStage, who: Who, x: number, y: number, size: number, o: BustOptions = {}): void {
  const { g } = S
  const side = Math.round(size * (o.s ?? 1))
  S.bust(who, x, y, size, o)
  if (y >= LH) return
  placed(g, Math.round(x), Math.round(y), 0, 1, () => {
    if (o.flip) g.scale(-1, 1)
    g.drawImage(bustCanvas(S.look(who, o.v), size), 0, size - 1, size, 1, -Math.round(side / 2), 0, side, LH + 8 - y)
  })
}

export interface NearOptions extends Omit<FigureOptions, 'k' | 's' | 'behind'>, Kit.Grasp {
  /** Pixels to a unit of the figure, and the row on which the head begins while they stand upright. */
  readonly k?: number
  readonly top?: number
  /** An eye that is shut, at the viewer's left (−1) or right. */
  readonly wink?: -1 | 1
}

/** Somebody near, whom the lower edge of the stage cuts at the hips, with their own arms: for a gesture. */
export function waistUp(
  S: Kit.CineStage,
  who: Who,
  x: number,
  { k = 4.8, top = 30, wink, holds, hands, whole, ...o }: NearOptions = {},
): void {
  const { g } = S
  const look = S.look(who, o.v)
  const { head, hip, sh } = buildOf(look)
  const { pose = 'stand' } = o
  const bones = skeletonOf(look, typeof pose === 'string' ? POSES[pose] : pose)
  // The hips stay where they are, however the legs are bent.
  const y = Math.round(top + k * (hip - head + FOOT - bones.trunk(24, hip)[1]))
  const fig = { k, ...o }
  S.fig(who, x, y, fig)
  Kit.grasp(S, who, x, y, fig, { holds, hands, whole })
  if (wink) {
    const side = o.flip ? -wink : wink
    g.save()
    g.beginPath()
    for (const [px, py] of [
      [24, head],
      [24 + 16 * side, head],
      [24 + 16 * side, sh - 2],
      [24, sh - 2],
    ] as const) {
      const [fx, fy] = bones.head(px, py)
      g.lineTo(x + (fx - 24) * (o.flip ? -k : k), y + (fy - FOOT) * k)
    }
    g.clip()
    S.fig(who, x, y, { ...fig, v: { ...o.v, closed: true } })
    g.restore()
  }
}

/** Children in capes and cat's ears, by the colour of what they wear. */
const children = new Cache<Look>(20)

const childIn = (top: string): Look =>
  children.get(top, () => ({ top, acc: [`witchcape:${dark(top, 0.3)}`, `catband:${dark(top, 0.45)}`] }))

export interface KidOptions extends Pick<FigureOptions, 'pose' | 'flip' | 'v'>, Kit.Grasp {
  /** Pixels above the floor. */
  readonly hop?: number
  readonly girl?: boolean
}

/** So many pixels above its feet a child's head ends. */
export const KID = 88

/** A child in costume, with its feet at the point. */
export function kid(S: Kit.CineStage, x: number, y: number, colour: string, o: KidOptions = {}): void {
  const { hop = 0, girl, holds, hands, whole, v, ...fig } = o
  const who = girl ? 'mu_pupil' : 'kid'
  const child = { ...fig, k: 1.25, v: { ...childIn(colour), ...v } }
  Kit.shadow(S.g, x, y, 30)
  S.fig(who, x, y - hop, child)
  Kit.grasp(S, who, x, y - hop, child, { holds, hands, whole })
}

/** The heads of the audience along the foot of the stage; they hop, and clap while `clapping`. */
export function audience(g: Context, T: number, y = 226, clapping = true): void {
  const n = g._wide ? 34 : 26
  const left = LW / 2 - 6.5 * (n - 1)
  for (let i = 0; i < n; i++) {
    const x = left + 13 * i
    const top = y + 4 * hx(i, 3, 5) - 3 * abs(sin(7 * T + 1.3 * i))
    ell(g, '#43306a', x, top - 0.8, 5.6, 6)
    ell(g, '#0c0818', x, top, 5.6, 6)
    rect(g, '#0c0818', x - 7, top + 4, 14, LH - y)
    if (i % 5 === 1)
      for (const side of [-1, 1]) poly(g, '#0c0818', [x + side, top - 4, x + 5 * side, top - 10, x + 5.5 * side, top - 1])
    if (!clapping || i % 2) continue
    const apart = 1 + 2.4 * abs(sin(10 * T + i))
    for (const side of [-1, 1])
      poly(g, '#2c2048', [
        x + side * apart,
        top - 13,
        x + side * (apart + 2.4),
        top - 12,
        x + 6 * side,
        top + 4,
        x + 3 * side,
        top + 4,
      ])
  }
}

/** The robot girls in blue, with their feet at the point. */
export function gynoidAt(
  S: Kit.CineStage,
  x: number,
  y: number,
  height: number,
  o: { readonly rot?: number; readonly a?: number; readonly flip?: boolean } = {},
): void {
  S.foe('gynoid', x, y, height, o)
}

/** The giant robot with its feet at the point; the top of its head is 166 × `s` higher. Keep `s` still. */
export function tresodrunAt({ g, T }: Kit.CineStage, x: number, y: number, s: number): void {
  Kit.tresodrun(g, x, y + Math.round(0.6 * sin(2 * T)), 0.85 * s, T, sin(0.9 * T) > 0.985 ? 0 : 1)
}
