import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmMeta } from '../../meta/record.ts'
import { yurm } from '../../run/record.ts'
import { openYurmBoard } from '../board/doors.ts'
import { loseFight, startRun } from '../test-board.ts'
import { openYurmRules, yurmConfirmQuit } from './dialogs.ts'
import { openYurmMode } from './mode.ts'
import { openYurmRankPick } from './rank.ts'
import { openYurmRivals } from './rivals.ts'

const screen = (open: (ui: UI) => void, play = '') => rich(open, `${play} 0.6`.trim())

export default {
  'yurm-mode': screen(openYurmMode),
  'yurm-rank': screen((ui) => openYurmRankPick(ui, 'standard')),
  'yurm-rank-match': screen((ui) => {
    // The last sub-level of A5.
    yurmMeta(ui.game!).rank.best = 25
    Object.assign(yurm(ui.game!).pick, { tier: 5, sub: 7 })
    openYurmRankPick(ui, 'standard')
  }),
  'yurm-rivals': screen((ui) => {
    startRun(ui, 'begun')
    openYurmRivals(ui)
  }),
  'yurm-lost': screen((ui) => {
    loseFight(ui)
    openYurmBoard(ui)
  }),
  'yurm-quit': screen((ui) => {
    startRun(ui, 'middling')
    ui.openYurmHub()
    yurmConfirmQuit(ui)
  }),
  'yurm-rules': screen((ui) => {
    ui.openYurmHub()
    openYurmRules(ui)
  }),
} satisfies Looks
