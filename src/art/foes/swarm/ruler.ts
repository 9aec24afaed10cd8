// The swarm's ruler, crowned with gold, its core alight.
import { gem, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints one foe from back to front: wings and legs, then body, chest and head, with the crown and
 * eyes last. Both side loops measure x from the middle column, so one set of numbers serves left
 * and right. The frame moves the wings and swells the core, while the rest stays still.
 */
export const taizeth: FoePainter = (p, frame) => {
  const wy = frame ? -6 : 0
  const [N, Nh, Nd, Au, Auh] = ['#141c3a', '#2c3a68', '#080c1c', '#e0b040', '#fff0a0'] as const
  const [T, Th, V, Wm, Wh] = ['#40e0d0', '#d0fff8', '#8a5aff', '#4a7ab8', '#a0d8ff'] as const

  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    p.poly(Nd, [50, 40, x(44), 4 + wy, x(50), 22 + wy, x(22), 46])
    p.poly(Wm, [50, 40, x(42), 8 + wy, x(46), 21 + wy, x(22), 43])
    seg(p, Wh, x(6), 40, x(40), 10 + wy, 1)
    // The lower wings subtract `wy`, so in frame 1 they sink by 6 while the upper ones rise by 6.
    p.poly(Nd, [50, 48, x(40), 40 - wy, x(46), 56 - wy, x(18), 58])
    p.poly(Wm, [50, 48, x(38), 43 - wy, x(42), 54 - wy, x(18), 55])
    for (const k of [0, 1, 2]) {
      seg(p, Nd, x(12), 54 + 6 * k, x(30 + 3 * k), 62 + 8 * k, 3)
      // Starts at the very point where the dark section ends, which is the knee; for `k` 2 on the
      // right that is (86, 78), and the leg ends at (86, 92).
      seg(p, Au, x(30 + 3 * k), 62 + 8 * k, x(28 + 4 * k), 80 + 6 * k, 2)
    }
  }

  p.ell(Nd, 50, 72, 16, 24)
  p.ell(N, 50, 70, 14, 22)
  p.ell(Nh, 45, 62, 5, 11)
  for (const y of [60, 68, 76, 84]) seg(p, Au, 37, y, 63, y, 1.4)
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
