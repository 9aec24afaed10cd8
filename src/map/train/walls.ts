// The walls of the cars: panels by car, tops with their cornice, and the windows on both sides.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { Glass } from '../layer.ts'
import type { Car } from './car.ts'
import type { CarPalette } from './car-palettes.ts'

/** The last row of a wall. */
const OUT = '#05040a'
/** What is behind the glass before the world outside is drawn. */
const NIGHT = '#05060e'

/** The top of a wall. In the near wall of a car it has a low strip of glass, which is returned. */
export function roofTile(
  P: TilePen,
  { roof, roofHi, trim, trimDk }: CarPalette,
  x: number,
  y: number,
  car: Car,
): Glass | undefined {
  // Out of the car does not count as open, so the outer sides of the walls get no trim.
  const open = (dx: number, dy: number): boolean => car.inside(x + dx, y + dy) && !car.isWall(x + dx, y + dy)
  P(0, 0, 16, 16, roof)
  if (hash(x, y, 61) > 0.5) P(2, 2, 12, 1, roofHi)
  if (open(0, -1)) P(0, 0, 16, 1, trim)
  if (open(-1, 0)) P(0, 0, 1, 16, trim)
  if (open(1, 0)) P(15, 0, 1, 16, trim)
  // A cornice where the wall turns from its top to its face. It covers the lower ends of the side
  // trims drawn above.
  if (car.role(x, y + 1) === 'high') {
    P(0, 12, 16, 2, trimDk)
    P(0, 14, 16, 1, trim)
    P(0, 15, 16, 1, roofHi)
  }
  // Only the bottom row of the map has glass in its top; windows elsewhere get theirs from
  // faceTile.
  if (y !== car.map.h - 1 || car.kind(x, y) !== 'window') return undefined
  // A lone window has glass from column 1 to 14, 14 pixels wide. Between two other windows it
  // takes all 16, so the strip runs on unbroken.
  const from = car.kind(x - 1, y) === 'window' ? 0 : 1
  const to = car.kind(x + 1, y) === 'window' ? 16 : 15
  P(0, 2, 16, 2, trim)
  P(from, 4, to - from, 8, NIGHT)
  P(0, 12, 16, 2, trimDk)
  if (from) P(0, 4, 1, 8, trim)
  // Panes are given in pixels of the whole layer. A lone window at tile (5, 9) gives x 81, y 148,
  // w 14, h 8.
  return { x: 16 * x + from, y: 16 * y + 4, w: to - from, h: 8 }
}

type Face = (P: TilePen, pal: CarPalette, x: number, y: number) => void

/**
 * Faces by the car's name; a car without an entry gets panelHigh, or panelLow for the lower half.
 * faceTile has filled the tile with the base colour before, so a face may leave gaps.
 */
const HIGH: Readonly<Record<string, Face | undefined>> = {
  /** Rays of brass. */
  cabin(P, { high: [, lit, dark], trim, trimDk }) {
    P(0, 0, 16, 2, trimDk)
    P(0, 2, 16, 1, trim)
    for (let i = 0; i < 4; i++) P.line(8, 15, 5 * i - 1, 4, lit)
    // The rays share a foot at (8, 15), and this row goes over it.
    P(0, 15, 16, 1, dark)
  },
  /** A strip of amber light. */
  party(P, { high: [base, lit] }) {
    P(0, 0, 16, 2, '#3a2a18')
    P(0, 2, 16, 1, '#ffb050')
    P(0, 3, 16, 1, 'rgba(255, 176, 80, 0.4)')
    // The panel is open at the bottom: frame and filling both reach row 15 and go on at row 0 of
    // the low tile, where the frame closes.
    P(2, 6, 12, 10, lit)
    P(3, 7, 10, 9, base)
  },
  lab(P, { high: [base, lit, dark], trim, trimDk, glow }, x, y) {
    P(0, 0, 16, 1, trimDk)
    P(0, 1, 16, 1, trim)
    for (const left of [1, 9]) {
      P(left, 4, 6, 12, lit)
      P(left + 1, 5, 4, 11, base)
    }
    P(7, 4, 2, 12, dark)
    // The small lamp appears only on tiles with a high enough hash, and the same tile decides
    // alike at each painting.
    if (hash(x, y, 63) <= 0.7) return
    P(3, 8, 1, 2, 'rgba(90, 216, 255, 0.35)')
    P(4, 8, 1, 2, glow)
  },
}

const panelHigh: Face = (P, { high: [base, lit], trim, trimDk }) => {
  P(0, 0, 16, 1, trimDk)
  P(0, 1, 16, 1, trim)
  P(2, 4, 12, 12, lit)
  P(3, 5, 10, 11, base)
}

