// The phase of a hero's ascension, and what it allows: levels and traces.
import { ascCap, ascPhase } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import { MAX_LVL } from '../levels.ts'
import { LAST_PHASE } from './asc-table.ts'
import { TRACE_PHASE_LVL } from './trace-tables.ts'

/** A gate of the traces stands for the phase that begins at its level; beyond the last phase, for the level itself. */
export function gateOk(game: Game, key: string, gate: number): boolean {
  const phase = statAsc(game, key)
  if (phase === undefined || gate > TRACE_PHASE_LVL[LAST_PHASE]) return (game.state.roster[key]?.lvl ?? 0) >= gate
  return phase >= (gate - 10) / 10
}

/** The stored phase, unless it is missing or the level has outgrown it. */
export function ascOf(game: Game, key: string): number {
  const entry = game.state.roster[key]
  if (!entry) return 0
  return entry.asc === undefined || entry.lvl > ascCap(entry.asc) ? ascPhase(entry.lvl) : entry.asc
}

/** The phase for stats and caps. Guests have none. */
export function statAsc(game: Game, key: string): number | undefined {
  const entry = game.state.roster[key]
  return TUNING.ascOn && entry && !entry.guest ? ascOf(game, key) : undefined
}

export function levelCap(game: Game, key: string): number {
  const phase = statAsc(game, key)
  return phase === undefined ? MAX_LVL : ascCap(phase)
}
