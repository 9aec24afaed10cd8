// The end of a game: its result is booked once, and moves records, points and trials.
import type { Game } from '../../../world/game.ts'
import type { Arena } from '../arena/arena.ts'
import { PARTS } from '../arena/holdings.ts'
import { type HdRecordRow, META, TRIALS } from '../tables/progress.ts'
import type { HdRun } from '../types.ts'
import { hdCustomRecords, hdRecords, recOrder } from './boards.ts'
import { hdAscLvl } from './progress.ts'
import { hd } from './record.ts'
import { ROWS } from './stored.ts'
import { summaryOf, trialDone } from './summary.ts'
import type { HdCrewRow, HdResultMeta, HdSummary } from './types.ts'

/** What the end needs of a game at a table. */
export interface HdTable {
  A?: Arena
  run?: HdRun
  /** The own seat. */
  seat: number
  names: readonly string[]
  /** Somebody went away meanwhile. */
  anyAway: boolean
}

// no English: an own name, translated where it is shown
const NAMELESS = 'Гробракс'

/** Results of tables: whoever ends a game twice gets the same one. */
const booked = new WeakMap<HdTable, HdSummary>()

const crewRow = ({ seat: own, names }: HdTable, { players }: HdRun, seat: number): HdCrewRow => {
  const { hero, lvl, deaths, st = { kills: 0, dmg: 0, heal: 0, gold: 0 } } = players[seat]
  return {
    seat,
    me: seat === own,
    name: names[seat] ?? '',
    hero: hero!,
    lvl,
    dmg: Math.round(st.dmg),
    heal: Math.round(st.heal),
    kills: st.kills,
    gold: Math.round(st.gold),
    deaths,
  }
}

/** The records, points, difficulties and trials that a result brings. */
function hdMetaClose(game: Game, s: HdSummary): HdResultMeta {
  const record = hd(game)
  const { win, diff, cleared, mode, build } = s
  const rec = hdKeepRow(game, s)
  const board = mode ? hdCustomRecords(game, diff) : hdRecords(game, diff)

  const before = hdAscLvl(game)
  const full = META.ascWin[diff]
  const asc = win ? full : Math.round((full * META.ascLoss * cleared) / s.waves)
  record.asc.pts += asc
  const { week: current } = record
  const week = Math.min(win ? META.weekWin : cleared * META.weekWave, Math.max(0, META.weekMax - current.pts))
  current.pts += week

  if (win && diff !== 'easy') record.open[mode ? 'customHard' : 'hard'] = true
  if (win && mode) {
    const pieces = [...PARTS.flatMap((slot) => build.kit?.[slot] ?? []), ...(build.gifts ?? [])]
    record.won = [...new Set([...(record.won ?? []), ...pieces])]
  }
  const { done } = record.trials
  const trials = TRIALS.filter((trial) => !done.includes(trial.id) && trialDone(trial, s)).map(({ id }) => id)
  done.push(...trials)
  return { place: board.indexOf(rec) + 1, rec, asc, ascLvl: [before, hdAscLvl(game)], week, trials }
}

/** Enters the result into the own rows; the worst ones of a difficulty make room. */
function hdKeepRow(game: Game, { hero, diff, cleared, time, stars, date, mode, build, crew }: HdSummary): HdRecordRow {
  const record = hd(game)
  const row: HdRecordRow = {
    name: game.state.name || NAMELESS,
    ...{ hero, diff, wave: cleared, time, stars, date },
    ...(mode && { mode, build: { kit: { ...build.kit }, gifts: [...(build.gifts ?? [])] } }),
    ...(crew && { crew: [...crew] }),
  }
  const rows = [...record.recs, row]
  const same = rows.filter((other) => other.diff === diff).sort(recOrder)
  record.recs = [...rows.filter((other) => other.diff !== diff), ...same.slice(0, ROWS)]
  return row
}

/** Ends the game that is played alone. Without an arena it was given up from outside. */
export function hdFinish(game: Game, A?: Arena, quit = false): HdSummary | undefined {
  const record = hd(game)
  const { run } = record
  if (!run) return record.last
  const [player] = run.players
  if (player.hero === undefined) {
    delete record.run
    return undefined
  }
  A?.toRun(run)
  const summary = summaryOf(run, player, !quit && A?.over === 'win', game.now())
  if (A && run.dmgFrom) summary.byFrom = run.dmgFrom
  hdKeepResult(game, summary)
  delete record.run
  game.emit({ t: 'autosave' })
  return summary
}

/** Books a result. */
export function hdKeepResult(game: Game, summary: HdSummary): void {
  const record = hd(game)
  const { hero, diff, wave, win, base, stars, date, crew } = summary
  const sum = { ...summary }
  summary.meta = hdMetaClose(game, summary)
  record.last = summary
  record.hist = [{ hero, diff, wave, win, base, stars, date, crew, sum }, ...record.hist].slice(0, META.hist)
}

/** Ends the own seat's game at a table. */
export function hdFinishNet(game: Game, table: HdTable, quit = false): HdSummary | undefined {
  const { A, run, seat, names, anyAway } = table
  if (!A || !run) return undefined
  const earlier = booked.get(table)
  if (earlier) return earlier
  A.toRun(run)
  const player = run.players[seat]
  const summary: HdSummary = {
    ...summaryOf(run, player, !quit && A.over === 'win', game.now(), player.st),
    crew: [...names],
    crewStay: !quit && !anyAway,
    crewRows: run.players.map((_, i) => crewRow(table, run, i)),
  }
  hdKeepResult(game, summary)
  booked.set(table, summary)
  game.emit({ t: 'autosave' })
  return summary
}
