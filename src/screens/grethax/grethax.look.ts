import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import type { Dir } from '../../world/map-def.ts'
import { standing } from '../../world/maps/test-standing.ts'
import { moveCargo } from '../../world/other-worlds/grethax/lanes.ts'

const FLAGS = 'lf_arrived lf_cloud_in lf_haven_in lf_div_in lf_q4_done lf_art_in lf_q6_done lf_alch_in lf_tovrik'

/** Where the player meets it, and what happens then. */
function on(map: string, x: number, y: number, dir: Dir, play = '0.5', then?: (ui: UI) => void, flags = FLAGS): Scene {
  const { show } = standing(map, x, y, flags, dir)
  return {
    async show(ui) {
      await show(ui)
      then?.(ui)
    },
    play: `0.5 ${play}`,
  }
}

/** The way into a puzzle begins with a line. */
const puzzle = (map: string, x: number, y: number, play = '') => on(map, x, y, 'up', `Enter 2 Enter 0.3 ${play}`.trim())

export default {
  'grethax-sconces': on('lf_scale', 5, 12, 'up'),
  'grethax-mates': on('lf_alchemy', 18, 40, 'right', 'ArrowRight:1.2 0.2'),
  'grethax-bridge': on('lf_cloud', 17, 39, 'down', '0.5', ({ game }) => {
    for (let i = 0; i < 5; i++) moveCargo(game!, 'low', 1)
  }),
  'grethax-console': on('lf_cloud', 21, 36, 'up', 'Enter 0.3 ArrowRight*2 0.3'),
  'grethax-beam': on('lf_artisan', 8, 8, 'down', 'Enter 0.2'),
  'grethax-scent': on('lf_evemist', 9, 27, 'up', 'KeyG 0.5'),
  'grethax-scent-far': on('lf_evemist', 24, 18, 'left', 'KeyG 0.5'),
  'grethax-fog': on('lf_evemist', 31, 17, 'right', '0.5', undefined, `${FLAGS} lf_smoke1`),
  'abacus-first': puzzle('lf_sanctum', 35, 15),
  'abacus-second': puzzle('lf_sanctum', 40, 10, 'Enter 0.15'),
  'abacus-solved': puzzle('lf_sanctum', 35, 15, 'Enter 0.3 Enter 0.3 ArrowRight Enter 0.3 Enter 0.5'),
  'terminal-time': puzzle('lf_matrix', 6, 21),
  'terminal-space': puzzle('lf_matrix', 40, 21, 'ArrowDown*2 ArrowRight 0.5'),
  'terminal-karma': puzzle('lf_matrix', 16, 8),
  'terminal-solved': puzzle('lf_matrix', 6, 21, 'ArrowLeft*3 ArrowDown ArrowRight*2 1'),
} satisfies Looks
