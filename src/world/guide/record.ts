// What the guide keeps in the save.
import type { Game } from '../game.ts'
import { between, id, mapOf, mark, recordLike, yesNo } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'

/** How a domain was last entered. */
export interface DomainPref {
  n: number
  tier: number
}

export interface GuideRecord {
  runs: Record<string, DomainPref>
  /** False keeps the reserve from making up a shortage of stamina. */
  autoPower?: boolean
  /** The hero who is being built up: a roster key, or one who is still to be drawn. */
  target?: string
  /** Only the recommended traces are counted. */
  recOnly?: boolean
  /** The targets whose completion was announced. */
  done?: Record<string, true>
}

const first = (): GuideRecord => ({ runs: {} })
const pref = recordLike({ n: 1, tier: 0 }, { n: between(1, 99), tier: between(0, 99) })
const fields = { runs: mapOf(pref), autoPower: yesNo, target: id, recOnly: yesNo, done: mapOf(mark) }
const guideOf = ownRecord('guide', first, recordLike(first(), fields))

export function guideState(game: Game): GuideRecord {
  return guideOf(game.state)
}

declare module '../state.ts' {
  interface GameState {
    guide?: GuideRecord
  }
}
