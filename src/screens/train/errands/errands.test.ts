/*
 * Plays the conductor's errands the way a player would: a quest is set, then the test visits
 * whatever place the quest points to until it is done. Rewards are compared with a snapshot of the
 * state taken beforehand, so the checks follow the quest table rather than fixed sums. The last
 * test takes one person's facts in order and then beyond the end of the list.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { QUESTS } from '../../../core/content/quests.ts'
import { Game } from '../../../world/game.ts'
import { visit } from '../../../world/stories/test-story.ts'
import { hidreskanOwns } from '../coatroom/outfits.ts'
import { HIDRESKAN_FACTS } from './fact-table.ts'

/**
 * Story flags set by hand, so that the errands can be tested without playing the story that comes
 * before them.
 */
const BEFORE = 'chaos intro storm doom express_intro departed queklim_arrive plains_met mabreska_intro underworld'

test.each(['pc_rewards', 'pc_disc', 'pc_guests', 'pc_cabins'])(
  '%s is played by going where it leads, and pays what the log shows',
  (quest) => {
    const game = new Game({ seed: 1 })
    const { state } = game
    for (const flag of BEFORE.split(' ')) state.flags[flag] = true
    game.fixMissions(true)
    game.setQuest(quest, Object.keys(QUESTS[quest].steps)[0])
    const before = structuredClone(state)
    // The limit of four turns makes a stuck quest fail at the check below instead of looping
    // forever.
    for (let turn = 0; turn < 4 && state.quests[quest] !== 'done'; turn++) visit(game, game.questTarget()!)
    expect(state.quests[quest]).toBe('done')

    const { credits = 0, items } = QUESTS[quest].reward!
    expect(state.credits - before.credits).toBe(credits)
    // An item the player did not have before is missing from the snapshot, hence the 0.
    for (const [id, n] of Object.entries(items ?? {})) expect(state.inv.items[id] - (before.inv.items[id] ?? 0)).toBe(n)
    // The pajamas and the lullaby record belong to pc_disc alone; the other three errands must
    // leave both untouched.
    expect([hidreskanOwns(game, 'pajamas'), state.record]).toEqual(quest === 'pc_disc' ? [true, 'lullaby'] : [false, null])
  },
)

test('in the frozen city Brokefas first meets the hero, then mends the record', () => {
  const game = new Game({ seed: 1 })
  for (const flag of `${BEFORE} returned`.split(' ')) game.state.flags[flag] = true
  game.setQuest('pc_disc', 'brokefas')
  // Visits the same spot twice and notes the state after each visit. The first sets concert_plan
  // and leaves the quest at 'brokefas'; the second moves it on to 'play'.
  const steps = [0, 1].map(() => {
    visit(game, { map: 'j_workshop', mark: 'k' })
    return [game.state.flags.concert_plan, game.state.quests.pc_disc]
  })
  expect(steps).toEqual([
    [true, 'brokefas'],
    [true, 'play'],
  ])
})

test('facts come in their order, and go on at random when all are heard', () => {
  const game = new Game({ seed: 1 })
  const facts = HIDRESKAN_FACTS.lablun!.map(([, lines]) => lines.map((line) => `hidreskan|${line}`))
  for (const fact of facts) {
    // Checked before each fact, the last included, so the flag may appear no sooner than when the
    // final one is heard.
    expect(game.state.flags.facts_heard_lablun).toBeUndefined()
    expect(game.hidreskanFact('lablun')).toEqual(fact)
  }
  expect(game.state.flags.facts_heard_lablun).toBe(true)
  // The pick is now random, so the test asks just that it is one of the known facts. An unknown
  // name gives an empty list.
  expect(facts).toContainEqual(game.hidreskanFact('lablun'))
  expect(game.hidreskanFact('nobody')).toEqual([])
})
