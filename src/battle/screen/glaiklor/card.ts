// The result of Plolok's turn, on the stage and in his film.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { fmt } from '../../../core/format.ts'
import type { UI } from '../../../shell/ui.ts'
import { PINK } from '../../glaiklor/formulas.ts'
import { rainbowText } from '../rainbow.ts'
import { CARD_MASK } from './view.ts'

/** The result of his turn, with its upper edge at y. */
export function drawPlolokCard(ui: UI, c: Context, { total, punch }: { total: number; punch: number }, y: number): void {
  c.fillStyle = 'rgba(14, 6, 26, 0.92)'
  c.fillRect(170, y, 300, 76)
  c.strokeStyle = PINK
  c.lineWidth = 2
  c.strokeRect(170, y, 300, 76)
  Gfx.plolokMask(c, 'plolok', 180, y + 12, CARD_MASK)
  ui.text('Миг Плолок', 222, y + 10, { size: 13, bold: true, serif: true, col: PINK })
  rainbowText(ui, `${fmt(total)} урона`, 332, y + 28, 20)
  ui.text(`Юмор ${punch} → Настоящий хит +${punch}`, 320, y + 56, { size: 11, align: 'center' })
}
