// The pictures of curios and events. Each is painted once, and its pixels grow with the size that is asked for.
import type { Context } from '../../../art/canvas.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { blit } from '../../../art/icons/raster.ts'
import type { Pen } from '../../../art/pen.ts'
import { pixelArt } from '../../../art/pixel-art.ts'
import { extend } from '../../../core/extend.ts'
import { isRunPath, PATHS } from '../tables.ts'
import { CURIO_ART, unknownCurio, waxSeal } from './curio-art.ts'
import { QUOV_EVENT_ART } from './event-art.ts'

const GRID = 32
const WAX = 'c_wax_'
const PLAIN_WAX = '#c84040'
const STAMPED = '#fff6e0'

const EVENT_ART: Readonly<Record<string, (p: Pen) => void>> = QUOV_EVENT_ART

function curioCanvas(id: string): HTMLCanvasElement {
  const paint = (key: string, art: (p: Pen) => void): HTMLCanvasElement => pixelArt(`curio|${key}`, GRID, GRID, art)
  if (id.startsWith(WAX)) {
    const path = id.slice(WAX.length)
    return paint(id, (p) => waxSeal(p, isRunPath(path) ? PATHS[path].col : PLAIN_WAX))
  }
  return Object.hasOwn(CURIO_ART, id) ? paint(id, CURIO_ART[id]!) : paint('?', unknownCurio)
}

const icons = extend(GfxKit, {
  curioIcon(c: Context, id: string, x: number, y: number, size?: number): void {
    const s = size || GRID
    blit(c, curioCanvas(id), x, y, s)
    if (id.startsWith(WAX)) Gfx.pathIcon(c, id.slice(WAX.length), x + 0.28 * s, y + 0.27 * s, Math.round(0.44 * s), STAMPED)
  },

  /** What the frame of an event shows, by the event's `art`. */
  quovEventIcon(c: Context, art: string, x: number, y: number, size?: number): void {
    const id = Object.hasOwn(EVENT_ART, art) ? art : 'frame'
    blit(
      c,
      pixelArt(`quovev|${id}`, GRID, GRID, (p) => EVENT_ART[id]!(p)),
      x,
      y,
      size || GRID,
    )
  },
})

type RunIcons = typeof icons
declare module '../../../art/gfx.ts' {
  interface GfxKit extends RunIcons {}
}
