// All strategy cards. Their order decides which card a draw finds.
import type { YurmRun } from '../types.ts'
import { bonds } from './cards/bonds.ts'
import { emblems } from './cards/emblems.ts'
import { fights } from './cards/fights.ts'
import { gear } from './cards/gear.ts'
import { growth } from './cards/growth.ts'
import { heroes } from './cards/heroes.ts'
import { purse } from './cards/purse.ts'
import { shop } from './cards/shop.ts'
import type { StratCards, StratQ } from './types.ts'

export const STRAT_Q: Readonly<Record<StratQ, string>> = { s: 'Серебро', g: 'Золото', p: 'Призма' }

export const STRATS: StratCards = { ...purse, ...shop, ...heroes, ...gear, ...fights, ...growth, ...bonds, ...emblems }

/** How much harder a card makes the foes, up to the seventh rank and beyond. */
const HARDER: Readonly<Record<StratQ, readonly [number, number]>> = { s: [0, 0], g: [1, 3], p: [3, 6] }
const HIGH_TIER = 7

export const stratDiff = ({ tier }: Pick<YurmRun, 'tier'>, q: StratQ): number => HARDER[q][tier < HIGH_TIER ? 0 : 1]
