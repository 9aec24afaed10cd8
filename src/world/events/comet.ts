// The comet: seven gifts of event passes, one an hour, then a rest.
import { COMET_GIFT } from '../../core/content/rewards.ts'
import type { Game } from '../game.ts'
import type { CometState } from '../state.ts'

/** Between two gifts. */
const COMET_STEP = 3_600_000
/** Between the last gift taken and the next round. */
const COMET_REST = 5 * 3_600_000

/** Brings the round up to the present. It runs only while the events are open. */
export function cometTick(game: Game): CometState {
  const round = game.state.comet
  if (!game.eventsOpen()) return round
  const now = game.now()
  const passed = (time: unknown): time is number => typeof time === 'number' && time <= now
  if (!Array.isArray(round.got)) round.got = []
  if (!passed(round.start)) {
    round.start = now
    delete round.days
    delete round.last
  }
  if (!cometAllGot(game)) {
    round.done = null
    return round
  }
  if (!passed(round.done)) round.done = now
  const next = round.done + COMET_REST
  if (now >= next) Object.assign(round, { start: next, done: null, got: [] })
  return round
}

/** The first gift opens with the round. */
export function cometOpensAt(game: Game, i: number): number {
  return (game.state.comet.start ?? game.now()) + i * COMET_STEP
}

/** How many gifts are open. They wait until they are taken. */
export function cometOpen(game: Game): number {
  const now = game.now()
  return game.state.comet.start === null ? 0 : COMET_GIFT.filter((_, i) => cometOpensAt(game, i) <= now).length
}

export function cometAllGot(game: Game): boolean {
  const { got } = game.state.comet
  return COMET_GIFT.every((_, i) => got[i])
}

/** When the next round begins, once everything is taken. */
export function cometRenewAt(game: Game): number {
  return (game.state.comet.done ?? game.now()) + COMET_REST
}

export function claimComet(game: Game, i: number): string[] {
  const { got } = cometTick(game)
  if (!game.eventsOpen() || !(i in COMET_GIFT) || got[i] || i >= cometOpen(game)) return []
  got[i] = true
  // Whoever takes the last one starts the rest.
  cometTick(game)
  return game.give({ items: { spass: COMET_GIFT[i] } })
}
