// A hit from the roll for its crit to the last reaction to it.
import type { ElementId } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import type { EventOf } from '../events.ts'
import type { ActionKind, HitOptions } from '../hit-options.ts'
import { alive, bsum, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { doBreak } from './breaks.ts'
import { dmgCalc } from './damage.ts'
import { onZero } from './defeat.ts'

/** Whether a hit is critical. What can't crit rolls nothing. */
function rollCrit(battle: Battle, src: BattleUnit, tgt: BattleUnit, o: HitOptions): boolean {
  if (!canCrit(o)) return false
  if (o.alwaysCrit) return true
  const roll = battle.rng()
  let rate = sv(src, 'critR') + bsum(tgt, 'critTaken')
  if (o.kind === 'follow') rate += bsum(src, 'followCritR')
  rate += battle.sum('crit', src, tgt, o)
  return roll < clamp(rate, 0, 1)
}

/** What is left of a foe's blow after those who guard the ally. */
function easeBlow(battle: Battle, src: BattleUnit, tgt: BattleUnit, given: number, e: ElementId, o: HitOptions): number {
  let amount = given
  if (amount > 1) {
    const cut = battle.sum('takenCut', tgt, src)
    if (cut) amount = Math.max(1, Math.round(amount * (1 - cut)))
    amount = battle.ask('cover', src, tgt, amount, e) ?? amount
    amount = battle.ask('share', src, tgt, amount, e) ?? amount
  }
  return battle.ask('guard', tgt, src, o) ? 0 : amount
}

/** An ally bears a foe's blow, the `first` in this action, and has `lost` health. */
function takeBlow(battle: Battle, src: BattleUnit, tgt: BattleUnit, { first, lost }: { first: boolean; lost: number }): void {
  battle.tell('wounded', tgt, src, lost)
  if (first) {
    battle.hitThisAction.add(tgt)
    battle.gainEnergy(tgt, TUNING.energyHit)
    hurtMark(battle, tgt)
  }
  if (alive(tgt)) battle.tell('struck', tgt, src)
}

export const canCrit = ({ isDot, fixed, raw }: HitOptions): boolean => !isDot && fixed === undefined && raw === undefined

/** Lets the shield take what it can. */
export function useShield(battle: Battle, tgt: BattleUnit, amount: number, byFoe: boolean): number {
  const absorbed = Math.min(tgt.shield, amount)
  if (!absorbed) return 0
  tgt.shield -= absorbed
  if (tgt.shield <= 0) {
    tgt.shield = 0
    tgt.shieldT = 0
    if (byFoe) battle.tell('shieldGone', tgt)
  }
  return absorbed
}

/** Lowers the toughness of a foe that is weak to the hit, and breaks it at 0. */
function wearDown(battle: Battle, src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions, crit: boolean): void {
  if (tgt.broken || tgt.tough <= 0 || battle.ask('firm', tgt)) return
  const share = o.anyTough || tgt.weak.includes(e) ? 1 : crit ? battle.sum('critTough', src, tgt) : 0
  const amount = (o.tough ?? 0) * share * (1 + sv(src, 'breakEff')) * (1 + sv(tgt, 'toughIn'))
  if (!(amount > 0)) return
  const before = tgt.tough
  tgt.tough = Math.max(0, before - amount)
  battle.push({ t: 'tough', u: tgt, v: tgt.tough })
  battle.tell('tough', src, tgt, before - tgt.tough, o)
  if (tgt.tough <= 0) doBreak(battle, src, tgt, e)
}

/** The ally was hurt in this action. */
export function hurtMark(battle: Battle, u: BattleUnit): void {
  u.flags.hurt = battle.actN
  battle.tell('hurt', u)
}

/** The usual toughness damage on the chosen target and on those beside it. */
export function toughFor(kind: ActionKind, main: boolean): number {
  if (!main) return kind === 'ult' ? 20 : 10
  switch (kind) {
    case 'enhanced':
      return 20
    case 'skill':
      return TUNING.toughSkill
    case 'ult':
      return TUNING.toughUlt
    default:
      return TUNING.toughBasic
  }
}

const hits = extend(Battle, {
  /** Deals one hit. Returns the damage, with what a shield took of it. */
  hit(src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions): number {
    if (!alive(tgt)) return 0
    o = this.ask('strikes', src, tgt, o) ?? o
    const e = o.e ?? src.elem
    const direct = !o.isDot
    const byFoe = src.side === 'enemy' && tgt.side === 'ally' && direct
    const byAlly = src.side === 'ally' && direct
    const onFoe = tgt.side === 'enemy'

    const crit = rollCrit(this, src, tgt, o)
    if (crit) {
      src.flags.actAnyCrit = true
      this.tell('critical', src, tgt, o)
    }
    let amount = o.raw === undefined ? dmgCalc(this, src, tgt, m, o, crit) : Math.max(1, Math.round(o.raw))
    const through = onFoe && this.ask('armour', tgt, src, amount, o)
    if (through) ({ amount, o } = through)
    if (byFoe) amount = easeBlow(this, src, tgt, amount, e, o)
    const shieldBefore = tgt.shield
    const absorbed = useShield(this, tgt, amount, byFoe)
    const before = tgt.hp
    tgt.hp = Math.max(0, before - (amount - absorbed))
    const lost = before - tgt.hp
    if (!onFoe && lost > 0) this.tell('losing', tgt, lost)
    if (onFoe && tgt.hp > 0 && before > tgt.maxHp / 2 && tgt.hp <= tgt.maxHp / 2) this.crossed.add(tgt)
    const { hp, shield, broken: wasBroken } = tgt
    const event: EventOf<'dmg'> = {
      t: 'dmg',
      u: tgt,
      src,
      v: amount,
      crit,
      e,
      hp,
      shield,
      label: o.label,
      dot: !direct,
      el: !!o.formula,
    }
    this.tell('dealt', src, tgt, o, event)
    this.push(event)

    if (onFoe && o.tough) wearDown(this, src, tgt, e, o, crit)
    if (onFoe && byAlly) this.tell('blow', src, tgt)
    const first = byFoe && !this.hitThisAction.has(tgt)
    if (byFoe) takeBlow(this, src, tgt, { first, lost })
    if (!onFoe && lost > 0) this.tell('hpLost', tgt, lost)
    if (tgt.hp <= 0) onZero(this, tgt, src)

    if (byFoe && alive(tgt)) this.tell('withstood', tgt, amount)
    if (byAlly && onFoe) this.tell('struckFoe', src, tgt, o)
    if (first && alive(tgt)) this.tell('blowBorne', tgt)
    const blow = { first, lost, shieldBefore, hpBefore: before, wasBroken }
    if (byAlly && onFoe) this.tell('echo', src, tgt, amount, o)
    this.tell('landed', src, tgt, o, blow)
    if (byAlly && onFoe) {
      this.tell('hit', src, tgt, o, amount, crit)
      if (o.raw === undefined) this.tell('hitOver', src, tgt, o, crit)
    }
    this.tell('hitDone', src, tgt, o, amount, blow)
    return amount
  },
})

type Hits = typeof hits
declare module '../battle.ts' {
  interface Battle extends Hits {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Action in which the ally was last hurt. */
    hurt?: number
  }
}
