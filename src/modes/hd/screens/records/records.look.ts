import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { fresh, veteran } from '../test-veteran.ts'
import { openHdHistory } from './history.ts'
import { openHdRecords } from './records.ts'

const full = (open: (ui: UI) => unknown, play = '0.5') =>
  rich((ui) => {
    veteran(ui.game!)
    open(ui)
  }, play)

export default {
  'hd-records-solo': full(openHdRecords),
  'hd-records-crew': full(openHdRecords, 'KeyE 0.3'),
  'hd-records-build': full(openHdRecords, 'KeyQ 0.6'),
  'hd-records-none': fresh(openHdRecords, 'KeyE ArrowUp 0.3'),
  'hd-history': full(openHdHistory, 'ArrowDown*3 0.3'),
  'hd-history-none': fresh(openHdHistory),
} satisfies Looks
