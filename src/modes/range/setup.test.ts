/*
 * Builds a real `Game` in each test, calls the range's functions on it and compares both what they
 * return and what they leave in the record. The record is handed out live, so a test that needs an
 * earlier state clones it or takes a snapshot before the next change. Many expectations put
 * several changing calls into one array; they run from left to right, and another order would give
 * other results. The cases cover stored data, the key, undo, slots, rows, team and seed.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import { rangeLoadSet } from './catalog.ts'
import { rangeCondStep, rangeSeedLock, rangeSeedStep } from './conditions.ts'
import { rangeKeys, rangeOf, rangeTeamLvl } from './record.ts'
import {
  rangeAddWave,
  rangeCopy,
  rangeDummy,
  rangeElem,
  rangeElemStep,
  rangeFoes,
  rangeLevel,
  rangePut,
  rangeRemove,
  rangeRows,
  rangeStep,
  rangeType,
  rangeWave,
} from './rows.ts'
import { rangeMarkDrop, rangeMarkLoad, rangeMarkSave, rangeSetupKey, rangeSnapshot, rangeUndo } from './setup.ts'
import { rangeOwnToggle, rangeSquadStep, rangeTrialIds, rangeTrialLvl, rangeUseOwn, rangeUseSquad } from './team.ts'
import type { RangeField, RangeRow } from './types.ts'
import { hashOf, stepList } from './values.ts'

/**
 * The keys of `levels` become both roster and party. `range` is spread in only when it is given,
 * so a plain call adds no such field, while a broken value goes in just as it is.
 */
const newGame = (range?: unknown, levels: Readonly<Record<string, number>> = { grobrax: 30 }): Game => {
  const roster = Object.fromEntries(Object.entries(levels).map(([key, lvl]) => [key, newRosterEntry(lvl)]))
  return new Game({
    seed: 1,
    state: { ...Game.newState(), roster, party: Object.keys(levels), ...(range !== undefined && { range }) },
  })
}
/**
 * This is the stored row itself: writing to it changes the set-up, as the stepping test does to
 * plant a starting value.
 */
const rowOf = (game: Game, i = 0): RangeRow => rangeRows(game)[i]

test('the first use finds a line-up, whatever the save holds', () => {
  const fresh = rangeOf(newGame())
  // The reaver's level 30 equals that of the only hero in the default roster.
  expect(fresh).toMatchObject({ trialLvl: 80, team: { squad: 0 }, waves: [[{ id: 'reaver', lvl: 30 }]], wave: 0, log: [] })
  expect(fresh.marks).toEqual(Array(8).fill(null))
  // A wrong type, a list, and an object whose parts are each unusable all end in the same record
  // as no save at all. Squad 12, for one, becomes squad 0.
  for (const broken of [7, [], { waves: [[], []], cond: 5, own: {}, marks: [{}], log: [{ key: 'a' }], team: { squad: 12 } }])
    expect(rangeOf(newGame(broken))).toEqual(fresh)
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
  const range = rangeOf(
    newGame({
      own: ['grobrax', 'trial:constructor', 'nobody', 'trial:dashas'],
      waves: [
        [],
        [
          row,
          { id: 'constructor' },
          { id: 'reaver', spd, tough: 1e6, weak: ['wind', 'ice', 'wind', 'soup'], resist: ['ice', 'elec'] },
        ],
      ],
      wave: 9,
      cond: { energy: '0.5', sp: 7, cycles: 5, contact: false, seed: 12.5 },
      hack: { sp: true, intent: 'yes' },
      extra: { set: 'trikeshal' },
    }),
  )
  // "grobrax" is in the roster and "trial:dashas" can be lent; the other two are dropped, and the
  // order stays.
  expect(range.own).toEqual(['grobrax', 'trial:dashas'])
  // Numbers with a range are clamped: level 900 to 150, speed 5 to 10, toughness 2000 to 990. A
  // multiplier has to be on its list, so hp 0.3 goes and atk 0 stays. `weak` without `resist` is
  // dropped, and so is `immortal: 1`, which isn't `true`. In the other reaver the foe's own speed
  // vanishes as usual, toughness 1e6 survives above the range, and ice, named on both sides, stays
  // a weakness.
  expect(range.waves).toEqual([
    [],
    [
      { id: 'reaver', lvl: 150, atk: 0, spd: 10, tough: 990, barrier: true },
      { id: 'reaver', lvl: 1, tough: 1e6, weak: ['wind', 'ice'], resist: ['elec'] },
    ],
  ])
  // Wave 9 becomes 1, the last index of two waves.
  expect([range.wave, range.extra]).toEqual([1, {}])
  // The text "0.5" is taken as a number. An sp of 7 isn't among the choices and comes back as 3,
  // not as the nearest choice, 5.
  expect(range.cond).toMatchObject({ energy: 0.5, sp: 3, cycles: 5, contact: false, seed: 0 })
  expect(range.hack).toEqual({ immortal: false, sp: true, energy: false, intent: false })
})

