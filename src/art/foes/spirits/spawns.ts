// The elemental spawns: a core between two wings, hovering.
import { leaf, ringBand, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints four foes that share one plan: wings or shards first, then a still core whose shapes
 * cover the inner ends of the largest ones. Three of them draw a wing once per entry of `SIDES`,
 * measuring x from the middle column so that the sides mirror each other; the ice one lists its
 * shards by hand. Frame 1 lifts the wing tips by 4 units, or turns the longest ice shards a little
 * outwards.
 */
const SIDES = [-1, 1] as const
const { PI } = Math

/** The angle on the right side, mirrored for the left one. */
const turned = (side: number, angle: number): number => (side > 0 ? angle : PI - angle)

export const fireSpawn: FoePainter = (p, frame) => {
  // Negative is up. Tips take the whole of `u`, parts nearer the body 0.4 to 0.8 of it and the
  // roots none, so the wing bends from its root. A new part should take a share that suits its
  // distance, or it will slide against its neighbours.
  const u = frame ? -4 : 0
  const dark = '#6a1a2c'
  const red = '#b8283a'
  const orange = '#ff9a40'
  const pink = '#ff62c8'
  for (const s of SIDES) {
    const x = (d: number): number => 50 + s * d
    leaf(p, dark, x(5), 52, x(40), 6 + u, 8, 4.4)
    leaf(p, red, x(6), 50, x(38), 8 + u, 5.4, 2)
    // Mirroring x alone would leave the shard pointing right on both sides. `turned` gives π + 0.5
    // on the left, which keeps the upward slant and flips the sideways one.
    shard(p, dark, red, x(30), 24 + 0.6 * u, 12, turned(s, -0.5), 3)
    shard(p, dark, undefined, x(22), 36 + 0.4 * u, 10, turned(s, -0.2), 2.6)
    leaf(p, orange, x(9), 44, x(37), 9 + u, 1.2, 0.2)
    leaf(p, pink, x(32), 14 + 0.8 * u, x(48), 4 + u, 2, 1)
    leaf(p, dark, x(6), 56, x(30), 20 + 0.6 * u, 5, 3)
    leaf(p, red, x(7), 54, x(29), 22 + 0.6 * u, 3, 1.2)
    leaf(p, orange, x(14), 30, x(22), 12 + 0.4 * u, 1.6, 1.6)
  }
  // The dark band is wider than the red one and runs 0.1π past it at both ends, which leaves a rim
  // all round.
  ringBand(p, dark, 50, 36, 10, 15, 5, 0.9 * PI, 2.1 * PI)
  ringBand(p, red, 50, 36, 9, 14, 2.6, PI, 2 * PI)
  ringBand(p, orange, 50, 36, 10, 15, 1, 1.15 * PI, 1.5 * PI)
  leaf(p, dark, 50, 56, 52, 92, 4, 4)
  leaf(p, red, 50, 58, 52, 90, 2, 1.4)
  p.ell(dark, 50, 53, 11, 11)
  p.ell('#9c0a14', 50, 53, 9, 9)
  p.ell('#ff5a40', 47, 50, 4, 4)
  p.ell('#ffd0a0', 46.4, 49.4, 1.6, 1.6)
  ringBand(p, orange, 50, 53, 11, 11, 1.6, 0.15 * PI, 0.95 * PI)
}

export const iceSpawn: FoePainter = (p, frame) => {
  // Added on the left and subtracted on the right, so both sides open outwards: -2.25 becomes
  // -2.29 and -0.62 becomes -0.58. At a length of 46 the tip moves by about 1.8 units.
  const spread = frame ? -0.04 : 0
  const dark = '#2244b8'
  const mid = '#5a92f0'
  const light = '#bcdcff'
  // Rows hold colour, gleam, root x and y, length, angle and width, and are painted in this order.
  // A dark row followed by a slightly shorter, narrower one at nearly the same angle makes a
  // rimmed shard, so such pairs must stay together.
  const shards = [
    [dark, mid, 46, 56, 46, -2.25 + spread, 5],
    [mid, light, 47, 54, 44, -2.2 + spread, 4],
    [dark, mid, 56, 54, 42, -0.62 - spread, 5],
    [mid, light, 55, 53, 40, -0.65 - spread, 4],
    [mid, light, 50, 54, 32, -1.62, 4.4],
    [dark, undefined, 53, 52, 26, -1.2, 3.6],
    [mid, light, 44, 52, 22, -1.9, 3.4],
    [mid, light, 58, 56, 28, -0.25, 3.4],
    [dark, mid, 44, 60, 30, 2.75, 4],
    [mid, light, 50, 62, 30, 1.68, 4],
    [dark, undefined, 54, 60, 18, 1.1, 3],
  ] as const
  for (const [colour, gleam, x, y, length, angle, w] of shards) shard(p, colour, gleam, x, y, length, angle, w)
  p.poly(dark, [50, 46, 58, 56, 50, 66, 42, 56])
  p.poly(mid, [50, 48, 56, 56, 50, 64, 44, 56])
  // Covers just the upper right quarter of the diamond, as its lit facet.
  p.poly(light, [50, 48, 56, 56, 50, 56])
  p.ell('#ffffff', 50, 56, 2, 2)
}

export const thunderSpawn: FoePainter = (p, frame) => {
  const u = frame ? -4 : 0
  const dark = '#3c2c9a'
  const mid = '#9278f0'
  const light = '#cfc2ff'
  const white = '#f4f0ff'
  for (const s of SIDES) {
    const x = (d: number): number => 50 + s * d
    leaf(p, dark, x(8), 44, x(42), 28 + u, 4, 2.6)
    leaf(p, mid, x(9), 43, x(40), 29 + u, 2.6, 1)
    leaf(p, light, x(12), 41, x(36), 31 + u, 1, 0.2)
    leaf(p, mid, x(8), 50, x(30), 54 + 0.4 * u, 3, 2)
    leaf(p, light, x(9), 49, x(28), 53 + 0.4 * u, 1.2, 0.4)
    // Here `s` mirrors the tilt round the vertical, with no need for `turned`. The upper pair
    // leans inwards, its tips nearly meeting above the core, while the lower pair leans outwards.
    shard(p, dark, mid, x(4), 42, 14, -PI / 2 - 0.35 * s, 2.6)
    shard(p, mid, light, x(4), 58, 13, PI / 2 - 0.7 * s, 2.4)
  }
  shard(p, mid, light, 50, 58, 16, PI / 2, 2.6)
  p.poly(dark, [50, 36, 60, 42, 60, 55, 50, 62, 40, 55, 40, 42])
  p.poly(mid, [50, 38, 58, 43, 58, 54, 50, 60, 42, 54, 42, 43])
  p.poly(light, [42, 46, 50, 38, 58, 46, 50, 48])
  ringBand(p, white, 50, 44, 3, 3.4, 1.4, 0, 2 * PI)
  // The stem starts at 47.4, the ring's middle at 44 plus its upright radius of 3.4, so the two
  // join.
  seg(p, white, 50, 47.4, 50, 56, 1.6)
  seg(p, white, 46, 52, 54, 52, 1.6)
}

export const windSpawn: FoePainter = (p, frame) => {
  const u = frame ? -4 : 0
  const dark = '#2a6040'
  const mid = '#6ab868'
  const light = '#b6ec96'
  const silver = '#d0d4d8'
  const shade = '#8e969c'
  for (const s of SIDES) {
    const x = (d: number): number => 50 + s * d
    leaf(p, dark, x(4), 60, x(38), 4 + u, 9, 4)
    leaf(p, mid, x(5), 58, x(37), 6 + u, 6.4, 2)
    leaf(p, dark, x(10), 50, x(30), 10 + 0.8 * u, 1, 1)
    leaf(p, light, x(7), 52, x(35), 9 + u, 1.6, 0.2)
    leaf(p, silver, x(5), 60, x(22), 30 + 0.4 * u, 3.6, 0.6)
    leaf(p, shade, x(5), 62, x(20), 36 + 0.4 * u, 2, 0.6)
  }
  // Three nested shapes, each inset in the one before, leave two rims; painted in another order,
  // the largest would hide the rest.
  p.poly(shade, [50, 40, 58, 46, 60, 58, 50, 90, 40, 58, 42, 46])
  p.poly(dark, [50, 43, 56.6, 48, 58, 58, 50, 86, 42, 58, 43.4, 48])
  p.poly(mid, [50, 46, 54.6, 50, 55.6, 58, 50, 80, 44.4, 58, 45.4, 50])
  p.poly('#40e8a8', [50, 50, 55, 58, 50, 66, 45, 58])
  p.poly('#d8fff0', [50, 52, 53, 55, 50, 58, 47, 55])
}
