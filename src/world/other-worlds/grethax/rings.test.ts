import { expect, test } from 'vitest'
import { ABACUS, abacusCells, abacusDone, abacusTurn, type Glyphs, MUTARE, mutareDone, mutareTurn } from './rings.ts'

/** The fewest moves to each state that can be reached, by its key. */
function explore<S>(start: S, key: (state: S) => string, moves: (state: S) => S[]): Map<string, { state: S; depth: number }> {
  const found = new Map([[key(start), { state: start, depth: 0 }]])
  for (const { state, depth } of found.values()) {
    for (const next of moves(state)) if (!found.has(key(next))) found.set(key(next), { state: next, depth: depth + 1 })
  }
  return found
}

/** How many moves a puzzle takes, and how many of its states can't be solved any more. */
function measure<S>(start: S, key: (state: S) => string, moves: (state: S) => S[], done: (state: S) => boolean) {
  const found = [...explore(start, key, moves).values()]
  const lost = found.filter(({ state }) => ![...explore(state, key, moves).values()].some((end) => done(end.state)))
  return { least: Math.min(...found.filter(({ state }) => done(state)).map(({ depth }) => depth)), lost: lost.length }
}

test.each([
  ['gate1', 4],
  ['gate2', 8],
])('the board %s takes %i turns, and no turn spoils it', (id, least) => {
  const def = ABACUS[id]
  const key = (mods: Glyphs) => JSON.stringify(Object.entries(mods).sort())
  const turns = (mods: Glyphs) => def.axes.map((_, i) => abacusTurn(def, mods, i))
  expect(measure(def.modules, key, turns, (mods) => abacusDone(def, mods))).toEqual({ least, lost: 0 })
  expect(abacusCells(def)).toEqual(expect.arrayContaining([...Object.keys(def.modules), ...Object.keys(def.bases)]))
})

test.each([
  ['t', 5],
  ['s', 7],
  ['k', 6],
])('the terminal %s takes %i moves, and no move spoils it', (id, least) => {
  const def = MUTARE[id]
  const moves = (pos: readonly number[]) => def.handles.flatMap((_, i) => [mutareTurn(def, pos, i), mutareTurn(def, pos, i, -1)])
  expect(measure<readonly number[]>(def.start, String, moves, mutareDone)).toEqual({ least, lost: 0 })
})
