/*
 * Plays the quest vusk_lights on the express map from a chat message to its last step. A game is
 * first put where the story has to be, then visits to marks, one script run by hand and cleared
 * stages push the quest on, with the step read from game.state.quests after each move. The steps
 * run talk, search, mirror, hall, back, done, and each depends on the one before, so the visits
 * can't be reordered freely.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { chatAuto, chatCurrent, chatSync } from '../../../world/chats/chats.ts'
import { Game } from '../../../world/game.ts'
import { setGrobraxLevel } from '../../../world/rewards/experience.ts'
import { playOn, visit } from '../../../world/stories/test-story.ts'
import { vuskBegin, vuskRun } from '../run.ts'
import { vuskClear } from '../stars.ts'

/**
 * Builds the state that the quest starts from: story flags, the account level, the express map.
 * The chats are synced last, after flags and level are set, so that what the tests read from the
 * messenger reflects both.
 */
function onTheTrain(level: number): Game {
  const game = new Game({ seed: 1 })
  for (const flag of 'chaos intro storm doom express_intro departed queklim_arrive'.split(' ')) game.state.flags[flag] = true
  setGrobraxLevel(game, level)
  game.loadMap('express')
  playOn(game)
  chatSync(game)
  return game
}

const talkTo = (game: Game, mark: string) => visit(game, { map: 'express', mark })

// Both sides of the limit are checked: 20 gives no chat, 21 gives one.
test('the stranger writes from account level 21 on', () => {
  expect([20, 21].map((level) => !!chatCurrent(onTheTrain(level), 'messenger'))).toEqual([false, true])
})

test('the late reflection is played from the first message to the bow', () => {
  const game = onTheTrain(21)
  const { quests, flags, inv } = game.state
  const step = () => quests.vusk_lights
  chatAuto(game, chatCurrent(game, 'messenger')!)
  expect(step()).toBe('talk')
  talkTo(game, 'q')
  talkTo(game, 'p')
  expect(step()).toBe('search')
  // A second round of visits doesn't end the search. Only the script run below does that.
  for (const mark of ['p', 'q', 'w']) talkTo(game, mark)
  expect(step()).toBe('search')
  // The mirror comes once somebody stands before its corner, and never under their feet.
  const corner = game.map.ents.find((ent) => ent.kind === 'trigger' && game.visible(ent) && ent.def.script === 'vusk_search')!
  game.runScript('vusk_search')
  playOn(game)
  // The trigger is hidden once its script has run, so the corner can't be used twice. The flag
  // vusk_met is still unset here, which keeps vuskOpen false until the visits that follow.
  expect([step(), game.visible(corner), flags.vusk_met]).toEqual(['mirror', false, undefined])
  for (const mark of ['p', 'q', 'w', 'm']) talkTo(game, mark)
  expect([step(), flags.vusk_met]).toEqual(['hall', true])
  talkTo(game, 'm')

  // The stage is begun and cleared without a battle, since only the quest's answer to a clear
  // matters here.
  vuskBegin(game, 1)
  vuskClear(game, vuskRun(game)!)
  expect(step()).toBe('back')
  talkTo(game, 'm')
  // Taken just before the visit that pays, so the differences below are that visit's reward alone:
  // 2000 credits and 3 of exp2.
  const [credits, books] = [game.state.credits, inv.items.exp2]
  talkTo(game, 'w')
  expect([step(), game.state.credits - credits, inv.items.exp2 - books]).toEqual(['done', 2000, 3])
  // Clearing the same stage again must not throw a finished quest back to an earlier step.
  vuskBegin(game, 1)
  vuskClear(game, vuskRun(game)!)
  expect(step()).toBe('done')
})
