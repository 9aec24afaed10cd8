// What a blow and a healing are worth in an auto-chess fight, and the books that are kept of them.
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmLucky } from '../bonds/luck.ts'
import { yurmTier } from '../bonds/tiers.ts'
import { BONDS } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import { joinFight } from './join.ts'
import { member, ownerOf } from './units.ts'

/** The ore that lost health can bring; the fall brings its own. */
const MOST_ORES = 9

battleFields(() => ({ yurmLuck: 0 }))

/** The power of a unit of the board, as a factor. */
export function yurmPow(battle: Battle, w: BattleUnit): number {
  const { yurmU } = w
  if (!yurmU) return 1
  let plus = battle.sum('power', w)
  const rupagar = yurmTier(battle, 'rupagar')
  if (rupagar >= 0 && member(w, 'rupagar')) plus += BONDS.rupagar.pow[rupagar]
  const express = yurmTier(battle, 'express')
  const trail = battle.yurmInfo?.trail
  if (express >= 0 && trail) plus += trail * BONDS.express.trail[express] * (express > 0 && member(w, 'express') ? 2 : 1)
  return (yurmU.pow / 100) * (1 + plus)
}

/** The big piggy bank drops ore for every tenth of its health. */
function dropOre(battle: Battle, u: BattleUnit, hp: number): void {
  const info = battle.yurmInfo!
  const lost = Math.floor((1 - Math.max(0, hp) / u.maxHp) * 10)
  while (info.bigStep < Math.min(MOST_ORES, lost)) {
    info.bigStep++
    info.bigOres++
    battle.push({ t: 'yurmOre', u })
  }
  if (hp <= 0) info.bigKill = true
}

joinFight({
  /** A preview calls for luck no more than for a crit. */
  critical(battle, src, tgt) {
    const w = tgt.side === 'enemy' ? ownerOf(src) : null
    if (!w) return
    const { ch, dmg } = yurmLucky(battle, w)
    if (ch > 0 && battle.rng() < ch) battle.yurmLuck = dmg
  },

  worth(battle, src, tgt, o) {
    const info = battle.yurmInfo!
    const w = tgt.side === 'enemy' ? ownerOf(src) : null
    if (!w) return 1
    let amp = 1
    const mabreska = yurmTier(battle, 'mabreska')
    if (mabreska >= 0 && member(w, 'mabreska')) amp += BONDS.mabreska.amp[mabreska]
    const heal = yurmTier(battle, 'heal')
    if (heal >= 0) amp += BONDS.heal.dmg[heal]
    return yurmPow(battle, w) * amp * battle.times('amp', w, tgt, o) * (info.finale ? TUN.finaleMul : 1) * (1 + battle.yurmLuck)
  },

  healing(battle, src) {
    const w = ownerOf(src)
    if (!w?.yurmU) return 1
    const heal = yurmTier(battle, 'heal')
    return (w.yurmU.healPow / 100) * (heal >= 0 && member(w, 'heal') ? 1 + BONDS.heal.healPow[heal] : 1)
  },

  /** The books of the fight. */
  dealt(battle, src, u, _o, event) {
    const info = battle.yurmInfo!
    const { v, hp, shield } = event
    if (u.side !== 'enemy') return
    if (battle.yurmLuck) event.lucky = true
    battle.yurmLuck = 0
    if (u === info.aura && shield <= 0 && src.side === 'ally') info.auraBreak ??= src
    if (u.yurmBig) dropOre(battle, u, hp)
    const w = ownerOf(src)
    const uid = w?.yurmU?.uid
    if (!w || uid === undefined) return
    info.dmg[uid] = (info.dmg[uid] ?? 0) + v
    if (member(w, 'mabreska')) info.engDmg += v
  },
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** What luck adds to the hit that is being dealt. */
    yurmLuck: number
  }
}
declare module '../../../battle/events.ts' {
  interface DmgMarks {
    /** The hit was a lucky one. */
    lucky?: boolean
  }
  interface BattleEvents {
    /** The big piggy bank has lost another tenth of its health. */
    yurmOre: { u: BattleUnit }
  }
}
