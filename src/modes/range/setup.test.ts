import { expect, test } from 'vitest'
import '../../rules.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import type { RangeField, RangeRow } from './types.ts'
import { hashOf, stepList } from './values.ts'

const newGame = (range?: unknown, levels: Readonly<Record<string, number>> = { grobrax: 30 }): Game => {
  const roster = Object.fromEntries(Object.entries(levels).map(([key, lvl]) => [key, newRosterEntry(lvl)]))
  return new Game({
    seed: 1,
    state: { ...Game.newState(), roster, party: Object.keys(levels), ...(range !== undefined && { range }) },
  })
}
const rowOf = (game: Game, i = 0): RangeRow => game.rangeRows()[i]

test('the first use finds a line-up, whatever the save holds', () => {
  const fresh = newGame().range()
  expect(fresh).toMatchObject({ trialLvl: 80, team: { squad: 0 }, waves: [[{ id: 'reaver', lvl: 30 }]], wave: 0, log: [] })
  expect(fresh.marks).toEqual(Array(8).fill(null))
  for (const broken of [7, [], { waves: [[], []], cond: 5, own: {}, marks: [{}], log: [{ key: 'a' }], team: { squad: 12 } }])
    expect(newGame(broken).range()).toEqual(fresh)
})

test('what is stored keeps only what a player can set', () => {
  const { spd } = ENEMIES.reaver
  const row = {
    id: 'reaver',
    lvl: 900,
    hp: 0.3,
    atk: 0,
    spd: 5,
    tough: 2000,
    weak: ['fire'],
    act: 'step:1',
    immortal: 1,
    barrier: true,
  }
  const range = newGame({
    own: ['grobrax', 'trial:constructor', 'nobody', 'trial:dashas'],
    waves: [[], [row, { id: 'constructor' }, { id: 'reaver', spd, tough: 1e6, weak: ['ice', 'ice'], resist: ['ice', 'wind'] }]],
    wave: 9,
    cond: { energy: '0.5', sp: 7, cycles: 5, contact: false, seed: 12.5 },
    hack: { sp: true, intent: 'yes' },
    extra: { set: 'trikeshal' },
  }).range()
  expect(range.own).toEqual(['grobrax', 'trial:dashas'])
  expect(range.waves).toEqual([
    [],
    [
      { id: 'reaver', lvl: 150, atk: 0, spd: 10, tough: 990, barrier: true },
      { id: 'reaver', lvl: 1, tough: 1e6, weak: ['ice'], resist: ['wind'] },
    ],
  ])
  expect([range.wave, range.extra]).toEqual([1, {}])
  expect(range.cond).toMatchObject({ energy: 0.5, sp: 3, cycles: 5, contact: false, seed: 0 })
  expect(range.hack).toEqual({ immortal: false, sp: true, energy: false, intent: false })
})

test('a lent hero who joins fights under the own name, once', () => {
  const game = newGame()
  for (const key of ['trial:dashas', 'trial:hook']) game.rangeOwnToggle(key)
  game.rangeUseOwn()
  game.state.roster.dashas = newRosterEntry(20)
  expect([game.rangeKeys(), game.rangeTrialIds().includes('dashas')]).toEqual([['dashas', 'trial:hook'], false])
  expect([game.rangeOwnToggle('dashas'), game.rangeKeys()]).toEqual([true, ['trial:hook']])
})

test('the key of a set-up knows what decides a battle, and nothing else', () => {
  expect(['', 'abc'].map(hashOf)).toEqual(['45h', '3772q3'])
  const game = newGame()
  const key = game.rangeSetupKey()
  for (const about of ['bg', 'music', 'auto', 'cine'] as const) game.rangeCondStep(about, 1)
  game.range().hack.sp = true
  game.rangeAddWave()
  expect(game.rangeSetupKey()).toBe(key)
  // Equal ones have one key, whatever was set first, also when they were loaded.
  const steps = [
    () => game.rangeElemStep(0, 'ice', 1),
    () => game.rangeElemStep(0, 'quant', 1),
    () => game.rangeStep(0, 'spd', 1),
  ]
  const keys = [steps, steps.toReversed()].map((order) => {
    game.rangeWave(0)
    game.rangeLoadSet('doomsday')
    for (const step of order) step()
    return [game.rangeSetupKey(), new Game({ state: JSON.parse(JSON.stringify(game.state)) }).rangeSetupKey()]
  })
  expect(new Set(keys.flat()).size).toBe(1)
  game.rangeLevel(0, 31)
  game.rangeWave(0)
  game.rangeLevel(0, 31)
  expect(game.rangeSetupKey()).not.toBe(key)
})

test('one step back, and forward again', () => {
  const game = newGame()
  expect(game.rangeUndo()).toBe(false)
  game.rangeLoadSet('doomsday')
  const loaded = structuredClone(game.range())
  expect([game.rangeUndo(), rowOf(game)]).toEqual([true, { id: 'reaver', lvl: 30 }])
  game.rangeUndo()
  expect(game.range()).toEqual(loaded)
})

