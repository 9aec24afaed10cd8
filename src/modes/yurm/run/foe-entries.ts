// How the foes of a wave are written down: an id, a colon and the level.
import { TUN } from '../tables/tuning.ts'

/** The piggy bank that waits at the very last reward. */
export const PIGGY = 'dazazar_big'

export const foeEntry = (id: string): string => `${id}:${TUN.lvl}`
export const foeId = (entry: string): string => entry.split(':')[0]
