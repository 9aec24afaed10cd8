// A blessing run's battle on the battle screen: the orb of the resonance and its key, the result, and the way out after a defeat.
import { battleScreen } from '../../../battle/screen/kinds.ts'
import { drawOrb, fireResonance } from './resonance.ts'
import { drawRunResult } from './result.ts'

/** Where the orb stands beside the skill points. */
const ORB = { fromRight: 26, y: 350 }

battleScreen('quov', {
  auto: null,
  battleKey: null,
  closeResult: null,
  drawBattle: null,
  commandKey: (previous) =>
    function (key, code) {
      if (code === 'KeyF') fireResonance(this)
      else previous.call(this, key, code)
    },
  drawPunch: (previous) =>
    function (c, battle, x, y) {
      drawOrb(this, c, battle, this.right - ORB.fromRight, ORB.y)
      previous.call(this, c, battle, x, y)
    },
  drawResult: () =>
    function (c) {
      const result = this.bt?.result
      if (result) drawRunResult(this, c, result)
    },
  loseOptions: () =>
    function ({ quovFail }) {
      const { game } = this
      const leave = { label: 'Завершить погружение', run: () => void game?.giveUpBattle() }
      // The first test may be too hard yet, and it can be taken again.
      return quovFail ? [leave] : [{ label: 'Повторить бой', run: () => void game?.retryBattle() }, leave]
    },
})
