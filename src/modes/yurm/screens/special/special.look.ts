import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmItem } from '../../items/inventory.ts'
import { yurmSpecial } from '../../special/state.ts'
import { stand } from '../../test-run.ts'
import type { YurmRun } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { openYurmCard } from '../nodes/unit-card.ts'
import { startRun } from '../test-board.ts'
import { openYurmGm } from './console.ts'
import { openYurmInvest } from './invest.ts'
import { openYurmWild } from './wild.ts'

/** All five special units on the board, each of them at work. */
const specials = (open: (ui: UI, run: YurmRun) => void, play = '') =>
  rich((ui) => {
    const run = startRun(ui, 'middling', { lvl: 10 })
    const [fourth] = stand(run, 'on', ['skofyblak', 3])
    fourth.lv = true
    stand(run, 'off', ['greplek', 2], 'gabesku', ['pazhaglyn', 3], ['peretrain', 2])
    stand(run, 'bench', 'greplek', 'skofyblak')
    Object.assign(yurmSpecial(run), {
      dethain: { amt: 10, due: run.step + 2 },
      wild: ['energy', 'follow'],
      laiduth: [yurmItem(run, 'em_glaiklor')],
    })
    openYurmBoard(ui)
    open(ui, run)
  }, `${play} 0.6`.trim())

const unit = (run: YurmRun, id: string) => [...run.board.on, ...run.board.off].find((one) => one?.id === id)

export default {
  'yurm-special': specials(() => {}),
  'yurm-special-card': specials((ui, run) => void openYurmCard(ui, unit(run, 'greplek'))),
  'yurm-special-card-keeper': specials((ui, run) => void openYurmCard(ui, unit(run, 'gabesku'))),
  'yurm-invest': specials((ui, run) => {
    yurmSpecial(run).dethain = null
    openYurmInvest(ui)
  }, 'ArrowRight'),
  'yurm-invest-busy': specials((ui) => void openYurmInvest(ui)),
  'yurm-wild': specials((ui) => void openYurmWild(ui), 'ArrowRight'),
  'yurm-console': specials((ui) => void openYurmGm(ui), 'ArrowDown*3'),
  'yurm-console-set': specials((ui) => void openYurmGm(ui), 'ArrowLeft Enter'),
  'yurm-choice-p1': specials((_ui, run) => {
    run.choice = { from: null, kind: 'p1', options: [{ p1: 'promote' }, { hack: 'cartridgeM' }, { hack: 'glassesP' }] }
  }),
} satisfies Looks
