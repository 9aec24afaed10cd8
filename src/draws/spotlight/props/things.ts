// What the guests of the convention hold, wear and put down. Sizes are multiples, `rot` 0 is upright.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { lettering } from '../../../art/shapes.ts'
import { SERIF } from '../../../art/stage.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { tile as facedTile } from '../../intros/props/trades.ts'

const { cl, eOut, ell, hx, lozenge, path, placed, poly, rect, rgba, addGlow } = Kit
const { cos, sin, PI } = Math
const GOLD = '#e8b848'
const SILVER = '#c8ccdc'

/** A mark of a comic strip, like "!", that stands on the point and can be read on anything. */
export function mark(g: Context, text: string, x: number, y: number, size: number, colour = '#ffe060'): void {
  const font = `bold ${size}px ${SERIF}`
  for (const [dx, dy] of [
    [-1, 0],
    [1, 0],
    [0, -1],
    [1, 2],
  ]) {
    lettering(g, text, x + dx, y + dy, font, '#1a0c20')
  }
  lettering(g, text, x, y, font, colour)
}

/** One burst of diamonds from the point while `k` runs from 0 to 1. */
export function diamondBurst(g: Context, x: number, y: number, k: number, colour: string, n: number, seed: number): void {
  if (k <= 0 || k >= 1) return
  for (let i = 0; i < n; i++) {
    const angle = 2 * PI * hx(i, 1, seed)
    const way = (30 + 70 * hx(i, 2, seed)) * eOut(k)
    const col = rgba(i % 3 ? colour : '#ffffff', 1 - k)
    lozenge(g, col, x + way * cos(angle), y + way * sin(angle) + 30 * k * k, 1.5, 3)
  }
}

/** A small heart that is `size` wide. */
export const heartAt = (g: Context, x: number, y: number, size: number, a: number): void =>
  Kit.heart(g, x, y - 0.1 * size, size / 2.2, '#ff6aa8', a)

/** A phone held up, its screen to the viewer. */
export const phone = Kit.thing((g) => {
  rect(g, '#0c0a16', -7, -12, 14, 24)
  rect(g, '#3c3a58', -7, -12, 1, 24)
  rect(g, '#58c8f0', -5.5, -10, 11, 19)
  rect(g, '#a8ecff', -5.5, -10, 11, 6)
  rect(g, '#ffffff', -3.5, -2, 7, 1)
  rect(g, '#ffffff', -3.5, 1, 5, 1)
  ell(g, '#8a88a8', 0, 10.6, 0.8, 0.8)
})

/** It stands on the point, for a card that is about 80 wide. */
export const easel = Kit.thing((g) => {
  Kit.shadow(g, 0, 0, 70)
  path(g, '#4a2c1c', 3, [0, -128, 4, -6])
  for (const side of [-1, 1]) {
    path(g, '#6a4228', 5, [5 * side, -132, 34 * side, 0])
    path(g, '#a8703c', 2, [5 * side - 1, -132, 34 * side - 1, 0])
  }
  rect(g, '#6a4228', -42, -30, 84, 6)
  rect(g, '#b87c44', -42, -30, 84, 2)
  ell(g, GOLD, 0, -128, 3, 3)
})

/** A felt hat around the point. */
export const hat = Kit.thing((g) => {
  ell(g, '#2c1a28', 0, 6, 20, 4.4)
  ell(g, '#7a4a58', 0, 5, 20, 4)
  poly(g, '#7a4a58', [-12, 5, -10, -8, -5, -11, 0, -8, 5, -11, 10, -8, 12, 5])
  poly(g, '#94606c', [-12, 5, -10, -8, -5, -11, -3, -9, -6, 5])
  rect(g, '#f0c0cc', -12, 0, 24, 4)
  ell(g, '#ff8ab0', 9, 0, 3, 3)
  ell(g, '#fff0c0', 9, 0, 1.2, 1.2)
})

/** A war hammer held at the point. */
export const hammer = Kit.thing((g) => {
  rect(g, '#4a2c3c', -1.5, -30, 3, 38)
  rect(g, '#8a5a70', -1.5, -30, 1, 38)
  ell(g, GOLD, 0, 9, 2.4, 2.4)
  rect(g, '#3a2468', -13, -44, 26, 16)
  rect(g, '#7a58c8', -12, -43, 24, 6)
  rect(g, '#5a3ca0', -12, -37, 24, 8)
  for (const side of [-13, 10]) rect(g, GOLD, side, -45, 3, 18)
  lozenge(g, '#c8f0ff', 0, -36, 3, 5)
})

