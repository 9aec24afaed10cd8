// The board: who stands where, and who is given a place.
import type { Game } from '../../../world/game.ts'
import { yurmGems } from '../items/inventory.ts'
import { TEAM_CAP, TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { YurmRun, YurmUnit, Zone } from '../types.ts'
import { yurmRun } from './record.ts'
import { yurmDeployed } from './roster.ts'
import { yurmPrepOpen } from './shop.ts'
import { sellValue } from './units.ts'

/** How many may take part. Every gem makes room for one more. */
export function yurmTeamSize(game: Game, run: YurmRun): number {
  return Math.min(TEAM_CAP, run.lvl + yurmGems(game, run))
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
