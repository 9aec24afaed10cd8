import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { fresh, veteran } from '../test-veteran.ts'

const full = (open: (ui: UI) => unknown, play = '0.5') =>
  rich((ui) => {
    veteran(ui.game!)
    open(ui)
  }, play)

export default {
  'hd-records-solo': full((ui) => ui.openHdRecords()),
  'hd-records-crew': full((ui) => ui.openHdRecords(), 'KeyE 0.3'),
  'hd-records-build': full((ui) => ui.openHdRecords(), 'KeyQ 0.6'),
  'hd-records-none': fresh((ui) => ui.openHdRecords(), 'KeyE ArrowUp 0.3'),
  'hd-history': full((ui) => ui.openHdHistory(), 'ArrowDown*3 0.3'),
  'hd-history-none': fresh((ui) => ui.openHdHistory()),
} satisfies Looks