/** A large syringe whose barrel begins at the point; at `rot` 0 it points to the right. */
export const syringe = (g: Context, x: number, y: number, rot: number, s: number, full = 1): void =>
  placed(g, x, y, rot, s, () => Kit.bigSyringe(g, full))

const paintedTablet = Kit.prop(
  (g, _, T) => {
    rect(g, '#5a6888', -15, -11, 30, 22)
    rect(g, '#a0b0d0', -15, -11, 30, 1)
    rect(g, '#0c3450', -13, -9, 26, 18)
    for (let i = 0; i < 6; i++) {
      const h = 2 + 9 * hx(i, Math.floor(5 * T), 7)
      rect(g, i % 3 ? '#7ae0ff' : '#ffe080', -11 + 4 * i, 7 - h, 3, h)
    }
    rect(g, rgba('#e0fbff', 0.5 + 0.3 * sin(9 * T)), -11, -7, 14, 1)
    addGlow(g, 0, 0, 24, '#7ae0ff', 0.3)
  },
  { loop: 0.8 },
)

/** A tablet computer whose screen flickers with figures. */
export function tablet(g: Context, x: number, y: number, s: number, T: number, rot = 0): void {
  paintedTablet(g, x, y, { s, rot, t: T })
}

const paintedBrush = Kit.prop((g, { ink }: { ink: string }) => {
  rect(g, '#3a2018', -1.6, -12, 3.2, 34)
  rect(g, '#8a5a38', -1.6, -12, 1.2, 34)
  ell(g, '#c8303a', 0, 23, 2, 2)
  path(g, '#c8303a', 0.8, [0, 24, 3, 30])
  rect(g, GOLD, -2.2, -14, 4.4, 3)
  poly(g, '#f0e4cc', [-3, -14, 3, -14, 2.6, -20, -2.6, -20])
  poly(g, ink, [-2.8, -19, 2.8, -19, 1, -25, 0, -29, -1, -25])
})

/** A calligraphy brush held at the point; its wet tip is at the top. */
export function brush(g: Context, x: number, y: number, s: number, rot: number, ink = '#c8303a'): void {
  paintedBrush(g, x, y, { s, rot, ink })
}

/** A game's tile with the face of a suit, or its back. */
export function tile(g: Context, x: number, y: number, s: number, design: number, up: boolean, rot = 0): void {
  if (up) return facedTile(g, x, y, s, design, rot)
  placed(g, x, y, rot, s, () => {
    rect(g, '#e8e0cc', -6, -7, 12, 15)
    rect(g, '#2a7a54', -6, -8, 12, 14)
    rect(g, '#48a878', -6, -8, 12, 2)
    lozenge(g, '#7ad0a0', 0, -1, 2.5, 3.5)
  })
}

const paintedGiftBox = Kit.prop((g, { colour }: { colour: string }) => {
  rect(g, colour, -8, -8, 16, 14)
  rect(g, GOLD, -1.5, -8, 3, 14)
  rect(g, GOLD, -8, -3, 16, 3)
  for (const side of [-3, 3]) ell(g, GOLD, side, -10, 3, 2)
})

/** A present around the point. */
export function giftBox(g: Context, x: number, y: number, s: number, colour: string): void {
  paintedGiftBox(g, x, y, { s, colour })
}

/** A straight sword with its hilt at the point; `rot` turns its tip clockwise. */
export function blade(g: Context, x: number, y: number, length: number, rot: number, colour: string, a = 1): void {
  if (!(a > 0) || !(length > 0)) return
  placed(g, x, y, rot, 1, () => {
    g.globalAlpha *= cl(a)
    poly(g, colour, [-2, 0, 2, 0, 1.5, -length, 0, -length - 4, -1.5, -length])
    rect(g, rgba('#ffffff', 0.6), -0.5, -length, 1, length - 2)
    rect(g, '#2a2438', -5, 0, 10, 2)
    rect(g, '#6a4030', -1.5, 2, 3, 8)
    rect(g, GOLD, -2, 10, 4, 2)
  })
}

