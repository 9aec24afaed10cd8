// A small player for the tests of growth.
import { Game } from '../game.ts'
import type { ConeItem } from '../goods.ts'
import { setGrobraxLevel } from '../rewards/experience.ts'
import { newRosterEntry, type RosterEntry } from '../state.ts'
import { setConeSup } from './cone-levels.ts'
import type { Items } from './material-lines.ts'

/** Owns these items and nothing else; Dashas stands at the first cap. */
export function playerWith(items: Items = {}, hero: Partial<RosterEntry> = {}, seed = 1): Game {
  const game = new Game({ seed, clock: () => 0 })
  game.state.roster.dashas = { ...newRosterEntry(20), asc: 0, ...hero }
  game.state.inv.items = { ...items }
  game.state.credits = 100_000
  setGrobraxLevel(game, 15)
  setConeSup(game, 'manual')
  return game
}

/** Cones of three, four and five stars. */
export const [PLAIN, RARE, BEST] = ['arrows', 'moles', 'night']

export const giveCone = (game: Game, id: string, fields: Partial<ConeItem> = {}): ConeItem =>
  Object.assign(game.addCone(id), { lock: false }, fields)
