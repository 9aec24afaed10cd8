import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { veteran } from '../test-record.ts'
import { openYurmGuide } from './guide.ts'
import { openYurmLineups } from './lineups.ts'
import { openYurmProfit } from './profit.ts'

const fresh = (open: (ui: UI) => unknown, play = '') => rich((ui) => void open(ui), `${play} 0.6`.trim())
const full = (open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    veteran(ui)
    open(ui)
  }, `${play} 0.6`.trim())

export default {
  'yurm-guide': full((ui) => openYurmGuide(ui), 'KeyE ArrowDown*2'),
  'yurm-guide-none': fresh((ui) => openYurmGuide(ui), 'KeyQ ArrowUp'),
  'yurm-income': full((ui) => openYurmProfit(ui), 'KeyQ ArrowDown'),
  'yurm-income-none': fresh((ui) => openYurmProfit(ui)),
  'yurm-lineups': full((ui) => openYurmLineups(ui), 'ArrowRight'),
  'yurm-lineups-last': fresh((ui) => openYurmLineups(ui), 'ArrowLeft'),
} satisfies Looks
