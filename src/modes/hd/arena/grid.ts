// The walk grid of the arena's map: which cells are free, how far each lies from the base, and the way between two cells.
import { TILES } from '../../../world/tables.ts'
import { perron } from '../tables/map.ts'
import type { HdGrid, HdMap, HdPoint } from '../types.ts'

/** Pixels of a cell. */
export const TS = 32
const HALF = TS / 2

/** The neighbours of a cell in the order of every walk: the straight ones first. */
export const D8: readonly (readonly [dx: number, dy: number])[] = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
  [1, 1],
  [1, -1],
  [-1, 1],
  [-1, -1],
]
const STRAIGHT = 4
// biome-ignore lint/suspicious/noApproximativeNumericConstant: everybody at a table uses these digits
const DIAGONAL = 1.4142

export const cellOf = (v: number): number => Math.floor(v / TS)
export const centreOf = (cell: number): number => cell * TS + HALF

/** Distances to the base, from the cells around it outwards. */
function flowField({ base }: HdMap, { w, h, free, step }: HdGrid): Float32Array {
  const flow = new Float32Array(w * h).fill(Infinity)
  const open: number[] = []
  const inBase = (x: number, y: number): boolean => x >= base.x0 && x < base.x1 && y >= base.y0 && y < base.y1
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++)
      if (free(x, y) && D8.some(([dx, dy]) => inBase(x + dx, y + dy))) {
        flow[y * w + x] = 0
        open.push(y * w + x)
      }
  while (open.length) {
    let nearest = 0
    for (let i = 1; i < open.length; i++) if (flow[open[i]] < flow[open[nearest]]) nearest = i
    const cell = open[nearest]
    const last = open.pop()!
    if (nearest < open.length) open[nearest] = last
    const x = cell % w
    const y = Math.floor(cell / w)
    for (let d = 0; d < 8; d++) {
      const [dx, dy] = D8[d]
      if (!step(x, y, dx, dy)) continue
      const next = (y + dy) * w + x + dx
      const far = flow[cell] + (d < STRAIGHT ? 1 : DIAGONAL)
      if (far >= flow[next]) continue
      if (flow[next] === Infinity) open.push(next)
      flow[next] = far
    }
  }
  return flow
}

export function makeGrid(M: HdMap): HdGrid {
  const { w, h, tiles } = M
  const solid = new Uint8Array(w * h)
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++) {
      const tile = TILES[tiles[y][x]]
      solid[y * w + x] = !tile || tile.solid ? 1 : 0
    }
  const free = (x: number, y: number): boolean => x >= 0 && y >= 0 && x < w && y < h && solid[y * w + x] === 0
  const step = (x: number, y: number, dx: number, dy: number): boolean =>
    free(x + dx, y + dy) && (dx === 0 || dy === 0 || (free(x + dx, y) && free(x, y + dy)))
  const grid: HdGrid = { M, w, h, solid, flow: new Float32Array(0), free, step }
  grid.flow = flowField(M, grid)
  return grid
}

let shared: HdGrid | undefined

/** The grid of the arena's map, one for all arenas. */
export function gridOf(): HdGrid {
  shared ??= makeGrid(perron())
  return shared
}

/** The open cells of a search, the most promising first. */
class Heap {
  readonly keys: number[] = []
  readonly cells: number[] = []

  clear(): void {
    this.keys.length = 0
    this.cells.length = 0
  }

  add(key: number, cell: number): void {
    const { keys, cells } = this
    let i = keys.length
    keys.push(key)
    cells.push(cell)
    while (i > 0) {
      const parent = (i - 1) >> 1
      if (keys[parent] <= key) break
      this.swap(i, parent)
      i = parent
    }
  }

  take(): number {
    const { keys, cells } = this
    const first = cells[0]
    const key = keys.pop()!
    const cell = cells.pop()!
    if (!keys.length) return first
    keys[0] = key
    cells[0] = cell
    for (let i = 0; ; ) {
      const left = 2 * i + 1
      let best = i
      if (left < keys.length && keys[left] < keys[best]) best = left
      if (left + 1 < keys.length && keys[left + 1] < keys[best]) best = left + 1
      if (best === i) return first
      this.swap(i, best)
      i = best
    }
  }

  private swap(i: number, j: number): void {
    const { keys, cells } = this
    const key = keys[i]
    const cell = cells[i]
    keys[i] = keys[j]
    cells[i] = cells[j]
    keys[j] = key
    cells[j] = cell
  }
}

// What a search knows of the cells. `seen` and `closed` hold the number of the search that wrote them, so nothing is cleared.
const heap = new Heap()
let search = 0
let cost = new Float64Array(0)
let before = new Int32Array(0)
let seen = new Int32Array(0)
let closed = new Int32Array(0)

function ready(cells: number): void {
  search++
  heap.clear()
  if (cost.length >= cells) return
  cost = new Float64Array(cells)
  before = new Int32Array(cells)
  seen = new Int32Array(cells)
  closed = new Int32Array(cells)
}

/**
 * The centres of the cells from the one after the start to the goal; empty when they are the same. Nothing when there is no way,
 * or none was found within `limit` cells.
 */
export function astar(grid: HdGrid, sx: number, sy: number, gx: number, gy: number, limit: number): HdPoint[] | undefined {
  if (!grid.free(sx, sy) || !grid.free(gx, gy)) return undefined
  const { w, h, step } = grid
  ready(w * h)
  const start = sy * w + sx
  const goal = gy * w + gx
  cost[start] = 0
  seen[start] = search
  heap.add(0, start)
  for (let looked = 0; heap.keys.length && looked < limit; ) {
    const cell = heap.take()
    if (closed[cell] === search) continue
    closed[cell] = search
    looked++
    if (cell === goal) return wayTo(goal, start, w)
    const x = cell % w
    const y = (cell - x) / w
    for (let d = 0; d < 8; d++) {
      const dx = D8[d][0]
      const dy = D8[d][1]
      if (!step(x, y, dx, dy)) continue
      const next = cell + dy * w + dx
      if (closed[next] === search) continue
      const far = cost[cell] + (d < STRAIGHT ? 1 : DIAGONAL)
      if (seen[next] === search && cost[next] <= far) continue
      seen[next] = search
      cost[next] = far
      before[next] = cell
      const ax = Math.abs(gx - x - dx)
      const ay = Math.abs(gy - y - dy)
      heap.add(far + Math.max(ax, ay) + 0.4142 * Math.min(ax, ay), next)
    }
  }
  return undefined
}

function wayTo(goal: number, start: number, w: number): HdPoint[] {
  const way: HdPoint[] = []
  for (let cell = goal; cell !== start; cell = before[cell])
    way.push({ x: centreOf(cell % w), y: centreOf(Math.floor(cell / w)) })
  return way.reverse()
}
