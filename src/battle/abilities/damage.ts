// The damage formula: one hit in numbers. It changes nothing and rolls nothing.
import { ELEMENT_KEYS, type ElementId } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import type { HitOptions } from '../hit-options.ts'
import { alive, atkOf, bsum, coneP, defOf, setOn, spdOf, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Stat keys by element, spelled out once. */
const keysOf = <End extends string>(end: End) =>
  Object.fromEntries(ELEMENT_KEYS.map((e) => [e, e + end])) as Record<ElementId, `${ElementId}${End}`>
const BONUS = keysOf('P')
const RES_DOWN = keysOf('ResDown')
const VULN = keysOf('Vuln')

/** Comparisons of sums of fractions. */
const NEAR = 1e-9

/** The defence at which half of the damage gets through. */
const defBase = (lvl: number): number => 200 + 10 * lvl

/** Steps of speed that the cone `night` counts. */
function nightStacks(u: BattleUnit): number {
  const step = coneP(u, 'night', 2)
  return step ? clamp(Math.floor((spdOf(u) - 100) / step), 0, coneP(u, 'night', 5)) : 0
}

const isPlain = ({ kind }: HitOptions): boolean => kind === 'basic' || kind === 'enhanced' || kind === 'skill'

const damage = extend(Battle, {
  /** What a hit deals, at least 1. */
  dmgCalc(src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions, crit: boolean): number {
    if (o.glaiklor) return this.glaiklorDmg(src, tgt, m, o, crit)
    const e = o.e ?? src.elem
    const product =
      this.hitBase(src, tgt, m, o) *
      this.hitBonus(src, tgt, e, o) *
      (crit ? this.critMult(src, tgt, o) : 1) *
      this.defMult(src, tgt, o) *
      (1 - clamp(this.resistance(src, tgt, e, o), -1, 0.9)) *
      this.vulnMult(src, tgt, e, o) *
      (tgt.side === 'enemy' && !tgt.broken && !o.broken ? TUNING.unbrokenMult : 1) *
      this.reductionMult(src, tgt)
    return Math.max(1, Math.round(product))
  },

  /** The damage before everything that multiplies it. */
  hitBase(src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions): number {
    if (o.fixed !== undefined) return o.fixed
    let base = m ? m * (o.stat === 'def' ? defOf(src) : o.stat === 'hp' ? src.maxHp : atkOf(src)) : 0
    if (o.plusDef) base += o.plusDef * defOf(src)
    if (o.hpM) base += o.hpM * src.maxHp
    return base + this.stdBase(src, tgt, o)
  },

  /** 1 and every damage bonus. */
  hitBonus(src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
    const { kind } = o
    let bonus = 1 + sv(src, 'dmgP') + sv(src, BONUS[e]) + (o.extraBonus ?? 0)
    if (kind === 'ult') bonus += sv(src, 'ultP')
    else if (kind === 'follow') bonus += sv(src, 'followP')
    else if (kind === 'skill') bonus += sv(src, 'skillP')
    if (o.dot) bonus += sv(src, 'dotP')
    bonus += this.memoDmg(src, tgt, o)
    if (tgt.frozen && (kind === 'skill' || kind === 'ult')) bonus += sv(src, 'vsFrozen')
    bonus += this.saihyDmg(src, tgt, o) + this.foursDmg(src, tgt, o) + this.traceDmg(src, tgt, o)
    bonus += this.tromitoDmg(src, tgt, o) + this.vrofethaDmg(src, tgt, o) + this.fivesDmg(src, tgt, o)
    bonus += this.baitreConeDmg(src) + this.stdDmg(src, tgt, o)
    if (tgt.hp >= tgt.maxHp * 0.5) bonus += bsum(src, 'vsHigh')
    return bonus + this.coneBonus(src, tgt, o)
  },

  /** What the cone and the relics of the source add to the bonus. */
  coneBonus(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    let bonus = 0
    const wearer = src.owner ?? src
    if (wearer.cone?.fx === 'masquerade' && this.summons.some((s) => s.owner === wearer && alive(s))) {
      bonus += coneP(wearer, 'masquerade', 2)
    }
    switch (src.cone?.fx) {
      case 'goodnight':
        if (tgt.side !== src.side)
          bonus += coneP(src, 'goodnight', 1) * Math.min(coneP(src, 'goodnight', 2), this.debuffCount(tgt))
        break
      case 'swordplay':
        if (!o.isDot && src.flags.swordT === tgt) bonus += coneP(src, 'swordplay', 1) * (src.flags.swordN ?? 0)
        break
      case 'night':
        if (isPlain(o)) bonus += coneP(src, 'night', 3) * nightStacks(src)
        break
      case 'collapsing':
        if (isPlain(o)) bonus += coneP(src, 'collapsing', 1)
        break
    }
    const sharp = o.kind === 'ult' || o.kind === 'follow'
    return sharp && setOn(src, 'boklil') && sv(src, 'critR') >= 0.5 - NEAR ? bonus + 0.15 : bonus
  },

  critMult(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    let mult = 1 + sv(src, 'critD') + this.fivesCritD(src, tgt, o) + this.stdCritD(src, tgt, o)
    if (o.kind === 'ult' && src.cone?.fx === 'night') mult += coneP(src, 'night', 4) * nightStacks(src)
    return mult
  },

  /** The share of the damage that the target's defence lets through. */
  defMult(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    const half = defBase(src.lvl)
    let def = defOf(tgt) * (1 - clamp(sv(tgt, 'defDown') + this.vrofethaDef(tgt), 0, 1))
    if (o.kind === 'follow') def *= 1 - clamp(sv(src, 'followDefIgnore'), 0, 1)
    def *= 1 - clamp(bsum(src, 'defIgnore') + (o.defIgnore ?? 0), 0, 1)
    return half / (def + half)
  },

  /** The target's resistance to an element, before its limits. */
  resistance(src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
    const pen = sv(src, 'resPen') + (o.resPen ?? 0)
    if (tgt.side === 'ally') return sv(tgt, 'allRes') - pen
    const own = tgt.weak.includes(e) ? 0 : tgt.resist.includes(e) ? TUNING.resistRes : TUNING.defaultRes
    return own - pen - bsum(tgt, 'resDown') - bsum(tgt, RES_DOWN[e])
  },

  vulnMult(src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
    return 1 + sv(tgt, 'vuln') + sv(tgt, VULN[e]) + (o.isDot ? sv(tgt, 'dotVuln') : 0) + this.fivesVuln(src, tgt, o)
  },

  /** What weakens the source and protects the target. */
  reductionMult(src: BattleUnit, tgt: BattleUnit): number {
    let mult = (1 - clamp(sv(tgt, 'dr'), 0, 0.9)) * (1 - clamp(sv(src, 'dmgDealtDown'), 0, 0.9))
    if (tgt.side === 'ally') mult *= this.kitFx(tgt, 'taken', src) || 1
    return tgt.shield > 0 ? mult * (1 - coneP(tgt, 'texture', 5)) : mult
  },
})

type Damage = typeof damage
declare module '../battle.ts' {
  interface Battle extends Damage {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** The foe struck last, and how often in a row. */
    swordT?: BattleUnit
    swordN?: number
  }
}
