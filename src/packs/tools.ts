// What the rules of the packs' heroes share.
import type { ActionKind } from '../battle/hit-options.ts'
import { atkOf, best } from '../battle/stats.ts'
import type { BattleUnit } from '../battle/unit.ts'
import { clamp } from '../core/math.ts'
import { type TracedAbility, traceRatio, WRITTEN_FOR } from '../core/trace-levels.ts'

export { best }

/** The actions that count as an ally's own attack. */
export const OWN: ReadonlySet<ActionKind | undefined> = new Set(['basic', 'skill', 'ult', 'enhanced'] as const)

/** The colour of a status that announces a gain. */
export const GAIN = '#ffe080'

export const levelOf = ({ tr }: BattleUnit, ability: TracedAbility): number => tr?.[ability] ?? WRITTEN_FOR[ability]

/** What the numbers of a hero's ability are multiplied by at its level. */
export const levelRatio = (u: BattleUnit, ability: TracedAbility, help?: boolean): number =>
  traceRatio(ability, levelOf(u, ability), help)

/** A number that grows by steps of its own, from level 1 on. */
export const byLevel = (u: BattleUnit, ability: TracedAbility, curve: readonly number[]): number =>
  curve[clamp(levelOf(u, ability), 1, curve.length) - 1]

export const holds = ({ buffs }: BattleUnit, title: string): boolean => buffs.some(({ name }) => name === title)

/** Takes away the buff of this title and its companions, whose titles go on after a colon. */
export function strip(u: BattleUnit, title: string): void {
  u.buffs = u.buffs.filter(({ name }) => name !== title && !name.startsWith(`${title}:`))
}

/** The living ally other than `u` with the highest attack. */
export const strongest = (party: readonly BattleUnit[], u: BattleUnit): BattleUnit | undefined =>
  best(
    party.filter((ally) => ally !== u),
    atkOf,
  )

declare module '../battle/events.ts' {
  interface BattleEvents {
    /** A hero's counter `key` stands at `v` now. */
    stack: { u: BattleUnit; key: string; v: number; text?: string; col?: string }
  }
}
