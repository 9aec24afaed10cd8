// How stats, levels and experience grow.
import { clamp } from './math.ts'
import { TUNING } from './tuning.ts'

/** Experience from level L to L + 1, for L from 1 to 79. */
export const CHAR_EXP: readonly number[] = [
  200, 300, 500, 600, 1050, 1670, 2320, 3060, 3860, 4740, 5710, 6730, 7830, 9000, 10240, 11550, 12920, 14360, 15870, 16580, 16840,
  17100, 17370, 17640, 17910, 18190, 18480, 18760, 19040, 19340, 19630, 19930, 20220, 20530, 20840, 21140, 21450, 21760, 22080,
  22390, 25550, 29140, 32830, 36600, 40470, 44430, 48480, 52630, 56870, 61190, 65620, 70130, 74740, 79450, 84240, 89120, 94110,
  99190, 104350, 106240, 111830, 117530, 123320, 129210, 135200, 141290, 147480, 153780, 160170, 179260, 199920, 220920, 242260,
  263930, 285950, 308300, 331000, 354040, 377420,
]

/** The growth factor of a base stat. */
export const grow = (level: number): number => 1 + TUNING.growth * (Math.max(1, level) - 1)

/** The level cap of an ascension phase. */
export const ascCap = (phase: number): number => 20 + 10 * phase

/** The ascension phase that a level implies, for records that carry none. */
export const ascPhase = (level: number): number => clamp(Math.floor(level / 10) - 1, 0, 6)

/** `grow` with the jump right after an ascension, which fades towards the new cap. */
export const ascGrow = (level: number, phase: number): number =>
  grow(level) + (phase > 0 ? TUNING.ascJump * clamp((ascCap(phase) - level) / 10, 0, 1) : 0)

export const statAt = (base: number, level: number, phase?: number): number =>
  Math.round(base * (phase === undefined ? grow(level) : ascGrow(level, phase)))

export const expToNext = (level: number): number => CHAR_EXP[clamp(Math.round(level), 1, 79) - 1]

export const tlExpToNext = (level: number): number => 40 * level + 2 * level ** 2

/** What an amount on the account's scale is worth to a hero of this level. */
export const charExp = (n: number, level: number): number => Math.round((n * expToNext(level)) / tlExpToNext(level))

export const enemyExp = (level: number, mult?: number): number => Math.round((20 + 8 * level) * (mult || 1))

/** The base of weakness-break damage. */
export const breakBase = (level: number): number => 10 + 4 * level
