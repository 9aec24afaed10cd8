// The rules of the magnetic flow puzzle: hexagonal modules are turned until the current reaches every circuit.
import { hash } from '../../core/math.ts'
import { FLOW_PUZZLES, type FlowPlace, type FlowPuzzle } from './flow-levels.ts'

/** The neighbour behind each side, in axial coordinates. */
const DIRS = [
  [0, -1],
  [1, -1],
  [1, 0],
  [0, 1],
  [-1, 1],
  [-1, 0],
] as const

/** The modules that lie beside the way: bit e stands for an arm to side e. */
const SHAPES = [0b001001, 0b000101, 0b000011, 0b010101, 0b001011] as const

export interface FlowCell {
  c: number
  r: number
  /** The arms as they lie in the solved board. */
  mask: number
  path: boolean
  fixed: boolean
  /** How far it is turned at the start. */
  start: number
}

export interface FlowBoard {
  id: string
  def: FlowPuzzle
  /** Column by column. */
  cells: readonly FlowCell[]
  /** The index of a place, or -1 off the board. */
  at(c: number, r: number): number
}

export interface FlowState {
  /** The cells that carry current. */
  lit: ReadonlySet<number>
  /** Whether each circuit has it. */
  reached: readonly boolean[]
  done: boolean
}

/** Turns a module clockwise by `n` sides. */
export function rot(mask: number, n: number): number {
  const by = ((n % 6) + 6) % 6
  return ((mask << by) | (mask >> (6 - by))) & 0b111111
}

const faces = (mask: number, side: number): boolean => (mask & (1 << side)) !== 0
const facing = (side: number): number => (side + 3) % 6

function neighbour(c: number, r: number, side: number): FlowPlace {
  const [dq, ds] = DIRS[side]
  const column = c + dq
  const s = r - (c - (c & 1)) / 2 + ds
  return [column, s + (column - (column & 1)) / 2]
}

/** The side of a cell behind which another one lies, or -1. */
const dirOf = ([c, r]: FlowPlace, [toC, toR]: FlowPlace): number =>
  DIRS.findIndex((_, side) => {
    const [column, row] = neighbour(c, r, side)
    return column === toC && row === toR
  })

const built = new Map<string, FlowBoard>()

export function build(id: string): FlowBoard {
  const known = built.get(id)
  if (known) return known
  const def = FLOW_PUZZLES[id]
  const { cols, rows, src, dst, paths, fixed = [], seed } = def
  const cells = Array.from({ length: cols * rows }, (_, i): FlowCell => {
    return { c: Math.floor(i / rows), r: i % rows, mask: 0, path: false, fixed: false, start: 0 }
  })
  const at = (c: number, r: number): number => (c < 0 || r < 0 || c >= cols || r >= rows ? -1 : c * rows + r)
  const arm = (c: number, r: number, side: number): void => {
    cells[at(c, r)].mask |= 1 << side
  }
  arm(...src)
  for (const path of paths) {
    path.forEach((place, k) => {
      cells[at(...place)].path = true
      if (!k) return
      const before = path[k - 1]
      const side = dirOf(before, place)
      if (side < 0) throw new Error(`${id}: cells ${before} and ${place} are not neighbours`)
      arm(...before, side)
      arm(...place, facing(side))
    })
  }
  for (const node of dst) arm(...node)
  for (const place of fixed) cells[at(...place)].fixed = true
  cells.forEach((cell, i) => {
    if (!cell.path) cell.mask = rot(SHAPES[Math.floor(hash(i, seed, 401) * 5)], Math.floor(hash(seed, i, 402) * 6))
    if (!cell.fixed) cell.start = 1 + Math.floor(hash(i + 7, seed, 403) * 5)
  })
  const board = { id, def, cells, at }
  built.set(id, board)
  return board
}

export const startTurns = ({ cells }: FlowBoard): number[] => cells.map(({ start }) => start)
/** @public */
export const solvedTurns = ({ cells }: FlowBoard): number[] => cells.map(() => 0)

/** Where the current runs while the modules are turned so. */
export function flow({ def, cells, at }: FlowBoard, turns: readonly number[]): FlowState {
  const shown = (i: number): number => rot(cells[i].mask, -turns[i])
  const lit = new Set<number>()
  const [c, r, side] = def.src
  const queue = faces(shown(at(c, r)), side) ? [at(c, r)] : []
  for (let i = queue.pop(); i !== undefined; i = queue.pop()) {
    lit.add(i)
    for (let e = 0; e < 6; e++) {
      if (!faces(shown(i), e)) continue
      const next = at(...neighbour(cells[i].c, cells[i].r, e))
      if (next >= 0 && !lit.has(next) && faces(shown(next), facing(e))) queue.push(next)
    }
  }
  const reached = def.dst.map(([c, r, side]) => lit.has(at(c, r)) && faces(shown(at(c, r)), side))
  return { lit, reached, done: reached.every(Boolean) }
}
