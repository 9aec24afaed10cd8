// The player comes to a season: its map, and what is to be seen there for the first time.
import type { UI } from '../../../shell/ui.ts'
import { drelm, drelmSeason } from '../season.ts'
import { openDrelmMap } from './map.ts'
import { dropTales } from './marks.ts'
import { openDrelmSplash } from './splash.ts'
import { openDrelmTutorial } from './tutorial.ts'

/** Opens the season once, and explains the mode once for ever. */
export function drelmFirstVisit(ui: UI): void {
  const game = ui.game!
  const { seen, tut } = drelm(game)
  const { id } = drelmSeason(game)
  const explain = tut ? undefined : (): void => openDrelmTutorial(ui)
  if (seen[id]) return explain?.()
  seen[id] = true
  openDrelmSplash(ui, true, explain)
}

/** The season has changed under the player's hands. */
export function drelmTurned(ui: UI, close?: () => void): void {
  dropTales(ui)
  openDrelmMap(ui, close)
  drelmFirstVisit(ui)
}
