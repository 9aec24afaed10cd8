// The foes of the auto-chess's rivals.
import { Gfx } from '../../../art/gfx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { Looks } from '../../../look.ts'

const IDS = ['kashtorn', 'trirasom_x', 'thequenes_x', 'timekiller', 'dazazar_big', 'tresodrun_hand']

export default {
  'yurm-foes': () =>
    IDS.map((id) => ({
      label: id,
      size: [276, 212],
      back: '#39405c',
      paint: (g, t) => {
        Gfx.drawEnemy(g, ENEMIES[id], 104, 206, ENEMIES[id].boss ? 200 : 120, { t })
        Gfx.foeIcon(g, ENEMIES[id], 212, 4, 60)
      },
    })),
} satisfies Looks
