// The hair of each of the four. What has many locks pauses between them.
import { lerp } from '../../core/math.ts'
import { type Builder, M4, rgb, V3 } from '../p3d/index.ts'
import type { CastPalette, Vec3 } from '../types.ts'
import { CHARS } from './chars.ts'
import { bangs, capGrid, lock } from './hair.ts'
import { hp } from './head.ts'
import { boxAt, ellAt } from './shapes.ts'

/**
 * The figure's own left comes first, as positive yaw and positive x both point there.
 */
const SIDES = [1, -1]

/** Points of the head by yaw, pitch and how far they are lifted off, and points around it in head radii. */
const places = ({ dim: { head: R } }: CastPalette) => ({
  // `on` follows the shape of the head, so it suits roots and strands that lie close; `at` ignores
  // that shape and suits hair that hangs free. Both scale with R, but the widths given to `lock`
  // don't.
  on: (yaw: number, pitch: number, lift = 1): Vec3 => hp(R, yaw, pitch, lift),
  at: (x: number, y: number, z: number): Vec3 => [x * R, y * R, z * R],
})

/** Angles around the back of the head, `step` apart. */
const behind = (count: number, step: number): number[] =>
  Array.from({ length: count }, (_, i) => Math.PI + (i - (count - 1) / 2) * step)

export function* zibekHair(b: Builder): Generator<void> {
  const palette = CHARS.zibek
  const { hair, hairMid, hairTip } = palette
  const { on, at } = places(palette)
  const R = palette.dim.head
  // The cap reaches down to pitch 0.5 in front and -0.85 behind. Of its rows 0 to 9, those with j
  // / 9 below 0.3 are darker, so 0, 1 and 2.
  capGrid(b, palette, { scale: 1.05, edge: [0.5, -0.85], shaded: 0.3 })
  yield
  // Each row is yaw, length, width and sweep. A length of 0.95 ends at pitch 0.3 - 0.35 * 0.95,
  // about -0.03, just above the middle of the painted eyes at -0.1. The yield* hands on the pause
  // after each strand.
  yield* bangs(b, palette, [
    [-0.78, 0.7, 0.04, -0.4],
    [-0.52, 0.85, 0.042, -0.2],
    [-0.24, 0.95, 0.04, 0.1],
    [0.04, 0.9, 0.04, 0.2],
    [0.3, 0.95, 0.042, 0.1],
    [0.56, 0.8, 0.04, 0.3],
    [0.8, 0.65, 0.038, 0.4],
  ])
  for (const s of SIDES) {
    const front = [
      on(s, 0.75, 1.02),
      on(1.12 * s, 0.1, 1.12),
      at(s, -0.8, 0.42),
      at(0.98 * s, -1.9, 0.38),
      at(0.9 * s, -2.9, 0.46),
    ]
    lock(b, front, 0.042, 0.014, hair, { tip: hairTip, taper: 1 })
    const behindEar = [on(1.35 * s, 0.6, 1.02), on(1.45 * s, -0.1, 1.1), at(1.05 * s, -0.9, 0.05), at(s, -1.8, -0.05)]
    lock(b, behindEar, 0.05, 0.016, hairMid, { tip: hairTip })
    yield
  }
  // Nine locks, 0.28 apart, reach 1.12 radians to either side of straight back. They end blunt, so
  // together they form an even lower edge.
  for (const yaw of behind(9, 0.28)) {
    const path = [on(yaw, 0.9), on(yaw, 0, 1.1), on(yaw, -0.7, 1.12), at(0.8 * Math.sin(yaw), -1.7, 0.95 * Math.cos(yaw))]
    lock(b, path, 0.06, 0.018, hair, { tip: hairMid, blunt: true })
    yield
  }

  // The loop on her left, the lock that hangs from it, and its beads.
  const middle = at(0.42, 1.43, -0.12)
  // Thirteen points for twelve steps: the last repeats the first, which closes the ring. It starts
  // at the bottom, 0.42 R below the middle, and lies almost in the y-z plane, with only 0.05 R of
  // lean in x.
  const loop = Array.from({ length: 13 }, (_, i): Vec3 => {
    const a = (i / 12) * 2 * Math.PI - Math.PI / 2
    return [middle[0] + 0.05 * R * Math.cos(a), middle[1] + 0.42 * R * Math.sin(a), middle[2] + 0.42 * R * Math.cos(a)]
  })
  // The flat side must look away from the middle of the ring. The default would turn it away from
  // the middle of the head and twist the band on its way round.
  lock(b, loop, 0.034, 0.02, hair, { blunt: true, out: ([, y, z]) => [0, y - middle[1], z - middle[2]] })
  const hanging = [at(0.38, 0.95, -0.35), at(0.75, 1.15, -0.75), at(1.05, 0.8, -0.95), at(1.15, 0.3, -0.85)]
  lock(b, hanging, 0.03, 0.012, hairMid, { tip: hairTip })
  ellAt(b, at(0.38, 0.98, 0.08), [0.032, 0.032, 0.032], [10, 8], rgb(0x2a62d0, 0.15))
  ellAt(b, at(0.33, 0.9, 0.3), [0.014, 0.014, 0.014], [8, 6], palette.gold)
}

