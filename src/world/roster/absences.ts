// Companions whom the story keeps somewhere else: meanwhile nobody has them in the party.
import type { Condition } from '../../core/content/conditions.ts'

export interface Absence {
  hero: string
  /** They are away while this holds. */
  if: Condition
  /** Where, in a few words after their name. */
  why: string
}

export const ABSENCES: Absence[] = []
