// The greater works of single kits: what they give to the whole party or do to every foe.

import { cleanseFirst, detonate } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { alive, best } from '../../../battle/stats.ts'
import { beside } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { grow } from '../../../core/growth.ts'
import { member } from '../battle/units.ts'
import { yurmTier } from '../bonds/tiers.ts'
import { TUN } from '../tables/tuning.ts'
import { BUG, INEVITABLE } from './titles.ts'
import {
  as,
  follow,
  give,
  keep,
  shieldAll,
  starOf,
  sweep,
  weaken,
  wears,
  yurmAtk,
  yurmDef,
  yurmLowAlly,
  yurmStrong,
} from './tools.ts'

type U = BattleUnit

const GOLD = '#ffd471'
const ICY = '#8adfff'
const VIOLET = '#c8a8ff'

const DOLL = 'Пусть сходит кукла'
const BOWSTRING = 'Держитесь за мной'
const WORD = 'Слово имеет хвост'
const BURDEN = 'Занесено в протокол'
const PETALS = 'Каждому по лепестку'
const DROPS = 'По капле каждому'
const KNOCKOUT = 'Нокаут'
const SPOTLIGHT = 'Ланукс, свет на него!'
const WALL = 'Шапки, шарфы, стена'
const REVERSAL = 'Вы проиграли завтра'
const HACKED = 'Взлом без спроса'
const DOOR = 'Дверь не заперта'
const EDIT = 'Внести правку'
const FATAL = 'Фатальная ошибка'
const INFECTED = 'Уязвимость переехала'
const ARREST = 'Стоять! Всем стоять!'
const OWED = 'Счёт к оплате'
const SNOW = 'Снег за воротник'
const SHACKLES = 'Кандалы'
const GYNOID = 'Гиноид Плабром'
const FIELD = 'Кейс на предохранителе'

/** Debuffs that one healer takes off in a battle. */
const CLEANSED = 6
/** The most that a party, a gift and an inevitable end can add up to. */
const MOST = { apo: 10, gift: 5, end: 5 }
/** An ultimate this costly deserves more. */
const COSTLY = 160

const status = (battle: Battle, u: U, text: string, col: string): void => battle.push({ t: 'status', u, text, col })

/** The doll strikes every foe. */
export function yurmKaiskyn(battle: Battle, src: U, _target: U, m: number): void {
  if (!battle.living.length) return
  follow(battle, src, DOLL, () => sweep(battle, src, m, { e: 'ice', tough: 5, kind: 'follow', label: DOLL }))
}

export function yurmBowstring(battle: Battle, h: U, s: number): void {
  for (const u of battle.livingAllies) give(battle, u, BOWSTRING, 'atkP', [0.4, 0.5, 0.7, 1][s], 2, h)
  status(battle, h, BOWSTRING, GOLD)
}

/** Energy and attack for the others, and with `extra` more for whoever has gathered most. */
export function yurmKusaith(battle: Battle, src: U, s: number, extra = false): void {
  for (const u of battle.livingAllies) {
    if (u === src) continue
    battle.gainEnergy(u, u.maxEnergy * 0.2)
    give(battle, u, WORD, 'atkP', [0.3, 0.4, 0.6, 0.8][s], 2, src)
  }
  const ready = extra && best(battle.livingAllies, ({ energy }) => energy)
  if (ready && ready.maxEnergy >= COSTLY) give(battle, ready, `${WORD}+`, 'atkP', 0.24, 2, src)
}

export function yurmKusaithHeal(battle: Battle, h: U, s: number): void {
  const v = (h.base.hp ?? 0) * [0.045, 0.052, 0.058, 0.065][s] + [48, 55, 62, 70][s] * TUN.flatK
  const lowest = yurmLowAlly(battle)
  const hurt = new Set([...(lowest ? [lowest] : []), ...battle.livingAllies.filter(({ hp, maxHp }) => hp <= maxHp / 2)])
  for (const u of hurt) {
    battle.heal(h, u, v)
    const { yurmCleanse: times = 0 } = h.flags
    if (times < CLEANSED && cleanseFirst(battle, u)) h.flags.yurmCleanse = times + 1
  }
}

/** The strongest foe carries the burden from now on. */
export function yurmBurden(battle: Battle, h: U): void {
  const foe = yurmStrong(battle) ?? null
  h.flags.yurmMark = foe
  h.flags.yurmSpGot = 0
  if (foe) battle.push({ t: 'status', u: foe, text: BURDEN, debuff: true })
}

