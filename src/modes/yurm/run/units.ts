// What every rule asks of a unit and of the board: cost, copies, price, free places.
import { TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { Board, Cost, UnitId, YurmRun, YurmUnit, Zone } from '../types.ts'

/** The order in which the board is looked through. */
export const ZONES: readonly Zone[] = ['on', 'off', 'bench']
export const ZONE_SIZE: Readonly<Record<Zone, number>> = { on: TUN.onField, off: TUN.offField, bench: TUN.bench }

export const emptyBoard = (): Board => {
  const row = (zone: Zone) => Array.from({ length: ZONE_SIZE[zone] }, () => null)
  return { on: row('on'), off: row('off'), bench: row('bench') }
}

type Ranked = Pick<YurmUnit, 'id' | 'star' | 'lv'>

export const costOf = ({ id, lv }: Pick<YurmUnit, 'id' | 'lv'>): Cost => (lv ? 5 : UNITS[id].cost)

/** The highest star that the unit can reach. */
export const topStar = (unit: Pick<YurmUnit, 'id' | 'lv'>): number => TUN.maxStar[costOf(unit)]

/** How many copies of the pool a unit of this star stands for. */
export const copiesOf = (star: number): number => 3 ** (star - 1)

export function sellValue(unit: Ranked): number {
  const cost = costOf(unit)
  if (unit.star === 1) return cost
  const copies = copiesOf(unit.star)
  return cost === 1 ? copies : copies * cost - 1
}

/** The first free place of the bench, or −1. */
export function benchFree({ board, benchCap = TUN.bench }: Pick<YurmRun, 'board' | 'benchCap'>): number {
  return board.bench.slice(0, benchCap).indexOf(null)
}

/** Takes three copies out of the pool and puts the unit that they make onto the bench. False when there aren't so many, or no room. */
export function giveDouble(run: YurmRun, id: UnitId): boolean {
  const free = benchFree(run)
  if (free < 0 || run.pool[id] < 3) return false
  run.pool[id] -= 3
  run.board.bench[free] = { uid: ++run.uid, id, star: 2 }
  return true
}
