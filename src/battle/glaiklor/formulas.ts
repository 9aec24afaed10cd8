// The numbers of the Glaiklor Path that depend on nothing but their arguments.
import { breakBase } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import type { BattleUnit } from '../unit.ts'

export const PINK = '#ff9ae0'

/** What humour multiplies damage by: from 1, ever more slowly, towards 6. */
export function punchMul(n: number): number {
  const points = Math.max(0, n)
  return 1 + (TUNING.punchK * points) / (points + TUNING.punchHalf)
}

/** The damage of the Path at a level, before everything that multiplies it. */
export const glaiklorBase = (lvl: number): number => TUNING.glaiklorK * breakBase(lvl)

export const isGlaiklor = ({ side, summon, path }: BattleUnit): boolean => side === 'ally' && !summon && path === 'glaiklor'
