// What the rules of the pack's heroes share.
import type { Battle } from '../../battle/battle.ts'
import { pack } from '../../battle/packs.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { best } from '../fours/tools.ts'
import { FIVES } from './pack.ts'

export { best, byLevel, holds as hasBuff, levelRatio, OWN } from '../fours/tools.ts'

/** The cones that answer moments of this pack, whoever wears them. */
const CONES = new Set(['breglukim', 'maveson', 'fright'])

export const fives = pack(({ charId, cone }) => Object.hasOwn(FIVES.KITS, charId) || (!!cone && CONES.has(cone.fx)))

/** How numbers grow from level 1 on: those of healing, and those that start at a half. */
export const GENTLE = [0.6667, 0.7083, 0.75, 0.7917, 0.8333, 0.8667, 0.9, 0.9333, 0.9667, 1, 1.0333, 1.0667]
export const STEEP = [0.5, 0.55, 0.6, 0.65, 0.7, 0.75, 0.8125, 0.875, 0.9375, 1, 1.05, 1.1]

export function dropBuff(u: BattleUnit, title: string): void {
  if (u.buffs.some(({ name }) => name === title)) u.buffs = u.buffs.filter(({ name }) => name !== title)
}

/** The living foe with the most neighbours. */
export function crowded(battle: Battle): BattleUnit | undefined {
  const foes = battle.living
  return best(foes, (foe) => battle.adjacent(foes, foe).length)
}
