// Draw banners and the standard pools.
import { labHide } from '../lab.ts'
import { eventBanners } from './banners/event.ts'
import { guestBanners } from './banners/guests.ts'
import { nightBanners } from './banners/night.ts'
import { pool } from './banners/pool.ts'
import { lab, std } from './banners/standard.ts'
import { CHARS } from './heroes.ts'

export interface BannerStar {
  /** Event title of a character banner; takes the place of the banner's name. */
  name?: string
  /** The title in two lines. */
  title: string
  /** Featured four-star rewards: character ids, or `cone:` and a cone id. */
  four: string[]
  /** Featured cone of a cone banner. */
  cone?: string
  /** Recruitment poster and price tag of the party banners. */
  poster?: string
  tag?: string
  /** Number of the tarot card of a midnight star. */
  arcana?: number
  /** Colour of a convention star. */
  col?: string
}

export interface BannerDef {
  name: string
  /** Family label. */
  kind: string
  /** The item that pays a draw. */
  pass: string
  /** By the featured character, also on cone banners. */
  stars?: Record<string, BannerStar>
  /** Family marks. */
  search?: boolean
  convene?: boolean
  party?: boolean
  midnight?: boolean
  secret?: boolean
  /** Joins the standard four-star pool when the featured pick fails. */
  extra4?: string[]
  /** The standard banner's line-up, and who of it is new. */
  featured?: string[]
  fresh?: string[]
}

/** A draw offers only heroes who are in the game. */
const inGame = (pick: string): boolean => pick.startsWith('cone:') || Object.hasOwn(CHARS, pick)

const offered = ({ stars = {}, ...banner }: BannerDef): BannerDef => ({
  ...banner,
  ...(banner.extra4 && { extra4: banner.extra4.filter(inGame) }),
  stars: Object.fromEntries(
    Object.entries(stars).flatMap(([id, star]) => (inGame(id) ? [[id, { ...star, four: star.four.filter(inGame) }]] : [])),
  ),
})

/** A banner of stars waits for the first of them. */
const isOpen = ({ stars }: BannerDef): boolean => !stars || Object.keys(stars).some(inGame)

const rows = { ...eventBanners, ...guestBanners, std, ...nightBanners }

/** The tables that have a row for each banner are held to it. */
export type BannerId = keyof typeof rows

export const BANNERS: Record<string, BannerDef> = {}

/** Character ids and `cone:` ids by rarity. */
export const WARP_POOL: { five: string[]; four: string[]; three: string[] } = { ...pool }

/** Fills the banners and the pool, when all heroes are in the game. */
export function offerHeroes(): void {
  for (const [id, row] of Object.entries<BannerDef>(rows)) if (isOpen(row)) BANNERS[id] = row.stars ? offered(row) : row
  WARP_POOL.four = pool.four.filter(inGame)
}

labHide(BANNERS, 'lab', lab)
