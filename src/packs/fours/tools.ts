// Who brings the pack's rules into a battle, and finding them there.
import type { Battle } from '../../battle/battle.ts'
import { joins, withHero } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { heroesOf } from '../pack.ts'

export const fours = joins(({ allies }) => allies.some(({ charId }) => heroesOf('fours').includes(charId)))

// They answer an action in this order.
export const withBethoth = withHero('bethoth')
export const withTaiplo = withHero('taiplo')
export const withQuadyk = withHero('quadyk')
export const withVaglol = withHero('vaglol')

/** A hero of the party, who may have fallen. */
export const member = (battle: Battle, id: string): BattleUnit | undefined =>
  battle.ally(id) ?? battle.allies.find(({ charId }) => charId === id)
