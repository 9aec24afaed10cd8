// Which relic suits whom.
import type { ElementId, PathId } from '../../core/elements.ts'
import type { Relic } from '../goods.ts'

type Weights = Readonly<Record<string, number>>

const USUAL: Weights = {
  atkP: 3,
  critR: 4,
  critD: 2.5,
  spd: 1.2,
  atkF: 0.05,
  hpP: 1,
  defP: 1,
  hpF: 0.02,
  defF: 0.03,
  breakE: 1.5,
  ehr: 1.2,
  res: 0.5,
  healP: 1,
  err: 2,
}

/** What some Paths care about more, or less; `elem` is the hero's own element. */
const BY_PATH: Partial<Record<PathId, Weights>> = {
  glaiqua: { defP: 3.5, defF: 0.08, atkP: 1, elem: 0.6 },
  gadrates: { hpP: 3.5, healP: 3, atkP: 0.8, elem: 0.6, err: 3 },
  bive: { err: 3.5 },
  glaiklor: { spd: 2, ehr: 1.5 },
}

/** Amounts; all other stats are shares. */
const FLAT = /^spd$|F$/

/** Gives the score of any relic for a hero. */
export function relicScore({ path, elem }: { path: PathId; elem: ElementId }): (relic: Relic) => number {
  const { elem: own, ...weights } = { ...USUAL, elem: 3.2, ...BY_PATH[path] }
  const all: Record<string, number> = { ...weights, [`${elem}P`]: own }
  const worth = (stat: string, value: number, unknown: number) => (all[stat] ?? unknown) * value * (FLAT.test(stat) ? 1 : 30)
  return ({ main, mv, subs }) => subs.reduce((sum, [stat, value]) => sum + 0.4 * worth(stat, value, 0.3), worth(main, mv, 0.5))
}
