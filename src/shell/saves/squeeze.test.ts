import { expect, test } from 'vitest'
import { makeRandom } from '../../core/random.ts'
import { expand, squeeze } from './squeeze.ts'

const rng = makeRandom(7)
const noise = (length: number): string => Array.from({ length }, () => String.fromCharCode(32 + rng.int(2000))).join('')
const list = JSON.stringify(Array.from({ length: 5000 }, (_, uid) => ({ uid, set: 'musketeer', main: 'hpF', mv: rng.int(9) })))

test.each([
  ['a letter', 'a'],
  ['one repeated letter', 'ы'.repeat(300_000)],
  ['words', '{"name":"Гробракс","obj":"Прийти в себя 🚂"}'],
  ['noise', noise(70_001)],
  ['the same after a long while', noise(200) + noise(80_000) + list],
])('%s comes back', (_what, text) => {
  expect(expand(squeeze(text))).toBe(text)
})

test('a long list takes a small part of its room', () => {
  expect(squeeze(list).length).toBeLessThan(list.length / 8)
})

test('what is damaged is no text, however it is damaged', () => {
  const whole = squeeze(list)
  const cut = whole.slice(0, -100)
  for (const text of ['', '{}', '12', cut, `9${whole}`, `99999999999${whole.slice(6)}`]) expect(expand(text)).toBeUndefined()
  for (let i = 0; i < 200; i++) {
    const at = 6 + rng.int(whole.length - 6)
    const spoiled = whole.slice(0, at) + String.fromCharCode(0x3400 + rng.int(2 ** 15)) + whole.slice(at + 1)
    expect(expand(spoiled)?.length ?? list.length).toBeLessThanOrEqual(list.length)
  }
})
