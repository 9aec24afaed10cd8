// The whole story from a new game, by the rules alone: a player who follows the objective and grows its party with what it was
// paid. A new world adds its last flag to ENDS. With KEEP_SAVE, the first player's game joins those of old-saves.test.ts.
import { writeFileSync } from 'node:fs'
import { beforeAll, expect, test } from 'vitest'
import '../src/rules.ts'
import { recordOf } from '../src/shell/saves/store.ts'
import { Voyager, wonByPressingOk } from './voyager.ts'

const ENDS = ['ending', 'fm2_done']

const SEEDS = [1, 2, 3, 4, 5, 6]

const MOST_RUNS_A_TASK = 5
const MOST_LOSSES = 6

/** The first boss teaches, and forgives. */
const GENTLE = ['doomsday']
const TRIES = [1, 2, 3, 4]

const players = SEEDS.map((seed) => new Voyager(seed, seed % 2 ? 'keen' : 'thrifty'))

beforeAll(() => {
  for (const player of players) for (const end of ENDS) player.playTo(end)
  const name = process.env.KEEP_SAVE
  if (!name) return
  const slots = { auto: recordOf(players[0].game, name) }
  writeFileSync(new URL(`saves/${name}.json`, import.meta.url), JSON.stringify({ slots }), { flag: 'wx' })
}, 300_000)

test('no task asks for more than a few domain runs', () => {
  const legs = players.flatMap(({ legs }) => legs)
  expect(legs.filter(({ runs }) => runs.length > MOST_RUNS_A_TASK).map(({ task, runs }) => [task, ...runs])).toEqual([])
})

test('a party that is looked after seldom loses', () => {
  for (const { legs } of players) {
    const lost = legs.flatMap(({ fights }) => fights).flatMap(({ id, losses }) => Array<string>(losses).fill(id))
    expect(lost.length, lost.join()).toBeLessThanOrEqual(MOST_LOSSES)
  }
})

test.each([1, 2])('who opens no menu is beaten, grows at the defeat and is never stuck (seed %i)', (seed) => {
  const player = new Voyager(seed, 'careless')
  for (const end of ENDS) player.playTo(end)
  expect(player.legs.flatMap(({ fights }) => fights).filter(({ losses }) => losses).length).toBeGreaterThan(0)
})

test('the same party loses to the bosses when its player only presses OK', () => {
  const fights = players.flatMap(({ legs }) => legs.flatMap((leg) => leg.fights))
  const bosses = new Set(fights.flatMap(({ id, boss }) => (boss && !GENTLE.includes(id) ? id : [])))
  const yielding = [...bosses].filter((boss) => {
    const wins = fights.filter(({ id }) => id === boss).flatMap((fight) => TRIES.map((seed) => wonByPressingOk(fight, seed)))
    return wins.filter(Boolean).length > 0.4 * wins.length
  })
  expect(bosses).toContain('fm_greplek')
  expect(yielding).toEqual([])
})
