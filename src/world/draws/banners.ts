// The draw banners: which one opens first, and what each offers with its featured star.
import { BANNERS, type BannerDef, type BannerStar } from '../../core/content/banners.ts'
import { extend } from '../../core/extend.ts'
import { TUNING, type TuningKey } from '../../core/tuning.ts'
import { Game } from '../game.ts'
import type { PityRecord } from '../state.ts'
import { bannerFields } from './banner-state.ts'

/** A banner with the entry of its featured star laid over it. */
export interface ResolvedBanner extends BannerDef, Partial<Omit<BannerStar, 'name'>> {
  star?: string
  /** The featured five-star: a hero, or "cone:" and a cone. */
  five?: string
  /** Where they differ from the usual ones. */
  pity5?: number
  rate5?: number
  /** The chance that a five-star is the featured one; without it, it always is. */
  featRate?: number
  /** The same for four-stars, where it differs. */
  featRate4?: number
}

const CONE_BANNERS: Readonly<Record<string, { five?: TuningKey; four?: TuningKey }>> = {
  cone: {},
  amp: {},
  forge: { five: 'forgeFeatured', four: 'forgeFeatured4' },
  comp: {},
  wiz: { four: 'wizFeatured4' },
  alley: {},
}

const HERO_BANNERS: Readonly<Record<string, TuningKey>> = {
  sig: 'sigFeatured',
  conv: 'convFeatured',
  guild: 'guildFeatured',
  mid: 'midFeatured',
  con: 'conFeatured',
}

const featured = (id: string): Partial<ResolvedBanner> => (HERO_BANNERS[id] ? { featRate: TUNING[HERO_BANNERS[id]] } : {})

/** Whose pass is held opens first, in this order. */
const OPENS = ['sig', 'conv', 'forge', 'con', 'mid', 'guild', 'ev', 'std']

const holdsPass = ({ state: { inv } }: Game, banner: string): boolean => !!BANNERS[banner] && inv.items[BANNERS[banner].pass] > 0

export function setEvStar(game: Game, id: string): boolean {
  return game.setStarOf('ev', id)
}

export function coneStar(game: Game): string {
  return game.starOf('cone')
}

/** @public */
export function setConeStar(game: Game, id: string): boolean {
  return game.setStarOf('cone', id)
}

/** The banner that the draw screen opens with: the last one, unless only another's pass is there. */
export function defaultBanner(game: Game): string {
  const { warpBan: last } = game.state
  const known = last !== null && BANNERS[last] ? last : null
  if (known && holdsPass(game, known)) return known
  return OPENS.find((banner) => holdsPass(game, banner)) ?? known ?? 'ev'
}

export function evStar(game: Game): string {
  return game.starOf('ev')
}

const banners = extend(Game, {
  pityOf(banner: string): PityRecord {
    return this.state[bannerFields(banner).pity]
  },

  /** The featured star: the chosen one, else the banner's first. */
  starOf(banner: string): string {
    const stars = BANNERS[banner]?.stars ?? {}
    const { star } = bannerFields(banner)
    const chosen = star && this.state[star]
    return chosen && Object.hasOwn(stars, chosen) ? chosen : (Object.keys(stars)[0] ?? '')
  },

  /** Only a star of the banner can be chosen. */
  setStarOf(banner: string, id: string): boolean {
    const { star } = bannerFields(banner)
    if (!star || !BANNERS[banner]?.stars?.[id]) return false
    this.state[star] = id
    return true
  },

  bannerOf(id: string): ResolvedBanner {
    const banner = BANNERS[id] ?? BANNERS.std
    const star = banner.stars && this.starOf(id)
    const entry = star && banner.stars?.[star]
    if (!star || !entry) return banner
    const cone = CONE_BANNERS[id]
    if (!cone) return { ...banner, ...entry, name: entry.name ?? banner.name, star, five: star, ...featured(id) }
    return {
      ...banner,
      ...entry,
      name: entry.name ?? banner.name,
      star,
      five: `cone:${entry.cone}`,
      pity5: TUNING.conePity5,
      rate5: TUNING.coneRate5,
      featRate: TUNING[cone.five ?? 'coneFeatured'],
      featRate4: cone.four && TUNING[cone.four],
    }
  },
})

type Banners = typeof banners
declare module '../game.ts' {
  interface Game extends Banners {}
}
