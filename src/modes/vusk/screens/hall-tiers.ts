// What a series pays for every few stars.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import { vuskTiers } from '../stars.ts'
import type { VuskTier } from '../types.ts'
import { claimTier } from './claims.ts'
import type { MemoryHall } from './hall.ts'
import { MEMORY } from './palette.ts'

const CELL = { x: 16, y: 420, w: 36, h: 30, step: 40 }
const CAPTION = 'Награды за звёзды: 200 нефрита, 5 000 кредитов и 80 нефритовых перьев за каждые 3'

function drawCell({ ui }: MemoryHall, c: Context, { need, ready, got }: VuskTier, x: number): void {
  const { y, w, h } = CELL
  const due = ready && !got
  rect(c, got ? '#0e2450' : due ? '#a87c34' : '#080c20', x, y, w, h)
  if (due) rect(c, `rgba(255, 208, 96, ${0.35 + 0.2 * Math.sin(5 * ui.t)})`, x, y, w, h)
  ui.frameLine(x, y, w, h, got ? MEMORY.blue : due ? MEMORY.star : MEMORY.dim)
  Gfx.itemIcon(c, 'jade', x + 3, y + 8, 19)
  const style = { size: 10, bold: true, align: 'right' } as const
  ui.text(String(need), x + w - 3, y + 2, { ...style, shadow: !due, col: due ? '#2a1c04' : got ? C.sub : C.cream })
  if (got) ui.text('✓', x + w - 4, y + 14, { ...style, size: 12, col: C.ok })
}

export function drawTiers(hall: MemoryHall, c: Context): void {
  const { ui, game, series } = hall
  ui.text(CAPTION, 16, 402, { size: 11, col: C.sub, within: 608 })
  for (const tier of vuskTiers(game, series.id)) {
    const x = CELL.x + CELL.step * (tier.i - 1)
    if (tier.ready && !tier.got) moving(() => drawCell(hall, c, tier, x))
    else drawCell(hall, c, tier, x)
    ui.hit(x, CELL.y, CELL.w, CELL.h, () => claimTier(ui, tier))
  }
}
