// The four factions that send the waves.
import { addEnTables } from '../../../core/english/tables.ts'
import type { HdThreat } from '../types.ts'

/** Every run meets two of them. */
export const THREATS: Readonly<Record<string, HdThreat>> = {
  voma: {
    name: 'Вома',
    hpK: 1,
    dmgK: 1,
    normals: ['quorvex', 'plintar', 'drossik', 'vantrel', 'skelbory', 'mirrund'],
    ranged: ['vantrel', 'skelbory', 'mirrund'],
    elites: ['grodhak'],
    small: 'gorvanel',
    big: 'gorvanel',
    music: 'gorvanel',
  },
  thyplazhu: {
    name: 'Типлажу',
    hpK: 1,
    dmgK: 1,
    normals: ['tavrisk', 'pelmork'],
    ranged: ['pelmork'],
    elites: ['brumlek', 'orvanth'],
    small: 'gabesku_b',
    big: 'trikeshal_b',
    music: 'trikeshal',
  },
  automaton: {
    name: 'Автоматоны',
    hpK: 1.2,
    dmgK: 1.15,
    normals: ['zarnip', 'kruvvel', 'nibbash'],
    ranged: [],
    elites: ['stegrim'],
    small: 'brakkum',
    big: 'tresodrun_b',
    music: 'tresodrun',
  },
  winter: {
    name: 'Блорехо',
    hpK: 0.8,
    dmgK: 0.85,
    normals: ['lumbrod', 'kyful', 'koltrav', 'quaine', 'blyhynir'],
    ranged: ['kyful', 'koltrav'],
    elites: ['yskarn', 'zheklera'],
    small: 'trirasom_echo',
    big: 'trirasom1',
    music: 'trirasom',
  },
}

/** The threat of each foe; piggy banks have none. */
export const FOE_THREAT: Readonly<Record<string, string>> = {
  ...Object.fromEntries(
    Object.entries(THREATS).flatMap(([id, { normals, elites, small, big }]) =>
      [...normals, ...elites, small, big].map((foe) => [foe, id]),
    ),
  ),
  // Called by bosses, and a boss's second form.
  trirasom2: 'winter',
  drazushan: 'winter',
  tresodrun_hand: 'automaton',
}

// Only THREATS is registered, because its names are text to be read; FOE_THREAT leads from ids to
// ids and has nothing to translate. That reverse table skips `ranged`, whose foes all stand among
// `normals` already. 'gorvanel' is both the small and the big boss of 'voma' and so is entered
// twice with the same result. A foe listed under two threats would belong to the later one, so
// keep the lists apart.
addEnTables({ HD_THREATS: THREATS })
