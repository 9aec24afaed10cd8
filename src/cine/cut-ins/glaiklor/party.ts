// What the films of the Glaiklor Path are painted with: hands, the mask, confetti and the party behind them.
import { type Context, clipped } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { FOOT } from '../../../art/people/figure/bodies.ts'
import { POSES, type Pose, type PoseName, skeletonOf } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import { PINK } from '../../../battle/glaiklor/formulas.ts'
import { VIOLET } from '../../../battle/screen/glaiklor/view.ts'
import { RAINBOW } from '../../../battle/screen/rainbow.ts'
import * as Kit from '../kit.ts'

const { hx, LH, LW, path, placed, poly, rect, rgba } = Kit
const { round } = Math

export const rainbow = (i: number): string => RAINBOW[i % RAINBOW.length]

const SLEEVES = {
  /** Skin, its shade, sleeve and cuff. */
  bare: ['#f6dcc6', '#c08868', '#1f6a44', '#e8d8a0'],
  gloved: ['#f4f0f8', '#9a8cb0', '#7a3a9a', '#ff7ad0'],
  luck: ['#b8ffcc', '#2c9c60', '#48c880', '#f0ffe8'],
} as const

type Whose = keyof typeof SLEEVES

function sleeve(g: Context, whose: Whose): void {
  const [, , cloth, cuff] = SLEEVES[whose]
  poly(g, cloth, [-96, -25, -12, -13, -12, 13, -96, 29])
  for (const x of [-30, -58, -82]) poly(g, dark(cloth, 0.3), [x, -10, x + 14, 6, x + 6, -14])
  poly(g, cuff, [-20, -15, -8, -14, -8, 14, -20, 16])
  rect(g, dark(cuff, 0.25), -11, -14, 2, 28)
}

/** Round at both ends, and parted from its neighbours by its shade. */
function finger(g: Context, [skin, shade]: readonly string[], w: number, points: readonly number[]): void {
  g.lineCap = 'round'
  g.lineJoin = 'round'
  path(g, shade, w + 2.4, points)
  path(g, skin, w, points)
}

const openHand = Kit.prop((g, { whose }: { whose: Whose }) => {
  const tones = SLEEVES[whose]
  sleeve(g, whose)
  for (const [i, [x, y, bentX, bentY]] of [
    [50, -26, 34, -17],
    [60, -10, 40, -7],
    [59, 7, 40, 4],
    [49, 22, 34, 14],
  ].entries())
    finger(g, tones, 8.4, [16, -11 + 7.4 * i, bentX, bentY, x, y])
  poly(g, tones[0], [-10, -10, 8, -17, 24, -15, 27, 0, 24, 15, 8, 17, -10, 11])
  finger(g, tones, 8.6, [2, -10, 12, -24, 24, -33])
  poly(g, tones[0], [-8, -9, 6, -14, 12, -8, 4, 2])
  path(g, tones[1], 1.2, [6, 11, 13, 4, 15, -6])
})

const closedHand = Kit.prop((g, { whose }: { whose: Whose }) => {
  const tones = SLEEVES[whose]
  sleeve(g, whose)
  poly(g, tones[0], [-10, -11, 8, -18, 24, -17, 28, 17, 8, 19, -10, 12])
  for (let i = 0; i < 4; i++) finger(g, tones, 8, [18, -13 + 8.6 * i, 29, -13 + 8.6 * i])
  finger(g, tones, 8, [4, -12, 14, -19, 25, -12])
})

/** A hand that comes in from the left, its wrist at the point. */
export const hand = (
  g: Context,
  kind: 'rock' | 'paper',
  whose: Whose,
  x: number,
  y: number,
  s: number,
  flip = false,
  rot = 0,
): void => (kind === 'rock' ? closedHand : openHand)(g, x, y, { whose, s, flip, rot })

/** Plolok's mask around the point. It is painted once, `painted` pixels large, and scaled to its size. */
export function mask(g: Context, x: number, y: number, size: number, painted = size): void {
  placed(g, round(x), round(y), 0, size / painted, () => Gfx.plolokMask(g, 'plolok', -painted / 2, -painted / 2, painted))
}

/** In shares of the mask: where its jaw comes off, and how far its rim, its face and its mouth reach there. */
const JAW = 0.67
const ACROSS = [
  ['#4a1a4a', 0.17, 0.86],
  ['#fff4fa', 0.17, 0.83],
  ['#2a0a2a', 0.28, 0.73],
] as const

/** It laughs: its jaw goes up and down with `T`, by a tenth of its size at `k` 1. */
export function laughing(g: Context, T: number, x: number, y: number, size: number, painted: number, k = 1): void {
  const drop = round(0.1 * k * size * Math.abs(Math.sin(11 * T)))
  const [left, top] = [round(x) - size / 2, round(y) - size / 2]
  const lip = round(top + JAW * size)
  mask(g, x, y, size, painted)
  if (!drop) return
  clipped(g, { x: left, y: lip + drop, w: size, h: size }, () => {
    // Its light is there already.
    g.beginPath()
    g.ellipse(left + 0.51 * size, top + drop + 0.555 * size, 0.365 * size, 0.37 * size, 0, 0, 2 * Math.PI)
    g.clip()
    mask(g, x, y + drop, size, painted)
  })
  for (const [col, from, to] of ACROSS) rect(g, col, round(left + from * size), lip, round((to - from) * size), drop)
}

