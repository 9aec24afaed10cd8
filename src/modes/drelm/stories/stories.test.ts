/*
 * Plays the storyteller's two missions and his tales through a real Game, without a screen. The
 * bare import of rules.ts is there for its side effects, and ashore builds a fresh game for each
 * test, so no state passes between them. The tests then walk to places with visit, or answer a
 * script by hand, and read the outcome from the quests and flags in game.state. The order of
 * visits is part of what is tested, since each one moves the state on which the next depends.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { answer, visit } from '../../../world/stories/test-story.ts'
import { drelmAlert } from '../guide.ts'
import { drelmFinish } from '../run.ts'
import { drelm, drelmAfterDue, drelmUnlocked } from '../season.ts'

/**
 * Split at the spaces into four flag names, which ashore sets to true.
 */
const LANDED = 'lf_arrived lf_cloud_in lf_haven_in lf_haven_talk'.split(' ')
/**
 * The same place that quests.ts writes as 'lf_alley:f'.
 */
const CAGE = { map: 'lf_alley', mark: 'f' }

/**
 * Starts a new game past the landing by setting its flags directly instead of playing up to it.
 * The fixed seed keeps chance the same from run to run.
 */
function ashore(): Game {
  const game = new Game({ seed: 1 })
  for (const flag of LANDED) game.state.flags[flag] = true
  return game
}

test('three foes become thirty, and the tales can be fought', () => {
  const game = ashore()
  const { quests, flags } = game.state
  // Records the state of the mission after each visit, in order. The cage is visited twice on
  // purpose: the first visit leads to witness, the second must leave it there, and only the talk
  // at mark q in lf_cloud brings tell.
  const steps = [CAGE, CAGE, { map: 'lf_cloud', mark: 'q' }].map((place) => {
    visit(game, place)
    return quests.drelm_tale
  })
  // Until the corrections reach the cage the mode stays locked and gives no alert, even though the
  // mission is already at its last step.
  expect([steps, drelmUnlocked(game), drelmAlert(game)]).toEqual([['witness', 'witness', 'tell'], false, false])
  // Read just before the closing visit, so that the difference below is the reward alone, whatever
  // the game started with.
  const { jade } = game.state
  visit(game, CAGE)
  // The last talk has to do all of this at once: close the mission, set drelm_open, pay the 40
  // jade of PAY.tale and raise the alert.
  expect([quests.drelm_tale, flags.drelm_open, game.state.jade - jade, drelmAlert(game)]).toEqual(['done', true, 40, true])
})

// Who keeps the counter changes with the story.
test.each([[[]], [['lf_q8_done']], [['lf_q8_done', 'q9']]])('the cage gets its cover while %j', (later) => {
  // Runs once for each of three lists. Each list is wrapped in an array of its own in the table,
  // because a row is spread over the arguments; without the wrapper an empty list would pass no
  // argument at all.
  const game = ashore()
  const { quests, flags } = game.state
  // Turns the list into flags: ['lf_q8_done'] becomes { lf_q8_done: true }, and an empty list adds
  // nothing. This merges into the existing flags, so those set by ashore stay.
  Object.assign(flags, { drelm_open: true }, Object.fromEntries(later.map((flag) => [flag, true])))
  // The first mission is put straight to done, so that the next visit to the cage can begin the
  // second one.
  quests.drelm_tale = 'done'
  // The third case also needs a finished mission, which a flag can't give; the length of the list
  // picks that case out.
  if (later.length > 1) quests.grethax_q9 = 'done'
  visit(game, CAGE)
  // The keeper of the counter is at mark i in the middle case and at mark n in the other two:
  // lengths 0, 1 and 2 give n, i and n.
  visit(game, { map: 'lf_haven', mark: later.length === 1 ? 'i' : 'n' })
  // The scene after the story is due for stage 1 and not for stage 2, in keeping with a step that
  // asks for the first stage.
  expect([quests.drelm_decor, drelmAfterDue(game, 1), drelmAfterDue(game, 2)]).toEqual(['listen', true, false])
  // The page is closed over the summary of the first tale.
  Object.assign(drelm(game), { run: { n: 1, scores: [1, 1], team: [[], []], caco: ['', ''] } })
  // Ends the run put in place above without fighting it. That run is stage 1, with two entries in
  // each list, one for each node. A score of 1 + 1 = 2 is enough here, since the step wants the
  // story heard to its end and sets no number of points.
  drelmFinish(game)
  visit(game, CAGE)
  // Once told, the scene after the story is no longer due, so another run of stage 1 would not
  // bring it back at this step.
  expect([quests.drelm_decor, drelmAfterDue(game, 1)]).toEqual(['lift', false])
  visit(game, CAGE)
  // The item count is compared whole and not as a difference, so it holds only while nothing
  // earlier on this path gives an exp3.
  expect([quests.drelm_decor, flags.drelm_looked, game.state.inv.items.exp3]).toEqual(['done', true, 1])
})

test('the storyteller tells the next tale whenever he is asked', () => {
  const game = ashore()
  // Replaces the whole quests object instead of merging into it, so these two missions are the
  // only ones this game knows. A reference to the old object taken before this line would no
  // longer follow the game.
  Object.assign(game.state, { quests: { drelm_tale: 'done', drelm_decor: 'done' } })
  game.state.flags.drelm_open = true
  // Plays the storyteller's script once and sums up what was said: the number of lines, and the
  // first 13 letters and spaces of the second line, enough to tell one tale from another. It reads
  // the second because the tale is recognised there and not in the first line. Should fewer than
  // two lines be said, the slice throws and the test fails.
  const first = () => {
    game.runScript('lf_flyziron')
    const said: string[] = []
    // The limit of 40 steps keeps a script that circles back to its menu from hanging the test; it
    // would then fail on the number of lines.
    for (let n = 0; game.busy() && n < 40; n++) {
      if (game.pending?.type === 'say') said.push(game.pending.text)
      // Answers every kind of step, not just spoken lines, or the loop would stay at a choice. The
      // line is noted before this, because answering moves pending on.
      answer(game, 1)
    }
    return [said.length, said[1].slice(0, 13)]
  }
  // Both calls share one game and run from left to right, so the second shows that the storyteller
  // has moved on to another tale.
  expect([first(), first()]).toEqual([
    [9, 'Жил на станци'],
    [10, 'Поймал царь з'],
  ])
})
