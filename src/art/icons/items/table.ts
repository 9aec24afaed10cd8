// Finds the painter of an item's icon.
import { type IconPainter, iconSize, sized } from '../raster.ts'
import { relicArt } from '../relics/table.ts'
import { ASCENSION } from './ascension.ts'
import { BOOKS } from './books.ts'
import { CURRENCIES } from './currencies.ts'
import { DISHES } from './dishes.ts'
import { MATERIALS } from './materials/lines.ts'
import { PASSES } from './passes.ts'
import { QUEST } from './quest.ts'
import { RECIPES } from './recipes.ts'
import { GOODS } from './synthesis.ts'
import { TRACES } from './traces.ts'

/** Item id to painter; features add rows of their own. */
export const ITEM_ART: Record<string, IconPainter> = {
  ...CURRENCIES,
  ...PASSES,
  ...DISHES,
  ...BOOKS,
  ...QUEST,
  ...MATERIALS,
  ...GOODS,
  ...ASCENSION,
  ...TRACES,
  ...RECIPES,
}

const UNKNOWN: IconPainter = (p) => {
  p.ell('#6a6a7a', 16, 16, 11, 11)
  p.rect('#e0e0e8', 14, 9, 4, 10)
  p.rect('#e0e0e8', 14, 21, 4, 3)
}

function draw(id: string, set: string | undefined, size: number | undefined, sil: boolean): HTMLCanvasElement {
  const relic = id.startsWith('relic:') ? relicArt(id.slice(6), set) : undefined
  if (relic) return sized(relic.key, iconSize(size), relic.art, sil)
  const art = Object.hasOwn(ITEM_ART, id) ? ITEM_ART[id] : undefined
  return art ? sized(`item|${id}`, iconSize(size), art, sil) : sized('item|?', iconSize(size), UNKNOWN, sil)
}

/** The icon of an item at `size` pixels. */
export const itemCanvas = (id: string, set?: string, size?: number): HTMLCanvasElement => draw(id, set, size, false)

/** The same in one dark colour. */
export const silhouetteCanvas = (id: string, set?: string, size?: number): HTMLCanvasElement => draw(id, set, size, true)
