// The fights round Baitre.
import type { EncounterDef } from '../encounters.ts'

/**
 * Lists the Baitre fights as plain data, which encounters.ts spreads into its own table. Both lake
 * fights draw on these waves: the long one uses all four, the short one the first three.
 */
const LAKE_WAVES = [
  ['ks_gator:42', 'ks_gator:42'],
  ['ks_gator:42', 'ks_gator:43', 'ks_gator:42'],
  ['ks_gator_big:44', 'ks_gator:42', 'ks_gator:42'],
  ['ks_gator:43', 'ks_gator:43', 'ks_gator:43'],
]
/**
 * Not a whole `ward` yet: each lake fight adds its own `turns`, 6 for four waves and 4 for three.
 */
const CAGE = { name: 'Клетка Зибек', hp: 2.5, keeper: 'zibek' }

/**
 * `satisfies` checks every row but keeps the exact ids as keys. An id used earlier in `STORY`
 * would be replaced by the row here.
 */
export const baitre = {
  ks_land: { enemies: ['ks_toad:40', 'ks_toad:40'], bg: 'meadow' },
  ks_gate: {
    waves: [
      ['ks_turret:45', 'ks_spider:44', 'ks_spider:44'],
      ['ks_turret:46', 'ks_turret:46'],
    ],
    bg: 'meadow',
  },
  ks_proto: { enemies: ['ks_proto:50'], boss: true, bg: 'meadow', music: 'boss' },
  ks_goblin_camp: {
    waves: [
      ['ks_goblin:40', 'ks_goblin:40', 'ks_goblin_shaman:41'],
      ['ks_goblin:41', 'ks_goblin:41'],
    ],
    bg: 'meadow',
  },
  ks_lake: { waves: LAKE_WAVES, bg: 'meadow', ward: { ...CAGE, turns: 6 } },
  ks_lake_short: { waves: LAKE_WAVES.slice(0, 3), bg: 'meadow', ward: { ...CAGE, turns: 4 } },
} satisfies Record<string, EncounterDef>
