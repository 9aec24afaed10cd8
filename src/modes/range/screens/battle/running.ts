// Whether a battle belongs to the training range.
import type { Battle } from '../../../../battle/battle.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { BattleOptions } from '../../../../world/battle-options.ts'
import type { RangeOptions } from '../../types.ts'

export type RangeBattle = Battle & { opts: BattleOptions & { range: RangeOptions } }

export const isRange = (battle: Battle | null | undefined): battle is RangeBattle => !!battle?.opts.range

/** The running battle, if it is one of the range. */
export function rangeBattle({ game }: UI): RangeBattle | undefined {
  const battle = game?.battle
  return isRange(battle) ? battle : undefined
}
