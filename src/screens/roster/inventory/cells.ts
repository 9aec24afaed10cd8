// The cells of the inventory's grid, for an item and for a cone.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { fmt } from '../../../core/format.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { coneLvlOf } from '../../../world/growth/cone-levels.ts'
import { box } from '../../relics/widgets/paint.ts'
import type { EntryOf } from './tabs.ts'

/**
 * `h` is the height of item and cone cells. Relics have a lower cell of their own, and `gap` is
 * the space between neighbours.
 */
export const CELL = { w: 64, h: 74, relicH: 64, gap: 4 }

const STRIP = 'rgba(6, 8, 20, 0.88)'

/**
 * The strip is painted after the icon and before the count, because later drawing covers earlier.
 * With h = 74 it runs from y + 57 to y + 71, and the count starts two pixels below its upper edge.
 */
export function drawItemCell(ui: UI, c: Context, { id, n, d }: EntryOf<'item'>, x: number, y: number): void {
  Gfx.rarityCell(c, x, y, CELL.w, CELL.h, d.rar)
  Gfx.itemIcon(c, id, x + 12, y + 9, 40)
  box(ui, x, y + CELL.h - 17, CELL.w, 14, STRIP)
  ui.text(`×${fmt(n)}`, x + CELL.w - 4, y + CELL.h - 15, { size: 10, bold: true, align: 'right', shadow: false })
}

/**
 * The card goes down first, and the badge, the lock and the strip are laid over it. The card's own
 * info is turned off, as level and superimposition are written on the strip here.
 */
export function drawConeCell(ui: UI, c: Context, game: Game, { cn, d }: EntryOf<'cone'>, x: number, y: number): void {
  Gfx.rarityCell(c, x, y, CELL.w, CELL.h, d.rarity)
  Gfx.drawConeCard(c, cn.id, x + 10, y + 1, 44, 62, { info: false })
  Gfx.supBadge(c, x + 2, y + 2, cn.sup)
  if (cn.lock) Gfx.lockIcon(c, x + CELL.w - 14, y + 2, true, { badge: true })
  box(ui, x, y + CELL.h - 12, CELL.w, 12, STRIP)
  ui.text(`ур. ${coneLvlOf(game, cn).lvl}`, x + 4, y + CELL.h - 10, { size: 9, shadow: false })
  ui.text(`S${cn.sup}`, x + CELL.w - 4, y + CELL.h - 10, { size: 9, bold: true, align: 'right', col: C.gold, shadow: false })
}
