// What a bug report tells of the features. Each enters its own, from its own folder; the report only reads.
import type { Battle } from '../battle/battle.ts'
import type { Fields } from '../core/outside-data.ts'
import type { BattleContext } from './battle-options.ts'
import type { Game } from './game.ts'

export interface Reported {
  /** The feature's own game, while there is one. It is read as it is stored: asking the feature would bring it in order. */
  state(game: Game): unknown
  /** How deep it is copied. */
  depth: number
  /** It goes into the line that tells people where the player is. */
  place?(game: Game): string | undefined
  /** A fight is this feature's. */
  fight?(battle: Battle, ctx: BattleContext | null): boolean
}

/** By the name under which the report tells it. */
export const REPORTED: Record<string, Reported> = {}

/** Hears of notable steps beyond those of any game. */
export const trail: { note(step: string, data?: Fields): void } = { note() {} }
