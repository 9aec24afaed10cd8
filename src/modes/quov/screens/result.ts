// The end of a run's battle: what was won, or the way out after a defeat.
import type { Context } from '../../../art/canvas.ts'
import { drawLoseOptions, veilBattle } from '../../../battle/screen/result-panel.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BattleOutcome } from '../../../world/battle-options.ts'
import { cosmicChange } from '../told.ts'
import { SIM } from './palette.ts'
import { quovTeamStrip } from './team-strip.ts'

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
  drawLoseOptions(ui, result, 222)
}

export function drawRunResult(ui: UI, c: Context, result: BattleOutcome): void {
  veilBattle(ui, c, 0.66, '4, 2, 12')
  if (result.lost) return drawDefeat(ui, result)
  ui.win(120, 110, 400, 200, { title: 'Победа', border: SIM.violet, top: '#1e1240', bottom: '#0a0620' })
  const { frag = 0 } = result
  if (frag) ui.money(140, 136, 'frag', cosmicChange(frag), { col: SIM.cyan })
  else ui.text('Зона босса пройдена', 140, 136, { bold: true, col: C.gold })
  if (ui.game?.state.quov) {
    quovTeamStrip(ui, c, 136, 168)
    // The boss's fight is the last one, and pays no fragments.
    if (frag) ui.text('Здоровье и энергия остаются такими до зоны отдыха.', 320, 220, { size: 10, align: 'center', col: C.sub })
  }
  ui.hints([['Enter', 'Продолжить']], 320, 282, { align: 'center' })
}
