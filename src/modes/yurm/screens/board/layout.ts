// Where everything lies on the board, for the eye and for the mouse.
import type { Point } from '../../../../shell/ui.ts'
import { TUN } from '../../tables/tuning.ts'
import type { Zone } from '../../types.ts'

export type BoardZone = Zone | 'shop' | 'inv' | 'laiduth'

export interface Place {
  zone: BoardZone
  i: number
}

/** What the player has in hand, by its own number: scrolling or a merge can't put another thing in its place. */
export interface Grip {
  kind: 'unit' | 'item'
  uid: number
}

export interface BoardDrag extends Grip {
  p: Point
  start: Point
  /** So far above the pointer it is drawn: a finger hides what lies under it. */
  lift: number
  /** Far enough to be no click. */
  moved: boolean
}

export type OnBoard = Place & { zone: Zone }

export const onBoard = (place: Place): place is OnBoard => place.zone === 'on' || place.zone === 'off' || place.zone === 'bench'
export const samePlace = (a: Place, b: Place): boolean => a.zone === b.zone && a.i === b.i

export interface Box {
  x: number
  y: number
  w: number
  h: number
}

/** The rows through which the cursor goes up and down. */
export const ZONES: readonly BoardZone[] = ['on', 'off', 'bench', 'shop']
export const INV_ROW = 5
export const COUNT: Readonly<Record<BoardZone, number>> = {
  on: TUN.onField,
  off: TUN.offField,
  bench: TUN.bench,
  shop: TUN.shopSize,
  inv: 3 * INV_ROW,
  laiduth: 1,
}

/** Whoever is dropped here is sold. */
export const SHOP_AREA: Box = { x: 8, y: 356, w: 614, h: 92 }
/** A drop may miss a cell by so much. */
const SLACK = 3

const square = (x: number, y: number, s: number): Box => ({ x, y, w: s, h: s })

export function cell(zone: BoardZone, i: number): Box {
  switch (zone) {
    case 'on':
      return square(170 + 76 * i, 58, 64)
    case 'off':
      return square(168 + 34 * i, 162, 30)
    case 'bench':
      return square(120 + 40 * i, 314, 36)
    case 'inv':
      return square(490 + 28 * (i % INV_ROW), 152 + 28 * Math.floor(i / INV_ROW), 24)
    case 'laiduth':
      return square(80, 314, 36)
    default:
      return { x: 8 + 124 * i, y: 358, w: 118, h: 88 }
  }
}

export const inside = (p: Point, { x, y, w, h }: Box): boolean => x <= p.x && p.x < x + w && y <= p.y && p.y < y + h

const grown = ({ x, y, w, h }: Box, by: number): Box => ({ x: x - by, y: y - by, w: w + 2 * by, h: h + 2 * by })

/** What lies at a point, for a drop. */
function zoneAt(p: Point): Place | undefined {
  for (const zone of ['on', 'off', 'bench', 'inv'] as const) {
    for (let i = 0; i < COUNT[zone]; i++) if (inside(p, grown(cell(zone, i), SLACK))) return { zone, i }
  }
  if (inside(p, SHOP_AREA)) return { zone: 'shop', i: 0 }
  return inside(p, grown(cell('laiduth', 0), SLACK)) ? { zone: 'laiduth', i: 0 } : undefined
}

/** What a drop hits: what lies under the picture, or else under the finger below it, which sells nobody. */
export function dropZone({ p, lift }: Pick<BoardDrag, 'p' | 'lift'>): Place | undefined {
  const seen = zoneAt({ x: p.x, y: p.y - lift })
  const under = zoneAt(p)
  return seen ?? (under?.zone === 'shop' ? undefined : under)
}
