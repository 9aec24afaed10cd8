// What the profile card adds up. Features enter theirs from their own folders.
import type { Game } from '../game.ts'
import type { ProfileLogEntry } from './record.ts'

interface Entry {
  id: string
  /** Its place among the others. */
  at: number
  label: string
}

/** What the player has reached in one part of the game. */
export interface MeritEntry extends Entry {
  open(game: Game): unknown
  /** Once it is open. */
  value(game: Game): string
}

export interface Count {
  got: number
  total: number
}

export interface CollectionEntry extends Entry {
  count(game: Game): Count
}

export const MERITS: MeritEntry[] = []
export const COLLECTIONS: CollectionEntry[] = []

/** How the card tells of a milestone, in Russian. */
export const MILESTONES: { [Kind in ProfileLogEntry['kind']]?: (id: string) => string } = {}

export const inOrder = <E extends Entry>(entries: readonly E[]): E[] => [...entries].sort((a, b) => a.at - b.at)

export const count = <T>(all: readonly T[], has: (thing: T) => unknown): Count => ({
  got: all.filter(has).length,
  total: all.length,
})
