// The colours that the mode's screens share.
import { isRunPath, PATHS } from '../tables.ts'
import type { Rarity, RunPathId } from '../types.ts'

export const SIM = { cyan: '#50e0ff', violet: '#c890ff', ink: '#0c0620', line: 'rgba(200, 144, 255, 0.55)' } as const

/** Of a blessing by its rarity: the accent, and the tint of its card. */
export const RAR_COL: Readonly<Record<Rarity, string>> = { 1: '#c8d0e0', 2: '#6aa8ff', 3: '#ffc850' }
export const RAR_DK: Readonly<Record<Rarity, string>> = { 1: '#2a3044', 2: '#13285a', 3: '#4a3008' }

/** What can't be paid, and a curse. */
export const SHORT = '#a06070'
export const BAD_CURIO = '#ffb0b0'

export const PATH_SLOTS = Object.keys(PATHS) as RunPathId[]

export const pathCol = (id: string): string => (isRunPath(id) ? PATHS[id].col : '#c8d0e0')

export const stars = (n: number): string => '★'.repeat(n)
