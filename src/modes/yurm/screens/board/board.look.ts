import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmReplay } from '../../run/choices.ts'
import type { YurmOutcome } from '../../types.ts'
import { type BoardFill, loseFight, startRun } from '../test-board.ts'
import { openYurmBoard } from './doors.ts'

/** Everything that a node can bring. */
const RICH: YurmOutcome = {
  ...{ kind: 'enc', win: true, progress: 1, node: 3, plane: 1, opp: 'bloreho', near: 0, frenzy: false, strat: true },
  ...{ base: 5, streak: 2, interest: 5, coins: 14, bondGold: 5, branch: 2, total: 37, exp: 2, encExp: 4, free: 1, hpLoss: 0 },
  ores: [
    { ore: 'ore1', gold: 3, hero: 'hook', item: null },
    { ore: 'ore1', gold: 2, hero: null, item: { id: 'knife', sp: false } },
    { ore: 'ore2', gold: 6, hero: null, item: { id: 'meteor', sp: true } },
  ],
  ...{ hero: 'scar', bondItems: 1, dna: 9, geo: 4, echoes: 2, order: { id: 'fast', done: true }, bondLines: ['ДНК 25'] },
}

const board = (fill: BoardFill, play = '') =>
  rich((ui) => {
    startRun(ui, fill)
    openYurmBoard(ui)
  }, `${play} 0.6`.trim())

export default {
  'yurm-board-empty': board('empty', 'ArrowUp'),
  'yurm-board-begun': board('begun'),
  'yurm-board': board('middling', 'ArrowUp*3'),
  'yurm-board-full': board('full'),
  'yurm-board-item': board('full', 'KeyI ArrowDown'),
  'yurm-board-drag': rich((ui) => {
    const { uid } = startRun(ui, 'full').board.bench[2]!
    const p = { x: 270, y: 100 }
    openYurmBoard(ui).drag = { kind: 'unit', uid, p, start: p, lift: 0, moved: true }
  }, '0.6'),
  'yurm-board-bonds': board('full', 'KeyB ArrowDown'),
  'yurm-board-replay': rich((ui) => {
    loseFight(ui)
    yurmReplay(ui.game!)
    openYurmBoard(ui)
  }, '0.6'),
  'yurm-board-receipt': rich((ui) => {
    startRun(ui, 'full', { debtPaid: { gold: 9, hp: 5 } })
    ui.yurmAfterBattle({ yurm: RICH })
  }, '0.6'),
  'yurm-board-lost': rich((ui) => {
    startRun(ui, 'middling')
    ui.yurmAfterBattle({ yurm: { ...RICH, win: false, progress: 0.456, hpLoss: 8, ores: [], bondGold: 0, total: 5, coins: 0 } })
  }, '0.6'),
} satisfies Looks
