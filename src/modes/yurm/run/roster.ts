// The units of a run: all of them, room for one more, and a gift.
import type { Game } from '../../../world/game.ts'
import type { UnitId, YurmGiveResult, YurmRun, YurmUnit, Zone } from '../types.ts'
import { tellRun } from './moments.ts'
import { benchFree, ZONES } from './units.ts'

interface Placed {
  zone: Zone
  i: number
  u: YurmUnit
}

/** Everybody, in the order of the board. */
export function yurmUnits({ board: zones }: YurmRun): Placed[] {
  return ZONES.flatMap((zone) => zones[zone].flatMap((u, i) => (u ? { zone, i, u } : [])))
}

/** Whether a copy can be taken in: on the bench, or because it merges at once. */
export function yurmRoomFor(run: YurmRun, id: UnitId): boolean {
  return benchFree(run) >= 0 || yurmUnits(run).filter(({ u }) => u.id === id && u.star === 1).length >= 2
}

/** Takes a copy out of the pool onto the bench. */
export function yurmGive(game: Game, run: YurmRun, id: UnitId): YurmGiveResult {
  run.pool[id]--
  const u: YurmUnit = { uid: ++run.uid, id, star: 1 }
  const free = benchFree(run)
  if (free < 0) run.extra = u
  else run.board.bench[free] = u
  const given = { u, merged: game.yurmMerge(run) }
  tellRun(game, 'given', run, id, given)
  return given
}
