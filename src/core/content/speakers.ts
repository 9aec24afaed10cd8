// Everybody who speaks in scenes, heroes among them.
import type { Look } from '../../art/people/look.ts'
import { baitre } from './speakers/baitre.ts'
import { creatures } from './speakers/creatures.ts'
import { heroes } from './speakers/heroes.ts'
import { sky } from './speakers/sky.ts'
import { snow } from './speakers/snow.ts'
import { station } from './speakers/station.ts'

export interface SpeakerDef {
  /** `@` is the hero's name; an empty name shows none. */
  name: string
  /** The speaker is this character and looks like it. */
  char?: string
  look?: Look
}

export const SPEAKERS: Record<string, SpeakerDef> = {
  narrator: { name: '' },
  /** Somebody behind a shutter. */
  voice: { name: 'Голос' },
  ...heroes,
  ...creatures,
  ...station,
  ...snow,
  ...sky,
  ...baitre,
}
