// The numbers of the third world's field, and the geometry of its lanes and paths.
import { DIRS, type Dir } from '../../map-def.ts'
import type { LaneDef, Place } from './types.ts'

export const FIELD = {
  /** Seconds that a scent can be followed. */
  scan: 7.5,
  /** How many tiles of a track are shown, and how near it one has to be. */
  ahead: 10,
  /** Seconds that a beam is seen; its script waits as long. */
  beam: 0.9,
  /** Tiles a second, the extra speed for each step behind, and how far behind is lost. */
  mateSpeed: 5.5,
  mateRush: 0.3,
  mateLost: 8,
  /** Tiles a second, how near the hero has to be for the next step, and for the end. */
  leadSpeed: 4,
  leadTether: 6,
  leadNear: 3,
} as const

/** Clockwise. */
export const TURN: readonly Dir[] = ['up', 'right', 'down', 'left']

export function laneCells({ n, from: [x, y], dir }: LaneDef): Place[] {
  const [dx, dy] = DIRS[dir]
  return Array.from({ length: n }, (_, i) => [x + dx * i, y + dy * i])
}

const expanded = new WeakMap<readonly Place[], readonly Place[]>()

/** Every tile of a path: from one waypoint to the next first diagonally, then straight. */
export function expand(path: readonly Place[]): readonly Place[] {
  const known = expanded.get(path)
  if (known) return known
  const cells: Place[] = path.slice(0, 1)
  for (const [toX, toY] of path) {
    let [x, y] = cells[cells.length - 1]
    while (x !== toX || y !== toY) {
      x += Math.sign(toX - x)
      y += Math.sign(toY - y)
      cells.push([x, y])
    }
  }
  expanded.set(path, cells)
  return cells
}
