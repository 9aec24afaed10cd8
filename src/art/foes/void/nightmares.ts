// Horned beasts of the end times: the one that comes with doomsday, and the one that a hero turns into.
import { bez, curve, gem, mass, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const SIDES = [-1, 1] as const
const { PI } = Math

/** White plates over a dark body with glowing veins. */
export const doomsday: FoePainter = (p, frame) => {
  const [W, Ws, Wd, D, Dd] = ['#e2e2ee', '#9c9cba', '#6a6a8a', '#231a3a', '#120c20'] as const
  const [Gv, Gh, E, Dh] = ['#a060ff', '#ecd8ff', '#ffe0ff', '#3c2e60'] as const
  /** The same on both sides; points are those of the left one. */
  const twice = (draw: (at: (...points: number[]) => number[]) => void): void => {
    for (const s of SIDES) draw((...points) => points.map((at, i) => (i % 2 || s < 0 ? at : 100 - at)))
  }

  twice((at) => {
    const horn = at(40, 22, 32, 21, 25, 17, 19.5, 10, 17, 1.6, 23.6, 7.4, 30, 11.4, 37, 14, 44, 16)
    mass(p, Dd, W, horn)
    p.poly(Ws, at(36, 21.6, 30, 20, 25, 17, 19.5, 10, 17, 1.6, 22, 9.4, 28, 15))
    for (const [x0, y0, x1, y1] of [
      [20.4, 10.4, 23, 7.4],
      [24.4, 15.4, 28.4, 10.8],
      [30, 19.4, 33.4, 13],
    ] as const) {
      const [ax, ay, bx, by] = at(x0, y0, x1, y1) as [number, number, number, number]
      seg(p, Wd, ax, ay, bx, by, 0.9)
    }
  })
  for (const [colour, edge, x, y, length, angle, w] of [
    [Ws, Wd, 22, 40, 26, -2.4, 6],
    [Ws, Wd, 78, 40, 26, -0.75, 6],
    [Wd, D, 30, 34, 22, -2, 5],
    [Wd, D, 70, 34, 22, -1.15, 5],
  ] as const) {
    shard(p, Dd, undefined, x, y, length + 1.4, angle, w + 0.8)
    shard(p, colour, edge, x, y, length, angle, w)
  }

  // The body: ribs in the dark, and veins that glow through.
  p.poly(D, [30, 34, 50, 30, 70, 34, 84, 50, 76, 72, 62, 90, 38, 90, 24, 72, 16, 50])
  p.poly(Dd, [70, 34, 84, 50, 76, 72, 62, 90, 52, 90, 66, 74, 73, 54])
  p.poly(Dh, [17, 51, 24, 56, 30, 70, 40, 88, 38, 89, 25, 72])
  for (const [y, x] of [
    [71, 13],
    [77, 11],
    [83, 9],
  ] as const) {
    curve(p, Dd, bez(50 - x, y - 3, 50, y + 3, 50 + x, y - 3, 8), 1.4, 1.4)
  }
  for (const [x0, y0, x1, y1, w] of [
    [36, 62, 29, 70, 1.1],
    [64, 62, 71, 70, 1.1],
    [50, 74, 43, 80, 1.1],
    [50, 78, 57, 84, 1.1],
    [30, 50, 40, 72, 2],
    [70, 50, 60, 72, 2],
    [50, 66, 50, 88, 2],
  ] as const) {
    seg(p, Gv, x0, y0, x1, y1, w, 0.6 * w)
    if (w > 1.5) seg(p, Gh, x0, y0, x0 + 0.7 * (x1 - x0), y0 + 0.7 * (y1 - y0), 0.7, 0.3)
  }
  twice((at) => {
    p.poly(Dd, at(31, 86, 42, 86, 44, 97, 28, 97))
    mass(p, Dd, Ws, at(30, 86, 42, 86, 43, 90, 39, 92.4, 36, 90.4, 33, 92.4, 29, 90))
    p.poly(W, at(31, 86.6, 36, 86.6, 34.6, 90, 30, 89.6))
  })

  // Arms that reach the ground.
  seg(p, Dd, 20, 58, 14, 80, 11.4, 9.4)
  seg(p, Dd, 80, 58, 86, 80, 11.4, 9.4)
  seg(p, D, 20, 58, 14, 80, 10, 8)
  seg(p, D, 80, 58, 86, 80, 10, 8)
  seg(p, Dh, 17, 60, 11.4, 78, 2.4, 1.6)
  seg(p, Gv, 21, 64, 17.6, 77, 1, 0.6)
  seg(p, Gv, 79, 64, 82.4, 77, 1, 0.6)
  twice((at) => {
    mass(p, Dd, W, at(9, 78, 21, 78, 24, 84, 25, 90, 20.6, 87, 16, 96, 12.4, 87.6, 7, 94, 5, 85))
    p.poly(Ws, at(18, 78.4, 21, 78.4, 24, 84, 25, 90, 20.6, 87, 16, 96, 16.4, 86))
    const [x0, y0, x1, y1, x2, y2] = at(12, 83, 10, 90, 20.4, 81) as [number, number, number, number, number, number]
    seg(p, Wd, x0, y0, x1, y1, 0.9, 0.4)
    seg(p, Wd, x2, y2, x2, y2 + 5, 0.9, 0.4)
  })
  twice((at) => {
    mass(p, Dd, Ws, at(34, 52, 24, 56.4, 12, 65, 7, 56, 10, 52))
    mass(p, Dd, W, at(26, 31, 34, 35, 38, 45, 29, 53, 12, 59, 7, 50, 14, 38))
    p.poly(Ws, at(7.4, 50, 18, 48, 30, 46, 38, 45, 29, 53, 12, 59))
    p.poly('#ffffff', at(26, 31.4, 30, 33.4, 22, 38, 12, 45, 14.4, 38.4))
    p.poly(Wd, at(9, 54, 19, 51.6, 31, 50.4, 29, 53, 12, 59))
  })

  // The chest plate and its stone.
  mass(p, Dd, W, [36, 40, 64, 40, 63, 54, 50, 68, 37, 54])
  p.poly(Ws, [50, 40, 64, 40, 63, 54, 50, 68])
  p.poly('#ffffff', [37, 40.8, 48, 40.8, 39, 47])
  p.poly(Wd, [60, 44, 63.6, 42, 63, 54, 50, 68, 50, 65])
  p.ell(Dd, 50, 52, 11.2, 11.2)
  gem(p, Gh, Gv, 50, 52, frame ? 6 : 5)
  p.snap('#ffffff', 47.4, 49, 1.6, 1.6)

  // The head leans out over it.
  mass(p, Dd, W, [42, 14, 58, 14, 66, 24, 63, 31, 59, 36, 41, 36, 37, 31, 34, 24])
  p.poly(Ws, [50, 14, 58, 14, 66, 24, 63, 31, 59, 36, 50, 36])
  p.poly('#ffffff', [42.4, 14.6, 48, 14.6, 44, 18, 36, 23.4])
  mass(p, Dd, W, [46.4, 16, 50, 2, 53.6, 16, 50, 20])
  p.poly(Ws, [50, 2, 53.6, 16, 50, 20])
  p.poly(Dd, [42, 30, 58, 30, 55, 38, 45, 38])
  for (const x of [44, 49, 54]) p.snap(W, x, 31, 2, 2.5)
  for (const s of SIDES) {
    const x = (d: number): number => 50 + s * d
    gem(p, E, Gv, x(7), 23, 2.4)
    // A heavy brow over the eye.
    p.poly(Dd, [x(1.6), 23.4, x(3), 20.4, x(13.6), 16.4, x(14), 18.6, x(4), 22.4])
    p.poly(s < 0 ? W : Ws, [x(2), 20.4, x(12), 15.6, x(13.4), 17, x(3.4), 21.4])
  }
}

/** A skull with six eyes between ram's horns, in fur and a red jacket. */
export const nightmare: FoePainter = (p, frame) => {
  const sw = frame ? 1.4 : 0
  const [Sk, Skd, Mz, Hn, Hh, Fu, Fd] = ['#dcd6d0', '#8e8884', '#3e383c', '#1c1a20', '#5a5664', '#eeeae6', '#b6aeb6'] as const
  const [Pt, Ey, Jk, Jd, Bd, Bh, Bn] = ['#8a5ad8', '#ffe040', '#c8242e', '#741218', '#2a2428', '#423a42', '#e6dccc'] as const

  p.poly(Fd, [38, 8, 62, 8, 70, 18, 72, 30, 70, 58 + sw, 60, 50, 50, 46, 40, 50, 30, 58 + sw, 28, 30, 30, 18])
  p.poly(Fu, [39, 8, 61, 8, 68, 18, 69, 30, 67, 54 + sw, 59, 48, 50, 44, 41, 48, 33, 54 + sw, 31, 30, 32, 18])
  // Locks of the fur, falling outward.
  for (const s of SIDES) {
    for (const [d, y] of [
      [17, 26],
      [19, 32],
      [16, 37],
      [18, 43],
      [14, 46],
    ] as const) {
      shard(p, Fd, undefined, 50 + s * d, y, 6, PI / 2 - 0.35 * s, 1.2)
    }
  }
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

  p.ell(Fd, 50, 35, 14, 5)
  p.ell(Fu, 50, 34, 14, 5)
  mass(p, Hn, Sk, [41, 10, 59, 10, 61, 18, 58, 28, 55, 36, 53, 44, 50, 47, 47, 44, 45, 36, 42, 28, 39, 18])
  p.poly('#ffffff', [41.6, 10.6, 47, 10.6, 43, 17, 42, 26, 39.6, 18])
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
  p.poly(Fu, [40, 8, 45, 4, 50, 2, 55, 4, 60, 8, 58, 11, 42, 11])
  for (let i = 0; i < 4; i++) p.poly(Pt, [40.1 + 5 * i, 9, 43.1 + 5 * i, 9, 41.6 + 5 * i, 13])
  for (const x of [38, 62]) {
    p.ell('#d8b040', x, 32, 1.4, 2.4)
    p.poly('#d8b040', [x - 1.4, 34, x + 1.4, 34, x, 37])
  }
}
