// The guild's board: one job at a time.
import { QUESTS } from '../../../core/content/quests.ts'
import { extend } from '../../../core/extend.ts'
import { Game } from '../../game.ts'
import { MAPS } from '../../tables.ts'
import { type BoardQuestDef, MIVVEL } from './tables.ts'

/** A job was taken and isn't done. */
function ksBoardBusy(game: Game): boolean {
  const { quests } = game.state
  return MIVVEL.BOARD.some(({ id }) => quests[id] && quests[id] !== 'done')
}

const board = extend(Game, {
  /** The jobs that are offered. */
  ksBoard(): BoardQuestDef[] {
    return MIVVEL.BOARD.filter(({ id, map }) => Object.hasOwn(MAPS, map) && Object.hasOwn(QUESTS, id))
  },

  ksTake(id: string): boolean {
    const row = this.ksBoard().find((job) => job.id === id)
    if (!row || ksBoardBusy(this) || this.state.quests[id] === 'done') return false
    this.setQuest(id, row.step)
    return true
  },
})

type Board = typeof board
declare module '../../game.ts' {
  interface Game extends Board {}
}
