// Where flags, boards or trodden earth meet cobbles: the stones have moved over the edge, so that no floor ends in a straight line.
import type { TilePen } from '../../art/tile-pen.ts'
import { CORNERS, corner, reach } from './edges.ts'
import type { TileEnv } from './kit.ts'

interface Lie {
  /** The kinds of floor that were laid, or trodden. */
  readonly laid: readonly string[]
  /** Those that lie loose, and move over the others. */
  readonly loose: readonly string[]
}

const SHADE = 'rgba(16, 12, 34, 0.3)'

/** Rectangles of a tile. */
type Parts = readonly (readonly [x: number, y: number, w: number, h: number])[]

function within({ g, ox, oy }: TilePen, parts: Parts, paint: () => void): void {
  g.save()
  g.beginPath()
  for (const [x, y, w, h] of parts) g.rect(ox + x, oy + y, w, h)
  g.clip()
  paint()
  g.restore()
}

/** Where another floor reaches into this tile, from the sides on which it lies. */
function reached({ x, y, floorAt }: TileEnv, over: string): Parts {
  const parts: [number, number, number, number][] = []
  const isOver = (dx: number, dy: number): boolean => floorAt(dx, dy) === over
  const [u, d, l, r] = [isOver(0, -1), isOver(0, 1), isOver(-1, 0), isOver(1, 0)]
  // Stones are two pixels wide at least.
  for (let i = 0; i < 16 && (u || d || l || r); i += 2) {
    const [down, right] = [reach(16 * x + i, y + 1), reach(16 * y + i, x + 1.5)]
    if (u) parts.push([i, 0, 2, reach(16 * x + i, y)])
    if (d) parts.push([i, 16 - down, 2, down])
    if (l) parts.push([0, i, reach(16 * y + i, x + 0.5), 2])
    if (r) parts.push([16 - right, i, right, 2])
  }
  for (const [dx, dy] of CORNERS) {
    if ((dx < 0 ? l : r) && (dy < 0 ? u : d)) corner(dx, dy, 2, (cx, cy, w) => parts.push([cx, cy, w, 1]))
  }
  return parts
}

/** `paint` paints the floor of a kind on this tile. */
export function seams(P: TilePen, kind: string, e: TileEnv, { laid, loose }: Lie, paint: (kind: string) => void): void {
  if (loose.includes(kind)) {
    // What runs past on two sides cuts the corner between them.
    for (const [dx, dy] of CORNERS) {
      const beside = e.floorAt(dx, 0)
      if (!beside || beside === kind || !laid.includes(beside)) continue
      if (e.floorAt(0, dy) !== beside || e.floorAt(dx, dy) !== beside) continue
      const parts: [number, number, number, number][] = []
      corner(dx, dy, 0, (cx, cy, w) => parts.push([cx, cy, w, 1]))
      within(P, parts, () => paint(beside))
    }
  }
  if (!laid.includes(kind)) return
  for (const over of loose) {
    const parts = over === kind ? [] : reached(e, over)
    if (!parts.length) continue
    for (const [x, y, w, h] of parts) P(x, y, w, h + 1, SHADE)
    within(P, parts, () => paint(over))
  }
}
