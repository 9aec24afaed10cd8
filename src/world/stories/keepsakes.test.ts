/*
 * Checks the item table against the story scripts: every id in `questItems` must appear in a
 * `give` step of some script. Importing the rules for their side effects comes first, and the test
 * then only reads the tables, without starting a game.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { questItems } from '../../core/content/items/quest-items.ts'
import { SCRIPTS } from '../tables.ts'

test('somebody hands over every keepsake', () => {
  // Steps of all scripts are joined into one list and the item ids of their gifts collected in a
  // set, so an item given twice counts once. The `typeof` test has to come first, because `in`
  // throws on a plain string. A gift without items, such as credits alone, adds nothing. Only a
  // `give` directly on a step is seen, not one nested deeper inside it.
  const given = new Set(
    Object.values(SCRIPTS)
      .flat()
      .flatMap((step) => (typeof step === 'object' && 'give' in step ? Object.keys(step.give.items ?? {}) : [])),
  )
  // Comparing the leftover ids with an empty list, rather than comparing sizes, makes a failure
  // print the ids that nobody gives.
  expect(Object.keys(questItems).filter((id) => !given.has(id))).toEqual([])
})
