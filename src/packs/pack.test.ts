import { expect, test } from 'vitest'
import '../rules.ts'
import { CHARS } from '../core/content/heroes.ts'
import { heroesOf } from './pack.ts'

// Whoever needs something of a hero's from afar may bring the hero in too early.
test('the heroes of a pack stand side by side in every list', () => {
  const packs = ['crew', 'saihy', 'fours', 'tromito', 'vrofetha', 'fives']
  expect(Object.keys(CHARS)).toEqual(packs.flatMap(heroesOf))
})
