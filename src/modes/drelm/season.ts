// The seasons of the score attack: which one is played, and what it keeps.
import { extend } from '../../core/extend.ts'
import { dayNum } from '../../world/days.ts'
import { Game } from '../../world/game.ts'
import type { ScriptStep } from '../../world/script.ts'
import { drelmOf } from './record.ts'
import { SEASONS } from './seasons.ts'
import { TALES } from './tales.ts'
import { TUN } from './tuning.ts'
import type { DrelmRecord, DrelmSeason, DrelmStage, DrelmStageInfo } from './types.ts'

export const ALL_STARS = 3

/** What keeps the player out for now. */
export function drelmBlocked(game: Game): string | null {
  const { guest, party } = game.state
  return guest && party.length === 1 ? 'Пока отряд разделён, истории Флизирон подождут.' : null
}

/** The first open stage that was not passed yet, or else the last one. */
export function drelmFirstStage(game: Game): number {
  const { stages } = drelmSeason(game)
  const { st } = drelm(game)
  return stages.find(({ n }) => drelmOpen(game, n) && !st[n]?.clear)?.n ?? stages.length
}

export function drelmMapInfo(game: Game): DrelmStageInfo[] {
  const { st, free } = drelm(game)
  return drelmSeason(game).stages.map(({ n }) => ({
    n,
    open: drelmOpen(game, n),
    clear: !!st[n]?.clear,
    quick: !!st[n]?.quick,
    best: st[n]?.best ?? 0,
    stars: drelmStars(game, n),
    free: !!free[n],
  }))
}

export function drelmPeriod(game: Game): number {
  return Math.max(0, Math.floor(dayNum(game.now()) / TUN.days))
}

export function drelmSeason(game: Game): DrelmSeason {
  return SEASONS[drelm(game).period % SEASONS.length]
}

export function drelmUnlocked(game: Game): boolean {
  return !!game.state.flags.drelm_open
}

/** The first stage is open, every other one once the stage before was passed. */
export function drelmOpen(game: Game, n: number): boolean {
  return !!drelmStage(game, n) && (n === 1 || !!drelm(game).st[n - 1]?.clear)
}

/** A stage has all stars, too, once a later one has them all. */
export function drelmStars(game: Game, n: number): number {
  const { st } = drelm(game)
  const own = (stage: number): number => st[stage]?.stars.filter(Boolean).length ?? 0
  const later = drelmSeason(game).stages.some((stage) => stage.n > n && own(stage.n) === ALL_STARS)
  return later ? ALL_STARS : own(n)
}

export function drelmStarTotal(game: Game): number {
  return drelmSeason(game).stages.reduce((sum, { n }) => sum + drelmStars(game, n), 0)
}

export function drelmDaysLeft(game: Game): number {
  return Math.max(1, (drelm(game).period + 1) * TUN.days - dayNum(game.now()))
}

/** Whether something follows the telling of stage `n`. */
export function drelmAfterDue(game: Game, n: number): boolean {
  return n === 1 && game.cond('?drelm_decor=listen')
}

export function drelm(game: Game): DrelmRecord {
  const record = drelmOf(game.state)
  if (record.period < 0) record.period = drelmPeriod(game)
  return record
}

export function drelmStage(game: Game, n: number): DrelmStage | null {
  return drelmSeason(game).stages[n - 1] ?? null
}

/** The highest open stage. @public */
export function drelmTopStage(game: Game): number {
  let n = 1
  while (drelmOpen(game, n + 1)) n++
  return n
}

const season = extend(Game, {
  /** The next tale, for a scene that tells it. */
  drelmTaleLines(): ScriptStep[] {
    const record = drelm(this)
    const told = (i: number) => TALES[i % TALES.length]
    let i = record.tale
    for (let tried = 0; tried < TALES.length && !this.cond(told(i).need); tried++) i++
    record.tale = (i % TALES.length) + 1
    return [...told(i).lines]
  },
})

type Season = typeof season
declare module '../../world/game.ts' {
  interface Game extends Season {}
}
