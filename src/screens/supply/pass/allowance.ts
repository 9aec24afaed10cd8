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

const allowance = extend(Game, {
  passState(): PassState {
    return passOf(this.state)
  },

  passToday(): number {
    return dayNum(this.now())
  },

  /** Today counts, paid or not. */
  passLeft(): number {
    return clamp((this.state.pass?.end ?? -Infinity) - this.passToday() + 1, 0, PASS.max)
  },

  passActive(): boolean {
    return this.passLeft() > 0
  },

  /** Also when the date has stepped back behind the day paid last. */
  passClaimedToday(): boolean {
    return paidLast(this) >= this.passToday()
  },

  passReady(): boolean {
    return this.passActive() && !this.passClaimedToday()
  },

  /** The daily rewards still to come. */
  passOwed(): number {
    const paidAhead = Math.max(0, paidLast(this) - this.passToday() + 1)
    return Math.max(0, this.passLeft() - paidAhead)
  },

  passCanBuy(): boolean {
    return this.passLeft() + PASS.days <= PASS.max
  },

  passClaim(): PassClaim | undefined {
    if (!this.passReady()) return undefined
    const today = this.passToday()
    // No taking reaches beyond the most that may lie ahead, unless the clock was wrong.
    Object.assign(this.passState(), { last: today, end: today - 1 + this.passLeft() })
    pay(this, PASS.daily)
    return { jade: PASS.daily, left: this.passOwed() }
  },

  /** One taking. The caller asks `passCanBuy` first. */
  passGrant(): PassGrant {
    const pass = this.passState()
    pass.bought++
    pass.end = this.passToday() - 1 + Math.min(PASS.max, this.passLeft() + PASS.days)
    pay(this, PASS.now)
    const day = this.passClaim()
    return { now: PASS.now, day, left: this.passOwed() }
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
