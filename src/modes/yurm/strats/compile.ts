/*
 * Carries the effect of the strategy cards into a single fight, from two sides. dressUp changes
 * the run's own units and items for a while and returns the function that puts them back, which
 * the caller must run once the fight no longer needs them. compileStrats leaves the units alone
 * and writes into the battle spec instead.
 */
import { ITEMS } from '../items/table.ts'
import { pick } from '../random.ts'
import { raise } from '../run/raise.ts'
import { yurmDeployed } from '../run/roster.ts'
import { yurmOwned } from '../special/state.ts'
import { bondOf } from '../tables/bonds.ts'
import { UNITS } from '../tables/units.ts'
import type { YurmBattleSpec, YurmRun } from '../types.ts'
import { yurmStratOn } from './offers.ts'

const HOPE_HP = 0.15
const STARRY = 3
const DECORATED = 3

/** Changes units and items for one fight. Returns what undoes it. */
export function dressUp(run: YurmRun): () => void {
  const team = yurmDeployed(run)
  const undo: (() => void)[] = []
  const cheap = team.filter(({ id }) => UNITS[id].cost === 1)
  // The list is checked first, so pick never draws from an empty one.
  if (cheap.length && yurmStratOn(run, 'starMove')) {
    const u = pick(run, cheap)
    const { star } = u
    u.star = STARRY
    undo.push(() => {
      u.star = star
    })
  }
  for (const { items = [] } of yurmStratOn(run, 'distinction') ? team : []) {
    // Both a short list and a failed search end in a falsy value, so a unit has at most one item
    // improved, and only if it wears three.
    const plain = items.length >= DECORATED && items.find(({ id, sp }) => !sp && ITEMS[id].kind === 'adv')
    if (!plain) continue
    plain.sp = true
    undo.push(() => {
      plain.sp = false
    })
  }
  return () => {
    for (const step of undo) step()
  }
}

export function compileStrats(run: YurmRun, spec: YurmBattleSpec): void {
  const on = (id: string): boolean => yurmStratOn(run, id)
  // Without the card, or with the first place of the field empty, hope stays null and nobody is
  // raised.
  const hope = on('hope') ? (run.board.on[0]?.uid ?? null) : null
  if (hope !== null) raise(spec, hope, 0, HOPE_HP)
  spec.strat = {
    ids: (run.strats ?? []).map(({ id }) => id),
    bondN: Object.keys(spec.tiers).filter((key) => bondOf(key)?.kind !== 'special').length,
    roleTop: on('roleModel') ? (run.stratSt?.roleModel?.top ?? null) : null,
    hope,
  }
  if (on('kaiskynShow') && 'scholars' in spec.tiers) {
    spec.cats += yurmOwned(run, 'kaiskyn').filter(({ star }) => star >= STARRY).length
  }
}
