// What a run shows its player one after another: choices, scenes, the summary; and what the answers do.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import type { PendingOf } from '../../world/script.ts'
import { QUOV_SCRIPTS } from '../../world/tables.ts'
import { quovAddCurio, quovCurioOffer, quovCurioRun, quovOffer, quovUseCurio } from './offers.ts'
import type { QuovQueueItem, QuovResult } from './types.ts'

/** Paid in place of a choice without cards. */
export const NO_CHOICE = 40

type Choice = Extract<QuovQueueItem, { type: 'ui' }>

/** Puts a choice before the player. The run keeps it until it is answered: what was won or paid for outlasts a closed page. */
export function showChoice(game: Game, choice: Choice, back?: PendingOf<'ui'>): void {
  game.state.quov!.shown = choice
  game.pending = { ...choice, ...(back && { back }) }
}

export function showSummary(game: Game, res: QuovResult): void {
  game.pending = { type: 'ui', ui: 'quov_end', res }
}

/** The player has answered one of the run's screens: with the place of a card, or of two. */
export function quovResolve(game: Game, { ui, opts, enh, back }: PendingOf<'ui'>, answer: unknown): void {
  const run = game.state.quov
  if (!run) return
  if (ui === 'quov_end') {
    game.quovExit()
    return
  }
  const cards = Array.isArray(opts) ? (opts as string[]) : []
  const given = [...new Set([answer ?? 0].flat())].map(Number)
  if (ui === 'quov_bless') {
    const most = cards.length > 1 && quovCurioRun(game, 'twoPicks') ? 2 : 1
    const picks = (given.length ? given : [0]).slice(0, most)
    if (picks.length > 1) quovUseCurio(game, 'twoPicks')
    for (const pick of picks) if (cards[pick]) game.quovAddBless(cards[pick], enh ? 2 : 0)
  } else if (ui === 'quov_curio' && cards.length) quovAddCurio(game, cards[given[0]] ?? cards[0])
  if (ui !== 'quov_enhance') delete run.shown
  if (back) game.pending = back
  else game.quovFlush()
}

const queue = extend(Game, {
  /** Shows the next thing that waits, when nothing else is on. */
  quovFlush(): void {
    const run = this.state.quov
    if (!run || this.pending || this.battle) return
    if (run.result) {
      showSummary(this, run.result)
      return
    }
    const item = run.shown ?? run.queue?.shift()
    if (!item) return
    if (item.type === 'script') {
      if (QUOV_SCRIPTS[item.name]) this.runScript(item.name, { again: true })
      else this.quovFlush()
      return
    }
    const opts = item.opts.length
      ? item.opts
      : item.ui === 'quov_bless'
        ? quovOffer(this, { rar: item.rar })
        : quovCurioOffer(this)
    if (opts.length) {
      showChoice(this, { ...item, opts })
      return
    }
    delete run.shown
    run.frag += NO_CHOICE
    this.toast(`Выбирать больше нечего: +${NO_CHOICE} фрагментов`)
    this.quovFlush()
  },
})

type Queue = typeof queue
declare module '../../world/game.ts' {
  interface Game extends Queue {}
}
