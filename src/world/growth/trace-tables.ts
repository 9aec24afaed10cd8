// The gates, titles and prices of traces.
import type { StatKey } from '../../core/content/stats.ts'
import { addEnTables } from '../../core/english/tables.ts'
import { ascPhase } from '../../core/growth.ts'
import type { TracedAbility } from '../../core/trace-levels.ts'
import type { Tiered } from './material-lines.ts'

export const ABILITY_IDS: readonly TracedAbility[] = ['basic', 'skill', 'ult', 'talent']

export const TRACE_ABILITIES: Readonly<Record<TracedAbility, string>> = {
  basic: 'Атака',
  skill: 'Навык',
  ult: 'Абсолютная техника',
  talent: 'Талант',
}

export const TRACE_STAT_TITLE: Readonly<Partial<Record<StatKey, string>>> = {
  hpP: 'Усиление здоровья',
  atkP: 'Усиление атаки',
  defP: 'Усиление защиты',
  spd: 'Усиление скорости',
  critR: 'Усиление шанса крита',
  critD: 'Усиление крит. урона',
  breakE: 'Усиление пробития',
  ehr: 'Усиление шанса эффекта',
  res: 'Усиление сопротивления',
  physP: 'Усиление физического урона',
  fireP: 'Усиление огненного урона',
  iceP: 'Усиление ледяного урона',
  elecP: 'Усиление электрического урона',
  windP: 'Усиление ветряного урона',
  quantP: 'Усиление квантового урона',
  imagP: 'Усиление мнимого урона',
}

addEnTables({ TRACE_ABILITIES, TRACE_STAT_TITLE })

/** The gate that each ascension phase opens. */
export const TRACE_PHASE_LVL: readonly number[] = [1, 20, 30, 40, 50, 60, 70]

export const tracePhase = ascPhase

export const BONUS_GATES = { a2: 30, a4: 50, a6: 70 }

/** The highest level of an ability in each phase. */
const BASIC_CAPS = [1, 1, 2, 3, 4, 5, 6]
const SKILL_CAPS = [1, 2, 3, 4, 6, 8, 10]

const capsOf = (ability: string): number[] => (ability === 'basic' ? BASIC_CAPS : SKILL_CAPS)

export const traceAbilityCap = (ability: string, level: number): number => capsOf(ability)[tracePhase(level)]

/** The gate of an ability's level. */
export const abilityGate = (ability: string, level: number): number =>
  TRACE_PHASE_LVL[capsOf(ability).findIndex((cap) => cap >= level)]

export interface TraceCostRow {
  /** Before `trCredit`. */
  cr: number
  foe?: Tiered
  path?: Tiered
  echo?: number
  tracks?: number
}

/** By cost class. `g` and a level for skill, ultimate and talent. */
export const TRACE_COSTS: Readonly<Record<4 | 5, Readonly<Record<string, TraceCostRow | undefined>>>> = {
  4: {
    g2: { cr: 1600, foe: [1, 2] },
    g3: { cr: 3600, foe: [1, 3], path: [1, 2] },
    g4: { cr: 7200, foe: [2, 2], path: [2, 2] },
    g5: { cr: 14000, foe: [2, 3], path: [2, 3] },
    g6: { cr: 22000, foe: [2, 4], path: [2, 5] },
    g7: { cr: 38000, foe: [3, 2], path: [3, 2] },
    g8: { cr: 60000, foe: [3, 3], path: [3, 3], echo: 1 },
    g9: { cr: 96000, path: [3, 5], echo: 1 },
    g10: { cr: 160000, path: [3, 8], echo: 1, tracks: 1 },
    a2: { cr: 4800, path: [1, 3], echo: 1 },
    a4: { cr: 20000, path: [2, 4], echo: 1 },
    a6: { cr: 100000, path: [3, 5], echo: 1, tracks: 1 },
    top: { cr: 80000, foe: [3, 4], path: [3, 4] },
  },
  5: {
    g2: { cr: 2000, foe: [1, 2] },
    g3: { cr: 4500, foe: [1, 4], path: [1, 3] },
    g4: { cr: 9000, foe: [2, 2], path: [2, 3] },
    g5: { cr: 17500, foe: [2, 4], path: [2, 4] },
    g6: { cr: 27500, foe: [2, 5], path: [2, 6] },
    g7: { cr: 47500, foe: [3, 2], path: [3, 3] },
    g8: { cr: 75000, foe: [3, 4], path: [3, 4], echo: 1 },
    g9: { cr: 120000, path: [3, 6], echo: 2 },
    g10: { cr: 200000, path: [3, 10], echo: 2, tracks: 1 },
    a2: { cr: 6000, path: [1, 4], echo: 1 },
    a4: { cr: 25000, path: [2, 5], echo: 1 },
    a6: { cr: 125000, path: [3, 6], echo: 2, tracks: 1 },
    top: { cr: 100000, foe: [3, 5], path: [3, 5] },
  },
}

/** The row of each level of the basic attack, and of the stat nodes behind each gate. */
export const BASIC_ROWS: Readonly<Record<number, string>> = { 2: 'g3', 3: 'g4', 4: 'g5', 5: 'g7', 6: 'top' }
export const STAT_ROWS: Readonly<Record<number, string>> = {
  1: 'g2',
  30: 'g3',
  40: 'g4',
  50: 'g5',
  60: 'g7',
  70: 'top',
  75: 'top',
  80: 'top',
}

/** Tears that stand in for one Path material of each tier. */
export const TEARS_RATE = { 1: 1, 2: 3, 3: 9 }

/** @public */
export const TRACE_ECHOES: readonly string[] = ['echo_doom', 'echo_lament', 'echo_vrotrikai', 'echo_borehole']

/** Rewards of echo domains in an hour. */
export const TRACE_ECHO_LIMIT = 3

/** The echo material that the first win of an encounter pays, and how much of it. */
export const TRACE_FIRST_CLEAR: Record<string, string> = {
  doomsday: 'echo_doom',
  trirasom2: 'echo_lament',
  sec_boss: 'echo_borehole',
}
export const FIRST_CLEAR_COUNT = 2
