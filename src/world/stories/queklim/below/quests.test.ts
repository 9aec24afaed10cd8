/*
 * Plays the side quests of quests.ts through a real Game with a fixed seed and a clock the tests
 * move by hand. A test first raises the story flags up to a chosen point, then calls visit on
 * places given as map and mark, and reads the outcome from state.quests, which holds the key of
 * the current step or 'done'. Together the tests check that quests can be finished and pay once,
 * that the examination keeps its one-paper-a-day rule, that work done early counts, and that the
 * letter lowers rumour prices.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { Game } from '../../../game.ts'
import { buyRumor, rumorsFor } from '../../../shops/rumors.ts'
import { visit } from '../../test-story.ts'
import { quests } from './quests.ts'

/**
 * In milliseconds, the unit Date.UTC returns: 24 * 3,600,000 = 86,400,000.
 */
const DAY = 24 * 3600e3
/**
 * The order matters, because reaching() takes everything up to and including a flag as already
 * happened. The list runs over two lines, so it is split on runs of whitespace; splitting on a
 * single space would leave a line break and indentation inside the entries.
 */
const STORY =
  `queklim_arrive plains_met mabreska_intro fort_met leaf_torn fled bp_in pump_on brigevro underworld hook_met club moles
  vegyx_trial mine_deep mine_done night_talk rivet_intro rust_done settle_in rivet_done returned finale_open`.split(/\s+/)

/**
 * The same place that quests.ts writes as 'u_mine:c'. All three steps of un_carts point to it, so
 * one constant serves for taking up the quest and for each paper.
 */
const SIBE = { map: 'u_mine', mark: 'c' }
const COOK = { map: 'u_pazuren', mark: 'k' }

/** A game in which the story has come as far as this flag, and its clock. */
function reaching(flag: string) {
  // The time sits in an object so that the game and the test share it: the arrow function reads
  // clock.now at each call, and a later clock.now += DAY is seen by the game. Starting at noon UTC
  // keeps each 24-hour step well away from midnight, so one step crosses exactly one UTC date
  // change.
  const clock = { now: Date.UTC(2030, 0, 1, 12) }
  const game = new Game({ seed: 1, clock: () => clock.now })
  // The + 1 takes in the named flag itself: 'plains_met' is at index 1, so slice(0, 2) sets
  // queklim_arrive and plains_met. A flag that is not in STORY gives index -1 and so slice(0, 0),
  // which sets nothing and raises no error; a misspelt name would show up only as a failing quest.
  for (const set of STORY.slice(0, STORY.indexOf(flag) + 1)) game.state.flags[set] = true
  // The main missions pay for all that at once.
  game.missionTick()
  // The clock goes back to the caller along with the game, since moving it is how a test lets days
  // pass.
  return { game, clock }
}

// un_magic is run twice, once from 'underworld' and once from the last flag, because a guest may
// come to it early or late in the story. The `as const` on the table keeps the quest names as
// literal types, which lets quests[quest] below be indexed without a cast.
test.each([
  ['un_magic', 'underworld', { map: 'u_gumbrel', mark: 'z' }],
  ['un_magic', 'finale_open', { map: 'u_gumbrel', mark: 'z' }],
  ['un_carts', 'mine_deep', SIBE],
  ['ri_screen', 'finale_open', { map: 'u_rivet', mark: 'U' }],
  ['pz_cook', 'rivet_done', COOK],
] as const)('%s, begun at %s, leads to its end and pays what it promised once', (quest, flag, giver) => {
  const { game, clock } = reaching(flag)
  const { state } = game
  let paid = 0
  // Bound to the game because it is called below as a plain function, which would otherwise lose
  // its `this`. It has to be taken before game.give is replaced, or the wrapper would call itself
  // without end.
  const give = game.give.bind(game)
  // The replacement sits on this one instance, so other tests keep the ordinary give. It must
  // still pass the pack on and return the result, or the rewards would be counted and never reach
  // the state.
  game.give = (pack) => {
    // Credits count only while a script whose name begins with the quest id is running, which
    // keeps payments from other sources out of the sum. With no script running the optional chain
    // gives undefined and nothing is added; a pack without credits adds 0.
    if (game.script?.name.startsWith(quest)) paid += pack?.credits ?? 0
    return give(pack)
  }

  // Remembers where the quest was last played, so that the place can be visited once more after
  // the end. The type is borrowed from visit's second parameter, because the giver's literal type
  // would be too narrow for the targets assigned later.
  let place: Parameters<typeof visit>[1] = giver
  visit(game, giver)
  // Eight turns are a ceiling, not an expected count: the loop stops as soon as the quest is done,
  // and a quest that gets stuck ends the loop and fails on the expectation below instead of
  // hanging the run.
  for (let turn = 0; turn < 8 && state.quests[quest] !== 'done'; turn++) {
    // The target is asked for anew on each turn because it moves with the step. In ri_screen, for
    // example, it goes from u_rivet2:t to u_rivet:J and then to j_mabreska:q. The `!` holds only
    // while the quest is unfinished, which the loop condition has just checked.
    place = game.questTarget()!
    visit(game, place)
    // A day passes after each visit so that un_carts, which allows one paper a day, can go on. The
    // quests without such a rule are not held up by it.
    clock.now += DAY
  }
  // Both the place of the last step and the giver are visited again after the end, as these are
  // the likeliest spots for a reward to be handed out a second time.
  for (const again of [place, giver]) visit(game, again)
  expect(state.quests[quest]).toBe('done')
  // An exact match catches a missing payment as well as a double one: for un_carts the sum must be
  // 6000, and a repeat on the second visit would make it 12000.
  expect(paid).toBe(quests[quest].reward.credits)
})

