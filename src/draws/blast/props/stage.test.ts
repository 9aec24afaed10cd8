import { expect, test } from 'vitest'
import { freeze } from './stage.ts'

test('a clock halts for a while at each of the blows', () => {
  const shown = [0.05, 0.15, 0.22, 0.3, 0.5].map((t) => freeze(t, [0.1, 0.25], 0.1))
  for (const [i, time] of [0.05, 0.1, 0.12, 0.15, 0.3].entries()) expect(shown[i]).toBeCloseTo(time)
})
