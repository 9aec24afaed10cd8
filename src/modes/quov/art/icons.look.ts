import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Looks, Sheet } from '../../../look.ts'
import { PATHS } from '../tables.ts'
import { CURIO_ART } from './curio-art.ts'
import { QUOV_EVENT_ART } from './event-art.ts'

const sheet = (
  ids: readonly string[],
  sizes: readonly number[],
  draw: (c: Context, id: string, x: number, y: number, size: number) => void,
): ReturnType<Sheet> =>
  ids.map((id) => ({
    label: id,
    size: [sizes.reduce((sum, size) => sum + size + 4, 4), 100],
    back: '#1c1438',
    paint(c) {
      let x = 4
      for (const size of sizes) {
        draw(c, id, x, 2, size)
        x += size + 4
      }
    },
  }))

const WAX = Object.keys(PATHS).map((path) => `c_wax_${path}`)

export default {
  'icons-curios': () =>
    sheet([...Object.keys(CURIO_ART), ...WAX, 'c_unknown'], [16, 24, 64], (c, id, x, y, size) =>
      Gfx.curioIcon(c, id, x, y, size),
    ),
  'icons-run-events': () =>
    sheet(Object.keys(QUOV_EVENT_ART), [20, 96], (c, id, x, y, size) => Gfx.quovEventIcon(c, id, x, y, size)),
} satisfies Looks
