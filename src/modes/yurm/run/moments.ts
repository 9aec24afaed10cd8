// The moments of a run at which its rules join it: special units, cards, affixes, environments, perks and goals. Each answers
// from its own folder:
//
//   joinRun({ node: (game, run) => … })
import type { Battle } from '../../../battle/battle.ts'
import type { Game } from '../../../world/game.ts'
import type { YurmChoice, YurmChosen, YurmItemRefusal } from '../items/choice.ts'
import type {
  Cost,
  NodeKind,
  UnitId,
  YurmFoeMods,
  YurmGiveResult,
  YurmItem,
  YurmOutcome,
  YurmRun,
  YurmSummary,
  YurmUnit,
} from '../types.ts'
import type { YurmChoices } from './lifecycle.ts'

/** What is told, to everybody in the order in which they were loaded. */
interface Told {
  /** A run has begun; it is over. */
  begun(run: YurmRun, choices: YurmChoices): void
  closed(run: YurmRun, summary: YurmSummary, cleared: boolean): void
  /** Another plane begins, before its first node does. A node begins. */
  plane(run: YurmRun): void
  node(run: YurmRun): void

  /** New cards are in the shop; the player asked for them, and perhaps paid. */
  shop(run: YurmRun): void
  refreshed(run: YurmRun, paid: boolean): void
  bought(run: YurmRun, id: UnitId, result: YurmGiveResult): void
  levels(run: YurmRun, ups: number): void
  sold(run: YurmRun, unit: YurmUnit): void
  given(run: YurmRun, id: UnitId, given: YurmGiveResult): void
  /** An item comes into the inventory; one was put on a unit. */
  found(run: YurmRun, item: string): void
  worn(run: YurmRun): void
  /** Items of the inventory were put together; a tool was used on a unit; the open choice was made, or refused. */
  combined(run: YurmRun, used: readonly YurmItem[], made: readonly YurmItem[]): void
  toolUsed(run: YurmRun, tool: string): void
  chose(run: YurmRun): void

  /** Units are offered; the supply is open; one of it was taken, or none. `last` is the last supply of its plane. */
  offer(run: YurmRun, units: UnitId[]): void
  supply(run: YurmRun): void
  supplied(run: YurmRun, left: readonly { id: UnitId; item?: string }[], last: boolean): void

  /** The foes of a fight. */
  foes(run: YurmRun, mods: YurmFoeMods, kind: NodeKind): void
  /** The fight is over, before it is settled; what it pays is known. */
  fought(run: YurmRun, battle: Battle): void
  paid(run: YurmRun, out: YurmOutcome): void
}

/** What is asked. Whoever was loaded last is asked first, and the first answer holds. */
interface Asked {
  /** What a run begins with in place of the player's choices. */
  entered(choices: YurmChoices): YurmChoices
  /** Heroes beside the team for whom items are wanted. */
  wanted(run: YurmRun): readonly UnitId[]
  /** Takes an option of a kind that others have added. */
  taken(run: YurmRun, option: YurmChoice['options'][number]): YurmItemRefusal | YurmChosen | undefined
  /** The unit's cost that a card of the shop has. */
  cost(run: YurmRun, lvl: number): Cost | undefined
  /** What experience costs now. */
  expCost(run: YurmRun): number | undefined
  /** True keeps experience that wasn't bought from the run. */
  noExp(run: YurmRun, amount: number): true | undefined
  interest(run: YurmRun): number | undefined
  streakGold(streak: number, gold: number): number | undefined
  /** What comes in the place of an item. */
  swapped(run: YurmRun, item: string): string | undefined
  countdown(run: YurmRun, kind: NodeKind, av: number): number | undefined
  /** The way of an encounter by which its foes are measured. */
  branch(kind: NodeKind): number | undefined
  /** No health is left. True saves the run. */
  saved(run: YurmRun, out: YurmOutcome): true | undefined
}

type Moments = Told & Asked
type Rules = { [M in keyof Moments]?: (game: Game, ...args: Parameters<Moments[M]>) => ReturnType<Moments[M]> }
type Rule = (...args: unknown[]) => unknown

const RULES: Partial<Record<keyof Moments, Rule[]>> = {}

export function joinRun(rules: Rules): void {
  for (const [moment, rule] of Object.entries(rules) as [keyof Moments, Rule][]) RULES[moment] = [...(RULES[moment] ?? []), rule]
}

export function tellRun<M extends keyof Told>(game: Game, moment: M, ...args: Parameters<Told[M]>): void {
  for (const rule of RULES[moment] ?? []) rule(game, ...args)
}

export function askRun<M extends keyof Asked>(
  game: Game,
  moment: M,
  ...args: Parameters<Asked[M]>
): ReturnType<Asked[M]> | undefined {
  for (const rule of RULES[moment]?.toReversed() ?? []) {
    const answer = rule(game, ...args)
    if (answer !== undefined) return answer as ReturnType<Asked[M]>
  }
}