/** The long hair on her back; it moves with the chest. */
export function* zibekHairBack(b: Builder): Generator<void> {
  const { hair, hairTip } = CHARS.zibek
  for (let i = -3; i <= 3; i++) {
    const x = i * 0.042
    // Bows the row backward: the middle lock lies at -0.12 and the outermost ones at -0.085. These
    // figures are plain model units, not head radii.
    const z = -0.085 - (1 - Math.abs(i) / 3) * 0.035
    const path: Vec3[] = [
      [0.8 * x, 0.31, z + 0.01],
      [x, 0.12, z - 0.012],
      [1.12 * x, -0.12, z - 0.004],
      [1.18 * x, -0.36, z + 0.005],
      [1.1 * x, -0.52, z + 0.02],
    ]
    // All locks face straight back. The path runs mostly downward, so this direction never lines
    // up with it and the flat side stays well defined.
    lock(b, path, 0.05, 0.016, hair, { tip: hairTip, out: () => [0, 0, -1], taper: 1.2 })
    yield
  }
}

export function* groraxHair(b: Builder): Generator<void> {
  const palette = CHARS.grorax
  const { hair, hairMid } = palette
  const { on, at } = places(palette)
  capGrid(b, palette, { scale: 1.06, edge: [0.5, -0.95], shaded: 0.35 })
  yield
  yield* bangs(b, palette, [
    [-0.72, 0.85, 0.04, -0.1],
    [-0.46, 1, 0.042, 0],
    [-0.2, 1, 0.04, 0.05],
    [0.06, 1, 0.042, 0],
    [0.32, 1, 0.04, 0.05],
    [0.58, 0.95, 0.042, 0.1],
    [0.82, 0.8, 0.036, 0.15],
  ])
  for (const s of SIDES) {
    const path = [
      on(1.02 * s, 0.6, 1.02),
      on(1.15 * s, 0, 1.1),
      at(0.98 * s, -0.9, 0.3),
      at(0.92 * s, -1.9, 0.32),
      at(0.86 * s, -2.6, 0.4),
    ]
    lock(b, path, 0.036, 0.012, hair, { tip: hairMid, taper: 1.2 })
    yield
  }
  // Eleven locks cover 1.5 radians to either side of straight back, nearly to the ears. Every
  // point is taken with `on`, so they hug the head down to pitch -0.95 and don't hang free.
  for (const yaw of behind(11, 0.3)) {
    const path = [on(yaw, 0.85), on(yaw, 0, 1.12), on(yaw, -0.6, 1.16), on(yaw, -0.95, 1.12)]
    lock(b, path, 0.05, 0.016, hair, { tip: hairMid, taper: 0.9 })
    yield
  }
}

