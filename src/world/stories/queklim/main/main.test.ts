/*
 * Plays the chapter from the city gate to the flag rivet_done and checks what the game state holds
 * at the end. Each test gets fresh games from insideTheGate, and playTo drives a game until the
 * named flag is reached, answering prompts on the way. The stages to check are cut out of
 * FESTIVAL_STAGES, so the first test follows that list and keeps no copy of it. The other two
 * tests cover interruptions: one compares a run with closed pages to a straight run, the other
 * gives up on a puzzle and then carries on with the same game.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { FESTIVAL_STAGES } from '../../../saves/story-repairs.ts'
import { scriptObjective } from '../../../scenes/story-index.ts'
import { answer, playTo } from '../../test-story.ts'
import { insideTheGate } from './test-gate.ts'

/**
 * The source list has the later stages first, so it is turned round to run in story order.
 * toReversed returns a new array; reverse would reorder the imported list for its other users too.
 */
const ALL = FESTIVAL_STAGES.toReversed()
/**
 * The stages from fort_met up to, but not including, returned. Both flags must be in the list:
 * findIndex gives -1 for a missing one, and slice counts a negative index from the end, which
 * would pick a different range.
 */
const STAGES = ALL.slice(
  ALL.findIndex(([flag]) => flag === 'fort_met'),
  ALL.findIndex(([flag]) => flag === 'returned'),
)

// One full run for each value of pick, which playTo receives as its choice of answer. It shows
// that the story reaches the same end whichever answers are taken; %i puts the value into the
// test's title.
test.each([0, 1, 2])('the objective leads through every stage to the upper door, with answer %i', (pick) => {
  // The run stops at rivet_done, so what follows describes the state at the threshold of the upper
  // door.
  const { state } = playTo('rivet_done', insideTheGate(), { pick })
  // Keeps the stages that fail either condition: the flag is not set, or the script has no recap.
  // Comparing the leftovers with an empty array, instead of checking a boolean, makes a failure
  // print the flag and script pairs that were skipped.
  expect(STAGES.filter(([flag, script]) => !state.flags[flag] || !state.recaps.includes(script))).toEqual([])
  // The expected text is looked up from the script u_door, so rewording the objective does not
  // break the test.
  expect(state.obj).toBe(scriptObjective('u_door'))
  // Order counts here. The gate helper recruits dashas and veklaith after the hero the new game
  // starts with, and vaiho joins during the run, so she comes last.
  expect(state.party).toEqual(['grobrax', 'dashas', 'veklaith', 'vaiho'])
  // The roster may hold more than the party: hook is in it without having a place among the four.
  // Object.keys follows the order of insertion, so this also checks that hook was added after the
  // others.
  expect(Object.keys(state.roster)).toEqual([...state.party, 'hook'])
})

// Compares two complete runs that differ only in the closing option. Equality covers both halves
// of the title: a lost reward would leave the broken run with less, and a scene paid out twice
// would leave it with more.
test('a page that is closed in the middle of a scene loses nothing and gains nothing', () => {
  // insideTheGate is called inside the map, so each run owns its game and nothing leaks from the
  // first into the second. Both start from the same seed, which keeps them comparable.
  const [straight, broken] = [false, true].map((closing) => playTo('rivet_done', insideTheGate(), { closing }).state)
  // The second argument of expect is the message shown on failure. Without it the loop would not
  // say which field differed. toEqual is needed because flags and party are objects, different
  // ones in each run.
  for (const field of ['obj', 'flags', 'credits', 'jade', 'party'] as const) expect(broken[field], field).toEqual(straight[field])
  // Checked apart from the loop because the count sits deeper in the state, under inv.items, where
  // the list of top-level fields does not reach.
  expect(broken.inv.items.exp2).toBe(straight.inv.items.exp2)
})

// Covers the way out of the puzzle: leaving it must not count as solving it, and must not block
// the story either.
test('a pump that is left unsolved waits for another try', () => {
  // The game itself is kept, not just its state, because the test goes on to run a script in it
  // and later hands it back to playTo.
  const game = playTo('bp_in', insideTheGate())
  // Started by hand, since playTo would answer the puzzle as part of its run and the test needs to
  // give up on it.
  game.runScript('j_pump')
  // Steps through the scene until the game is no longer busy. Each turn has to settle what is
  // pending, or the loop would not end.
  while (game.busy()) {
    // A pending request of type ui is resumed with false, which stands for leaving the pump
    // unsolved. Other prompts get the ordinary answer, so the rest of the scene plays through as
    // usual.
    if (game.pending?.type === 'ui') game.resume(false)
    else answer(game)
  }
  // Undefined and not merely false: the flag must not have been written at all.
  expect(game.state.flags.pump_on).toBeUndefined()
  // The same game is played on from the abandoned attempt, not a fresh one. Reaching pump_on
  // therefore proves that the puzzle is offered again, and mf_leisure that the story goes on from
  // it.
  expect(playTo('pump_on', game).state.flags.mf_leisure).toBe(true)
})
