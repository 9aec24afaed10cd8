// A visit to a domain: one battle, several waves, or a series of battles. Stamina goes only with a reward.
import { CALYX_TIERS, type CalyxDef, calyxOf } from '../../../../core/content/calyx.ts'
import { wrap } from '../../../../core/extend.ts'
import { clamp } from '../../../../core/math.ts'
import type { BattleContext, BattleOutcome, CalyxRun } from '../../../../world/battle-options.ts'
import { battleKind } from '../../../../world/battles/kinds.ts'
import { backToAnchor, OWN_PARTY, restAndRepeat } from '../../../../world/battles/world-fights.ts'
import { Game } from '../../../../world/game.ts'
import { powerSync } from '../../../../world/rewards/stamina.ts'
import { domainFree, domainKind, domainReady, domainRunCap, domainRunMax, powerAutoTake, powerShort } from './entry.ts'
import { type InvDelta, type InvSnapshot, invDelta, invSnap } from './gains.ts'
import { inWaves, WAVE_FOES } from './limits.ts'

export interface CalyxVisit {
  id: string
  tier: number
  n: number
}

/**
 * One object serves the whole series: the game and the context of each battle both point to it, so
 * a change to `wins` or `done` is seen from either side.
 */
export interface CalyxSeries extends CalyxVisit {
  /** The number of the current battle, from 1. */
  k: number
  wins: number
  /**
   * Taken when the series starts and kept through all its battles, unlike the snapshot made anew
   * for each battle.
   */
  before: InvSnapshot
  done?: boolean
}

export interface SeriesOutcome {
  k: number
  n: number
  wins: number
  more: boolean
  lost: boolean
  /** All that the series paid, once it is over. */
  total?: InvDelta
}

export type NextBattle =
  { ok: true; k: number; n: number } | { ok: false; why: 'done' | 'closed' } | { ok: false; why: 'power'; short: number }

/**
 * Each foe is picked on its own from the pool, so one wave may hold the same foe twice. The
 * strings join foe and level with a colon.
 */
function calyxWaves(game: Game, { pool = [] }: CalyxDef, tier: number, n: number): string[][] {
  const foe = (): string => `${game.rng.pick(pool)}:${CALYX_TIERS[tier].lvl}`
  return Array.from({ length: n }, () => Array.from({ length: WAVE_FOES }, foe))
}

export function calyxNext(game: Game): NextBattle {
  const run = game.calyxRun
  if (!run || run.done || run.k >= run.n || game.fighting()) return { ok: false, why: 'done' }
  const { cost } = calyxOf(run.id)!
  // Asked here although `startCalyx` asks again, because that one answers only false and the
  // player should learn how much is missing.
  if (powerAutoTake(game, cost) === null) return { ok: false, why: 'power', short: powerShort(game, cost) }
  if (!game.startCalyx(run.id, run.tier, 1, run)) return { ok: false, why: 'closed' }
  // The number goes up only once the battle has started, so a refusal leaves the series where it
  // stood.
  return { ok: true, k: ++run.k, n: run.n }
}

/** The last visit once more, or as much of it as can be paid. */
export function calyxRepeat(game: Game): boolean {
  if (!game.calyxLast || game.fighting()) return false
  const { id, tier, n } = game.calyxLast
  // With 3 runs in the last visit, a cost of 30 and 60 to spend, 2 runs start, and that becomes
  // the length remembered for the next repeat.
  const runs = Math.min(n, domainRunMax(game, id, tier))
  return runs > 0 && game.startCalyx(id, tier, runs)
}

export function calyxStop(game: Game): { k: number; n: number; wins: number; total: InvDelta } | null {
  const run = game.calyxRun
  if (!run) return null
  // The battle's context may still hold this object, so it is marked as done besides being dropped
  // from the game. A second call finds no series and returns null.
  run.done = true
  game.calyxRun = null
  return { k: run.k, n: run.n, wins: run.wins, total: invDelta(game, run.before) }
}

/** Starts a battle that asks for stamina and will take none. */
function onCredit(game: Game, cost: number, start: () => boolean): boolean {
  // Lends just what is missing and takes it back whether or not the battle started: with 7 held
  // and a cost of 40, 33 go in and out. This works out only while `start` itself spends nothing.
  const state = powerSync(game)
  const lent = Math.max(0, cost - state.power)
  state.power += lent
  const started = start()
  state.power -= lent
  return started
}

