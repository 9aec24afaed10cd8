/*
 * Plays nine seeded runs under each of four habits and compares the mode's tables before and
 * after. The first snapshot must precede the runs, and the fights must outnumber the runs, so that
 * runs ending at once don't pass.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { chessTablesNow, numberedChess, playChess } from './test-player.ts'

// One at every rank; `npm run chess` plays a thousand and more.
const FEW = Array.from({ length: 9 }, (_, i) => 1 + i)

test.each([
  ['at random', {}],
  ['with sense', { wise: true }],
  ['at random while the page is closed at every moment', { restless: true }],
  ['with sense while the page is closed at every moment', { wise: true, restless: true }],
])('runs played %s come to an end, add up after every move and leave the tables as they were', (_, habit) => {
  const before = chessTablesNow()
  const ends = FEW.map((seed) => playChess(numberedChess(seed, habit)))
  expect(ends.reduce((sum, { won, lost }) => sum + won + lost, 0)).toBeGreaterThan(FEW.length)
  expect(chessTablesNow()).toBe(before)
})
