// What a save keeps of the arena.
import type { Game } from '../../../world/game.ts'
import { changesByItself } from '../../../world/saves/reading.ts'
import { ownRecord } from '../../../world/state.ts'
import { turnWeek } from '../../weeks.ts'
import { META } from '../tables/progress.ts'
import { freshRecord, storedRecord } from './stored.ts'
import type { HdRecord } from './types.ts'

const recordOf = ownRecord('hd', freshRecord, storedRecord)
// Whoever earns or takes something in a week changes something else too.
changesByItself('hd', (record) => ({ ...record, week: undefined }))

/** Milliseconds until the next week. */
export function hdWeekLeft(game: Game): number {
  return META.weekMs - (game.now() % META.weekMs)
}

/** The record, in the week of now. */
export function hd(game: Game): HdRecord & Required<Pick<HdRecord, 'week'>> {
  const own = recordOf(game.state)
  turnWeek(game, own, (week) => week)
  return own as HdRecord & Required<Pick<HdRecord, 'week'>>
}

declare module '../../../world/state.ts' {
  interface GameState {
    hd?: HdRecord
  }
}
