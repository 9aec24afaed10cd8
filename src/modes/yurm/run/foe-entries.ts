// How the foes of a wave are written down: an id, a colon and the level.
import { ENEMIES } from '../../../core/content/foes.ts'
import { grow } from '../../../core/growth.ts'
import { TUNING } from '../../../core/tuning.ts'
import { TUN } from '../tables/tuning.ts'

/** The piggy bank that waits at the very last reward. */
export const PIGGY = 'dazazar_big'

export const foeEntry = (id: string): string => `${id}:${TUN.lvl}`
export const foeId = (entry: string): string => entry.split(':')[0]

/** The health that a foe's row alone gives it at the level of the run. */
export const formulaHp = (id: string, mul: number): number => Math.round(TUNING.enemyHp * ENEMIES[id].hp * grow(TUN.lvl) * mul)
