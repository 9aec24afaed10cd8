// The arena's icons at the sizes that its screens show them in.
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { Looks, Sheet } from '../../../look.ts'
import { DEVICE_IDS } from './icons.ts'

type Draw = (g: CanvasRenderingContext2D, x: number, y: number, size: number) => void

const row = (label: string, sizes: readonly number[], draw: Draw): ReturnType<Sheet>[number] => ({
  label,
  size: [sizes.reduce((sum, size) => sum + size + 4, 4), Math.max(...sizes) + 4],
  back: '#141a3a',
  paint: (g) => {
    let x = 4
    for (const size of sizes) {
      draw(g, x, 2, size)
      x += size + 4
    }
  },
})

const HEROES = ['grobrax', 'quainyk', 'lablun', 'nemok', 'skazhegy']

export default {
  'hd-abilities': () =>
    HEROES.flatMap((id) =>
      ['q', 'e', 't', 'r'].map((slot) =>
        row(`${id}-${slot}`, [64, 40, 28, 13], (g, x, y, size) =>
          Gfx.hdAbilIcon(g, lookOf(id), slot, CHARS[id].elem, x, y, size, id),
        ),
      ),
    ),
  'hd-icons': () => [
    ...(['str', 'agi', 'int'] as const).map((id) => row(id, [24, 16, 12], (g, x, y, s) => Gfx.hdAttrIcon(g, id, x, y, s))),
    ...['weapon', 'magic', 'divine'].map((id) => row(id, [24, 16, 12], (g, x, y, s) => Gfx.hdAtkIcon(g, id, x, y, s))),
    ...['none', 'light', 'medium', 'heavy', 'divine'].map((id) =>
      row(id, [24, 16, 12], (g, x, y, s) => Gfx.hdArmorIcon(g, id, x, y, s)),
    ),
    ...DEVICE_IDS.map((id) => row(id, [48, 28, 24], (g, x, y, s) => Gfx.hdItemIcon(g, { id }, x, y, s))),
    ...['medkit', 'revive'].map((id) => row(id, [48, 28, 24], (g, x, y, s) => Gfx.hdItemIcon(g, { id }, x, y, s))),
    row('relic', [48, 28, 24], (g, x, y, s) => Gfx.hdItemIcon(g, { id: 'relic', set: 'knight', slot: 'head' }, x, y, s)),
  ],
} satisfies Looks
