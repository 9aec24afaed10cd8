// The writing on television: captions, tickers, and what is written letter by letter.
import type { Context } from '../../../../art/canvas.ts'
import { cl, LW, WIDE_SHIFT } from '../../../../art/numbers.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'

const FACE = 'Arial, sans-serif'

export interface CaptionOptions {
  readonly size?: number
  /** On unless false. */
  readonly bold?: boolean
  readonly italic?: boolean
  readonly align?: CanvasTextAlign
  readonly col?: string
  /** False for none, or another colour than black. */
  readonly shadow?: false | string
  /** Opacity; the shadow fades with the letters. */
  readonly a?: number
}

const fontOf = ({ size = 16, bold = true, italic }: CaptionOptions): string =>
  `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${size}px ${FACE}`

/** One line with its top at the point. */
export function caption(g: Context, text: string, x: number, y: number, o: CaptionOptions = {}): void {
  const { align = 'left', col = '#ffffff', shadow = '#000000', a = 1 } = o
  if (a <= 0 || !text) return
  g.save()
  g.globalAlpha *= cl(a)
  g.font = fontOf(o)
  g.textAlign = align
  g.textBaseline = 'top'
  if (shadow) {
    g.fillStyle = shadow
    g.fillText(text, x + 2, y + 2)
  }
  g.fillStyle = col
  g.fillText(text, x, y)
  g.restore()
}

/** How wide a caption is, in the language that shows. */
export function textWidth(g: Context, text: string, size: number): number {
  g.save()
  g.font = fontOf({ size })
  const { width } = g.measureText(text)
  g.restore()
  return width
}

/** News that run to the left over a band, `speed` pixels a second. */
export function ticker(
  g: Context,
  text: string,
  y: number,
  h: number,
  t: number,
  speed: number,
  back: string,
  col: string,
): void {
  rect(g, back, 0, y, LW, h)
  const size = h - 4
  const period = textWidth(g, text, size) + 40
  for (let x = -((t * speed) % period); x < LW + WIDE_SHIFT; x += period) caption(g, text, x, y + 2, { size, col, shadow: false })
}

/** The beginning of a text that is being typed, `k` of the way: in English it types the English. */
export function typed(text: string, k: number): string {
  const whole = inLang(text)
  return whole.slice(0, Math.floor(cl(k) * whole.length))
}

/** A speech bubble with the middle of its upper edge at the point; its tail reaches `tail` pixels to the side. */
export function speech(g: Context, x: number, y: number, text: string, a = 1, tail = 0): void {
  if (a <= 0) return
  const paper = '#fbf8f0'
  const w = Math.ceil(textWidth(g, text, 13)) + 14
  g.save()
  g.globalAlpha *= cl(a)
  rect(g, paper, Math.round(x - w / 2), y, w, 22)
  // A long tail leaves the box nearer to where it points.
  const root = x + tail - clamp(tail, -30, 30)
  g.beginPath()
  g.moveTo(root - 5, y + 22)
  g.lineTo(root + 5, y + 22)
  g.lineTo(x + tail, y + 30)
  g.fill()
  caption(g, text, x, y + 4, { size: 13, align: 'center', col: '#2a1a1a', shadow: false })
  g.restore()
}
