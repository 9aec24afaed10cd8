/*
 * Sets up named scenes of the train's screens, each with a `play` string of the keys and pauses
 * that follow. `early` stands the player in the express with a short list of story flags, while
 * `late` and `booth` build on the rich save and adjust its state first. Most scenes then run a
 * script of the train, so the screen opens as it does in the game; the booth, the lullaby and the
 * visitors are opened directly. The state has to be complete before that opening call.
 */
import type { Looks, Scene } from '../../look.ts'
import { openDoc } from '../../shell/menu/document.ts'
import { placePlayer } from '../../world/field/loading.ts'
import type { Game } from '../../world/game.ts'
import { standing } from '../../world/maps/test-standing.ts'
import { rich } from '../../world/test-rich-save.ts'
import { openTlRewards } from './booth/screen.ts'
import { visitors, visitorTalk } from './visitors.ts'

/**
 * Space-separated flags, and nothing from the later chapters that `late` switches on, such as
 * `lf_done` or `ks_done`.
 */
const EARLY = 'chaos intro storm doom express_intro departed exp_dashas exp_wall_seen said_coatroom_0 queklim_arrive plains_met'

/** What a script of the train opens, early in the story. */
const early = (script: string, play: string, prepare?: (game: Game) => void): Scene => ({
  async show(ui) {
    // Has to be awaited, as the lines below rely on `ui.game` being there.
    await standing('express', 22, 4, EARLY, 'up').show(ui)
    prepare?.(ui.game!)
    ui.game!.runScript(script)
  },
  play,
})

const late = (script: string, play: string): Scene =>
  rich((ui) => {
    const game = ui.game!
    Object.assign(game.state.flags, { lf_arrived: true, lf_done: true, ks_done: true, grethax_sea_open: true })
    game.state.quests.pc_disc = 'done'
    game.state.heard = ['express', 'station', 'battle', 'floe', 'city']
    game.give({ hidreskan: ['pajamas', 'chef'] })
    game.runScript(script)
  }, play)

const booth = (level: number, claimed: number, play: string): Scene =>
  rich((ui) => {
    const { state } = ui.game!
    state.tl = { lvl: level, exp: 900 }
    // Tickets begin at level 2, so `claimed` is the last level taken and not a count. With 17 the
    // length is 16 and the list runs from 2 to 17, which at level 20 leaves 18 to 20 open; with 1
    // the list is empty.
    state.tlGot = Array.from({ length: claimed - 1 }, (_, i) => i + 2)
    openTlRewards(ui)
  }, play)

export default {
  'express-booth': booth(20, 17, '0.5'),
  'express-booth-claimed': booth(30, 29, 'Enter 0.5'),
  'express-booth-all': booth(70, 1, 'KeyF 0.5'),
  'express-guests': late('exp_guestbook', '0.5'),
  'express-guests-early': early('exp_guestbook', '0.5'),
  'express-photos': late('exp_photowall', '0.5 KeyE 0.5'),
  'express-photos-early': early('exp_photowall', '0.5 ArrowRight 0.5'),
  'express-phonograph': late('exp_phono', '0.5 ArrowRight*2 ArrowDown Enter ArrowDown 0.5'),
  'express-phonograph-early': early('exp_phono', '0.5 ArrowDown*3 0.5'),
  'express-coatroom': late('exp_coatroom', '0.5 ArrowRight 0.5 Enter 0.9'),
  'express-coatroom-early': early('exp_coatroom', '0.5 ArrowRight*2 0.2 ArrowDown 0.5'),
  'express-news': late('exp_broadcast', '3 Enter 0.5 Enter 4'),
  'express-lullaby': rich((ui) => openDoc(ui, 'exp_lullaby', () => {}), '0.5'),
  'express-gossip': late('hidreskan_facts', '0.5'),
  'express-visitors': rich((ui) => {
    const game = ui.game!
    placePlayer(game, 16, 4)
    // Takes the first of today's visitors, so the roster of the save must have someone to spare.
    visitorTalk(game, visitors(game)[0])
  }, '4'),
} satisfies Looks
