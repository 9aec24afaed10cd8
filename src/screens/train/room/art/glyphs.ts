// The small pictures that the room's pages share.
import type { Context } from '../../../../art/canvas.ts'
import { ell, line, poly, rect, ring } from '../../../../art/shapes.ts'
import { clamp } from '../../../../core/math.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { RoomItemDef } from '../tables/index.ts'

/** A rectangle from a glyph's centre; without a colour it takes the glyph's. */
type Block = readonly [x: number, y: number, w: number, h: number, col?: string]

/**
 * Later blocks cover earlier ones, so a list runs from back to front. Nothing is rounded here:
 * callers pass a whole centre if the edges are to be sharp.
 */
function blocks(c: Context, list: readonly Block[], cx: number, cy: number, col: string): void {
  for (const [x, y, w, h, own] of list) rect(c, own ?? col, cx + x, cy + y, w, h)
}

/**
 * Holes are painted in this dark, not cleared, so they keep it whatever colour the glyph takes.
 * They must follow the block that they cut.
 */
const CUT = '#181420'

// biome-ignore format: one glyph a line
const ZONE_ICONS: Readonly<Record<string, readonly Block[]>> = {
  bed: [[-7, -4, 3, 9], [-4, 1, 11, 3], [5, -1, 2, 6], [-3, -2, 4, 2], [2, -1, 4, 2]],
  bath: [[-7, 0, 14, 4], [-5, 4, 10, 2], [-6, -4, 2, 4], [-6, -5, 4, 2], [2, -3, 3, 2]],
  door: [[-5, -6, 10, 12], [-3, -4, 6, 8, CUT], [1, -1, 2, 2]],
  cup: [[-5, -3, 9, 7], [4, -2, 2, 4], [-6, 5, 11, 2], [-3, -6, 1, 2], [1, -6, 1, 2]],
  pad: [[-7, -3, 14, 6], [-6, 3, 3, 2], [3, 3, 3, 2], [-5, -1, 3, 1, CUT], [-4, -2, 1, 3, CUT], [3, -1, 1, 1, CUT], [5, -2, 1, 1, CUT]],
  book: [[-6, -5, 3, 10], [-2, -5, 3, 10], [2, -4, 4, 9], [-7, 5, 14, 1]],
}

/**
 * An unknown icon becomes the book. Rounding the centre keeps the blocks on whole pixels.
 */
export function drawZoneIcon(c: Context, icon: string, cx: number, cy: number, col: string): void {
  blocks(c, ZONE_ICONS[icon] ?? ZONE_ICONS.book, Math.round(cx), Math.round(cy), col)
}

/** A hexagon that stands on a corner. */
export function drawHex(
  c: Context,
  cx: number,
  cy: number,
  r: number,
  fill?: string | null,
  stroke?: string | null,
  lw = 1,
): void {
  c.beginPath()
  for (let i = 0; i < 6; i++) {
    // Starts straight up and turns by 60 degrees: with `r` = 10 the first corner is at (`cx`, `cy`
    // - 10), the second about 8.7 to the right and 5 up. The first `lineTo` of a fresh path only
    // sets its start.
    const angle = -Math.PI / 2 + (i * Math.PI) / 3
    c.lineTo(cx + r * Math.cos(angle), cy + r * Math.sin(angle))
  }
  c.closePath()
  // Null or an empty string leaves the fill out, and the same goes for the stroke. The stroke
  // comes second, so that the fill does not cover its inner half.
  if (fill) {
    c.fillStyle = fill
    c.fill()
  }
  if (stroke) {
    c.strokeStyle = stroke
    c.lineWidth = lw
    c.stroke()
  }
}

export function drawFundIcon(c: Context, cx: number, cy: number, r: number): void {
  ell(c, '#24345a', cx, cy, r, r)
  ring(c, '#f2dc9a', 1.5, cx, cy, r - 1)
  // The star's inner corners are fixed at 2 from the centre, so `r` has to be above 4 for the
  // points to stand out; the counter's 8 gives tips at 6.
  const tip = r - 2
  // biome-ignore format: four points, and the corners between them
  poly(c, '#ffd868', [
    cx, cy - tip, cx + 2, cy - 2, cx + tip, cy, cx + 2, cy + 2,
    cx, cy + tip, cx - 2, cy + 2, cx - tip, cy, cx - 2, cy - 2,
  ])
}

/**
 * Sets the width and the highest figure together: 24 for the coin, 18 a digit and no gap after the
 * last make 148, and the figure stops at 9999999.
 */
const DIGITS = 7
const DARK_CELLS = {
  fill: 'rgba(16,18,32,0.85)',
  edge: 'rgba(201,164,92,0.45)',
  between: 'rgba(201,164,92,0.25)',
  zero: '#6e728a',
  digit: '#f6ecd4',
}
const LIGHT_CELLS = {
  fill: 'rgba(255,250,236,0.92)',
  edge: 'rgba(160,130,76,0.45)',
  between: 'rgba(120,96,50,0.2)',
  zero: '#9a907c',
  digit: '#3a2e1e',
}

