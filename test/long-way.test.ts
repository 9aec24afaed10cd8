// The whole story from a new game, by the rules alone: a player who follows the objective and grows its party with what it was
// paid. A new world adds its last flag to ENDS. With KEEP_SAVE, the first player's game joins those of old-saves.test.ts.
import { beforeAll, expect, test } from 'vitest'
import '../src/rules.ts'
import { tlGot } from '../src/screens/train/booth/claims.ts'
import { keepSave } from './keep-save.ts'
import type { Fight } from './traveller.ts'
import { Voyager, wonByPressingOk, wonOnAuto } from './voyager.ts'

const ENDS = ['underworld', 'ending', 'fm2_done', 'lf_done']

/** The fights of the side stories, by the flag that opens them. */
const SIDE_FIGHTS: Readonly<Record<string, readonly string[]>> = {
  underworld: ['bt_magic'],
  ending: ['hf_vagrants', 'hf_cook', 'ht_orphan', 'hg_thugs', 'hg_thief', 'sec_boss'],
}

const SEEDS = [1, 2, 3, 4, 5, 6]

/** As many as it takes a hero who is new in the party to catch up with the others. */
const MOST_RUNS_A_TASK = 8
const MOST_LOSSES = 6

/** Bosses at the usual strength of their kind forgive. */
const GENTLE = ['doomsday', 'tresodrun1', 'trirasom1', 'trirasom2', 'sec_boss']
const TRIES = [1, 2, 3, 4]

const players = SEEDS.map((seed) => new Voyager(seed, seed % 2 ? 'keen' : 'thrifty'))

const sideFights: Fight[] = []

/** Plays to the last end, and tells the side fights as they stood on the way. */
const travel = (player: Voyager): Fight[] =>
  ENDS.flatMap((end) => {
    player.playTo(end)
    return (SIDE_FIGHTS[end] ?? []).map((id) => player.sideFight(id))
  })

beforeAll(() => {
  sideFights.push(...players.flatMap(travel))
  keepSave(players[0].game)
})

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
  const beside = travel(player)
  expect(beside.filter((fight) => !TRIES.some((seed) => wonOnAuto(fight, seed))).map(({ id }) => id)).toEqual([])
  expect(player.legs.flatMap(({ fights }) => fights).filter(({ losses }) => losses).length).toBeGreaterThan(0)
})

test('the side fights are won by the party of the hour at which they open', () => {
  const lost = sideFights.filter((fight) => !wonOnAuto(fight, 1)).map(({ id }) => id)
  expect(lost.length, lost.join()).toBeLessThanOrEqual(2)
})

test("the conductor's presents are fetched", () => {
  for (const { game } of players) expect(tlGot(game).length).toBeGreaterThan(20)
})

test('the same party loses to the bosses when its player only presses OK', () => {
  const fights = [...players.flatMap(({ legs }) => legs.flatMap((leg) => leg.fights)), ...sideFights]
  const bosses = new Set(fights.flatMap(({ id, boss }) => (boss && !GENTLE.includes(id) ? id : [])))
  const yielding = [...bosses].filter((boss) => {
    const wins = fights.filter(({ id }) => id === boss).flatMap((fight) => TRIES.map((seed) => wonByPressingOk(fight, seed)))
    return wins.filter(Boolean).length > 0.4 * wins.length
  })
  expect(bosses).toContain('fm_greplek')
  expect(yielding).toEqual([])
})
