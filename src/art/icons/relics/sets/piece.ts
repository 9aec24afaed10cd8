// What the paintings of relic pieces share. Light falls from the upper left.
import type { SlotKey } from '../../../../core/content/relics.ts'
import { dark } from '../../../colours.ts'
import type { Points } from '../../../pen.ts'
import { disc, hole, solid } from '../../kit.ts'
import type { IconPainter, IconPen } from '../../raster.ts'

export type CavernPieces = Readonly<Record<'head' | 'hands' | 'body' | 'feet', IconPainter>>
export type Pieces = Readonly<Partial<Record<SlotKey, IconPainter>>>

/** The same shape on the other side. */
export const mir = (points: Points): number[] => points.map((v, i) => (i % 2 ? v : 32 - v))

/** A shape with facets that show only inside it. */
export function faceted(
  p: IconPen,
  col: string,
  pts: Points,
  facets: readonly (readonly [string, Points])[],
  rim?: string,
): void {
  solid(p, col, pts, rim)
  p.clipPoly(pts, () => {
    for (const [tone, facet] of facets) p.poly(tone, facet)
  })
}

/** The part of the grid right of a line from (top, 0) to (bottom, 32). */
export const right = (top: number, bottom = top): number[] => [top, 0, 40, 0, 40, 32, bottom, 32]
export const left = (top: number, bottom = top): number[] => [-8, 0, top, 0, bottom, 32, -8, 32]

/** A pair of boots: the back one behind, the front one before it. */
export function pair(p: IconPen, boot: (p: IconPen, back: boolean) => void, backAt = [14, 1.4], frontAt = [3, 6.2]): void {
  boot(p.inner(1, backAt[0]!, backAt[1]!), true)
  boot(p.inner(1, frontAt[0]!, frontAt[1]!), false)
}

/** A ring for the arm, seen at a slant: its front, below `y`, in another tone. */
export function armRing(
  p: IconPen,
  col: string,
  front: string,
  x: number,
  y: number,
  rx: number,
  ry: number,
  rot: number,
  rim = dark(col, 0.6),
): void {
  disc(p, col, x, y, rx, ry, rot, rim)
  const [wx, wy] = [rx * 0.7, ry * 0.56]
  hole(p, x, y - 0.8, wx, wy, rot)
  p.clipPoly([0, y + 1 - rot * 14, 32, y + 1 + rot * 14, 32, 40, 0, 40], () => {
    p.ell(front, x, y, rx, ry, rot)
    hole(p, x, y - 2.6, wx * 1.04, wy * 1.04, rot)
  })
}

/** An open glove, fingers up and the thumb to the left. */
export const GLOVE = [
  [9, 24, 6.2, 19.6, 1.8, 15.8, 2.2, 12.8, 5, 12.4, 8.2, 15.4],
  [6.4, 6.8, 7.8, 5, 9.8, 5.6, 10.8, 13, 12.4, 13],
  [12, 3.4, 13.4, 1.8, 15.2, 3.2, 15.4, 13, 17, 13],
  [17.4, 4.2, 19, 3, 20.6, 4.6, 20, 13.4, 21.4, 13.8],
  [22.8, 7.6, 24.4, 7, 25.6, 8.8, 23.4, 17.4, 20.6, 24],
].flat()