const LOW: Readonly<Record<string, Face | undefined>> = {
  cabin(P, { low: [base, lit], trim }) {
    P(0, 0, 16, 1, trim)
    P(0, 1, 16, 2, '#c8ccd4')
    P(2, 4, 12, 7, lit)
    P(3, 5, 10, 5, base)
    P(0, 12, 16, 2, '#c8ccd4')
    P(0, 14, 16, 2, '#2a2a34')
  },
  party(P, { low: [base, lit, dark], trim }) {
    P(2, 0, 12, 9, lit)
    P(3, 0, 10, 8, base)
    P(0, 10, 16, 1, trim)
    P(0, 11, 16, 3, dark)
    P(0, 14, 16, 2, '#0a0810')
  },
  lab(P, { low: [base, lit, dark], trim, glow }) {
    for (const left of [1, 9]) {
      P(left, 0, 6, 7, lit)
      P(left + 1, 0, 4, 6, base)
    }
    P(7, 0, 2, 7, dark)
    P(0, 8, 16, 1, trim)
    for (let x = 2; x < 16; x += 2) P(x, 9, 1, 2, dark)
    P(0, 11, 16, 1, glow)
    P(0, 12, 16, 1, 'rgba(90, 216, 255, 0.3)')
    P(0, 13, 16, 2, dark)
    P(0, 15, 16, 1, OUT)
  },
}

/**
 * Continues the panel of panelHigh at the same columns, 2 to 13 for the frame and 3 to 12 for the
 * filling, then closes with rail, skirting and the dark last row.
 */
const panelLow: Face = (P, { low: [base, lit, dark], trim, trimDk }) => {
  P(2, 0, 12, 8, lit)
  P(3, 0, 10, 7, base)
  P(0, 9, 16, 1, trim)
  P(0, 10, 16, 1, trimDk)
  P(0, 11, 16, 3, dark)
  P(0, 14, 16, 1, trim)
  P(0, 15, 16, 1, OUT)
}

/** A face tile. Windows side by side make one pane, which is returned. */
export function faceTile(P: TilePen, pal: CarPalette, role: 'high' | 'low', x: number, y: number, car: Car): Glass | undefined {
  const { trim, trimDk } = pal
  const id = car.map.def.car ?? ''
  const isHigh = role === 'high'
  P(0, 0, 16, 16, pal[role][0])
  const face = isHigh ? (HIGH[id] ?? panelHigh) : (LOW[id] ?? panelLow)
  face(P, pal, x, y)
  if (car.kind(x, y) !== 'window') {
    // Unlike open in roofTile, this counts the outside of the car as an end, so the outermost face
    // tiles are trimmed too.
    const ends = (dx: number): boolean => !car.inside(x + dx, y) || !car.isWall(x + dx, y)
    if (ends(-1)) P(0, 0, 1, 16, trim)
    if (ends(1)) P(15, 0, 1, 16, trim)
    return undefined
  }
  const joined = car.kind(x - 1, y) === 'window'
  const from = joined ? 1 : 3
  // A lone window has 10 pixels of glass from column 3. In a pair the left one has 13 from column
  // 3 and the right one 12 from column 1, which leaves column 0 as the bar between them.
  const w = (car.kind(x + 1, y) === 'window' ? 16 : 13) - from
  const [top, h] = isHigh ? [4, 12] : [0, 10]
  if (isHigh) {
    P(0, 0, 16, 2, trimDk)
    P(0, 2, 16, 1, trim)
    // The glass is painted over this, so of the frame only the column to its left and the row
    // above remain.
    P(from - 1, 3, w + 1, 13, trim)
  } else P(from - 1, 0, w + 1, 11, trim)
  P(from, top, w, h, NIGHT)
  // Darkens the bar between two windows, and so must come after the frame, which has just given
  // that column the bright trim.
  if (joined) P(0, isHigh ? 3 : 0, 1, isHigh ? 13 : 10, trimDk)
  // The sill belongs to the lower half alone. Its rows start at 10, just where the glass ends, and
  // cover the last row of the frame.
  if (!isHigh) {
    P(0, 10, 16, 2, '#e6dccb')
    P(0, 10, 16, 1, '#fff6e6')
    P(0, 12, 16, 3, trimDk)
    P(0, 15, 16, 1, OUT)
  }
  // High glass reaches the bottom of its tile and low glass starts at the top of the next, so both
  // together show 22 rows without a gap, as two panes.
  return { x: 16 * x + from, y: 16 * y + top, w, h }
}
