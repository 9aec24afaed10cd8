/*
 * Sets up the scenes of the environment and strategy choices, of the badges on units, and of the
 * list of conditions. Most go through one helper, which starts a run, lets the scene change it and
 * only then opens the board, so that a waiting choice shows up at the first update. The scenes of
 * conditions open their list over the board themselves.
 */
import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmEnvDeal } from '../../envs/envs.ts'
import { yurmTakeStrat } from '../../strats/offers.ts'
import type { YurmRun } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { startRun } from '../test-board.ts'
import { openYurmStratList } from './conditions.ts'

const run = (open: (ui: UI, run: YurmRun) => void, more: Partial<YurmRun> = {}) =>
  rich((ui) => {
    const run = startRun(ui, 'middling', more)
    open(ui, run)
    openYurmBoard(ui)
    ui.update(0.05)
  }, '0.4')

const AFFIXES = ['frontOff', 'magma', 'heavyStep']

export default {
  'yurm-env': run((ui, run) => {
    run.envPick = { opts: yurmEnvDeal(ui.game!, run, 3) }
  }),
  'yurm-strat': run((ui, run) => ui.game!.yurmStratQueue(run, 'p', 1), { tier: 7 }),
  'yurm-strat-silver': run((ui, run) => ui.game!.yurmStratQueue(run, 's')),
  'yurm-strat-mixed': run((ui, run) => {
    run.envs = ['tricolor']
    ui.game!.yurmStratQueue(run, 'g')
  }),
  'yurm-env-badges': run((_ui, run) => {
    // The middling run has units in these places, which the assertions rely on.
    Object.assign(run.board.on[0]!, { lockN: 2 })
    Object.assign(run.board.on[1]!, { grow: { pow: 0.1, spd: 0, hp: 0 } })
    Object.assign(run.board.bench[0]!, { lockN: 3 })
    Object.assign(run.board.off[0]!, { grow: { pow: 0.1, spd: 0, hp: 0 } })
  }),
  'yurm-conditions': rich((ui) => {
    const run = startRun(ui, 'middling', { tier: 7 })
    const game = ui.game!
    // The second affix is also listed as off, so that both states are seen.
    Object.assign(run, { envs: yurmEnvDeal(game, run, 2), affixes: AFFIXES, affixOff: [AFFIXES[1]] })
    // Each quality is queued and its first card taken before the next is queued.
    for (const q of ['s', 'g', 'p'] as const) {
      game.yurmStratQueue(run, q)
      yurmTakeStrat(game, 0)
    }
    // One strategy is due now and the other two steps later.
    run.stratQ = [
      { q: 'p', rolls: 0, due: run.step },
      { q: 's', rolls: 0, due: run.step + 2 },
    ]
    openYurmBoard(ui)
    openYurmStratList(ui)
  }, '0.4'),
  'yurm-conditions-none': rich((ui) => {
    startRun(ui, 'begun')
    openYurmBoard(ui)
    openYurmStratList(ui)
  }, '0.4'),
} satisfies Looks
