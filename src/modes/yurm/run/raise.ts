// A compiled fight in which a unit is changed afterwards.
import type { YurmBattleSpec } from '../types.ts'

/** Raises the speed and the health of a unit by shares, wherever it enters the fight. Those beside the field have no health of their own. */
export function raise({ party, off }: YurmBattleSpec, uid: number, spd: number, hp = 0): void {
  const ally = party.find(({ yurm }) => yurm === uid)
  const stats = ally?.stats ?? off.find((unit) => unit.uid === uid)?.stats
  if (stats) stats.spd = Math.round(stats.spd * (1 + spd) * 10) / 10
  if (!ally || !hp) return
  ally.stats.hp = Math.round(ally.stats.hp * (1 + hp))
  ally.hp = ally.stats.hp
}
