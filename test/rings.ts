// Solves the terminals of the ship-city, whose rings and pivots move several things at once.
import { ABACUS, abacusDone, abacusTurn, MUTARE, mutareDone, mutareTurn } from '../src/world/other-worlds/grethax/rings.ts'

/** The fewest moves that lead from one state to one that is done. */
function search<State, Move>(
  start: State,
  done: (state: State) => boolean,
  moves: readonly Move[],
  after: (state: State, move: Move) => State,
): Move[] {
  const seen = new Set([JSON.stringify(start)])
  const open: { state: State; way: Move[] }[] = [{ state: start, way: [] }]
  for (const { state, way } of open) {
    if (done(state)) return way
    for (const move of moves) {
      const next = after(state, move)
      const key = JSON.stringify(next)
      if (seen.has(key)) continue
      seen.add(key)
      open.push({ state: next, way: [...way, move] })
    }
  }
  throw new Error('The terminal has no solution')
}

/** Which handle is turned which way. */
export function ringMoves(id: string): { row: number; dir: 1 | -1 }[] {
  const def = MUTARE[id]
  const moves = def.names.flatMap((_, row) => [
    { row, dir: 1 as const },
    { row, dir: -1 as const },
  ])
  return search<readonly number[], (typeof moves)[number]>(def.start, mutareDone, moves, (pos, { row, dir }) =>
    mutareTurn(def, pos, row, dir),
  )
}

/** Which pivots are turned. */
export function pivotMoves(id: string): number[] {
  const def = ABACUS[id]
  const pivots = def.axes.map((_, i) => i)
  return search(
    def.modules,
    (mods) => abacusDone(def, mods),
    pivots,
    (mods, pivot) => abacusTurn(def, mods, pivot),
  )
}
