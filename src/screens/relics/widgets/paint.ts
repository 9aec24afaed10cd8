// The colours and boxes of the relic screens.
import { STAT_NAMES } from '../../../core/content/stats.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Relic } from '../../../world/goods.ts'

/** What is on or picked. */
export const PICKED = '#e69c3a'
export const GOLD_TINT = 'rgba(242, 220, 154, 0.18)'
export const RULE = 'rgba(154, 166, 208, 0.22)'
export const STAT_ICON = '#c8d0f0'
export const PLANAR = '#d8c0ff'

/** The rarity that a relic is shown in. */
export const relicRarity = ({ lvl }: Relic): number => (lvl >= 6 ? 5 : 4)

export const statName = (stat: string): string => STAT_NAMES[stat] ?? stat

export function box(ui: UI, x: number, y: number, w: number, h: number, fill: string, edge?: string): void {
  ui.ctx.fillStyle = fill
  ui.ctx.fillRect(x, y, w, h)
  if (edge) ui.frameLine(x, y, w, h, edge)
}

export interface Rect {
  x: number
  y: number
  w: number
  h: number
}

/** A titled window with a close button, over a veil. */
export function drawDialog(ui: UI, { x, y, w, h }: Rect, title: string): void {
  shadeStage(ui, ui.ctx, 0.66, '2, 3, 12')
  ui.win(x, y, w, h, { title })
  ui.closeBtn(x + w - 28, y + 6, () => ui.pop())
}
