import { expect, test } from 'vitest'
import { playerName } from './clean.ts'

test.each([
  ['\u202eяна\u2066', 'яна'],
  [' \u0007{Аня|Боря}# ', 'АняБоря'],
  ['👩\u200d🚀 Мира', '👩\u200d🚀 Мира'],
  ['\u200f\u001b', 'Гробракс'],
  [{ toString: 1 }, 'Гробракс'],
])('%j is called %s', (sent, shown) => {
  expect(playerName(sent)).toBe(shown)
})
