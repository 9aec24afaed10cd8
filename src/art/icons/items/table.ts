// Finds the painter of an item's icon.
import { type IconPainter, iconSize, sized } from '../raster.ts'

/** Item id to painter; features add rows of their own. */
export const ITEM_ART: Record<string, IconPainter> = {}

const UNKNOWN: IconPainter = (p) => {
  p.ell('#6a6a7a', 16, 16, 11, 11)
  p.rect('#e0e0e8', 14, 9, 4, 10)
  p.rect('#e0e0e8', 14, 21, 4, 3)
}

/** The icon of an item at `size` pixels. */
export function itemCanvas(id: string, _set?: string, size?: number): HTMLCanvasElement {
  const art = ITEM_ART[id]
  return art ? sized(`item|${id}`, iconSize(size), art) : sized('item|?', iconSize(size), UNKNOWN)
}
