import { expect, test } from 'vitest'
import { CART_PUZZLES } from './cart-levels.ts'
import { type CartState, build as cartBoard, push, solve, solved, startState, toggle } from './carts.ts'
import { type FlowBoard, flow, build as flowBoard, startTurns } from './flow.ts'
import { FLOW_PUZZLES } from './flow-levels.ts'

test.each(Object.keys(CART_PUZZLES))('%s can be solved, and not by doing nothing', (id) => {
  const board = cartBoard(id)
  const moves = solve(board)
  expect(moves?.length).toBeGreaterThan(0)
  const end = moves!.reduce<CartState | null>(
    (state, move) => state && ('cart' in move ? push(board, state, move.cart, move.dir) : toggle(board, state, move.turnout)),
    startState(board),
  )
  expect(end && solved(board, end)).toBe(true)
})

test('ore loads a passing cart and stops it', () => {
  const board = cartBoard('cart2')
  const loaded = push(board, startState(board), 0, 1)!
  expect(loaded.carts).toEqual([{ i: 3, loaded: true }])
  expect(solved(board, push(board, loaded, 0, 1)!)).toBe(true)
})

test('switches lead carts, and not while one stands on them', () => {
  const board = cartBoard('cart1')
  const start = startState(board)
  // The cart comes from the branch that is not joined.
  expect(push(board, start, 0, 1)!.carts[0].i).toBe(15)
  expect(push(board, start, 0, 0)).toBeNull()
  expect(toggle(board, { ...start, carts: [{ i: board.turnouts[0], loaded: false }] }, 0)).toBeNull()
})

/** Turns one module after another so that the current passes through, until it reaches the circuit. */
function connect(board: FlowBoard, turns: number[], i: number, used: readonly number[] = []): boolean {
  const before = turns[i]
  for (let turn = 0; turn < (board.cells[i].fixed ? 1 : 6); turn++) {
    turns[i] = turn
    const { lit, done } = flow(board, turns)
    if (done) return true
    const free = lit.has(i) ? [...board.cells.keys()].filter((cell) => cell !== i && !used.includes(cell)) : []
    for (const next of free) if (connect(board, turns, next, [...used, i])) return true
  }
  turns[i] = before
  return false
}

test.each(Object.keys(FLOW_PUZZLES))('%s starts dark and can be solved', (id) => {
  const board = flowBoard(id)
  const turns = startTurns(board)
  expect(flow(board, turns).done).toBe(false)
  expect(connect(board, turns, board.at(board.def.src[0], board.def.src[1]))).toBe(true)
})
