// The keys of the night channel: one for the contract, and one a day from the train's screen.
import { wrap } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { dayKey, hadToday } from '../../world/days.ts'
import { Game } from '../../world/game.ts'
import { amount, orNull, recordLike, text } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'
import { MEFAIQUA } from './mefaiqua.ts'

export interface MidnightKeys {
  /** Keys that the screen has given. */
  n: number
  /** The day of the last one. */
  day: string | null
}

const noKeys = (): MidnightKeys => ({ n: 0, day: null })
const keysOf = ownRecord('midnight', noKeys, recordLike(noKeys(), { n: amount, day: orNull(text) }))

export function contractSigned(game: Game): boolean {
  return !!game.state.flags.mefaiqua_contract
}

export function midnightState(game: Game): MidnightKeys {
  return keysOf(game.state)
}

/** The screen has a key to give today. */
export function midnightReady(game: Game): boolean {
  if (!game.state.flags[MEFAIQUA.RUMOR.id]) return false
  const { n, day } = midnightState(game)
  return n < TUNING.midnightKeys && !hadToday(day, game.now())
}

export function claimMidnight(game: Game): void {
  const claims = midnightState(game)
  claims.n++
  claims.day = dayKey(game.now())
}

/** False when it was signed before. */
export function signContract(game: Game): boolean {
  if (contractSigned(game)) return false
  game.state.flags.mefaiqua_contract = true
  game.give({ items: { vkey: TUNING.contractKeys } })
  return true
}

/** The card of a banner's featured star. */
export function arcanaOf(game: Game, banner: string): number {
  return game.bannerOf(banner).arcana ?? 0
}

wrap(
  Game,
  'cond',
  (previous) =>
    function (condition) {
      return condition === '%midnight' ? midnightReady(this) : previous.call(this, condition)
    },
)

wrap(
  Game,
  'give',
  (previous) =>
    function (pack) {
      if (!pack?.midnight) return previous.call(this, pack)
      const { midnight: _, ...rest } = pack
      claimMidnight(this)
      return previous.call(this, { ...rest, items: { ...rest.items, vkey: (rest.items?.vkey ?? 0) + 1 } })
    },
)

declare module '../../world/state.ts' {
  interface GameState {
    midnight?: MidnightKeys
  }
}
