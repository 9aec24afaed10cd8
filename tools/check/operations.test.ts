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
