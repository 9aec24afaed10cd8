// Who dealt the damage of a build.
import type { Game } from '../../../../world/game.ts'
import { kitPartOf } from '../../arena/holdings.ts'
import { heroName } from '../kit/names.ts'

export interface ShareRow {
  name: string
  v: number
  /** Of all damage. */
  pct: number
}

const SOURCES: Readonly<Record<string, string>> = { hero: 'Атака', eq: 'Снаряжение', spare: 'Запасные таланты' }

/** Largest first. What comes from one source stands together. */
export function hdShare(byFrom: Readonly<Record<string, number>>, game?: Game): ShareRow[] {
  const sums = new Map<string, number>()
  for (const [key, v] of Object.entries(byFrom)) {
    const source = kitPartOf(key)
    const name = SOURCES[source] ?? heroName(source, game)
    sums.set(name, (sums.get(name) ?? 0) + v)
  }
  const total = [...sums.values()].reduce((sum, v) => sum + v, 0) || 1
  return [...sums].map(([name, v]) => ({ name, v, pct: Math.round((100 * v) / total) })).sort((a, b) => b.v - a.v)
}
