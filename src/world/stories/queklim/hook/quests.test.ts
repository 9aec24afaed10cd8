/*
 * Plays Todrem's three quests on a real Game, without drawing anything, to prove that messages
 * start them and that the markers alone lead to the end. A fresh game gets the story flags, its
 * messages are read until none is due, and then follow visits the current marker again and again
 * until the quest is no longer under way. One of the two playthroughs also saves and reloads at
 * each new pause, so the game object changes along the way and callers must keep the one that
 * follow returns. Two shorter tests jump straight to a step to check goals that may be met in any
 * order.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { chatAuto, chatSync } from '../../../chats/chats.ts'
import { quyplesTarget } from '../../../field/bystanders.ts'
import { useProp } from '../../../field/interaction.ts'
import { placePlayer } from '../../../field/loading.ts'
import { Game } from '../../../game.ts'
import { questStep } from '../../../quests/current.ts'
import { setGrobraxLevel } from '../../../rewards/experience.ts'
import { advanceScript } from '../../../scenes/begin.ts'
import { answer, playOn, visit } from '../../test-story.ts'
import { quests } from './quests.ts'

const STORY =
  'underworld hook_met club moles vegyx_trial night_talk kemrith_seen rivet_intro rust_done returned ending swamp_told'

/**
 * Flags are written directly into the state, so missionTick is called afterwards to let the game
 * take notice of them together. The fixed seed keeps runs repeatable.
 */
function afterTheMorning(): Game {
  const game = new Game({ seed: 1 })
  for (const flag of STORY.split(' ')) game.state.flags[flag] = true
  game.missionTick()
  return game
}

/**
 * Asks again after each batch, because reading one message may make another due. The loop has no
 * turn limit: it ends only if chatAuto leaves a message no longer due.
 */
function readMessages(game: Game): void {
  for (let due = chatSync(game); due.length; due = chatSync(game)) for (const id of due) chatAuto(game, id)
}

/** Plays the scene at the quest's marker with this answer to every question. The page is closed once at each line not yet in `closed`. */
function follow(start: Game, quest: string, pick: number, closed?: Set<string>): Game {
  let game = start
  // The marker has the form map:mark, so 'u_camp:l' loads u_camp and looks for the mark l. The
  // assertion means that every step reached here must have a marker.
  const [map, mark] = questStep(game, quest).at!.split(':')
  game.loadMap(map)
  playOn(game)
  // Not every kind of entity has a ch, hence the in check, and hidden ones with the right mark are
  // passed over. If nothing is found, neither branch below runs and the game comes back without
  // progress; the caller's turn limit then ends the attempt and its check for done fails.
  const ent = game.map.ents.find((ent) => 'ch' in ent && ent.ch === mark && game.visible(ent))
  if (ent?.kind === 'npc') game.talkTo(ent)
  else if (ent?.kind === 'prop') useProp(game, ent, false)
  // The limit stops a script that loops for ever from hanging the test.
  for (let turn = 0; game.busy() && turn < 2000; turn++) {
    // Script name and position together identify a pause, so the same position in two scripts
    // counts as two places.
    const place = `${game.script?.name} ${game.script?.pc}`
    if (closed && !closed.has(place)) {
      closed.add(place)
      // A round trip through JSON keeps only what a stored save could hold, so state that lives
      // just in memory is lost here and its absence shows up. The new Game has to be advanced to
      // bring the script back to its pause. No answer is given on this turn: the place is now in
      // closed, so the next turn at the same pause answers it.
      game = new Game({ seed: 1, state: JSON.parse(JSON.stringify(game.serialize())) })
      advanceScript(game)
    } else answer(game, pick)
  }
  return game
}

// The two answers lead to different endings of the last quest, and each leaves out one step:
// picking 0 skips wrap, picking 1 skips advice. Only the second run closes the page.
test.each([
  { pick: 0, closing: false, missed: 'wrap' },
  { pick: 1, closing: true, missed: 'advice' },
])('messages begin the quests in turn, and the marker leads through every step but $missed', ({ pick, closing, missed }) => {
  let game = afterTheMorning()
  // One set serves all three quests, so a pause seen again on a later visit is not reloaded a
  // second time.
  const closed = closing ? new Set<string>() : undefined
  // The order of the entries in quests is part of what is tested: the messages have to open the
  // quests in that same order.
  for (const [quest, { steps, reward }] of Object.entries(quests)) {
    readMessages(game)
    // Exactly one quest may be under way here. The earlier ones are done and the later ones have
    // not been opened by the messages yet.
    expect(Object.keys(quests).filter((id) => game.cond(`?${id}`))).toEqual([quest])
    const passed = new Set<string>()
    let before = 0
    for (let turn = 0; turn < 400 && game.cond(`?${quest}`); turn++) {
      // The step is noted before follow can move it on. A step that takes several visits, such as
      // questioning the suspects, is added once, since this is a set.
      passed.add(game.state.quests[quest])
      // At the top level no account reward comes between.
      setGrobraxLevel(game, 70)
      // Taken anew before each visit, so after the loop it holds the credits from just before the
      // last scene. The difference checked below is then that scene's payment alone, not money
      // gained or spent earlier in the quest.
      before = game.state.credits
      game = follow(game, quest, pick, closed)
    }
    // The loop also ends after 400 turns, so this tells a finished quest from one that got stuck.
    expect(game.state.quests[quest]).toBe('done')
    // A set keeps the order of insertion, so this compares the sequence of steps as well as which
    // ones were reached.
    expect([...passed]).toEqual(Object.keys(steps).filter((step) => step !== missed))
    expect(game.state.credits - before).toBe(reward.credits)
  }
  // Things the hero carries for the length of a quest. None may be left over once all three are
  // done, whichever answers were picked.
  const borrowed = ['detector', 'rusty_key', 'capsule', 'tekvores', 'pamphlet', 'probe']
  expect(borrowed.filter((item) => game.cond(`$${item}`))).toEqual([])
})

test('suspects are counted in any order and only once, and the marker stands on the first one left', () => {
  const game = afterTheMorning()
  game.setQuest('hook_foreman', 'ask')
  // Visits n, then k, then n again. The repeat must not count, which gives 2 of 4, and with k
  // already asked the marker moves to l.
  for (const mark of 'nkn') visit(game, { map: 'u_camp', mark })
  expect(questStep(game, 'hook_foreman')).toMatchObject({ text: expect.stringContaining('(2/4)'), at: 'u_camp:l' })
})

test('the bear may be dug up before the letters, and the finder then points past it', () => {
  const game = afterTheMorning()
  // Jumps straight to the step with the two caches, which waits for both finds before it moves on.
  game.setQuest('hook_treasure', 'quyples')
  visit(game, { map: 'u_rivet', mark: 'q' })
  const capsule = game.map.ents.find((ent) => 'ch' in ent && ent.ch === 'p')!
  placePlayer(game, 43, 39)
  // The cache behind mark q is already dug up, so the finder must give the position of the one
  // that is left, although the player has been put at a fixed spot of the test's choosing.
  expect(quyplesTarget(game)).toMatchObject({ x: capsule.x, y: capsule.y })
  visit(game, { map: 'u_rivet', mark: 'p' })
  // The second find completes the step whichever cache came first, so the quest now stands at
  // clinic.
  expect(game.state.quests.hook_treasure).toBe('clinic')
})
