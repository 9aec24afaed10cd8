// Who sleeps on television, and whose cat it is.
import type { Context } from '../../../../art/canvas.ts'
import { dark, light } from '../../../../art/colours.ts'
import { ell, path, poly, rect } from '../../../../cine/kit.ts'
import { placed } from '../../../intros/kit.ts'
import { caption } from './texts.ts'

/** Letters that rise from a sleeper's mouth. */
export function snores(g: Context, t: number, x: number, y: number, col = '#f2f2f6'): void {
  for (let j = 0; j < 2; j++) {
    const p = (0.5 * t + j / 2) % 1
    caption(g, 'z', x - 14 * p, y - 40 * p, { size: 14 + 10 * p, col, a: 2 - 2 * p, shadow: false })
  }
}

export interface CatOptions {
  /** How high it lifts the paw on the right, up to 1. */
  readonly paw?: number
  readonly startled?: boolean
}

/** A cat that sits on the point and looks at the viewer. */
export function cat(g: Context, x: number, y: number, s: number, col: string, { paw = 0, startled }: CatOptions = {}): void {
  const pale = light(col, 0.35)
  placed(g, x, y, 0, s, () => {
    g.lineCap = 'round'
    path(g, dark(col, 0.2), 4, [-8, -4, -18, -5, -21, -13, -17, -19])
    ell(g, col, 0, -12, 11, 13)
    ell(g, pale, 0, -10, 6, 9)
    for (const side of [-1, 1]) {
      poly(g, col, [11 * side, -32, 10 * side, -46, 1 * side, -38])
      poly(g, '#f2a0a8', [9 * side, -35, 8.5 * side, -42, 4 * side, -37])
      if (side < 0 || !paw) ell(g, pale, 5 * side, -2, 4, 3)
    }
    ell(g, col, 0, -30, 12, 10)
    for (const side of [-1, 1]) {
      const wide = startled ? 3.8 : 3
      ell(g, '#f8f0a0', 5 * side, -31, wide, wide)
      rect(g, '#181418', 5 * side - 1, startled ? -32 : -33, 2, startled ? 2 : 4)
    }
    poly(g, '#e87a8a', [-2, -27, 2, -27, 0, -25])
    if (!paw) return
    path(g, col, 5, [8, -16, 15, -17 - 8 * paw, 17, -18 - 18 * paw])
    ell(g, pale, 17, -18 - 18 * paw, 3.4, 3.4)
  })
}
