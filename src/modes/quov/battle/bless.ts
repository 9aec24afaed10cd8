// The moments of a battle that the run's blessings and curios hear of.
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { blessFx } from './effects.ts'

type U = BattleUnit

/** What the blessings and curios hear of, and what each moment tells. */
export interface BlessMoments {
  start: object
  turn: { u: U }
  turnEnd: { u: U }
  act: { u: U; kind: ActionKind; hits: readonly U[] }
  follow: { u: U; hits: readonly U[] }
  heal: { u: U; amt: number; src: U | null }
  healGive: { src: U; u: U; amt: number }
  freeze: { src: U; tgt: U }
  break: { src: U; tgt: U; e: ElementId; dmg: number }
  kill: { src: U; tgt: U }
  hurt: { u: U; src: U; lost: number; shieldBefore: number }
  dot: { tgt: U; src: U }
  /** An ally has fallen below half of its health, for the first time in this battle. */
  low: { u: U }
}

/** A moment and what it tells. Testing the first narrows the second. */
type Told = { [M in keyof BlessMoments]: [moment: M, ctx: BlessMoments[M]] }[keyof BlessMoments]

/** What the moments tell. Each tells some of it. */
export type BlessContext = Partial<
  Pick<BlessMoments['hurt'], 'lost' | 'shieldBefore'> &
    Pick<BlessMoments['break'], 'e' | 'dmg'> &
    Pick<BlessMoments['act'], 'kind' | 'hits'> & { u: U; src: U | null; tgt: U; amt: number }
>

/** Tells the blessings and curios of a moment. What their effects cause calls up no others. */
export function bless(battle: Battle, ...told: Told): void {
  const [moment, ctx] = told
  const entries = battle.quov?.on[moment]
  if (!entries || battle.quovBusy) return
  battle.quovBusy = true
  try {
    for (const entry of entries) blessFx(battle, entry, ctx)
  } finally {
    battle.quovBusy = false
  }
}

export function quovLow(battle: Battle, u: U): void {
  if (!alive(u) || u.flags.lowSeen || u.hp >= 0.5 * u.maxHp) return
  u.flags.lowSeen = true
  bless(battle, 'low', { u })
}
