// A blessing run's battle on the battle screen: the orb of the resonance and its key, the result, and the way out after a defeat.
import { shout } from '../../../battle/screen/cues.ts'
import { battleScreen } from '../../../battle/screen/kinds.ts'
import { onEveryScreen } from '../../../battle/screen/on-screen.ts'
import { C } from '../../../shell/constants.ts'
import { giveUpBattle, retryBattle } from '../../../world/battles/ending.ts'
import { CRIT } from '../battle/table.ts'
import { quovPath } from '../run.ts'
import { drawOrb, fireResonance } from './resonance.ts'
import { drawRunResult } from './result.ts'

onEveryScreen({
  passing: [CRIT.name],
  sounds: { res: 'ult' },
  act(ui, { kind }, bt) {
    if (kind !== 'res') return
    const path = ui.game && quovPath(ui.game)
    shout(bt, 'РЕЗОНАНС ПУТИ', path ? `${path.name} · ${path.aeon}` : '', path?.col ?? C.gold, 1.1)
    bt.shake = 8
  },
})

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
  gauge: drawOrb,
  drawResult: () =>
    function (c) {
      const result = this.bt?.result
      if (result) drawRunResult(this, c, result)
    },
  loseOptions: () =>
    function ({ quovFail }) {
      const { game } = this
      const leave = { label: 'Завершить погружение', run: () => void (game && giveUpBattle(game)) }
      // The first test may be too hard yet, and it can be taken again.
      return quovFail ? [leave] : [{ label: 'Повторить бой', run: () => void (game && retryBattle(game)) }, leave]
    },
})
