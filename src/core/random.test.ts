import { expect, test } from 'vitest'
import { hash } from './math.ts'
import { makeRandom } from './random.ts'

test('the generator gives the same sequence on every machine', () => {
  const one = makeRandom(1)
  expect(one.state()).toBe(1)
  expect([one(), one(), one()]).toEqual([0.6270739405881613, 0.002735721180215478, 0.5274470399599522])
  expect(one.state()).toBe(1199730144)
  expect(makeRandom(one.state())()).toBe(one())
  for (const seed of [0, undefined, Number.NaN, 2 ** 32]) expect(makeRandom(seed)()).toBe(0.3588899802416563)
  expect(makeRandom(-1).state()).toBe(4294967295)
  expect(one.pick([])).toBeUndefined()
  expect([hash(0, 0, 0), hash(1, 0, 0), hash(1, 2, 3)].map((n) => n.toFixed(10))).toEqual([
    '0.0000000000',
    '0.5081244609',
    '0.3958342599',
  ])
})
