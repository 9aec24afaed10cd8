// The card of a cone: its picture in a frame of its rarity, with level, Path and marks.
import { canvasCache } from '../../core/cache.ts'
import { CONES } from '../../core/content/cones.ts'
import { extend } from '../../core/extend.ts'
import { getLang, t } from '../../core/language.ts'
import { type Context, context2d, crisp, memoryCanvas } from '../canvas.ts'
import { dark } from '../colours.ts'
import { paintSoon } from '../first-sight.ts'
import { Gfx, GfxKit } from '../gfx.ts'
import { RARITY } from '../icons/rarity.ts'
import { rect } from '../shapes.ts'
import { HGT } from '../stage.ts'
import { BLANK, coneArt, coneArtSoon, standInArt } from './picture.ts'
import { pixOf } from './pix.ts'

export interface ConeCardOptions {
  /** Radians about the card's centre. */
  tilt?: number | undefined
  lvl?: number | null | undefined
  /** `false`: the frame and the picture alone. */
  info?: boolean | undefined
  /** The superimposition, written in the corner unless `supBadge` is set. */
  sup?: number | null | undefined
  supBadge?: boolean | undefined
  lock?: boolean | undefined
  selected?: boolean | undefined
}

const FONT = 'Tahoma, Arial, sans-serif'
/** A narrower card has no room for anything but its picture. */
const INFO_FROM = 40
const BADGE = 5.5
/** Cards up to this width are kept as images. */
const SMALL_TO = 80
/** How far the shadow and the badge of a chosen card reach beyond it. */
const OVERHANG = 4
/** Of a frame's share for first paintings: four new cards at a time. */
const STAMP_COST = 1.25

const stamps = canvasCache(6)

const rarityOf = (id: string): number => CONES[id]?.rarity ?? 3

const cards = extend(GfxKit, {
  /** The finished picture as a canvas, for textures. A screen draws it with `drawConeArt`. */
  coneArt,

  /**
   * The picture without a frame. When a frame of the page meets many new ones, some come with the next frames. A canvas
   * that is not on the page gets them all: nobody may draw it again.
   */
  drawConeArt(c: Context, id: string, x: number, y: number, w: number, h: number): void {
    const picture = c.canvas.isConnected ? (coneArtSoon(id, w, h) ?? standInArt(id)) : coneArt(id, w, h)
    if (picture) crisp(c, () => c.drawImage(picture, x, y, w, h))
    else rect(c, BLANK, x, y, w, h)
  },

  drawConeCard(c: Context, id: string, x: number, y: number, w: number, h: number, options: ConeCardOptions = {}): void {
    c.save()
    c.translate(Math.round(x), Math.round(y))
    if (options.tilt) {
      c.translate(w / 2, h / 2)
      c.rotate(options.tilt)
      c.translate(-w / 2, -h / 2)
    }
    if (!stampCard(c, id, w, h, options)) paintCard(c, id, w, h, options)
    c.restore()
  },
})

/** Draws a small card from its finished image, if there is one or time to make one. A grid shows fifty in every frame. */
function stampCard(c: Context, id: string, w: number, h: number, options: ConeCardOptions): boolean {
  if (w > SMALL_TO || !c.canvas.isConnected) return false
  const { a: scale, b: turn, d: scaleY, e: left, f: top } = c.getTransform()
  // A card that is turned or zoomed would need another image in every frame.
  if (turn || Math.abs(scaleY - c.canvas.height / HGT) > 0.001 || Math.abs(scale - scaleY) > 0.01) return false
  const { lvl, info, sup, supBadge, lock, selected } = options
  const key = [id, w, h, scale, lvl, info, sup, supBadge, lock, selected, getLang(), !pixOf(id)].join('|')
  const margin = Math.ceil(OVERHANG * scale)
  const paint = (): HTMLCanvasElement => {
    const canvas = memoryCanvas(Math.ceil(w * scale) + 2 * margin, Math.ceil(h * scale) + 2 * margin)
    const g = context2d(canvas)
    g.setTransform(scale, 0, 0, scale, margin, margin)
    g.imageSmoothingEnabled = false
    paintCard(g, id, w, h, options)
    return canvas
  }
  let image = stamps.peek(key)
  if (!image && !coneArtSoon(id, w - 6, h - 6)) {
    // Its marks come with its picture.
    paintCard(c, id, w, h, { info: false, selected })
    return true
  }
  image ??= paintSoon(() => stamps.get(key, paint), STAMP_COST)
  if (!image) return false
  c.resetTransform()
  c.drawImage(image, Math.round(left) - margin, Math.round(top) - margin)
  return true
}

