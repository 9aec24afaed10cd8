import { expect, test } from 'vitest'
import '../rules.ts'
import { TUNING, tuning } from '../core/tuning.ts'
import { Battle } from './battle.ts'
import { unitFields } from './fields.ts'
import { heroSpec } from './test-fights.ts'
import { makeSummon } from './unit.ts'

const battle = () => new Battle({ party: [heroSpec('hook')], enemies: ['beetle:5'] })

test("every unit and every battle has the heroes' fields, each its own", () => {
  const [first, second] = [battle(), battle()]
  const units = [first.allies[0], first.enemies[0], makeSummon('doll', null, 100, { name: 'Кукла' })]
  expect(units.map(({ elys }) => elys)).toEqual([null, null, null])
  first.elysPending.push(first.enemies[0])
  expect(second.elysPending).toEqual([])
})

test('a second field or constant of one name is refused', () => {
  expect(() => unitFields({ elys: null })).toThrow('elys')
  expect(() => tuning({ elysRounds: 9 })).toThrow('elysRounds')
  expect(TUNING.elysRounds).toBe(3)
})
