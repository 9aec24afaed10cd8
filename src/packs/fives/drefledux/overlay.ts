// Drefledux's scales, and the ladder of his enhanced attacks beside the commands.
import { C } from '../../../art/stage.ts'
import { pct } from '../../../battle/formats.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'
import { TEAL } from '../stage.ts'
import { drefleduxK } from './rules.ts'

/** Box, outline and digit of a step. */
const STEP = {
  chosen: [TEAL, '#ffffff', '#0a1020'],
  open: ['#1e4a4a', '#2a6a6a', C.cream],
  dear: ['#14182a', '#2a6a6a', C.dim],
}

onScreen('drefledux', {
  commands(ui, c, { flags: { tier = 0, scales = 0 } }, x, y, battle) {
    // Beside the key that lies over the first button.
    const [left, first] = [x - 5, y + 62]
    c.lineWidth = 1
    for (let level = 3; level >= 1; level--) {
      const top = first + 13 * (3 - level)
      const [box, outline, col] = tier >= level ? STEP.chosen : level <= battle.sp + scales ? STEP.open : STEP.dear
      c.fillStyle = box
      c.fillRect(left, top, 12, 10)
      c.strokeStyle = outline
      c.strokeRect(left + 0.5, top + 0.5, 11, 9)
      ui.text(String(level), left + 6, top + 1, { size: 8, bold: true, align: 'center', col, shadow: false })
    }
    ui.text('E', left + 6, first + 40, { size: 8, align: 'center', col: C.sub })
    for (let i = 0; i < scales; i++) ui.diamond(x + 38 + 14 * (TUNING.spMax + i), y + 22, 4, TEAL, '#0a2020')
  },
  pips: (u) => ({ lit: u.dScale ?? u.flags.scales ?? 0, most: TUNING.dxScaleMax, col: TEAL }),
  firstTags: ({ flags: { tier } }) => [tier && `Усил. ${tier}`],
  lastTags: ({ flags: { right } }) => [right && `Сердце ${right}`],
  states(u, battle) {
    const { scales, tier, right, roar, e6 } = u.flags
    const k = drefleduxK(battle, u)
    return [
      gauge('Чешуя', scales, TUNING.dxScaleMax, 'Платит за усиленную атаку раньше очков навыка.'),
      tier && gauge('Вракмор', tier, 3, 'Обычная атака усилена и стоит столько же очков.'),
      right && gauge('Сердце', right, k.rightMax, `Урон +${pct(right * k.right)}.`),
      roar && gauge('Рык', roar, TUNING.dxRoarMax, `Крит. урон +${pct(roar * k.roar)}.`),
      e6 && gauge('В соавторстве', e6, 3, 'Следующая атака за 3 очка пробивает сопротивление.'),
    ]
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dScale?: number
  }
}
