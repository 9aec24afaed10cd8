// The pictures of curios and events. Each is painted once, and its pixels grow with the size that is asked for.
import type { Context } from '../../../art/canvas.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { blit, type IconPainter, sizedSoon } from '../../../art/icons/raster.ts'
import { extend } from '../../../core/extend.ts'
import { isRunPath, PATHS } from '../tables.ts'
import { CURIO_ART, unknownCurio, waxSeal } from './curio-art.ts'
import { QUOV_EVENT_ART } from './event-art.ts'

const GRID = 32
const WAX = 'c_wax_'
const PLAIN_WAX = '#c84040'
const STAMPED = '#fff6e0'

const EVENT_ART: Readonly<Record<string, IconPainter>> = QUOV_EVENT_ART

function drawArt(c: Context, key: string, art: IconPainter, x: number, y: number, size?: number): void {
  const picture = sizedSoon(c, key, GRID, art)
  if (picture) blit(c, picture, x, y, size || GRID)
}

function curioArt(id: string): readonly [key: string, art: IconPainter] {
  if (id.startsWith(WAX)) {
    const path = id.slice(WAX.length)
    return [id, (p) => waxSeal(p, isRunPath(path) ? PATHS[path].col : PLAIN_WAX)]
  }
  return Object.hasOwn(CURIO_ART, id) ? [id, CURIO_ART[id]!] : ['c_unknown', unknownCurio]
}

const icons = extend(GfxKit, {
  curioIcon(c: Context, id: string, x: number, y: number, size = GRID): void {
    drawArt(c, ...curioArt(id), x, y, size)
    if (!id.startsWith(WAX)) return
    Gfx.pathIcon(c, id.slice(WAX.length), x + 0.28 * size, y + 0.27 * size, Math.round(0.44 * size), STAMPED)
  },

  /** What the frame of an event shows, by the event's `art`. */
  quovEventIcon(c: Context, art: string, x: number, y: number, size?: number): void {
    const id = Object.hasOwn(EVENT_ART, art) ? art : 'frame'
    drawArt(c, `quovev|${id}`, EVENT_ART[id]!, x, y, size)
  },
})

type RunIcons = typeof icons
declare module '../../../art/gfx.ts' {
  interface GfxKit extends RunIcons {}
}
