import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmQuit } from '../../run/lifecycle.ts'
import { startRun } from '../test-board.ts'

const hub = (prepare: (ui: UI) => void, play = '') =>
  rich((ui) => {
    prepare(ui)
    ui.openYurmHub()
  }, `${play} 0.6`.trim())

/** The player has given up a run before. */
const played = (ui: UI): void => {
  startRun(ui, 'middling')
  yurmQuit(ui.game!)
}

export default {
  'yurm-hub-new': hub(() => {}),
  'yurm-hub': hub(played, 'ArrowDown*4'),
  'yurm-hub-run': hub((ui) => {
    played(ui)
    startRun(ui, 'full')
  }),
} satisfies Looks
