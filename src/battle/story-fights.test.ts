import { expect, test } from 'vitest'
import '../rules.ts'
import { ENCOUNTERS } from '../core/content/encounters.ts'
import { measure, partiesOf } from './test-story-fights.ts'

// A lost fight of the story can only be tried again.
test('a party of their level wins the fights of the story', () => {
  const hard = Object.keys(ENCOUNTERS).filter((id) => {
    const { alone, healed = alone } = partiesOf(id)
    return measure(id, healed, 0.2, 5).wins < 0.8
  })
  expect(hard).toEqual([])
})
