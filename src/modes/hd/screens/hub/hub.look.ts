// The cabinet, with a player who has just come and with one who has played for long.
import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { hd } from '../../run/record.ts'
import { hdNew } from '../../run/solo.ts'
import { fresh, veteran } from '../test-veteran.ts'
import { openHdHub } from './hub.ts'

export default {
  'hd-hub-new': fresh((ui) => openHdHub(ui)),
  'hd-hub': rich((ui) => {
    veteran(ui.game!)
    hd(ui.game!).plate = 'Держит рубеж'
    openHdHub(ui)
  }, '0.6'),
  'hd-hub-run': rich((ui) => {
    const game = ui.game!
    veteran(game)
    const run = hdNew(game, { seed: 7, diff: 'hard', hero: 'lablun' })
    run.wave = 13
    openHdHub(ui)
  }, '0.6 ArrowLeft*2 Enter'),
  'hd-difficulty': fresh((ui) => openHdHub(ui), 'Enter 0.3 ArrowDown'),
} satisfies Looks
