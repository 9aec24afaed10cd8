// What a play-through keeps of the third world's field.
import type { Game } from '../../game.ts'
import { DIRS, type Dir } from '../../map-def.ts'
import { amount, between, type Check, id, listOf, mapOf, oneOf, recordLike, whole } from '../../saves/checks.ts'
import { ownRecord } from '../../state.ts'
import type { LeadWalk } from './types.ts'

export const SCONCES_IN_SEAL = 4

export interface GrethaxFieldState {
  /** Where the containers are: by map, ":" and lane. */
  cargo: Record<string, number>
  /** How the mirrors were turned: by map, ":" and tile. */
  px: Record<string, Dir>
  /** How many sconces of each seal are lit. */
  sconce?: Record<string, number>
  lead?: LeadWalk
  /** What follows a shot that hit everything, and when. */
  pyxisThen?: { script: string; at: number }
}

/** No map is larger. */
const EDGE = 1000
const isColumn = (value: unknown): boolean => Number.isInteger(value) && Math.abs(value as number) < EDGE
const place: Check = (value) => (Array.isArray(value) && value.length === 2 && value.every(isColumn) ? [...value] : undefined)
const path: Check = (value) => {
  const places = listOf(place)(value) as unknown[] | undefined
  return places?.length ? places : undefined
}

const grethaxOf = ownRecord(
  'lf',
  (): GrethaxFieldState => ({ cargo: {}, px: {} }),
  recordLike(
    { cargo: {}, px: {} },
    {
      cargo: mapOf(whole),
      px: mapOf(oneOf(...Object.keys(DIRS))),
      sconce: mapOf(between(0, SCONCES_IN_SEAL)),
      lead: recordLike({ map: '', who: '', path: [] }, { map: id, who: id, path, then: id }, ['map', 'who', 'path']),
      pyxisThen: recordLike({ script: '', at: 0 }, { script: id, at: amount }, ['script', 'at']),
    },
  ),
)

export function grethaxState(game: Game): GrethaxFieldState {
  return grethaxOf(game.state)
}

declare module '../../state.ts' {
  interface GameState {
    lf?: GrethaxFieldState
  }
}
