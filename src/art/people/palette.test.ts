/*
 * Checks the readers of a look: accessories, sex and face, mood and tones. Each test passes a bare
 * record, so the fallbacks for absent fields are covered too.
 */
import { expect, it } from 'vitest'
import type { Look } from './look.ts'
import { accOf, isMale, manFace, moodOf, paletteOf } from './palette.ts'

it('finds an accessory by its whole name', () => {
  // Two hats: the first in the list wins.
  const look: Look = { acc: ['hat:#4a3a2e', 'glasses', 'hat:#ffffff'] }
  expect(accOf(look, 'hat')).toBe('#4a3a2e')
  expect(accOf(look, 'glasses')).toBe(true)
  expect(accOf(look, 'lohat')).toBeNull()
  expect(accOf({}, 'hat')).toBeNull()
})

// `sex` outranks `body`, and `youth` takes away only the man's face.
it.each<[Look, male: boolean, man: boolean]>([
  [{ sex: 'f', body: 'm' }, false, false],
  [{ body: 'small' }, false, false],
  [{ sex: 'm', body: 'small' }, true, true],
  [{ body: 'lean', youth: true }, true, false],
])('%o: male %s, a man’s face %s', (look, male, man) => {
  expect([isMale(look), manFace(look)]).toEqual([male, man])
})

it('falls back to calm for an unknown mood, and to skin for bare legs', () => {
  // `toBe` holds because both calls return the one `MOODS.calm`.
  expect(moodOf({ mood: 'angry' } as unknown as Look)).toBe(moodOf({}))
  expect(paletteOf({ skin: '#102030', legs: undefined }).legs).toBe('#102030')
})
