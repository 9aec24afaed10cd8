import { expect, test } from 'vitest'
import { ascPhase, breakBase, CHAR_EXP, enemyExp, expToNext, statAt } from './growth.ts'

test('stats, caps and experience follow the growth tables', () => {
  expect([statAt(100, 20, 1), statAt(100, 30, 1), statAt(100, 30, 2), statAt(100, 20)]).toEqual([378, 448, 498, 328])
  expect([19, 20, 80, 200].map(ascPhase)).toEqual([0, 1, 6, 6])
  expect([0, 80, 20.4].map(expToNext)).toEqual([200, 377420, 16580])
  expect(CHAR_EXP.reduce((sum, n) => sum + n)).toBe(5797920)
  expect([enemyExp(10), enemyExp(10, 1.5), breakBase(80)]).toEqual([100, 150, 330])
})
