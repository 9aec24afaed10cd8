// The ways to the board and back to it.
import { extend } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import type { BattleOutcome } from '../../../../world/battle-options.ts'
import { dropRun } from '../kit/marks.ts'
import { YurmBoard } from './board.ts'
import { showReceipt } from './receipt.ts'

const doors = extend(UI, {
  openYurmBoard(): YurmBoard {
    this.yurmMusic()
    return this.push(new YurmBoard(this, this.game!))
  },

  /** Goes on with the run in progress. */
  yurmResume(): void {
    if (!this.game?.yurmRun()) return
    this.sfx('warp')
    this.openYurmBoard()
  },

  /** After a node: its receipt on the board, or the report of a run that is over. */
  yurmAfterBattle({ yurm: out }: Pick<BattleOutcome, 'yurm'>): void {
    if (!out || !('total' in out)) return
    this.yurmMusic()
    if (out.end) {
      dropRun(this, 'board')
      this.openYurmReport(out.end)
      return
    }
    const board = this.screens.find((screen) => screen instanceof YurmBoard) ?? this.openYurmBoard()
    showReceipt(board, out)
  },
})

type Doors = typeof doors
declare module '../../../../shell/ui.ts' {
  interface UI extends Doors {}
}
