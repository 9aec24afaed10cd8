// The units of a run: all of them, room for one more, a gift, and three of a kind that become one of the next star.
import type { Game } from '../../../world/game.ts'
import type { UnitId, YurmGiveResult, YurmItem, YurmMerge, YurmRun, YurmUnit, Zone } from '../types.ts'
import { keepGrowth } from './growth.ts'
import { tellRun } from './moments.ts'
import { benchFree, topStar, ZONES } from './units.ts'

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
  const given = { u, merged: yurmMerge(run) }
  tellRun(game, 'given', run, id, given)
  return given
}

/** Merges that can follow from one another. */
const MOST_ROUNDS = 20
const WORN = 3

/** The first three of a kind, in the order in which they stand; whoever is promoted comes first. */
function three(units: readonly YurmUnit[]): YurmUnit[] | undefined {
  const kinds = new Map<string, YurmUnit[]>()
  for (const u of units) {
    if (u.star >= topStar(u)) continue
    const kind = `${u.id} ${u.star}`
    kinds.set(kind, [...(kinds.get(kind) ?? []), u])
  }
  const same = [...kinds.values()].find(({ length }) => length >= 3)
  return same?.sort((a, b) => Number(!!b.lv) - Number(!!a.lv)).slice(0, 3)
}

/** Those who take part: on the field, then beside it. */
export function yurmDeployed({ board: { on, off } }: YurmRun): YurmUnit[] {
  return [...on, ...off].filter((u) => u !== null)
}

/** Makes one of every three. The first of them keeps its place and wears what it can; the other items go to the inventory. */
export function yurmMerge(run: YurmRun): YurmMerge[] {
  const merged: YurmMerge[] = []
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const units = yurmUnits(run).map(({ u }) => u)
    const group = three(run.extra ? [...units, run.extra] : units)
    if (!group) break
    const [kept, ...gone] = group
    const items: YurmItem[] = group.flatMap((u) => u.items ?? [])
    for (const zone of ZONES) run.board[zone] = run.board[zone].map((u) => (u && gone.includes(u) ? null : u))
    if (items.length) kept.items = items.slice(0, WORN)
    keepGrowth(kept, group)
    run.inv.push(...items.slice(WORN))
    if (run.extra && gone.includes(run.extra)) delete run.extra
    kept.star++
    merged.push({ id: kept.id, star: kept.star })
  }
  const free = benchFree(run)
  if (run.extra && free >= 0) run.board.bench[free] = run.extra
  delete run.extra
  return merged
}
