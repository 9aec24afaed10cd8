/*
 * Exercises the conductor's wardrobe through real Game objects: granting, wearing, the scenes
 * switch, and what a damaged save reads back as. The bare imports run for their side effects;
 * worn.ts installs the hook through which lookOf and sceneLookOf learn which outfit to show, so
 * the checks follow the same path as the drawing code.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import './worn.ts'
import { lookOf, sceneLookOf } from '../../../art/people/look-of.ts'
import { Game } from '../../../world/game.ts'
import { hidreskanGive, hidreskanSetScenes, hidreskanWear, hidreskanWorn } from './outfits.ts'

/**
 * Serializes and clones the state, so the new game shares no arrays with the old one. Keys in
 * `more` replace whole top-level parts of the save.
 */
const reloaded = (game: Game, more = {}): Game => new Game({ seed: 1, state: { ...structuredClone(game.serialize()), ...more } })

test('an outfit is given once, worn only when owned, and kept by the save', () => {
  const game = new Game({ seed: 1 })
  hidreskanWear(game, 'chef')
  expect(hidreskanWorn(game)).toBe('uniform')
  // One line comes back for four ids: the second 'chef' is already owned, the uniform counts as
  // owned from the start, and 'toString' is merely inherited by the table, not an entry of it.
  expect(game.give({ hidreskan: ['chef', 'chef', 'uniform', 'toString'] })).toEqual(['костюм Хидрескан «Суп по расписанию»'])
  hidreskanWear(game, 'chef')
  expect(lookOf('hidreskan', reloaded(game))).toMatchObject({ style: 'hidreskan', coat: 'chef' })
})

test('films follow the switch, the train always shows what he wears', () => {
  const game = new Game({ seed: 1 })
  hidreskanGive(game, 'pajamas')
  hidreskanWear(game, 'pajamas')
  expect(sceneLookOf('hidreskan', game).coat).toBe('pajamas')
  hidreskanSetScenes(game, false)
  expect([sceneLookOf('hidreskan', game).coat, lookOf('hidreskan', game).coat]).toEqual([undefined, 'pajamas'])
})

// The three cases are a number instead of a record, a string where the list belongs, and an id
// that is both owned and worn but has no entry in the table.
test.each([7, { owned: 'chef', worn: 'chef' }, { owned: ['gone'], worn: 'gone' }])(
  'a damaged wardrobe is the uniform: %j',
  (hidreskan) => {
    expect(hidreskanWorn(reloaded(new Game({ seed: 1 }), { hidreskan }))).toBe('uniform')
  },
)
