// Rumours on sale. One that is bought comes true: its id is a flag of the story.
import { RUMORS, type RumorDef } from '../../core/content/rumors.ts'
import type { Game } from '../game.ts'

/** Queblik takes a tenth off for whoever brought him the orphanage's letter. */
const priceOf = ({ who, cost }: RumorDef, { state }: Game): number =>
  who === 'queblik_mabreska' && state.flags.ri_screen_done ? Math.round(cost * 0.9) : cost

export function rumorsFor(game: Game, seller: string): RumorDef[] {
  return RUMORS.filter(({ who }) => who === seller).map((rumor) => ({ ...rumor, cost: priceOf(rumor, game) }))
}

/** False for one that is going round already or can't be paid. */
export function buyRumor(game: Game, id: string): boolean {
  const { state } = game
  const rumor = RUMORS.find((row) => row.id === id)
  if (!rumor || state.flags[id] || state.credits < priceOf(rumor, game)) return false
  state.credits -= priceOf(rumor, game)
  state.flags[id] = true
  return true
}
