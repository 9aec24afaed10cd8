// The record boards: the player's own rows, and those that stand there from the beginning.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { type HdRecordRow, SOLO, SOLO_CUSTOM } from '../tables/progress.ts'

/** More waves first, then more stars, then less time. */
export const recOrder = (a: HdRecordRow, b: HdRecordRow): number => b.wave - a.wave || b.stars - a.stars || a.time - b.time

const boards = extend(Game, {
  /** Of the standard mode, played alone; of one hero when it is given. */
  hdRecords(diff: string, hero?: string): HdRecordRow[] {
    return [...this.hd().recs, ...SOLO]
      .filter((row) => !row.crew && !row.mode && row.diff === diff && (!hero || row.hero === hero))
      .sort(recOrder)
  },

  /** Of the build mode, alone and at tables. */
  hdCustomRecords(diff: string): HdRecordRow[] {
    return [...this.hd().recs, ...SOLO_CUSTOM].filter((row) => row.mode === 'custom' && row.diff === diff).sort(recOrder)
  },

  /** Of tables in the standard mode. */
  hdCrewRecords(diff: string, hero?: string): HdRecordRow[] {
    return this.hd()
      .recs.filter((row) => row.crew && !row.mode && row.diff === diff && (!hero || row.hero === hero))
      .sort(recOrder)
  },
})

type Boards = typeof boards
declare module '../../../world/game.ts' {
  interface Game extends Boards {}
}