test('the examination keeps what was solved, and its next paper waits for another day', () => {
  const { game, clock } = reaching('mine_deep')
  const { state } = game
  const asked: string[] = []
  // One sitting with Sibe, in which each puzzle put to the guest is noted and then solved unless
  // it is the one named as failing. push returns the new length, which is at least 1, so the first
  // half is true each time and is there only to record; the answer comes from the second half.
  const sit = (failing = '') => visit(game, SIBE, (puzzle) => asked.push(puzzle) > 0 && puzzle !== failing)
  sit()
  // Failing at cart2 leaves the first paper half done: cart1 is solved, cart2 and cart3 are not,
  // and the quest therefore stays at day1.
  sit('cart2')
  expect(state.quests.un_carts).toBe('day1')
  sit()
  sit()
  // Four sittings on the same day ask for cart1 once, since its solution was kept, for cart2
  // twice, since it failed once, and for cart3 once. No puzzle of the next paper is in the list,
  // although the first paper is finished, because the clock has not moved yet.
  expect(asked).toEqual(['cart1', 'cart2', 'cart2', 'cart3'])
  // A single day is enough to open the second paper, and the one sitting after it carries the
  // quest past day2 to day3.
  clock.now += DAY
  sit()
  expect(state.quests.un_carts).toBe('day3')
})

// Each letter of the first column is a mark on the map u_pazuren, where quests.ts places the two
// switchboards at m and n. With m alone one of the two is still to do, so the cook sends the guest
// to 'power'; with both the quest passes over that step and goes straight to 'taste'.
test.each([
  ['m', 'power'],
  ['mn', 'taste'],
])('the switchboards %s, set right before the cook asks, count', (marks, step) => {
  const { game } = reaching('rivet_done')
  // Iterating over a string yields its characters, so 'mn' makes two visits, first to m and then
  // to n.
  for (const mark of marks) visit(game, { map: 'u_pazuren', mark })
  // Setting the switchboards right must not move the quest by itself. It waits at its first step
  // until the cook has been spoken to, and only that visit takes the earlier work into account.
  expect(game.state.quests.pz_cook).toBe('salt')
  visit(game, COOK)
  expect(game.state.quests.pz_cook).toBe(step)
})

test("the orphanage's letter takes a tenth off Queblik's rumours", () => {
  const { game } = reaching('finale_open')
  // The full price is read before the letter is delivered, as the list shows the reduced one
  // afterwards. The id is kept too, so that the purchase below is of this same rumour.
  const [{ id, cost }] = rumorsFor(game, 'queblik_mabreska')
  // Jumps straight to the last step, so the test covers only the delivery and what follows from
  // it; the way there is played in the first test.
  game.setQuest('ri_screen', 'parcel')
  visit(game, game.questTarget()!)
  // The purse is overwritten after the visit, which removes whatever the quest and the missions
  // have paid. It then holds exactly the new price of the first rumour.
  game.state.credits = rumorsFor(game, 'queblik_mabreska')[0].cost
  // With a full price of 1000 this expects 900. toBe compares exactly, with no allowance for
  // floating-point error.
  expect(game.state.credits).toBe(cost * 0.9)
  expect(buyRumor(game, id)).toBe(true)
  // Ending at exactly zero shows that the shop charges the reduced price and does not merely
  // display it.
  expect(game.state.credits).toBe(0)
})
