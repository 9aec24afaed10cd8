// How the training range counts cycles: as the memory challenge does.
import { TUN as MEMORY } from '../vusk/tuning.ts'

/** Action values as close as this are equal. */
const NEAR = 1e-9

/** The cycle that the clock of a battle has come to. */
export function cycleOf(clock: number): number {
  const later = clock + NEAR - MEMORY.firstCycle
  return later < 0 ? 1 : 2 + Math.floor(later / MEMORY.cycle)
}
