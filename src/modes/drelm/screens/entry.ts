// The way into the score attack, and what a player sees there for the first time.

import { extend } from '../../../core/extend.ts'
import { inLang, t } from '../../../core/language.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { drelm, drelmBlocked, drelmSeason, drelmSync } from '../season.ts'
import { TUN } from '../tuning.ts'
import { openDrelmMap } from './map.ts'
import { dropTales } from './marks.ts'
import { openDrelmSplash } from './splash.ts'
import { openDrelmTutorial } from './tutorial.ts'

/** Opens the season once, and explains the mode once for ever. */
function drelmFirstVisit(ui: UI): void {
  const game = ui.game!
  const { seen, tut } = drelm(game)
  const { id } = drelmSeason(game)
  const explain = tut ? undefined : (): void => openDrelmTutorial(ui)
  if (seen[id]) return explain?.()
  seen[id] = true
  openDrelmSplash(ui, true, explain)
}

/** Tells what was claimed. */
export function drelmPaid(ui: UI, lines: readonly string[] | null): void {
  if (!lines?.length) return ui.sfx('deny')
  ui.sfx('chest')
  ui.toast(`${t('Получено', 'Received')}: ${lines.map(inLang).join(', ')}`)
}

/** The season has changed under the player's hands. */
export function drelmTurned(ui: UI, close?: () => void): void {
  dropTales(ui)
  openDrelmMap(ui, close)
  drelmFirstVisit(ui)
}

/** How many of a stage's stars a total reaches. */
export const drelmStarsOf = (total: number): number => TUN.stars.filter((least) => total >= least).length

export function openDrelmEntry(ui: UI, close: () => void): void {
  const game = ui.game!
  const why = drelmBlocked(game)
  if (why) {
    refuse(ui, why)
    return close()
  }
  drelmSync(game)
  if (game.drelmTold()) {
    close()
    return ui.openDrelmStage(game.drelmFinish())
  }
  if (drelm(game).run) return ui.openDrelmResume(close)
  openDrelmMap(ui, close)
  drelmFirstVisit(ui)
}

const entry = extend(UI, {
  openUi_drelm(): void {
    openDrelmEntry(this, () => this.finishPending())
  },
})

type Entry = typeof entry
declare module '../../../shell/ui.ts' {
  interface UI extends Entry {}
}
