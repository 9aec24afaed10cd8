// What worn items do in a fight.

import { debuffCount } from '../../../battle/abilities/statuses.ts'
import { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { alive, defOf } from '../../../battle/stats.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { infoFields } from '../battle/info.ts'
import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'
import { ownerOf } from '../battle/units.ts'
import { yurmHurt } from '../bonds/hits.ts'
import { itemPar } from './table.ts'

const MOST_FIRE = 99
const MOST_JOKES = 5
const MOST_DEBUFFS = 5
/** Action value for each charge of the sail. */
const SAIL_STEP = 10

const ANTI_GRAVITY = 'Антигравитация'
const BRITTLE = 'Хрупкость'
const MATTER = 'Расщепление материи'
const TOOTH = 'Зуб за зуб'

infoFields(() => ({ ultN: 0, spItem: null, tooth: false }))

/** The number of the rule of a worn item, 0 when the unit doesn't wear it. A second one of its kind adds no second rule. */
function rule({ yurmU }: BattleUnit, id: string, key: 'p' | 'q' = 'p'): number {
  const item = yurmU?.it.items.find((worn) => worn.id === id)
  return item ? itemPar(item, key) : 0
}

const wears = ({ yurmU }: BattleUnit, id: string): boolean => !!yurmU?.it.items.some((worn) => worn.id === id)

/** As `rule`, for what acts on the field alone. */
const fieldRule = (u: BattleUnit, id: string, key: 'p' | 'q' = 'p'): number => (u.yurmOff ? 0 : rule(u, id, key))

const healthOf = (u: BattleUnit): number => (u.yurmOff ? (u.base.hp ?? 1) : u.maxHp)

/** The foes that a unit has hit in its action. */
const struckBy = ({ flags }: BattleUnit): Set<BattleUnit> => {
  flags.yurmStruck ??= new Set()
  return flags.yurmStruck
}

function yurmShieldAll(battle: Battle, amount: number): void {
  for (const ally of battle.livingAllies) battle.giveShield(ally, amount, 2)
}

/** An action that has hit foes; `targets` are those that still stand. */
function yurmItemsAttacked(battle: Battle, u: BattleUnit, targets: readonly BattleUnit[]): void {
  const { flags } = u
  if (wears(u, 'firestorm')) flags.yurmFire = Math.min(MOST_FIRE, (flags.yurmFire ?? 0) + 1)
  for (const id of ['starChase', 'warhead']) {
    const v = rule(u, id)
    if (v) for (const foe of targets) battle.addBuff(foe, { s: 'vuln', v, turns: 2, name: BRITTLE, debuff: true, src: u }, true)
  }
  const split = rule(u, 'matter')
  const foe = split && !flags.yurmMatter ? battle.rng.pick(battle.living) : undefined
  if (foe) {
    flags.yurmMatter = true
    battle.hit(u, foe, 0, { raw: split * foe.maxHp, kind: 'follow', label: MATTER })
  }
}

/** An attack sets its first target on fire, and what its own health is burnt for is paid last. */
function yurmItemsBurn(battle: Battle, u: BattleUnit, foe: BattleUnit | undefined): void {
  if (foe && wears(u, 'em_dot')) battle.addDot(u, foe, 'burn', 0.3 * (u.base.atk || 100), 2)
  if (!u.yurmOff && wears(u, 'em_hpburn')) {
    const before = u.hp
    u.hp = Math.max(1, Math.round(before * 0.8))
    battle.push({ t: 'heal', u, v: 0, hp: u.hp })
    yurmHurt(battle, { u, lost: before - u.hp })
  }
}

function yurmItemsUlt(battle: Battle, u: BattleUnit): void {
  const info = battle.yurmInfo
  if (!info) return
  const wings = rule(u, 'meteor')
  if (wings) {
    battle.gainSp(rule(u, 'meteor', 'q'))
    const buff = { s: 'spdP', v: wings, turns: 2, name: 'Метеоритные крылья', src: u } as const
    for (const ally of battle.livingAllies) battle.addBuff(ally, buff, true)
  }
  if (wears(u, 'jokeEngine')) u.flags.yurmJoke = Math.min(MOST_JOKES, (u.flags.yurmJoke ?? 0) + 1)
  const calories = rule(u, 'pureCal', 'q')
  if (calories) battle.gainEnergy(u, calories)
  if (wears(u, 'em_energy')) battle.gainEnergy(u, 10)
  info.ultN++
  for (const other of info.units) {
    const every = fieldRule(other, 'perpetual')
    if (every && other !== u && alive(other) && info.ultN % every === 0) other.energy = other.maxEnergy
  }
}

/** Brings the unit's next turn closer. */
function yurmSooner(battle: Battle, u: BattleUnit, share: number): void {
  if (u.yurmOff) battle.advance(u, share)
  else battle.hasten(u, share)
}

const items = extend(Battle, {
  yurmItemsTurn(u: BattleUnit): void {
    if (!u.yurmU) return
    const { flags } = u
    const lift = rule(u, 'agBoots')
    if (lift) {
      flags.yurmAg = (flags.yurmAg ?? 0) + 1
      u.buffs = u.buffs.filter(({ name }) => name !== ANTI_GRAVITY)
      lasting(u, ANTI_GRAVITY, 'spdP', lift * flags.yurmAg)
    }
    const spark = fieldRule(u, 'lightBoots')
    if (spark) this.gainEnergy(u, spark * u.maxEnergy)
    if (fieldRule(u, 'kinetic')) {
      flags.yurmKin = 1
      this.gainSp(1)
    }
    const bunker = rule(u, 'bunker')
    if (bunker) yurmShieldAll(this, bunker * healthOf(u))
    flags.yurmMatter = false
    flags.yurmStruck = undefined
  },

  yurmItemsAfter(u: BattleUnit, ult: boolean): void {
    const info = this.yurmInfo
    if (!info || !u.yurmU || this.over) return
    const { flags } = u
    const struck = [...struckBy(u)]
    flags.yurmStruck = undefined
    if (struck.length) yurmItemsAttacked(this, u, struck.filter(alive))
    if (this.over) return
    if (wears(u, 'em_follow')) yurmSooner(this, u, 0.1)
    if (wears(u, 'em_heal')) for (const ally of this.livingAllies) this.heal(u, ally, 0.1 * healthOf(u))
    if (struck.length) yurmItemsBurn(this, u, struck.find(alive))
    if (ult) yurmItemsUlt(this, u)
    for (const eater of info.units) {
      const share = fieldRule(eater, 'pureCal')
      if (share && alive(eater)) this.heal(null, eater, share * eater.maxHp)
    }
    // What was spent since the last action comes back, a point at a time.
    if (info.spItem !== null && this.sp < info.spItem && (flags.yurmKin ?? 0) < fieldRule(u, 'kinetic')) {
      flags.yurmKin = (flags.yurmKin ?? 0) + 1
      this.gainSp(1)
    }
    info.spItem = this.sp
  },

  yurmItemsAmp(w: BattleUnit, tgt: BattleUnit, _o: HitOptions): number {
    let amp = rule(w, 'bloodlust') * (w.flags.yurmBlood ?? 0)
    if (w.hp > fieldRule(w, 'bloomStep', 'q') * w.maxHp) amp += fieldRule(w, 'bloomStep')
    if (tgt.data.boss || tgt.data.elite) amp += rule(w, 'disarm')
    if (wears(w, 'em_debuff')) amp += 0.05 * Math.min(MOST_DEBUFFS, debuffCount(tgt))
    return amp
  },

  /** A unit heals another one or gives it a shield. */
  yurmItemsSupport(w: BattleUnit | null, u: BattleUnit): void {
    if (!w || u.side !== 'ally' || u === w) return
    const trust = rule(w, 'injector')
    if (trust && u.yurmU && u.flags.yurmInj === undefined) {
      u.flags.yurmInj = trust
      u.buffs.push(makeBuff({ s: 'dr', v: rule(w, 'injector', 'q'), turns: 2, name: 'Инъектор уверенности', src: w }))
    }
    const ease = rule(w, 'painChip')
    if (ease) this.addBuff(u, { s: 'dr', v: ease, turns: 2, name: 'Чип анальгезии', src: w }, true)
  },
})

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
    battle.yurmItemsTurn(u)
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
    battle.yurmItemsSupport(ownerOf(src), u)
  },

  power(battle, w) {
    const { flags } = w
    const crowd = wears(w, 'em_aoe') ? 0.08 * battle.living.length : 0
    return rule(w, 'firestorm') * (flags.yurmFire ?? 0) + crowd + (flags.yurmInj ?? 0)
  },

  lucky: (_battle, w) => (w.yurmU?.it.lucky ?? 0) + rule(w, 'jokeEngine') * (w.flags.yurmJoke ?? 0),
  luckyDmg: (_battle, { yurmU }) => yurmU?.it.luckyDmg ?? 0,
})

type Items = typeof items
declare module '../../../battle/battle.ts' {
  interface Battle extends Items {}
}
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
