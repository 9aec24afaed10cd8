// Whose a battle is. Each kind has one record, in its feature's folder, and whatever a battle may change hangs on that record:
// no feature guesses from the map, a flag or a field whether a battle is meant for it.
import type { Battle } from '../../battle/battle.ts'
import type { BattleContext, BattleOutcome, BattleResult } from '../battle-options.ts'
import type { Game } from '../game.ts'

/** The names of the kinds. Features add theirs by merging. */
export interface BattleKinds {
  /** A foe that walks on the field. */
  field: true
  /** A fight that a scene asks for and can't go on without. */
  scene: true
}
export type BattleKindId = keyof BattleKinds

/**
 * What a battle can count for: foes met and foes beaten in the databank, the daily training, and what the story notes down of
 * the party's fights.
 */
export type BattleCount = 'seen' | 'beaten' | 'training' | 'story'

/** A battle that is over, and what will be told of it. */
export interface Fought {
  readonly battle: Battle
  readonly result: BattleResult
  readonly ctx: BattleContext
  readonly out: BattleOutcome
}

/** What the player can do about a defeat. Each is over when it answers; false when nothing came of it. */
export interface Answers {
  again(game: Game, ctx: BattleContext): boolean
  leave(game: Game, ctx: BattleContext): boolean
}

export interface BattleKind {
  /** The party fights as it stands on the field: its health and energy go back to it. */
  readonly wounds: boolean
  /** What the party has eaten helps it here, and is used up. */
  readonly meals: boolean
  /** What a victory pays beyond the feature's own rewards: experience, credits and drops, and with `all` jade and materials too. */
  readonly pays: 'all' | 'drops' | null
  readonly counts: readonly BattleCount[]
  /** The page is left in this fight or over its defeat: makes the game one that can be stored. Nothing to do for most. */
  left(game: Game, ctx: BattleContext): void
  /** What follows each of its ends. */
  ended(game: Game, fought: Fought): void
  /** A defeat waits for the player's answer, and nothing else begins before it. Null: it is an end like any other. */
  readonly defeat: Answers | null
}

const KINDS = new Map<BattleKindId, BattleKind>()

export function battleKind(id: BattleKindId, kind: BattleKind): void {
  if (KINDS.has(id)) throw new Error(`There is a kind ${id} already`)
  KINDS.set(id, kind)
}

export function kindOf({ kind }: { readonly kind: BattleKindId }): BattleKind {
  const found = KINDS.get(kind)
  if (!found) throw new Error(`Battles of the kind ${kind} have no record`)
  return found
}

export const allKinds = (): ReadonlyMap<BattleKindId, BattleKind> => KINDS
