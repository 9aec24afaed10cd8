/*
 * Plays whole runs from numbered seeds and checks what must hold across them: shared tables stay
 * untouched, no fight is won or paid twice, and the win rates stay within bounds. The same seeds
 * serve each test, and the import of the rules is there for its side effects.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { playerWith } from '../../battle/test-story-fights.ts'
import { quovPaths } from './run.ts'
import { WORLDS } from './tables.ts'
import { numberedDive, playDive, runTablesNow } from './test-player.ts'
import type { DomainType } from './types.ts'

// `npm run dives` plays a thousand and more.
const FEW = Array.from({ length: 28 }, (_, i) => 1 + i)

test('runs of every world and Path come to an end and leave the tables as they were', () => {
  const before = runTablesNow()
  const ends = FEW.map((seed) => playDive(numberedDive(seed)))
  expect(new Set(ends.map(({ result }) => result.world)).size).toBe(4)
  expect(runTablesNow()).toBe(before)
})

test('a page that is closed at every moment of a run loses nothing and pays nothing twice', () => {
  for (const seed of FEW.slice(0, 12)) {
    const dive = numberedDive(seed, { restless: true, wise: true })
    const { beaten, choices, game } = playDive(dive)
    // A fight won again after a reload would repeat its place, and the set would be smaller than
    // the list.
    expect(new Set(beaten.map(({ at }) => at)).size).toBe(beaten.length)
    const paid = (why: string): number => choices.filter((said) => said === why).length
    const won = (kind: DomainType): number => beaten.filter(({ type }) => type === kind).length
    // The deity that speaks after the first victory takes the place of a choice.
    const { path } = WORLDS[dive.world - 1].aeons.find(({ after }) => after === 'first')!
    const spoke = path !== dive.path && quovPaths(game).includes(path)
    // An elite is expected twice because one victory brings two choices. With five common fights
    // won and the deity heard, four ordinary choices remain.
    expect([paid('Победа в бою'), paid('Элита повержена'), paid('Награда за элиту')], `run ${seed}`).toEqual([
      won('combat') - Number(spoke),
      won('elite'),
      won('elite'),
    ])
  }
})

test('whoever chooses with sense wins the first world; a party without equipment finds the last one hard', () => {
  const wins = (world: number, lvl: number): number =>
    FEW.filter((seed) => {
      const { state } = playerWith(['grobrax', 'dashas', 'veklaith', 'kaiskyn'], lvl, 0, seed)
      return playDive(numberedDive(seed, { world, state, wise: true })).result.win
    }).length / FEW.length
  // With 28 runs this asks for at least 23 wins; the bound below allows at most 19.
  expect(wins(1, 8)).toBeGreaterThan(0.8)
  expect(wins(4, 31)).toBeLessThan(0.7)
})
