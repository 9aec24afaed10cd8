// Hands, faces and small visitors, and the two kinds of robots that guests bring along.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { buildOf, FOOT } from '../../../art/people/figure/bodies.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import type { Who } from '../../../cine/stage.ts'

const { abs, sin } = Math
const { cl, ell, hx, LH, LW, placed, poly, rect } = Kit

const openHand = Kit.prop((g, { skin }: { skin: string }) => {
  poly(g, '#2c2840', [-10, 10, 10, 10, 14, 60, -14, 60])
  poly(g, skin, [-12, -6, 12, -6, 10, 12, -10, 12])
  for (let i = 0; i < 4; i++) {
    const top = -20 + 3 * abs(i - 1.5)
    rect(g, light(skin, 0.2), 6 * i - 11, top, 4, -4 - top)
  }
})

/**
 * A raised open hand with its palm at the point; at the size 1 it is 24 pixels wide and its fingers end 20 pixels higher. Its arm
 * comes from below. It has the skin of `whose` hand it is.
 */
export function hand(g: Context, x: number, y: number, s: number, a = 1, flip = false, whose: Look = {}): void {
  if (a > 0) openHand(g, x, y, { s, flip, a: g.globalAlpha * cl(a), skin: whose.skin ?? '#f6dcc8' })
}

/** Where a hand of a `guest` hangs who was placed with the same numbers: −1 is at the viewer's left. */
export function guestHand(S: Kit.CineStage, who: Who, x: number, size: number, side: -1 | 1, y = 224): Kit.Point {
  const { shW, wrist, hand: length } = buildOf(S.look(who))
  const k = Math.round(48 * size) / 16
  return { x: x + side * k * (shW + 1.5), y: y - k * (FOOT - wrist - length / 2) }
}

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

export interface WinkOptions {
  readonly v?: Look
  readonly s?: number
  readonly flip?: boolean
  /** Both eyes without it. */
  readonly side?: -1 | 1
  /** Only the lids, without the line of the lashes. */
  readonly bare?: boolean
}

/** Closes the eyes, or one of them, of a bust that `S.bust` has drawn with the same numbers; `k` is how far. */
export function wink(S: Kit.CineStage, who: Who, x: number, y: number, size: number, k: number, o: WinkOptions = {}): void {
  if (!(k > 0)) return
  const { g } = S
  const { v, s = 1, flip, side, bare } = o
  for (const one of side ? [side] : ([-1, 1] as const)) {
    const eye = bustAt(S.look(who, v), x, y, size * s, one, flip)
    g.save()
    g.beginPath()
    g.rect(eye.x - 5.4 * eye.u, eye.y - 6 * eye.u, 10.8 * eye.u, 11 * eye.u * cl(k))
    g.clip()
    S.bust(who, x, y, size, { v: { ...v, closed: true }, s, flip })
    if (bare) {
      // The skin above the lashes covers them.
      g.beginPath()
      g.rect(eye.x - 5.4 * eye.u, eye.y - 0.9 * eye.u, 10.8 * eye.u, 3 * eye.u)
      g.clip()
      S.bust(who, x, y + Math.round(3.6 * eye.u), size, { v: { ...v, closed: true }, s, flip })
    }
    g.restore()
  }
}

/** A child with its feet at the point; at the size 1 it is 38 pixels tall. `hop` is in pixels. */
export function kid(g: Context, x: number, y: number, shirt: string, hop = 0, k = 1): void {
  placed(g, x, y - hop, 0, k, () => {
    for (const left of [-4, 1]) rect(g, '#2c2c44', left, -10, 3, 10)
    rect(g, shirt, -6, -26, 12, 16)
    ell(g, '#f2cfae', 0, -31, 5, 5)
    rect(g, '#d8a860', -6, -38, 12, 8)
    rect(g, '#2a2444', -4, -33, 8, 2)
    ell(g, '#d0d0d8', 8, -18, 5, 7)
    ell(g, '#ffffff', 7, -20, 1.5, 2)
  })
}

/** The heads of the audience along the foot of the stage; they hop, and clap while `clapping`. */
export function audience(g: Context, T: number, y = 226, clapping = true): void {
  const n = g._wide ? 34 : 26
  const left = LW / 2 - 6.5 * (n - 1)
  for (let i = 0; i < n; i++) {
    const x = left + 13 * i
    const top = y + 4 * hx(i, 3, 5) - 3 * abs(sin(14 * T + i))
    ell(g, '#43306a', x, top - 0.8, 5.6, 6)
    ell(g, '#0c0818', x, top, 5.6, 6)
    rect(g, '#0c0818', x - 7, top + 4, 14, LH - y)
    if (i % 5 === 1)
      for (const side of [-1, 1]) poly(g, '#0c0818', [x + side, top - 4, x + 5 * side, top - 10, x + 5.5 * side, top - 1])
    if (!clapping || i % 2) continue
    const apart = 1 + 2.4 * abs(sin(20 * T + i))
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
