// What lies on and around a chart: paper, the brass frame, the compass, the hero's arrow, the screen's backdrop and header.
import type { Context } from '../../../art/canvas.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { path, poly, rect, ring, vgrad } from '../../../art/shapes.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Dir } from '../../../world/map-def.ts'
import { CHART, chartCanvas, PAPER_TILE, paperTexture } from './picture.ts'
import { OUTLINE } from './view.ts'
import { navBox } from './ways.ts'

/**
 * Radians clockwise from "up", so the arrow's picture and the cone are both laid out as if the
 * hero faced up and are then turned together.
 */
const DIR_ANGLE: Record<Dir, number> = { up: 0, right: Math.PI / 2, down: Math.PI, left: -Math.PI / 2 }
/** From the outside inward. */
const FRAME = ['#010208', C.brassDk, C.brass, OUTLINE]
/**
 * Half the opening of the cone in radians; the full 1.1 is about 63 degrees.
 */
const HALF_CONE = 0.55

/**
 * Lays copies of the paper from the rectangle's own corner and cuts the last column and row to
 * size. A width of 116 takes one piece of 64 and one of 52, so nothing spills over the edge.
 */
export function paperRect(c: Context, x: number, y: number, w: number, h: number): void {
  const paper = paperTexture()
  for (let dy = 0; dy < h; dy += PAPER_TILE) {
    for (let dx = 0; dx < w; dx += PAPER_TILE) {
      const across = Math.min(PAPER_TILE, w - dx)
      const down = Math.min(PAPER_TILE, h - dy)
      c.drawImage(paper, 0, 0, across, down, x + dx, y + dy, across, down)
    }
  }
}

/** Around the rectangle; the inside is left to the paper. */
export function navFrame(ui: UI, c: Context, x: number, y: number, w: number, h: number): void {
  // Each colour fills a whole rectangle one pixel smaller on every side than the one before (out =
  // 4, 3, 2, 1), so the order of FRAME matters. The last fill also covers the inside, so the paper
  // has to be drawn after the frame.
  FRAME.forEach((col, i) => {
    const out = FRAME.length - i
    rect(c, col, x - out, y - out, w + 2 * out, h + 2 * out)
  })
  for (const cx of [x - 2, x + w + 1]) for (const cy of [y - 2, y + h + 1]) ui.diamond(cx, cy, 4, C.brassHi, OUTLINE)
}

export function navBackdrop(ui: UI, c: Context): void {
  vgrad(
    c,
    0,
    HGT,
    [
      [0, '#10153c'],
      [1, '#05071a'],
    ],
    ui.left,
    ui.vw,
  )
  const grain = ui.dither()
  // Without a pattern the plain gradient stands alone.
  if (!grain) return
  c.fillStyle = grain
  c.fillRect(ui.left, 0, ui.vw, HGT)
}

export function navHeader(ui: UI, c: Context, small: string, title: string): void {
  const { lx, view } = navBox(ui)
  navTitle(ui, c, lx, 9, small, title)
  // The offset 34 and the size 17 have to agree with how navTitle sets the title, or the line
  // would run into the text.
  const end = lx + 34 + ui.measure(title, 17, true, true)
  const edge = view.x + view.w
  // A long title leaves no room for the line. Where it is drawn, it is at least 6 pixels wide.
  if (end + 20 > edge) return
  rect(c, 'rgba(201, 164, 92, 0.55)', end + 14, 33, edge - end - 14, 1)
  ui.diamond(edge, 33.5, 3, C.brass)
}

export function compass(ui: UI, c: Context, x: number, y: number): void {
  ring(c, 'rgba(44, 48, 57, 0.7)', 1, x, y, 9)
  poly(c, CHART.ink, [x, y - 12, x + 3, y, x - 3, y])
  // The first point comes again at the end so that the stroke below closes the triangle.
  const south = [x, y + 12, x + 3, y, x - 3, y, x, y + 12]
  poly(c, '#eef0f3', south)
  path(c, CHART.ink, 1, south)
  ui.text(t('С', 'N'), x, y - 24, { size: 10, bold: true, serif: true, align: 'center', col: CHART.ink, shadow: false })
}

/** The hero's arrow; with `cone`, also how far the hero looks. */
export function playerMark(c: Context, x: number, y: number, facing: Dir, size: number, cone?: number): void {
  c.save()
  c.translate(Math.round(x), Math.round(y))
  // A facing that is not in the table leaves the arrow pointing up.
  c.rotate(DIR_ANGLE[facing] ?? 0)
  // Drawn before the icon, so the arrow lies on top of the light. A cone of 0 counts as none.
  if (cone) {
    const light = c.createRadialGradient(0, 0, 2, 0, 0, cone)
    light.addColorStop(0, 'rgba(128, 224, 255, 0.55)')
    light.addColorStop(1, 'rgba(128, 224, 255, 0)')
    c.fillStyle = light
    c.beginPath()
    c.moveTo(0, 0)
    // In these turned coordinates -PI/2 is straight ahead of the arrow, whatever the facing.
    c.arc(0, 0, cone, -Math.PI / 2 - HALF_CONE, -Math.PI / 2 + HALF_CONE)
    c.fill()
  }
  Gfx.mapIcon(c, 'player', -size / 2, -size / 2, size)
  c.restore()
}

/** The glyph, a small line and the title under it. */
export function navTitle(ui: UI, c: Context, x: number, y: number, small: string, title: string): void {
  Gfx.menuIcon(c, 'nav', x, y, 28, C.brassHi)
  ui.text(small, x + 34, y, { size: 10, col: C.sub })
  ui.text(title, x + 34, y + 12, { size: 17, bold: true, serif: true, col: C.gold })
}

/** "You are here": a triangle that points down at a name, centred on the place. */
export function hereMark(c: Context, x: number, y: number, size: number): void {
  const r = size / 2
  const corners = [x - r, y - r, x + r, y - r, x, y + r, x - r, y - r]
  poly(c, C.cyan, corners)
  path(c, '#06202c', 1, corners)
}

/**
 * Puts chartCanvas on the kit as `navChart`; the interface merged below gives the same addition
 * its type.
 */
const charts = extend(GfxKit, { navChart: chartCanvas })

type Charts = typeof charts
declare module '../../../art/gfx.ts' {
  interface GfxKit extends Charts {}
}
