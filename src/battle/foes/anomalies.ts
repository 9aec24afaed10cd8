// Anomalies of a foe: damage over time, ice and what heroes add. In some parties a new kind makes the old ones burst.
import type { ElementId } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { DOT_ELEM } from '../abilities/dots.ts'
import { Battle } from '../battle.ts'
import { effects } from '../kit.ts'
import { sv } from '../stats.ts'
import type { BattleDotType, BattleUnit } from '../unit.ts'

/** Those that are no damage over time. Heroes add theirs by merging. */
export interface AnomalyKinds {
  freeze: true
}

export interface Anomaly {
  kind: BattleDotType | keyof AnomalyKinds
  e: ElementId
  /** What it would still deal. */
  dmg: number
}

/** Whether old anomalies burst in this battle. */
export function chaosOn(battle: Battle): boolean {
  return !!battle.ask('chaosOn')
}

const anomalies = extend(Battle, {
  anomalies({ dots, frozen, frozenSrc, frozenDmg }: BattleUnit): Anomaly[] {
    const list: Anomaly[] = dots.map(({ type, dmg, stacks, turns }) => ({
      kind: type,
      e: DOT_ELEM[type],
      dmg: dmg * stacks * Math.max(1, turns),
    }))
    if (frozen && frozenSrc) list.push({ kind: 'freeze', e: 'ice', dmg: frozenDmg })
    return list
  },

  /** A new kind of anomaly is about to land on a foe; the old ones may burst and kill it. */
  disorder(src: BattleUnit, foe: BattleUnit, kind: Anomaly['kind']): void {
    if (src.side !== 'ally' || foe.side !== 'enemy' || !chaosOn(this)) return
    const old = this.anomalies(foe).filter((anomaly) => anomaly.kind !== kind)
    if (old.length) this.chaosBurst(src, foe, old)
  },

  /** All that is pending, in the element of its greatest part. */
  burstOf(old: readonly Anomaly[]): { dmg: number; e: ElementId } {
    const greatest = old.reduce((best, anomaly) => (anomaly.dmg > best.dmg ? anomaly : best))
    return { dmg: old.reduce((sum, { dmg }) => sum + dmg, 0), e: greatest.e }
  },

  /** How much stronger bursts of anomalies are from this unit. */
  burstBonus(src: BattleUnit): number {
    return 1 + sv(src, 'chaosP') + this.sum('burstBonus', src)
  },

  /** The old anomalies deal at once what they had left, and more. */
  chaosBurst(src: BattleUnit, foe: BattleUnit, old: readonly Anomaly[]): void {
    const kinds = new Set(old.map(({ kind }) => kind))
    foe.dots = foe.dots.filter(({ type }) => !kinds.has(type))
    // The ice has burst; what is left of it only costs the turn.
    if (kinds.has('freeze')) Object.assign(foe, { frozenDmg: 0, frozenSrc: null })
    this.push({ t: 'chaos', u: foe, text: 'Хаос!' })
    const { dmg, e } = this.burstOf(old)
    const fixed = dmg * TUNING.chaosMult * this.burstBonus(src)
    this.hit(src, foe, 0, { fixed, e, isDot: true, label: 'Хаос' })
    this.tell('chaos', src, foe)
  },
})

effects({
  chaosAll(battle, _f, src) {
    for (const foe of battle.living) {
      const old = battle.anomalies(foe)
      if (old.length) battle.chaosBurst(src, foe, old)
    }
  },
})

type Anomalies = typeof anomalies
declare module '../battle.ts' {
  interface Battle extends Anomalies {}
}
declare module '../events.ts' {
  interface BattleEvents {
    chaos: { u: BattleUnit; text: string }
  }
}
declare module '../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The anomalies of every foe burst. */
    chaosAll: true
  }
}
