// Battles that are measured in cycles: so much action value each, and more for the first.
export const CYCLES = { firstCycle: 150, cycle: 100 } as const

/** Action values as close as this are equal. */
const NEAR = 1e-9

/** The action value at which a cycle ends. */
export const cycleEnd = (cycle: number): number => CYCLES.firstCycle + CYCLES.cycle * (cycle - 1)

/** The cycle that a clock has come to. */
export function cycleOf(clock: number): number {
  const later = clock + NEAR - CYCLES.firstCycle
  return later < 0 ? 1 : 2 + Math.floor(later / CYCLES.cycle)
}
