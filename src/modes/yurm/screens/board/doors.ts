// The ways to the board and back to it.
import { extend } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import type { BattleOutcome } from '../../../../world/battle-options.ts'
import { yurmRun } from '../../run/record.ts'
import { openYurmReport } from '../battle/report.ts'
import { yurmMusic } from '../kit/doors.ts'
import { dropRun } from '../kit/marks.ts'
import { YurmBoard } from './board.ts'
import { showReceipt } from './receipt.ts'

/** Goes on with the run in progress. */
export function yurmResume(ui: UI): void {
  if (!(ui.game && yurmRun(ui.game))) return
  ui.sfx('warp')
  openYurmBoard(ui)
}

export function openYurmBoard(ui: UI): YurmBoard {
  yurmMusic(ui)
  return ui.push(new YurmBoard(ui, ui.game!))
}

const doors = extend(UI, {
  /** After a node: its receipt on the board, or the report of a run that is over. */
  yurmAfterBattle({ yurm: out }: Pick<BattleOutcome, 'yurm'>): void {
    if (!out || !('total' in out)) return
    yurmMusic(this)
    if (out.end) {
      dropRun(this, 'board')
      openYurmReport(this, out.end)
      return
    }
    const board = this.screens.find((screen) => screen instanceof YurmBoard) ?? openYurmBoard(this)
    showReceipt(board, out)
  },
})

type Doors = typeof doors
declare module '../../../../shell/ui.ts' {
  interface UI extends Doors {}
}
