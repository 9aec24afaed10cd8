// What a finished battle of the training range comes to.
import type { Battle } from '../../battle/battle.ts'
import { cycleOf } from '../cycles.ts'
import { KINDS } from './tables.ts'
import type { RangeKind, RangeReport } from './types.ts'

/**
 * The order of tests matters: fleeing outranks the limit, and the limit outranks win or loss. A
 * battle without a result and without a stop counts as lost.
 */
export function kindOf({ result, rangeStop, enemies }: Battle): RangeKind {
  if (result?.fled) return 'abort'
  if (rangeStop) return 'limit'
  if (!result?.win) return 'lose'
  // One foe that went away alive is enough to make a win 'left'.
  return enemies.some(({ gone, dead }) => gone && !dead) ? 'left' : 'win'
}

/**
 * Needs a battle of the range: both rangeStat and opts.range are taken for granted.
 */
export function reportOf(battle: Battle): RangeReport {
  const { clock, opts, wave, waves, enemies } = battle
  const { total, taken, heroes, foes, ...stat } = battle.rangeStat!
  const { breaks, downs, turns, firstBreak, selfKills, edited, hacked, seed } = stat
  const kind = kindOf(battle)
  // Capped at the limit, and the damage per cycle divides by the capped number: 9000 in 3 cycles
  // gives 3000.
  const cycles = Math.min(cycleOf(clock), opts.range!.cycles)
  const gone = kind === 'left' ? enemies.filter((u) => u.gone && !u.dead) : []
  return {
    ...{ breaks, downs, turns, firstBreak, selfKills, edited, hacked, seed },
    kind,
    name: KINDS[kind],
    cycles,
    total: Math.round(total),
    perCycle: Math.round(total / cycles),
    taken: Math.round(taken),
    wave: wave + 1,
    waves: waves.length,
    heroes: [...heroes.values()].sort((a, b) => b.dmg - a.dmg),
    foes: [...foes.values()],
    delta: null,
    left: gone.map(({ name, hp, maxHp }) => ({ name, hp: Math.round((100 * hp) / maxHp) })),
  }
}