/** By how much the items of a unit strengthen what it sets off. */
const yurmFlyhusiK = (src: U, s: number): number => 1 + [0.3, 0.4, 0.5, 0.6][s] * (src.yurmU?.it.items.length ?? 0)

export function yurmAnalyze(foe: U, s: number): void {
  if (!alive(foe)) return
  keep(foe, SPOTLIGHT, { vuln: [0.15, 0.2, 0.3][s] }, true)
  keep(foe, `${SPOTLIGHT}: крит`, { critTaken: 0.1 }, true)
}

export function yurmTrikeshalShield(battle: Battle, u: U, s: number): void {
  shieldAll(battle, u, yurmDef(u) * [0.4, 0.6, 0.8][s] + [80, 120, 160][s] * TUN.flatK, 3)
  status(battle, u, WALL, ICY)
}

export function yurmQuavrolHeal(battle: Battle, h: U, u: U, s: number, k: number): void {
  if (alive(u)) battle.heal(h, u, (yurmAtk(h) * [0.64, 0.96, 1.28][s] + [160, 240, 320][s] * TUN.flatK) * k)
}

/** Most of the health that was lost comes back. */
export function yurmReversal(battle: Battle, h: U, s: number): void {
  status(battle, h, REVERSAL, VIOLET)
  for (const u of battle.livingAllies) battle.heal(h, u, (u.maxHp - u.hp) * [0.6, 0.8, 1][s])
}

export function yurmWait(foe: U, s: number): void {
  keep(foe, ARREST, { defDown: [0.3, 0.4, 0.6][s] }, true)
}

export function yurmCocoon(battle: Battle, u: U, s: number): void {
  // A cocoon grows with its giver's level, and these are the same at any.
  const flat = ([200, 280, 400][s] * TUN.flatK) / grow(u.lvl)
  as(battle, u, () => {
    for (const ally of battle.livingAllies) battle.cocoon(u, ally, [0.3, 0.45, 0.7][s], flat, 3)
  })
}

export function yurmInevitable(foe: U, s: number): void {
  if (!alive(foe)) return
  const n = Math.min(MOST.end, (foe.flags.yurmInev ?? 0) + 1)
  foe.flags.yurmInev = n
  keep(foe, INEVITABLE, { vuln: [0.08, 0.12, 0.16][s] * n }, true)
  keep(foe, `${INEVITABLE}: скорость`, { spdP: -[0.04, 0.05, 0.06][s] * n }, true)
}

export function yurmDebt(foe: U): void {
  if (!wears(foe, OWED)) keep(foe, OWED, { vuln: 0.5 }, true)
}

export function yurmSnow(foe: U, s: number): void {
  if (!wears(foe, SNOW)) keep(foe, SNOW, { toughIn: [0.3, 0.4, 0.8][s] * 0.5 }, true)
}

function yurmGynoid(battle: Battle, g: U, s: number): void {
  const foe = yurmStrong(battle)
  if (!foe) return
  battle.hit(g, foe, [0.8, 1.1, 5][s], { e: 'quant', tough: 5, kind: 'follow', label: 'Гиноид' })
  if (!alive(foe) || foe.flags.yurmShackle) return
  foe.flags.yurmShackle = true
  battle.push({ t: 'status', u: foe, text: SHACKLES, debuff: true })
}

export function yurmField(battle: Battle, h: U, s: number): void {
  for (const foe of battle.living) weaken(battle, foe, FIELD, 'defDown', [0.2, 0.25, 0.3, 0.4][s], 3, h)
}

/** Sets off the damage over time on a foe and on its neighbours. */
export function yurmFlyhusi(battle: Battle, src: U, target: U, s: number): void {
  const k = yurmFlyhusiK(src, s)
  const others = beside(battle, target)
  detonate(battle, src, target, [0.9, 1.2, 1.5, 1.8][s] * k)
  for (const foe of others) detonate(battle, src, foe, [0.6, 0.8, 1, 1.2][s] * k)
}

export function yurmApotheosis(battle: Battle): void {
  const info = battle.yurmInfo
  if (!info) return
  info.apo = Math.min(MOST.apo, info.apo + 1)
  const by = info.units.find(({ yurmU }) => yurmU?.id === 'nefeth')
  const s = by ? starOf(by) : 0
  for (const u of battle.livingAllies) {
    keep(u, PETALS, { atkP: [0.05, 0.075, 0.1, 0.125][s] * info.apo })
    keep(u, `${PETALS}: крит`, { critR: 0.025 * info.apo })
  }
}

