// How the foe families answer heroes who talk in place of fighting.
import type { ContactTag } from './heroes.ts'

export type Mood = 'eager' | 'happy' | 'angry' | 'scared' | 'none'

export interface ContactProfile {
  /** Family name in the databank and skill panels. */
  name: string
  /** A missing tag causes no mood. */
  react: Partial<Record<ContactTag, Mood>>
  lines: Record<Mood, string>
}

/** By foe family; a family without a profile uses `spawn`. */
export const CONTACT: Record<string, ContactProfile> = {}
