// Hands, faces and small visitors, and the two kinds of robots that guests bring along.
import type { Context } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { bustCanvas, bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { buildOf, FOOT } from '../../../art/people/figure/bodies.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import type { BustOptions, Who } from '../../../cine/stage.ts'

const { abs, sin } = Math
const { cl, ell, hx, LH, LW, placed, poly, rect } = Kit

/** Whose hand it is: a glove or bare skin, and the sleeve. */
type Sleeved = Pick<Look, 'skin' | 'gloves' | 'sleeve' | 'top' | 'cuff' | 'trim'>

/**
 * A raised open hand with its palm at the point; at the size 1 it is 20 pixels wide and its fingers end 20 pixels higher. Its arm
 * comes from below. `flip` puts the thumb on the right.
 */
export function hand(g: Context, x: number, y: number, s: number, a = 1, flip = false, whose: Sleeved = {}): void {
  if (!(a > 0)) return
  const skin = whose.gloves ?? whose.skin ?? '#f6dcc6'
  const shade = dark(skin, 0.22)
  const sleeve = whose.sleeve ?? whose.top ?? '#2c2840'
  placed(g, x, y, 0, s, () => {
    if (flip) g.scale(-1, 1)
    g.globalAlpha *= cl(a)
    poly(g, dark(sleeve, 0.35), [-10, 14, 10, 14, 15, 62, 19, 150, -19, 150, -15, 62])
    poly(g, dark(sleeve, 0.08), [-9, 14, 5, 14, 9, 62, 12, 150, -18, 150, -14, 62])
    rect(g, whose.cuff ?? whose.trim ?? light(sleeve, 0.3), -11, 11, 22, 5)
    // The thumb, the palm and the fingers, each with its shade on the right.
    poly(g, shade, [-9, 8, -17, -1, -15, -5, -11, -4, -5, 2])
    poly(g, skin, [-8, 7, -16, -1, -14, -4, -11, -3, -5, 2])
    for (let i = 0; i < 4; i++) {
      const tip = -20 + 3 * abs(i - 1.5)
      const left = -11 + 6 * i
      rect(g, shade, left, tip + 1, 5, -tip)
      rect(g, light(skin, 0.15), left, tip + 1, 4, -tip)
      rect(g, light(skin, 0.15), left + 1, tip, 2, 1)
    }
    poly(g, shade, [-12, -5, 13, -5, 11, 12, -9, 12])
    poly(g, skin, [-12, -5, 11, -5, 9, 12, -9, 12])
    poly(g, light(skin, 0.15), [-9, 3, -2, 0, 0, 8, -7, 11])
    rect(g, shade, -4, 1, 11, 1)
  })
}

/** An arm that comes from below; its fist holds a shaft at the point. */
export function grip(g: Context, x: number, y: number, whose: Sleeved): void {
  const [sleeve, glove] = [whose.sleeve ?? whose.top ?? '#22305a', whose.gloves ?? whose.skin ?? '#22222c']
  for (const [col, more] of [
    [dark(sleeve, 0.4), 4],
    [light(sleeve, 0.08), 0],
  ] as const) {
    poly(g, col, [x - 9, y + 10, x + 9 + more, y + 10, x + 14 + more, 250, x - 22, 250])
  }
  rect(g, whose.trim ?? '#5aa8a4', x - 11, y + 9, 24, 5)
  poly(g, dark(glove, 0.6), [x - 13, y - 8, x - 9, y - 13, x + 10, y - 13, x + 14, y - 8, x + 13, y + 10, x - 10, y + 10])
  for (let i = 0; i < 4; i++) {
    const inset = i % 3 ? 0 : 2
    rect(g, light(glove, 0.3), x - 11 + inset, y - 11 + 5 * i, 21 - 2 * inset, 4)
    rect(g, light(glove, 0.45), x - 11 + inset, y - 11 + 5 * i, 14 - 2 * inset, 1)
  }
  // The thumb lies across the fingers.
  poly(g, dark(glove, 0.6), [x + 13, y + 6, x + 12, y - 4, x - 2, y - 9, x - 5, y - 5, x + 5, y + 6])
  poly(g, light(glove, 0.38), [x + 11, y + 5, x + 10, y - 3, x - 2, y - 7, x - 3, y - 5, x + 5, y + 4])
}

/** Where a hand of a `guest` hangs who was placed with the same numbers: −1 is at the viewer's left. */
export function handOf(S: Kit.CineStage, who: Who, x: number, size: number, side: -1 | 1, y = 224): Kit.Point {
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

export interface WinkOptions {
  readonly v?: Look
  readonly s?: number
  readonly flip?: boolean
  /** Both eyes without it. */
  readonly side?: -1 | 1
}

/** Closes the eyes, or one of them, of a bust that `S.bust` has drawn with the same numbers; `k` is how far. */
export function wink(S: Kit.CineStage, who: Who, x: number, y: number, size: number, k: number, o: WinkOptions = {}): void {
  if (!(k > 0)) return
  const { g } = S
  const { v, s = 1, flip, side } = o
  for (const one of side ? [side] : ([-1, 1] as const)) {
    const eye = bustAt(S.look(who, v), x, y, size * s, one, flip)
    g.save()
    g.beginPath()
    g.rect(eye.x - 5.4 * eye.u, eye.y - 6 * eye.u, 10.8 * eye.u, 11 * eye.u * cl(k))
    g.clip()
    S.bust(who, x, y, size, { v: { ...v, closed: true }, s, flip })
    g.restore()
  }
}

/** A child in a superhero's mask with its feet at the point; at the size 1 it is 38 pixels tall. `hop` is in pixels. */
export function kid(g: Context, x: number, y: number, shirt: string, hop = 0, k = 1): void {
  Kit.shadow(g, x, y, 18 * k)
  placed(g, x, y - hop, 0, k, () => {
    for (const left of [-4, 1]) {
      rect(g, '#2c2c44', left, -10, 3, 9)
      rect(g, '#e8e4f0', left - 1, -2, 4, 2)
    }
    // Arms go up with a hop.
    const up = hop > 1
    for (const side of [-1, 1]) {
      poly(
        g,
        dark(shirt, 0.2),
        up
          ? [5 * side, -25, 7 * side, -23, 11 * side, -33, 9 * side, -34]
          : [5 * side, -25, 7 * side, -25, 9 * side, -14, 6 * side, -14],
      )
      ell(g, '#f2cfae', (up ? 10 : 7.5) * side, up ? -34 : -13.5, 1.6, 1.6)
    }
    rect(g, shirt, -6, -26, 12, 16)
    rect(g, light(shirt, 0.3), -6, -26, 4, 16)
    Kit.star5(g, 0, -19, 3, 0, '#fff0a8')
    ell(g, '#f2cfae', 0, -31, 5.4, 5.4)
    poly(g, '#b08040', [-6.4, -29, -6.4, -34, -4, -38, 4, -38, 6.4, -34, 6.4, -29, 5, -33, -5, -33])
    poly(g, '#d8a860', [-5.6, -33, -5, -36, -2, -38, 2, -39, 5, -35, 4, -33])
    rect(g, '#2a2444', -5, -32.5, 10, 2.5)
    for (const eye of [-3, 1.5]) rect(g, '#ffffff', eye, -32, 1.5, 1.5)
    rect(g, '#b05a50', -1.5, -28, 3, 1)
  })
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
