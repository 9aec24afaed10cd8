// The coins of a run, and how far its level can rise.
import { TUN } from '../tables/tuning.ts'
import type { YurmRun } from '../types.ts'

/** Pays for units, refreshes or experience. */
export function spend(run: YurmRun, gold: number): void {
  run.gold -= gold
  run.spent += gold
}

/** Takes in whatever is no sale. */
export function earn(run: YurmRun, gold: number): void {
  run.gold += gold
  run.earned += gold
}

/** The highest level of the run. */
export const lvlMax = ({ lvlCap = TUN.maxLevel }: Pick<YurmRun, 'lvlCap'>): number => Math.min(TUN.maxLevel, lvlCap)

/** For some nodes nothing can be bought. */
export const shopClosed = ({ step, noBuy = 0 }: YurmRun): boolean => step < noBuy
