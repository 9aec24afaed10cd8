// Horned beasts of the end times: the one that comes with doomsday, and the one that a hero turns into.
import { curve, gem, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const SIDES = [-1, 1] as const

/** White plates over a dark body with glowing veins. */
export const doomsday: FoePainter = (p, frame) => {
  const [W, Ws, Wd, D, Dd] = ['#e2e2ee', '#9c9cba', '#6a6a8a', '#231a3a', '#120c20'] as const
  const [Gv, Gh, E] = ['#a060ff', '#ecd8ff', '#ffe0ff'] as const
  const mirrored = (colour: string, points: readonly number[]): void => {
    for (const s of SIDES) {
      p.poly(
        colour,
        points.map((at, i) => (i % 2 || s < 0 ? at : 100 - at)),
      )
    }
  }

  mirrored(W, [40, 22, 31, 20, 23, 14, 17, 7, 15, 0, 22, 0, 27, 7, 35, 13, 44, 16])
  mirrored(Ws, [15, 0, 22, 0, 26, 6, 30, 10, 23, 8, 18, 5])
  shard(p, Ws, undefined, 22, 40, 26, -2.4, 6)
  shard(p, Ws, undefined, 78, 40, 26, -0.75, 6)
  shard(p, Wd, undefined, 30, 34, 22, -2, 5)
  shard(p, Wd, undefined, 70, 34, 22, -1.15, 5)

  p.poly(D, [30, 34, 50, 30, 70, 34, 84, 50, 76, 72, 62, 90, 38, 90, 24, 72, 16, 50])
  seg(p, Gv, 30, 50, 40, 72, 2)
  seg(p, Gv, 70, 50, 60, 72, 2)
  seg(p, Gv, 50, 66, 50, 88, 2)
  mirrored(Dd, [31, 86, 42, 86, 44, 97, 28, 97])
  mirrored(Ws, [30, 86, 42, 86, 43, 90, 29, 90])
  seg(p, D, 20, 58, 14, 80, 10, 8)
  seg(p, D, 80, 58, 86, 80, 10, 8)
  mirrored(W, [8, 78, 22, 78, 25, 90, 20, 86, 16, 96, 12, 87, 7, 94, 5, 86])
  mirrored(W, [26, 31, 38, 42, 30, 54, 12, 60, 7, 50, 14, 38])
  mirrored(Ws, [30, 54, 34, 52, 25, 60, 12, 65, 7, 56, 12, 60])

  p.poly(W, [36, 40, 64, 40, 63, 54, 50, 68, 37, 54])
  p.poly(Ws, [50, 40, 64, 40, 63, 54, 50, 68])
  gem(p, Gh, Gv, 50, 52, frame ? 6 : 5)
  p.poly(W, [42, 14, 58, 14, 66, 24, 59, 36, 41, 36, 34, 24])
  p.poly(Ws, [50, 14, 58, 14, 66, 24, 59, 36, 50, 36])
  p.poly(W, [47, 14, 50, 2, 53, 14])
  p.poly(Dd, [42, 30, 58, 30, 55, 38, 45, 38])
  for (const x of [44, 49, 54]) p.snap(W, x, 31, 2, 2.5)
  gem(p, E, Gv, 43, 23, 2.4)
  gem(p, E, Gv, 57, 23, 2.4)
}

/** A skull with six eyes between ram's horns, in fur and a red jacket. */
export const nightmare: FoePainter = (p, frame) => {
  const sw = frame ? 1.4 : 0
  const [Sk, Skd, Mz, Hn, Hh, Fu, Fd] = ['#dcd6d0', '#8e8884', '#3e383c', '#1c1a20', '#5a5664', '#eeeae6', '#b6aeb6'] as const
  const [Pt, Ey, Jk, Jd, Bd, Bh, Bn] = ['#8a5ad8', '#ffe040', '#c8242e', '#741218', '#2a2428', '#423a42', '#e6dccc'] as const

  p.poly(Fd, [38, 8, 62, 8, 70, 18, 72, 30, 70, 58 + sw, 60, 50, 50, 46, 40, 50, 30, 58 + sw, 28, 30, 30, 18])
  p.poly(Fu, [39, 8, 61, 8, 68, 18, 69, 30, 67, 54 + sw, 59, 48, 50, 44, 41, 48, 33, 54 + sw, 31, 30, 32, 18])
  for (const s of SIDES) {
    for (let i = 0; i < 5; i++) {
      const x = (d: number): number => 50 + s * (-20 + d + 2.4 * i) * -1
      const y = 52 + sw - 1.2 * i
      p.poly(Pt, [x(0), y, x(3), y, x(1.6), y + 8])
    }
  }

  seg(p, Bd, 43, 60, 37, 90, 9, 7)
  seg(p, Bd, 57, 60, 63, 90, 9, 7)
  for (const y of [68, 73, 78, 83]) {
    p.rect(Bn, 40.6 - 0.4 * (y - 68) - 4.2, y, 8.4, 1.5)
    p.rect(Bn, 59.4 + 0.4 * (y - 68) - 4.2, y, 8.4, 1.5)
  }
  p.poly(Hn, [31, 90, 43, 90, 46, 97, 27, 97])
  p.poly(Hn, [57, 90, 69, 90, 73, 97, 54, 97])
  p.poly(Bd, [30, 34, 70, 34, 74, 44, 62, 62, 38, 62, 26, 44])
  p.poly(Bh, [31, 35, 46, 35, 44, 60, 38.6, 60, 28, 44])

  for (const s of SIDES) {
    const x = (d: number): number => 50 + s * d
    p.poly(Jd, [x(26), 33, x(12), 34, x(12), 48, x(15), 66 + sw, x(20), 64, x(19), 46])
    p.poly(Jk, [x(25), 34, x(13), 35, x(13), 48, x(15.6), 63 + sw, x(19), 62, x(18), 45])
    seg(p, Jk, x(14), 62, x(13), 72 + sw, 1.6, 0.8)
    seg(p, Jk, x(17), 62, x(17), 70 + sw, 1.6, 0.8)
    seg(p, Fu, x(18), 36, x(25), 54, 7, 5.4)
    seg(p, Bd, x(25), 54, x(29), 76 + sw, 4.6, 3.6)
    for (const y of [60, 64, 68]) p.rect(Bn, x(27.2) - 3.4, y, 6.8, 1.3)
    for (let k = 0; k < 4; k++) seg(p, Hn, x(26.8 + 0.8 * k), 76 + sw, x(25.4 + 1.6 * k), 84 + sw, 1, 0.4)
    const horn = (
      [
        [5, 12],
        [11, 6],
        [19, 5],
        [26, 9],
        [27, 17],
        [23, 24],
        [18, 24],
        [15, 19],
        [19, 16],
      ] as const
    ).map(([d, y]) => [x(d), y] as const)
    curve(p, Hn, horn, 7, 3.2)
    for (const [hx, hy] of horn.slice(1, 7)) seg(p, Hh, hx - 1.6 * s, hy - 1.4, hx + 1.2 * s, hy + 1.2, 0.8)
  }

  p.ell(Fu, 50, 34, 14, 5)
  p.poly(Sk, [41, 10, 59, 10, 61, 18, 58, 28, 55, 36, 53, 44, 50, 47, 47, 44, 45, 36, 42, 28, 39, 18])
  p.poly(Skd, [50, 10, 59, 10, 61, 18, 58, 28, 55, 36, 53, 44, 50, 47])
  p.poly(Mz, [46, 36, 54, 36, 53, 43, 50, 47, 47, 43])
  p.poly(Hn, [48, 40, 52, 40, 50, 43])
  p.poly(Skd, [48, 12, 52, 12, 51, 30, 49, 30])
  for (const [x, y] of [
    [45, 19],
    [46, 24],
    [46, 30],
    [55, 19],
    [54, 24],
    [54, 30],
  ] as const) {
    p.ell(Hn, x, y, 2, 1.6)
    p.ell(Ey, x, y, 1.3, 1)
    p.snap('#ffffff', x - 0.4, y - 0.4, 0.6, 0.6)
  }
  p.poly(Fu, [40, 8, 50, 2, 60, 8, 58, 11, 42, 11])
  for (let i = 0; i < 4; i++) p.poly(Pt, [40.1 + 5 * i, 9, 43.1 + 5 * i, 9, 41.6 + 5 * i, 13])
  for (const x of [38, 62]) {
    p.ell('#d8b040', x, 32, 1.4, 2.4)
    p.poly('#d8b040', [x - 1.4, 34, x + 1.4, 34, x, 37])
  }
}
