// The station's walls: their tops, their faces two tiles high, and the windows in them.
import { OUT, type TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { Ground } from '../ground.ts'
import type { Glass } from '../layer.ts'
import type { Zone } from './zones.ts'

/**
 * Paints the station's walls on tiles of 16 by 16: tops in roofTile, fronts in faceTile. faceTile
 * lays a whole wall face first, by highFace or lowFace, then either trims the free ends of a plain
 * wall or paints a pane over the face. Later rectangles cover earlier ones, so the order of the
 * calls matters.
 */
export function roofTile(P: TilePen, { roof, roofHi, trim, trimDk }: Zone, x: number, y: number, ground: Ground): void {
  const open = (dx: number, dy: number): boolean => !ground.isWall(x + dx, y + dy)
  P(0, 0, 16, 16, roof)
  if (hash(x, y, 61) > 0.55) P(2, 2 + Math.floor(10 * hash(x, y, 62)), 12, 1, roofHi)
  if (open(0, -1)) {
    P(0, 0, 16, 1, trim)
    P(0, 1, 16, 1, trimDk)
  }
  if (open(-1, 0)) P(0, 0, 1, 16, trim)
  if (open(1, 0)) P(15, 0, 1, 16, trim)
  if (ground.role(x, y + 1) !== 'high') return
  P(0, 13, 16, 1, trimDk)
  P(0, 14, 16, 1, trim)
  P(0, 15, 16, 1, roofHi)
}

function highFace(P: TilePen, { high: [base, lit, dark], trim, strip }: Zone, x: number, y: number): void {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 2, dark)
  P(0, 2, 16, 1, trim)
  P(1, 5, 14, 10, lit)
  // Leaves of the lit plate only its top row and one column at each side, as a raised edge.
  P(2, 6, 12, 9, base)
  P(0, 15, 16, 1, dark)
  // The lamp goes where x + y is a multiple of 3: (4, 2) has one, (5, 2) has none.
  if ((x + y) % 3) return
  P(6, 8, 4, 4, dark)
  P(7, 9, 2, 2, strip)
}

function lowFace(P: TilePen, { low: [base, lit, dark], trim, trimDk, strip }: Zone): void {
  P(0, 0, 16, 16, base)
  P(1, 0, 14, 6, lit)
  P(2, 0, 12, 5, base)
  P(0, 7, 16, 2, strip)
  P(0, 7, 16, 1, '#ffffff')
  P(0, 10, 16, 3, dark)
  P(0, 13, 16, 1, trim)
  P(0, 14, 16, 1, trimDk)
  P(0, 15, 16, 1, OUT)
}

/** A face tile. Windows side by side make one pane, which is returned. */
export function faceTile(P: TilePen, Z: Zone, role: 'high' | 'low', x: number, y: number, ground: Ground): Glass | undefined {
  const isHigh = role === 'high'
  if (isHigh) highFace(P, Z, x, y)
  else lowFace(P, Z)
  if (ground.kind(x, y) !== 'window') {
    const ends = (dx: number): boolean => !ground.inside(x + dx, y) || !ground.isWall(x + dx, y)
    if (ends(-1)) P(0, 0, 1, 16, Z.trim)
    if (ends(1)) P(15, 0, 1, 16, Z.trim)
    return undefined
  }
  const joins = (dx: number): boolean => ground.kind(x + dx, y) === 'window'
  // A long pane has a bar on every third tile.
  const left = !joins(-1) ? 2 : x % 3 ? 0 : 1
  // Windows at x = 4, 5 and 6 get glass from 2 to 16, 0 to 16 and 1 to 14: frames at both ends,
  // and a thin bar where x divides by 3.
  const right = joins(1) ? 16 : 14
  const [top, height] = isHigh ? [3, 13] : [0, 9]
  const [, lit, dark] = isHigh ? Z.high : Z.low
  if (isHigh) {
    P(0, 0, 16, 2, dark)
    P(0, 2, 16, 1, Z.trim)
  }
  P(left, top, right - left, height, Z.void)
  if (left) P(0, top, left, height, lit)
  if (right < 16) P(14, top, 2, height, dark)
  if (!isHigh) {
    P(0, 9, 16, 1, '#ffffff')
    P(0, 10, 16, 2, Z.strip)
    P(0, 12, 16, 2, dark)
    P(0, 14, 16, 1, Z.trim)
    P(0, 15, 16, 1, OUT)
  }
  // In pixels of the whole map: a lone high window at (4, 2) gives x 66, y 35, w 12, h 13.
  return { x: 16 * x + left, y: 16 * y + top, w: right - left, h: height }
}
