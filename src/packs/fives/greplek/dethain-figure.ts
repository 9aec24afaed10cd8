// Dethain's figure beside his owner.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { TEXT_EDGE } from '../../../battle/screen/notices.ts'
import { allyPos, type Spot } from '../../../battle/screen/placement.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { UI } from '../../../shell/ui.ts'
import { type FivesView, GOLD, glow } from '../stage.ts'

type Dethain = NonNullable<FivesView['dethain']>

export const PIGGY = { id: 'dazazar', fam: 'dazazar' }

export function dethainSpot(ui: UI, { owner }: BattleUnit): Spot {
  const { x, y } = owner ? allyPos(ui, owner) : { x: 180, y: 320 }
  return { x: x + 32, y: ui.wide() ? y + 6 : 362, s: 60 }
}

export function drawDethain(ui: UI, c: Context, { u, t, a, wind, hop }: Dethain): void {
  const { x, y, s } = dethainSpot(ui, u)
  c.save()
  c.globalAlpha = a
  c.fillStyle = 'rgba(0, 0, 0, 0.3)'
  oval(c, x, y + 4, 0.32 * s, 6)
  c.fill()
  if (wind) {
    glow(c, x, y - 0.4 * s, 4, 0.9 * s, '255, 210, 80', 0.45)
    for (let i = 0; i < 5; i++) {
      const angle = 2 * t + 1.26 * i
      ui.text('₵', x + 0.55 * s * Math.cos(angle), y - 0.45 * s + 0.3 * s * Math.sin(angle), {
        size: 9,
        bold: true,
        col: GOLD,
      })
    }
  }
  const lift = Math.abs(10 * Math.sin(2 * Math.PI * hop)) - 2 * Math.sin(4 * t)
  Gfx.drawEnemy(c, PIGGY, x, y - lift, s, { t, aura: false, flash: ui.bt?.flash.get(u) ? 0.5 : 0 })
  if (wind) ui.text(`×${wind}`, x + 0.4 * s, y - 0.95 * s, { size: 14, bold: true, align: 'center', col: GOLD, edge: TEXT_EDGE })
  c.restore()
}
