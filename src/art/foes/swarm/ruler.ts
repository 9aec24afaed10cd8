// The swarm's ruler, crowned with gold, its core alight.
import { bez, curve, gem, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

export const taizeth: FoePainter = (p, frame) => {
  const wy = frame ? -6 : 0
  const [N, Nh, Nd, Au, Auh] = ['#141c3a', '#2c3a68', '#080c1c', '#e0b040', '#fff0a0'] as const
  const [Aud, Wd] = ['#8a5c18', '#35598c'] as const
  const [T, Th, V, Wm, Wh] = ['#40e0d0', '#d0fff8', '#8a5aff', '#4a7ab8', '#a0d8ff'] as const

  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    // Glassy wings: a dark rim, two panes and the veins between them.
    p.poly(Nd, [
      50,
      40,
      x(16),
      27 + 0.3 * wy,
      x(32),
      11 + 0.8 * wy,
      x(44),
      4 + wy,
      x(49),
      11 + wy,
      x(50),
      22 + wy,
      x(38),
      38 + 0.5 * wy,
      x(22),
      46,
    ])
    p.poly(Wm, [
      50,
      40,
      x(17),
      28.6 + 0.3 * wy,
      x(32),
      13.4 + 0.8 * wy,
      x(42),
      8 + wy,
      x(46),
      12 + wy,
      x(46),
      21 + wy,
      x(36),
      36 + 0.5 * wy,
      x(22),
      43,
    ])
    p.poly(Wd, [50, 40, x(24), 32 + 0.4 * wy, x(46), 15 + wy, x(46), 21 + wy, x(36), 36 + 0.5 * wy, x(22), 43])
    seg(p, Wh, x(6), 40, x(40), 10 + wy, 1)
    seg(p, Wh, x(16), 38, x(44), 18 + wy, 0.8, 0.5)
    seg(p, Wh, x(25), 23.4 + 0.6 * wy, x(31), 28 + 0.6 * wy, 0.7)
    seg(p, Wh, x(33), 16 + 0.8 * wy, x(39), 21.6 + 0.8 * wy, 0.7)
    p.poly(Nd, [50, 48, x(26), 41 - 0.5 * wy, x(40), 40 - wy, x(46), 47 - wy, x(46), 56 - wy, x(34), 60 - 0.6 * wy, x(18), 58])
    p.poly(Wm, [
      50,
      48,
      x(26),
      43.4 - 0.5 * wy,
      x(38),
      43 - wy,
      x(42.6),
      47.6 - wy,
      x(42),
      54 - wy,
      x(32),
      57.4 - 0.6 * wy,
      x(18),
      55,
    ])
    p.poly(Wd, [x(8), 50, x(24), 51 - 0.4 * wy, x(42.4), 50 - wy, x(42), 54 - wy, x(32), 57.4 - 0.6 * wy, x(18), 55])
    seg(p, Wh, x(10), 49, x(39), 46.4 - wy, 0.9, 0.5)
    for (const k of [0, 1, 2]) {
      const [knee, y] = [x(30 + 3 * k), 62 + 8 * k]
      seg(p, Nd, x(12), 54 + 6 * k, knee, y, 4, 3)
      seg(p, Aud, knee, y, x(28 + 4 * k), 80 + 6 * k, 3, 1)
      seg(p, Au, knee, y, x(28 + 4 * k), 80 + 6 * k, 2, 0.6)
      p.ell(Auh, knee, y, 1.4, 1.4)
    }
  }

  p.ell(Nd, 50, 72, 16, 24)
  p.ell(N, 50, 70, 14, 22)
  p.ell(Nd, 57, 74, 8, 19)
  p.ell(N, 52, 71, 9, 20)
  p.ell(Nh, 45, 62, 5, 11)
  // Bands that lie around the body.
  for (const y of [60, 68, 76, 84]) {
    const half = 14 * Math.sqrt(1 - ((y - 70) / 23) ** 2)
    curve(p, Aud, bez(50 - half, y - 0.4, 50, y + 4.4, 50 + half, y - 0.4, 8), 2.4, 2.4)
    curve(p, Au, bez(50 - half, y - 1, 50, y + 3.6, 50 + half, y - 1, 8), 1.6, 1.4)
    curve(p, Auh, bez(50 - 0.8 * half, y - 0.2, 50 - 0.3 * half, y + 1.6, 50 - 0.1 * half, y + 1.4, 4), 0.7, 0.5)
  }
  p.ell(Nd, 50, 70, 9.4, 9.4)
  gem(p, Th, T, 50, 70, frame ? 5 : 4)
  p.poly(Nd, [44, 90, 56, 90, 50, 100])
  p.poly(V, [46, 90, 54, 90, 50, 99])
  p.ell(Nd, 50, 42, 16, 12)
  p.ell(N, 50, 41, 14, 10)
  p.ell(Nh, 45, 38, 5, 4)
  gem(p, Th, T, 50, 43, 2.6)

  p.ell(Nd, 50, 26, 11, 10)
  p.ell(N, 50, 25, 10, 9)
  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    p.poly(Au, [x(3), 18, x(12), 2, x(9), 18])
    p.poly(Auh, [x(4), 18, x(11), 5, x(8), 17])
    p.poly(Au, [x(8), 20, x(22), 10, x(13), 24])
  }
  p.poly(Au, [47, 18, 50, 6, 53, 18])
  gem(p, Th, V, 45, 25, 2.4)
  gem(p, Th, V, 55, 25, 2.4)
  p.poly(Nd, [44, 31, 50, 37, 56, 31, 50, 39])
}
