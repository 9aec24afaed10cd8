// The guild's board: one job at a time.
import { QUESTS } from '../../../core/content/quests.ts'
import { extend } from '../../../core/extend.ts'
import { Game } from '../../game.ts'
import { MAPS } from '../../tables.ts'
import { type BoardQuestDef, MIVVEL } from './tables.ts'

/** A job was taken and isn't done. */
function exchangeBoardBusy(game: Game): boolean {
  const { quests } = game.state
  return MIVVEL.BOARD.some(({ id }) => quests[id] && quests[id] !== 'done')
}

const board = extend(Game, {
  /** The jobs that are offered. */
  exchangeBoard(): BoardQuestDef[] {
    return MIVVEL.BOARD.filter(({ id, map }) => Object.hasOwn(MAPS, map) && Object.hasOwn(QUESTS, id))
  },

  exchangeTake(id: string): boolean {
    const row = this.exchangeBoard().find((job) => job.id === id)
    if (!row || exchangeBoardBusy(this) || this.state.quests[id] === 'done') return false
    this.setQuest(id, row.step)
    return true
  },
})

type Board = typeof board
declare module '../../game.ts' {
  interface Game extends Board {}
}
