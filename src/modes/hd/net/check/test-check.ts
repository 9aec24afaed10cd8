// For the tests of the check in Node and in the browser.
import { expect } from 'vitest'
import { GOLDEN, GOLDEN_CREW } from '../../math/stamps.ts'
import { goldenRun } from './check.ts'

/** Plays all games here and compares them with what the stamps say. */
export function expectStamps(): void {
  const results = { GOLDEN: goldenRun().hash, GOLDEN_CREW: goldenRun(true).hash }
  expect(results, 'The arena computes otherwise than its stamps say. If that is meant, run: npm run stamps').toEqual({
    GOLDEN,
    GOLDEN_CREW,
  })
}
