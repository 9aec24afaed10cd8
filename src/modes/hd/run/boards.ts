// The record boards: the player's own rows, and those that stand there from the beginning.
import type { Game } from '../../../world/game.ts'
import { type HdRecordRow, SOLO, SOLO_CUSTOM } from '../tables/progress.ts'
import { hd } from './record.ts'

/** More waves first, then more stars, then less time. */
export const recOrder = (a: HdRecordRow, b: HdRecordRow): number => b.wave - a.wave || b.stars - a.stars || a.time - b.time

/** Of the standard mode, played alone; of one hero when it is given. */
export function hdRecords(game: Game, diff: string, hero?: string): HdRecordRow[] {
  return [...hd(game).recs, ...SOLO]
    .filter((row) => !row.crew && !row.mode && row.diff === diff && (!hero || row.hero === hero))
    .sort(recOrder)
}

/** Of the build mode, alone and at tables. */
export function hdCustomRecords(game: Game, diff: string): HdRecordRow[] {
  return [...hd(game).recs, ...SOLO_CUSTOM].filter((row) => row.mode === 'custom' && row.diff === diff).sort(recOrder)
}

/** Of tables in the standard mode. */
export function hdCrewRecords(game: Game, diff: string, hero?: string): HdRecordRow[] {
  return hd(game)
    .recs.filter((row) => row.crew && !row.mode && row.diff === diff && (!hero || row.hero === hero))
    .sort(recOrder)
}
