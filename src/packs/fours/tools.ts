// Who brings the pack's rules into a battle, and finding them there.
import type { Battle } from '../../battle/battle.ts'
import { joins } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { FOURS } from './pack.ts'

export const fours = joins(({ allies }) => allies.some(({ charId }) => Object.hasOwn(FOURS.KITS, charId)))

/** A hero of the party, who may have fallen. */
export const member = (battle: Battle, id: string): BattleUnit | undefined =>
  battle.ally(id) ?? battle.allies.find(({ charId }) => charId === id)
