// What the rules of the pack's heroes share.
import type { Battle } from '../../battle/battle.ts'
import { joins } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { heroesOf } from '../pack.ts'
import { best } from '../tools.ts'

export { best, byLevel, holds as hasBuff, levelRatio, OWN } from '../tools.ts'

/** The cones that answer moments of this pack, whoever wears them. */
const CONES = new Set(['breglukim', 'maveson', 'fright'])

export const fives = joins(({ allies }) =>
  allies.some(({ charId, cone }) => heroesOf('fives').includes(charId) || (!!cone && CONES.has(cone.fx))),
)

export function dropBuff(u: BattleUnit, title: string): void {
  if (u.buffs.some(({ name }) => name === title)) u.buffs = u.buffs.filter(({ name }) => name !== title)
}

/** The living foe with the most neighbours. */
export function crowded(battle: Battle): BattleUnit | undefined {
  const foes = battle.living
  return best(foes, (foe) => battle.adjacent(foes, foe).length)
}
