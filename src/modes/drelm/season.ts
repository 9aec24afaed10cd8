// The seasons of the score attack: which one is played, what it keeps, and how it passes on to the next.
import { extend, wrap } from '../../core/extend.ts'
import { dayNum, fromWrongClock } from '../../world/days.ts'
import { Game } from '../../world/game.ts'
import type { ScriptStep } from '../../world/script.ts'
import { drelmOf, perNode } from './record.ts'
import { SEASONS } from './seasons.ts'
import { TALES } from './tales.ts'
import { TUN } from './tuning.ts'
import type { DrelmRecord, DrelmSeason, DrelmStage, DrelmStageInfo, DrelmStageRecord } from './types.ts'

const ALL_STARS = 3

/** A stage that comes over from the last season. */
const carried = (): DrelmStageRecord => ({
  best: 0,
  nodes: perNode(() => 0),
  stars: [true, true, true],
  clear: true,
  quick: true,
  team: perNode(() => []),
  caco: perNode(() => ''),
})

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
  return Math.floor(dayNum(game.now()) / TUN.days)
}

export function drelmSeason(game: Game): DrelmSeason {
  return SEASONS[drelm(game).period % SEASONS.length]
}

export function drelmUnlocked(game: Game): boolean {
  return !!game.state.flags.drelm_open
}

/** Ends a season whose days are over and begins the current one. False when there is nothing to end. */
export function drelmSync(game: Game): boolean {
  const record = drelm(game)
  const now = drelmPeriod(game)
  if (now <= record.period && !fromWrongClock(record.period * TUN.days, dayNum(game.now()))) return false
  if (game.drelmTold()) game.drelmFinish()
  const paid = game.drelmClaimAll()
  const { id, stages } = drelmSeason(game)
  const dropped = !!record.run
  const top = stages.reduce((highest, { n }) => (drelmStars(game, n) === ALL_STARS ? n : highest), 0)
  const best = stages.map(({ n }) => record.st[n]?.best ?? 0)
  record.hist = [...record.hist, { period: record.period, season: id, stars: drelmStarTotal(game), best }].slice(-TUN.histMax)
  record.top3 = Math.min(top, TUN.quickMax)
  record.period = now
  Object.assign(record, { st: {}, got: [], fiction: [], free: {}, seen: {}, run: null })
  for (let n = 1; n <= record.top3; n++) {
    record.st[n] = carried()
    record.free[n] = true
  }
  game.toast('Гриплут обновлён')
  if (dropped) game.toast('Сезон сменился, незавершённая история закрыта.')
  if (paid.length) game.toast(`Незабранные награды прошлого сезона: ${paid.join(', ')}`)
  return true
}

/** The same, whenever nothing stands in the way. */
export function drelmRefresh(game: Game): boolean {
  return drelmUnlocked(game) && !game.battle && drelmSync(game)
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

/** The highest open stage. */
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

wrap(
  Game,
  'repair',
  (previous) =>
    function (stored) {
      previous.call(this, stored)
      drelmRefresh(this)
    },
)

type Season = typeof season
declare module '../../world/game.ts' {
  interface Game extends Season {}
}