/** Below his mask he is dressed like anybody who goes on a stage. */
const PLOLOK: Look = {
  sex: 'm',
  body: 'tall',
  skin: '#4a1a4a',
  hair: '#4a1a4a',
  coat: 'long',
  collar: 'frill',
  top: '#7a3a9a',
  trim: '#ff9ad8',
  inner: '#fff0fa',
  lower: '#4a1e66',
  shoes: '#ff7ad0',
  gloves: '#f4f0f8',
}

export interface PlolokOptions {
  readonly pose: PoseName | Pose
  readonly flip?: boolean
  /** How far his jaw drops as he laughs. */
  readonly laughs?: number
  /** He comes nearer in the shot. */
  readonly grows?: boolean
}

/** Plolok with his face around the point, `u` pixels to a unit of a figure; tells where his hands are, the striking one last. */
export function plolok(
  S: Kit.CineStage,
  x: number,
  y: number,
  u: number,
  { pose, flip = false, laughs = 1, grows = false }: PlolokOptions,
): readonly [Kit.Point, Kit.Point] {
  const [headX, headY] = skeletonOf(PLOLOK, typeof pose === 'string' ? POSES[pose] : pose).head(24, 12)
  const o = { k: grows ? 2 : u, s: grows ? u / 2 : 1, pose, flip, grows }
  const feet = [x - (flip ? -1 : 1) * (headX - 24) * u, y + (FOOT - headY) * u] as const
  S.fig(PLOLOK, ...feet, o)
  laughing(S.g, S.T, x, y, 30 * u, Math.round(30 * (grows ? 3 : u)), laughs)
  return [Kit.handOf(S, PLOLOK, ...feet, o, -1), Kit.handOf(S, PLOLOK, ...feet, o)]
}

export function confettiRain(g: Context, T: number, n: number, a: number): void {
  const [left, width] = g._wide ? [-WIDE_SHIFT, WIDE_W] : [0, LW]
  for (let i = 0; i < n; i++) {
    const phase = (T * (0.18 + 0.16 * hx(i, 5, 71)) + hx(i, 3, 71)) % 1
    const x = left + hx(i, 4, 71) * width + 6 * Math.sin(2 * T + i)
    const ink = rgba(rainbow(i), a * (0.5 + 0.4 * Math.sin(phase * Math.PI)))
    rect(g, ink, round(x), round(260 * phase - 10), 1 + round(2 * Math.abs(Math.cos(5 * T + i))), 2)
  }
}

export function partyBg(g: Context, T: number, tint = '#4a1446'): void {
  const [stripes, span, left, bits] = g._wide ? [10, 528, -54, 54] : [8, 420, 0, 40]
  Kit.vgrad(g, 0, LH, [
    [0, '#1a0628'],
    [0.55, tint],
    [1, '#12041a'],
  ])
  for (let i = 0; i < stripes; i++) {
    const o = ((160 * T + 52 * i) % span) + left - 60
    poly(g, rgba(i % 2 ? PINK : VIOLET, 0.06), [o, 0, o + 22, 0, o - 90, LH, o - 112, LH])
  }
  confettiRain(g, T, bits, 1)
}

/** One fold of a curtain has a lit edge, its own colour and the shade of the next. */
const FOLD = ['#d8488c', '#b02c6c', '#7c1c50', '#5a1238'] as const

/** Half of the curtain on the side −1 or 1, drawn back as `k` runs from 0 to 1; a `torn` one ends in rags. */
export function curtain(g: Context, side: number, k: number, torn = 0): void {
  const [edge, n] = [side < 0 ? -60 : 380, 9]
  const from = Kit.lerp(160, edge, 0.56 * k)
  const wide = (edge - from) / n
  for (let i = 0; i < n; i++) {
    const x = from + wide * i
    // It hangs in a curve once it is drawn back.
    const sway = i < 3 ? torn * (9 * (3 - i) + 5 * Math.sin(2.4 * i + 1)) : 0
    for (const [j, ink] of FOLD.entries()) {
      const [near, far] = [x + wide * [0, 0.16, 0.55, 0.84][j], x + wide * 1.02]
      poly(g, ink, [near, 0, far, 0, far - side * sway * 0.5, 130, far, LH, near, LH, near - side * sway, 130 + (i % 2 ? 16 : 0)])
    }
  }
  for (let i = 0; i < 11; i++) {
    const x = 160 + side * (10 + 21 * i)
    poly(g, '#8a5a1c', [x - 11, 30, x + 11, 30, x + 8, 42, x, 47, x - 8, 42])
    poly(g, '#f0c050', [x - 10, 30, x + 10, 30, x + 7, 39, x, 43, x - 7, 39])
  }
}
