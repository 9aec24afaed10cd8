// Where one kind of ground ends and another begins: lines without corners that run on from tile to tile.
import type { TilePen } from '../../../art/tile-pen.ts'
import { CORNERS } from '../../lands/edges.ts'

const { hypot, min, sin } = Math

/** The radius of a corner that the other ground has on two sides. */
const ROUND = 10

/** The line swings by this much at a pixel of the map. */
const swing = (x: number, y: number): number => 0.9 * sin(0.45 * x + 0.3 * y) + 0.8 * sin(0.5 * y - 0.35 * x + 1.3)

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
  const corners = CORNERS.map(([dx, dy]) => ({
    left: dx < 0,
    upper: dy < 0,
    beside: isShore(dx, 0),
    along: isShore(0, dy),
    across: isShore(dx, dy),
  })).filter(({ beside, along, across }) => beside || along || across)
  if (!corners.length) return
  for (let py = 0; py < 16; py++) {
    let [from, colour]: [number, string | undefined] = [0, undefined]
    for (let px = 0; px <= 16; px++) {
      let nearest = 99
      let isBelow = false
      for (const { left, upper, beside, along, across } of px < 16 ? corners : []) {
        const [cx, cy] = [left ? px + 0.5 : 15.5 - px, upper ? py + 0.5 : 15.5 - py]
        const rounded = cx < ROUND && cy < ROUND ? ROUND - hypot(ROUND - cx, ROUND - cy) : min(cx, cy)
        const distance = beside && along ? rounded : beside ? cx : along ? cy : across ? hypot(cx, cy) : 99
        if (distance >= nearest) continue
        nearest = distance
        isBelow = upper && (along ? !beside || cy <= cx : !beside)
      }
      const next = px < 16 ? colourAt(nearest + swing(16 * x + px, 16 * y + py), isBelow, px, py) : undefined
      if (next === colour && px < 16) continue
      if (colour) P(from, py, px - from, 1, colour)
      ;[from, colour] = [px, next]
    }
  }
}
