// The supply pass: jade at once for taking it, and jade for each of its days on which the player comes.
import { dayNum, KEPT } from '../../../world/days.ts'
import type { Game } from '../../../world/game.ts'
import { amount, listOf, orNull, recordLike, whole } from '../../../world/saves/checks.ts'
import { changesByItself } from '../../../world/saves/reading.ts'
import { ownRecord } from '../../../world/state.ts'
import { PASS } from './terms.ts'

/** The last day that a pass covers, and the first one. */
interface PassRun {
  end: number | null
  from?: number
}

export interface PassState extends PassRun {
  /** The day that was paid last, and others before it. */
  last: number | null
  paid?: number[]
  /** Takings, and the jade paid in all. */
  bought: number
  got: number
  /** The passes before: one may be taken under a wrong date, too. */
  was?: PassRun[]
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

const run = { end: orNull(whole), from: whole }
const noPass = (): PassState => ({ end: null, last: null, bought: 0, got: 0 })
const passOf = ownRecord(
  'pass',
  noPass,
  recordLike(noPass(), {
    ...run,
    last: orNull(whole),
    paid: listOf(whole),
    bought: amount,
    got: amount,
    was: listOf(recordLike({ end: null }, run)),
  }),
)
changesByItself('pass')

function pay(game: Game, jade: number): void {
  passState(game).got += jade
  game.state.jade += jade
}

/** Older passes don't tell when they began. */
const begun = ({ end, from = end! - PASS.max }: PassRun): number => from

/** The pass that covers today; of several, the one that began last. */
function runNow(game: Game): PassRun | undefined {
  const { pass } = game.state
  const today = passToday(game)
  return [...(pass ? [pass] : []), ...(pass?.was ?? [])]
    .filter((run) => run.end !== null && run.end >= today && begun(run) <= today)
    .sort((a, b) => begun(b) - begun(a))[0]
}

/** The days that were paid, from today on. */
function paidAhead(game: Game): number[] {
  const { last = null, paid = [] } = game.state.pass ?? {}
  return last === null ? [] : [last, ...paid].filter((day) => day >= passToday(game))
}

/** Today counts, paid or not. */
export function passLeft(game: Game): number {
  const today = passToday(game)
  return Math.min(PASS.max, (runNow(game)?.end ?? today - 1) - today + 1)
}

export function passClaimedToday(game: Game): boolean {
  return paidAhead(game).includes(passToday(game))
}

/** The daily rewards still to come. */
export function passOwed(game: Game): number {
  const [today, left] = [passToday(game), passLeft(game)]
  return left - paidAhead(game).filter((day) => day < today + left).length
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
  const pass = passState(game)
  if (pass.last !== null) pass.paid = [pass.last, ...(pass.paid ?? [])].slice(0, PASS.days)
  pass.last = passToday(game)
  pay(game, PASS.daily)
  return { jade: PASS.daily, left: passOwed(game) }
}

/** One taking. The caller asks `passCanBuy` first. */
export function passGrant(game: Game): PassGrant {
  const [pass, today] = [passState(game), passToday(game)]
  pass.bought++
  let run = runNow(game)
  if (!run) {
    pass.was = [{ end: pass.end, from: pass.from }, ...(pass.was ?? [])].slice(0, KEPT)
    // Whoever flies back over the date line is there the day before.
    run = Object.assign(pass, { from: today - 1, end: today - 1 })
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
