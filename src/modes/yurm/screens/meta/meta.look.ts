import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmMeta } from '../../meta/record.ts'
import { veteran } from '../test-record.ts'

const fresh = (open: (ui: UI) => unknown) => rich((ui) => void open(ui), '0.6')
const full = (open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    veteran(ui)
    open(ui)
  }, `${play} 0.6`.trim())

export default {
  'yurm-asc': full((ui) => ui.openYurmAsc()),
  'yurm-asc-none': fresh((ui) => ui.openYurmAsc()),
  'yurm-asc-top': full((ui) => {
    yurmMeta(ui.game!).asc.pts = 90_000
    ui.openYurmAsc()
  }, 'ArrowLeft*10'),
  'yurm-week': full((ui) => ui.openYurmWeek(), 'ArrowRight*3'),
  'yurm-week-none': fresh((ui) => ui.openYurmWeek()),
  'yurm-rank-rewards': full((ui) => ui.openYurmRankRewards(), 'ArrowDown*4'),
  'yurm-rank-rewards-none': fresh((ui) => ui.openYurmRankRewards()),
  'yurm-history': full((ui) => ui.openYurmHistory(), 'ArrowDown*3'),
  'yurm-history-none': fresh((ui) => ui.openYurmHistory()),
} satisfies Looks
