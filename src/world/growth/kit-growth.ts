// What a kit grows with and into: its cost class, its materials and its stat nodes.
import { CHARS, type CharDef } from '../../core/content/heroes.ts'
import type { StatKey } from '../../core/content/stats.ts'
import { type FoeLine, TRACES } from '../../core/content/traces.ts'
import { pathLine } from './material-lines.ts'

export type StatNode = readonly [stat: StatKey, value: number, gate: number, before?: string]

export interface KitGrowth {
  cost: 4 | 5
  mats: readonly [pathLine: string, foeLine: string, echo: string]
  /** The nodes `s1`, `s2` and so on. */
  stats: readonly StatNode[]
}

const ECHO_OF_LINE: Readonly<Record<FoeLine, string>> = {
  legion: 'echo_doom',
  core: 'echo_doom',
  ancient: 'echo_lament',
  silver: 'echo_lament',
  scion: 'echo_vrotrikai',
  artifex: 'echo_borehole',
}

/** The worth of a small node. */
const SMALL: Partial<Record<StatKey, number>> = {
  atkP: 0.04,
  hpP: 0.04,
  defP: 0.05,
  critR: 0.02,
  critD: 0.05,
  spd: 2,
  breakE: 0.06,
  ehr: 0.04,
  res: 0.04,
}
const SMALL_ELEMENT = 0.03

const SHAPE: readonly (readonly [rank: number, size: number, gate: number, before?: string])[] = [
  [0, 1, 1],
  [1, 1, 30, 'a2'],
  [0, 1, 40, 's2'],
  [2, 1, 40, 's2'],
  [0, 1.5, 50, 'a4'],
  [1, 1.5, 60, 's5'],
  [0, 1.5, 60, 's5'],
  [2, 1.5, 70, 'a6'],
  [1, 2, 75, 'a6'],
  [0, 2, 80],
]

function statNodes(kit: string, { elem }: CharDef): StatNode[] {
  const stats = TRACES[kit].growth.stats.map((chosen): [StatKey, number] => {
    const [key, worth] = typeof chosen === 'string' ? [chosen] : chosen
    const stat = key === 'own' ? (`${elem}P` as const) : key
    return [stat, worth ?? SMALL[stat] ?? SMALL_ELEMENT]
  })
  return SHAPE.map(([rank, size, gate, before]) => {
    const [stat, small] = stats[rank]
    return [stat, Math.round(small * size * 1000) / 1000, gate, before]
  })
}

export function kitGrowth(kit: string): KitGrowth {
  const hero = CHARS[kit]
  const { foes, echo = ECHO_OF_LINE[foes] } = TRACES[kit].growth
  return {
    cost: hero.rarity,
    mats: [pathLine(hero.path), foes, echo],
    stats: statNodes(kit, hero),
  }
}
