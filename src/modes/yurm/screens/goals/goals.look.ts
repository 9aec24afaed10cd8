import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { veteran } from '../test-record.ts'

const fresh = (open: (ui: UI) => unknown, play = '') => rich((ui) => void open(ui), `${play} 0.6`.trim())
const full = (open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    veteran(ui)
    open(ui)
  }, `${play} 0.6`.trim())

export default {
  'yurm-guide': full((ui) => ui.openYurmGuide(), 'KeyE ArrowDown*2'),
  'yurm-guide-none': fresh((ui) => ui.openYurmGuide(), 'KeyQ ArrowUp'),
  'yurm-income': full((ui) => ui.openYurmProfit(), 'KeyQ ArrowDown'),
  'yurm-income-none': fresh((ui) => ui.openYurmProfit()),
  'yurm-lineups': full((ui) => ui.openYurmLineups(), 'ArrowRight'),
  'yurm-lineups-last': fresh((ui) => ui.openYurmLineups(), 'ArrowLeft'),
} satisfies Looks
