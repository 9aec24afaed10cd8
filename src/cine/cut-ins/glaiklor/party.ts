// What the films of the Glaiklor Path are painted with: hands, the mask, confetti and the party behind them.
import type { Context } from '../../../art/canvas.ts'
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
