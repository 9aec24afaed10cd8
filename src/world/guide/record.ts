// What the guide keeps in the save.
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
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

const record = extend(Game, {
  guideState(): GuideRecord {
    return guideOf(this.state)
  },
})

type GuideState = typeof record
declare module '../game.ts' {
  interface Game extends GuideState {}
}
declare module '../state.ts' {
  interface GameState {
    guide?: GuideRecord
  }
}
