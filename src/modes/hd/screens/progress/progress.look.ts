import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { hdClaimAsc } from '../../run/progress.ts'
import { hd } from '../../run/record.ts'
import { fresh, veteran } from '../test-veteran.ts'
import { openHdAsc } from './ascension.ts'
import { openHdTrials } from './trials.ts'
import { openHdWeek } from './week.ts'

const full = (open: (ui: UI) => unknown, play = '0.6') =>
  rich((ui) => {
    veteran(ui.game!)
    open(ui)
  }, play)

export default {
  'hd-asc': full(openHdAsc),
  'hd-asc-none': fresh(openHdAsc),
  'hd-asc-top': full((ui) => {
    hd(ui.game!).asc.pts = 30_000
    hdClaimAsc(ui.game!, 30)
    openHdAsc(ui)
  }),
  'hd-week': full(openHdWeek, 'ArrowUp*3 0.3'),
  'hd-week-none': fresh(openHdWeek),
  'hd-trials': full(openHdTrials),
  'hd-trials-none': fresh(openHdTrials, '0.4 ArrowDown*4 0.3'),
} satisfies Looks
