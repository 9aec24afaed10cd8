import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmPerks } from '../../perks/shop.ts'
import { BANK_STEPS, PERKS } from '../../perks/table.ts'
import { veteran } from '../test-record.ts'
import { openYurmBank } from './bank.ts'
import { openYurmLinks } from './links.ts'
import { openYurmPerks } from './perks.ts'

const fresh = (open: (ui: UI) => unknown, play = '') => rich((ui) => void open(ui), `${play} 0.6`.trim())
const full = (open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    veteran(ui)
    open(ui)
  }, `${play} 0.6`.trim())

export default {
  'yurm-perks': full((ui) => openYurmPerks(ui), 'ArrowRight*2'),
  'yurm-perks-none': fresh((ui) => openYurmPerks(ui)),
  'yurm-perks-locked': full((ui) => openYurmPerks(ui), 'KeyE'),
  'yurm-perks-season': full((ui) => {
    yurmPerks(ui.game!).perks.on = PERKS.filter(({ tab }, i) => tab === 'p' || i % 2).map(({ id }) => id)
    openYurmPerks(ui)
  }, 'KeyE ArrowDown ArrowRight'),
  'yurm-bank': full(openYurmBank),
  'yurm-bank-none': fresh(openYurmBank),
  'yurm-bank-items': full(openYurmBank, 'KeyE KeyE ArrowDown*3'),
  'yurm-bank-done': full((ui) => {
    yurmPerks(ui.game!).bank.got = BANK_STEPS.envs.map((_, i) => `envs${i}`)
    openYurmBank(ui)
  }, 'KeyE'),
  'yurm-links': full((ui) => openYurmLinks(ui), 'ArrowRight*2 ArrowDown'),
  'yurm-links-none': fresh((ui) => openYurmLinks(ui), 'KeyE'),
} satisfies Looks
