import type { Looks, Scene } from '../../../../look.ts'
import { standing } from '../../../maps/standing.ts'

const MORNING = 'underworld hook_met club moles kemrith_seen rivet_intro rust_done returned ending swamp_told'

/** A scene of a quest's step, played up to the line that holds these words. */
const upTo = (place: [map: string, x: number, y: number], quest: string, step: string, script: string, words: string): Scene => ({
  async show(ui) {
    await standing(...place, MORNING).show(ui)
    const game = ui.game!
    game.state.quests[quest] = step
    game.runScript(script)
    const there = () => game.pending?.type === 'say' && String(game.script?.steps[game.script.pc - 1]).includes(words)
    while (game.pending && !there()) game.resume(0)
  },
  play: '6',
})

export default {
  'hook-cook': upTo(['u_camp', 23, 15], 'hook_foreman', 'ask', 'u_cook', 'паук'),
  'hook-thief': upTo(['u_camp', 42, 14], 'hook_foreman', 'chase', 'u_thief', 'прятки'),
  'hook-rota': upTo(['u_clinic', 17, 6], 'hook_foreman', 'blosakai', 'u_blosakai', 'Сегодня идут'),
  'hook-cap': upTo(['u_rivet', 19, 27], 'hook_treasure', 'tofex', 'u_dig_tofex', 'инспектора'),
  'hook-cellar': upTo(['u_rivet2', 19, 8], 'hook_treasure', 'orphan', 'u_dig_orphan', 'Гражданским'),
  'hook-letters': upTo(['u_clinic', 11, 6], 'hook_treasure', 'clinic', 'u_vaiho', 'КОГДА ВЫРАСТУ'),
  'hook-bidding': upTo(['u_camp', 27, 24], 'hook_gift', 'return', 'u_auctioneer', 'витрина'),
  'hook-party': upTo(['u_gumbrel', 52, 22], 'hook_gift', 'party', 'u_hook', 'ему мал'),
} satisfies Looks
