// Where one kind of ground ends and another begins: lines without corners that run on from tile to tile.
import type { TilePen } from '../../../art/tile-pen.ts'
import { CORNERS } from '../../lands/edges.ts'

const { min, sin, sqrt } = Math

/** The radius of a corner that the other ground has on two sides. */
const ROUND = 10

/** No shore is wider than this. */
const REACH = 9

/** The line swings by this much at a pixel of the map. */
const swing = (x: number, y: number): number => 0.9 * sin(0.45 * x + 0.3 * y) + 0.8 * sin(0.5 * y - 0.35 * x + 1.3)

/** How the pixels of a tile lie to the ground around its upper left corner. */
interface Corner {
  readonly distances: Float32Array
  /** 1 where that ground lies above rather than beside. */
  readonly below: Uint8Array
}

function corner(distance: (x: number, y: number) => number, isBelow: (x: number, y: number) => boolean): Corner {
  const pixels = Array.from({ length: 256 }, (_, i) => [(i % 16) + 0.5, (i >> 4) + 0.5] as const)
  return {
    distances: Float32Array.from(pixels, ([x, y]) => distance(x, y)),
    below: Uint8Array.from(pixels, ([x, y]) => (isBelow(x, y) ? 1 : 0)),
  }
}

const BOTH = corner(
  (x, y) => (x < ROUND && y < ROUND ? ROUND - sqrt((ROUND - x) ** 2 + (ROUND - y) ** 2) : min(x, y)),
  (x, y) => y <= x,
)
const BESIDE = corner(
  (x) => x,
  () => false,
)
const ABOVE = corner(
  (_x, y) => y,
  () => true,
)
const ACROSS = corner(
  (x, y) => sqrt(x * x + y * y),
  () => true,
)

/**
 * Colours the pixels of the tile (x, y) by their distance to the ground around it; `isBelow`: it lies above them. Nothing
 * keeps what is there.
 */
export function paintShore(
  P: TilePen,
  x: number,
  y: number,
  isShore: (dx: number, dy: number) => boolean,
  colourAt: (distance: number, isBelow: boolean, px: number, py: number) => string | undefined,
): void {
  const corners = CORNERS.flatMap(([dx, dy]) => {
    const [beside, above] = [isShore(dx, 0), isShore(0, dy)]
    const kind = beside ? (above ? BOTH : BESIDE) : above ? ABOVE : isShore(dx, dy) && ACROSS
    // The others mirror the upper left corner.
    return kind ? [{ ...kind, flip: (dx < 0 ? 0 : 15) + (dy < 0 ? 0 : 240), isUpper: dy < 0 }] : []
  })
  if (!corners.length) return
  for (let py = 0; py < 16; py++) {
    let from = 0
    let colour: string | undefined
    for (let px = 0; px <= 16; px++) {
      let nearest = REACH
      let isBelow = false
      for (let i = 0; i < corners.length && px < 16; i++) {
        const { distances, below, flip, isUpper } = corners[i]
        const at = (16 * py + px) ^ flip
        if (distances[at] >= nearest) continue
        nearest = distances[at]
        isBelow = isUpper && below[at] === 1
      }
      const next = nearest < REACH ? colourAt(nearest + swing(16 * x + px, 16 * y + py), isBelow, px, py) : undefined
      if (next === colour && px < 16) continue
      if (colour) P(from, py, px - from, 1, colour)
      from = px
      colour = next
    }
  }
}
