// The corporation's guards: grey plate with magenta trim and a mask under the cap.
import { type Brush, crystal, mass as massOf, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const E = '#0e0e14'
const [A, Ah, Ad, K, Kh] = ['#545867', '#7d8193', '#33353f', '#1c1a22', '#34323e'] as const
const [P, Ph, Au, Auh] = ['#c42a5c', '#ff5a8a', '#d8b060', '#f4dc98'] as const
const [N, Nh, F, Fs, Bt, Bth] = ['#2e2c42', '#4c4a64', '#bebcca', '#7e7c8e', '#18161e', '#3c3a48'] as const
const [GLOW, EMBER] = ['#fff0b4', '#f0b040'] as const

type Line = readonly [x0: number, y0: number, x1: number, y1: number]

const mass = (p: Brush, colour: string, points: readonly number[]): void => massOf(p, E, colour, points)
const kite = (p: Brush, lit: string, dim: string, [x0, y0, x1, y1]: Line, w: number, t?: number): void =>
  crystal(p, E, x0, y0, x1, y1, w, lit, dim, t)
/** A limb in its dark rim: the widths of both, at either end. */
function limb(p: Brush, colour: string, line: Line, e0: number, e1: number, w0: number, w1: number): void {
  seg(p, E, ...line, e0, e1)
  seg(p, colour, ...line, w0, w1)
}
function hand(p: Brush, x: number, y: number, r = 2.6): void {
  p.ell(E, x, y, r, r - 0.2)
  p.ell(Ad, x, y, r - 0.7, r - 0.9)
}

function boot(p: Brush, x0: number, y0: number, x1: number, y1: number, toe: -1 | 1): void {
  const [left, right] = toe < 0 ? [x0 - 3, x1] : [x0, x1 + 3]
  mass(p, Bt, [x0, y0, x1, y0, x1, y1 - 1.4, right, y1 - 1, right, y1, left, y1, left, y1 - 1, x0, y1 - 1.4])
  p.rect(Bth, x0 + 0.6, y0 + 0.4, 2.4, y1 - y0 - 1)
  const [x, y] = [(x0 + x1) / 2 + 1.4 * toe, y1 - 3.4]
  p.ell(Bth, x, y, 1.8, 1.6)
  p.ell(Bt, x, y, 0.9, 0.8)
}

function staff(p: Brush): void {
  limb(p, A, [46, 23, 41, 25.6], 5.2, 4.6, 3.8, 3.4)
  limb(p, Ad, [41, 25.6, 36.4, 24.4], 4.4, 4, 3.2, 2.8)
  p.poly(P, [39.8, 23.4, 41.6, 23.8, 41.4, 27.4, 39.6, 27])
  limb(p, '#26222a', [25.4, 11.2, 77.4, 78.4], 3.2, 3.2, 2.2, 2.2)
  seg(p, Bth, 25.4, 11.2, 77.4, 78.4, 0.6)
  for (const t of [0.12, 0.3, 0.76]) p.rect(Au, 25.4 + 52 * t - 0.7, 11.2 + 67.2 * t - 0.7, 1.4, 1.4)
  for (const [x, y, w] of [
    [13.6, 1.2, 3.8],
    [11.4, 10.4, 3.2],
    [25.6, 0.2, 3.4],
    [31.4, 4.6, 2.8],
    [16.4, 15.6, 2.6],
  ] as const) {
    kite(p, GLOW, EMBER, [22.6, 8.4, x, y], w, 0.3)
  }
  p.ell(E, 22.6, 8.4, 3.6, 3.6)
  p.ell('#7a1420', 22.6, 8.4, 2.8, 2.8)
  p.ell('#e83a3a', 22, 7.8, 1.4, 1.4)
  kite(p, Bth, Bt, [76, 76.8, 80.6, 81.6], 2.6)
  kite(p, Bth, Bt, [76.4, 79.4, 73.6, 82.6], 2)
  p.rect(Au, 76.6, 77.6, 1, 1)
  hand(p, 36, 24.2)
  p.rect(Ah, 35.2, 23.2, 1, 0.8)
}

function rifle(p: Brush): void {
  limb(p, A, [46, 22.4, 40.4, 29.6], 5.2, 4.6, 3.8, 3.4)
  limb(p, Ad, [40.4, 29.6, 41.6, 33.4], 4.4, 4, 3.2, 2.8)
  p.poly(E, [36, 37.2, 41.4, 37.2, 41, 41.8, 37, 41.6])
  mass(p, K, [25, 30.6, 31, 29, 43, 28.4, 45.4, 31, 45, 37, 38, 38.4, 25.6, 39.6, 24.6, 35])
  p.poly(Kh, [25.4, 30.8, 31, 29.4, 43, 28.8, 44.6, 30.4, 26, 32])
  p.rect('#3a2a10', 30.4, 33.4, 8.4, 3.6)
  for (let x = 31; x < 38; x += 2) {
    seg(p, EMBER, x, 33.8, x + 1, 36.6, 0.7)
    seg(p, EMBER, x + 1, 36.6, x + 2, 33.8, 0.7)
  }
  p.poly(GLOW, [25.8, 31.6, 28.2, 31.4, 28, 38.4, 25.6, 38.6])
  p.poly(EMBER, [27, 31.5, 28.2, 31.4, 28, 38.4, 26.8, 38.5])
  seg(p, Au, 29, 30.6, 42, 29, 0.6)
  p.rect(Au, 42.4, 31.4, 1.4, 1.4)
  hand(p, 42, 33.6)
}

const guard =
  (weapon: 'gun' | 'staff'): FoePainter =>
  (p) => {
    // The leg that is bent, then the hips.
    limb(p, K, [46, 42, 40.6, 56], 8.6, 7.6, 7, 6)
    limb(p, A, [41.4, 58, 45, 76], 8, 6.4, 6.6, 5)
    seg(p, Ah, 39.4, 59, 42.8, 74, 1.6, 1.2)
    seg(p, Ad, 43.6, 58, 47, 75, 1.4, 1)
    p.poly(P, [39.4, 64.4, 45.6, 63.6, 46, 65.6, 39.8, 66.4])
    p.rect(Ph, 44, 64.2, 1, 0.8)
    kite(p, Ah, Ad, [37, 56.6, 46.6, 53.4], 6.6, 0.45)
    boot(p, 38.6, 75.4, 49, 82.4, -1)
    mass(p, K, [45, 34, 62, 33, 63.6, 42, 60, 50, 48, 50, 44, 43])
    p.poly(Kh, [45.4, 34.6, 48, 34.4, 47, 48, 44.8, 43])

    mass(p, A, [44, 18, 52, 15.6, 61, 17.4, 63.4, 25, 61, 34, 50, 35.2, 42.4, 27])
    p.poly(Ah, [44.4, 18.4, 51, 16.2, 49.4, 25, 43.4, 26.6])
    p.poly(Ad, [58, 17, 61, 17.6, 63, 25, 60.6, 33.6, 56.6, 33.8, 58.4, 25])
    seg(p, E, 51, 16.2, 49.4, 25, 0.5)
    seg(p, E, 58, 17, 58.4, 25, 0.5)
    seg(p, P, 49.4, 19.6, 51.8, 33.4, 1.6, 1.4)
    seg(p, P, 49.6, 33.2, 62.6, 31.6, 1.4)
    p.rect(Ph, 50.4, 24, 1, 1)
    seg(p, Au, 44.8, 26.2, 50, 33.8, 0.7)
    p.poly(E, [49.6, 34.4, 66.4, 33.4, 66.6, 37.4, 50, 38.4])
    p.poly(Kh, [50, 34.8, 66, 33.8, 66, 35, 50, 36])
    p.rect(Au, 54.6, 35, 2, 1.8)
    mass(p, K, [64.4, 35, 69, 34.6, 68.6, 42, 64, 42.6])
    p.poly(Kh, [64.6, 35.2, 68.8, 34.8, 68.6, 36.4, 64.6, 36.8])

    // The leg that stands.
    mass(p, A, [50, 46, 59, 45, 63, 49, 62, 58, 55, 60.4, 49.6, 56])
    p.poly(Ah, [50.4, 46.4, 55, 45.6, 54, 56, 50, 55])
    p.poly(Ad, [59.6, 45.8, 62.6, 49, 61.6, 57.6, 58, 58.8])
    kite(p, Auh, Au, [57.4, 48, 60.6, 44.6], 1.6, 0.5)
    seg(p, Au, 57.6, 44.6, 60.6, 48.6, 0.8)
    p.poly(P, [51, 58.6, 61, 58, 60.4, 60.4, 55, 61])
    limb(p, A, [56, 60.4, 63, 85], 11, 8.4, 9.6, 7)
    seg(p, Ah, 53.2, 62, 59.8, 84, 2, 1.4)
    seg(p, Ad, 59.6, 61, 66, 84, 2.4, 1.6)
    kite(p, Ah, Ad, [52.6, 62.4, 60, 59], 4.6, 0.5)
    for (const [y, w] of [
      [70, 5.4],
      [77, 4.8],
    ] as const) {
      const x = 56 + (7 * (y - 60.4)) / 24.6
      const half = w / 2 + 0.4
      p.poly(P, [x - half, y, x + half, y - 0.6, x + half, y + 1.2, x - half, y + 1.8])
      p.rect(Ph, x + half - 1.6, y, 1, 0.8)
    }
    boot(p, 58.6, 84.4, 69.4, 96.4, 1)

    if (weapon === 'staff') staff(p)
    else rifle(p)

    mass(p, A, [50, 20, 57, 17.6, 63.6, 20, 65, 27, 60, 31.4, 51, 30, 49.6, 25])
    p.poly(Ah, [50.4, 20.4, 57, 18.2, 58, 23, 51, 26])
    p.poly(Ad, [61, 19.6, 63.6, 20.4, 64.6, 27, 60, 30.8, 59, 25])
    seg(p, E, 57, 18, 58, 23, 0.5)
    seg(p, E, 58, 23, 51, 26, 0.5)
    seg(p, Au, 51.6, 29.4, 61, 31.2, 0.8)
    p.poly(P, [63.6, 22.4, 64.8, 23.4, 65, 26.8, 63.6, 27.6])
    p.rect(Ph, 63.8, 24, 1, 1)
    if (weapon === 'staff') {
      limb(p, A, [58.4, 29.6, 56.6, 39.4], 5, 4.4, 3.6, 3.2)
      limb(p, Ad, [56.6, 39.4, 54.6, 46.4], 4.4, 4, 3.2, 2.8)
      p.poly(P, [55, 38, 58.2, 38.4, 58, 40, 54.8, 39.6])
      hand(p, 54.4, 47.4, 2.8)
      p.rect(Ah, 53.6, 46.4, 1, 0.8)
    } else {
      limb(p, A, [58.4, 29.6, 55.4, 35.4], 5, 4.4, 3.6, 3.2)
      limb(p, Ad, [55.4, 35.4, 48, 36.2], 4.4, 4, 3.2, 2.8)
      p.poly(P, [52.8, 34, 54.4, 33.8, 54.4, 37.8, 52.8, 38])
      hand(p, 47, 36.4)
    }

    // Mask and cap.
    p.poly(E, [46, 15.6, 53, 15.6, 53.6, 20.2, 45.6, 20])
    p.poly(K, [46.6, 16, 52.4, 16, 52.8, 19.6, 46.4, 19.4])
    mass(p, F, [44.4, 12, 53.2, 11.4, 53.4, 16, 49, 18.6, 45, 17])
    p.poly(Fs, [44.4, 12, 53.2, 11.4, 53.2, 13.6, 44.4, 13.8])
    p.poly(Fs, [51, 13, 53.4, 13, 53.4, 16, 49.6, 18.4])
    mass(p, N, [43, 8, 46, 4, 52, 3.4, 56, 6, 56.2, 10.6, 50, 11.6, 42.4, 11])
    p.poly(Nh, [44, 7.4, 46.4, 4.6, 52, 4, 54, 5.4, 48, 6.6])
    mass(p, N, [42, 10.4, 50.4, 10, 50, 12.6, 41, 13.6, 40.2, 12.4])
    p.poly(Nh, [42, 10.8, 50, 10.4, 50, 11.4, 41.4, 12])
    p.ell(Au, 46.6, 8.2, 1.6, 1.3)
    p.ell(N, 46.6, 8.6, 0.9, 0.7)
  }

export const fieldGuard = guard('gun')
export const securityGuard = guard('staff')