/** Health for everybody, and damage by luck. */
export function yurmLuckyGift(battle: Battle, src: U, s: number): void {
  const health = src.summon ? (src.base.hp ?? 0) : src.maxHp
  for (const u of battle.livingAllies) {
    battle.heal(src, u, health * [0.12, 0.14, 0.18][s] + [96, 112, 144][s] * TUN.flatK)
    const gift = Math.min(MOST.gift, (u.flags.yurmGift ?? 0) + 1 + Math.floor(3 * battle.rng()))
    u.flags.yurmGift = gift
    u.buffs = u.buffs.filter(({ name }) => name !== DROPS)
    u.buffs.push(makeBuff({ s: 'dmgP', v: [0.2, 0.3, 0.4][s] * gift, turns: 2, name: DROPS, src }))
  }
}

/** Fells a foe that has less than a share of its health left, once an action. */
export function yurmExecute(battle: Battle, u: U, foe: U, threshold: number): void {
  const { yurmU } = u
  if (!alive(foe) || !yurmU) return
  const tier = yurmTier(battle, 'quantum')
  const more = tier >= 0 && member(u, 'quantum') ? (tier + 1) * [0.03, 0.04, 0.05][Math.min(2, yurmU.star - 1)] : 0
  if (foe.hp >= foe.maxHp * (threshold + more) || u.flags.yurmExecAct === battle.actSerial) return
  u.flags.yurmExecAct = battle.actSerial
  battle.hit(u, foe, 0, { raw: foe.hp + 1, label: KNOCKOUT })
}

/** Every foe becomes weak to the leader's element. */
export function yurmHack(battle: Battle, h: U, s: number, m: number): void {
  const e = battle.livingAllies[0]?.elem ?? h.elem
  for (const foe of battle.living) {
    if (!foe.weak.includes(e)) yurmImplant(foe, e)
    weaken(battle, foe, HACKED, `${e}ResDown`, 0.2, 3, h)
    weaken(battle, foe, DOOR, 'resDown', [0.13, 0.18, 0.3][s], 2, h)
  }
  sweep(battle, h, m, { e: 'quant', tough: 10, kind: 'skill', label: EDIT })
}

export function yurmImplant(foe: U, e: ElementId): void {
  foe.weak = [...foe.weak, e]
  foe.flags.yurmImplant = e
}

/** What a bug has begun. */
export function yurmFatalBug(battle: Battle, foe: U, s: number): void {
  if (!alive(foe) || wears(foe, FATAL) || !foe.buffs.some(({ name }) => name.startsWith(BUG))) return
  const more = (yurmTier(battle, 'quantum') + 1) * [0.01, 0.02, 0.03][s]
  keep(foe, FATAL, { vuln: [0.03, 0.06, 0.09][s] + more }, true)
}

/** An implanted weakness moves on to the greatest foe that lacks it. */
export function yurmImplantPass(battle: Battle, from: U): void {
  const e = from.flags.yurmImplant
  if (!e) return
  const others = battle.living.filter((foe) => foe !== from && !foe.weak.includes(e))
  const next = best(others, ({ data }) => (data.boss ? 2 : data.elite ? 1 : 0))
  if (!next) return
  yurmImplant(next, e)
  battle.push({ t: 'status', u: next, text: INFECTED, debuff: true })
}

export function yurmGynoidTurn(battle: Battle, g: U): void {
  battle.push({ t: 'act', u: g, name: GYNOID, kind: 'summon' })
  yurmGynoid(battle, g, g.owner ? starOf(g.owner) : 0)
}

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Debuffs taken off so far. */
    yurmCleanse?: number
    /** Who carries the burden, and the skill points that it has brought. */
    yurmMark?: BattleUnit | null
    yurmSpGot?: number
    /** Gifts that an ally holds. */
    yurmGift?: number
    /** Action in which the unit last felled somebody at a blow. */
    yurmExecAct?: number
    /** A weakness that isn't the foe's own. */
    yurmImplant?: ElementId
    /** How near the end of a foe is, up to 5. */
    yurmInev?: number
    yurmShackle?: boolean
  }
}
