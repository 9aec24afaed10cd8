// The rules of worn items, and what they do when their unit acts or helps another.
import { debuffCount } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { alive } from '../../../battle/stats.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { lasting } from '../battle/lasting.ts'
import { yurmHurt } from '../bonds/acts.ts'
import { itemPar } from './table.ts'

const MOST_FIRE = 99
const MOST_JOKES = 5
const MOST_DEBUFFS = 5
const ANTI_GRAVITY = 'Антигравитация'
const BRITTLE = 'Хрупкость'
const MATTER = 'Расщепление материи'

/** The number of the rule of a worn item, 0 when the unit doesn't wear it. A second one of its kind adds no second rule. */
export function rule({ yurmU }: BattleUnit, id: string, key: 'p' | 'q' = 'p'): number {
  const item = yurmU?.it.items.find((worn) => worn.id === id)
  return item ? itemPar(item, key) : 0
}

export const wears = ({ yurmU }: BattleUnit, id: string): boolean => !!yurmU?.it.items.some((worn) => worn.id === id)

/** As `rule`, for what acts on the field alone. */
export const fieldRule = (u: BattleUnit, id: string, key: 'p' | 'q' = 'p'): number => (u.yurmOff ? 0 : rule(u, id, key))

const healthOf = (u: BattleUnit): number => (u.yurmOff ? (u.base.hp ?? 1) : u.maxHp)

/** The foes that a unit has hit in its action. */
export const struckBy = ({ flags }: BattleUnit): Set<BattleUnit> => {
  flags.yurmStruck ??= new Set()
  return flags.yurmStruck
}

export function yurmShieldAll(battle: Battle, amount: number): void {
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

export function yurmItemsTurn(battle: Battle, u: BattleUnit): void {
  if (!u.yurmU) return
  const { flags } = u
  const lift = rule(u, 'agBoots')
  if (lift) {
    flags.yurmAg = (flags.yurmAg ?? 0) + 1
    u.buffs = u.buffs.filter(({ name }) => name !== ANTI_GRAVITY)
    lasting(u, ANTI_GRAVITY, 'spdP', lift * flags.yurmAg)
  }
  const spark = fieldRule(u, 'lightBoots')
  if (spark) battle.gainEnergy(u, spark * u.maxEnergy)
  if (fieldRule(u, 'kinetic')) {
    flags.yurmKin = 1
    battle.gainSp(1)
  }
  const bunker = rule(u, 'bunker')
  if (bunker) yurmShieldAll(battle, bunker * healthOf(u))
  flags.yurmMatter = false
  flags.yurmStruck = undefined
}

export function yurmItemsAfter(battle: Battle, u: BattleUnit, ult: boolean): void {
  const info = battle.yurmInfo
  if (!info || !u.yurmU || battle.over) return
  const { flags } = u
  const struck = [...struckBy(u)]
  flags.yurmStruck = undefined
  if (struck.length) yurmItemsAttacked(battle, u, struck.filter(alive))
  if (battle.over) return
  if (wears(u, 'em_follow')) yurmSooner(battle, u, 0.1)
  if (wears(u, 'em_heal')) for (const ally of battle.livingAllies) battle.heal(u, ally, 0.1 * healthOf(u))
  if (struck.length) yurmItemsBurn(battle, u, struck.find(alive))
  if (ult) yurmItemsUlt(battle, u)
  for (const eater of info.units) {
    const share = fieldRule(eater, 'pureCal')
    if (share && alive(eater)) battle.heal(null, eater, share * eater.maxHp)
  }
  // What was spent since the last action comes back, a point at a time.
  if (info.spItem !== null && battle.sp < info.spItem && (flags.yurmKin ?? 0) < fieldRule(u, 'kinetic')) {
    flags.yurmKin = (flags.yurmKin ?? 0) + 1
    battle.gainSp(1)
  }
  info.spItem = battle.sp
}

export function yurmItemsAmp(w: BattleUnit, tgt: BattleUnit, _o: HitOptions): number {
  let amp = rule(w, 'bloodlust') * (w.flags.yurmBlood ?? 0)
  if (w.hp > fieldRule(w, 'bloomStep', 'q') * w.maxHp) amp += fieldRule(w, 'bloomStep')
  if (tgt.data.boss || tgt.data.elite) amp += rule(w, 'disarm')
  if (wears(w, 'em_debuff')) amp += 0.05 * Math.min(MOST_DEBUFFS, debuffCount(tgt))
  return amp
}

/** A unit heals another one or gives it a shield. */
export function yurmItemsSupport(battle: Battle, w: BattleUnit | null, u: BattleUnit): void {
  if (!w || u.side !== 'ally' || u === w) return
  const trust = rule(w, 'injector')
  if (trust && u.yurmU && u.flags.yurmInj === undefined) {
    u.flags.yurmInj = trust
    u.buffs.push(makeBuff({ s: 'dr', v: rule(w, 'injector', 'q'), turns: 2, name: 'Инъектор уверенности', src: w }))
  }
  const ease = rule(w, 'painChip')
  if (ease) battle.addBuff(u, { s: 'dr', v: ease, turns: 2, name: 'Чип анальгезии', src: w }, true)
}
