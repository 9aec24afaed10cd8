// The supply pass: jade at once for taking it, and jade for each of its days on which the player comes. Days are known by their
// dates, so that a wrong date takes none and pays none twice.
import { isRecord } from '../../../core/outside-data.ts'
import { dayNum } from '../../../world/days.ts'
import type { Game } from '../../../world/game.ts'
import { amount, listOf, orNull, recordLike, whole } from '../../../world/saves/checks.ts'
import { changesByItself } from '../../../world/saves/reading.ts'
import { ownRecord } from '../../../world/state.ts'
import { PASS } from './terms.ts'

/** The first and the last day that the pass covers. */
interface PassRun {
  from: number
  end: number | null
}

export interface PassState extends PassRun {
  /** The day that was paid last, and others before it. */
  last: number | null
  paid: number[]
  /** Takings, and the jade paid in all. */
  bought: number
  got: number
  /** The days before: a pass may be taken under a wrong date, too. */
  was?: PassRun
}

/** `left` counts the daily rewards still to come. */
export interface PassClaim {
  jade: number
  left: number
}

export interface PassGrant {
  now: number
  /** Today's reward, unless it was paid before. */
  day: PassClaim | undefined
  left: number
}

const run = { from: whole, end: orNull(whole) }
const noPass = (): PassState => ({ from: 0, end: null, last: null, paid: [], bought: 0, got: 0 })
const stored = recordLike(noPass(), {
  ...run,
  last: orNull(whole),
  paid: listOf(whole),
  bought: amount,
  got: amount,
  was: recordLike({ from: 0, end: null }, run),
})
// Older passes don't tell where they began.
const passOf = ownRecord('pass', noPass, (value) => stored(isRecord(value) ? { from: value.last, ...value } : value))
changesByItself('pass')

function pay(game: Game, jade: number): void {
  passState(game).got += jade
  game.state.jade += jade
}

function runOn({ state: { pass } }: Game, day: number): PassRun | undefined {
  return [pass, pass?.was].find((run) => run && run.from <= day && day <= (run.end ?? -1))
}

const isPaid = ({ state: { pass } }: Game, day: number): boolean => pass?.last === day || !!pass?.paid.includes(day)

/** Today counts, paid or not. */
export function passLeft(game: Game): number {
  const today = passToday(game)
  return (runOn(game, today)?.end ?? today - 1) - today + 1
}

export function passClaimedToday(game: Game): boolean {
  return isPaid(game, passToday(game))
}

/** The daily rewards still to come. */
export function passOwed(game: Game): number {
  const today = passToday(game)
  return Array.from({ length: passLeft(game) }, (_, i) => today + i).filter((day) => !isPaid(game, day)).length
}

export function passState(game: Game): PassState {
  return passOf(game.state)
}

export function passToday(game: Game): number {
  return dayNum(game.now())
}

export function passActive(game: Game): boolean {
  return passLeft(game) > 0
}

export function passReady(game: Game): boolean {
  return passActive(game) && !passClaimedToday(game)
}

export function passCanBuy(game: Game): boolean {
  return passLeft(game) + PASS.days <= PASS.max
}

export function passClaim(game: Game): PassClaim | undefined {
  const today = passToday(game)
  const run = runOn(game, today)
  if (!run || passClaimedToday(game)) return undefined
  const pass = passState(game)
  run.from = Math.max(run.from, today - PASS.max + 1)
  if (pass.last !== null) pass.paid.push(pass.last)
  pass.paid = pass.paid.filter((day) => runOn(game, day))
  pass.last = today
  pay(game, PASS.daily)
  return { jade: PASS.daily, left: passOwed(game) }
}

/** One taking. The caller asks `passCanBuy` first. */
export function passGrant(game: Game): PassGrant {
  const [pass, today] = [passState(game), passToday(game)]
  pass.bought++
  let run = runOn(game, today)
  if (!run) {
    pass.was = { from: pass.from, end: pass.end }
    run = Object.assign(pass, { from: today, end: today - 1 })
  }
  run.end = Math.min(today - 1 + PASS.max, run.end! + PASS.days)
  pay(game, PASS.now)
  const day = passClaim(game)
  return { now: PASS.now, day, left: passOwed(game) }
}

declare module '../../../world/state.ts' {
  interface GameState {
    pass?: PassState
  }
}
