// The small pictures that the screens of the auto-chess ask `Gfx` for.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { GfxKit } from '../../../art/gfx.ts'
import { CanvasEmblemPen } from '../../../art/icons/emblems/pen.ts'
import { blit, type IconPainter, sizedSoon } from '../../../art/icons/raster.ts'
import { pen, SS } from '../../../art/pen.ts'
import { hasPicture, pixelArt } from '../../../art/pixel-art.ts'
import { extend } from '../../../core/extend.ts'
import type { BondId } from '../types.ts'
import { NODE_ART, ORE, rankArt } from './badges.ts'
import { hasSign, paintBond } from './bonds.ts'
import { itemArt } from './items.ts'

const GRID = 32
const whole = (size: number): number => Math.max(1, Math.round(size))

/** One of many new ones may come a frame or two later. */
function icon(c: Context, key: string, art: IconPainter, x: number, y: number, size: number): void {
  const s = whole(size)
  const picture = sizedSoon(c, `yurm|${key}`, s, art)
  if (picture) blit(c, picture, x, y, s)
}

/** The same for a sign in one colour. */
function sign(c: Context, name: string, s: number, x: number, y: number, paint: (g: Context) => void): void {
  const key = `yurm|${name}|${s}`
  const make = (): HTMLCanvasElement => pixelArt(key, s, s, (_, g) => paint(g), false)
  const picture = !c.canvas.isConnected || hasPicture(key) ? make() : paintSoon(make)
  if (picture) blit(c, picture, x, y, s)
}

const has = <K extends string>(table: Readonly<Record<K, unknown>>, id: string): id is K => Object.hasOwn(table, id)

const glyphs = extend(GfxKit, {
  /** The picture of an item; nothing for one that has none, or that is still to be painted. */
  yurmItemCanvas(c: Context, id: string, size: number): HTMLCanvasElement | undefined {
    const art = itemArt(id)
    return art && sizedSoon(c, `yurm|item|${id}`, whole(size), art)
  },

  /** The badge of a rank tier. */
  yurmRankIcon(c: Context, tier: number, x: number, y: number, size: number): void {
    icon(c, `rank|${tier}`, rankArt(tier), x, y, size)
  },

  yurmOreIcon(c: Context, ore: string, x: number, y: number, size: number): void {
    if (has(ORE, ore)) icon(c, ore, ORE[ore], x, y, size)
  },

  /** The sign of a kind of node; false when it has none. */
  yurmNodeIcon(c: Context, kind: string, x: number, y: number, size: number, col: string): boolean {
    if (!has(NODE_ART, kind)) return false
    const s = whole(size)
    sign(c, `node|${kind}|${col}`, s, x, y, (g) => {
      g.scale((SS * s) / GRID, (SS * s) / GRID)
      NODE_ART[kind](new CanvasEmblemPen(g), col, dark(col, 0.8))
    })
    return true
  },

  /** The sign of a bond; false when it has none. */
  yurmBondIcon(c: Context, bond: BondId, x: number, y: number, size: number, col = '#e8e4f4'): boolean {
    if (!hasSign(bond)) return false
    const s = whole(size)
    sign(c, `bond|${bond}|${col}`, s, x, y, (g) => paintBond(pen(g, s / GRID, 0, 0), bond, col))
    return true
  },
})

type Glyphs = typeof glyphs
declare module '../../../art/gfx.ts' {
  interface GfxKit extends Glyphs {}
}
