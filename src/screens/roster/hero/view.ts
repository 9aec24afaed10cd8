// What the character screen reads of the hero shown. It is worked out once and kept until something changes.
import type { Look } from '../../../art/people/look.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS, type CharDef } from '../../../core/content/heroes.ts'
import type { StatBlock } from '../../../world/battle-options.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem, Relic } from '../../../world/goods.ts'
import { coneWornBy, relicsOf } from '../../../world/roster/stats.ts'
import type { RosterEntry } from '../../../world/state.ts'

export interface HeroView {
  game: Game
  key: string
  kitId: string
  kit: CharDef
  entry: RosterEntry
  name: string
  look: Look
  stats: StatBlock
  cone: ConeItem | undefined
  /** By slot. */
  relics: Partial<Record<string, Relic>>
}

export const heroName = (game: Game, key: string): string => (key === 'grobrax' ? game.heroName() : CHARS[key].name)

export function heroView(game: Game, key: string): HeroView {
  const kitId = game.kitOf(key)
  return {
    game,
    key,
    kitId,
    kit: CHARS[kitId],
    entry: game.state.roster[key],
    name: heroName(game, key),
    look: lookOf(kitId, game),
    stats: game.charStats(key),
    cone: coneWornBy(game, key),
    relics: Object.fromEntries(relicsOf(game, key).map((relic) => [relic.slot, relic])),
  }
}

/** The neighbour of a hero in a list that goes round. */
export const neighbour = (list: readonly string[], key: string, d: number): string =>
  list[(list.indexOf(key) + d + list.length) % list.length]
