// Soft edges between two kinds of ground: one creeps over the other, and no corner is square.

const { round, sin, sqrt } = Math

/** How far one kind of ground reaches into the other at this pixel of the whole map. */
export const reach = (at: number, across: number): number =>
  round(1.9 + 1.3 * sin(0.37 * at + 2.1 * across) + 0.9 * sin(0.91 * at + across))

const ROUND = 10
/** The pixels that a round corner takes of each row. */
const CORNER = Array.from({ length: ROUND }, (_, y) => round(ROUND - sqrt(ROUND ** 2 - (ROUND - y - 0.5) ** 2)))

export const CORNERS = [
  [-1, -1],
  [1, -1],
  [-1, 1],
  [1, 1],
] as const

/** Rows of a round corner: x and width on each row, counted from the outer edge. */
export function corner(dx: number, dy: number, more: number, paint: (x: number, y: number, w: number) => void): void {
  for (let i = 0; i < ROUND; i++) {
    const w = CORNER[i] + more
    if (w > 0) paint(dx < 0 ? 0 : 16 - w, dy < 0 ? i : 15 - i, w)
  }
}