test('a set-up is kept in a slot and comes back whole', () => {
  const game = newGame()
  expect([game.rangeMarkSave(8), game.rangeMarkLoad(0), game.rangeMarkDrop(0)]).toEqual([false, false, false])
  game.rangeStep(0, 'hp', 1)
  game.rangeCondStep('ambush', 1)
  game.rangeMarkSave(0)
  const kept = game.rangeSnapshot()
  game.rangeRemove(0)
  game.rangeCondStep('ambush', 1)
  expect(game.rangeMarkSave(1)).toBe(false)
  // Through a save and back.
  const later = new Game({ seed: 1, state: structuredClone(game.state) })
  expect([later.rangeMarkLoad(0), later.rangeSnapshot()]).toEqual([true, kept])
})

test('a wave holds five foes, and only those that fit the stage', () => {
  const game = newGame()
  const boss = 'doomsday'
  const [elite] = game.rangeFoes('elite')
  const put = (id: string) => game.rangePut(id, game.rangeRows().length)
  game.rangePut(boss, 0)
  expect([put(boss), put(boss), put(elite), put('reaver')]).toEqual([true, true, false, true])
  game.rangeAddWave()
  expect([...Array(6)].map(() => put(elite))).toEqual([true, true, true, true, true, false])
  expect([game.rangeCopy(0), rowOf(game).lvl]).toEqual([false, 30])
})

test('another foe takes over the level alone, and a new one that of the last', () => {
  const game = newGame()
  game.rangeLevel(0, 44)
  game.rangeDummy(0)
  game.rangePut('hound', 0)
  game.rangePut('reaver', 5)
  expect(game.rangeRows()).toEqual([
    { id: 'hound', lvl: 44 },
    { id: 'reaver', lvl: 44 },
  ])
})

test.each<[RangeField, number[], [d: number, big?: boolean], number[]]>([
  ['tough', [990, 1e6, 20], [1], [1e6, 1e6, 30]],
  ['tough', [1e6, 15], [-1], [990, 10]],
  ['hpStart', [100, 50], [-1, true], [99, 49]],
  ['lvl', [1, 145], [1, true], [11, 150]],
  ['atk', [0, 1, 20], [-1], [0, 0.75, 10]],
])('%s from %j by %j comes to %j', (key, from, [d, big], to) => {
  const game = newGame()
  const stepped = from.map((value) => {
    Object.assign(rowOf(game), { [key]: value })
    game.rangeStep(0, key, d, big)
    return rowOf(game)[key]
  })
  expect(stepped).toEqual(to)
})

test('the usual number is not kept, and one between two choices finds both', () => {
  const game = newGame()
  game.rangeType(0, 'spd', ENEMIES.reaver.spd + 5)
  game.rangeStep(0, 'spd', -1)
  expect(rowOf(game)).toEqual({ id: 'reaver', lvl: 30 })
  expect([1, -1].map((d) => stepList([0.1, 0.25, 0.5, 1], 0.3, d))).toEqual([0.5, 0.25])
})

test('an element goes from weakness to resistance, and around to where it was', () => {
  const game = newGame()
  const [e] = ENEMIES.reaver.weak
  const states = [1, 1, 1].map((d) => {
    game.rangeElemStep(0, e, d)
    return [game.rangeElem(rowOf(game), e), 'weak' in rowOf(game)]
  })
  expect(states).toEqual([
    ['resist', true],
    ['normal', true],
    ['weak', false],
  ])
})

test('the team is a squad with members, an own choice, or the player alone', () => {
  const game = newGame(undefined, { grobrax: 80, dashas: 79, hook: 1 })
  game.state.squads = [[], ['hook'], [], ['dashas', 'hook']]
  expect([game.rangeTeamLvl(), game.rangeSquadStep(-1), game.rangeSquadStep(1), game.rangeSquadStep(1)]).toEqual([53, 3, 0, 1])
  expect([game.rangeUseSquad(2), game.rangeUseOwn(), game.rangeKeys()]).toEqual([false, false, ['hook']])
  game.rangeOwnToggle('trial:vaiho')
  game.rangeUseOwn()
  expect([game.rangeTrialLvl(-1, true), game.rangeTeamLvl()]).toEqual([70, 70])
  game.rangeOwnToggle('trial:vaiho')
  expect(game.rangeKeys()).toEqual(['grobrax'])
})

test('a seed is stepped, cleared at 0 and locked', () => {
  const game = newGame()
  expect([game.rangeSeedStep(1), game.rangeSeedStep(-1), game.rangeSeedLock(77), game.rangeSeedLock(77)]).toEqual([1, 0, 77, 0])
  game.rangeFight(500)
  expect(game.rangeSeedStep(1)).toBe(500)
})
