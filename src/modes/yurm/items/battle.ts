// What worn items do at the moments of a fight.

import { alive, defOf } from '../../../battle/stats.ts'
import { infoFields } from '../battle/info.ts'
import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'
import { ownerOf } from '../battle/units.ts'
import { fieldRule, rule, struckBy, wears, yurmItemsSupport, yurmItemsTurn, yurmShieldAll } from './worn.ts'

/** Action value for each charge of the sail. */
const SAIL_STEP = 10
const TOOTH = 'Зуб за зуб'

infoFields(() => ({ ultN: 0, spItem: null, tooth: false }))

joinFight({
  start(battle) {
    for (const u of battle.yurmInfo!.units) {
      const { dr = 0, brkEff = 0 } = u.yurmU?.it ?? {}
      if (dr > 0) lasting(u, 'Снаряжение: защита', 'dr', dr)
      if (brkEff > 0) lasting(u, 'Снаряжение: пробитие', 'breakEff', brkEff)
      if (wears(u, 'em_sp')) lasting(u, 'Эмблема: Очки навыков', 'defIgnore', 0.2)
      if (u.yurmOff && wears(u, 'catapult')) battle.advance(u, rule(u, 'catapult'))
      if (!u.yurmOff && wears(u, 'exo')) lasting(u, 'Адаптивный экзоскелет', 'aggro', 1)
      if (wears(u, 'tooth')) yurmShieldAll(battle, defOf(u) * rule(u, 'tooth'))
      if (wears(u, 'em_shield')) yurmShieldAll(battle, defOf(u))
      const grenade = rule(u, 'grenade')
      if (grenade) for (const foe of battle.living) lasting(foe, 'Ручная граната', 'dmgDealtDown', grenade, true, u)
      if (!u.yurmOff && wears(u, 'perpetual')) u.energy = u.maxEnergy
    }
  },

  turn(battle, u) {
    yurmItemsTurn(battle, u)
  },

  tick(battle, d) {
    for (const u of battle.yurmInfo!.units) {
      const wind = alive(u) && fieldRule(u, 'sail')
      if (!wind) continue
      let way = (u.flags.yurmSail ?? 0) + d
      for (; way >= SAIL_STEP; way -= SAIL_STEP) battle.gainEnergy(u, wind)
      u.flags.yurmSail = way
    }
  },

  beaten(_battle, src) {
    const killer = ownerOf(src)
    if (killer && wears(killer, 'bloodlust')) killer.flags.yurmBlood = (killer.flags.yurmBlood ?? 0) + 1
  },

  /** An attack out of turn goes on with the tally of the action before it. */
  action(_battle, u, kind) {
    if (kind !== 'follow') u.flags.yurmStruck = undefined
  },

  dealt(_battle, src, tgt, { isDot }) {
    const w = tgt.side === 'enemy' && !isDot && ownerOf(src)
    if (w) struckBy(w).add(tgt)
  },

  /** A foe's blow has reached an ally. */
  hitDone(battle, src, tgt, { isDot }) {
    const info = battle.yurmInfo!
    if (src.side !== 'enemy' || !tgt.yurmU || isDot || battle.over) return
    const raw = Math.min(src.hp - 1, rule(tgt, 'tooth', 'q') * defOf(tgt))
    if (raw > 0 && alive(src) && !info.tooth) {
      info.tooth = true
      battle.hit(tgt, src, 0, { raw, e: 'phys', kind: 'follow', label: TOOTH })
      info.tooth = false
    }
    if (!alive(tgt) || tgt.hp >= tgt.maxHp / 2 || tgt.flags.yurmPhotonT === battle.round) return
    const giver = info.units.find((u) => wears(u, 'photon') && (u.flags.yurmPhoton ?? 0) < rule(u, 'photon', 'q'))
    if (!giver) return
    giver.flags.yurmPhoton = (giver.flags.yurmPhoton ?? 0) + 1
    tgt.flags.yurmPhotonT = battle.round
    battle.giveShield(tgt, rule(giver, 'photon') * defOf(giver), 2)
  },

  healed(battle, src, u) {
    yurmItemsSupport(battle, ownerOf(src), u)
  },

  power(battle, w) {
    const { flags } = w
    const crowd = wears(w, 'em_aoe') ? 0.08 * battle.living.length : 0
    return rule(w, 'firestorm') * (flags.yurmFire ?? 0) + crowd + (flags.yurmInj ?? 0)
  },

  lucky: (_battle, w) => (w.yurmU?.it.lucky ?? 0) + rule(w, 'jokeEngine') * (w.flags.yurmJoke ?? 0),
  luckyDmg: (_battle, { yurmU }) => yurmU?.it.luckyDmg ?? 0,
})

declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** Ultimates so far, and the skill points after the last action. */
    ultN: number
    spItem: number | null
    /** Somebody is being paid back. */
    tooth: boolean
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    yurmStruck?: Set<BattleUnit>
    /** How often items have grown stronger: boots, firestorm, kills, jokes. */
    yurmAg?: number
    yurmFire?: number
    yurmBlood?: number
    yurmJoke?: number
    /** Skill points that have come back in this turn. */
    yurmKin?: number
    /** Matter was split in this turn. */
    yurmMatter?: boolean
    /** Action value on the way to the next charge. */
    yurmSail?: number
    /** Shields of light given, and the round in which one was received. */
    yurmPhoton?: number
    yurmPhotonT?: number
    /** Power from an injection; nobody gets a second one. */
    yurmInj?: number
  }
}
