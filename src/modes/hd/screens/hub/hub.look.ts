// The cabinet, with a player who has just come and with one who has played for long.
import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { hd } from '../../run/record.ts'
import { hdNew } from '../../run/solo.ts'
import { fresh, veteran } from '../test-veteran.ts'

export default {
  'hd-hub-new': fresh((ui) => ui.openHdHub()),
  'hd-hub': rich((ui) => {
    veteran(ui.game!)
    hd(ui.game!).plate = 'Держит рубеж'
    ui.openHdHub()
  }, '0.6'),
  'hd-hub-run': rich((ui) => {
    const game = ui.game!
    veteran(game)
    const run = hdNew(game, { seed: 7, diff: 'hard', hero: 'lablun' })
    run.wave = 13
    ui.openHdHub()
  }, '0.6 ArrowLeft*2 Enter'),
  'hd-difficulty': fresh((ui) => ui.openHdHub(), 'Enter 0.3 ArrowDown'),
} satisfies Looks
