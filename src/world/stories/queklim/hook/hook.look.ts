/*
 * Sets up eight still pictures of the quest scenes, each stopped in the middle of its dialogue.
 * Every entry goes through upTo, which opens a map at a given spot with the story flags already
 * set, puts one quest at one step, starts a script and pushes it on until the wanted line is
 * waiting. Control runs strictly in that order, because the game exists on the ui only once the
 * standing scene has been shown, and the script has to start with the quest already at its step.
 */
import type { Looks, Scene } from '../../../../look.ts'
import { standing } from '../../../maps/test-standing.ts'

/**
 * Space-separated story flags handed to the standing scene. STORY in quests.test.ts holds the same
 * names plus night_talk, so a flag the quests come to depend on probably belongs in both lists.
 */
const MORNING = 'underworld hook_met club moles vegyx_trial kemrith_seen rivet_intro rust_done returned ending swamp_told'

/** A scene of a quest's step, played until so many lines have gone by. */
const upTo = (
  place: [map: string, x: number, y: number],
  quest: string,
  step: string,
  script: string,
  passed: number,
): Scene => ({
  async show(ui) {
    // This must be awaited before ui.game is read: the non-null assertion on the next line relies
    // on the shown scene having put a game there.
    await standing(...place, MORNING).show(ui)
    const game = ui.game!
    // The step is written straight into the state before the script starts. Scripts such as
    // u_vaiho are shared with everyday talk, and index.ts puts a quest scene in front of them by
    // looking at the step, so the reverse order would open the wrong conversation.
    game.state.quests[quest] = step
    game.runScript(script)
    // Only pauses of type say are counted, while resume(0) carries the script past every other
    // kind of pause as well. Once enough lines have gone by, the loop still runs on until a say is
    // pending, so the picture shows a spoken line. With passed = 1, the first say raises line to 1
    // and is resumed, and the second say stops the loop and stays on screen. A script that ends
    // early leaves nothing pending, which ends the loop too.
    for (let line = 0; game.pending && (line < passed || game.pending.type !== 'say'); game.resume(0))
      if (game.pending.type === 'say') line++
  },
  play: '6',
})

/**
 * The last number in each entry is how many spoken lines are skipped, not the index of a script
 * step. Adding or removing a line near the start of a scene therefore shifts its picture:
 * hook-cellar, with 1, shows the second line, and hook-party, with 10, the eleventh.
 */
export default {
  'hook-cook': upTo(['u_camp', 23, 15], 'hook_foreman', 'ask', 'u_cook', 4),
  'hook-thief': upTo(['u_camp', 42, 14], 'hook_foreman', 'chase', 'u_thief', 3),
  'hook-rota': upTo(['u_clinic', 17, 6], 'hook_foreman', 'blosakai', 'u_blosakai', 7),
  'hook-cap': upTo(['u_rivet', 19, 27], 'hook_treasure', 'tofex', 'u_dig_tofex', 2),
  'hook-cellar': upTo(['u_rivet2', 19, 8], 'hook_treasure', 'orphan', 'u_dig_orphan', 1),
  'hook-letters': upTo(['u_clinic', 11, 6], 'hook_treasure', 'clinic', 'u_vaiho', 5),
  'hook-bidding': upTo(['u_camp', 27, 24], 'hook_gift', 'return', 'u_auctioneer', 3),
  'hook-party': upTo(['u_gumbrel', 52, 23], 'hook_gift', 'party', 'u_hook', 10),
} satisfies Looks
