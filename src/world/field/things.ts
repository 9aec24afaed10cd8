// What features put on the maps. Each tells, by the kind of its mark, what the hero can do with it.
import type { EntKind, EntOf, FieldEnt } from '../field.ts'
import type { Game } from '../game.ts'

export interface Thing<K extends EntKind = EntKind> {
  /** Nobody walks through it. */
  solid?: true
  /** Whether it is there now. */
  there?(game: Game, ent: EntOf<K>): boolean
  /** The hero acts on it, or steps on it. */
  use?(game: Game, ent: EntOf<K>): void
  enter?(game: Game, ent: EntOf<K>): void
}

const THINGS: { [K in EntKind]?: Thing<K> } = {}

export function thing<K extends EntKind>(kind: K, rules: Thing<K>): void {
  THINGS[kind] = rules as (typeof THINGS)[K]
}

export const thingOf = ({ kind }: FieldEnt): Thing | undefined => THINGS[kind] as Thing | undefined
