import { expect, test } from 'vitest'
import { freeze } from './stage.ts'

test('a clock that halts at the blows is never late for one', () => {
  const hits = [0.1, 0.3]
  const shown = [0.05, 0.1, 0.19, 0.25, 0.3, 0.39, 0.5].map((t) => freeze(t, hits, 0.1))
  const expected = [0.05, 0.1, 0.1, 0.2, 0.3, 0.3, 0.4]
  for (const [i, time] of expected.entries()) expect(shown[i]).toBeCloseTo(time)
  // Blows closer together than the halt still land one by one.
  expect([0.1, 0.14, 0.15, 0.24].map((t) => freeze(t, [0.1, 0.15], 0.1))).toEqual([0.1, 0.1, 0.15, 0.15])
})
