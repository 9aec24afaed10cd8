// The supply pass: jade at once for taking it, and jade for each of its days on which the player comes.
import { clamp } from '../../../core/math.ts'
import { dayNum, fromWrongClock } from '../../../world/days.ts'
import type { Game } from '../../../world/game.ts'
import { amount, orNull, recordLike, whole } from '../../../world/saves/checks.ts'
import { changesByItself } from '../../../world/saves/reading.ts'
import { ownRecord } from '../../../world/state.ts'
import { PASS } from './terms.ts'

export interface PassState {
  /** The last day that the pass covers, and the day that was paid last. */
  end: number | null
  last: number | null
  /** Takings, and the jade paid in all. */
  bought: number
  got: number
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

const noPass = (): PassState => ({ end: null, last: null, bought: 0, got: 0 })
const passOf = ownRecord(
  'pass',
  noPass,
  recordLike(noPass(), { end: orNull(whole), last: orNull(whole), bought: amount, got: amount }),
)
changesByItself('pass')

/** The day paid last. */
function paidLast(game: Game): number {
  const last = game.state.pass?.last ?? -Infinity
  return fromWrongClock(last, passToday(game)) ? -Infinity : last
}

function pay(game: Game, jade: number): void {
  passState(game).got += jade
  game.state.jade += jade
}

/** Today counts, paid or not. */
export function passLeft(game: Game): number {
  return clamp((game.state.pass?.end ?? -Infinity) - passToday(game) + 1, 0, PASS.max)
}

/** Also when the date has stepped back behind the day paid last. */
export function passClaimedToday(game: Game): boolean {
  return paidLast(game) >= passToday(game)
}

/** The daily rewards still to come. */
export function passOwed(game: Game): number {
  const paidAhead = Math.max(0, paidLast(game) - passToday(game) + 1)
  return Math.max(0, passLeft(game) - paidAhead)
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
  if (!passReady(game)) return undefined
  const today = passToday(game)
  // No taking reaches beyond the most that may lie ahead, unless the clock was wrong.
  Object.assign(passState(game), { last: today, end: today - 1 + passLeft(game) })
  pay(game, PASS.daily)
  return { jade: PASS.daily, left: passOwed(game) }
}

/** One taking. The caller asks `passCanBuy` first. */
export function passGrant(game: Game): PassGrant {
  const pass = passState(game)
  pass.bought++
  pass.end = passToday(game) - 1 + Math.min(PASS.max, passLeft(game) + PASS.days)
  pay(game, PASS.now)
  const day = passClaim(game)
  return { now: PASS.now, day, left: passOwed(game) }
}

declare module '../../../world/state.ts' {
  interface GameState {
    pass?: PassState
  }
}
