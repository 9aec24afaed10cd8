import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmMeta } from '../../meta/record.ts'
import { veteran } from '../test-record.ts'
import { openYurmAsc } from './ascension.ts'
import { openYurmHistory } from './history.ts'
import { openYurmRankRewards } from './ranks.ts'
import { openYurmWeek } from './week.ts'

const fresh = (open: (ui: UI) => unknown) => rich((ui) => void open(ui), '0.6')
const full = (open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    veteran(ui)
    open(ui)
  }, `${play} 0.6`.trim())

export default {
  'yurm-asc': full(openYurmAsc),
  'yurm-asc-none': fresh(openYurmAsc),
  'yurm-asc-top': full((ui) => {
    yurmMeta(ui.game!).asc.pts = 90_000
    openYurmAsc(ui)
  }, 'ArrowLeft*10'),
  'yurm-week': full(openYurmWeek, 'ArrowRight*3'),
  'yurm-week-none': fresh(openYurmWeek),
  'yurm-rank-rewards': full(openYurmRankRewards, 'ArrowDown*4'),
  'yurm-rank-rewards-none': fresh(openYurmRankRewards),
  'yurm-history': full(openYurmHistory, 'ArrowDown*3'),
  'yurm-history-none': fresh(openYurmHistory),
} satisfies Looks
