import { expect, test } from 'vitest'
import { progressPct } from './progress.ts'

test('progress just short of what counts is told as less', () => {
  expect([0.396, 0.4, 0.456].map(progressPct)).toEqual([39, 40, 46])
})
