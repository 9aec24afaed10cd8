// The three are always on a stage: their best moments bring applause, and applause brings energy.
import { Battle } from '../../battle/battle.ts'
import { effects } from '../../battle/kit.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { extend } from '../../core/extend.ts'
import { TUNING, tuning } from '../../core/tuning.ts'

const numbers = tuning({ dusaithApplause: 6 })

const hall = extend(Battle, {
  /** The hall applauds `u`, and everybody on the stage gains energy. */
  applause(u: BattleUnit): void {
    const v = TUNING.dusaithApplause
    for (const ally of this.allies) if (!ally.flags.away) this.gainEnergy(ally, v)
    this.push({ t: 'applause', text: this.ask('cheer', u) ?? 'Зал аплодирует!', v })
  },
})

effects({ applause: (battle, _f, src) => battle.applause(src) })

type Hall = typeof hall
declare module '../../battle/battle.ts' {
  interface Battle extends Hall {}
}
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
