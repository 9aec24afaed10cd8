import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { memoryReward, SHOP } from './goods.ts'
import { ALL, STAGES } from './stages.ts'

test('the stages are those that the tables promise', () => {
  expect(STAGES.map(({ lvl }) => lvl)).toEqual([18, 22, 25, 27, 29, 30, 32, 35, 37, 39, 40, 41, 44, 47, 49])
  const foes = ALL.flatMap(({ nodes }) => nodes.flat().flatMap(({ waves }) => waves.flat()))
  expect(foes.filter((id) => !ENEMIES[id])).toEqual([])
  expect(SHOP.cones.rows.filter(({ cone }) => !CONES[cone!])).toEqual([])
  expect([16, 21].map((n) => memoryReward(n).credits)).toEqual([2500, 5000])
})
