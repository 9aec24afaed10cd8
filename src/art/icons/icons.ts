// The icons that screens ask `Gfx` for.
import { extend } from '../../core/extend.ts'
import type { Context } from '../canvas.ts'
import { GfxKit } from '../gfx.ts'
import * as badges from './badges.ts'
import { elemCanvas, pathCanvas } from './emblems/emblems.ts'
import { ITEM_ART, type ItemArt, itemArt, itemCanvas } from './items/table.ts'
import { markerCanvas } from './map-markers.ts'
import { menuCanvas } from './menu/table.ts'
import { rarityCell } from './rarity.ts'
import { blit, iconSize, sizedSoon } from './raster.ts'
import { slotBadge, slotTabIcon } from './relics/slot-signs.ts'
import { statCanvas } from './stats.ts'

function drawItem(c: Context, { key, art }: ItemArt, x: number, y: number, size?: number, sil = false): void {
  const icon = sizedSoon(c, key, iconSize(size), art, sil)
  if (icon) blit(c, icon, x, y, icon.width)
}

const icons = extend(GfxKit, {
  /** The sign of a menu entry in one tint. */
  menuIcon(c: Context, id: string, x: number, y: number, size = 32, col = '#e8d8a8'): void {
    blit(c, menuCanvas(id, col), x, y, size || 32)
  },

  /** An item, or a relic piece (`relic:` and its slot) of the set `set`. */
  itemIcon(c: Context, id: string, x: number, y: number, size?: number, set?: string): void {
    drawItem(c, itemArt(id, set), x, y, size)
  },

  /** The shape alone of an item that the player does not know yet; of a relic piece, the plain one of its slot. */
  itemSilhouette(c: Context, id: string, x: number, y: number, size?: number): void {
    drawItem(c, itemArt(id), x, y, size, Object.hasOwn(ITEM_ART, id))
  },

  itemCanvas,
  rarityCell,

  /** A marker on a map. */
  mapIcon(c: Context, id: string, x: number, y: number, size = 16): void {
    const icon = markerCanvas(id, Math.round(size) || 16)
    blit(c, icon, x, y, icon.width)
  },

  /** The emblem of a Path. */
  pathIcon(c: Context, path: string, x: number, y: number, size?: number, col?: string): void {
    const emblem = pathCanvas(path, size, col)
    if (emblem) blit(c, emblem, x, y, emblem.width)
  },

  /** The emblem of an element around (x, y). */
  elemIcon(c: Context, element: string, x: number, y: number, r: number): void {
    const emblem = elemCanvas(element, r)
    if (emblem) blit(c, emblem, x - emblem.width / 2, y - emblem.width / 2, emblem.width)
  },

  /** The sign of a stat. */
  statIcon(c: Context, stat: string, x: number, y: number, size = 12, col = '#c8d0f0'): void {
    const icon = statCanvas(stat, Math.round(size) || 12, col)
    blit(c, icon, x, y, icon.width)
  },

  slotBadge,
  slotTabIcon,
  supBadge: badges.supBadge,
  lockIcon: badges.lockIcon,
  lockGearIcon: badges.lockGearIcon,
  minusBadge: badges.minusBadge,
  trashIcon: badges.trashIcon,
  filterIcon: badges.filterIcon,
})

declare module '../gfx.ts' {
  interface GfxKit extends Icons {}
}
type Icons = typeof icons
