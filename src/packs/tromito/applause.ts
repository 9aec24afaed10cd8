// The three are always on a stage: their best moments bring applause, and applause brings energy.
import type { Battle } from '../../battle/battle.ts'
import { effects } from '../../battle/kit.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { TUNING, tuning } from '../../core/tuning.ts'

const numbers = tuning({ dusaithApplause: 6 })

/** The hall applauds `u`, and everybody on the stage gains energy. */
export function applause(battle: Battle, u: BattleUnit): void {
  const v = TUNING.dusaithApplause
  for (const ally of battle.allies) if (!ally.flags.away) battle.gainEnergy(ally, v)
  battle.push({ t: 'applause', text: battle.ask('cheer', u) ?? 'Зал аплодирует!', v })
}

effects({ applause: (battle, _f, src) => applause(battle, src) })

type Numbers = typeof numbers
declare module '../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../core/content/abilities.ts' {
  interface EffectKinds {
    applause: true
  }
}
declare module '../../battle/events.ts' {
  interface BattleEvents {
    /** `v` is the energy that it gives. */
    applause: { text: string; v: number }
  }
}
declare module '../../battle/moments.ts' {
  interface OwnMoments {
    /** own: what is said of the hall when it applauds this hero. */
    cheer(): string
  }
}
