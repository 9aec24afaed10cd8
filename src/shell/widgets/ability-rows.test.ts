/*
 * Checks the cost shown for basic attack, skill and ultimate, in that order: the usual points and
 * energy, prices in a hero's own words, and a skill paid in HP.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { abilityRows } from './ability-rows.ts'

test.each([
  ['fytry', ['+1 очко', '−1 очко', '6 нот']],
  ['drefledux', ['+1 очко', 'Очки тратит усиленная атака', 'энергия 140']],
  ['peretrain', ['+1 очко', 'тратит HP', 'энергия 100']],
])('the list of abilities tells what those of %s cost', (id, costs) => {
  expect(abilityRows(CHARS[id], id).map(({ extra }) => extra)).toEqual(costs.map((cost) => ` · ${cost}`))
})
