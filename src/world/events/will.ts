// The rewards for account levels.
import { type GiveRecord, GROBRAX_WILL } from '../../core/content/rewards.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import type { Game } from '../game.ts'
import { grobraxLevel } from '../rewards/experience.ts'

/** Whether the player owns the outfit that a station promises. */
export function willOwned(game: Game, i: number): boolean {
  const outfit = GROBRAX_WILL[i]?.give.outfit
  return typeof outfit === 'string' && game.state.outfits.includes(outfit)
}

/** What a station gives. In place of an outfit that was bought before, it pays the price back. */
export function willGive(game: Game, i: number): GiveRecord {
  const { lvl, give } = GROBRAX_WILL[i]
  if (!willOwned(game, i) || game.state.will.includes(lvl)) return give
  const { outfit, ...rest } = give
  const price = OUTFITS[String(outfit)]?.price ?? 0
  return { ...rest, jade: (rest.jade ?? 0) + price }
}

export function claimWill(game: Game, i: number): string[] {
  const station = GROBRAX_WILL[i]
  const { state } = game
  if (!station || !game.eventsOpen() || state.will.includes(station.lvl) || grobraxLevel(game) < station.lvl) return []
  const pack = willGive(game, i)
  state.will.push(station.lvl)
  return game.give(pack)
}
