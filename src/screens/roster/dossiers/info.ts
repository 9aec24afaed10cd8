// The dossiers of the heroes: facts, a first meeting, stories and voice lines, some of them locked at first.
//
// A hero's dossier is the dossier.ts of its room, and hands its record to `addDossiers`.
import type { Condition } from '../../../core/content/conditions.ts'
import { addEnTables } from '../../../core/english/tables.ts'
import { labPut } from '../../../core/lab.ts'

/** What opens a piece. All that is named has to hold. */
export interface InfoNeed {
  /** The hero's level. */
  lvl?: number
  /** The hero's eidolons, 1 to 6. */
  eid?: number
  /** Another hero in the roster. */
  char?: string
  flag?: Condition
}

/** A question of the first meeting, the hero's answer, and who wrote what on the margin. */
export interface InfoQuestion {
  q: string
  a: string
  by: string
  note: string
  need?: InfoNeed
}

/** The text stands without quotation marks. */
export interface VoiceLine {
  t: string
  text: string
  need?: InfoNeed
}

/** A line, or a heading over the lines that follow. */
export type VoiceItem = VoiceLine | { h: string }

/**
 * Texts pass through `fill`. In `about`, `extra` and `story` a line break starts a paragraph; one that begins with "#" is a
 * heading, with "«" a quotation, with "~" a quotation set further in.
 */
export interface Dossier {
  full: string
  aka?: string
  faction: string
  home: string
  about: string
  /** At least one question and one piece. */
  intro: InfoQuestion[]
  extra: { h: string; text: string; need?: InfoNeed }[]
  /** Four to six. The first is open, and each of the others has its need. */
  story: { text: string; need?: InfoNeed }[]
  /** Said in company, and in battle. */
  voice: VoiceItem[]
  battle: VoiceItem[]
}

/** Titles of lines without a lock that every dossier needs: the hero says the first on visits, the second in the arena. */
export const SAID_ON_A_VISIT = ['Приветствие', 'Хобби', 'Огорчения', 'О поезде', 'Совет']
export const SAID_IN_THE_ARENA = ['Навык', 'Абсолютная техника', 'Техника', 'Поражение', 'Возвращение в бой']

/** By roster key: both Paths of the player's hero share one dossier. */
export const INFO: Record<string, Dossier> = {}
addEnTables({ INFO })

/** Opens after the story's ending. */
export const MABRESKA: InfoNeed = { flag: 'ending' }

/** The numerals of stories and eidolons. */
export const STORY_NUM = ['I', 'II', 'III', 'IV', 'V', 'VI'] as const

/** Those of the hidden heroes stay out of lists. */
export function addDossiers(dossiers: Readonly<Record<string, Dossier>>): void {
  for (const [key, dossier] of Object.entries(dossiers)) {
    if (Object.hasOwn(INFO, key)) throw new Error(`${key} has a dossier already`)
    labPut(INFO, key, dossier)
  }
}
