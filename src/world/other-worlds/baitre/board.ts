// The guild's board: one job at a time.
import { QUESTS } from '../../../core/content/quests.ts'
import type { Game } from '../../game.ts'
import { MAPS } from '../../tables.ts'
import { type BoardQuestDef, MIVVEL } from './tables.ts'

/** A job was taken and isn't done. */
function exchangeBoardBusy(game: Game): boolean {
  const { quests } = game.state
  return MIVVEL.BOARD.some(({ id }) => quests[id] && quests[id] !== 'done')
}

/** The jobs that are offered. */
export function exchangeBoard(): BoardQuestDef[] {
  return MIVVEL.BOARD.filter(({ id, map }) => Object.hasOwn(MAPS, map) && Object.hasOwn(QUESTS, id))
}

export function exchangeTake(game: Game, id: string): boolean {
  const row = exchangeBoard().find((job) => job.id === id)
  if (!row || exchangeBoardBusy(game) || game.state.quests[id] === 'done') return false
  game.setQuest(id, row.step)
  return true
}
