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
  /** A relic's grade is read from its level. */
  tiers: [
    { id: 't0', label: '2★', min: 0, max: 0 },
    { id: 't1', label: '3★', min: 1, max: 5 },
    { id: 't2', label: '4★', min: 6, max: 10 },
    { id: 't3', label: '5★', min: 11, max: 15 },
  ],
  quickTiers: [
    { id: 'q0', maxLvl: 0, label: '2★ и ниже' },
    { id: 'q5', maxLvl: 5, label: '3★ и ниже' },
    { id: 'q10', maxLvl: 10, label: '4★ и ниже' },
    { id: 'q15', maxLvl: 15, label: '5★ и ниже' },
  ],
  slotTabs: [
    { key: 'all', name: 'Все', full: 'Все слоты' },
    ...RELIC_SLOTS.map(({ key, name, full = name }) => ({ key, name, full })),
  ],
} as const

addEnTables({ RELIC_CRAFT })
