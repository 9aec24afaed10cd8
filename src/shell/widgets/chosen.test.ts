/*
 * Plays a list of people, one letter each, with three places in view, and checks whom a press is
 * meant for.
 */
import { expect, test } from 'vitest'
import { Chosen } from './chosen.ts'

test('whoever moves under the pointer has to be chosen first, and whoever is scrolled there has not', () => {
  const chosen = new Chosen()
  const see = (ids: string, from = 0): void => {
    chosen.follow([...ids])
    chosen.show([...ids].slice(from, from + 3))
  }
  see('abcde')
  see('abcde', 2)
  expect(chosen.press('e')).toBe(true)
  // The list is shorter, and its end comes down.
  see('abcd', 1)
  expect([chosen.press('d'), chosen.press('d')]).toEqual([false, true])
  see('abc')
  see('abcf')
  see('abcf', 1)
  // The list had already grown when this step scrolled it, so nobody counts as moved.
  expect([chosen.press('c'), chosen.press('f')]).toEqual([true, true])
})
