// The way into the score attack: to a run that was left, to one that was told, or to the map.

import { extend } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { drelmFinish, drelmTold } from '../run.ts'
import { drelm, drelmBlocked } from '../season.ts'
import { drelmSync } from '../turn.ts'
import { openDrelmMap } from './map.ts'
import { openDrelmResume } from './run.ts'
import { openDrelmStage } from './summary.ts'
import { drelmFirstVisit } from './visit.ts'

export function openDrelmEntry(ui: UI, close: () => void): void {
  const game = ui.game!
  const why = drelmBlocked(game)
  if (why) {
    refuse(ui, why)
    return close()
  }
  drelmSync(game)
  if (drelmTold(game)) {
    close()
    return openDrelmStage(ui, drelmFinish(game))
  }
  if (drelm(game).run) return openDrelmResume(ui, close)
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
