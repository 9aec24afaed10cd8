// The prices and gates of levels and ascensions.
import { ITEMS } from '../../core/content/items.ts'
import { addEnTables } from '../../core/english/tables.ts'
import { coneCost, coneExp, coneFoe } from './cone-table.ts'
import type { Tiered } from './material-lines.ts'

export const LAST_PHASE = 6

/** From each phase to the next; `cr` is the price before `upCredit`, `boss` the count of the hero's shadow material. */
const heroCost: Readonly<Record<4 | 5 | 'grobrax', readonly { cr: number; foe: Tiered; boss: number }[]>> = {
  4: [
    { cr: 3200, foe: [1, 4], boss: 0 },
    { cr: 6400, foe: [1, 8], boss: 0 },
    { cr: 12800, foe: [2, 5], boss: 2 },
    { cr: 32000, foe: [2, 8], boss: 5 },
    { cr: 64000, foe: [3, 5], boss: 15 },
    { cr: 128000, foe: [3, 7], boss: 28 },
  ],
  5: [
    { cr: 4000, foe: [1, 5], boss: 0 },
    { cr: 8000, foe: [1, 10], boss: 0 },
    { cr: 16000, foe: [2, 6], boss: 3 },
    { cr: 40000, foe: [2, 9], boss: 7 },
    { cr: 80000, foe: [3, 6], boss: 20 },
    { cr: 160000, foe: [3, 9], boss: 35 },
  ],
  grobrax: [
    { cr: 3200, foe: [1, 4], boss: 0 },
    { cr: 6400, foe: [1, 8], boss: 0 },
    { cr: 12800, foe: [2, 5], boss: 4 },
    { cr: 32000, foe: [2, 8], boss: 6 },
    { cr: 64000, foe: [3, 5], boss: 8 },
    { cr: 128000, foe: [3, 7], boss: 10 },
  ],
}

/** The domain that pays each shadow material. That of the player's hero comes from the conductor. */
const SHADOW_DOMAINS: Readonly<Record<string, string | null>> = {
  asc_rime: 'cx_rime',
  asc_gust: 'cx_gust',
  asc_blaze: 'cx_blaze',
  asc_mirage: 'cx_mirage',
  asc_spike: 'cx_spike',
  asc_fulm: 'cx_fulmination',
  asc_quanta: 'cx_quanta',
  asc_icicle: 'cx_icicle',
  asc_doom: 'cx_doom',
  asc_celestial: 'cx_celestial',
  asc_abomination: 'cx_abomination',
  asc_perdition: 'cx_perdition',
  asc_scorch: 'cx_scorch',
  asc_puppetry: 'cx_puppetry',
  asc_ecto: null,
}

export type ConeSort = 'rarity' | 'lvl' | 'name' | 'atk' | 'def' | 'hp' | 'uid'

const coneSorts: readonly { key: ConeSort; label: string }[] = [
  { key: 'rarity', label: 'Редкость' },
  { key: 'lvl', label: 'Уровень' },
  { key: 'name', label: 'Название' },
  { key: 'atk', label: 'Сила атаки' },
  { key: 'def', label: 'Защита' },
  { key: 'hp', label: 'HP' },
  { key: 'uid', label: 'Время получения' },
]

const coneSalvageYield: Readonly<Record<number, { id: string; count: number } | undefined>> = {
  3: { id: 'aether1', count: 1 },
  4: { id: 'aether2', count: 3 },
}

export const ASC = {
  /** The account level that opens each phase, for heroes and cones. */
  tl: [0, 15, 20, 30, 40, 50, 60],
  /** Experience that one credit buys, before `upCredit`. */
  heroCredit: 10,
  heroCost,
  shadows: Object.fromEntries(Object.entries(SHADOW_DOMAINS).map(([id, cx]) => [id, { name: ITEMS[id].name, cx }])),
  coneCredit: 2,
  /** Experience for a cone that is fed to another, by its rarity. */
  coneFodder: { 3: 500, 4: 12000, 5: 60000 },
  coneCost,
  coneExp,
  coneFoe,
  /** What a salvaged cone leaves for each superimposition, by its rarity. */
  coneSalvageYield,
  /** The most cones of one salvage. */
  coneSalvageCap: 500,
  /** Shown beside the number of cones; nothing enforces it. */
  coneInvCap: 1500,
  coneSorts,
}

addEnTables({ ASC })
