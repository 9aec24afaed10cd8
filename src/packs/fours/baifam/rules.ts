// Baifam: Survival lends an ally health, and her stove keeps healing after she has left.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { dropHp } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { grow } from '../../../core/growth.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { byLevel, holds, strip } from '../../tools.ts'
import { fours } from '../tools.ts'
import { LENT, SURVIVAL } from './row.ts'

/**
 * Round shares are of the giver's max HP, and the flat amounts are multiplied by grow(level) where
 * they are used. survivalHp is also a divisor in survivalUp below, so it must never be 0.
 */
const numbers = tuning({
  survivalHp: 0.08,
  survivalFlat: 40,
  survivalAggro: 5,
  baifamHot: 0.038,
  baifamHotFlat: 10,
  baifamHotSurv: 0.048,
  baifamHotTurns: 2,
})

const WARMTH = 'Тепло примуса'

/** Raises an ally's max health for 2 turns. What an earlier Survival gave is taken back first. */
export function survival(battle: Battle, giver: BattleUnit, u: BattleUnit): void {
  // A dead unit leaves here, so it gets no buff and 'survived' is not told.
  if (!alive(u)) return
  // This has to run before strip, because it finds the old gift by name among the unit's buffs.
  // Without it, a second Survival would add its health on top of the first.
  for (const buff of u.buffs) if (buff.name === SURVIVAL) dropHp(battle, u, buff)
  strip(u, SURVIVAL)
  const { k = 1, hp = 0 } = battle.ask('survivalUp', giver) ?? {}
  // With 5000 max HP, k 1.25 and hp 0 the share is 0.08 × 1.25 = 0.1, which gives 500 plus the
  // grown flat part. The sum is rounded once. It is worked out after the old gift is gone, so a
  // giver who picks herself does not count her own earlier Survival.
  const hpAdd = Math.round(giver.maxHp * (TUNING.survivalHp * k + hp) + TUNING.survivalFlat * grow(giver.lvl))
  // Both numbers rise by the same amount, so the missing health stays as it was: 600 of 1000 with
  // 400 lent becomes 1000 of 1400.
  u.maxHp += hpAdd
  u.hp += hpAdd
  // The buff carries the rounded amount itself, so what was lent stays known even if the giver's
  // max HP changes later.
  battle.addBuff(u, { s: 'survival', v: 0, turns: 2, name: SURVIVAL, hpAdd, src: giver })
  // The aggro buff has a name of its own, which the exact name test in the loop above passes over.
  if (u.path === 'shyhax' || u.path === 'glaiqua') {
    battle.addBuff(u, { s: 'aggro', v: TUNING.survivalAggro, turns: 2, name: `${SURVIVAL}: агро` }, true)
  }
  battle.push({ t: 'heal', u, v: hpAdd, hp: u.hp })
  // Told last, so that whoever answers finds the new max HP and the buff already in place.
  battle.tell('survived', giver, u)
}

/**
 * Fixes the size of each later heal at the moment of giving and stores it as `hot`; no health is
 * restored here. Survival gained or lost afterwards does not change the amount, so an ability that
 * gives both must give Survival first.
 */
export function baifamHot(battle: Battle, giver: BattleUnit, u: BattleUnit): void {
  // The share is 0.038 alone and 0.086 with Survival. For a giver with 5000 max HP and a talent
  // factor of 1 that is 190 or 430 before the flat part.
  const share = TUNING.baifamHot + (holds(u, SURVIVAL) ? TUNING.baifamHotSurv : 0)
  const hot = Math.round(giver.maxHp * share * battle.traceTalent(giver) + TUNING.baifamHotFlat * grow(giver.lvl))
  const turns = TUNING.baifamHotTurns + battle.sum('hotTurns', giver)
  battle.addBuff(u, { s: 'hotMark', v: 0, turns, name: WARMTH, hot, src: giver }, true)
}

fours({
  hurt(battle, u) {
    // Gives false when the unit has no Survival, so Baifam is looked up only for those who hold
    // it.
    const baifam = holds(u, SURVIVAL) && battle.ally('baifam')
    if (baifam && battle.hasBonus(baifam, 'a2')) battle.gainEnergy(baifam, 2)
  },

  // Spends one charge for each debuff warded. A charge that outlives Survival stays in the flags
  // but wards nothing until a 'survival' buff is on the unit again.
  wards(_battle, { flags, buffs }) {
    if (!flags.debuffBlock || !buffs.some(({ s }) => s === 'survival')) return false
    flags.debuffBlock--
    return true
  },
})

