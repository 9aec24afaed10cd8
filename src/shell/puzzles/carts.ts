// The rules of the cart puzzle: carts roll along their rails until something stops them.
import { CART_PUZZLES, type CartPuzzle } from './cart-levels.ts'

/** 0 up, 1 right, 2 down, 3 left. */
export type RailDir = 0 | 1 | 2 | 3

/** From a cell to its neighbour in each direction. */
export const STEPS = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
] as const
const DIRS = [0, 1, 2, 3] as const

export const opposite = (d: RailDir): RailDir => ((d + 2) % 4) as RailDir

export interface RailCell {
  x: number
  y: number
  /** Where the neighbours have rails. */
  conn: readonly RailDir[]
  kind: 'rail' | 'blue' | 'yellow' | 'ore'
  /** A switch joins its stem to one of two branches. */
  turnout?: { stem: RailDir; alts: readonly [RailDir, RailDir] }
}

export interface Cart {
  /** The cell it stands on. */
  i: number
  loaded: boolean
}

export interface CartBoard {
  id: string
  def: CartPuzzle
  w: number
  h: number
  /** By y × w + x; nothing where there is no rail. */
  cells: readonly (RailCell | undefined)[]
  /** Where the carts start. */
  carts: readonly Cart[]
  /** The cells of the switches. */
  turnouts: readonly number[]
}

export interface CartState {
  carts: readonly Cart[]
  /** The branch that each switch joins. */
  sw: readonly (0 | 1)[]
}

export type CartMove = { cart: number; dir: RailDir } | { turnout: number }

const KINDS: Readonly<Record<string, RailCell['kind'] | undefined>> = { B: 'blue', Y: 'yellow', O: 'ore' }

const built = new Map<string, CartBoard>()

export function build(id: string): CartBoard {
  const known = built.get(id)
  if (known) return known
  const def = CART_PUZZLES[id]
  const { rows } = def
  const w = rows[0].length
  const railAt = (x: number, y: number): boolean => (rows[y]?.[x] ?? '.') !== '.'
  const cells = rows.flatMap((row, y) =>
    [...row].map((mark, x): RailCell | undefined => {
      if (mark === '.') return undefined
      const conn = DIRS.filter((d) => railAt(x + STEPS[d][0], y + STEPS[d][1]))
      const cell: RailCell = { x, y, conn, kind: KINDS[mark] ?? 'rail' }
      if (conn.length !== 3) return cell
      const stem = opposite(DIRS.find((d) => !conn.includes(d))!)
      const [first, second] = conn.filter((d) => d !== stem)
      return { ...cell, turnout: { stem, alts: [first, second] } }
    }),
  )
  const marks = rows.join('')
  const board: CartBoard = {
    id,
    def,
    w,
    h: rows.length,
    cells,
    carts: [...marks].flatMap((mark, i) => (mark === 'C' || mark === 'K' ? { i, loaded: mark === 'K' } : [])),
    turnouts: cells.flatMap((cell, i) => (cell?.turnout ? i : [])),
  }
  built.set(id, board)
  return board
}

export const startState = ({ carts, turnouts }: CartBoard): CartState => ({ carts, sw: turnouts.map(() => 0) })

/** Where a cart on this cell can go. */
export function active({ cells, turnouts }: CartBoard, { sw }: CartState, i: number): readonly RailDir[] {
  const cell = cells[i]
  if (!cell) return []
  if (!cell.turnout) return cell.conn
  return [cell.turnout.stem, cell.turnout.alts[sw[turnouts.indexOf(i)]]]
}

/** The cell next to another one, or -1 past the edge. */
export function nextCell({ w, h }: CartBoard, i: number, d: RailDir): number {
  const x = (i % w) + STEPS[d][0]
  const y = Math.floor(i / w) + STEPS[d][1]
  return x < 0 || y < 0 || x >= w || y >= h ? -1 : y * w + x
}

/** Pushes a cart, which rolls until something stops it. Null when it can't move. */
export function push(board: CartBoard, state: CartState, cart: number, dir: RailDir): CartState | null {
  const start = state.carts[cart]
  if (!active(board, state, start.i).includes(dir)) return null
  const taken = new Set(state.carts.flatMap(({ i }, k) => (k === cart ? [] : i)))
  const passed = new Set<string>()
  let { i, loaded } = start
  let d = dir
  for (;;) {
    const next = nextCell(board, i, d)
    const from = opposite(d)
    if (next < 0 || taken.has(next) || !active(board, state, next).includes(from)) break
    i = next
    const { kind } = board.cells[i]!
    if (kind === 'ore') loaded = !loaded
    if (kind !== 'rail') break
    const on = active(board, state, i).find((way) => way !== from)
    if (on === undefined || passed.has(`${i}:${on}`)) break
    passed.add(`${i}:${on}`)
    d = on
  }
  if (i === start.i) return null
  return { ...state, carts: state.carts.map((one, k) => (k === cart ? { i, loaded } : one)) }
}

/** Throws a switch. Null while a cart stands on it. */
export function toggle({ turnouts }: CartBoard, state: CartState, turnout: number): CartState | null {
  if (state.carts.some(({ i }) => i === turnouts[turnout])) return null
  return { ...state, sw: state.sw.map((branch, k) => (k === turnout ? (branch === 0 ? 1 : 0) : branch)) }
}

export const solved = ({ cells }: CartBoard, { carts }: CartState): boolean =>
  cells.every((cell, i) => {
    if (cell?.kind !== 'blue' && cell?.kind !== 'yellow') return true
    const cart = carts.find((one) => one.i === i)
    return cart?.loaded === (cell.kind === 'yellow')
  })

/** The shortest way to solve a board, or null when there is none within so many positions. */
export function solve(board: CartBoard, limit = 200_000): CartMove[] | null {
  interface Node {
    state: CartState
    move?: CartMove
    before?: Node
  }
  const key = ({ carts, sw }: CartState): string =>
    `${carts.map(({ i, loaded }) => `${i}${loaded ? 'k' : 'c'}`).join()}|${sw.join('')}`
  const first: Node = { state: startState(board) }
  const queue = [first]
  const seen = new Set([key(first.state)])
  for (let at = 0; at < queue.length && seen.size < limit; at++) {
    const node = queue[at]
    if (solved(board, node.state)) {
      const moves: CartMove[] = []
      for (let one: Node | undefined = node; one?.move; one = one.before) moves.unshift(one.move)
      return moves
    }
    const follow = (state: CartState | null, move: CartMove): void => {
      if (!state || seen.has(key(state))) return
      seen.add(key(state))
      queue.push({ state, move, before: node })
    }
    node.state.carts.forEach((_, cart) => {
      for (const dir of DIRS) follow(push(board, node.state, cart, dir), { cart, dir })
    })
    board.turnouts.forEach((_, turnout) => {
      follow(toggle(board, node.state, turnout), { turnout })
    })
  }
  return null
}
