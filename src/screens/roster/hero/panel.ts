// The parts that the panels of the character screen are made of.
import { clamp } from '../../../core/math.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'

/** From a panel's frame to its texts. */
export const PAD = 12
/** The height of a row of a dossier, and the step by which the panels scroll. */
export const INFO_ROW = 13

export const TINT = {
  rule: 'rgba(242, 220, 154, 0.28)',
  stripe: 'rgba(154, 166, 208, 0.1)',
  well: 'rgba(3, 5, 20, 0.5)',
  light: '#cdd5f2',
  lilac: '#cdb0ff',
} as const

export function rule(ui: UI, x: number, y: number, w: number): void {
  ui.ctx.fillStyle = TINT.rule
  ui.ctx.fillRect(x, y, w, 1)
}

export function panelTitle(ui: UI, { x, y }: Zone, title: string): void {
  ui.text(title, x + PAD, y + 11, { size: 15, bold: true, serif: true, col: C.gold })
}

/** Keeps a scroll whole and within `count` rows of which `visible` are in view, and tells its first row. */
export function settle(scroll: ScrollState, count: number, visible: number): number {
  scroll.top = clamp(Math.round(scroll.top ?? 0), 0, Math.max(0, count - visible))
  return scroll.top
}

export function scrollBy(scroll: ScrollState, steps: number): void {
  scroll.top = Math.max(0, (scroll.top ?? 0) + steps)
}

/** An empty place that waits to be filled. */
export function dashedBox(c: CanvasRenderingContext2D, x: number, y: number, w: number, h: number, col: string): void {
  c.setLineDash([4, 3])
  c.strokeStyle = col
  c.lineWidth = 1
  c.strokeRect(x + 0.5, y + 0.5, w - 1, h - 1)
  c.setLineDash([])
}

/** A dark ground for a window's hints, from `y` to the foot of the stage. */
export function footBand(ui: UI, y: number): void {
  ui.ctx.fillStyle = C.night
  ui.ctx.fillRect(ui.left, y, ui.vw, HGT - y)
}
