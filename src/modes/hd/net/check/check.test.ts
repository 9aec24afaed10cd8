/*
 * Checks the golden games themselves: that they give the stored results here, cover all heroes and
 * factions, don't depend on how the work is sliced, and can be replayed from recorded orders.
 */
import { expect, onTestFinished, test } from 'vitest'
import '../../../../rules.ts'
import { setLang } from '../../../../core/english/switch.ts'
import { HEROES } from '../../tables/heroes.ts'
import { THREATS } from '../../tables/threats.ts'
import { goldenCrewScenarios, goldenJob, goldenScenarios, goldenStart, goldenTick } from './check.ts'
import { recordCmds, replayLog, setupArena } from './replay.ts'
import { expectStamps } from './test-check.ts'

test.each(['ru', 'en'] as const)('this machine computes the arena as the stamps say (%s)', (lang) => {
  setLang(lang)
  // The language is shared state, so it goes back even when the check fails.
  onTestFinished(() => void setLang('ru'))
  expectStamps()
})

test('every hero, boss wave and faction has its games', () => {
  const [solo, crews] = [goldenScenarios(), goldenCrewScenarios()]
  expect(solo.map(({ hero }) => hero)).toEqual(Object.keys(HEROES).flatMap((id) => [id, id]))
  // Games 0 to 3 go through the four kinds: boss wave 10, a middle wave, boss wave 20, another
  // middle wave. The difficulty repeats after three.
  expect(solo.slice(0, 4).map(({ wave, diff, ticks }) => [wave, diff, ticks])).toEqual([
    [10, 'normal', 1200],
    [6, 'hard', 900],
    [20, 'easy', 1200],
    [14, 'normal', 900],
  ])
  expect(new Set(crews.map(({ heroes }) => heroes!.length))).toEqual(new Set([2, 3, 4]))
  expect(new Set([...solo, ...crews].flatMap(({ threats }) => threats))).toEqual(new Set(Object.keys(THREATS)))
  expect([...solo, ...crews].every(({ threats: [a, b] }) => a !== b)).toBe(true)
})

test('a job of short steps plays as one of long steps, and a part tells where games part', () => {
  const [whole, bits] = [goldenJob(), goldenJob()]
  whole.step(2500)
  for (let i = 0; i < 25; i++) bits.step(100)
  expect([bits.ticks, bits.parts]).toEqual([2500, whole.parts])
  // The first two games take 1200 + 900 = 2100 ticks; the third is still running at 2500 and has
  // no part yet.
  expect(new Set(whole.parts).size).toBe(2)
})

test('a game is played again from its orders', () => {
  const sc = goldenCrewScenarios()[2]
  const S = goldenStart(sc)
  const log = recordCmds(S.A)
  while (S.A.tick < 900) goldenTick(S)
  expect(log.length).toBeGreaterThan(300)
  let seen = 0
  const again = replayLog(setupArena(sc), log, 900, () => seen++)
  expect([again.stateHash(), seen]).toEqual([S.A.stateHash(), 900])
  // Without the last 60 orders the state must differ, or the equality above would prove little.
  expect(replayLog(setupArena(sc), log.slice(0, -60), 900).stateHash()).not.toBe(S.A.stateHash())
})
