// When the next disc is due: once, on the first arrival in a later world.
import type { Game } from '../../../world/game.ts'
import { ownRecord } from '../../../world/state.ts'
import { DISCS } from './discs.ts'

ownRecord(
  'disc',
  () => 1,
  (value) => DISCS.find(({ n }) => n === value)?.n,
)

/** 0 for a map that is on every disc, as the train is. */
function discOf(map: string): number {
  return DISCS.find(({ maps }) => maps.some((prefix) => map.startsWith(prefix)))?.n ?? 0
}

/** The disc that the story's flags tell of. */
function discReached(game: Game): number {
  const { flags } = game.state
  if (Object.keys(flags).some((flag) => flag.startsWith('lf_') && flags[flag])) return 3
  return flags.queklim_arrive ? 2 : 1
}

/** Notes the arrival on a map. Gives the disc that is left behind, or 0. A game's first map never asks for a change. */
export function discAdvance(game: Game, map: string): number {
  if (game.passing) return 0
  const { disc } = game.state
  const needed = discOf(map)
  game.state.disc = Math.max(disc ?? discReached(game), needed)
  return disc && needed > disc ? disc : 0
}

declare module '../../../world/state.ts' {
  interface GameState {
    /** The highest disc so far; absent until the game has seen a map. */
    disc?: number
  }
}
