// Icons at the sizes that screens show them in.
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { ELEMENT_KEYS } from '../../core/elements.ts'
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import { PATH_ART } from './emblems/path-art.ts'
import { ASCENSION } from './items/ascension.ts'
import { BOOKS } from './items/books.ts'
import { CURRENCIES } from './items/currencies.ts'
import { DISHES } from './items/dishes.ts'
import { MATERIALS } from './items/materials/lines.ts'
import { OUTLAND } from './items/outland.ts'
import { PASSES } from './items/passes.ts'
import { QUEST } from './items/quest.ts'
import { RECIPES } from './items/recipes.ts'
import { GOODS } from './items/synthesis.ts'
import { TRACES } from './items/traces.ts'
import { MAP_ART } from './map-markers.ts'
import { MENU_ART } from './menu/table.ts'
import type { IconPainter } from './raster.ts'
import { STAT_ART } from './stats.ts'

type Draw = (g: CanvasRenderingContext2D, id: string, x: number, y: number, size: number) => void

const sheet = (ids: readonly string[], draw: Draw, sizes = [16, 24, 32, 64], back = '#1c2444'): ReturnType<Sheet> =>
  ids.map((id) => ({
    label: id,
    size: [sizes.reduce((sum, size) => sum + size + 4, 4), Math.max(...sizes) + 4],
    back,
    paint: (g) => {
      let x = 4
      for (const size of sizes) {
        draw(g, id, x, 2, size)
        x += size + 4
      }
    },
  }))

const items = (art: Readonly<Record<string, IconPainter>>): ReturnType<Sheet> =>
  sheet(Object.keys(art), (g, id, x, y, size) => Gfx.itemIcon(g, id, x, y, size))

const PIECES = [...Object.keys(RELIC_SETS), 'none'].flatMap((set) =>
  RELIC_SLOTS.filter(({ kind }) => set === 'none' || (kind === 'planar') === !!RELIC_SETS[set]!.planar).map(
    ({ key }) => `${set} ${key}`,
  ),
)

const GROUPS = {
  'icons-money': () => items({ ...CURRENCIES, ...PASSES }),
  'icons-dishes': () => items({ ...DISHES, ...BOOKS }),
  'icons-quest': () => items({ ...QUEST, ...OUTLAND }),
  'icons-goods': () => items({ ...GOODS, ...RECIPES }),
  'icons-rare': () => items({ ...ASCENSION, ...TRACES }),
  'icons-materials': () => items(MATERIALS),
  'icons-relics': () =>
    sheet(PIECES, (g, id, x, y, size) => {
      const [set, slot] = id.split(' ')
      Gfx.itemIcon(g, `relic:${slot}`, x, y, size, set)
    }),
  'icons-menu': () => sheet(Object.keys(MENU_ART), (g, id, x, y, size) => Gfx.menuIcon(g, id, x, y, size)),
  'icons-map': () => sheet(Object.keys(MAP_ART), (g, id, x, y, size) => Gfx.mapIcon(g, id, x, y, size)),
  'icons-paths': () =>
    sheet(Object.keys(PATH_ART), (g, id, x, y, size) => Gfx.pathIcon(g, id, x, y, size), [11, 14, 16, 24, 32, 64]),
  'icons-elements': () =>
    sheet(
      ELEMENT_KEYS,
      (g, id, x, y, size) => Gfx.elemIcon(g, id, x + size / 2, y + size / 2, (size - 3) / 2),
      [11, 13, 15, 19, 25, 31, 63],
    ),
  'icons-stats': () => sheet(Object.keys(STAT_ART), (g, id, x, y, size) => Gfx.statIcon(g, id, x, y, size), [12, 16, 24, 32, 64]),
} satisfies Looks

export default { ...GROUPS, icons: () => Object.values(GROUPS).flatMap((group) => group()) } satisfies Looks