test('a lent hero who joins fights under the own name, once', () => {
  const game = newGame()
  for (const key of ['trial:dashas', 'trial:hook']) rangeOwnToggle(game, key)
  rangeUseOwn(game)
  game.state.roster.dashas = newRosterEntry(20)
  // The stored choice still said "trial:dashas" when the hero joined. The key changes in place, so
  // the order holds, and the kit can no longer be lent.
  expect([rangeKeys(game), rangeTrialIds(game).includes('dashas')]).toEqual([['dashas', 'trial:hook'], false])
  // Toggling the plain key removes the hero, which shows that the list holds the new key and not
  // both.
  expect([rangeOwnToggle(game, 'dashas'), rangeKeys(game)]).toEqual([true, ['trial:hook']])
})

test('the key of a set-up knows what decides a battle, and nothing else', () => {
  // Log entries keep their key in the save, so a different hash would part old fights from new
  // ones of the same set-up. These two values fail as soon as that happens.
  expect(['', 'abc'].map(hashOf)).toEqual(['45h', '3772q3'])
  const game = newGame()
  const key = rangeSetupKey(game)
  for (const about of ['bg', 'music', 'auto', 'cine'] as const) rangeCondStep(game, about, 1)
  rangeOf(game).hack.sp = true
  // The added wave is empty, and the key leaves out waves without a foe.
  rangeAddWave(game)
  expect(rangeSetupKey(game)).toBe(key)
  // Equal ones have one key, whatever was set first, also when they were loaded.
  const steps = [
    () => rangeElemStep(game, 0, 'ice', 1),
    () => rangeElemStep(game, 0, 'quant', 1),
    () => rangeStep(game, 0, 'spd', 1),
  ]
  // Each pass loads the set anew, so nothing of the pass before is left. The reversed order adds
  // the two elements and the speed the other way round, and each pass also takes the key after a
  // trip through JSON. All four keys must be one.
  const keys = [steps, steps.toReversed()].map((order) => {
    rangeWave(game, 0)
    rangeLoadSet(game, 'doomsday')
    for (const step of order) step()
    return [rangeSetupKey(game), rangeSetupKey(new Game({ state: JSON.parse(JSON.stringify(game.state)) }))]
  })
  expect(new Set(keys.flat()).size).toBe(1)
  rangeLevel(game, 0, 31)
  rangeWave(game, 0)
  rangeLevel(game, 0, 31)
  expect(rangeSetupKey(game)).not.toBe(key)
})

test('one step back, and forward again', () => {
  const game = newGame()
  expect(rangeUndo(game)).toBe(false)
  rangeLoadSet(game, 'doomsday')
  const loaded = structuredClone(rangeOf(game))
  // The step back stores the present state before it restores the old one, which is why the call
  // after it leads forward again.
  expect([rangeUndo(game), rowOf(game)]).toEqual([true, { id: 'reaver', lvl: 30 }])
  rangeUndo(game)
  expect(rangeOf(game)).toEqual(loaded)
})

test('a set-up is kept in a slot and comes back whole', () => {
  const game = newGame()
  // Slots run from 0 to 7, so 8 doesn't exist, and slot 0 has nothing yet to load or drop.
  expect([rangeMarkSave(game, 8), rangeMarkLoad(game, 0), rangeMarkDrop(game, 0)]).toEqual([false, false, false])
  rangeStep(game, 0, 'hp', 1)
  rangeCondStep(game, 'ambush', 1)
  rangeMarkSave(game, 0)
  const kept = rangeSnapshot(game)
  rangeRemove(game, 0)
  rangeCondStep(game, 'ambush', 1)
  // The only foe was removed, and a line-up without one isn't saved.
  expect(rangeMarkSave(game, 1)).toBe(false)
  // Through a save and back.
  const later = new Game({ seed: 1, state: structuredClone(game.state) })
  const replaced = rangeSnapshot(later)
  expect([rangeMarkLoad(later, 0), rangeSnapshot(later)]).toEqual([true, kept])
  // Loading a slot marks the whole set-up, so this brings back the changed ambush as well as the
  // empty wave.
  rangeUndo(later)
  expect(rangeSnapshot(later)).toEqual(replaced)
})

