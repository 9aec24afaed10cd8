// How scenes and the run's own rules open the mode's screens.

import { extend, wrap } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import type { PendingOf } from '../../../world/script.ts'
import { openQuovBless } from './bless-choice.ts'
import { openQuovCurio } from './curio-choice.ts'
import { openQuovEnd } from './end.ts'
import { openQuovEnhance } from './enhance.ts'
import { openQuovShop } from './shop.ts'
import { openQuovRun } from './status.ts'
import { openQuovTerminal } from './terminal/terminal.ts'

const doors = extend(UI, {
  openUi_quov(): void {
    openQuovTerminal(this, () => this.finishPending())
  },
  openUi_quov_bless(step: PendingOf<'ui'>): void {
    openQuovBless(this, step)
  },
  openUi_quov_curio(step: PendingOf<'ui'>): void {
    openQuovCurio(this, step)
  },
  openUi_quov_shop(step: PendingOf<'ui'>): void {
    openQuovShop(this, step, () => this.finishPending())
  },
  openUi_quov_enhance(step: PendingOf<'ui'>): void {
    openQuovEnhance(this, step, () => this.finishPending())
  },
  openUi_quov_end(step: PendingOf<'ui'>): void {
    openQuovEnd(this, step)
  },
})

// The run's status takes the place of the navigation chart.
wrap(
  UI,
  'openMap',
  (previous) =>
    function () {
      if (this.game?.state.quov) openQuovRun(this)
      else previous.call(this)
    },
)

type Doors = typeof doors
declare module '../../../shell/ui.ts' {
  interface UI extends Doors {}
}
