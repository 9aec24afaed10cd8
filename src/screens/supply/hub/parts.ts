// What the sections of the hub build their cards and dialogs of.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY, rarityCell } from '../../../art/icons/rarity.ts'
import { fmt } from '../../../core/format.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'

/** Cards of w × h in rows of `cols`. */
export interface CardGrid extends Zone {
  cols: number
  gap: number
  rowGap: number
}

export const HINTS_Y = HGT - 18
export const TITLE: TextStyle = { bold: true, serif: true, col: C.gold }
export const PAPER = '#f2ead6'
const PILL = { w: 110, h: 22 }
const PRICE = { payable: '#c84a1a', short: '#a8a098', former: '#8a8278' }
/** The colours of `supplyTag`; `ok` wants dark letters. */
export const TAG = { ok: '#e8a030', none: '#c83434', dark: 'rgba(10,12,30,0.78)' } as const

export const cardAt = ({ x, y, w, h, cols, gap, rowGap }: CardGrid, i: number): Zone => ({
  x: x + (i % cols) * (w + gap),
  y: y + Math.floor(i / cols) * (h + rowGap),
  w,
  h,
})

/** Where an arrow key leads from card `sel`. Down stops at the last card. */
export function cardAfter(key: Key | undefined, sel: number, cols: number, count: number): number {
  if (key === 'left') return Math.max(0, sel - 1)
  if (key === 'up') return sel >= cols ? sel - cols : sel
  const step = key === 'right' ? 1 : key === 'down' ? cols : 0
  return Math.max(0, Math.min(count - 1, sel + step))
}

export function drawStars(ui: UI, rar: number, x: number, y: number, style: TextStyle): void {
  ui.text('★'.repeat(rar), x, y, { ...style, col: RARITY[rar] })
}

export interface CardBack {
  rar: number
  selected: boolean
  /** The height of the price bar. */
  foot: number
  /** How far below the top the light behind the picture is. */
  glowY: number
}

/** A card before its picture: frame, the colour of its rarity, and the empty price bar. */
export function drawCardBack(c: Context, { x, y, w, h }: Zone, { rar, selected, foot, glowY }: CardBack): void {
  if (selected) {
    c.fillStyle = C.brassHi
    c.fillRect(x - 3, y - 3, w + 6, h + 6)
  }
  c.fillStyle = '#000'
  c.fillRect(x - 1, y - 1, w + 2, h + 2)
  rarityCell(c, x, y, w, h - foot, rar)
  const glow = c.createRadialGradient(x + w / 2, y + glowY, 2, x + w / 2, y + glowY, 42)
  glow.addColorStop(0, 'rgba(255, 255, 255, 0.24)')
  glow.addColorStop(1, 'rgba(255, 255, 255, 0)')
  c.fillStyle = glow
  c.fillRect(x + w / 2 - 42, y + glowY - 42, 84, 84)
  c.fillStyle = PAPER
  c.fillRect(x, y + h - foot, w, foot)
}

export interface Price {
  cur: string
  price: number
  /** The player has less. */
  short: boolean
  /** A former price, struck through. */
  was?: number
  size?: number
}

/** Centred on a point of the price bar. */
export function drawPrice(ui: UI, cx: number, cy: number, { cur, price, short, was, size = 13 }: Price): void {
  const priceW = ui.measure(fmt(price), size, true)
  const wasW = was ? ui.measure(fmt(was), 9) : 0
  const x = Math.round(cx - (19 + priceW + (was ? wasW + 5 : 0)) / 2)
  Gfx.itemIcon(ui.ctx, cur, x, cy - 8, 16)
  ui.text(fmt(price), x + 19, cy - 6, { size, bold: true, col: short ? PRICE.short : PRICE.payable, shadow: false })
  if (!was) return
  ui.text(fmt(was), x + 24 + priceW, cy - 3, { size: 9, col: PRICE.former, shadow: false })
  ui.ctx.fillRect(x + 23 + priceW, cy + 1, wasW + 2, 1)
}

/** Dims a card that can't be bought, below its tags. */
export function veilCard(c: Context, { x, y, w, h }: Zone, from: number): void {
  c.fillStyle = 'rgba(6, 8, 20, 0.55)'
  c.fillRect(x, y + from, w, h - from)
}

/** A dialog over the dimmed stage. `instead` tells what its next press decides. */
export function pushDialog(
  ui: UI,
  name: string,
  draw: (c: Context) => void,
  key: Screen['key'],
  instead?: Screen['instead'],
): Screen {
  return ui.push({
    name,
    asks: true,
    instead,
    still: true,
    draw(c: Context) {
      c.fillStyle = 'rgba(0, 0, 0, 0.45)'
      c.fillRect(0, 0, W, HGT)
      draw(c)
    },
    key,
  })
}

export interface Note {
  name: string
  /** The label of its only button. */
  button: string
  /** A physical key that closes it besides ok and back. */
  closeCode?: string
  /** Draws all but the button, and tells the button's y. */
  draw(c: Context): number
}

/** A dialog that only tells something. */
export function pushNote(ui: UI, { name, button, closeCode, draw }: Note): void {
  pushDialog(
    ui,
    name,
    (c) => ui.button(W / 2 - 60, draw(c), 120, 24, button, () => ui.pop(), { active: true }),
    (key, code) => {
      if (key === 'ok' || key === 'back' || code === closeCode) ui.pop()
    },
  )
}

/** What the player has of a currency; returns the width. */
export function supplyPill(ui: UI, x: number, y: number, kind: string, value: number): number {
  const c = ui.ctx
  c.fillStyle = 'rgba(6, 8, 24, 0.72)'
  c.fillRect(x, y, PILL.w, PILL.h)
  ui.frameLine(x, y, PILL.w, PILL.h, 'rgba(242, 220, 154, 0.45)')
  Gfx.itemIcon(c, kind, x + 2, y + 1, 20)
  ui.text(fmt(value), x + PILL.w - 8, y + 5, { bold: true, align: 'right' })
  return PILL.w
}

/** Returns the width. */
export function supplyTag(ui: UI, x: number, y: number, label: string, col: string, dark = false): number {
  const w = Math.round(ui.measure(label, 9, true) + 8)
  ui.ctx.fillStyle = col
  ui.ctx.fillRect(x, y, w, 12)
  ui.text(label, x + 4, y + 2, { size: 9, bold: true, col: dark ? '#20140c' : '#fff8f0', shadow: !dark })
  return w
}
