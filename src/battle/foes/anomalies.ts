// Anomalies of a foe: damage over time, ice and what heroes add. In some parties a new kind makes the old ones burst.
import type { ElementId } from '../../core/elements.ts'
import { TUNING } from '../../core/tuning.ts'
import { DOT_ELEM } from '../abilities/dots.ts'
import type { Battle } from '../battle.ts'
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
  /** Takes it off the foe. */
  end(): void
}

/** Whether old anomalies burst in this battle. */
export function chaosOn(battle: Battle): boolean {
  return !!battle.ask('chaosOn')
}

/** The old anomalies deal at once what they had left, and more. */
function chaosBurst(battle: Battle, src: BattleUnit, foe: BattleUnit, old: readonly Anomaly[]): void {
  for (const { end } of old) end()
  battle.push({ t: 'chaos', u: foe, text: 'Хаос!' })
  const { dmg, e } = burstOf(old)
  const fixed = dmg * TUNING.chaosMult * burstBonus(battle, src)
  battle.hit(src, foe, 0, { fixed, e, isDot: true, label: 'Хаос' })
  battle.tell('chaos', src, foe)
}

/** A new kind of anomaly is about to land on a foe; the old ones may burst and kill it. */
export function disorder(battle: Battle, src: BattleUnit, foe: BattleUnit, kind: Anomaly['kind']): void {
  if (src.side !== 'ally' || foe.side !== 'enemy' || !chaosOn(battle)) return
  const old = anomalies(battle, foe).filter((anomaly) => anomaly.kind !== kind)
  if (old.length) chaosBurst(battle, src, foe, old)
}

/** All that is pending, in the element of its greatest part. */
export function burstOf(old: readonly Anomaly[]): { dmg: number; e: ElementId } {
  const greatest = old.reduce((best, anomaly) => (anomaly.dmg > best.dmg ? anomaly : best))
  return { dmg: old.reduce((sum, { dmg }) => sum + dmg, 0), e: greatest.e }
}

/** How much stronger bursts of anomalies are from this unit. */
export function burstBonus(battle: Battle, src: BattleUnit): number {
  return 1 + sv(src, 'chaosP') + battle.sum('burstBonus', src)
}

export function anomalies(battle: Battle, foe: BattleUnit): Anomaly[] {
  const list: Anomaly[] = foe.dots.map((dot) => ({
    kind: dot.type,
    e: DOT_ELEM[dot.type],
    dmg: dot.dmg * dot.stacks * Math.max(1, dot.turns),
    end() {
      foe.dots = foe.dots.filter((other) => other !== dot)
    },
  }))
  // Once the ice has burst, what is left of it only costs the turn.
  const end = () => void Object.assign(foe, { frozenDmg: 0, frozenSrc: null })
  if (foe.frozen && foe.frozenSrc) list.push({ kind: 'freeze', e: 'ice', dmg: foe.frozenDmg, end })
  battle.tell('anomalies', foe, list)
  return list
}

effects({
  chaosAll(battle, _f, src) {
    for (const foe of battle.living) {
      const old = anomalies(battle, foe)
      if (old.length) chaosBurst(battle, src, foe, old)
    }
  },
})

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