wrap(
  Game,
  'startCalyx',
  (previous) =>
    function (id, tier, runs = 1, series) {
      const calyx = calyxOf(id)
      if (!calyx || domainReady(this, id, tier)) return false
      if (this.fighting()) return false
      const { cost, music = 'battle' } = calyx
      // Zero and NaN become 1, and anything above the domain's cap is cut down to it.
      const n = clamp(Math.trunc(runs) || 1, 1, domainRunCap(id))
      const free = domainFree(this, id)
      // A new visit must have the stamina for all its runs at hand, though none is spent yet. A
      // later battle of a series needs only its own.
      if (!free && powerAutoTake(this, series ? cost : cost * n) === null) return false
      // Inside a series `n` is 1, so the length of the whole series is remembered instead.
      this.calyxLast = { id, tier, n: series?.n ?? n }
      if (n > 1 && inWaves(domainKind(id))) {
        const waves = calyxWaves(this, calyx, tier, n)
        const { lvl } = CALYX_TIERS[tier]
        const visit = { id, tier, cost, n, before: invSnap(this) }
        this.startBattle({ kind: 'domain', waves, lvl, bg: 'sim', music, calyx: visit, noContact: true })
        // Waves are one battle, so an earlier series must not be carried on after them.
        this.calyxRun = null
        return true
      }
      const start = (): boolean => previous.call(this, id, tier)
      if (!(free ? onCredit(this, cost, start) : start())) return false
      // Carries on the series passed in, opens one when several runs were asked for, or clears it
      // for a single battle.
      this.calyxRun = series ?? (n > 1 ? { id, tier, n, k: 1, wins: 0, before: invSnap(this) } : null)
      // `free` is fixed here at the start, so an hour that turns during the battle or before a
      // retry doesn't change it.
      Object.assign(this.battleCtx?.calyx ?? {}, { before: invSnap(this), free, run: this.calyxRun ?? undefined })
      return true
    },
)

wrap(
  Game,
  'calyxReward',
  (previous) =>
    function (run) {
      // Skipping the reward skips its price as well, since stamina is taken along with the reward.
      return run.free ? [] : previous.call(this, run)
    },
)

/** Pays the waves that the victory itself has not. After a defeat only the others are left to fight. */
function payWaves(game: Game, ctx: BattleContext, calyx: CalyxRun, cleared: number, out: BattleOutcome): void {
  const { n = 1 } = calyx
  const done = out.win ? n : cleared
  // `ended` has already paid one run for a victory, so the count starts at 1 there: five waves won
  // add four payments. A defeat after two waves pays both here.
  for (let paid = out.win ? 1 : 0; paid < done; paid++) {
    const lines = game.calyxReward(calyx)
    out.items.push(...lines)
  }
  if (out.lost) {
    // Drops the paid waves, so 2 cleared of 5 leave 3 to fight. Cutting `n` along with them keeps
    // a retry from asking or paying for the same waves twice.
    ctx.o = { ...ctx.o, waves: ctx.o.waves?.slice(done) }
    calyx.n = n - done
  }
  out.waves = { done, n }
}

function countBattle(game: Game, run: CalyxSeries, { win, fled }: BattleOutcome): SeriesOutcome {
  if (win) run.wins++
  const more = win && run.k < run.n
  const last = win && !more
  // A defeat leaves the series open because the battle can be fought again. A flight or the last
  // victory closes it, and only the victory brings a total.
  if (fled || last) run.done = true
  return { k: run.k, n: run.n, wins: run.wins, more, lost: !win, total: last ? invDelta(game, run.before) : undefined }
}

battleKind('domain', {
  ...OWN_PARTY,
  pays: 'drops',
  // The order matters: the delta is measured after all the payments, and the series is counted
  // last, so that its total includes this battle.
  ended(game, { battle, ctx, out }) {
    const calyx = ctx.calyx!
    if (out.win) out.items.push(...game.calyxReward(calyx))
    if ((calyx.n ?? 1) > 1) payWaves(game, ctx, calyx, battle.wave, out)
    out.calyx = { id: calyx.id, tier: calyx.tier, delta: invDelta(game, calyx.before!) }
    if (calyx.run) out.series = countBattle(game, calyx.run, out)
    // A defeat isn't saved at this point, as retrying or leaving has still to settle it.
    if (!out.lost) game.emit({ t: 'autosave' })
  },
  defeat: {
    again(game, ctx) {
      // After a defeat in waves `n` is what is left, so 3 remaining waves at 10 ask for 30.
      const { free, cost, n = 1 } = ctx.calyx!
      if (free || powerAutoTake(game, cost * n) !== null) {
        // Without a new snapshot the retry would show the loot paid before the defeat a second
        // time.
        ctx.calyx!.before = invSnap(game)
        return restAndRepeat(game, ctx)
      }
      leave(game, ctx)
      return false
    },
    leave,
  },
})

/**
 * Ends the series before going back, so `calyxNext` refuses to carry it on.
 */
function leave(game: Game, { calyx }: BattleContext): true {
  if (calyx!.run) calyxStop(game)
  backToAnchor(game)
  return true
}

declare module '../../../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A visit to a training domain. */
    domain: true
  }
}
declare module '../../../../world/game.ts' {
  interface Game {
    calyxLast?: CalyxVisit
    /**
     * Null or undefined outside a series, also during waves and single battles. After the last
     * victory it stays set, marked as done.
     */
    calyxRun?: CalyxSeries | null
  }
}
declare module '../../../../world/battle-options.ts' {
  interface CalyxRun {
    /** What the player had when the fight began. */
    before?: InvSnapshot
    /** Waves still to be paid. */
    n?: number
    /**
     * The same object as the game's `calyxRun`, not a copy.
     */
    run?: CalyxSeries
    /** Begun without a reward: it pays nothing and takes nothing, however it ends. */
    free?: boolean
  }
  interface BattleOutcome {
    waves?: { done: number; n: number }
    calyx?: { id: string; tier: number; delta: InvDelta }
    series?: SeriesOutcome
  }
}
