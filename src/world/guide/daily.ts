// The daily training: every hour brings new tasks, whose activity fills a scale of five rewards.
import { wrap } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { makeRandom } from '../../core/random.ts'
import { TUNING } from '../../core/tuning.ts'
import { turned } from '../days.ts'
import { Game } from '../game.ts'
import { TL_MAX } from '../levels.ts'
import { addGrobraxExp, grobraxLevel } from '../rewards/experience.ts'
import { amount, between, id, listOf, mapOf, mark, recordLike, withOthers } from '../saves/checks.ts'
import { changesByItself } from '../saves/reading.ts'
import { ownRecord } from '../state.ts'
import {
  activityLine,
  DAILY_FULL,
  DAILY_POOL,
  DAILY_REWARDS,
  DAILY_STEPS,
  type DailyTask,
  EQUILIBRIUM_AT,
  GUIDE_DAILY,
} from './daily-table.ts'
import { IN_GUIDE } from './entries.ts'

export interface DailyRecord {
  /** Whole hours since the clock's epoch. */
  hour: number
  /** The ids of this hour's tasks. */
  pick: string[]
  prog: Record<string, number>
  /** The tasks whose activity was taken. */
  got: Record<string, true>
  pts: number
  /** The steps whose rewards were taken. */
  claimed: number[]
  /** Other hours. */
  was?: DailyRecord[]
}

export interface DailyTaskState {
  def: DailyTask
  prog: number
  done: boolean
  got: boolean
  /** The scale has no room for its activity. */
  full: boolean
  /** Its activity can be taken now. */
  ready: boolean
}

export interface DailyReward {
  /** For the account. */
  exp: number
  jade: number
  credits?: number
  items: Record<string, number>
}

export interface DailyStep {
  need: number
  ready: boolean
  got: boolean
  reward: DailyReward
}

const HOUR = 3_600_000
/** What a point of account experience is worth at the highest level, before `dtCredit`. */
const CREDITS_FOR_EXP = 10

const blank = (hour = -1, pick: string[] = []): DailyRecord => ({ hour, pick, prog: { login: 1 }, got: {}, pts: 0, claimed: [] })
const dailyOf = ownRecord(
  'daily',
  blank,
  withOthers(
    recordLike(blank(), {
      pick: listOf(id),
      prog: mapOf(amount),
      got: mapOf(mark),
      pts: between(0, DAILY_FULL),
      claimed: listOf(between(0, DAILY_STEPS.length - 1)),
    }),
  ),
)
changesByItself('daily')

function drawTasks(game: Game, hour: number): string[] {
  const possible = GUIDE_DAILY.filter(({ when }) => when?.(game) ?? true)
  const pick = possible.filter(({ fixed }) => fixed)
  const pool = possible.filter(({ fixed }) => !fixed)
  const random = makeRandom(hour * 7919 + 17)
  for (let i = 0; i < DAILY_POOL && pool.length; i++) pick.push(...pool.splice(Math.floor(random() * pool.length), 1))
  return pick.map((task) => task.id)
}

const scaled = (credits: number): number => Math.round(credits * TUNING.dtCredit)

/** Takes a step that is due, and says what it is worth. */
function takeStep(game: Game, index: number): DailyReward | undefined {
  const step = dailySteps(game)[index]
  if (!step?.ready || step.got) return undefined
  dailySync(game).claimed.push(index)
  return step.reward
}

/** Gives the experience of a step. At the highest level it comes as credits. */
function learn(game: Game, reward: DailyReward): DailyReward {
  const { exp, credits = 0 } = reward
  if (grobraxLevel(game) >= TL_MAX) return { ...reward, exp: 0, credits: credits + scaled(exp * CREDITS_FOR_EXP) }
  addGrobraxExp(game, exp)
  return reward
}

function pay(game: Game, { exp, jade, credits, items }: DailyReward): string[] {
  const lines = game.give({ jade, credits, items })
  return exp ? [t(`${exp} опыта Rarorezo`, `${exp} Rarorezo EXP`), ...lines] : lines
}

