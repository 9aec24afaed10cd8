// How far a hero has come with one kit: all that the texts of its abilities depend on.
import { TRACES } from '../../../../core/content/traces.ts'
import { traceEidUp } from '../../../../core/trace-levels.ts'
import type { TraceSpec } from '../../../../world/battle-options.ts'
import type { Game } from '../../../../world/game.ts'
import { traceSpec } from '../../../../world/growth/traces.ts'

export interface Standing {
  lvl: number
  eid: number
  /** The levels of abilities with what eidolons add, and the open nodes. */
  tr: TraceSpec
}

/** The two Paths of the player's hero. */
export const HERO_KITS = ['grobrax', 'grobrax_p']

const NEWCOMER: Standing = { lvl: 1, eid: 0, tr: { basic: 1, skill: 1, ult: 1, talent: 1, on: [] } }

export function standingOf(g: Game | undefined, charKey: string, kitId: string): Standing {
  const key = HERO_KITS.includes(charKey) ? 'grobrax' : charKey
  const entry = g?.state.roster[key]
  if (!g || !entry || !TRACES[kitId]) return NEWCOMER
  const { lvl } = entry
  if (g.kitOf(key) === kitId) return { lvl, eid: entry.eid, tr: traceSpec(g, key) ?? NEWCOMER.tr }

  const eid = entry.eidBy?.[kitId] ?? 0
  const stored = entry.tr?.[kitId]
  const levels = traceEidUp(kitId, eid)
  for (const ability of ['basic', 'skill', 'ult', 'talent'] as const) levels[ability] += stored?.lv[ability] ?? 1
  return { lvl, eid, tr: { ...levels, on: stored?.on ?? [] } }
}
