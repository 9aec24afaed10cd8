// Hands, faces and small visitors, and the two kinds of robots that guests bring along.
import type { Context } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { bustCanvas, bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { shouldersOf } from '../../../art/people/bust/raised-arm.ts'
import { buildOf, FOOT } from '../../../art/people/figure/bodies.ts'
import type { Look } from '../../../art/people/look.ts'
import { paletteOf } from '../../../art/people/palette.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { type BustOptions, nameOf, type Who } from '../../../cine/stage.ts'
import { Cache } from '../../../core/cache.ts'

const { abs, sin } = Math
const { cl, ell, hx, LH, LW, path, placed, poly, rect } = Kit

/** The colours of an arm that comes from below; a bare one has no cuff. */
interface ArmTones {
  readonly skin: string
  readonly sleeve: string
  readonly cuff: string
}

const tonesOf = new Cache<ArmTones>(200)

/** What somebody's raised arm wears: a glove or bare skin, and the sleeve that the portrait beside it has. */
const armOf = (whose: Look): ArmTones =>
  tonesOf.get(nameOf(whose), () => {
    const tones = paletteOf(whose)
    const skin = tones.gloves ?? tones.skin
    const [, sleeve] = shouldersOf(whose, tones)
    const bare = sleeve === tones.skin || sleeve === tones.skinSh
    return { skin, sleeve, cuff: bare ? '' : (whose.cuff ?? whose.trim ?? light(sleeve, 0.3)) }
  })

/** A forearm from the wrist down, so wide there. */
function forearm(g: Context, { sleeve, cuff }: ArmTones, wrist: number, top: number): void {
  const fold = dark(sleeve, 0.24)
  poly(g, sleeve, [-wrist, top, wrist, top, wrist + 6, 62, wrist + 9, 150, -wrist - 9, 150, -wrist - 6, 62])
  if (!cuff) {
    // The muscle of a bare arm.
    poly(g, fold, [wrist - 3, top + 14, wrist + 1, top + 30, wrist + 2, 90, wrist - 4, 60])
    return
  }
  for (const [i, y] of [top + 12, top + 24, 58, 76, 96].entries()) {
    const side = i % 2 ? -1 : 1
    poly(g, fold, [side * (wrist - 1), y, side * (wrist - 11), y + 7, side * (wrist - 1), y + 4])
  }
  rect(g, cuff, -wrist - 2, top - 3, 2 * wrist + 4, 6)
  rect(g, dark(cuff, 0.3), -wrist - 2, top + 2, 2 * wrist + 4, 1)
}

const openHand = Kit.prop((g, tones: ArmTones) => {
  const { skin } = tones
  const shade = dark(skin, 0.22)
  forearm(g, tones, 9, 14)
  // The thumb, the fingers with the gaps between them, and the palm with its lines.
  poly(g, skin, [-8, 8, -17, -1, -15, -5, -11, -4, -4, 2])
  for (let i = 0; i < 4; i++) {
    const tip = -20 + 3 * abs(i - 1.5)
    const left = -12 + 6 * i
    rect(g, skin, left, tip + 1, 5, -tip)
    rect(g, skin, left + 1, tip, 3, 1)
    rect(g, shade, left + 5, tip + 4, 1, -tip - 6)
    rect(g, shade, left + 1, tip + 8, 3, 1)
  }
  poly(g, skin, [-12, -5, 12, -5, 10, 12, -9, 12])
  path(g, shade, 1, [-9, 0, -4, 3, -3, 9])
  path(g, shade, 1, [-3, 0, 4, -1, 9, 1])
})

/**
 * A raised open hand with its palm at the point; at the size 1 it is 20 pixels wide and its fingers end 20 pixels higher. Its arm
 * comes from below. `flip` puts the thumb on the right.
 */
export function hand(g: Context, x: number, y: number, s: number, a = 1, flip = false, whose: Look = {}): void {
  if (a > 0) openHand(g, x, y, { s, flip, a: g.globalAlpha * cl(a), ...armOf(whose) })
}

const fist = Kit.prop((g, tones: ArmTones) => {
  const { skin } = tones
  const edge = dark(skin, 0.45)
  forearm(g, tones, 10, 12)
  poly(g, skin, [-13, -8, -9, -13, 10, -13, 14, -8, 13, 10, -10, 10])
  // Four fingers, and the thumb across them.
  for (const y of [-7, -2, 3]) rect(g, edge, -11, y, 20, 1)
  poly(g, edge, [13, 7, 12, -5, -2, -10, -6, -5, 5, 7])
  poly(g, light(skin, 0.12), [12, 5, 11, -3, -2, -8, -4, -5, 5, 5])
})

/** An arm that comes from below; its fist holds a shaft at the point. */
export const grip = (g: Context, x: number, y: number, whose: Look): void => fist(g, x, y, armOf(whose))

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