const paintedCup = Kit.thing((g) => {
  Kit.ring(g, '#f4f0ea', 1, 5.5, -3, 2.4)
  rect(g, '#f4f0ea', -5, -7, 10, 9)
  rect(g, '#2a1408', -4, -6, 8, 2)
  rect(g, '#ffffff', -5, 1, 10, 1)
})

/** A cup of coffee at the point; `steam` is how strongly it steams. */
export function cup(g: Context, x: number, y: number, s: number, T = 0, steam = 0): void {
  paintedCup(g, x, y, s)
  for (let i = 0; steam > 0 && i < 3; i++) {
    const k = (0.6 * T + i / 3) % 1
    const puff = rgba('#fff8f0', 0.5 * (1 - k) * steam)
    ell(g, puff, x + s * (2 * i - 2 + 2 * sin(3 * T + i)), y - s * (9 + 14 * k), 2 * s, 3 * s)
  }
}

/** A suitcase that stands on the point; its lid rises as `open` runs from 0 to 1. */
export function suitcase(g: Context, x: number, y: number, open = 0): void {
  if (open > 0) {
    rect(g, '#5a3420', x - 18, y - 22 - 22 * open, 36, 22 * open)
    rect(g, GOLD, x - 18, y - 22 - 22 * open, 36, 2)
    addGlow(g, x, y - 22, 24, '#ffc860', 0.5 * open)
  }
  rect(g, '#2a1814', x - 5, y - 26, 10, 4)
  rect(g, '#7a4a2c', x - 18, y - 22, 36, 22)
  rect(g, GOLD, x - 18, y - 12, 36, 2)
}

/** The back of a seat in a bus. */
export function seatBack(g: Context, x: number, y: number, w: number, h: number): void {
  const cloth = '#3c4a78'
  rect(g, '#141a30', x - 1, y + 3, w + 2, h)
  rect(g, cloth, x, y + 3, w, h)
  rect(g, light(cloth, 0.2), x + 3, y, w - 6, 4)
  rect(g, '#e8e0d0', x + 0.2 * w, y, 0.6 * w, Math.min(h, 14))
  rect(g, '#c8bca8', x + 0.2 * w, y + Math.min(h, 14) - 2, 0.6 * w, 2)
  for (let row = 20; row < h - 3; row += 9) {
    for (let way = 8 + 6 * ((row / 2) % 2); way < w - 5; way += 14) lozenge(g, '#c85a70', x + way, y + row, 2, 2)
  }
}

const paintedCatSticker = Kit.prop((g) => {
  for (const [col, r] of [
    ['#ffffff', 9],
    ['#e0304a', 7.5],
  ] as const) {
    for (const side of [-1, 1]) poly(g, col, [side, -r, 0.9 * r * side, -1.35 * r, 0.95 * r * side, -0.2 * r])
    ell(g, col, 0, 0, r, r)
  }
  for (const eye of [-4.5, 2]) rect(g, '#ffe060', eye, -2, 2.5, 2.5)
  rect(g, '#ffffff', -1, 2.5, 2, 1)
})

/** The face of a red cat, which Blipefor leaves on whatever she takes. */
export function catSticker(g: Context, x: number, y: number, s: number): void {
  paintedCatSticker(g, x, y, { s, rot: 0.1 })
}

/** Rings around somebody who stands there; they close as `k` runs from 0 to 1. */
export function bonds(g: Context, x: number, rows: readonly number[], half: number, k: number): void {
  if (k > 0) for (const y of rows) Kit.arc(g, SILVER, 2, x, y, half, 4, PI / 2 - PI * k, PI / 2 + PI * k)
}

/** A chain that is thrown over the share `k` of the way; it bows upward, most while it flies. */
export function chains(g: Context, x0: number, y0: number, x1: number, y1: number, k: number, colour = SILVER): void {
  for (let i = 0; k > 0 && i < 12 && i <= 12 * k; i++) {
    const way = i / 12
    const y = y0 + way * (y1 - y0) - 20 * sin(PI * way) * (1 - k / 2)
    placed(g, x0 + way * (x1 - x0), y, i % 2 ? -0.6 : 0.6, 1, () => Kit.arc(g, colour, 2, 0, 0, 4, 2.4))
  }
}
