/*
 * Builds the scenes that show the dialogues and documents of this area. Each scene first puts the
 * player at a spot with a shared set of names, then either sets one quest to a step and plays a
 * script up to a chosen point, or opens a document with no script at all. The setup has to be
 * awaited first, because the game is read from the interface only afterwards. The exported table
 * joins scenes written by hand with one made for each document.
 */
import type { Looks, Scene } from '../../../../look.ts'
import { standing } from '../../../maps/test-standing.ts'
import { documents } from './documents.ts'

/**
 * Both kinds of scene pass this same list, so they start from one common state and differ only in
 * place, quest step, script or document.
 */
const BELOW =
  'underworld hook_met club moles vegyx_trial mine_deep mine_done night_talk rivet_intro rust_done settle_in rivet_done'

/** A script played until so many lines and questions have gone by. */
const upTo = (place: [map: string, x: number, y: number], quest: [string, string], script: string, passed = 0): Scene => ({
  async show(ui) {
    await standing(...place, BELOW).show(ui)
    const game = ui.game!
    // Set before the script starts, so that the script runs with the quest already at this step.
    game.state.quests[quest[0]] = quest[1]
    game.runScript(script)
    // Each resume goes past one line or question without giving an answer, and zero leaves the
    // first one on screen. Adding or removing a line earlier in a script therefore shifts what its
    // scene shows, and the count has to follow.
    for (let i = 0; i < passed; i++) game.resume()
  },
  play: '5',
})

const reading = (doc: string): Scene => ({
  async show(ui) {
    await standing('u_gumbrel', 30, 22, BELOW).show(ui)
    // Written straight into the pending slot, so the document opens without the script that would
    // normally hand it over.
    ui.game!.pending = { type: 'ui', ui: 'doc', doc }
  },
  play: '1',
})

/**
 * The document scenes are made from the keys of the table, so a new document gets its own scene
 * with no edit here. They are spread last and would replace a scene above that had the same name.
 */
export default {
  'below-inspector': upTo(['u_gumbrel', 22, 24], ['un_magic', 'box'], 'u_klefaru', 13),
  'below-neighbour': upTo(['u_gumbrel', 32, 24], ['un_magic', 'done'], 'u_neighbour'),
  'below-smith': upTo(['u_gumbrel', 14, 37], ['un_magic', 'done'], 'u_smith'),
  'below-speaker': upTo(['u_gumbrel', 39, 12], ['un_magic', 'done'], 'u_speaker'),
  'below-yard': upTo(['u_mine', 35, 10], ['un_carts', 'day1'], 'u_carts'),
  'below-programme': upTo(['u_rivet2', 6, 5], ['ri_screen', 'watch'], 'ri_screen_watch', 6),
  'below-supper': upTo(['u_rivet', 47, 21], ['ri_screen', 'door'], 'ri_screen_door'),
  'below-soup': upTo(['u_pazuren', 24, 22], ['pz_cook', 'taste'], 'u_robotcook', 7),
  ...Object.fromEntries(Object.keys(documents).map((doc) => [`below-read-${doc}`, reading(doc)])),
} satisfies Looks
