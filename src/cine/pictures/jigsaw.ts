// The cut of the jigsaw, the same in every picture, in pixels of the screen.
import { hash } from '../../core/math.ts'

export type Point = readonly [x: number, y: number]

export const COLS = 10
export const ROWS = 8
/** The picture is shown at this many times the size of its raster. */
export const SC = 2
export const CELL_W = 32 * SC
export const CELL_H = 30 * SC

/** The cells of the six eidolons: an arch around the hero. */
export const SLOTS = [
  [3, 5],
  [3, 3],
  [4, 1],
  [5, 1],
  [6, 3],
  [6, 5],
] as const

/** A tab's size and its largest jitter, as shares of its edge. */
const TAB = 0.09
const JIT = 0.035

/** The points of a cubic curve without its first. */
function samples(count: number, ...controls: readonly Point[]): Point[] {
  return Array.from({ length: count }, (_, i) => {
    const p = (i + 1) / count
    const weights = [(1 - p) ** 3, 3 * (1 - p) ** 2 * p, 3 * (1 - p) * p ** 2, p ** 3]
    const mixed = (axis: 0 | 1): number => weights.reduce((sum, weight, n) => sum + weight * controls[n][axis], 0)
    return [mixed(0), mixed(1)]
  })
}

/** An edge from a to b with a knob on one side of it. */
function tabEdge(ax: number, ay: number, bx: number, by: number, nx: number, ny: number, seed: number): Point[] {
  const [j1, j2, j3, j4, j5] = [1, 2, 3, 4, 5].map((k) => (2 * hash(seed, k, 57) - 1) * JIT)
  const across = Math.hypot(bx - ax, by - ay) * (hash(seed, 9, 57) < 0.5 ? 1 : -1)
  const at = (u: number, v: number): Point => [ax + (bx - ax) * u + nx * across * v, ay + (by - ay) * u + ny * across * v]
  const root = at(0.5 + j2 + j4, j3 - TAB)
  const neck = (side: number): Point => at(0.5 + side * TAB + j2, TAB + j3)
  const head = (side: number): Point => at(0.5 + 2 * side * TAB + j2 - j4, 3 * TAB + j3)
  return [
    [ax, ay],
    ...samples(7, at(0, 0), at(0.2, j1), root, neck(-1)),
    ...samples(10, neck(-1), head(-1), head(1), neck(1)),
    ...samples(7, neck(1), root, at(0.8, j5), at(1, 0)),
  ]
}

/** The upper side of a cell, from left to right. */
function topOf(c: number, r: number): Point[] {
  const [x, y] = [CELL_W * c, CELL_H * r]
  if (r > 0 && r < ROWS) return tabEdge(x, y, x + CELL_W, y, 0, 1, 31 * r + 7 * c + 3)
  return [
    [x, y],
    [x + CELL_W, y],
  ]
}

/** The left side of a cell, downward. */
function leftOf(c: number, r: number): Point[] {
  const [x, y] = [CELL_W * c, CELL_H * r]
  if (c > 0 && c < COLS) return tabEdge(x, y, x, y + CELL_H, 1, 0, 53 * c + 11 * r + 5)
  return [
    [x, y],
    [x, y + CELL_H],
  ]
}

/** Every edge between two pieces. */
export function edges(): Point[][] {
  const all: Point[][] = []
  for (let r = 0; r < ROWS; r++) {
    for (let c = 0; c < COLS; c++) {
      if (r > 0) all.push(topOf(c, r))
      if (c > 0) all.push(leftOf(c, r))
    }
  }
  return all
}

/** A piece's outline, clockwise from its upper left corner. */
export const outline = (c: number, r: number): Point[] => [
  ...topOf(c, r),
  ...leftOf(c + 1, r),
  ...topOf(c, r + 1).reverse(),
  ...leftOf(c, r).reverse(),
]

const slotOutlines: Point[][] = []

export function slotPts(slot: number): readonly Point[] {
  slotOutlines[slot] ??= outline(SLOTS[slot][0], SLOTS[slot][1])
  return slotOutlines[slot]
}

export const slotRect = (slot: number): Record<'x' | 'y' | 'w' | 'h', number> => ({
  x: CELL_W * SLOTS[slot][0],
  y: CELL_H * SLOTS[slot][1],
  w: CELL_W,
  h: CELL_H,
})

const NODES = SLOTS.map(([c, r]): Point => [CELL_W * (c + 0.5), CELL_H * (r + 0.5)])

/** The middles of the six cells. */
export const nodes = (): readonly Point[] => NODES
