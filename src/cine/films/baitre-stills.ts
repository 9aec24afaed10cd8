// Views of Baitre and the country around it, as still pictures; some with those who stand there in the story.
import { type View, worldStill } from './grethax/map-stills.ts'

type Actors = NonNullable<View['actors']>

/** Who faces the siege machine before the gate. */
const DEFENDERS: Actors = [
  ['axguard', 15, 7, 'up'],
  ['zibek', 16, 8, 'down'],
  ['grobrax', 17, 9, 'down'],
  ['rageplo', 18, 9, 'down'],
  ['grorax', 19, 8, 'down'],
  ['quainyk', 21, 8, 'down'],
  ['dashas', 22, 9, 'left'],
  ['veklaith', 23, 10, 'left'],
]
const EVERYBODY: Actors = [...DEFENDERS, ['pugrigre', 20, 7, 'down']]
const GATE = { map: 'ax_gate', at: [18, 11.5] } as const

const VIEWS: Readonly<Record<string, View>> = {
  // The squad that asked for a replacement, and those who read the letter.
  ks_landing: {
    map: 'ax_meadow',
    at: [18, 15],
    actors: [
      ['dashas', 14, 15, 'right'],
      ['grobrax', 15, 16, 'right'],
      ['veklaith', 15, 14, 'right'],
      ['rageplo', 18, 16, 'left'],
      ['pugrigre', 20, 15, 'left'],
      ['zibek', 21, 17, 'left'],
      ['grorax', 22, 16, 'left'],
    ],
  },
  ks_welcome: {
    map: 'ax_town',
    at: [28, 25],
    actors: [
      ['rageplo', 26, 25, 'right'],
      ['grobrax', 27, 26, 'right'],
      ['dashas', 25, 26, 'right'],
      ['veklaith', 26, 27, 'right'],
      ['zibek', 29, 25, 'right'],
      ['pugrigre', 28, 27, 'up'],
      ['grorax', 30, 26, 'right'],
      ['axwoman', 33, 26, 'left'],
      ['axman', 31, 22, 'left'],
    ],
  },
  ks_measure: {
    map: 'ax_guild',
    at: [9.5, 10],
    actors: [
      ['kaiskyn_doll', 5, 12, 'down'],
      ['luna', 11, 4, 'down'],
      ['grobrax', 8, 12, 'left'],
      ['dashas', 9, 11, 'left'],
      ['veklaith', 9, 13, 'left'],
    ],
  },
  ks_supper: {
    map: 'ax_guild',
    at: [17.5, 13.5],
    actors: [
      ['grorax', 16, 12, 'down'],
      ['kaiskyn_doll', 17, 12, 'down'],
      ['zibek', 18, 12, 'down'],
      ['pugrigre', 19, 13, 'left'],
      ['grobrax', 16, 13, 'right'],
      ['dashas', 17, 14, 'up'],
      ['veklaith', 18, 14, 'up'],
      ['rageplo', 20, 12, 'down'],
    ],
  },
  ks_hill: {
    map: 'ax_fort',
    at: [18, 12],
    actors: [
      ['zibek', 19, 13, 'left'],
      ['grobrax', 18, 14, 'left'],
      ['rageplo', 20, 14, 'left'],
      ['grorax', 16, 14, 'right'],
    ],
    holds: ['!ks_toads|!ks_blast|!ks_lake'],
  },
  ks_cage: {
    map: 'ax_lake',
    at: [21.5, 15],
    actors: [
      ['rageplo', 20, 11, 'down'],
      ['grobrax', 21, 12, 'down'],
      ['grorax', 23, 11, 'down'],
      ['zibek', 22, 14, 'down'],
    ],
    holds: ['!ks_lake&!ks_clear', '!ks_lake&!?ks_qc=cage&!?ks_qc=home&!?ks_qc=dungeon'],
  },
  ks_siege: { ...GATE, actors: DEFENDERS, holds: ['?ks_q6=boss'] },
  ks_siege_all: { ...GATE, actors: EVERYBODY, holds: ['?ks_q6=boss'] },
  ks_siege_over: { ...GATE, actors: EVERYBODY, holds: ['!?ks_q6=boss'] },
  ks_goodbye: {
    map: 'ax_meadow',
    at: [16, 15],
    actors: [
      ['hidreskan', 12, 13, 'down'],
      ['quainyk', 13, 14, 'right'],
      ['dashas', 12, 15, 'right'],
      ['veklaith', 13, 16, 'right'],
      ['grobrax', 14, 15, 'right'],
      ['kaiskyn_doll', 16, 14, 'down'],
      ['pugrigre', 17, 15, 'left'],
      ['rageplo', 19, 14, 'left'],
      ['grorax', 20, 15, 'left'],
      ['zibek', 19, 16, 'left'],
    ],
  },
  axs_meadow: { map: 'ax_meadow', at: [22, 14] },
  axs_town: { map: 'ax_town', at: [25, 22] },
  axs_guild: { map: 'ax_guild', at: [12, 8] },
  axs_fort: { map: 'ax_fort', at: [19, 10] },
  axs_lake: { map: 'ax_lake', at: [22, 14] },
  axs_forest: { map: 'ax_forest', at: [16, 10] },
  axs_lovraim: { map: 'ax_lovraim', at: [16, 7] },
  axs_estate: { map: 'ax_estate', at: [19.5, 8] },
  axs_mansion: { map: 'ax_mansion', at: [12, 7] },
  axs_gate: { map: 'ax_gate', at: [18, 7] },
}

for (const [id, view] of Object.entries(VIEWS)) worldStill(id, view)
