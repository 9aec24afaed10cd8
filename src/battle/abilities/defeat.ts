// What happens at 0 hit points: last chances, the fall, rewards, and the way back.
import { enemyExp } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import { spdOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { dropHp, lasts, purify } from './statuses.ts'

const COMMON_DROPS = ['medkit', 'exp1', 'exp1', 'coffee']

function allyFell(battle: Battle, u: BattleUnit): void {
  for (const summon of battle.summons.filter(({ owner }) => owner === u)) battle.ask('ownerDown', summon)
  battle.tell('down', u)
}

function foeFell(battle: Battle, foe: BattleUnit, src: BattleUnit | null): void {
  battle.tell('beaten', src, foe)
  const fresh = !foe.rewarded
  grantEnemyReward(battle, foe, 1)
  battle.tell('fell', foe)
  if (src?.side !== 'ally') return
  battle.gainEnergy(src, TUNING.energyKill * battle.times('killEnergy', src, foe))
  battle.tell('kill', src, foe, fresh)
}

/** Whether something keeps an ally on its feet. */
function saveAlly(battle: Battle, u: BattleUnit): boolean {
  return !!(battle.ask('rise', u) || battle.ask('survive', u) || battle.ask('lastChance', u))
}

/** Pays for a foe, once. */
export function grantEnemyReward(battle: Battle, foe: BattleUnit, mult: number): void {
  if (foe.rewarded) return
  foe.rewarded = true
  const { id, lvl, data } = foe
  const { fam, elite, boss } = data
  const { reward } = battle
  reward.exp += Math.round(enemyExp(lvl, data.exp) * mult)
  reward.credits += Math.round((12 + 6 * lvl) * data.credits * mult)
  reward.foes.push({ id, fam, lvl, elite, boss })
  if (!boss && battle.rng.chance(elite ? 0.6 : 0.12)) reward.drops.push(elite ? 'relic' : battle.rng.pick(COMMON_DROPS))
}

/** A hero is on its feet from now on. */
export function stand(battle: Battle, u: BattleUnit): void {
  const first = !u.flags.stood
  u.flags.stood = true
  battle.tell('stands', u, first)
}

/** A fallen ally gets up with this share of its health, and with nothing but what lasts through the battle. */
export function getUp(battle: Battle, u: BattleUnit, share: number, text: string): void {
  purify(u)
  for (const buff of u.buffs) if (!lasts(buff)) dropHp(battle, u, buff)
  u.buffs = u.buffs.filter(lasts)
  Object.assign(u, { dead: false, energy: 0, shield: 0, shieldT: 0, taunt: 0 })
  u.hp = Math.min(u.maxHp, Math.max(1, Math.round(u.maxHp * share)))
  battle.tell('back', u)
  const first = !u.flags.stood
  stand(battle, u)
  if (first) battle.tell('equip', u)
  u.av = TUNING.avBase / spdOf(u)
  battle.push({ t: 'revive', u, hp: u.hp, text })
}

/** The share of health with which a hero brings others back. */
export const reviveShare = (battle: Battle, src: BattleUnit): number => TUNING.reviveHp + battle.sum('reviveUp', src)

export function reviveAlly(battle: Battle, u: BattleUnit, src: BattleUnit): void {
  getUp(battle, u, reviveShare(battle, src), 'Воскрешение!')
}

/** A unit's hit points are gone. */
export function onZero(battle: Battle, tgt: BattleUnit, src: BattleUnit | null): void {
  if (tgt.dead || tgt.gone || battle.ask('save', tgt)) return
  if (tgt.side === 'ally' ? saveAlly(battle, tgt) : battle.ask('reborn', tgt)) return
  tgt.dead = true
  tgt.shield = 0
  tgt.shieldT = 0
  battle.push({ t: 'kill', u: tgt })
  if (tgt.side === 'enemy') foeFell(battle, tgt, src)
  else allyFell(battle, tgt)
  battle.tell('fallDone', tgt, src)
}

declare module '../unit.ts' {
  interface UnitFlags {
    /** The hero has been on its feet in this battle. */
    stood?: boolean
  }
}
