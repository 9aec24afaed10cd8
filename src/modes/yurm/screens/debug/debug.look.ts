import type { Looks } from '../../../../look.ts'
import { debugRow } from '../../../../shell/debug/rows.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmBoardBack } from '../kit/widgets.ts'
import { startRun } from '../test-board.ts'
import { debugYurmForm } from './form.ts'
import { debugYurmPreview } from './preview.ts'

/** Both halves of the tab, as the menu lays them out. */
function showTab(ui: UI): void {
  const state = { row: 4 }
  ui.push({
    full: true,
    draw: keptPage(ui, (c) => {
      yurmBoardBack(ui, c)
      ui.win(10, 42, 296, 392, { alpha: 0.9 })
      debugYurmPreview(ui, c, 10, 42, 296)
      ui.win(314, 42, 316, 392, { alpha: 0.9 })
      const form = debugYurmForm(
        ui,
        state,
        () => {},
        () => false,
      )
      form.rows.forEach((row, i) => {
        debugRow(ui, c, state, row, i, 322, 58 + 24 * i, 300)
      })
    }),
  })
}

export default {
  'yurm-debug': rich((ui) => {
    startRun(ui, 'full')
    showTab(ui)
  }, '0.6'),
  'yurm-debug-none': rich(showTab, '0.6'),
} satisfies Looks
