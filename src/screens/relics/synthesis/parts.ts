// What the tabs of the bench are drawn with: medals, dividers, cells.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { disc, ring, shaded } from '../../../art/shapes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { box, GOLD_TINT } from '../widgets/paint.ts'
import { type Panel, type SynthBox, titleBlock } from './layout.ts'

export const OUTLINE = '#1a1208'
export const BLACK = '#010208'
export const RELIC_RARITY = 4
const STARS = '#ffe08a'
const GUIDE = 'rgba(201, 164, 92, 0.35)'
const BLUE_CORE = ['#3a3c70', '#0a0c24'] as const
/** A dark shape stands out from it. */
const PALE_CORE = ['#a9b4e6', '#4a5596'] as const
const BRONZE_CORE = ['#5a4630', OUTLINE] as const

type Shades = readonly [from: string, to: string]

export const rarityOf = (id: string): number => ITEMS[id]?.rar ?? 2

/** A disc lit from above its middle. */
export function dome(c: Context, x: number, y: number, r: number, shades: Shades): void {
  disc(c, shaded(c.createRadialGradient(x, y - r / 3, 0, x, y, r), ...shades), x, y, r)
}

function medalSetting(c: Context, x: number, y: number, r: number, rarity: number, core: Shades): void {
  disc(c, BLACK, x, y, r + 6)
  disc(c, shaded(c.createLinearGradient(0, y - r, 0, y + r), C.brassHi, C.brassDk), x, y, r + 5)
  disc(c, RARITY[rarity], x, y, r + 1)
  dome(c, x, y, r - 1, core)
}

export function synthMedal(c: Context, id: string, x: number, y: number, r: number, known = true): void {
  const size = Math.round(1.4 * r)
  medalSetting(c, x, y, r, known ? rarityOf(id) : 1, known ? BLUE_CORE : PALE_CORE)
  Gfx[known ? 'itemIcon' : 'itemSilhouette'](c, id, x - size / 2, y - size / 2, size)
}

export function relicMedal(c: Context, set: string, slot: string, x: number, y: number, r: number): void {
  const size = Math.round(1.4 * r)
  medalSetting(c, x, y, r, RELIC_RARITY, BRONZE_CORE)
  Gfx.itemIcon(c, `relic:${slot}`, x - size / 2, y - size / 2, size, set)
}

/** Two lines from the panel's edges that leave `gap` free on both sides of its middle. */
function splitRule(ui: UI, { x, w, mid }: Panel, y: number, gap: number, col: string): void {
  box(ui, x + 18, y, mid - gap - x - 18, 1, col)
  box(ui, mid + gap, y, x + w - 18 - mid - gap, 1, col)
}

/** The ornament on both sides of a medal in the middle of the panel. */
export function guideLines(ui: UI, panel: Panel, y: number, r: number): void {
  splitRule(ui, panel, y, r + 12, GUIDE)
  for (const x of [panel.x + 40, panel.x + panel.w - 40]) {
    ring(ui.ctx, GUIDE, 1, x, y + 0.5, 9)
    ui.diamond(x, y + 0.5, 2.5, C.brass)
  }
}

export function synthDivider(ui: UI, y: number, label: string, panel: Panel): void {
  const gap = Math.round(ui.measure(label, 11) / 2 + 14)
  splitRule(ui, panel, y + 6, gap, C.brassDk)
  for (const side of [-1, 1]) ui.diamond(panel.mid + side * gap, y + 6.5, 3, C.brass, OUTLINE)
  ui.text(label, panel.mid, y, { size: 11, align: 'center' })
}

export function synthPlaque(ui: UI, y: number, label: string, { x, w, mid }: Panel): void {
  const c = ui.ctx
  c.fillStyle = shaded(c.createLinearGradient(0, y, 0, y + 22), '#f0d898', '#b89048')
  c.fillRect(x + 16, y, w - 32, 22)
  ui.frameLine(x + 16, y, w - 32, 22, OUTLINE)
  ui.text(label, mid, y + 5, { size: 11, bold: true, align: 'center', col: '#20140c', shadow: false })
}

/** The name beside a medal, over a rule. */
export function blockTitle(ui: UI, name: string, layout: SynthBox): void {
  const { x, w } = titleBlock(layout)
  ui.text(ui.clip(name, w, 15, true, true), x, 58, { size: 15, bold: true, serif: true, col: C.gold })
  box(ui, x, 80, w, 1, C.brassDk)
}

export function drawStars(ui: UI, count: number, x: number, y: number): void {
  ui.text('★'.repeat(count), x, y, { size: 8, align: 'center', col: STARS })
}

/** Two pixels wide, a pixel outside the cell. */
export function cellFrame(ui: UI, x: number, y: number, w: number, h: number, col: string): void {
  ui.frameLine(x - 2, y - 2, w + 4, h + 4, col)
  ui.frameLine(x - 1, y - 1, w + 2, h + 2, col)
}

export function rowStrip(ui: UI, x: number, y: number, w: number, h: number, chosen: boolean): void {
  if (chosen) box(ui, x, y, w, h, GOLD_TINT, C.brassHi)
  else box(ui, x, y, w, h, 'rgba(255, 255, 255, 0.03)')
}

/** Keys under a dialog, on a strip that hides the bench. */
export function dialogHints(ui: UI, x: number, y: number, w: number, hints: readonly (readonly [string, string])[]): void {
  box(ui, x, y - 4, w, 21, 'rgba(4, 6, 20, 0.92)')
  ui.hints(hints, x + w / 2 + 6, y, { align: 'center' })
}
