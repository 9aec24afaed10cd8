// The caption of an eidolon picture, below the hero's feet.
import { C, W } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'

export const CAPTION = { y: 453, h: 24 }

/** Tells its width. */
export function drawCaption(ui: UI, title: string, state: string): number {
  const w = Math.round(ui.measure(title, 13, true, true) + ui.measure(state, 10)) + 44
  const x = Math.round((W - w) / 2)
  ui.win(x, CAPTION.y, w, CAPTION.h, { alpha: 0.82 })
  ui.text(title, x + 14, CAPTION.y + 4, { size: 13, bold: true, serif: true, col: C.gold })
  ui.text(state, x + w - 14, CAPTION.y + 6, { size: 10, align: 'right', col: C.sub })
  return w
}
