// The singer with three masks, in a storm of crimson ribbons.
import { type Brush, bez, curve, ringBand, seg, star } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints one foe in layers, from the ring behind the head to the star on its brow. Two helpers
 * draw a side each and are called with `s` as -1 and 1, so one set of distances from the middle
 * column serves both sides. The painter turns the frame into the offset `sw` and hands it to them,
 * which moves ribbons and blades while gown, collar and masks stay still.
 */
const [D, V, Vh, Cr, Cd, Cp] = ['#1c141e', '#3a2a40', '#5e4a66', '#c81e40', '#7a1028', '#ff5a8a'] as const
const [Mk, Ms, St, Hl] = ['#f2eaee', '#b8a8b6', '#eaf6ff', '#ff4aa8'] as const

/** The ribbons that spread from one shoulder like a wing. */
function wing(p: Brush, s: number, sw: number): void {
  // Turns a distance from the middle into a grid x: 13 becomes 63 for `s` 1 and 37 for `s` -1.
  // Other values of `s` would also stretch the wing.
  const x = (d: number): number => 50 + s * d
  for (let k = 0; k < 7; k++) {
    const angle = -1.25 + 0.36 * k
    // The middle ribbon, `k` 3, is the longest at 30; the first and last are 22.2.
    const length = 30 - 2.6 * Math.abs(k - 3)
    // This gives a distance from the middle, not a grid x, so its result must still go through
    // `x`. The `at` of the next loop has done that already.
    const at = (r: number, a: number): [d: number, y: number] => [13 + r * Math.cos(a), 35 + r * Math.sin(a)]
    const [cd, cy] = at(0.62 * length, angle - 0.55)
    const [td, y] = at(length, angle)
    // The upper four tips rise and the lower three sink, so the wing opens in frame 1. Root and
    // control point stay, and the ribbon bends instead of shifting.
    const ty = y + (k < 4 ? -sw : sw)
    // One more point, 3.6 from the tip and turned 1.9 radians from the ribbon's direction, ends
    // the path in a small hook.
    const path = [
      ...bez(x(13), 35, x(cd), cy, x(td), ty, 8),
      [x(td + 3.6 * Math.cos(angle + 1.9)), ty + 3.6 * Math.sin(angle + 1.9)] as const,
    ]
    curve(p, k % 2 ? Cd : Cr, path, 3.6, 0.8)
    // Points 1 to 5 alone carry the gleam, which keeps it clear of the shoulder and the hook.
    curve(p, Cp, path.slice(1, 6), 0.7, 0.3)
  }
  for (let k = 0; k < 4; k++) {
    const angle = -0.9 + 0.45 * k
    const length = 36 - k
    const at = (r: number, a: number): [x: number, y: number] => [x(14 + r * Math.cos(a)), 34 + r * Math.sin(a)]
    const tip = at(length, angle)
    curve(p, Cp, bez(x(14), 34, ...at(0.6 * length, angle - 0.35), ...tip, 6), 0.5, 0.4)
    p.ell('#ffd0e0', ...tip, 0.9, 0.9)
  }
  seg(p, Cr, x(16), 54, x(29 + sw), 95, 2.2, 1.2)
  seg(p, Cp, x(17), 56, x(30 + sw), 91, 0.7, 0.4)
}

function armWithBlade(p: Brush, s: number, sw: number): void {
  const x = (d: number): number => 50 + s * d
  seg(p, D, x(11), 34, x(21), 50, 4, 3)
  seg(p, D, x(21), 50, x(26), 64 + sw, 3, 2)
  p.ell(Mk, x(26), 65 + sw, 2, 2.2)
  // The blade's heights are all relative to this one, which holds the same `sw` as the hand, so
  // the two move together.
  const y = 66 + sw
  p.poly(Ms, [x(29), y - 22, x(36), y - 12, x(37), y, x(33), y + 10, x(30.6), y + 14, x(33.6), y + 2, x(33), y - 10])
  p.poly(Mk, [x(29.4), y - 20, x(34.6), y - 12, x(35.4), y, x(32.4), y + 9, x(31.2), y + 12, x(33.8), y + 2, x(33.2), y - 10])
}

export const vebre: FoePainter = (p, frame) => {
  const sw = frame ? 1.4 : 0
  ringBand(p, Hl, 50, 15, 19, 15, 1.4, 0, 2 * Math.PI)
  wing(p, -1, sw)
  wing(p, 1, sw)

  p.poly(D, [36, 31, 64, 31, 76, 96, 24, 96])
  p.poly(V, [38, 32, 62, 32, 73, 95, 27, 95])
  p.poly(Vh, [40, 33, 47, 33, 39, 95, 30, 95])
  // The folds flare with the gown: the one at 44 ends at 39.2, the middle one falls straight, and
  // the one at 56 ends at 60.8.
  for (const x of [44, 50, 56]) seg(p, D, x, 42, x + 0.8 * (x - 50), 94, 0.8, 1.2)
  p.poly(Cr, [25, 89, 75, 89, 76, 96, 24, 96])
  for (let i = 0; i < 7; i++) p.poly(Cp, [29 + 6.6 * i, 89, 32.6 + 6.6 * i, 89, 30.8 + 6.6 * i, 86])
  armWithBlade(p, -1, sw)
  armWithBlade(p, 1, sw)

  for (let i = 0; i < 11; i++) {
    // Eleven points run from 0.05π to 0.95π, with `i` 5 upright at π/2. The head shapes painted
    // next cover the middle of the fan.
    const a = Math.PI * (0.05 + 0.09 * i)
    const base = 32 - 1.6 * Math.sin(a)
    p.poly(i % 2 ? Cr : Cp, [
      50 + 6 * Math.cos(a),
      base,
      50 + 14 * Math.cos(a),
      34 - 8.6 * Math.sin(a),
      50 + 7 * Math.cos(a + 0.1),
      base,
    ])
  }
  p.poly(D, [35, 32, 37, 18, 43, 7, 50, 0, 57, 7, 63, 18, 65, 32, 58, 35, 42, 35])
  p.poly(V, [37, 31, 39, 18, 44, 9, 50, 3, 56, 9, 61, 18, 63, 31, 57, 33, 43, 33])

  for (const s of [-1, 1]) {
    const x = 50 + 10.4 * s
    const turn = 0.45 * s
    p.ell(Ms, x, 22, 4.4, 6, turn)
    // Smaller and moved 0.4 towards the middle, so the darker ellipse beneath shows as a rim that
    // is wider on the outer side.
    p.ell(Mk, x - 0.4 * s, 22, 3.8, 5.4, turn)
    // Half of the eye line, turned by the same angle as the mask so that it stays square to it.
    const [dx, dy] = [2 * Math.cos(turn), 2 * Math.sin(turn)]
    seg(p, D, x - dx, 21 - dy, x + dx, 21 + dy, 0.8)
    p.snap(Cr, x - 0.8, 25, 1.6, 0.8)
  }
  p.ell(Ms, 50, 22, 6, 7.8)
  p.ell(Mk, 50, 22, 5.4, 7.2)
  p.poly(D, [45, 20, 49, 21.2, 49, 22, 45.4, 21])
  p.poly(D, [55, 20, 51, 21.2, 51, 22, 54.6, 21])
  p.snap(Cr, 48.6, 26, 2.8, 1)
  p.snap('#ff8aa8', 49.4, 26, 1.2, 0.5)
  p.ell(Hl, 50, 9, 5, 5)
  p.ell(St, 50, 9, 3, 3)
  star(p, St, 50, 9, 8, 1.3)
  star(p, '#ffffff', 50, 9, 3.6, 0.7)
}
