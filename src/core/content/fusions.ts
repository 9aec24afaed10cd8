// Combo attacks: joint moves of heroes who are in the party together.
import type { AbilityDef } from './abilities.ts'

export interface FusionDef extends AbilityDef {
  /** Character ids; the first one acts. The hero's two forms count apart. */
  members: string[]
  target: 'single' | 'blast' | 'all'
  text: string
}

export const FUSIONS: Record<string, FusionDef> = {}
