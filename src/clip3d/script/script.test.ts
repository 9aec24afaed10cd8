/*
 * Checks the script as plain data, without drawing anything. `stage` is sampled at the starts of
 * the cuts and every half second between, for finite numbers, a consistent cast and repeatable
 * results. The helpers for poses are checked at moments whose values can be worked out by hand.
 */
import { expect, test } from 'vitest'
import { solve } from '../cast/pose.ts'
import { V3 } from '../p3d/index.ts'
import { CUTS, DURATION, stage, VOICE } from './index.ts'
import { blinkAt, hop, slapCycle, stand, tailToFace } from './poses.ts'

/** Many moments of the clip, those of its cuts among them. */
const MOMENTS = [...CUTS, ...Array.from({ length: 180 }, (_, i) => i / 2 + 0.13)]

// 9.759 and 9.76 show that a cut owns its own first moment. 89.72 gives half the light because it
// lies midway between 89.3 and an end at 90.14.
test.each([
  [-5, 0, 0, 0],
  [0.5, 0.5, 0, 0.5],
  [1, 1, 0, 1],
  [9.759, 9.759, 0, 1],
  [9.76, 9.76, 1, 1],
  [89.3, 89.3, 17, 1],
  [89.72, 89.72, 17, 0.5],
  [300, DURATION, 17, 0],
])('at %d s', (time, t, shot, fade) => {
  const found = stage(time)
  expect(found).toMatchObject({ t, shot })
  expect(found.fade).toBeCloseTo(fade, 6)
})

test('every moment is whole: no number is lost, nobody is there twice, and who holds something is there', () => {
  for (const t of MOMENTS) {
    const found = stage(t)
    // `JSON.stringify` serves only to visit every nested value: the replacer sees NaN and Infinity
    // before they would be written as null.
    JSON.stringify(found, (key, value) => {
      if (typeof value === 'number') expect(Number.isFinite(value), `${key} at ${t}`).toBe(true)
      return value
    })
    const who = found.cast.map((one) => one.who)
    expect(new Set(who).size).toBe(who.length)
    const needed = [found.tadpole?.hold?.who, ...found.toads.map((toad) => toad.tongueAt?.who)]
    for (const one of needed) if (one) expect(who, `${one} at ${t}`).toContain(one)
  }
})

test('the same moment always looks the same', () => {
  expect(stage(45)).toEqual(stage(45))
})

test('hops, blinks and slaps keep their time', () => {
  expect(hop(3)).toMatchObject({ h: 0, land: 1 })
  expect(hop(-0.5)).toMatchObject({ h: 1, land: 0 })
  expect(hop(0.96).land).toBeCloseTo(0.5)
  expect([1.99, 2, 2.13, 2.14].map((t) => blinkAt(t, [1, 2]))).toEqual([false, true, true, false])
  // 3.46 / 2 leaves a fraction of 0.73, the middle of the stretch from 0.6 to 0.86.
  expect(slapCycle(2 * 1.73, 2).hit).toBeCloseTo(1)
  expect(slapCycle(0.5, 1).hit).toBe(0)
  expect(slapCycle(0.55, 1).wag).toBeCloseTo(-0.95)
})

test.each([0, 2, Math.PI])('arms that hold a tail to the face never cross (turned by %d)', (yaw) => {
  const { pose } = stand('grorax', { yaw })
  const { hands } = tailToFace('grorax', pose, 1, { a: -0.25, e: -0.55, dist: 0.36 })
  const { shoulderL, shoulderR } = solve('grorax', pose).pts
  const [left, right] = [hands.hLw!, hands.hRw!]
  const ways = (l: typeof left, r: typeof left) => V3.len(V3.sub(l, shoulderL)) + V3.len(V3.sub(r, shoulderR))
  expect(ways(left, right)).toBeLessThan(ways(right, left))
})

test('Pugrigre talks while the voice sings, and only then', () => {
  const mouthAt = (t: number) => stage(t).cast.find(({ who }) => who === 'pugrigre')!.pose.mouth
  // Counted from 72.03, the samples run from 2.05 to 4 s: after the stretch where the mouth is
  // held 'happy' and before the turn at 4.1 s, so the voice alone decides.
  const between = Array.from({ length: 40 }, (_, i) => 72.03 + 2.05 + i * 0.05)
  expect(new Set(between.map(mouthAt))).toEqual(new Set(['happy', 'smile']))
  for (const t of between) expect(mouthAt(t) === 'happy').toBe(VOICE(t) > 0.35)
  expect(mouthAt(78.5)).toBe('happy')
})
