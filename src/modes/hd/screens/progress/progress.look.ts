import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { hdClaimAsc } from '../../run/progress.ts'
import { fresh, veteran } from '../test-veteran.ts'

const full = (open: (ui: UI) => unknown, play = '0.6') =>
  rich((ui) => {
    veteran(ui.game!)
    open(ui)
  }, play)

export default {
  'hd-asc': full((ui) => ui.openHdAsc()),
  'hd-asc-none': fresh((ui) => ui.openHdAsc()),
  'hd-asc-top': full((ui) => {
    ui.game!.hd().asc.pts = 30_000
    hdClaimAsc(ui.game!, 30)
    ui.openHdAsc()
  }),
  'hd-week': full((ui) => ui.openHdWeek(), 'ArrowUp*3 0.3'),
  'hd-week-none': fresh((ui) => ui.openHdWeek()),
  'hd-trials': full((ui) => ui.openHdTrials()),
  'hd-trials-none': fresh((ui) => ui.openHdTrials(), '0.4 ArrowDown*4 0.3'),
} satisfies Looks
