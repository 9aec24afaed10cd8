// What a unit is called.

import { CHARS } from '../../../../core/content/heroes.ts'
import type { Game } from '../../../../world/game.ts'
import { bondOf } from '../../tables/bonds.ts'
import { POOL, UNITS } from '../../tables/units.ts'
import type { BondId, UnitId } from '../../types.ts'

/** The name of the hero who fights for the unit on the field. The player's own hero bears the name that the player gave. */
export function unitName(game: Game, id: UnitId): string {
  const { kitOn } = UNITS[id]
  return kitOn === 'grobrax' ? game.heroName() : CHARS[kitOn].name
}

/** Whoever counts for a bond, the cheapest first. */
export const membersOf = (key: BondId): UnitId[] =>
  [...(bondOf(key)?.members ?? POOL.filter((id) => UNITS[id].bonds.includes(key)))].sort((a, b) => UNITS[a].cost - UNITS[b].cost)
