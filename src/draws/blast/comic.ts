// The marks of a comic strip: what somebody says, and that somebody is cross.
import type { Context } from '../../art/canvas.ts'
import { lettering } from '../../art/shapes.ts'
import { SERIF } from '../../art/stage.ts'
import { placed, poly, rect, rgba } from '../../cine/cut-ins/kit.ts'
import { clamp } from '../../core/math.ts'

/** A speech bubble with the middle of its upper edge at the point. Its tail points `aside` pixels to the right of that. */
export function bubble(g: Context, x: number, y: number, text: string, a = 1, italic = false, aside = 0): void {
  if (a <= 0) return
  const paper = '#f8f4ec'
  placed(g, Math.round(x), Math.round(y), 0, 1, () => {
    g.globalAlpha *= a
    g.font = `${italic ? 'italic ' : ''}9px ${SERIF}`
    const half = Math.ceil(g.measureText(text).width / 2) + 6
    rect(g, paper, -half, 0, 2 * half, 18)
    const root = clamp(aside, 8 - half, half - 8)
    poly(g, paper, [root - 4, 18, root + 6, 18, aside + 2, 26])
    lettering(g, text, 0, 12, g.font, '#3a2410')
  })
}

export function anger(g: Context, x: number, y: number, s: number, a = 1): void {
  if (a <= 0) return
  for (let i = 0; i < 4; i++) {
    placed(g, x, y, (i * Math.PI) / 2, s, () => poly(g, rgba('#e83030', a), [1, 1, 5, 1, 5, 2.4, 2.4, 2.4, 2.4, 5, 1, 5]))
  }
}
