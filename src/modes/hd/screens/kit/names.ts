// Names as the arena's screens show them. A record may know a hero or a difficulty that the game no longer has.
import { CHARS } from '../../../../core/content/heroes.ts'
import type { Game } from '../../../../world/game.ts'
import { DIFFS } from '../../tables/constants.ts'
import type { HdDiffId } from '../../types.ts'

/** With the player's game, their own hero bears the name that they gave. */
export const heroName = (id: string | undefined, game?: Game): string =>
  game && id === 'grobrax' ? game.heroName() : (CHARS[id ?? '']?.name ?? id ?? '')
export const diffName = (diff: string): string => DIFFS[diff as HdDiffId]?.name ?? diff
export const DIFF_IDS = Object.keys(DIFFS) as HdDiffId[]
