// The end of a run's battle: what was won, or the way out after a defeat.
import { rect } from '../../../cine/kit/shapes.ts'
import { wrap } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import type { BattleOutcome } from '../../../world/battle-options.ts'
import { cosmicChange } from '../told.ts'
import { SIM } from './palette.ts'

function drawDefeat(ui: UI, result: BattleOutcome): void {
  ui.win(130, 140, 380, 170, { title: 'Поражение', border: '#d86060', top: '#2a0e22', bottom: '#0a0410' })
  const { quovFail } = result
  ui.text(quovFail ? 'Симуляция выбросила команду.' : 'Тест прерван. Кайскин недовольна.', 320, 166, {
    size: 14,
    serif: true,
    align: 'center',
  })
  ui.text(quovFail ? 'Погружение окончено, награды не будет.' : 'Бой можно начать заново.', 320, 188, {
    size: 11,
    align: 'center',
    col: C.sub,
  })
  ui.drawLoseOptions(result, 222)
}

wrap(
  UI,
  'drawQuovResult',
  () =>
    function (c, result) {
      this.veilBattle(c, 0.66, '4, 2, 12')
      if (result.lost) return drawDefeat(this, result)
      this.win(120, 110, 400, 200, { title: 'Победа', border: SIM.violet, top: '#1e1240', bottom: '#0a0620' })
      const { frag = 0 } = result
      if (frag) this.money(140, 136, 'frag', cosmicChange(frag), { col: SIM.cyan })
      else this.text('Зона босса пройдена', 140, 136, { bold: true, col: C.gold })
      if (this.game?.state.quov) {
        rect(c, SIM.line, 136, 158, 368, 1)
        this.quovTeamStrip(c, 136, 168)
        // No zone follows the boss.
        if (frag)
          this.text('Здоровье и энергия остаются такими до зоны отдыха.', 320, 220, { size: 10, align: 'center', col: C.sub })
      }
      this.hints([['Enter', 'Продолжить']], 320, 282, { align: 'center' })
    },
)

wrap(
  UI,
  'quovLoseOptions',
  () =>
    function ({ quovFail }) {
      const { game } = this
      const leave = { label: 'Завершить погружение', run: () => void game?.giveUpBattle() }
      // The first test may be too hard yet, and it can be taken again.
      return quovFail ? [leave] : [{ label: 'Повторить бой', run: () => void game?.retryBattle() }, leave]
    },
)
