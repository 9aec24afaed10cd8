// The badges of the score attack: cacophonies, the shields of its seasons, a pair of wings, a gift.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { GfxKit } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import type { DrelmSeasonId } from '../types.ts'
import { EMBLEMS, GIFT, ICONS, WING } from './badge-rows.ts'
import { CAGE, DRELM_PIN } from './cage-rows.ts'
import { blit, kept, type RowArt, sprite } from './pictures.ts'

const GOLD = '#ffe08a'
const icons: Readonly<Record<string, RowArt>> = ICONS
const RIGHT_WING: RowArt = { ...WING, rows: WING.rows.map((row) => [...row].reverse().join('')) }

/** Half the width of a shield in a row: straight sides above a blunt point. */
const halfShield = (y: number): number =>
  y < 18 ? 13 : Math.max(1, Math.round(13 * Math.sqrt(Math.max(0, 1 - ((y - 17) / 13) ** 2))))

const shieldCanvas = (season: DrelmSeasonId): HTMLCanvasElement =>
  kept(`shield|${season}`, () => {
    const canvas = mkCanvas(26, 30)
    const c = context2d(canvas)
    for (let y = 0; y < 30; y++) {
      const half = halfShield(y)
      c.fillStyle = GOLD
      c.fillRect(13 - half, y, 2 * half, 1)
      if (y < 1 || y > 28 || half < 2) continue
      c.fillStyle = y < 15 ? '#16245e' : '#0c1440'
      c.fillRect(14 - half, y, 2 * half - 2, 1)
    }
    c.drawImage(sprite(`emb|${season}`, EMBLEMS[season]), 6, 7)
    return canvas
  })

const badges = extend(GfxKit, {
  /** A cacophony, 16 × 16 pixels times `scale`. */
  drelmIcon(c: Context, id: string, x: number, y: number, scale = 2): void {
    if (Object.hasOwn(icons, id)) blit(c, sprite(`icon|${id}`, icons[id]), x, y, scale)
  },

  /** The shield of a season, 26 × 30 pixels times `scale`. */
  drelmShield(c: Context, season: DrelmSeasonId, x: number, y: number, scale = 2): void {
    blit(c, shieldCanvas(season), x, y, scale)
  },

  /** A pair of wings, 32 × 14 pixels times `scale`. */
  drelmWings(c: Context, x: number, y: number, scale = 2): void {
    blit(c, sprite('wing', WING), x, y, scale)
    blit(c, sprite('wing2', RIGHT_WING), x + 16 * scale, y, scale)
    const [left, top] = [Math.round(x + 15 * scale), Math.round(y + 6 * scale)]
    c.fillStyle = GOLD
    c.fillRect(left, top, 2 * scale, 6 * scale)
    c.fillStyle = '#ffffff'
    c.fillRect(left, top, scale, 3 * scale)
  },

  /** A gift, 16 × 12 pixels times `scale`. */
  drelmGift(c: Context, x: number, y: number, scale = 2): void {
    blit(c, sprite('gift', GIFT), x, y, scale)
  },

  /** The cacophonies that have an icon. */
  drelmIconList: (): string[] => Object.keys(ICONS),

  drelmIconRows: (id: string): readonly string[] | undefined => (Object.hasOwn(icons, id) ? icons[id].rows : undefined),

  drelmEmblemRows: (season: DrelmSeasonId): readonly string[] => EMBLEMS[season].rows,
  drelmCageRows: (): readonly string[] => CAGE.rows,
  drelmPinRows: (): readonly string[] => DRELM_PIN.rows,
})

type Badges = typeof badges
declare module '../../../art/gfx.ts' {
  interface GfxKit extends Badges {}
}
