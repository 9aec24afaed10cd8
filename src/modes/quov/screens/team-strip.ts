// The run's team in a row of small cells: who stands, with how much health and energy.
import type { Context } from '../../../art/canvas.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import { quovHpOf, quovTeam } from '../run.ts'

const CELL = { w: 86, h: 40, step: 92 }
const LOW = 0.3

export function quovTeamStrip(ui: UI, c: Context, x: number, y: number): void {
  const game = ui.game!
  quovTeam(game).forEach((key, i) => {
    const left = x + CELL.step * i
    const kit = game.kitOf(key)
    const { cur, max } = quovHpOf(game, key)
    const down = cur <= 0
    const { elem, energy } = CHARS[kit]!
    rect(c, 'rgba(6, 3, 18, 0.88)', left, y, CELL.w, CELL.h)
    ui.portraitCard(c, lookOf(kit, game), left + 4, y + 5, 30, { soon: true, elem, border: down ? '#6a2a3a' : '#5a4a8a' })
    if (down) rect(c, 'rgba(0, 0, 0, 0.6)', left + 4, y + 5, 30, 30)
    const textX = left + 38
    ui.text(shortName(ui, key), textX, y + 3, { size: 10, col: down ? C.bad : C.cream, within: CELL.w - 40 })
    ui.bar(textX, y + 18, 44, 4, cur / max, cur / max < LOW ? '#ff5050' : '#52d67a')
    ui.bar(textX, y + 24, 44, 2, (game.state.quov?.en[key] ?? 0) / (energy || 1), '#f2b632')
    if (down) ui.text('повержен', textX, y + 28, { size: 9, col: C.bad })
    else ui.text(`${cur}/${max}`, textX, y + 28, { size: 9, col: C.sub })
  })
}