/** The coin and seven digits, 148 × 20. */
export function drawFundCounter(c: Context, ui: UI, x: number, y: number, val: number, dark = false): void {
  const colours = dark ? DARK_CELLS : LIGHT_CELLS
  // NaN becomes 0 through `||`, a negative value is raised to 0 and one too large shows all nines,
  // so the text never outgrows its cells.
  const figure = String(clamp(Math.floor(val) || 0, 0, 10 ** DIGITS - 1))
  const digits = figure.padStart(DIGITS, '0')
  drawFundIcon(c, x + 10, y + 10, 8)
  for (let i = 0; i < DIGITS; i++) {
    const left = x + 24 + 18 * i
    rect(c, colours.fill, left, y, 16, 20)
    c.strokeStyle = colours.edge
    c.lineWidth = 1
    // The half pixel puts a line of width 1 on whole pixels; on whole coordinates it would blur
    // over two.
    c.strokeRect(left + 0.5, y + 0.5, 15, 19)
    // Cells are 16 wide and 18 apart; the line takes the first column of the gap, and the last
    // cell has none.
    if (i < DIGITS - 1) rect(c, colours.between, left + 16, y + 3, 1, 14)
    // Padding is dimmed, real digits are not: 1250 becomes 0001250 with three dim zeros. For 0 the
    // last cell stays bright, as the figure itself is one digit long.
    const col = i < DIGITS - figure.length ? colours.zero : colours.digit
    ui.text(digits[i], left + 8, y + 3, { size: 12, bold: true, align: 'center', col, shadow: dark })
  }
}

/** Crossed tools: not built yet. */
export function drawWrenchIcon(c: Context, cx: number, cy: number, col: string): void {
  // Both strokes and heads hang on this rounded centre, so they keep their places to each other at
  // any position.
  const x = Math.round(cx)
  const y = Math.round(cy)
  line(c, col, 2, x - 6, y + 6, x + 5, y - 5)
  line(c, col, 2, x - 5, y - 5, x + 6, y + 6)
  rect(c, col, x + 2, y - 7, 5, 4)
  rect(c, col, x - 7, y - 7, 4, 5)
}

/**
 * Painters get a centre, not a box, so a thumb has the same size in every box.
 */
type Thumb = (c: Context, cx: number, cy: number, col: string) => void

/**
 * Binds a list once and returns its painter. A block without its own colour takes that of the
 * item, and so is the part that tells variants apart.
 */
const ofBlocks =
  (...list: Block[]): Thumb =>
  (c, cx, cy, col) =>
    blocks(c, list, cx, cy, col)

/** A disc of the variant's colour between what it stands on and its gleam. */
const ofDisc =
  (base: Block, r: number, gleam: Block): Thumb =>
  (c, cx, cy, col) => {
    // The base has to lie under the disc and the gleam over it, hence two calls with one block
    // each.
    blocks(c, [base], cx, cy, col)
    ell(c, col, cx, cy - 2, r, r)
    blocks(c, [gleam], cx, cy, col)
  }

const bedding = ofBlocks(
  [-14, -10, 28, 22, '#3a3634'],
  [-12, -8, 24, 18, '#f4f0e6'],
  [-12, -8, 12, 10],
  [-12, 2, 24, 8, '#2d2926'],
)
const basin = ofDisc([-14, -6, 28, 16, '#d8e4ec'], 8, [-5, -6, 4, 3, '#ffffff'])
const monitor = ofBlocks([-14, -10, 28, 20, '#1e2234'], [-11, -7, 22, 14], [-8, -4, 8, 2, '#ffffff'])
const dish = ofDisc([-14, 4, 28, 6, '#5c3b24'], 9, [-6, -8, 12, 4, '#fff8e8'])
/**
 * Also the picture for slots that `THUMBS` does not list.
 */
const framed = ofBlocks([-13, -9, 26, 20, '#4a3422'], [-10, -6, 20, 14], [-7, -3, 8, 4, 'rgba(255,255,255,0.45)'])

// biome-ignore format: one glyph a line
const THUMBS: Readonly<Record<string, Thumb | undefined>> = {
  pillow: bedding,
  tub: basin, vanity: basin, towel: basin, bathmat: basin,
  pcdesk: monitor, arcade: monitor, neon: monitor,
  fridge: dish, minibar: dish, buffet: dish, island: dish,
}

/** A variant of a slot in a box whose last rows are left to its name. */
export function drawItemThumb(c: Context, slotId: string, item: RoomItemDef, x: number, y: number, w: number, h: number): void {
  const cx = Math.round(x + w / 2)
  // Four pixels above the middle, to balance the rows kept for the name.
  const cy = Math.round(y + h / 2 - 4)
  const { col = '#d89a34' } = item
  const glow = c.createRadialGradient(cx, cy, 2, cx, cy, 24)
  glow.addColorStop(0, col)
  glow.addColorStop(1, 'rgba(20,20,30,0)')
  c.save()
  // Multiplies, so that a box which the caller draws faded keeps its fading. `restore` ends it
  // before the thumb, which is painted at the caller's own strength.
  c.globalAlpha *= 0.25
  c.fillStyle = glow
  // Starts 2 below the top and is 18 lower than the box, so the last 16 rows get no glow.
  c.fillRect(x + 2, y + 2, w - 4, h - 18)
  c.restore()
  const thumb = THUMBS[slotId] ?? framed
  thumb(c, cx, cy, col)
}
