// The damage formula: one hit in numbers. It changes nothing and rolls nothing.
import { ELEMENT_KEYS, type ElementId } from '../../core/elements.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import type { HitOptions } from '../hit-options.ts'
import { atkOf, bsum, defOf, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Stat keys by element, spelled out once. */
const keysOf = <End extends string>(end: End) =>
  Object.fromEntries(ELEMENT_KEYS.map((e) => [e, e + end])) as Record<ElementId, `${ElementId}${End}`>
const BONUS = keysOf('P')
const RES_DOWN = keysOf('ResDown')
const VULN = keysOf('Vuln')

/** The defence at which half of the damage gets through. */
const defBase = (lvl: number): number => 200 + 10 * lvl

/** The damage before everything that multiplies it. */
function hitBase(battle: Battle, src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions): number {
  if (o.fixed !== undefined) return o.fixed
  let base = m ? m * (o.stat === 'def' ? defOf(src) : o.stat === 'hp' ? src.maxHp : atkOf(src)) : 0
  if (o.plusDef) base += o.plusDef * defOf(src)
  if (o.hpM) base += o.hpM * src.maxHp
  return base + battle.sum('base', src, tgt, o)
}

/** 1 and every damage bonus. */
function hitBonus(battle: Battle, src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
  const { kind } = o
  let bonus = 1 + sv(src, 'dmgP') + sv(src, BONUS[e]) + (o.extraBonus ?? 0)
  if (kind === 'ult') bonus += sv(src, 'ultP')
  else if (kind === 'follow') bonus += sv(src, 'followP')
  else if (kind === 'skill') bonus += sv(src, 'skillP')
  if (o.dot) bonus += sv(src, 'dotP')
  if (tgt.frozen && (kind === 'skill' || kind === 'ult')) bonus += sv(src, 'vsFrozen')
  if (tgt.hp >= tgt.maxHp * 0.5) bonus += bsum(src, 'vsHigh')
  return bonus + battle.sum('dmg', src, tgt, o)
}

function critMult(battle: Battle, src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
  return 1 + sv(src, 'critD') + battle.sum('critD', src, tgt, o)
}

/** The share of the damage that the target's defence lets through. */
function defMult(battle: Battle, src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
  const half = defBase(src.lvl)
  let def = defOf(tgt) * (1 - clamp(sv(tgt, 'defDown') + battle.sum('defDown', tgt), 0, 1))
  if (o.kind === 'follow') def *= 1 - clamp(sv(src, 'followDefIgnore'), 0, 1)
  def *= 1 - clamp(bsum(src, 'defIgnore') + (o.defIgnore ?? 0), 0, 1)
  return half / (def + half)
}

function vulnMult(battle: Battle, src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
  return 1 + sv(tgt, 'vuln') + sv(tgt, VULN[e]) + (o.isDot ? sv(tgt, 'dotVuln') : 0) + battle.sum('vuln', src, tgt, o)
}

/** What weakens the source and protects the target. */
function reductionMult(battle: Battle, src: BattleUnit, tgt: BattleUnit): number {
  const mult = (1 - clamp(sv(tgt, 'dr'), 0, 0.9)) * (1 - clamp(sv(src, 'dmgDealtDown'), 0, 0.9))
  return tgt.side === 'ally' ? mult * battle.times('taken', tgt, src) : mult
}

function formula(battle: Battle, src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions, crit: boolean): number {
  if (o.formula) return o.formula(battle, src, tgt, m, o, crit)
  const e = o.e ?? src.elem
  const product =
    hitBase(battle, src, tgt, m, o) *
    hitBonus(battle, src, tgt, e, o) *
    (crit ? critMult(battle, src, tgt, o) : 1) *
    defMult(battle, src, tgt, o) *
    (1 - clamp(resistance(src, tgt, e, o), -1, 0.9)) *
    vulnMult(battle, src, tgt, e, o) *
    (tgt.side === 'enemy' && !tgt.broken ? TUNING.unbrokenMult : 1) *
    reductionMult(battle, src, tgt)
  return Math.max(1, Math.round(product))
}

/** The target's resistance to an element, before its limits. */
function resistance(src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
  const pen = sv(src, 'resPen') + (o.resPen ?? 0)
  if (tgt.side === 'ally') return sv(tgt, 'allRes') - pen
  const own = tgt.weak.includes(e) ? 0 : tgt.resist.includes(e) ? TUNING.resistRes : TUNING.defaultRes
  return own - pen - bsum(tgt, 'resDown') - bsum(tgt, RES_DOWN[e])
}

/** What a hit deals, at least 1. */
export function dmgCalc(battle: Battle, src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions, crit: boolean): number {
  const amount = formula(battle, src, tgt, m, o, crit)
  const worth = battle.times('worth', src, tgt, o)
  return worth === 1 ? amount : Math.max(1, Math.round(amount * worth))
}
