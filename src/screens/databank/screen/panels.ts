// What the sections and the shelf are laid out with: their colours, dark panels, and a text that scrolls.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawLines } from '../../../shell/widgets/paragraph.ts'
import { type RichLine, richText, type TextStyle } from '../../../shell/widgets/text.ts'
import { drawWatermark } from './emblems.ts'

export const TONE = {
  gold: '#ecd090',
  light: '#f2efe6',
  text: '#dde2ee',
  dimmer: '#b4bed4',
  greyBlue: '#8e9cbc',
  grey: '#76809a',
  slate: '#3e4a68',
  /** Of a selected row, and of the letters on it. */
  paper: '#ece8dc',
  ink: '#182034',
  panel: 'rgba(10,16,32,0.82)',
  row: 'rgba(22,32,56,0.88)',
  border: 'rgba(200,184,144,0.22)',
} as const

const RAR_TXT: Readonly<Record<number, string | undefined>> = { 3: '#9ec6ff', 4: '#d9b3ff', 5: '#ffe28a' }
export const rarityTone = (rarity: number): string => RAR_TXT[rarity] ?? TONE.light

export interface Box {
  x: number
  y: number
  w: number
  h: number
}

/** The 16:9 layout has room for wider lists. */
export const roomy = (ui: UI): boolean => ui.vw > 700

/** `mark` is the radius of the watermark in its lower right corner. */
export function drawPanel(ui: UI, c: Context, { x, y, w, h }: Box, mark = 0): void {
  rect(c, TONE.panel, x, y, w, h)
  ui.frameLine(x, y, w, h, TONE.border)
  if (mark) drawWatermark(c, x + w - mark - 12, y + h - mark - 12, mark, 0.07)
}

/** Shows which `shown` of `count` lines are in view; nothing when all are. */
export function drawThinBar(c: Context, x: number, y: number, h: number, top: number, shown: number, count: number): void {
  if (count <= shown) return
  const thumb = Math.max(24, Math.round((h * shown) / count))
  rect(c, 'rgba(200,210,235,0.12)', x, y, 3, h)
  rect(c, TONE.gold, x, y + Math.round(((h - thumb) * top) / (count - shown)), 3, thumb)
}

/** Wraps a text and draws its first `most` lines, `pitch` apart. Gives the y below them. */
export function drawWrapped(ui: UI, text: string, at: Omit<Box, 'h'>, pitch: number, style: TextStyle, most?: number): number {
  const lines = ui.wrap(text, at.w, style.size, style.bold, style.serif).slice(0, most)
  return drawLines(ui, lines, at.x, at.y, pitch, style)
}

export interface LineStyle extends TextStyle {
  indent?: number
}

export interface BodyLine {
  /** Empty in a gap. */
  text: string | RichLine
  style: LineStyle
}

const PLAIN: LineStyle = { size: 10, col: TONE.text }

/** The text of a card, wrapped once. */
export class Body {
  readonly lines: BodyLine[] = []
  readonly w: number
  private readonly ui: UI

  constructor(ui: UI, w: number) {
    this.ui = ui
    this.w = w
  }

  /** A line break starts a new line. */
  add(text: string, own: LineStyle = {}): this {
    const style = { ...PLAIN, ...own }
    const room = this.w - (style.indent ?? 0)
    for (const part of text.split('\n')) {
      for (const line of this.ui.wrap(part, room, style.size, style.bold, style.serif)) this.lines.push({ text: line, style })
    }
    return this
  }

  /** A line break leaves a gap. */
  paragraphs(text: string, style?: LineStyle): this {
    for (const part of text.split('\n')) this.add(part, style).gap()
    return this
  }

  heading(text: string): this {
    return this.add(text, { col: TONE.gold, bold: true })
  }

  gap(): this {
    this.lines.push({ text: '', style: PLAIN })
    return this
  }

  /** The lines without the gaps at their end. */
  done(): BodyLine[] {
    return this.lines.slice(0, this.lines.findLastIndex(({ text }) => text) + 1)
  }
}

/** Draws the lines from `scroll.top` on, and keeps that within them. */
export function drawBody(ui: UI, c: Context, box: Box, lines: readonly BodyLine[], scroll: { top: number }, pitch: number): void {
  const { x, y, w, h } = box
  const shown = Math.floor(h / pitch)
  scroll.top = clamp(scroll.top, 0, Math.max(0, lines.length - shown))
  lines.slice(scroll.top, scroll.top + shown).forEach(({ text, style }, i) => {
    const at = style.align === 'right' ? x + w : x + (style.indent ?? 0)
    if (typeof text !== 'string') richText(ui, text, at, y + pitch * i, { ...style, hot: TONE.light })
    else if (text) ui.text(text, at, y + pitch * i, style)
  })
  drawThinBar(c, x + w + 7, y, h, scroll.top, shown, lines.length)
  ui.wheelZone(x - 16, y, w + 32, h, (step) => {
    scroll.top += 2 * step
  })
}
