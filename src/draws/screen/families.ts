// What a family of banners brings to the draw screen. Its own files add their parts as they load:
//
//   FAMILIES.con.page = (ui, c, { bx, by, bw, bh }, { ban, star, pick, chan }) => …          convention/page.ts
//   FAMILIES.con.gate = { passed: (game) => conRegistered(game), hint: 'Регистрация', pass: (ui) => tromitoRegister(ui) }
//   FAMILIES.sig.film = SignalShow                                                           signal/index.ts
import type { Context } from '../../art/canvas.ts'
import { BANNERS } from '../../core/content/banners.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import type { DrawShowClass } from '../film/draw-show.ts'
import { tabOf } from './tabs.ts'

export interface BannerBox {
  bx: number
  by: number
  bw: number
  bh: number
}

/** Asks the screen for a star or a channel. */
export type Choose = (id: string) => void

export interface PageView {
  ban: string
  star: string
  pick: Choose
  chan: Choose
}

export interface BannerFamily {
  /** Paints the banner box, for both channels. A family without a page is closed. */
  page?: (ui: UI, c: Context, box: BannerBox, view: PageView) => void
  /** What has to be done before the first draw: the pull buttons do that instead. */
  gate?: { passed(game: Game): boolean; hint: string; pass(ui: UI): unknown }
  /** Without one, the train's plays, and no song. */
  film?: DrawShowClass
  /** Plays with the family's own film, from `songAt` seconds on. */
  song?: string
  songAt?: number
  /** Seconds of the film before the first hero's entrance. */
  cine?: number
  /** How many shots a hero's own entrance has in the film; 0 for the usual one. */
  ownScene?(id: string): number
  /** Plays while the page is looked at. */
  lobby?: string
}

/** By tab. */
export const FAMILIES: Readonly<Record<string, BannerFamily>> = {
  std: {},
  ev: {},
  sig: { song: 'signal' },
  conv: {},
  guild: {},
  mid: { song: 'aria' },
  con: { song: 'dusaith', lobby: 'dusaithLobby' },
}

export const familyOf = (ban: string): BannerFamily => FAMILIES[tabOf(ban)] ?? {}

export const bannerOpen = (ban: string): boolean => ban in BANNERS && familyOf(ban).page !== undefined
