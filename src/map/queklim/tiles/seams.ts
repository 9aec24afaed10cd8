// Where flags, boards or trodden earth meet cobbles: the stones have moved over the edge, so that no floor ends in a straight line.
import type { TilePen } from '../../../art/tile-pen.ts'
import { CORNERS, corner, reach } from '../../lands/edges.ts'
import type { TileEnv } from '../../lands/kit.ts'

const LAID = new Set(['floor2', 'floor3', 'road'])

const SHADE = 'rgba(16, 12, 34, 0.3)'

/** `paint` paints the floor of a kind on this tile. */
export function seams(P: TilePen, kind: string, { x, y, floorAt }: TileEnv, paint: (kind: string) => void): void {
  /** Where the floor `over` shows instead, as rectangles of the tile. */
  const parts: [x: number, y: number, w: number, h: number][] = []
  const cover = (over: string): void => {
    if (!parts.length) return
    const { g, ox, oy } = P
    for (const [px, py, w, h] of parts) P(px, py, w, h + 1, SHADE)
    g.save()
    g.beginPath()
    for (const [px, py, w, h] of parts) g.rect(ox + px, oy + py, w, h)
    g.clip()
    paint(over)
    g.restore()
  }
  if (kind === 'floor') {
    // What runs past on two sides cuts the corner between them.
    for (const [dx, dy] of CORNERS) {
      const beside = floorAt(dx, 0)
      if (!beside || !LAID.has(beside) || floorAt(0, dy) !== beside || floorAt(dx, dy) !== beside) continue
      parts.length = 0
      corner(dx, dy, 0, (cx, cy, w) => parts.push([cx, cy, w, 1]))
      cover(beside)
    }
    return
  }
  if (!LAID.has(kind)) return
  const isStone = (dx: number, dy: number): boolean => floorAt(dx, dy) === 'floor'
  const [u, d, l, r] = [isStone(0, -1), isStone(0, 1), isStone(-1, 0), isStone(1, 0)]
  if (!u && !d && !l && !r) return
  // Stones are two pixels wide at least.
  for (let i = 0; i < 16; i += 2) {
    if (u) parts.push([i, 0, 2, reach(16 * x + i, y)])
    if (d) {
      const h = reach(16 * x + i, y + 1)
      parts.push([i, 16 - h, 2, h])
    }
    if (l) parts.push([0, i, reach(16 * y + i, x + 0.5), 2])
    if (r) {
      const w = reach(16 * y + i, x + 1.5)
      parts.push([16 - w, i, w, 2])
    }
  }
  for (const [dx, dy] of CORNERS) {
    if ((dx < 0 ? l : r) && (dy < 0 ? u : d)) corner(dx, dy, 2, (cx, cy, w) => parts.push([cx, cy, w, 1]))
  }
  cover('floor')
}
