import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { hdKeepResult } from '../../run/results.ts'
import type { HdSummary } from '../../run/types.ts'
import { BUILD, pastGame, veteran } from '../test-veteran.ts'
import { openHdResult } from './result.ts'

const result = (n: number, more: Partial<HdSummary> = {}, played = true, view = false, play = '1.2') =>
  rich((ui) => {
    const game = ui.game!
    if (played) veteran(game)
    const sum = pastGame(n, more)
    if (!view) hdKeepResult(game, sum)
    openHdResult(ui, sum, view)
  }, play)

export default {
  'hd-result': result(0, { time: 900 }),
  'hd-result-slide': result(0, { time: 900 }, true, false, '0.4'),
  'hd-result-lost': result(1, {}, false),
  'hd-result-build': result(2, BUILD),
  'hd-result-view': result(4, {}, true, true),
} satisfies Looks
