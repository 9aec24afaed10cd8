// The snowbound city's houses, lamps and snow.
import { type Context, shade } from '../../../art/canvas.ts'
import { hx, LH, LW, rgba } from '../../../art/numbers.ts'
import { ell, poly, rect } from '../../../art/shapes.ts'
import { fade, halo } from './strokes.ts'

/** Night, a sunny day, a dull day. */
export type Daylight = 'n' | 's' | 'd'

const LIT_WINDOW = { n: '#ffd070', s: '#fff0c0', d: '#ffe4a0' }
const WALLS = {
  n: ['#1c2438', '#242c44', '#1a2032', '#2a3048'],
  s: ['#9a7a64', '#b08a6a', '#8a6a58', '#a8826a'],
  d: ['#6a7890', '#7a8498', '#5e6a80', '#8a90a4'],
}

/** A house that stands on the row `base`. */
export function house(
  g: Context,
  x: number,
  base: number,
  w: number,
  h: number,
  col: string,
  mode: Daylight,
  roof = 14,
  seed = 0,
): void {
  const top = base - h
  const gable = [x - 3, top, x + w / 2, top - roof, x + w + 3, top]
  rect(g, col, x, top, w, h)
  rect(g, shade(col, -0.25), x + w - 4, top, 4, h)
  poly(g, shade(col, -0.35), gable)
  // The fourth point lies 4 pixels below the ridge and turns the triangle into a chevron: snow 4
  // pixels deep at the ridge that thins to nothing at the eaves, with the dark roof left showing
  // below it.
  poly(g, mode === 's' ? '#f8f0e0' : '#f0f4fa', [...gable, x + w / 2, top - roof + 4])
  rect(g, shade(col, 0.2), x - 2, top + 2, w + 4, 2)

  // A window takes 10 by 16 pixels with its gap, so a house of 34 by 50 gets 2 columns and 2
  // floors. The smallest house still gets one of each.
  const columns = Math.max(1, Math.floor((w - 6) / 10))
  const floors = Math.max(1, Math.floor((h - 14) / 16))
  for (let column = 0; column < columns; column++) {
    for (let floor = 0; floor < floors; floor++) {
      // No time goes into the choice, only the window's place and the seed. The bar is lower at
      // night, so more windows pass it.
      const lit = hx(x + column + seed, floor, 3) > (mode === 'n' ? 0.35 : 0.5)
      rect(g, lit ? LIT_WINDOW[mode] : shade(col, -0.5), x + 5 + 10 * column, top + 10 + 16 * floor, 5, 8)
      rect(g, '#f4f8fc', x + 4 + 10 * column, top + 18 + 16 * floor, 7, 1)
    }
  }
}

/** A row of houses across the picture. */
export function street(g: Context, mode: Daylight, y0: number, seed: number): void {
  // Begins left of the picture. Houses stand 4 pixels apart but their eaves stick out 3 on each
  // side, so neighbouring roofs overlap by 2.
  for (let i = 0, x = -6; x < 330; i++) {
    const w = 34 + Math.floor(24 * hx(i, 1, seed))
    house(g, x, y0, w, 50 + Math.floor(60 * hx(i, 2, seed)), WALLS[mode][i % 4], mode, 12 + 10 * hx(i, 3, seed), seed)
    x += w + 4
  }
}

export function lamppost(g: Context, x: number, y: number, h: number, col = '#ffe8a0'): void {
  rect(g, '#1a1a22', x - 1, y - h, 2, h)
  rect(g, '#2a2a34', x - 4, y - h - 4, 8, 5)
  rect(g, col, x - 2, y - h + 1, 4, 3)
  halo(g, x, y - h + 2, 16, col, 0.45)
}

export function snowFloor(g: Context, y0: number, warm = false): void {
  const [top, bottom, drift, edge] = warm
    ? ['#f0e4d4', '#c8b8a8', '#b89a80', '#fff8ec']
    : ['#dce6f0', '#aab8cc', '#8a9ab8', '#f4f8fc']
  fade(g, y0, LH, top, bottom)
  for (let i = 0; i < 26; i++) {
    ell(g, rgba(drift, 0.28), hx(i, 3, 7) * LW, y0 + 6 + hx(i, 4, 7) * (234 - y0), 14 + 30 * hx(i, 5, 7), 2 + 3 * hx(i, 6, 7))
  }
  // Comes after the drifts, since one that lies near y0 can reach up into these rows.
  rect(g, edge, 0, y0, LW, 3)
}
