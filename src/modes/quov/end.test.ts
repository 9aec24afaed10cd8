/*
 * Checks how a run ends and what is left of it: the pay for a win, rewards held back for want of
 * stamina, giving up the first test, and what survives storing and loading. Most tests take a
 * ready run, push it to its end or damage its stored form, then compare the state. Closing the
 * summary with resume is what takes the hero out of the run, so checks on the result come before
 * it.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { RELIC_SETS } from '../../core/content/relics.ts'
import { Game } from '../../world/game.ts'
import { newState, type QuovRun } from '../../world/state.ts'
import { quovStart } from './begin.ts'
import { quovAbort, quovClaim, quovClaims, quovComplete, quovFail } from './end.ts'
import { quovDowned } from './run.ts'
import { TUN } from './tables.ts'
import { testRun } from './test-run.ts'

// The first clear pays 3 × 60 = 180 jade and 3 × 2000 = 6000 credits and leaves the 5 stamina
// alone. Tracks need both a first clear and world 3 or later.
test.each([
  [
    'the first clear is free and pays threefold',
    { world: 4, first: true, power: 5 },
    { jade: 180, credits: 6000, pairs: 2, power: 0, tracks: 1 },
  ],
  [
    'a later one costs stamina',
    { world: 2, first: false, power: 40 },
    { jade: 60, credits: 2000, pairs: 1, power: 40, tracks: 0 },
  ],
])('%s', (_, { world, first, power }, pays) => {
  const { game, run } = testRun({ world })
  const { state } = game
  const { jade, credits } = state
  Object.assign(state, { power, powerAt: game.now() })
  // quovComplete reads this flag before it sets it, so the fixture has to be right beforehand.
  expect(!state.flags[`quov_clear_${world}`]).toBe(first)
  quovComplete(game)
  expect(run.result).toMatchObject({ win: true, first, pending: false, jade: pays.jade, power: pays.power })
  expect([state.jade - jade, state.credits - credits, state.power]).toEqual([pays.jade, pays.credits, power - pays.power])
  // A pair is two planar relics, so two pairs put four in the inventory.
  expect([state.inv.relics.filter(({ set }) => RELIC_SETS[set].planar).length, state.inv.items.tracks ?? 0]).toEqual([
    2 * pays.pairs,
    pays.tracks,
  ])
  // The end comes once.
  quovComplete(game)
  // Neither call may pay again or turn the win into a defeat, since the run already has a result.
  quovFail(game)
  expect([state.jade - jade, game.pending]).toMatchObject([pays.jade, { ui: 'quov_end', res: run.result }])
  game.resume()
  const [machine] = game.map.ents.filter((ent) => ent.kind === 'prop' && ent.def.obj === 'quov_machine')
  expect([state.quov, state.map, game.player.x, game.player.y, state.dir]).toEqual([
    null,
    'vo_office',
    machine.x,
    machine.y + 1,
    'up',
  ])
})

test('without stamina a reward waits at the machine, which holds three', () => {
  const { game } = testRun({ world: 2 })
  const { state } = game
  // Each round is one stamina short. Three rewards fill the queue, and the fourth win is marked
  // both pending and full.
  const results = Array.from({ length: 4 }, () => {
    Object.assign(state, { power: TUN.power - 1, powerAt: game.now() })
    if (!state.quov) quovStart(game, 2, 'glaiqua')
    quovComplete(game)
    const { result } = state.quov!
    game.resume()
    return [result!.pending, !!result!.full]
  })
  expect(results).toEqual([...Array(3).fill([true, false]), [true, true]])
  const { jade } = state
  // The refused claim must leave all three rewards in place.
  expect([quovClaim(game, 0), quovClaims(game).length]).toEqual([undefined, 3])
  state.power = TUN.power
  // Exactly enough stamina pays one reward: the oldest goes, two stay, and the stamina falls to 0.
  expect(quovClaim(game, 0)).toHaveLength(3)
  expect([quovClaims(game).length, state.power, state.jade - jade]).toEqual([2, 0, TUN.jade])
})

test('the first test can be failed and taken again', () => {
  const game = new Game({ seed: 1 })
  game.setQuest('quov_beta', 'enter')
  game.runScript('quov_terminal')
  while (game.pending) game.resume()
  expect([game.state.quests.quov_beta, game.state.quov?.tut]).toEqual(['run', true])
  // Giving up sets the quest back to 'enter', so the terminal can start it again. With no run
  // left, a second call returns false.
  expect(quovAbort(game)).toBe(true)
  game.resume()
  expect([game.state.quests.quov_beta, game.state.quov, quovAbort(game)]).toEqual(['enter', null, false])
})

/**
 * The trip through JSON gives the new game its own copy, as a stored state would.
 */
const load = (state: object) => new Game({ seed: 3, state: JSON.parse(JSON.stringify(state)) })

// Each case spoils one thing. 'constructor' is a key that plain objects inherit, so a careless
// lookup would find it, and a string of fragments would be joined by += instead of added.
test.each<[what: string, damage: (run: QuovRun) => void]>([
  ['a world that is not there', (run) => Object.assign(run, { world: 9 })],
  ['a Path of no run', (run) => Object.assign(run, { path: 'constructor' })],
  ['an empty team', (run) => Object.assign(run, { team: ['nobody'] })],
  ['fragments that are no number', (run) => Object.assign(run, { frag: '50' })],
  ['a domain beyond the plan', (run) => Object.assign(run, { d: 99 })],
  ['no domain', (run) => Object.assign(run, { dom: null })],
  ['another room than the hero is in', (run) => Object.assign(run.dom, { layout: 'quov_boss' })],
  ['a guard who is gone', (run) => delete run.dom.groups[1]],
  ['foes that are no list', (run) => Object.assign(run.dom.groups, { 1: { g: 'reaver', lvl: 8 } })],
])('a run with %s is lost, and nothing else is', (_, damage) => {
  const { game } = testRun()
  const state = JSON.parse(JSON.stringify(game.serialize()))
  // The undamaged run loads whole, so the null below comes from the damage.
  expect(load(state).state.quov).toEqual(state.quov)
  damage(state.quov)
  // Only the first of these claims is well formed, hence the count of 1.
  state.quovClaims = [{ world: 2, sets: [{ set: 'station', rl: 6 }] }, { world: 'x' }, null]
  const again = load(state)
  expect([again.state.quov, again.state.map, quovClaims(again).length]).toEqual([null, 'vo_office', 1])
  expect(again.state.roster).toEqual(load(game.state).state.roster)
})

test('blessings that this version lacks are left out of a stored run', () => {
  const { game, run } = testRun()
  run.bless.push({ id: 'of_tomorrow', lvl: 1 })
  // Only the unknown blessing goes; the run itself is kept.
  expect(load(game.serialize()).state.quov).toEqual({ ...run, bless: [] })
  // Repeated and unknown Paths are dropped as well.
  expect(load({ ...newState(), quovPaths: ['sasil', 'sasil', 'x'] }).state.quovPaths).toEqual(['sasil'])
})

test('a defeat is no way back: the run has failed when the page is opened again', () => {
  const { game, run } = testRun()
  for (const key of run.team) run.hp[key] = 0
  // With the whole team at 0 HP, loading itself ends the run and shows the summary.
  expect(load(game.serialize()).pending).toMatchObject({ ui: 'quov_end', res: { win: false } })
  run.tut = true
  // In the first test the same stored team comes back with nobody down.
  expect(quovDowned(load(game.serialize()))).toEqual([])
})