kit('baifam', {
  auto(battle, u, hurt) {
    // Healing comes first and needs just one point. The test is strict: 500 of 1000 is not yet low
    // enough.
    if (battle.sp >= 1 && hurt.hp < hurt.maxHp / 2) return { skill: true, target: hurt }
    const bare = battle.livingAllies.filter((ally) => ally !== u && !holds(ally, SURVIVAL))
    // Glaiqua is preferred at any health. Shyhax is taken only above 70%, so 701 of 1000 passes
    // and 700 does not. Allies who already hold Survival, and Baifam herself, were filtered out
    // above.
    const target =
      bare.find(({ path }) => path === 'glaiqua') ?? bare.find(({ path, hp, maxHp }) => path === 'shyhax' && hp > maxHp * 0.7)
    // With nobody badly hurt, the skill waits for 4 points and for someone to lend to.
    return { skill: battle.sp >= 4 && !!target, target }
  },

  // Divides by the very number that survival() multiplies by, so the share that comes out is the
  // one in LENT. If the level gives 0.1, k is 1.25 and 0.08 × 1.25 is 0.1 again.
  survivalUp: (_battle, u) => ({ k: byLevel(u, 'skill', LENT) / TUNING.survivalHp }),
  ccRes: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.35 : 0),
  hotTurns: (battle, u) => (battle.hasBonus(u, 'a6') ? 1 : 0),
  // Exactly half health counts here, unlike in `auto`.
  healBonus: (battle, u, ally, hp) => (battle.eidOn(u, 1) && hp <= ally.maxHp / 2 ? 0.2 : 0),

  survived(battle, u, ally) {
    // Set to 1 rather than added to, so repeated Survivals do not pile up charges.
    if (battle.eidOn(u, 2)) ally.flags.debuffBlock = 1
    // Turns 3% of Baifam's max HP into a share of the ally's base attack: 5000 HP gives 150, which
    // for a base of 600 is 0.25. The `|| 1` keeps a base of 0 from dividing by zero.
    if (battle.eidOn(u, 4)) battle.addBuff(ally, gift(u, 4, 'atkP', round3((0.03 * u.maxHp) / (ally.base.atk || 1)), 1), true)
    if (battle.eidOn(u, 6)) battle.addBuff(ally, gift(u, 6, 'res', 0.3, 2), true)
  },
})

effects({
  survival(battle, _f, src, { targets: { ally } }) {
    if (ally) survival(battle, src, ally)
  },

  // Here `v` holds a member's id instead of an amount; if no such ally is found, nothing happens.
  survivalTo(battle, { v }, src) {
    const ally = battle.ally(String(v))
    if (ally) survival(battle, src, ally)
  },

  // Without `all` and without a chosen ally, the warmth goes to the one who acts.
  baifamHot(battle, { all }, src, { actor, targets }) {
    for (const u of all ? battle.livingAllies : [targets.ally ?? actor]) baifamHot(battle, src, u)
  },
})

techniques({
  baifamTech(battle, src) {
    for (const u of battle.livingAllies) baifamHot(battle, src, u)
  },
})

type Numbers = typeof numbers
/**
 * Merges the names of the numbers above into Tuning, so a number added to the table gets its type
 * on TUNING by itself.
 */
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Survival for the chosen ally, for the member `v`; her healing over time for the chosen ally, or for `all`. */
    survival: true
    survivalTo: true
    baifamHot: true
  }
  interface AbilityEffect {
    all?: boolean
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Debuffs that the unit still wards off. */
    debuffBlock?: number
  }
}
declare module '../../../battle/moments.ts' {
  // These signatures leave out the battle and the unit, which the handlers in the kit take as
  // their first two arguments.
  interface OwnMoments {
    /** What the share of Survival is multiplied by, and what is added to it; `ally` has got it. */
    survivalUp(): { k?: number; hp?: number }
    survived(ally: BattleUnit): void
    /** Turns more of her healing over time. */
    hotTurns(): number
  }
}
