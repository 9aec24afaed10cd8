// The small picture of what a rumour is about.
import type { Context } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { rarityCell } from '../../art/icons/rarity.ts'
import { CONES } from '../../core/content/cones.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { ITEMS } from '../../core/content/items.ts'
import type { RumorDef } from '../../core/content/rumors.ts'

export function rumorSign(c: Context, { about }: RumorDef, x: number, y: number, size: number): void {
  if (ENEMIES[about]) return void paintSoon(() => Gfx.foeIcon(c, ENEMIES[about], x, y, size))
  rarityCell(c, x, y, size, size, CONES[about]?.rarity ?? ITEMS[about]?.rar ?? 3)
  const inset = Math.round(size / 12)
  if (CONES[about]) Gfx.drawConeCard(c, about, x + Math.round(0.18 * size), y + inset, Math.round(0.64 * size), size - 2 * inset)
  else Gfx.itemIcon(c, about, x + inset, y + inset, size - 2 * inset)
}
