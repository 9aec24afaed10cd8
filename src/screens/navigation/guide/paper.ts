// The guide's paper: its colours, its layout, and the pens that all its pages share.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'

export const PAPER = {
  bg: '#e6dec8',
  line: '#d8cfb6',
  card: '#f4efe2',
  ink: '#2a2418',
  sub: '#7a705c',
  dark: '#2a2418',
  bar: '#b8ae98',
  lock: '#3a3628',
  bright: '#fffaf0',
  light: '#eadfc4',
  grey: '#a9a498',
  /** What is closed. */
  dull: '#9a9080',
  /** Secondary text on ink. */
  faded: '#c8bca0',
  button: '#453c2a',
  rim: '#20140c',
  shadow: 'rgba(42, 30, 10, 0.25)',
} as const

export interface Box {
  x: number
  y: number
  w: number
  h: number
}

export type GuideLayout = ReturnType<typeof layoutOf>

function layoutOf(wide: boolean, left: number, vw: number) {
  const pick = (narrow: number, broad: number): number => (wide ? broad : narrow)
  const body = { x: pick(24, left + 20), y: 64, w: pick(592, vw - 40), h: 378 }
  const x = body.x + 16
  const rx = pick(292, 213)
  const cards = { x, y: 180, h: 214, w: pick(136, 148), gap: pick(8, 10), vis: pick(4, 5) }
  return {
    wide,
    body,
    tab: { x: body.x + 20, y: 38, h: 26, w: pick(62, 72), step: pick(66, 78) },
    act: { x, y: 80, h: 64, gap: 8, w: pick(264, 296) },
    card: { x: pick(320, 243), y: 80, h: 96, gy: 10, w: pick(140, 150), gx: pick(8, 10), cols: pick(2, 3) },
    idx: { x, y: 80, ch: 40, gap: 5, rh: 50, vis: 5, colW: pick(236, 268), rx },
    day: { mx: body.x + 52, my: 108, bx: body.x + 112, by: 98, bw: body.w - 144, cards },
    stage: { x: rx, y: 80, h: 354, w: body.x + body.w - 12 - rx },
  }
}

const layouts: { wide?: GuideLayout; narrow?: GuideLayout } = {}

export function guideLayout(ui: UI): GuideLayout {
  const shape = ui.wide() ? 'wide' : 'narrow'
  layouts[shape] ??= layoutOf(ui.wide(), ui.left, ui.vw)
  return layouts[shape]
}

/** Text on paper casts no shadow. With `w` it is cut to that width. */
export function write(ui: UI, text: string, x: number, y: number, style: TextStyle = {}, w?: number): void {
  ui.text(text, x, y, { col: PAPER.ink, ...style, shadow: false, within: w })
}

/** At most `most` lines of a text, `step` apart. Returns the y below them. */
export function writeLines(
  ui: UI,
  text: string,
  { x, y, w, step, most = 99 }: { x: number; y: number; w: number; step: number; most?: number },
  style: TextStyle,
): number {
  return paragraph(ui, text, x, y, w, most, { col: PAPER.ink, ...style, step, shadow: false })
}

/** A card with a shadow, and a stripe down its left edge. */
export function slip(c: Context, { x, y, w, h }: Box, fill: string, stripe: string, stripeW = 4): void {
  rect(c, PAPER.shadow, x + 2, y + 2, w, h)
  rect(c, fill, x, y, w, h)
  rect(c, stripe, x, y, stripeW, h)
}

/** A card of the left column with a title and a line under it. */
export function sideCard(ui: UI, box: Box, [title, status]: [string, string], statusY: number, on: boolean, open: boolean): void {
  const { x, y, w } = box
  slip(ui.ctx, box, on ? PAPER.dark : PAPER.card, on ? C.brassHi : PAPER.bar)
  const col = !open ? PAPER.dull : on ? C.gold : PAPER.ink
  write(ui, title, x + 16, y + 12, { size: 13, bold: true, col }, w - 26)
  write(ui, status, x + 16, y + statusY, { size: 11, col: on ? PAPER.faded : PAPER.sub }, w - 26)
}

export function outline(c: Context, { x, y, w, h }: Box, col: string = C.brassDk, width = 2, out = 0): void {
  c.strokeStyle = col
  c.lineWidth = width
  c.strokeRect(x - out, y - out, w + 2 * out, h + 2 * out)
}

export function dashed(c: Context, col: string, shape: () => void): void {
  c.strokeStyle = col
  c.lineWidth = 1
  c.setLineDash([3, 3])
  c.beginPath()
  shape()
  c.stroke()
  c.setLineDash([])
}

/** The dark bar over the right-hand page. */
export function titleBar(ui: UI, title: string, x: number, y: number, w: number, room = w - 20): void {
  rect(ui.ctx, PAPER.dark, x, y, w, 24)
  rect(ui.ctx, C.brassHi, x, y + 23, w, 1)
  write(ui, title, x + 10, y + 6, { bold: true, col: C.gold }, room)
}

/** The small dark button that leads somewhere. */
export function goButton(
  ui: UI,
  box: Box,
  label: string,
  { on, open = true }: { on: boolean; open?: boolean },
  go: () => void,
): void {
  const { x, y, w, h } = box
  rect(ui.ctx, on ? PAPER.rim : PAPER.button, x, y, w, h)
  rect(ui.ctx, C.brass, x, y, w, 1)
  const col = !open ? PAPER.dull : on ? C.gold : C.cream
  write(ui, label, x + w / 2, y + (h - 10) / 2, { size: 10, bold: true, align: 'center', col })
  ui.hit(x, y, w, h, go)
}

/** An item, or a relic piece of `set`, in the cell of its rarity. */
export function lootCell(c: Context, id: string, rarity: number, x: number, y: number, size: number, set?: string): void {
  Gfx.rarityCell(c, x, y, size, size, rarity)
  Gfx.itemIcon(c, id, x + 1, y + 1, size - 2, set)
}

export function staminaCost(ui: UI, cost: number, x: number, y: number, icon: number, size: number): void {
  Gfx.itemIcon(ui.ctx, 'power', x, y, icon)
  write(ui, String(cost), x + icon + 4, y + 1, { size, bold: true })
}

export function veil(ui: UI, alpha: number): void {
  rect(ui.ctx, `rgba(0, 0, 0, ${alpha})`, ui.left, 0, ui.vw, HGT)
}
