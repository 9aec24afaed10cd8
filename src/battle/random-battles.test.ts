import { expect, test } from 'vitest'
import '../rules.ts'
import { randomBattle, tablesNow } from './test-battles.ts'

test('random battles end, keep every number in its bounds and leave the tables alone', { timeout: 60_000 }, () => {
  const before = tablesNow()
  for (let seed = 1; seed <= 600; seed++) randomBattle(seed)
  expect(tablesNow()).toBe(before)
})

test('the same seed and commands give the same battle, event by event', () => {
  const told = (seed: number) => {
    const units = new Map<unknown, string>()
    return JSON.stringify(randomBattle(seed), (_, value) => {
      if (!value?.side) return value instanceof Map ? [...value.values()] : value
      if (!units.has(value)) units.set(value, `${value.id} ${units.size}`)
      return units.get(value)
    })
  }
  for (const seed of [3, 14, 159, 2653]) expect(told(seed)).toBe(told(seed))
})
