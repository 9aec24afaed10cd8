// How units grow during a run, beyond their stars.
import { allIn, number, strict, whole } from '../../../world/saves/checks.ts'
import type { YurmUnit } from '../types.ts'
import { savedFields } from './stored.ts'

/** Shares by which a unit has grown. */
export interface YurmGrowth {
  pow: number
  spd: number
  hp: number
}

/** What older runs have counted together. Whatever lets the unit grow next goes on with it. */
const SHARED = 'shared'

const growth = strict({ pow: number, spd: number, hp: number })
savedFields('unit', {
  grow(value) {
    const shared = growth(value)
    return shared ? { [SHARED]: shared } : allIn(growth)(value)
  },
  evo: whole,
})

/** A unit grows by a step, until this source has given it `most` power. */
export function grow(
  u: YurmUnit,
  source: string,
  { pow, spd = 0, hp = 0 }: Partial<YurmGrowth> & { pow: number },
  most: number,
): void {
  const from = u.grow?.[source] ? source : SHARED
  const { [from]: own = { pow: 0, spd: 0, hp: 0 }, ...others } = u.grow ?? {}
  const grown = own.pow + 1e-9 < most ? { pow: own.pow + pow, spd: own.spd + spd, hp: own.hp + hp } : own
  u.grow = { ...others, [source]: grown }
}

/** Of units that become one, the best of whatever each has grown by stays. */
export function keepGrowth(kept: YurmUnit, units: readonly YurmUnit[]): void {
  const grown = units.flatMap((u) => Object.entries(u.grow ?? {})).sort(([, a], [, b]) => a.pow - b.pow)
  if (grown.length) kept.grow = Object.fromEntries(grown)
  for (const count of ['evo', 'hammer'] as const) {
    const most = Math.max(...units.map((u) => u[count] ?? 0))
    if (most) kept[count] = most
  }
}

declare module '../types.ts' {
  interface YurmUnit {
    /** By what has let it grow. */
    grow?: Record<string, YurmGrowth>
    /** Steps of evolution. */
    evo?: number
  }
}