const together = (a: DailyReward, b: DailyReward): DailyReward => ({
  exp: a.exp + b.exp,
  jade: a.jade + b.jade,
  credits: (a.credits ?? 0) + (b.credits ?? 0),
  // No two steps pay the same item.
  items: { ...a.items, ...b.items },
})

function dailyReward(game: Game, step: number): DailyReward {
  const level = equilibriumLevel(game)
  const { exp, jade, credits100, mats200, books300, credits400, mats500 } = DAILY_REWARDS
  const extras: Partial<DailyReward>[] = [
    { credits: scaled(credits100[level]) },
    { items: { rice: mats200[level] } },
    { items: { exp2: books300[level] } },
    { credits: scaled(credits400[level]) },
    { items: { herbs: mats500[level] } },
  ]
  return { exp: exp[level], jade: jade[step], items: {}, ...extras[step] }
}

export function dailyCount(game: Game, name: string): void {
  const { prog } = dailySync(game)
  prog[name] = (prog[name] ?? 0) + 1
}

export function dailyAlert(game: Game): boolean {
  if (!dailyOpen(game)) return false
  return dailyTasks(game).some(({ ready }) => ready) || dailySteps(game).some(({ ready, got }) => ready && !got)
}

export function equilibriumLevel(game: Game): number {
  return EQUILIBRIUM_AT.filter((level) => grobraxLevel(game) >= level).length
}

export function dailyOpen(game: Game): boolean {
  return !!game.state.flags.express_intro
}

/** This hour's record. What the last one had left is gone. */
export function dailySync(game: Game): DailyRecord {
  const hour = Math.floor(game.now() / HOUR)
  const daily = dailyOf(game.state)
  if (daily.hour !== hour) game.state.daily = turned(daily, 'hour', blank(hour, drawTasks(game, hour)))
  return dailyOf(game.state)
}

/** Milliseconds. */
export function dailyLeft(game: Game): number {
  return HOUR - (game.now() % HOUR)
}

export function dailyTasks(game: Game): DailyTaskState[] {
  const record = dailySync(game)
  return record.pick.flatMap((picked) => {
    const def = GUIDE_DAILY.find((task) => task.id === picked)
    if (!def) return []
    const prog = record.prog[picked] ?? 0
    const [done, got] = [prog >= def.need, picked in record.got]
    const full = !got && record.pts >= DAILY_FULL
    return { def, prog, done, got, full, ready: done && !got && !full }
  })
}

export function dailySteps(game: Game): DailyStep[] {
  const { pts, claimed } = dailySync(game)
  return DAILY_STEPS.map((need, i) => ({ need, ready: pts >= need, got: claimed.includes(i), reward: dailyReward(game, i) }))
}

/** Activity beyond the top of the scale is lost. */
export function dailyClaimTask(game: Game, task: string): boolean {
  const state = dailyTasks(game).find(({ def }) => def.id === task)
  if (!state?.ready) return false
  const record = dailySync(game)
  record.got[task] = true
  record.pts = Math.min(DAILY_FULL, record.pts + state.def.pts)
  return true
}

export function dailyClaimStep(game: Game, step: number): string[] | undefined {
  const reward = takeStep(game, step)
  return reward && pay(game, learn(game, reward))
}

/** The rewards of several steps are told as one. */
export function dailyClaimAll(game: Game): string[] {
  const record = dailySync(game)
  const before = record.pts
  for (const task of record.pick) dailyClaimTask(game, task)
  const rewards = DAILY_STEPS.flatMap((_, i) => {
    const reward = takeStep(game, i)
    return reward ? [learn(game, reward)] : []
  })
  return [
    ...(record.pts > before ? [activityLine(record.pts - before)] : []),
    ...(rewards.length ? pay(game, rewards.reduce(together)) : []),
  ]
}

wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      const own: Record<string, boolean> = { guide_daily: dailyAlert(this) }
      for (const { section, alert } of IN_GUIDE) own[`guide_${section}`] ||= alert(this)
      return { ...previous.call(this), ...own, guide: Object.values(own).includes(true) }
    },
)

declare module '../state.ts' {
  interface GameState {
    daily?: DailyRecord
  }
}
