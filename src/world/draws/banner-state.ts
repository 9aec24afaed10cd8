// Where the state keeps what belongs to each banner.
import type { BannerId } from '../../core/content/banners.ts'
import type { GameState } from '../state.ts'

type Field<Name extends string> = Extract<keyof GameState, Name>

export interface BannerFields {
  /** Draws since the last good ones, and the guarantees. */
  pity: Field<`pity${string}`>
  /** How often the banner was drawn on. Draws that no banner counts are the standard banner's. */
  count?: Field<`warpN${string}`>
  /** The featured star that the player chose. */
  star?: Field<`${string}Star`>
  /** The log tells results that are not the featured ones. */
  off?: boolean
}

export const BANNER_STATE = {
  std: { pity: 'pity' },
  ev: { pity: 'pityEv', count: 'warpNEv', star: 'evStar' },
  cone: { pity: 'pityCone', count: 'warpNCone', star: 'coneStar', off: true },
  sig: { pity: 'pitySig', count: 'warpNSig', star: 'sigStar', off: true },
  amp: { pity: 'pityAmp', count: 'warpNAmp', star: 'ampStar', off: true },
  conv: { pity: 'pityConv', count: 'warpNConv', star: 'convStar', off: true },
  forge: { pity: 'pityForge', count: 'warpNForge', star: 'forgeStar', off: true },
  guild: { pity: 'pityGuild', count: 'warpNGuild', star: 'guildStar', off: true },
  wiz: { pity: 'pityWiz', count: 'warpNWiz', star: 'wizStar', off: true },
  mid: { pity: 'pityMid', count: 'warpNMid', star: 'midStar', off: true },
  comp: { pity: 'pityComp', count: 'warpNComp', star: 'compStar', off: true },
  con: { pity: 'pityCon', count: 'warpNCon', star: 'conStar', off: true },
  alley: { pity: 'pityAlley', count: 'warpNAlley', star: 'alleyStar', off: true },
} as const satisfies Record<BannerId, BannerFields>

const fields: Readonly<Record<string, BannerFields | undefined>> = BANNER_STATE

/** An unknown banner counts as the standard one. */
export const bannerFields = (banner: string): BannerFields => fields[banner] ?? BANNER_STATE.std

/** Every counter of a banner. */
export const COUNTERS = Object.values(fields).flatMap((row) => row?.count ?? [])