export function* rageploHair(b: Builder): Generator<void> {
  const palette = CHARS.rageplo
  const { hair, hairMid, hairTip } = palette
  const { on, at } = places(palette)
  capGrid(b, palette, { scale: 1.05, edge: [0.5, -0.5], shaded: 0.25 })
  yield
  yield* bangs(b, palette, [
    [-0.8, 0.7, 0.04, -0.3],
    [-0.52, 0.85, 0.042, -0.25],
    [-0.26, 0.95, 0.04, -0.15],
    [0, 0.92, 0.04, 0.1],
    [0.28, 0.95, 0.042, 0.2],
    [0.55, 0.85, 0.04, 0.3],
    [0.8, 0.7, 0.036, 0.35],
  ])
  for (const s of SIDES) {
    const long = [on(s, 0.7, 1.02), on(1.12 * s, 0.05, 1.12), at(1.02 * s, -0.9, 0.42), at(s, -2, 0.42), at(0.92 * s, -3, 0.5)]
    lock(b, long, 0.04, 0.013, hair, { tip: hairTip, taper: 1.1 })
    lock(b, [on(1.4 * s, 0.55, 1.02), on(1.5 * s, -0.2, 1.1), at(s, -1, -0.1)], 0.05, 0.015, hairMid, { tip: hairTip })
    yield
    for (const tilt of [0.65, -0.65]) {
      // The bar is first tilted in its own plane and then turned to the side of the head. Two
      // opposite tilts at the same place make a cross.
      const turn = M4.mul(M4.rotY(0.75 * s), M4.rotZ(tilt))
      boxAt(b, at(0.74 * s, 0.58, 0.66), [0.07, 0.016, 0.012], rgb(0xd8303a, 0.2), turn)
    }
  }
  for (const yaw of behind(7, 0.32)) {
    lock(b, [on(yaw, 0.9), on(yaw, 0.1, 1.08), on(yaw, -0.45, 1.06)], 0.06, 0.016, hair, { tip: hairMid, blunt: true })
  }
  yield

  // The ponytail leaves the head upward, arcs over and falls.
  ellAt(b, at(0, 0.62, -0.92), [0.034, 0.03, 0.026], [8, 6], hairMid)
  // All points have x = 0, so the tail stays in the middle plane of the head.
  const tail = [
    at(0, 0.7, -0.95),
    at(0, 0.95, -1.25),
    at(0, 0.55, -1.6),
    at(0, -0.6, -1.7),
    at(0, -1.9, -1.55),
    at(0, -3.1, -1.4),
  ]
  // The swell works against the taper: halfway along, the width is 0.075 * 0.5 ** 0.85 * 1.3,
  // about 0.054, where the taper alone would leave 0.042.
  lock(b, tail, 0.075, 0.03, hair, { tip: hairTip, swell: 0.3, center: at(0, 0, -0.5) })
}

export function* pugrigreHair(b: Builder): Generator<void> {
  const palette = CHARS.pugrigre
  const R = palette.dim.head
  const { hair, hairMid, hairTip } = palette
  const { on, at } = places(palette)
  capGrid(b, palette, { scale: 1.06, edge: [0.55, -0.6], shaded: 0.3 })
  yield
  // Shorter path and stronger lift than in `bangs`. The sweep moves the tip sideways: yaw -0.7
  // with curl -0.6 ends at -0.91.
  for (const [yaw, len, w, curl] of [
    [-0.7, 0.6, 0.042, -0.6],
    [-0.4, 0.75, 0.045, -0.35],
    [-0.1, 0.8, 0.045, 0.2],
    [0.22, 0.78, 0.045, 0.45],
    [0.55, 0.65, 0.042, 0.6],
  ]) {
    const path = [
      on(0.4 * yaw, 1, 1.02),
      on(0.8 * yaw + 0.1 * curl, 0.55, 1.12),
      on(yaw + 0.35 * curl, lerp(0.4, 0.12, len), 1.09),
    ]
    lock(b, path, w, 0.014, hair, { tip: hairMid, taper: 1, rootW: 1.3 })
    yield
  }
  // Spikes all around, but none in front.
  for (let i = 0; i < 12; i++) {
    const yaw = (i / 12) * 2 * Math.PI + 0.3
    // Drops the steps within about 0.99 radians of the front. Of the twelve, 0, 1, 10 and 11 go,
    // and eight spikes remain.
    if (Math.cos(yaw) > 0.55) continue
    const pitch = 0.35 + 0.12 * (i % 3)
    const base = on(yaw, pitch, 1.03)
    // The tip goes 0.42 R straight out from the middle of the head, then sinks by 0.28 R so that
    // the spike droops.
    const tip = V3.add(V3.add(base, V3.mul(V3.norm(base), 0.42 * R)), [0, -0.28 * R, 0])
    lock(b, [on(yaw, pitch + 0.3), base, tip], 0.045, 0.015, hair, { tip: hairMid, taper: 1 })
    yield
  }
  for (const s of SIDES) {
    const burn = [on(1.15 * s, 0.5, 1.02), on(1.25 * s, -0.1, 1.1), on(1.2 * s, -0.45, 1.08)]
    lock(b, burn, 0.04, 0.012, hairMid, { tip: hairTip })
    yield
  }
  const cowlick = [on(0.2, 1.3), at(0.05, 1.25, -0.15), at(-0.1, 1.5, -0.35), at(-0.05, 1.42, -0.62)]
  lock(b, cowlick, 0.022, 0.01, hair, { tip: hairMid })
}