function paintCard(c: Context, id: string, w: number, h: number, options: ConeCardOptions): void {
  const colour = RARITY[rarityOf(id)]!
  rect(c, 'rgba(0,0,0,0.45)', 3, 3, w, h)
  rect(c, dark(colour, 0.45), 0, 0, w, h)
  rect(c, colour, 1, 1, w - 2, h - 2)
  rect(c, '#0a0c18', 2, 2, w - 4, h - 4)
  Gfx.drawConeArt(c, id, 3, 3, w - 6, h - 6)
  rect(c, 'rgba(255,255,255,0.18)', 3, 3, w - 6, 1)
  c.fillRect(3, 3, 1, h - 6)
  if (options.info !== false && w >= INFO_FROM) {
    drawStrip(c, rarityOf(id), w, h, options.lvl)
    drawMarks(c, id, w, h, options)
  }
  if (options.selected) {
    c.strokeStyle = '#f4f0e4'
    c.lineWidth = 2
    c.strokeRect(0, 0, w, h)
    Gfx.minusBadge(c, -3, -3, BADGE)
  }
}

/** The band at the foot. It holds the level, with the diamonds above it, or else the diamonds. */
function drawStrip(c: Context, rarity: number, w: number, h: number, level: ConeCardOptions['lvl']): void {
  if (level == null) {
    rect(c, 'rgba(6,8,20,0.72)', 3, h - 14, w - 6, 11)
    drawDiamonds(c, RARITY[rarity]!, rarity, 6, h - 8.5, 3)
    return
  }
  rect(c, 'rgba(6,8,20,0.82)', 3, h - 14, w - 6, 11)
  c.font = `bold 8px ${FONT}`
  c.textAlign = 'center'
  c.textBaseline = 'top'
  c.fillStyle = '#f1ead8'
  c.fillText(t('ур. ', 'Lv. ') + level, w / 2, h - 13)
  const first = w / 2 - 3 * (rarity - 1)
  drawDiamonds(c, 'rgba(0,0,0,0.8)', rarity, first, h - 16.5, 3.5)
  drawDiamonds(c, RARITY[rarity]!, rarity, first, h - 17.5, 3)
}

function drawDiamonds(c: Context, colour: string, count: number, first: number, y: number, above: number): void {
  c.fillStyle = colour
  for (let i = 0, x = first; i < count; i++, x += 6) {
    c.beginPath()
    c.moveTo(x, y - above)
    c.lineTo(x + 2.5, y)
    c.lineTo(x, y + 3)
    c.lineTo(x - 2.5, y)
    c.fill()
  }
}

function drawMarks(c: Context, id: string, w: number, h: number, { lvl, sup, supBadge, lock }: ConeCardOptions): void {
  const path = CONES[id]?.path
  if (path) Gfx.pathIcon(c, path, w - 15, 4, 11, '#f2dc9a')
  if (supBadge) Gfx.supBadge(c, 4, 12, sup ?? 1, BADGE)
  else if (sup) {
    c.font = `bold 10px ${FONT}`
    c.textAlign = 'right'
    c.textBaseline = 'top'
    c.fillStyle = '#000000'
    c.fillText(`S${sup}`, w - 5, h - 14)
    c.fillStyle = '#ffe8a0'
    c.fillText(`S${sup}`, w - 6, h - 15)
  }
  if (lock) Gfx.lockIcon(c, w - 15, h - (lvl == null ? 26 : 30), true, { badge: true, r: BADGE })
}

declare module '../gfx.ts' {
  interface GfxKit extends Cards {}
}
type Cards = typeof cards
