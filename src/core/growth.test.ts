import { expect, test } from 'vitest'
import { buildVersion } from './brand.ts'
import { fmt } from './format.ts'
import { ascPhase, breakBase, CHAR_EXP, enemyExp, expToNext, statAt } from './growth.ts'
import { labPut } from './lab.ts'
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

test('stats, caps and experience follow the growth tables', () => {
  expect([statAt(100, 20, 1), statAt(100, 30, 1), statAt(100, 30, 2), statAt(100, 20)]).toEqual([378, 448, 498, 328])
  expect([19, 20, 80, 200].map(ascPhase)).toEqual([0, 1, 6, 6])
  expect([0, 80, 20.4].map(expToNext)).toEqual([200, 377420, 16580])
  expect(CHAR_EXP.reduce((sum, n) => sum + n)).toBe(5797920)
  expect([enemyExp(10), enemyExp(10, 1.5), breakBase(80)]).toEqual([100, 150, 330])
})

test('numbers group their thousands', () => {
  expect([999.5, -1234, -2.5, -0.2, 1234567].map(fmt)).toEqual(['1 000', '-1 234', '-2', '0', '1 234 567'])
})

test('hidden entries are found by id and left out of lists', () => {
  const table: Record<string, number> = {}
  labPut(table, 'loplas', 1)
  labPut(table, 'signature', 2, 'loplas')
  labPut(table, 'plain', 3)
  expect([table.loplas, table.signature]).toEqual([1, 2])
  expect(Object.keys(table)).toEqual(['plain'])
})

test('only a version that begins with a digit names the build', () => {
  expect([buildVersion({ version: '1.9.2' }), buildVersion({ version: 'v2' }), buildVersion()]).toEqual(['1.9.2', '1.9', '1.9'])
})
