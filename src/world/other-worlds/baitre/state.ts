// What a play-through keeps of the squad exchange.
import { listOf, oneOf, recordLike, whole } from '../../saves/checks.ts'
import { type GameState, ownRecord } from '../../state.ts'
import { MIVVEL } from './tables.ts'

/** What became of a squad's fights while the squads were exchanged. */
export interface SquadStats {
  fights: number
  turns: number
  miss: number
  fail: number
  collapse: number
  swallow: number
  /** How often somebody covered for another. */
  cover: number
}

/** The town's squad, and the one from the train. */
export type SquadKey = 'ax' | 'kz'

export interface OutworldState {
  /** Milestones that were claimed, in that order. */
  got: string[]
  /** Card skills in the order in which they were learned, and the two at most that go into battle. */
  skills?: string[]
  equip?: string[]
  /** The last mark for an explosion, 0 to 100. */
  score?: number
  stats?: Partial<Record<SquadKey, SquadStats>>
}

export const newSquadStats = (): SquadStats => ({ fights: 0, turns: 0, miss: 0, fail: 0, collapse: 0, swallow: 0, cover: 0 })

const skills = listOf(oneOf(...Object.keys(MIVVEL.SKILLS)))
const squad = recordLike(newSquadStats())

export const outworldOf: (state: GameState) => OutworldState = ownRecord(
  'ks',
  (): OutworldState => ({ got: [] }),
  recordLike(
    { got: [] },
    {
      got: listOf(oneOf(...MIVVEL.MILESTONES.map(({ id }) => id))),
      skills,
      equip: (value) => (skills(value) as string[] | undefined)?.slice(0, 2),
      score: whole,
      stats: recordLike({}, { ax: squad, kz: squad }),
    },
  ),
)

declare module '../../state.ts' {
  interface GameState {
    ks?: OutworldState
  }
}
