// The prices, limits and choices of the relic screens.
import { RELIC_SLOTS } from '../../core/content/relics.ts'
import { addEnTables } from '../../core/english/tables.ts'

export const RELIC_CRAFT = {
  /** Remains for one crafted relic, and for one resin. */
  cost: 100,
  resinCost: 800,
  /** Resins that can be made in a clock hour. */
  resinHour: 2,
  /** The account level that opens crafting. */
  tl: 40,
  /** A salvaged relic leaves so many remains, more for each of its levels, and credits. */
  base: 10,
  perLvl: 4,
  credits: 150,
  /** The most relics in one salvage. */
  salvageCap: 500,
  /** Only shown: no relic is refused beyond it. */
  invCap: 3000,
  tplCap: 5,
  sorts: [
    { id: 'lvl', label: 'Уровень' },
    { id: 'set', label: 'Набор' },
    { id: 'got', label: 'Время получения' },
  ],
  tiers: [
    { id: 't0', title: '+0', min: 0, max: 0 },
    { id: 't1', title: '+1..+5', min: 1, max: 5 },
    { id: 't2', title: '+6..+10', min: 6, max: 10 },
    { id: 't3', title: '+11..+15', min: 11, max: 15 },
  ],
  quickTiers: [
    { id: 'q0', maxLvl: 0, label: '+0' },
    { id: 'q5', maxLvl: 5, label: 'до +5' },
    { id: 'q10', maxLvl: 10, label: 'до +10' },
    { id: 'q15', maxLvl: 15, label: 'до +15' },
  ],
  slotTabs: [
    { key: 'all', name: 'Все', full: 'Все слоты' },
    ...RELIC_SLOTS.map(({ key, name, full = name }) => ({ key, name, full })),
  ],
} as const

addEnTables({ RELIC_CRAFT })
