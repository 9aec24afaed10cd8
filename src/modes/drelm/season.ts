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
  const { stages } = game.drelmSeason()
  const { st } = game.drelm()
  return stages.find(({ n }) => game.drelmOpen(n) && !st[n]?.clear)?.n ?? stages.length
}

export function drelmMapInfo(game: Game): DrelmStageInfo[] {
  const { st, free } = game.drelm()
  return game.drelmSeason().stages.map(({ n }) => ({
    n,
    open: game.drelmOpen(n),
    clear: !!st[n]?.clear,
    quick: !!st[n]?.quick,
    best: st[n]?.best ?? 0,
    stars: game.drelmStars(n),
    free: !!free[n],
  }))
}

const season = extend(Game, {
  drelm(): DrelmRecord {
    const record = drelmOf(this.state)
    if (record.period < 0) record.period = this.drelmPeriod()
    return record
  },

  drelmPeriod(): number {
    return Math.floor(dayNum(this.now()) / TUN.days)
  },

  drelmSeason(): DrelmSeason {
    return SEASONS[this.drelm().period % SEASONS.length]
  },

  drelmUnlocked(): boolean {
    return !!this.state.flags.drelm_open
  },

  /** Ends a season whose days are over and begins the current one. False when there is nothing to end. */
  drelmSync(): boolean {
    const record = this.drelm()
    const now = this.drelmPeriod()
    if (now <= record.period && !fromWrongClock(record.period * TUN.days, dayNum(this.now()))) return false
    if (this.drelmTold()) this.drelmFinish()
    const paid = this.drelmClaimAll()
    const { id, stages } = this.drelmSeason()
    const dropped = !!record.run
    const top = stages.reduce((highest, { n }) => (this.drelmStars(n) === ALL_STARS ? n : highest), 0)
    const best = stages.map(({ n }) => record.st[n]?.best ?? 0)
    record.hist = [...record.hist, { period: record.period, season: id, stars: this.drelmStarTotal(), best }].slice(-TUN.histMax)
    record.top3 = Math.min(top, TUN.quickMax)
    record.period = now
    Object.assign(record, { st: {}, got: [], fiction: [], free: {}, seen: {}, run: null })
    for (let n = 1; n <= record.top3; n++) {
      record.st[n] = carried()
      record.free[n] = true
    }
    this.toast('Гриплут обновлён')
    if (dropped) this.toast('Сезон сменился, незавершённая история закрыта.')
    if (paid.length) this.toast(`Незабранные награды прошлого сезона: ${paid.join(', ')}`)
    return true
  },

  /** The same, whenever nothing stands in the way. */
  drelmRefresh(): boolean {
    return this.drelmUnlocked() && !this.battle && this.drelmSync()
  },

  drelmStage(n: number): DrelmStage | null {
    return this.drelmSeason().stages[n - 1] ?? null
  },

  /** The first stage is open, every other one once the stage before was passed. */
  drelmOpen(n: number): boolean {
    return !!this.drelmStage(n) && (n === 1 || !!this.drelm().st[n - 1]?.clear)
  },

  /** The highest open stage. */
  drelmTopStage(): number {
    let n = 1
    while (this.drelmOpen(n + 1)) n++
    return n
  },

  /** A stage has all stars, too, once a later one has them all. */
  drelmStars(n: number): number {
    const { st } = this.drelm()
    const own = (stage: number): number => st[stage]?.stars.filter(Boolean).length ?? 0
    const later = this.drelmSeason().stages.some((stage) => stage.n > n && own(stage.n) === ALL_STARS)
    return later ? ALL_STARS : own(n)
  },

  drelmStarTotal(): number {
    return this.drelmSeason().stages.reduce((sum, { n }) => sum + this.drelmStars(n), 0)
  },

  drelmDaysLeft(): number {
    return Math.max(1, (this.drelm().period + 1) * TUN.days - dayNum(this.now()))
  },

  /** The next tale, for a scene that tells it. */
  drelmTaleLines(): ScriptStep[] {
    const record = this.drelm()
    const told = (i: number) => TALES[i % TALES.length]
    let i = record.tale
    for (let tried = 0; tried < TALES.length && !this.cond(told(i).need); tried++) i++
    record.tale = (i % TALES.length) + 1
    return [...told(i).lines]
  },

  /** Whether something follows the telling of stage `n`. */
  drelmAfterDue(n: number): boolean {
    return n === 1 && this.cond('?drelm_decor=listen')
  },
})

wrap(
  Game,
  'repair',
  (previous) =>
    function (stored) {
      previous.call(this, stored)
      this.drelmRefresh()
    },
)

type Season = typeof season
declare module '../../world/game.ts' {
  interface Game extends Season {}
}
