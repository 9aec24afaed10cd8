// How much of the shelf is found, and how much of that is unread.
import type { Game } from '../../../world/game.ts'
import { BOOK_SERIES } from '../content/books.ts'
import type { BookSeries } from '../content/records.ts'
import { ensureBank, sync } from './record.ts'

/** How many of a collection are had, how many there are, and whether one that is had was never looked at. */
export interface CountRecord {
  got: number
  total: number
  hasNew: boolean
}

export const sumCounts = (counts: readonly CountRecord[]): CountRecord => ({
  got: counts.reduce((sum, { got }) => sum + got, 0),
  total: counts.reduce((sum, { total }) => sum + total, 0),
  hasNew: counts.some(({ hasNew }) => hasNew),
})

export const isDocCollected = (game: Game | undefined, doc: string): boolean => !!game?.state.flags[`doc_${doc}`]

export function seriesProgress(game: Game | undefined, { vols }: BookSeries): CountRecord {
  const { booksSeen } = ensureBank(game)
  const found = vols.filter(({ id }) => isDocCollected(game, id))
  return { got: found.length, total: vols.length, hasNew: found.some(({ id }) => !booksSeen[id]) }
}

/** Of one world, or of all. */
export function worldBookCounts(game: Game | undefined, world?: string | null): CountRecord {
  sync(game)
  return sumCounts(BOOK_SERIES.filter((series) => !world || series.world === world).map((series) => seriesProgress(game, series)))
}
