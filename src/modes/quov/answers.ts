// What the player's answers to a run's choices and to its summary do.
import type { Game } from '../../world/game.ts'
import type { PendingOf } from '../../world/script.ts'
import { quovExit } from './end.ts'
import { quovAddBless, quovAddCurio, quovCurioRun, quovUseCurio } from './offers.ts'
import { quovFlush } from './queue.ts'

/** The player has answered one of the run's screens: with the place of a card, or of two. */
export function quovResolve(game: Game, { ui, opts, enh, back }: PendingOf<'ui'>, answer: unknown): void {
  const run = game.state.quov
  if (!run) return
  if (ui === 'quov_end') {
    quovExit(game)
    return
  }
  const cards = Array.isArray(opts) ? (opts as string[]) : []
  const given = [...new Set([answer ?? 0].flat())].map(Number)
  if (ui === 'quov_bless') {
    const most = cards.length > 1 && quovCurioRun(game, 'twoPicks') ? 2 : 1
    const picks = (given.length ? given : [0]).slice(0, most)
    if (picks.length > 1) quovUseCurio(game, 'twoPicks')
    for (const pick of picks) if (cards[pick]) quovAddBless(game, cards[pick], enh ? 2 : 0)
  } else if (ui === 'quov_curio' && cards.length) quovAddCurio(game, cards[given[0]] ?? cards[0])
  if (ui !== 'quov_enhance') delete run.shown
  if (back) game.pending = back
  else quovFlush(game)
}
