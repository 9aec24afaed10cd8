// What a unit is called.
import { CHARS } from '../../../../core/content/heroes.ts'
import type { Game } from '../../../../world/game.ts'
import { UNITS } from '../../tables/units.ts'
import type { UnitId } from '../../types.ts'

/** The name of the hero who fights for the unit on the field. The player's own hero bears the name that the player gave. */
export function unitName(game: Game, id: UnitId): string {
  const { kitOn } = UNITS[id]
  return kitOn === 'grobrax' ? game.heroName() : CHARS[kitOn].name
}
