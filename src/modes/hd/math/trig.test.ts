/*
 * Holds the arena's own trigonometry against the platform's, then pins its exact results, since
 * closeness alone would let changed bits pass.
 */
import { expect, test } from 'vitest'
import { HALF_PI, N, PI } from './trig.ts'

test('stays close to the true functions all round the circle', () => {
  for (let i = -400; i <= 400; i++) {
    // Reaches about 10.8 radians either way, more than one and a half turns, so angles also have
    // to be brought back into range.
    const a = i / 37
    expect(N.sin(a)).toBeCloseTo(Math.sin(a), 11)
    expect(N.cos(a)).toBeCloseTo(Math.cos(a), 11)
    expect(N.atan2(Math.sin(a), Math.cos(a))).toBeCloseTo(Math.atan2(Math.sin(a), Math.cos(a)), 11)
  }
})

test('gives the angles of the axes exactly', () => {
  expect([N.atan2(0, 0), N.atan2(1, 0), N.atan2(-1, 0), N.atan2(0, -1), N.asin(1)]).toEqual([0, HALF_PI, -HALF_PI, PI, HALF_PI])
  expect(N.atan2(-0.0001, -1)).toBeCloseTo(-PI, 3)
  expect(N.cos(PI)).toBe(-1)
})

test('keeps its bits: a change would part the players of a table', () => {
  expect([N.sin(7), N.cos(2), N.atan2(3, -5), N.asin(0.3), N.hypot(3, 5)]).toMatchInlineSnapshot(`
    [
      0.6569865987187893,
      -0.4161468365471441,
      2.601173153319209,
      0.30469265401539747,
      5.830951894845301,
    ]
  `)
})
