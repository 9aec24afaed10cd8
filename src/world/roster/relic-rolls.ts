// What the stats of a relic piece are worth.
import { MAIN_VALUE, STAT_ROLL, type StatKey } from '../../core/content/stats.ts'

const round = (value: number, digits: number): number => Math.round(value * 10 ** digits) / 10 ** digits

/** Flat amounts are whole, speed has one decimal, shares are exact to a tenth of a percent. */
function shown(stat: StatKey, value: number): number {
  return round(value, stat === 'spd' ? 1 : /^(hp|atk|def)F$/.test(stat) ? 0 : 3)
}

/** The main stat at a relic level of 0 to 15. */
export function relicMain(stat: StatKey, level: number): number {
  const [base, step] = MAIN_VALUE[stat] ?? [0, 0]
  return shown(stat, base + step * level)
}

/** A sub-stat. It grows with the relic, a flat one with the team as well. */
export function relicSub(stat: StatKey, level: number, teamLevel: number, roll = 1): number {
  const [value, flat] = STAT_ROLL[stat] ?? [0, 0]
  return shown(stat, value * roll * (1 + level / 12) * (flat ? 1 + teamLevel / 80 : 1))
}

/** How good a relic is that is found at this team level. */
export const relicLevelAt = (teamLevel: number): number => Math.min(15, Math.floor(teamLevel / 3))
