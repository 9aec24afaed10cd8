// What is known of a node's foes before they are drawn, and how they are written down: an id, a colon and the level.
import { ENEMIES } from '../../../core/content/foes.ts'
import { grow } from '../../../core/growth.ts'
import { TUNING } from '../../../core/tuning.ts'
import { COMBAT, TUN } from '../tables/tuning.ts'
import type { YurmRun } from '../types.ts'

/** The piggy bank that waits at the very last reward. */
export const PIGGY = 'dazazar_big'

export const foeEntry = (id: string): string => `${id}:${TUN.lvl}`
export const foeId = (entry: string): string => entry.split(':')[0]

/** The health that a foe's row alone gives it at the level of the run. */
export const formulaHp = (id: string, mul: number): number => Math.round(TUNING.enemyHp * ENEMIES[id].hp * grow(TUN.lvl) * mul)

/** Whether a boss or an elite is among the foes of a node. A plane's first fights go without. */
export function yurmBigFoe({ plane, nodes, node }: YurmRun, kind = nodes[node]): boolean {
  const before = nodes.slice(0, node).filter((other) => other === 'fight' || other === 'enc').length
  return COMBAT.has(kind) && (kind !== 'fight' || before >= (plane ? 1 : 2))
}
