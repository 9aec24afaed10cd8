// What a training domain can pay, as the icons that announce it.
import type { CalyxDef } from '../../core/content/calyx.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { TRACE_FOE_OF_FAMILY, TRACE_PATH_LINES } from '../../core/content/traces.ts'

const ITEMS_OF: Readonly<Record<CalyxDef['reward'], readonly string[]>> = {
  exp: ['exp2'],
  aether: ['aether2'],
  credits: ['credits'],
  relic: ['relic:body'],
  echo: ['relic:head'],
  path: [],
}

/** Item ids; a piece of a relic set stands for each set of the domain. */
export function calyxDrops({ reward, sets, path, mat, pool = [] }: CalyxDef): string[] {
  if (reward === 'path') {
    const line = Object.keys(TRACE_PATH_LINES).find((one) => TRACE_PATH_LINES[one][0] === path)
    return line ? [1, 2, 3].map((tier) => line + tier) : []
  }
  const own = reward === 'relic' && sets ? sets.map(() => 'relic:head') : ITEMS_OF[reward]
  if (reward === 'relic' || reward === 'echo') return mat ? [mat, ...own] : [...own]
  const line = pool.flatMap((foe) => TRACE_FOE_OF_FAMILY[ENEMIES[foe]?.fam] ?? [])[0]
  return line ? [...own, `${line}1`, `${line}2`] : [...own]
}
