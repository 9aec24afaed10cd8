// What burns without light: the shadow that walks, its hound, and the mask that leads them.
import { type Brush, foot, gem, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const [A, Ah, Ad] = ['#18151c', '#36303e', '#0a080c'] as const

/** A limb of shadow with the fire's light along it. */
function limb(p: Brush, x0: number, y0: number, x1: number, y1: number, w0: number, w1: number): void {
  seg(p, A, x0, y0, x1, y1, w0, w1)
  seg(p, Ah, x0 - 0.26 * w0, y0, x1 - 0.26 * w1, y1, 0.24 * w0, 0.2 * w1)
}

/** Flames that stand out of the dark. */
function flame(
  p: Brush,
  colour: string,
  gleam: string | undefined,
  x: number,
  y: number,
  length: number,
  angle: number,
  w: number,
): void {
  shard(p, '#6a1a10', undefined, x, y, length + 1.6, angle, w + 1)
  shard(p, colour, gleam, x, y, length, angle, w)
}

export const ethereal: FoePainter = (p) => {
  const [O, Oh] = ['#ff5a2a', '#ffc080'] as const
  limb(p, 42, 62, 36, 80, 9, 7)
  limb(p, 36, 80, 38, 93, 7, 5)
  foot(p, Ad, 37, 96, 10, -1)
  limb(p, 58, 62, 64, 80, 9, 7)
  limb(p, 64, 80, 62, 93, 7, 5)
  foot(p, Ad, 63, 96, 10, 1)
  flame(p, O, Oh, 42, 38, 18, -2, 4)
  flame(p, O, Oh, 52, 36, 22, -1.6, 5)
  flame(p, '#9a2a10', O, 60, 38, 14, -1.1, 4)

  p.poly(A, [34, 38, 66, 36, 70, 47, 69, 56, 58, 66, 42, 66, 31, 56, 30, 47])
  p.poly(Ah, [36, 39, 52, 37, 48, 45, 40, 52, 36, 50])
  seg(p, Ah, 39, 58, 47, 61, 1.4, 0.6)
  seg(p, Ah, 61, 58, 55, 61, 1, 0.6)
  // It cracks, and the fire shows.
  seg(p, '#9a2a10', 46, 46, 54, 60, 3)
  seg(p, O, 46, 46, 54, 60, 1.6)
  seg(p, O, 54, 52, 60, 56, 1.2)
  seg(p, Oh, 48, 49.4, 52, 56.6, 0.8)
  limb(p, 34, 42, 22, 60, 8, 6)
  limb(p, 22, 60, 20, 78, 6, 4)
  seg(p, O, 24, 60, 21, 70, 1, 0.6)
  limb(p, 66, 42, 78, 58, 8, 6)
  limb(p, 78, 58, 82, 76, 6, 4)
  seg(p, O, 77, 56, 80.6, 68, 1, 0.6)
  for (const [x, y] of [
    [20, 78],
    [82, 76],
  ] as const) {
    p.poly(Ad, [
      x - 3,
      y,
      x + 3,
      y,
      x + 4,
      y + 5,
      x + 2.4,
      y + 8,
      x + 0.6,
      y + 5.6,
      x - 1,
      y + 8,
      x - 2,
      y + 5,
      x - 4,
      y + 7,
      x - 4,
      y + 2,
    ])
  }

  p.ell(Ad, 50, 35, 11, 9.6)
  p.ell(A, 50, 34, 10, 9)
  p.ell(Ah, 47, 30, 5.4, 3)
  p.snap('#9a2a10', 42, 33, 16, 4)
  p.snap(O, 43, 34, 14, 2.2)
  p.snap(Oh, 47, 34, 6, 1)
}

export const laikly: FoePainter = (p) => {
  const [O, Oh] = ['#ff7a3a', '#ffd0a0'] as const
  for (const [x0, y0, x1, y1, x2, y2, fx, w, toe] of [
    [72, 58, 78, 76, 74, 92, 74, 10, 1],
    [64, 60, 62, 78, 64, 92, 64, 9, 1],
    [32, 58, 26, 76, 28, 92, 27, 10, -1],
    [40, 60, 40, 78, 38, 92, 38, 9, -1],
  ] as const) {
    limb(p, x0, y0, x1, y1, 7, 6)
    limb(p, x1, y1, x2, y2, 6, 5)
    foot(p, Ad, fx, 95, w, toe)
  }
  flame(p, O, Oh, 40, 42, 14, -1.9, 3.5)
  flame(p, O, Oh, 52, 40, 18, -1.6, 4)
  flame(p, O, Oh, 64, 41, 14, -1.3, 3.5)
  flame(p, O, undefined, 74, 44, 10, -1, 3)
  p.poly(A, [24, 50, 36, 40, 50, 39, 64, 38, 82, 46, 84, 58, 76, 64, 64, 60, 50, 63, 38, 64, 27, 60])
  p.poly(Ah, [36, 41, 50, 40, 64, 39, 80, 46, 64, 43, 48, 43.4, 38, 46])
  seg(p, Ah, 70, 50, 74, 60, 1.6, 0.6)
  seg(p, Ah, 34, 48, 37, 60, 1.6, 0.6)
  seg(p, '#9a2a10', 43, 50, 59, 54.4, 3)
  seg(p, O, 44, 50, 58, 54, 1.4)
  seg(p, O, 50, 52, 54, 58, 1, 0.5)
  limb(p, 82, 50, 94, 40, 5, 2)
  shard(p, O, Oh, 93, 41, 5, -0.7, 1.4)

  // The head hangs low, its jaw open.
  p.poly(A, [14, 40, 26, 40, 32, 50, 28, 58, 20, 56, 8, 55, 6, 52, 9, 47])
  p.poly(Ah, [14, 41, 25, 41, 26, 44, 15, 47])
  p.poly('#9a2a10', [8, 54.6, 20, 55, 18, 58, 10, 57])
  p.poly(Ad, [7, 56.6, 12, 58, 20, 57, 22, 54, 24, 57, 20, 60, 10, 60])
  for (const x of [9, 12, 15]) p.poly(Oh, [x, 54.6, x + 1.8, 54.8, x + 0.9, 57.2])
  p.poly(Ad, [16, 41, 18, 31, 22, 41])
  p.poly(A, [21, 41, 25, 33, 27, 42])
  p.snap('#9a2a10', 9, 46, 11, 4)
  p.snap(O, 10, 47, 9, 2)
  p.snap(Oh, 12, 47, 3, 1)
}

export const mimic: FoePainter = (p, frame) => {
  const sw = frame ? 2 : 0
  const [V, Vh, Vd, Mk, Ms] = ['#1c1230', '#3a2858', '#0c0816', '#efe8e4', '#b8aeb0'] as const
  const [O, Oh] = ['#ff7a3a', '#ffd0a0'] as const
  const sleeve = (x0: number, y0: number, x1: number, y1: number, x2: number, y2: number): void => {
    seg(p, Vd, x0, y0, x1, y1, 9, 7)
    seg(p, Vd, x1, y1, x2, y2, 7, 6.4)
    seg(p, V, x0, y0, x1, y1, 7, 5)
    seg(p, V, x1, y1, x2, y2, 5, 4.4)
    seg(p, Vh, x0 - 1.4, y0 - 0.6, x1 - 1.4, y1 - 0.6, 2, 1.4)
    seg(p, Vh, x1 - 1.4, y1, x2 - 1, y2, 1.4, 1)
  }
  for (let i = 0; i < 7; i++) {
    const a = -Math.PI / 2 + (i - 3) * 0.42
    shard(p, i % 2 ? O : '#ff5a2a', Oh, 50 + 10 * Math.cos(a), 20 + 10 * Math.sin(a), i % 2 ? 20 : 14, a, 3)
  }
  p.poly(Vd, [36, 18, 64, 18, 80 + sw, 96, 20 - sw, 96])
  p.poly(V, [38, 20, 62, 20, 76 + sw, 94, 24 - sw, 94])
  p.poly(Vh, [40, 22, 50, 22, 42, 94, 28 - sw, 94])
  seg(p, Vd, 50, 40, 50, 92, 2)
  seg(p, Vd, 58, 44, 64, 92, 1.6)
  seg(p, Vd, 42, 44, 36, 92, 1.6)

  // Embers along the hem.
  for (let i = 0; i < 9; i++) {
    const x = 26 - sw + ((48 + 2 * sw) * i) / 8
    p.snap(i % 2 ? '#ff5a2a' : O, x, 90 - 3 * (i % 3), 1, 1 + (i % 2))
  }
  sleeve(40, 36, 24, 56, 18, 70 - sw)
  p.poly(Mk, [16, 68 - sw, 20, 68 - sw, 22, 73 - sw, 20, 78 - sw, 15, 78 - sw, 14, 73 - sw])
  p.poly(Ms, [14, 76 - sw, 16, 82 - sw, 18, 76 - sw])
  sleeve(60, 36, 76, 54, 84, 66 + sw)
  p.poly(Mk, [82, 64 + sw, 86, 64 + sw, 88, 69 + sw, 87, 74 + sw, 82, 74 + sw, 80, 69 + sw])
  p.poly(Ms, [84, 72 + sw, 86, 78 + sw, 88, 72 + sw])
  gem(p, Oh, O, 50, 48, 4)
  seg(p, O, 50, 52, 46, 62, 1.4)
  seg(p, O, 50, 52, 54, 64, 1.4)

  p.ell(Vd, 50, 20, 11, 12)
  p.ell(V, 50, 21, 9.5, 10.5)
  p.ell(Mk, 50, 22, 6.5, 8)
  p.ell(Ms, 53, 23, 3, 6.5)
  seg(p, '#3a3040', 48, 15, 51, 28, 0.9)
  p.snap('#1a1420', 46, 21, 2.5, 1)
  p.snap('#1a1420', 52, 21, 2.5, 1)
}
