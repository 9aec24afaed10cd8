// The story as the guide tells it: acts, their chapters, and the photo of each chapter.
import { addEnTables } from '../../core/english/tables.ts'

export interface ActDef {
  world: string
  title: string
  /** A chapter shows as soon as its story has added it to `MISSION_CHAPTERS`. */
  parts: [chapter: string, label: string][]
}

export const GUIDE_ACTS: ActDef[] = [
  {
    world: 'kaiskyn',
    title: 'Космическая станция «Кайскин»',
    parts: [
      ['prologue', 'Пролог'],
      ['crown', 'Эпилог'],
    ],
  },
  {
    world: 'queklim',
    title: 'Акт I: Квеклим-VI',
    parts: [
      ['winter', 'Часть I'],
      ['dawn', 'Часть II'],
      ['awake', 'Эпилог'],
    ],
  },
  {
    world: 'grethax',
    title: 'Акт II: Гретакс Рупагар',
    parts: [
      ['wander', 'Часть I'],
      ['tower', 'Часть II'],
      ['karmic', 'Часть III'],
    ],
  },
]

export interface ChapterPhoto {
  /** A backdrop. */
  bg: string
  /** From left to right; "@" is the player's hero. */
  cast: readonly string[]
}

/** A photo is seen from the chapter's first minute on, so it gives nothing away. */
export const CHAPTER_PHOTOS: Record<string, ChapterPhoto | undefined> = {
  prologue: { bg: 'station', cast: ['dashas', '@', 'veklaith'] },
  crown: { bg: 'station2', cast: ['kaiskyn', '@', 'rotodram'] },
  winter: { bg: 'city', cast: ['veklaith', '@', 'dashas'] },
  dawn: { bg: 'hill', cast: ['vaiho', '@', 'dashas'] },
  awake: { bg: 'snow', cast: ['greplek', '@', 'quainyk'] },
  wander: { bg: 'grx_port', cast: ['taiplo', '@', 'lablun'] },
  tower: { bg: 'grx_div', cast: ['greglair', '@', 'klehogyth'] },
  karmic: { bg: 'grx_sea', cast: ['veklaith', '@', 'dashas'] },
}

addEnTables({ GUIDE_ACTS })
