// A fight of the auto-chess within the shared battle: how it begins, its countdown, and who hears of what happens.
import type { Battle } from '../../../battle/battle.ts'
import { battleFields, unitFields } from '../../../battle/fields.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmEnergyUlt, yurmOneMore } from '../bonds/acts.ts'
import { yurmMember } from '../bonds/charge.ts'
import { yurmItemsAfter } from '../items/worn.ts'
import { formulaHp } from '../run/foe-entries.ts'
import type { YurmFightUnit } from '../types.ts'
import { newInfo, type YurmBattleInfo } from './info.ts'
import { joinFight } from './join.ts'
import { yurmOffUnits } from './off-units.ts'
import { wayOf } from './units.ts'
import { yurmCheck, yurmFoes } from './waves.ts'

battleFields(() => ({ yurmInfo: null }))
unitFields({ yurmU: null })

/** The bonds answer the extra actions and ultimates since the last time. */
export function yurmQueue(battle: Battle): void {
  const info = battle.yurmInfo
  if (!info || battle.over) return
  const { oneMoreQ, ultQ } = info
  info.oneMoreQ = []
  info.ultQ = []
  for (const u of oneMoreQ) yurmOneMore(battle, u)
  for (const u of ultQ) yurmEnergyUlt(battle, u)
}

joinFight({
  start(battle) {
    const { allies, enemies, opts } = battle
    const yurm = battle.yurm!
    const info = newInfo()
    battle.yurmInfo = info
    info.left = yurm.countdown
    const plain = enemies.find((_, slot) => slot !== yurm.big)
    if (plain) info.hpK = plain.maxHp / formulaHp(plain.id, yurm.foeHp)
    yurmFoes(battle, enemies, 0)
    for (const foe of enemies) foe.av = wayOf(foe)
    opts.party.forEach((spec, i) => {
      const about = spec.yurm === undefined ? undefined : yurm.units[spec.yurm]
      if (!about) return
      allies[i].yurmU = about
      info.units.push(allies[i])
    })
    yurmOffUnits(battle)
  },

  tick(battle) {
    yurmCheck(battle)
  },

  acted(battle, u, kind) {
    const info = battle.yurmInfo!
    const { sp } = battle
    yurmMember(battle, u)
    // What a lot or an item gives back was spent all the same.
    if (info.spItem !== null) info.spItem += battle.sp - sp
    yurmItemsAfter(battle, u, kind === 'ult')
    if (info.spBefore !== null) info.spBefore += battle.sp - sp
  },

  beaten(battle, _src, foe) {
    battle.yurmKills.push(foe.id)
  },
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** In a fight of the auto-chess, from its start on. */
    yurmInfo: YurmBattleInfo | null
  }
  interface UnitFields {
    /** What the board knows of an ally. */
    yurmU: YurmFightUnit | null
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** A turning point of the fight. */
    yurmPhase: { k: string }
    /** `u` was saved from death, and what that took off the countdown. */
    yurmNear: { u: BattleUnit; cost: number }
  }
}
