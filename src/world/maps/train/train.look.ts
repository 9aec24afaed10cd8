import type { Looks } from '../../../look.ts'
import { standing as at } from '../test-standing.ts'

const AFTER = 'chaos intro lift storm moment supply_in vo_power doom kaiskyn_met express_intro'
const RUNNING = `${AFTER} departed`
const SNOW = `${RUNNING} queklim_arrive brigevro pc_cabins_quainyk_key`

/** What the player sees of the train, car by car. */
export default {
  'train-parlor': at('express', 10, 9, AFTER),
  'train-parlor-right': at('express', 29, 9, RUNNING),
  'train-parlor-rail': {
    show(ui) {
      at('express', 20, 5, SNOW, 'right').show(ui)
      ui.game!.setQuest('grethax_q1', 'lablun')
      ui.game!.loadMap('express', 'v', { silent: true })
    },
    play: '4',
  },
  'train-parlor-snow': at('express', 19, 9, SNOW),
  'train-archive': at('express_cabin', 6, 8, RUNNING, 'up'),
  'train-cabins': at('express_cabin', 18, 10, SNOW, 'up'),
  'train-plush': at('express_cabin', 29, 8, RUNNING),
  'train-party': at('express_party', 14, 10, SNOW),
  'train-stairs': at('express_party', 28, 6, RUNNING, 'right'),
  'train-test': at('express_lab', 13, 6, SNOW, 'up'),
  'train-room': at('express_room', 13, 10, SNOW, 'right'),
  'train-room-right': at('express_room', 27, 8, RUNNING),
} satisfies Looks
