// What broadcasters lay over their pictures.
import type { Context } from '../../../../art/canvas.ts'
import { LH, LW } from '../../../../art/numbers.ts'
import { rect } from '../../../../art/shapes.ts'
import { type CaptionOptions, caption, textWidth } from './texts.ts'

export interface LowerThirdOptions extends CaptionOptions {
  readonly band: string
  /** The strip at its left end. */
  readonly edge: string
}

/** A band from the left edge that is as long as its text, with its top at `y`. */
export function lowerThird(g: Context, text: string, y: number, { band, edge, size = 16, ...o }: LowerThirdOptions): void {
  rect(g, band, 0, y, Math.ceil(textWidth(g, text, size)) + 26, size + 8)
  rect(g, edge, 0, y, 6, size + 8)
  caption(g, text, 14, y + 4, { ...o, size })
}

/** What somebody says, in centred lines on a dark band from the row `y` to the bottom. */
export function subtitles(g: Context, y: number, lines: readonly string[], { size = 15, ...o }: CaptionOptions = {}): void {
  rect(g, 'rgba(0, 0, 0, 0.75)', 0, y, LW, LH - y)
  for (const [i, line] of lines.entries()) caption(g, line, LW / 2, y + 4 + (size + 4) * i, { ...o, size, align: 'center' })
}

/** Leaves one colour in what has been painted there. */
export function toned(g: Context, col: string, x: number, y: number, w: number, h: number): void {
  g.save()
  for (const [mode, ink] of [
    ['saturation', '#808080'],
    ['multiply', col],
  ] as const) {
    g.globalCompositeOperation = mode
    rect(g, ink, x, y, w, h)
  }
  g.restore()
}
