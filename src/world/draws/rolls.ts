// The dice of the draws: how good a result is and what it is.
import { WARP_POOL } from '../../core/content/banners.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import type { PityRecord } from '../state.ts'
import type { ResolvedBanner } from './banners.ts'

export interface Pick {
  pick: string
  /** Not the featured one, on a banner that has one. */
  off?: boolean
  cameo?: boolean
}

export interface Roll extends Pick {
  rar: 3 | 4 | 5
  /** The draw that it took since the last one as good; 0 for a three-star. */
  pity: number
}

const isCone = (pick: string): boolean => pick.startsWith('cone:')

/** The standard five-stars of the same kind as the featured one. */
const standardFives = (five: string): string[] => WARP_POOL.five.filter((pick) => isCone(pick) === isCone(five))

/** A featured result, or another one and the promise of a featured one next time. */
function featuredPick(
  game: Game,
  pity: PityRecord,
  guarantee: 'guar5' | 'guar4',
  rate: number,
  featured: readonly string[],
  pool: readonly string[],
): Pick {
  const others = pool.filter((pick) => !featured.includes(pick))
  const hit = pity[guarantee] || game.rng.chance(rate) || !others.length
  pity[guarantee] = !hit
  // The heroes whom a star brings along may all be missing from the game.
  return hit ? { pick: game.rng.pick(featured.length ? featured : others) } : { pick: game.rng.pick(others), off: true }
}

/** One draw: moves the banner's counters on. A counter at its limit decides without a roll. */
export function warpRoll(game: Game, banner: ResolvedBanner, pity: PityRecord): Roll {
  const { rng } = game
  const five = ++pity.five
  const four = ++pity.four
  if (five >= (banner.pity5 ?? TUNING.pity5) || rng() < (banner.rate5 ?? TUNING.rate5)) {
    pity.five = 0
    pity.four = 0
    return { rar: 5, pity: five, ...warpPick(game, 5, banner, pity) }
  }
  if (four >= TUNING.pity4 || rng() < TUNING.rate4) {
    pity.four = 0
    return { rar: 4, pity: four, ...warpPick(game, 4, banner, pity) }
  }
  return { rar: 3, pity: 0, ...warpPick(game, 3, banner, pity) }
}

export function warpPick(game: Game, rar: 3 | 4 | 5, banner: ResolvedBanner, pity: PityRecord): Pick {
  const { rng } = game
  if (rar === 3) return { pick: rng.pick(WARP_POOL.three) }
  if (rar === 4 && !banner.party && rng.chance(TUNING.pugrigreCameo)) return { pick: 'pugrigre', cameo: true }
  const { five, four = [], featRate, featRate4 = featRate, extra4 = [] } = banner
  if (rar === 5) {
    if (!five || featRate === undefined) return { pick: five ?? rng.pick(WARP_POOL.five) }
    if (banner.party) return partyPick(game, pity, banner)
    return featuredPick(game, pity, 'guar5', featRate, [five], standardFives(five))
  }
  if (featRate4 === undefined) return { pick: rng.pick(four.length ? four : WARP_POOL.four) }
  return featuredPick(game, pity, 'guar4', featRate4, four, [...WARP_POOL.four, ...extra4])
}

/** A party banner misses towards the rest of the party as well. */
export function partyPick(game: Game, pity: PityRecord, { five = '', star, stars = {}, featRate = 0 }: ResolvedBanner): Pick {
  const { rng } = game
  if (pity.guar5 || rng.chance(featRate)) {
    pity.guar5 = false
    return { pick: five }
  }
  pity.guar5 = true
  const party = Object.entries(stars).flatMap(([id, { cone }]) => (id === star ? [] : isCone(five) ? `cone:${cone}` : id))
  const pool = rng.chance(TUNING.guildParty) ? party : standardFives(five)
  return { pick: rng.pick(pool), off: true }
}
