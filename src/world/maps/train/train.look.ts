import type { Looks, Scene } from '../../../look.ts'
import type { Dir } from '../../map-def.ts'

const AFTER = 'chaos intro lift storm moment supply_in vo_power doom kaiskyn_met express_intro'
const RUNNING = `${AFTER} departed`
const SNOW = `${RUNNING} queklim_arrive`

const at = (map: string, x: number, y: number, flags: string, dir: Dir = 'down'): Scene => ({
  show(ui) {
    ui.newGame()
    const game = ui.game!
    for (const flag of flags.split(' ')) game.state.flags[flag] = true
    game.loadMap(map, null, { silent: true })
    game.placePlayer(x, y)
    game.player.dir = dir
    game.events = []
  },
  // Until the name of the place is gone.
  play: '4',
})

/** What the player sees of the train, car by car. */
export default {
  'train-parlor': at('express', 8, 10, AFTER),
  'train-parlor-right': at('express', 28, 8, RUNNING),
  'train-parlor-snow': at('express', 19, 9, SNOW),
} satisfies Looks
