// What the films of the Glaiklor Path are painted with: hands, the mask, confetti and the party behind them.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { PINK } from '../../../battle/glaiklor/formulas.ts'
import { VIOLET } from '../../../battle/screen/glaiklor/view.ts'
import { RAINBOW } from '../../../battle/screen/rainbow.ts'
import * as Kit from '../kit.ts'

const { ell, hx, LH, LW, placed, poly, rect, rgba } = Kit
const { round } = Math

interface Skin {
  readonly lit: string
  readonly shade: string
}

const BARE: Skin = { lit: '#f6dcc6', shade: '#d8a888' }
const GLOVED: Skin = { lit: '#f4f0f8', shade: '#b8b0c8' }
const CUFF = '#ff7ad0'

export const rainbow = (i: number): string => RAINBOW[i % RAINBOW.length]

function finger(g: Context, { lit, shade }: Skin, x: number, y: number, s: number, length: number, angle: number): void {
  const len = round(length * s)
  placed(g, x, y, angle, 1, () => {
    rect(g, shade, round(-0.8 * s), -len, round(2.8 * s), len)
    rect(g, lit, round(-1.3 * s), -len, round(2.6 * s), len)
    ell(g, lit, 0, -len, 1.3 * s, 1.3 * s)
  })
}

function fist(g: Context, { lit, shade }: Skin, x: number, y: number, s: number): void {
  placed(g, x, y, 0, s, () => {
    ell(g, shade, 0.6, 0.8, 7.4, 6.4)
    ell(g, lit, 0, 0, 7, 6)
    for (let i = 0; i < 4; i++) {
      ell(g, shade, 3 * i - 4.5, -4.6, 1.7, 1.5)
      ell(g, lit, 3 * i - 4.5, -5, 1.5, 1.4)
    }
    ell(g, shade, -6.2, 1, 2.4, 3.4, 0.4)
    ell(g, lit, -6, 0.6, 2.2, 3.2, 0.4)
  })
}

export function hand(g: Context, kind: 'rock' | 'paper' | 'scissors', x: number, y: number, s: number, gloved = false): void {
  const skin = gloved ? GLOVED : BARE
  if (kind === 'scissors') {
    finger(g, skin, x - 2.6 * s, y - 3 * s, s, 10, -0.28)
    finger(g, skin, x + 1.4 * s, y - 3 * s, s, 10, 0.28)
  }
  if (kind === 'paper') {
    for (let i = 0; i < 4; i++)
      finger(g, skin, x + (2.8 * i - 4.2) * s, y - 3 * s, s, 9 - 1.4 * Math.abs(i - 1.5), 0.12 * (i - 1.5))
    finger(g, skin, x - 6.4 * s, y + s, s, 6, -1)
    ell(g, skin.shade, x + 0.6 * s, y + 0.8 * s, 7 * s, 6.2 * s)
    ell(g, skin.lit, x, y, 6.8 * s, 6 * s)
  } else fist(g, skin, x, y, s)
  if (gloved) rect(g, CUFF, round(x - 6 * s), round(y + 5 * s), round(12 * s), round(3 * s))
}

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

/** Sleeve, cuff and hand of Plolok. */
const SLEEVE = ['#7a3a9a', '#ff7ad0', '#f4f0f8'] as const

/** Plolok himself in his cloak, with his face around the point; `hands` tells where each of his gloves is. */
export function plolok(
  g: Context,
  T: number,
  x: number,
  y: number,
  size: number,
  painted: number,
  hands: readonly [Kit.Point, Kit.Point],
  laughs = 1,
): void {
  const half = 0.5 * size
  const at = (dx: number, dy: number): [number, number] => [x + dx * half, y + dy * half]
  poly(g, '#2c1040', [...at(-0.7, 0.7), ...at(0.7, 0.7), ...at(1.5, 4), ...at(-1.5, 4)])
  poly(g, '#5c2a7c', [...at(-0.6, 0.74), ...at(0.6, 0.74), ...at(1.3, 4), ...at(-1.3, 4)])
  for (const fold of [-0.5, 0, 0.5])
    poly(g, '#7a3a9a', [...at(0.5 * fold, 0.8), ...at(1.3 * fold + 0.12, 4), ...at(1.3 * fold - 0.12, 4)])
  for (const [i, hand] of hands.entries()) {
    const side = i ? 1 : -1
    const [shoulderX, shoulderY] = at(0.62 * side, 0.95)
    const elbow = [(shoulderX + hand.x) / 2 + 0.3 * half * side, Math.max(shoulderY, hand.y) + 0.34 * half]
    Kit.arm(g, [shoulderX, shoulderY, ...elbow, hand.x, hand.y], 0.32 * half, SLEEVE)
  }
  for (let i = -3; i <= 3; i++)
    ell(g, i % 2 ? '#ff9ad8' : '#fff0fa', ...at(0.25 * i, 0.86 - 0.02 * i * i), 0.2 * half, 0.16 * half)
  laughing(g, T, x, y, size, painted, laughs)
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
