// The comet: seven gifts of event passes, one an hour, then a rest.
import { COMET_GIFT } from '../../core/content/rewards.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { CometState } from '../state.ts'

/** Between two gifts. */
const COMET_STEP = 3_600_000
/** Between the last gift taken and the next round. */
const COMET_REST = 5 * 3_600_000

const comet = extend(Game, {
  /** Brings the round up to the present. It runs only while the events are open. */
  cometTick(): CometState {
    const round = this.state.comet
    if (!this.eventsOpen()) return round
    const now = this.now()
    const passed = (time: unknown): time is number => typeof time === 'number' && time <= now
    if (!Array.isArray(round.got)) round.got = []
    if (!passed(round.start)) {
      round.start = now
      delete round.days
      delete round.last
    }
    if (!this.cometAllGot()) {
      round.done = null
      return round
    }
    if (!passed(round.done)) round.done = now
    const next = round.done + COMET_REST
    if (now >= next) Object.assign(round, { start: next, done: null, got: [] })
    return round
  },

  /** The first gift opens with the round. */
  cometOpensAt(i: number): number {
    return (this.state.comet.start ?? this.now()) + i * COMET_STEP
  },

  /** How many gifts are open. They wait until they are taken. */
  cometOpen(): number {
    const now = this.now()
    return this.state.comet.start === null ? 0 : COMET_GIFT.filter((_, i) => this.cometOpensAt(i) <= now).length
  },

  cometAllGot(): boolean {
    const { got } = this.state.comet
    return COMET_GIFT.every((_, i) => got[i])
  },

  /** When the next round begins, once everything is taken. */
  cometRenewAt(): number {
    return (this.state.comet.done ?? this.now()) + COMET_REST
  },

  claimComet(i: number): string[] {
    const { got } = this.cometTick()
    if (!this.eventsOpen() || !(i in COMET_GIFT) || got[i] || i >= this.cometOpen()) return []
    got[i] = true
    // Whoever takes the last one starts the rest.
    this.cometTick()
    return this.give({ items: { spass: COMET_GIFT[i] } })
  },
})

type Comet = typeof comet
declare module '../game.ts' {
  interface Game extends Comet {}
}
