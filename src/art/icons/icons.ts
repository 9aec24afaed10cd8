// The icons that screens ask `Gfx` for.
import { extend } from '../../core/extend.ts'
import { GfxKit } from '../gfx.ts'
import { itemCanvas } from './items/table.ts'
import { menuCanvas } from './menu/table.ts'
import { blit, iconSize } from './raster.ts'

const icons = extend(GfxKit, {
  /** The sign of a menu entry in one tint. */
  menuIcon(c: CanvasRenderingContext2D, id: string, x: number, y: number, size = 32, col = '#e8d8a8'): void {
    blit(c, menuCanvas(id, col), x, y, size || 32)
  },

  /** An item, or a relic piece (`relic:` and its slot) of the set `set`. */
  itemIcon(c: CanvasRenderingContext2D, id: string, x: number, y: number, size?: number, set?: string): void {
    blit(c, itemCanvas(id, set, size), x, y, iconSize(size))
  },
})

declare module '../gfx.ts' {
  interface GfxKit extends Icons {}
}
type Icons = typeof icons
