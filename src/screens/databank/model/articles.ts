// The three sections of articles, and when an article is open.
import type { Game } from '../../../world/game.ts'
import type { GameState } from '../../../world/state.ts'
import { DB_AEONS } from '../content/aeons.ts'
import { DB_FACTIONS } from '../content/factions.ts'
import type { DbEntry } from '../content/records.ts'
import { DB_TERMS } from '../content/terms.ts'

/**
 * The keys are the section ids. ArticleSection, isArticles and the id map all follow from this
 * object, so a new list of articles has to be entered here.
 */
export const ARTICLES = { aeons: DB_AEONS, factions: DB_FACTIONS, terms: DB_TERMS }
export type ArticleSection = keyof typeof ARTICLES

export interface EntryRef {
  sec: ArticleSection
  entry: DbEntry
}

/**
 * Own keys only, so a name such as "toString" is not taken for a section.
 */
export const isArticles = (sec: string): sec is ArticleSection => Object.hasOwn(ARTICLES, sec)

/**
 * Built once on loading. Ids have to be unique across all three sections: with a duplicate the
 * later one wins, so a term would hide an aeon of the same id.
 */
const ENTRY_MAP = new Map(
  Object.keys(ARTICLES)
    .filter(isArticles)
    .flatMap((sec) => ARTICLES[sec].map((entry): [string, EntryRef] => [entry.id, { sec, entry }])),
)

export const findEntry = (id: string): EntryRef | null => ENTRY_MAP.get(id) ?? null

export const isIntro = (id: string): boolean => id.endsWith('_intro')

/** The articles that one leads to: three at most. */
export const linksOf = ({ related = [] }: DbEntry): EntryRef[] => related.flatMap((id) => findEntry(id) ?? []).slice(0, 3)

/** Signs that the player is past a flag which may never have been set. */
const PAST: Readonly<Record<string, ((state: GameState) => unknown) | undefined>> = {
  // Standing on one of the maps with this prefix is proof enough of having arrived.
  lf_arrived: ({ flags, map }) => flags.lf_seat_done || flags.lf_done || map.startsWith('lf_'),
  queklim_start: ({ flags, map }) => flags.city_in || flags.under_in || flags.queklim_done || map.startsWith('j_'),
  under_in: ({ flags }) => flags.riv_in || flags.queklim_done,
  // Ends in a count, so an empty `cleared` gives 0 and the article stays shut.
  quov_intro: ({ flags, quov }) => flags.quov_beta || (quov && 'cleared' in quov && Object.keys(quov.cleared ?? {}).length),
}

/**
 * An article without a lock is open even when there is no game. For term_rails the flag
 * express_intro alone decides, as PAST has no rule for it; for under_in, riv_in or queklim_done
 * will do as well.
 */
export function isUnlocked(game: Game | undefined, entry: DbEntry | undefined): boolean {
  if (!entry) return false
  if (!entry.unlock) return true
  return !!game && !!(game.state.flags[entry.unlock] || PAST[entry.unlock]?.(game.state))
}
