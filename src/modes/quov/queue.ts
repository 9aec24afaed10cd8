// What a run shows its player one after another: choices, scenes, the summary.
import type { Game } from '../../world/game.ts'
import type { PendingOf } from '../../world/script.ts'
import { QUOV_SCRIPTS } from '../../world/tables.ts'
import { quovCurioOffer, quovOffer } from './offers.ts'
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

/** Shows the next thing that waits, when nothing else is on. */
export function quovFlush(game: Game): void {
  const run = game.state.quov
  if (!run || game.pending || game.battle) return
  if (run.result) {
    showSummary(game, run.result)
    return
  }
  const item = run.shown ?? run.queue?.shift()
  if (!item) return
  if (item.type === 'script') {
    if (QUOV_SCRIPTS[item.name]) game.runScript(item.name, { again: true })
    else quovFlush(game)
    return
  }
  const opts = item.opts.length ? item.opts : item.ui === 'quov_bless' ? quovOffer(game, { rar: item.rar }) : quovCurioOffer(game)
  if (opts.length) {
    showChoice(game, { ...item, opts })
    return
  }
  delete run.shown
  run.frag += NO_CHOICE
  game.toast(`Выбирать больше нечего: +${NO_CHOICE} фрагментов`)
  quovFlush(game)
}
