// The rules of a fight answer the moments of the battle, and those that only the board has:
//
//   joinFight({ start: (battle) => … })
import type { HitOptions } from '../../../battle/hit-options.ts'
import { joins } from '../../../battle/moments.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

/** Each folder is asked in the order in which it was loaded. */
export const joinFight = joins(({ yurm }) => !!yurm)

declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the power of a unit, as a share; what its damage is multiplied by. */
    power(): number
    amp(tgt: BattleUnit, o: HitOptions): number
    /** Added to the chance of a lucky hit, and to its damage. */
    lucky(): number
    luckyDmg(): number
    /** The party has struck this foe, which had `before` health. */
    partyHit(src: BattleUnit, o: HitOptions, dealt: number, before: number): void
    /** The foe is next: whoever can be faster acts before it. */
    beforeFoe(): void
    /** What its rescue from death costs, as a factor; it was saved. */
    rescueCost(): number
    rescued(): void
  }
}
