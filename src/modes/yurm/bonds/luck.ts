// How lucky the blows of a unit are.
import type { Battle } from '../../../battle/battle.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { member } from '../battle/units.ts'
import { BONDS } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import { yurmOwn, yurmTier } from './tiers.ts'

export interface Luck {
  /** Chance that a crit is a lucky hit, and its further damage. */
  ch: number
  dmg: number
}

/**
 * Chance and damage are summed side by side and the cap comes last, so a chance beyond 1 from any
 * mix of sources is still turned into damage. Outside a yurm fight both are 0, without even the
 * base TUN.luckyDmg.
 */
export function yurmLucky(battle: Battle, w: BattleUnit): Luck {
  const { yurm, yurmInfo: info } = battle
  if (!yurm || !info) return { ch: 0, dmg: 0 }
  // Kept apart because the same share goes into both the chance and the damage.
  const crowd = yurmOwn(battle, w, 'aoe', BONDS.aoe.lucky)
  let ch = crowd + yurmOwn(battle, w, 'pugrigre', BONDS.pugrigre.lucky) + yurmOwn(battle, w, 'glaiklor', BONDS.glaiklor.lucky)
  let dmg = TUN.luckyDmg + crowd
  ch += (yurm.gifts?.lucky ?? 0) * (member(w, 'travelers') ? 2 : 1)
  // yurmTier gives −1 when quantum isn't in force, which makes the factor 0; tier 0 counts once
  // and tier 2 three times.
  if (yurm.nemok) dmg += BONDS.quantum.nemok * (yurmTier(battle, 'quantum') + 1)
  if (info.dayT > 0) ch += info.dayLucky
  if (info.prizeT > 0 && member(w, 'glaiklor')) {
    ch += BONDS.glaiklor.prizeLucky
    dmg += BONDS.glaiklor.prizeDmg
  }
  ch += battle.sum('lucky', w)
  dmg += battle.sum('luckyDmg', w)
  // A chance of 1.25 comes back as 1, and the spare 0.25 × TUN.luckyOver is added to the damage.
  return ch > 1 ? { ch: 1, dmg: dmg + (ch - 1) * TUN.luckyOver } : { ch, dmg }
}
