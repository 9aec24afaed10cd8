// The board: who stands where, who is given a place, and three of a kind that become one of the next star.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { TEAM_CAP, TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { YurmItem, YurmMerge, YurmRun, YurmUnit, Zone } from '../types.ts'
import { yurmRun } from './record.ts'
import { yurmUnits } from './roster.ts'
import { yurmPrepOpen } from './shop.ts'
import { benchFree, sellValue, topStar, ZONES } from './units.ts'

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

/** How many may take part. Every gem makes room for one more. */
export function yurmTeamSize(game: Game, run: YurmRun): number {
  return Math.min(TEAM_CAP, run.lvl + game.yurmGems(run))
}

/** Moves a unit; whoever stands there takes its place. Gives why it can't. */
export function yurmMove(game: Game, fromZone: Zone, from: number, toZone: Zone, to: number): string | undefined {
  const run = yurmRun(game)
  if (!run || !yurmPrepOpen(run, 'move')) return 'phase'
  const [here, there] = [run.board[fromZone], run.board[toZone]]
  const leaves = (u: YurmUnit | null | undefined, zone: Zone): boolean => !!u?.lockN && zone !== 'bench'
  if (leaves(here[from], toZone) || leaves(there[to], fromZone)) return 'locked'
  if (toZone === 'bench' && to >= (run.benchCap ?? TUN.bench)) return 'locked'
  if (!here[from] || !(to in there) || (here === there && from === to)) return 'same'
  const joins = fromZone === 'bench' && toZone !== 'bench' && !there[to]
  if (joins && yurmDeployed(run).length >= yurmTeamSize(game, run)) return 'team'
  const unit = here[from]
  here[from] = there[to]
  there[to] = unit
}

/** Sends a unit where it is of most use: from the bench into the fight, and between the field and beside it. */
export function yurmPlace(game: Game, zone: Zone, slot: number): string | undefined {
  const run = yurmRun(game)
  const unit = run?.board[zone][slot]
  if (!run || !unit) return 'empty'
  const rows: Zone[] = UNITS[unit.id].pos === 'off' ? ['off', 'on'] : ['on', 'off']
  const row = rows.find((key) => key !== zone && run.board[key].includes(null))
  return row ? yurmMove(game, zone, slot, row, run.board[row].indexOf(null)) : 'full'
}

export function yurmSellValue(unit: YurmUnit): number {
  return sellValue(unit)
}

const board = extend(Game, {
  /** Makes one of every three. The first of them keeps its place and wears what it can; the other items go to the inventory. */
  yurmMerge(run: YurmRun): YurmMerge[] {
    const merged: YurmMerge[] = []
    for (let round = 0; round < MOST_ROUNDS; round++) {
      const units = yurmUnits(run).map(({ u }) => u)
      const group = three(run.extra ? [...units, run.extra] : units)
      if (!group) break
      const [kept, ...gone] = group
      const items: YurmItem[] = group.flatMap((u) => u.items ?? [])
      for (const zone of ZONES) run.board[zone] = run.board[zone].map((u) => (u && gone.includes(u) ? null : u))
      if (items.length) kept.items = items.slice(0, WORN)
      run.inv.push(...items.slice(WORN))
      if (run.extra && gone.includes(run.extra)) delete run.extra
      kept.star++
      merged.push({ id: kept.id, star: kept.star })
    }
    const free = benchFree(run)
    if (run.extra && free >= 0) run.board.bench[free] = run.extra
    delete run.extra
    return merged
  },
})

type Operations = typeof board
declare module '../../../world/game.ts' {
  interface Game extends Operations {}
}
