// The supply pass: jade at once for taking it, and jade for each of its days on which the player comes.
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { dayNum, fromWrongClock } from '../../../world/days.ts'
import { Game } from '../../../world/game.ts'
import { amount, orNull, recordLike, whole } from '../../../world/saves/checks.ts'
import { changesByItself } from '../../../world/saves/stored-state.ts'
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
  return fromWrongClock(last, game.passToday()) ? -Infinity : last
}

function pay(game: Game, jade: number): void {
  game.passState().got += jade
  game.state.jade += jade
}

/** Today counts, paid or not. */
export function passLeft(game: Game): number {
  return clamp((game.state.pass?.end ?? -Infinity) - game.passToday() + 1, 0, PASS.max)
}

/** Also when the date has stepped back behind the day paid last. */
export function passClaimedToday(game: Game): boolean {
  return paidLast(game) >= game.passToday()
}

/** The daily rewards still to come. */
export function passOwed(game: Game): number {
  const paidAhead = Math.max(0, paidLast(game) - game.passToday() + 1)
  return Math.max(0, passLeft(game) - paidAhead)
}

const allowance = extend(Game, {
  passState(): PassState {
    return passOf(this.state)
  },

  passToday(): number {
    return dayNum(this.now())
  },

  passActive(): boolean {
    return passLeft(this) > 0
  },

  passReady(): boolean {
    return this.passActive() && !passClaimedToday(this)
  },

  passCanBuy(): boolean {
    return passLeft(this) + PASS.days <= PASS.max
  },

  passClaim(): PassClaim | undefined {
    if (!this.passReady()) return undefined
    const today = this.passToday()
    // No taking reaches beyond the most that may lie ahead, unless the clock was wrong.
    Object.assign(this.passState(), { last: today, end: today - 1 + passLeft(this) })
    pay(this, PASS.daily)
    return { jade: PASS.daily, left: passOwed(this) }
  },

  /** One taking. The caller asks `passCanBuy` first. */
  passGrant(): PassGrant {
    const pass = this.passState()
    pass.bought++
    pass.end = this.passToday() - 1 + Math.min(PASS.max, passLeft(this) + PASS.days)
    pay(this, PASS.now)
    const day = this.passClaim()
    return { now: PASS.now, day, left: passOwed(this) }
  },
})

type Allowance = typeof allowance
declare module '../../../world/game.ts' {
  interface Game extends Allowance {}
}
declare module '../../../world/state.ts' {
  interface GameState {
    pass?: PassState
  }
}
