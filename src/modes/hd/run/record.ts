// What a save keeps of the arena.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { ownRecord } from '../../../world/state.ts'
import { turnWeek } from '../../weeks.ts'
import { META } from '../tables/progress.ts'
import { freshRecord, storedRecord } from './stored.ts'
import type { HdRecord } from './types.ts'

const recordOf = ownRecord('hd', freshRecord, storedRecord)

/** Milliseconds until the next week. */
export function hdWeekLeft(game: Game): number {
  return META.weekMs - (game.now() % META.weekMs)
}

const record = extend(Game, {
  /** The record, in the week of now. */
  hd(): HdRecord & Required<Pick<HdRecord, 'week'>> {
    const own = recordOf(this.state)
    turnWeek(this, own, (week) => week)
    return own as HdRecord & Required<Pick<HdRecord, 'week'>>
  },
})

type Operations = typeof record
declare module '../../../world/game.ts' {
  interface Game extends Operations {}
}
declare module '../../../world/state.ts' {
  interface GameState {
    hd?: HdRecord
  }
}
