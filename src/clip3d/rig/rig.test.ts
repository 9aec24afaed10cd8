/*
 * Checks the rig by numbers worked out beforehand: single chains of two bones, whole poses, lofted
 * skins and recorded movements. The pose tests share one set of body measures and compare the
 * points that `solve` returns with its matrices, so the two cannot drift apart. The movement tests
 * write their own keys in the two-digit form that `motion` reads, so a change of that form must be
 * made on both sides.
 */
import { expect, test } from 'vitest'
import { DIGITS } from '../kit.ts'
import { Builder, M4, V3 } from '../p3d/index.ts'
import type { RigDims, Vec3 } from '../types.ts'
import { applyMotion, ik, loft, motion, ring, solve } from './index.ts'

const DIMS: RigDims = {
  chestY: 0.1,
  neckY: 0.24,
  headY: 0.12,
  shX: 0.14,
  shY: 0.17,
  upper: 0.23,
  fore: 0.21,
  hipX: 0.08,
  hipY: -0.04,
  thigh: 0.4,
  shin: 0.39,
}
const close = (found: Vec3, wanted: Vec3) => {
  for (const [i, value] of wanted.entries()) expect(found[i]).toBeCloseTo(value, 5)
}

// Both bones are 1 long. At a distance of 1 the middle lies 0.5 along the line and sqrt(0.75) =
// 0.866 off it. A target 9 away is cut to a reach of 1.998, and one on the root is pushed out to
// 0.002.
test.each<[string, Vec3, Vec3, Vec3, Vec3]>([
  ['bends toward its pole', [0, -1, 0], [0, 0, 1], [0, -0.5, 0.8660254], [0, -1, 0]],
  ['stops short of what is too far', [9, 0, 0], [0, 1, 0], [0.999, 0.0447102, 0], [1.998, 0, 0]],
  ['folds downward onto its own root', [0, 0, 0], [0, 0, 1], [0, -0.001, 0.9999995], [0, -0.002, 0]],
  ['finds a way of its own when the pole lies on the line', [1, 0, 0], [1, 0, 0], [0.5, 0.8660254, 0], [1, 0, 0]],
])('a chain %s', (_, target, pole, mid, end) => {
  const found = ik([0, 0, 0], target, 1, 1, pole)
  close(found.mid, mid)
  close(found.end, end)
})

test('an empty pose stands upright and looks ahead, its left at +x', () => {
  const { pelvis, head, handL, pts } = solve({}, DIMS)
  close(M4.point(pelvis, [0, 0, 0]), [0, 1, 0])
  close(M4.dir(head, [0, 0, 1]), [0, 0, 1])
  expect(pts.shoulderL[0]).toBeGreaterThan(0)
  expect(pts.kneeR[0]).toBeLessThan(0)
  expect(pts.kneeL[2]).toBeGreaterThan(pts.hipL[2])
  expect(pts.elbowL[2]).toBeLessThan((pts.shoulderL[2] + pts.wristL[2]) / 2)
  // A limb hangs along -y of its matrix.
  close(M4.point(handL, [0, 0, 0]), pts.wristL)
  close(M4.point(solve({}, DIMS).upperL, [0, -DIMS.upper, 0]), pts.elbowL)
})

// The right foot is asked to go to -3 and its target is raised to 0.07. The hip is at 0.96 and the
// leg reaches 0.788 at most, so the ankle ends well above that.
test('hands reach points of the world before those of the chest, and feet stay on the ground', () => {
  const { pts } = solve({ hL: [9, 9, 9], hLw: [0.3, 1.1, 0.2], fRw: [-0.1, -3, 0], fLw: [0.1, 0.3, 0.1] }, DIMS)
  close(pts.wristL, [0.3, 1.1, 0.2])
  close(pts.ankleL, [0.1, 0.3, 0.1])
  expect(pts.ankleR[1]).toBeGreaterThan(0.07)
})

test('a skin has no walls between rings of one height, but its caps', () => {
  const rings = [ring(0, 1, 1, 0, 0xff0000), ring(1, 2, 1, 0, 0x00ff00), ring(1, 1, 1, 0, 0x0000ff)]
  // Three rings leave one wall, since the upper two share a height: 6 sides of two triangles, 36
  // corners. Each cap adds 6 triangles.
  expect(loft(new Builder(), rings, 6).count).toBe(6 * 6)
  expect(loft(new Builder(), rings, 6, { capBottom: true, capTop: true }).count).toBe(6 * 6 + 2 * 6 * 3)
})

/**
 * Takes whole numbers from 0 to 3843. A value of 0 is stored as 1922, which is 31 * 62 + 0.
 */
const digits = (value: number): string => DIGITS[Math.floor(value / 62)] + DIGITS[value % 62]
/** Keys of one channel: [frame of 1/30 s, value]. */
const track = (...keys: [frame: number, value: number][]): string =>
  keys.map(([frame, value]) => digits(frame) + digits(value * 600 + 1922)).join('')

test('a recorded movement goes through its keys, evenly where they lie on a line', () => {
  const at = motion({
    channels: 1,
    segs: [
      { t0: 1, t1: 3, data: `${track([3, 0], [15, 1], [30, 2.25])}000` },
      { t0: 3, t1: 4, data: track([0, 1]) },
    ],
  })
  // Before its first key at 1.1 s a segment holds the first value, and after its last at 2 s the
  // last one. The three spare digits are less than a key of four and are dropped, and a segment of
  // one key gives null.
  expect(at(0.9)).toBeNull()
  expect(at(1)?.[0]).toBeCloseTo(0)
  expect(at(1.5)?.[0]).toBeCloseTo(1)
  expect(at(1.3)![0]).toBeGreaterThan(0.4)
  expect(at(2.5)?.[0]).toBeCloseTo(2.25)
  expect(at(3)).toBeNull()
  const even = motion({ channels: 1, segs: [{ t0: 0, t1: 9, data: track([0, 0], [30, 1], [90, 3]) }] })
  expect([0.25, 0.5, 1.5, 2].map((t) => even(t)![0].toFixed(3))).toEqual(['0.250', '0.500', '1.500', '2.000'])
})

test('a movement leaves the fields alone that are skipped', () => {
  const values = Array.from({ length: 39 }, (_, i) => i)
  const pose = applyMotion({ p: [7, 7, 7] as Vec3 }, values, (name) => name === 'p')
  expect(pose).toMatchObject({ p: [7, 7, 7], up: [3, 4, 5], kRw: [36, 37, 38] })
  expect(V3.len(solve(pose, DIMS).pts.pelvis)).toBeGreaterThan(0)
})
