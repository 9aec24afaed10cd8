// What an environment has done to a unit, on its cell of the board.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { YurmUnit } from '../../types.ts'
import { K } from '../kit/palette.ts'

const LARGE = 40

export function envBadges(ui: UI, c: Context, { lockN = 0, grow }: YurmUnit, x: number, y: number, s: number): void {
  if (lockN > 0) {
    const size = s >= LARGE ? 14 : 11
    rect(c, 'rgba(4, 6, 20, 0.72)', x, y, s, s)
    ui.text(String(lockN), x + s / 2, y + s / 2 - size, { size, bold: true, align: 'center', col: K.gold })
    ui.text('узл.', x + s / 2, y + s / 2 + 2, { size: 9, align: 'center', col: K.gold })
  }
  if (!grow) return
  rect(c, '#04180a', x + s - 7, y + 1, 6, 6)
  rect(c, '#5ce08a', x + s - 6, y + 2, 4, 4)
}
