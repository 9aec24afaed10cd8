import { expect, test } from 'vitest'
import { placesOf } from './operations.mjs'

test('an operation is found where it is defined and where it is wrapped, a table entry of its name is not', () => {
  const code = `import { extend, wrap } from './extend.ts'
const TABLE = {
  hit(): void {},
}
const hits = extend(Battle, {
  dealt: 0,
  hit(target: Unit): number {
    return this.hit(target)
  },
})
wrap(
  Battle,
  'hit',
  (previous) => previous,
)
`
  expect(placesOf(code, 'hit')).toEqual([
    { line: 7, does: 'Battle.hit' },
    { line: 11, does: 'stands around Battle.hit' },
  ])
})

test('wraps made in a loop are found by their lists, and those of a kind of battle by its record', () => {
  const code = `const DEEDS = [
  ['synth', 'item'],
  ['useItem', 'synth'],
] as const
const ASKED = ['drawBattle', 'synth'] as const
battleScreen('trial', {
  synth: (previous) => previous,
})
battleScreen('domain', {
  synth: null,
})
`
  expect(placesOf(code, 'synth')).toEqual([
    { line: 2, does: 'is wrapped with all DEEDS' },
    { line: 5, does: 'is wrapped with all ASKED' },
    { line: 7, does: 'stands around UI.synth in battles of the kind trial' },
  ])
})
