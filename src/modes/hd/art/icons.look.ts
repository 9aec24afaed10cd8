// The arena's icons at the sizes that its screens show them in, and the widgets made of them.
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { Looks, Sheet } from '../../../look.ts'
import { hdCrt, hdStars } from '../screens/kit/crt.ts'
import { CRT } from '../screens/kit/palette.ts'
import { hdMetaLine, hdRecRows } from '../screens/kit/records.ts'
import { SOLO, SOLO_CUSTOM } from '../tables/progress.ts'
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
  'hd-records': {
    show: (ui) => {
      ui.newGame()
      ui.screens.length = 0
      const fresh = { ...SOLO[8], solo: false }
      const list = [...SOLO.slice(0, 3), fresh, ...SOLO_CUSTOM, ...SOLO.slice(4)]
      ui.push({
        full: true,
        draw: (c) => {
          c.fillStyle = '#10142e'
          c.fillRect(0, 0, 640, 480)
          hdCrt(ui, c, 20, 20, 600, 200)
          hdRecRows(ui, c, list, 28, 30, 584, 11, { rh: 17, wide: true, place: 4, mark: fresh, age: ui.t })
          hdCrt(ui, c, 20, 240, 200, 180)
          ui.text('РЕКОРДЫ', 120, 246, { align: 'center', col: CRT.hi, shadow: false })
          hdRecRows(ui, c, list, 24, 264, 192, 9, { rh: 16, place: 14, mark: list[13], age: ui.t })
          hdStars(c, 260, 260, 2, 9)
          const meta = { place: 4, rec: fresh, asc: 1200, ascLvl: [2, 4] as [number, number], week: 18000 }
          hdMetaLine(ui, c, { ...meta, trials: ['hero_lablun', 'towers'] }, 430, 20)
          hdMetaLine(ui, c, { ...meta, ascLvl: [2, 2], trials: [] }, 330, 230)
        },
      })
    },
  },
} satisfies Looks
