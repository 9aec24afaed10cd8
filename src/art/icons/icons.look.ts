// Icons at the sizes that screens show them in.
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import { MENU_ART } from './menu/table.ts'

const SIZES = [16, 24, 32, 64]
const WIDTH = SIZES.reduce((sum, size) => sum + size + 4, 4)

type Draw = (g: CanvasRenderingContext2D, id: string, x: number, y: number, size: number) => void

const sheet = (ids: readonly string[], draw: Draw): ReturnType<Sheet> =>
  ids.map((id) => ({
    label: id,
    size: [WIDTH, 68],
    back: '#1c2444',
    paint: (g) => {
      let x = 4
      for (const size of SIZES) {
        draw(g, id, x, 2, size)
        x += size + 4
      }
    },
  }))

export default {
  'icons-menu': () => sheet(Object.keys(MENU_ART), (g, id, x, y, size) => Gfx.menuIcon(g, id, x, y, size)),
} satisfies Looks
