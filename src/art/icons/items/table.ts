// Finds the painter of an item's icon.
import { type IconPainter, iconSize, sized } from '../raster.ts'
import { relicArt } from '../relics/table.ts'
import { ASCENSION } from './ascension.ts'
import { BOOKS } from './books.ts'
import { CURRENCIES } from './currencies.ts'
import { DISHES } from './dishes.ts'
import { MATERIALS } from './materials/lines.ts'
import { OUTLAND } from './outland.ts'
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
  ...OUTLAND,
  ...MATERIALS,
  ...GOODS,
  ...ASCENSION,
  ...TRACES,
  ...RECIPES,
}

/** Stands for an id without a painter. */
const UNKNOWN: IconPainter = (p) => {
  p.ell('#6a6a7a', 16, 16, 11, 11)
  p.rect('#e0e0e8', 14, 9, 4, 10)
  p.rect('#e0e0e8', 14, 21, 4, 3)
}

/** A painter and the key of its pictures. */
export interface ItemArt {
  key: string
  art: IconPainter
}

/** How an item looks, or a relic piece (`relic:` and its slot) of a set. */
export function itemArt(id: string, set?: string): ItemArt {
  const relic = id.startsWith('relic:') ? relicArt(id.slice(6), set) : undefined
  if (relic) return relic
  const art = Object.hasOwn(ITEM_ART, id) ? ITEM_ART[id] : undefined
  return art ? { key: `item|${id}`, art } : { key: 'item|?', art: UNKNOWN }
}

/** The icon of an item at `size` pixels. */
export function itemCanvas(id: string, set?: string, size?: number): HTMLCanvasElement {
  const { key, art } = itemArt(id, set)
  return sized(key, iconSize(size), art)
}