test('a wave holds five foes, and only those that fit the stage', () => {
  const game = newGame()
  const boss = 'doomsday'
  const [elite] = rangeFoes('elite')
  const put = (id: string) => rangePut(game, id, rangeRows(game).length)
  rangePut(game, boss, 0)
  // At a share of 0.8, three bosses take 3 × 160 = 480 of the stage's 572. An elite's 112 would
  // make 592 and is refused; a normal foe's 83.2 still fits, at 563.2.
  expect([put(boss), put(boss), put(elite), put('reaver')]).toEqual([true, true, false, true])
  rangeAddWave(game)
  // Five elites take 560 and fill the wave, so the sixth is refused, as is the copy after it.
  expect([...Array(6)].map(() => put(elite))).toEqual([true, true, true, true, true, false])
  expect([rangeCopy(game, 0), rowOf(game).lvl]).toEqual([false, 30])
})

test('a chosen foe takes over the level alone, also the same one, and a new one that of the last', () => {
  const game = newGame()
  rangeLevel(game, 0, 44)
  rangeDummy(game, 0)
  const tuned = structuredClone(rowOf(game))
  rangePut(game, tuned.id, 0)
  expect(rowOf(game)).toEqual({ id: tuned.id, lvl: 44 })
  rangeUndo(game)
  expect(rowOf(game)).toEqual(tuned)
  rangePut(game, 'hound', 0)
  rangeUndo(game)
  expect(rowOf(game)).toEqual(tuned)
  // This second call goes forward, so the hound is back before the next foe is put.
  rangeUndo(game)
  // Index 5 lies past the end of a single row, and the foe is simply appended.
  rangePut(game, 'reaver', 5)
  expect(rangeRows(game)).toEqual([
    { id: 'hound', lvl: 44 },
    { id: 'reaver', lvl: 44 },
  ])
})

// Toughness goes from 990 straight to 1e6 and back, without values between. Level 145 plus the big
// step of 10 stops at 150, and the lowest multiplier stays where it is.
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
    rangeStep(game, 0, key, d, big)
    return rowOf(game)[key]
  })
  expect(stepped).toEqual(to)
})

test('the usual number is not kept, and one between two choices finds both', () => {
  const game = newGame()
  rangeType(game, 0, 'spd', ENEMIES.reaver.spd + 5)
  // One step of 5 down lands on the reaver's own speed, so the field disappears from the row.
  rangeStep(game, 0, 'spd', -1)
  expect(rowOf(game)).toEqual({ id: 'reaver', lvl: 30 })
  expect([1, -1].map((d) => stepList([0.1, 0.25, 0.5, 1], 0.3, d))).toEqual([0.5, 0.25])
})

test('an element goes from weakness to resistance, and around to where it was', () => {
  const game = newGame()
  const [e] = ENEMIES.reaver.weak
  const states = [1, 1, 1].map((d) => {
    rangeElemStep(game, 0, e, d)
    return [rangeElem(rowOf(game), e), 'weak' in rowOf(game)]
  })
  // Both lists appear with the first change and go together once they match the foe's own again.
  expect(states).toEqual([
    ['resist', true],
    ['normal', true],
    ['weak', false],
  ])
})

test('the team is a squad with members, an own choice, or the player alone', () => {
  const game = newGame(undefined, { grobrax: 80, dashas: 79, hook: 1 })
  game.state.squads = [[], ['hook'], [], ['dashas', 'hook']]
  // Squad 0 counts the whole party here: (80 + 79 + 1) / 3 gives 53. Stepping back from 0 wraps
  // around to 3, and stepping on passes over squads without members.
  expect([rangeTeamLvl(game), rangeSquadStep(game, -1), rangeSquadStep(game, 1), rangeSquadStep(game, 1)]).toEqual([53, 3, 0, 1])
  expect([rangeUseSquad(game, 2), rangeUseOwn(game), rangeKeys(game)]).toEqual([false, false, ['hook']])
  rangeOwnToggle(game, 'trial:vaiho')
  rangeUseOwn(game)
  expect([rangeTrialLvl(game, -1, true), rangeTeamLvl(game)]).toEqual([70, 70])
  rangeOwnToggle(game, 'trial:vaiho')
  // With the last own hero gone the team falls back to grobrax instead of being empty.
  expect(rangeKeys(game)).toEqual(['grobrax'])
})

test('a seed is stepped, cleared at 0 and locked', () => {
  const game = newGame()
  // Locking the seed that is already locked clears it.
  expect([rangeSeedStep(game, 1), rangeSeedStep(game, -1), rangeSeedLock(game, 77), rangeSeedLock(game, 77)]).toEqual([
    1, 0, 77, 0,
  ])
  game.rangeFight(500)
  // From a cleared seed the step takes up the 500 of the fight, where before any fight it gave 1.
  expect(rangeSeedStep(game, 1)).toBe(500)
})
