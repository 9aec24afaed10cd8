// The end of a run's battle: what was won, or the way out after a defeat.
import type { Context } from '../../../art/canvas.ts'
import { drawLoseOptions, squadBox, veilBattle } from '../../../battle/screen/result-panel.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BattleOutcome } from '../../../world/battle-options.ts'
import { cosmicChange } from '../told.ts'
import { SIM } from './palette.ts'
import { quovTeamStrip } from './team-strip.ts'

const DARK = { border: SIM.violet, top: '#1e1240', bottom: '#0a0620' }

function drawDefeat(ui: UI, c: Context, result: BattleOutcome): void {
  const h = 60 + 32 * ui.loseOptions(result).length
  const y = squadBox(ui, c, 'lost', { w: 420, h, title: 'Поражение', top: '#2a0e22', bottom: '#0a0410' })
  const { quovFail } = result
  ui.text(quovFail ? 'Симуляция выбросила команду.' : 'Тест прерван. Кайскин недовольна.', 320, y + 8, {
    size: 14,
    serif: true,
    align: 'center',
  })
  ui.text(quovFail ? 'Погружение окончено, награды не будет.' : 'Бой можно начать заново.', 320, y + 29, {
    size: 11,
    align: 'center',
    col: C.sub,
  })
  drawLoseOptions(ui, result, y + 52)
}

export function drawRunResult(ui: UI, c: Context, result: BattleOutcome): void {
  veilBattle(ui, c, 0.66, '4, 2, 12')
  if (result.lost) return drawDefeat(ui, c, result)
  const { frag = 0 } = result
  const team = !!ui.game?.state.quov
  let y = squadBox(ui, c, 'won', { w: 400, h: 54 + (team ? 48 : 0) + (team && frag ? 16 : 0), title: 'Победа', ...DARK }) + 10
  if (frag) {
    const text = cosmicChange(frag)
    ui.money(320 - (22 + ui.measure(text, 11, true)) / 2, y, 'frag', text, { col: SIM.cyan })
  } else ui.text('Зона босса пройдена', 320, y, { bold: true, align: 'center', col: C.gold })
  y += 20
  if (team) {
    quovTeamStrip(ui, c, 136, y, (hero) => ui.lastBattle?.allies.find(({ key }) => key === hero)?.hp)
    y += 48
    // No zone follows the boss.
    if (frag) {
      ui.text('Здоровье и энергия остаются такими до зоны отдыха.', 320, y - 2, { size: 10, align: 'center', col: C.sub })
      y += 16
    }
  }
  ui.hints([['Enter', 'Продолжить']], 320, y + 2, { align: 'center' })
}
