// Combo attacks: joint moves of heroes who are in the party together. The first member acts.
import type { AbilityDef } from './abilities.ts'

export interface FusionDef extends AbilityDef {
  /** Character ids. The hero's two forms count apart. */
  members: string[]
  target: 'single' | 'blast' | 'all'
  text: string
}

/** Filled by the packs. */
export const FUSIONS: Record<string, FusionDef> = {}
