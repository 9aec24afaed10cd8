// The units beside the field.
import type { Battle } from '../../../battle/battle.ts'
import { kitOffSpd } from '../kits/spec.ts'
import { offUnit } from './units.ts'

/** The units beside the field take their places. */
export function yurmOffUnits(battle: Battle): void {
  const { yurm, yurmInfo: info } = battle
  if (!yurm || !info) return
  yurm.off.forEach((spec, i) => {
    const about = yurm.units[spec.uid]
    const pace = about.wrong ? 1 : kitOffSpd(about.id, 'off', about.star - 1)
    info.off.push(offUnit(spec, about, i, pace))
  })
  battle.summons.push(...info.off)
  info.units.push(...info.off)
}
