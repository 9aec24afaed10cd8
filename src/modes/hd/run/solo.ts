// The game that somebody plays alone: begun, drafted, stored while it goes on.
import type { Game } from '../../../world/game.ts'
import { Arena } from '../arena/arena.ts'
import { TUN } from '../tables/constants.ts'
import type { HdOfferSlot, HdPlayer, HdRun } from '../types.ts'
import { draftRefresh } from './draft.ts'
import { type HdRunOptions, newRun } from './new-run.ts'
import { rollNext, rollRefresh, rollTake } from './offers.ts'
import { hd } from './record.ts'

const SEAT = 0

/** The seat of a game whose pieces are being chosen. */
const chooser = (run: HdRun | undefined): HdPlayer | undefined =>
  run?.phase === 'draft' && run.players[SEAT].roll ? run.players[SEAT] : undefined

/** Begins a game in place of the one in progress. */
export function hdNew(game: Game, options: Partial<HdRunOptions> = {}): HdRun {
  const run = newRun({ ...options, seed: options.seed || game.rng.int(1e9) + 1 })
  hd(game).run = run
  return run
}

/** Writes the state of the arena into the game in progress. */
export function hdSync(game: Game, A: Arena): HdRun | undefined {
  const { run } = hd(game)
  return run && A.toRun(run)
}

/** A break begins: the game is stored. */
export function hdBreak(game: Game, A: Arena): void {
  hdSync(game, A)
  game.emit({ t: 'autosave' })
}

export function hdRefresh(game: Game, i: number): boolean {
  const run = hdRun(game)
  return run !== undefined && draftRefresh(run, i)
}

/** Takes the hero of a card. In the build mode the first pieces follow. */
export function hdTake(game: Game, i: number): boolean {
  const run = hdRun(game)
  const card = run?.draft?.cards[i]
  if (!run?.draft || !card || run.phase !== 'draft') return false
  const [seat] = run.players
  if (seat.hero !== undefined) return false
  seat.hero = card.hero
  run.draft.pick = i
  if (run.mode === 'custom') {
    seat.rollQ = [...TUN.custom.rollStart]
    rollNext(run.seed, SEAT, seat)
  } else run.phase = 'break'
  return true
}

export function hdRollRefresh(game: Game, i: number): boolean {
  const run = hdRun(game)
  const seat = chooser(run)
  return seat !== undefined && rollRefresh(run!.seed, SEAT, seat, i)
}

export function hdRollTake(game: Game, i: number): { slot: HdOfferSlot; id: string } | undefined {
  const run = hdRun(game)
  const seat = chooser(run)
  const taken = seat && rollTake(seat, i)
  if (!taken) return undefined
  rollNext(run!.seed, SEAT, seat)
  if (!seat.roll) run!.phase = 'break'
  return taken
}

/** The game in progress. One that was left during a wave is back in the break before it. */
export function hdRun(game: Game): HdRun | undefined {
  const { run } = hd(game)
  if (run?.phase === 'wave') run.phase = 'break'
  return run
}

/** An arena for the game, or for the one in progress. */
export function hdArena(game: Game, given?: HdRun): Arena | undefined {
  const run = given ?? hdRun(game)
  return run && new Arena({ run })
}
