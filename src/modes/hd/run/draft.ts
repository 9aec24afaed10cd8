// Which hero to play: three cards, each of another Path.
import { CHARS } from '../../../core/content/heroes.ts'
import type { PathId } from '../../../core/elements.ts'
import { makeRandom, type Random } from '../../../core/random.ts'
import { PATHS } from '../tables/constants.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdDraft, HdDraftCard, HdRun } from '../types.ts'

export const CARDS = 3
/** How often a card can be drawn anew. */
export const REDRAWS = 2

export const heroesOf = (path: PathId): string[] => Object.keys(HEROES).filter((id) => CHARS[id].path === path)

export const draftPaths = (): PathId[] => PATHS.filter((path) => heroesOf(path).length >= CARDS)

const drawing = ({ seed }: HdRun, draft: HdDraft): Random => makeRandom((seed * 31 + draft.n++ * 977 + 5) % 2 ** 32)

export function openDraft(run: HdRun): void {
  const draft: HdDraft = { n: 0, paths: [], cards: [] }
  run.draft = draft
  const rng = drawing(run, draft)
  const paths = draftPaths()
  while (draft.paths.length < CARDS && paths.length) draft.paths.push(...paths.splice(rng.int(paths.length), 1))
  draft.cards = draft.paths.map((path) => {
    const hero = rng.pick(heroesOf(path))
    return { path, hero, seen: [hero], left: REDRAWS }
  })
}

/** Shows another hero of the card's Path. False when there is none, or the card was drawn anew too often. */
export function draftRefresh(run: HdRun, i: number, taken: readonly string[] = []): boolean {
  const { draft } = run
  const card = draft?.cards[i]
  if (!draft || !card || run.phase !== 'draft' || card.left <= 0) return false
  const others = heroesOf(card.path).filter((id) => !card.seen.includes(id) && !taken.includes(id))
  if (!others.length) return false
  card.hero = drawing(run, draft).pick(others)
  card.seen.push(card.hero)
  card.left--
  return true
}

/** Replaces the hero of a card, whom another seat has taken. */
export function draftSwap(run: HdRun, card: HdDraftCard, taken: readonly string[]): void {
  const free = (path: PathId): string[] => heroesOf(path).filter((id) => !taken.includes(id))
  const own = free(card.path)
  const fresh = own.filter((id) => !card.seen.includes(id))
  const pool = fresh.length ? fresh : own.length ? own : draftPaths().flatMap(free)
  card.hero = drawing(run, run.draft!).pick(pool)
  card.path = CHARS[card.hero].path
  card.seen.push(card.hero)
}
