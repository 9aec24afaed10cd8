// The neon alley of the snow city: a lane between two walls of brick that ends at a third, with the shops' signs over it.
import type { Context } from '../../art/canvas.ts'
import { hx, LH, LW, lerp, rgba } from '../../art/numbers.ts'
import { ell, glow, lighter, line, path, poly, rect, ring, vgrad } from '../../art/shapes.ts'
import { edges } from './edges.ts'

/** The wall at the lane's end. */
const END = { left: 114, right: 206, top: 54, foot: 164 }

/** How high a side wall stands at a column: `v` runs from its eaves to the ground. */
const rise = (x: number, v: number): number => lerp(END.top - 0.5 * (END.left - x), END.foot + 0.62 * (END.left - x), v)

/** A piece of the left wall between two columns. */
const panel = (g: Context, col: string, x0: number, x1: number, v0: number, v1: number): void =>
  poly(g, col, [x0, rise(x0, v0), x1, rise(x1, v0), x1, rise(x1, v1), x0, rise(x0, v1)])

/** The columns at which bricks begin: closer together further away. */
const joint = (i: number): number => END.left - 150 * (i / 15) ** 1.5

function sideWall(g: Context, left: number, seed: number): void {
  const shade = g.createLinearGradient(left, 0, END.left, 0)
  shade.addColorStop(0, '#3a2350')
  shade.addColorStop(1, '#7a4a86')
  g.fillStyle = shade
  g.beginPath()
  for (const [x, v] of [
    [left, 0],
    [END.left, 0],
    [END.left, 1],
    [left, 1],
  ] as const)
    g.lineTo(x, rise(x, v))
  g.fill()
  for (let row = 1; row < 15; row++) {
    line(g, rgba('#1c0c2c', 0.5), 1, left, rise(left, row / 15), END.left, rise(END.left, row / 15))
    for (let i = row % 2 ? 0.5 : 0; i < 15; i++) {
      const x = joint(i)
      if (x < left) break
      rect(g, rgba('#1c0c2c', 0.45), x, rise(x, row / 15), 1, rise(x, (row + 1) / 15) - rise(x, row / 15))
      if (hx(i, row, seed) > 0.78) panel(g, rgba('#c890d0', 0.16), joint(i + 1), x, row / 15, (row + 1) / 15)
    }
  }
  // Lit windows with snow on their sills, and a roof's edge of snow.
  for (const [x0, x1, v] of [
    [72, 88, 0.24],
    [26, 52, 0.2],
    [-40, -8, 0.18],
  ] as const) {
    if (x0 < left) continue
    panel(g, '#1c1028', x0 - 2, x1 + 2, v - 0.02, v + 0.2)
    panel(g, '#ffca70', x0, x1, v, v + 0.18)
    panel(g, '#fff0b8', x0, lerp(x0, x1, 0.45), v, v + 0.08)
    panel(g, '#1c1028', (x0 + x1) / 2 - 0.5, (x0 + x1) / 2 + 1, v, v + 0.18)
    panel(g, '#e8e0ff', x0 - 3, x1 + 3, v + 0.19, v + 0.215)
  }
  panel(g, '#e0d4ff', left, END.left, 0, 0.03)
  panel(g, '#2a1638', left, END.left, 0.03, 0.045)
}

/** A sign of neon tubes on a bracket: `draw` gives its picture, 24 pixels across, as lines around the middle. */
function sign(g: Context, x: number, y: number, s: number, hex: string, lines: readonly (readonly number[])[]): void {
  g.save()
  g.translate(x, y)
  g.scale(s, s)
  rect(g, '#120818', -17, -17, 34, 34)
  rect(g, '#e8e0ff', -17, -19, 34, 2)
  lighter(g, () => glow(g, 0, 0, 36, hex, 0.5))
  for (const [w, col] of [
    [4, rgba(hex, 0.4)],
    [1.6, hex],
    [0.6, '#ffffff'],
  ] as const) {
    path(g, col, w, [-14, -14, 14, -14, 14, 14, -14, 14, -14, -14])
    for (const tube of lines) path(g, col, w, tube)
  }
  g.restore()
}

const SKATE = [
  [-6, -9, 0, -9, 0, -2, 8, 1, 8, 5, -6, 5, -6, -9],
  [-9, 9, 7, 9, 10, 6],
] as const
const CUP = [
  [-7, -2, 5, -2, 3, 8, -5, 8, -7, -2],
  [5, 0, 9, 0, 8, 4, 4, 5],
  [-3, -5, -1, -8, -3, -10],
  [2, -5, 4, -8, 2, -10],
] as const
const FISH = [
  [-9, 0, -3, -5, 4, -4, 10, 4, 10, -4, 4, 4, -3, 5, -9, 0],
  [-4, -1, -3, -1],
] as const

export function alleyWay(g: Context): void {
  const [left, right] = edges(g, 56)
  vgrad(g, 0, 90, [
    [0, '#140a2a'],
    [1, '#5a2a72'],
  ])
  // The wall at the end, and a lamp over a door that nobody opens.
  rect(g, '#6c3c7c', END.left, END.top, END.right - END.left, END.foot - END.top)
  for (let row = 0; row < 16; row++) {
    const y = END.top + 7 * row
    rect(g, rgba('#1c0c2c', 0.45), END.left, y, END.right - END.left, 1)
    for (let x = END.left + (row % 2 ? 6 : 0); x < END.right; x += 12) rect(g, rgba('#1c0c2c', 0.4), x, y, 1, 7)
  }
  rect(g, '#e0d4ff', END.left, END.top - 2, END.right - END.left, 4)
  rect(g, '#24122e', 142, 112, 36, 52)
  rect(g, '#8a4a68', 145, 115, 30, 49)
  for (const x of [147, 161]) rect(g, '#6a3454', x, 118, 12, 42)
  rect(g, '#e8c060', 170, 138, 2, 4)
  rect(g, '#f0e8ff', 138, 108, 44, 4)
  for (const side of [-1, 1]) {
    g.save()
    if (side > 0) {
      g.translate(LW, 0)
      g.scale(-1, 1)
    }
    sideWall(g, left, 5 + side)
    g.restore()
  }
  // Trodden snow, with a strip thawed by the pipe underneath, as far as the door.
  const foot = (x: number): number => rise(x, 1)
  const floor = g.createLinearGradient(0, END.foot, 0, LH)
  floor.addColorStop(0, '#a884c8')
  floor.addColorStop(1, '#5c4680')
  g.fillStyle = floor
  g.beginPath()
  for (const [x, y] of [
    [left, foot(left)],
    [END.left, END.foot],
    [END.right, END.foot],
    [right, foot(left)],
    [right, LH],
    [left, LH],
  ])
    g.lineTo(x, y)
  g.fill()
  poly(g, '#3c2858', [148, END.foot, 172, END.foot, 214, LH, 106, LH])
  poly(g, rgba('#ff9ae8', 0.25), [155, END.foot, 165, END.foot, 180, LH, 140, LH])
  for (let i = 0; i < 8; i++) {
    const y = END.foot + 76 * (i / 8) ** 1.6
    rect(g, rgba('#1c0c2c', 0.35), 150 - (y - END.foot) * 0.55, y, 20 + (y - END.foot) * 1.1, 1)
  }
  for (let i = 0; i < 26; i++) {
    const k = (i / 26) ** 1.5
    for (const x of [lerp(END.left, left - 20, k), lerp(END.right, right + 20, k)]) {
      const y = END.foot + 0.62 * (x < 160 ? END.left - x : x - END.right)
      ell(g, '#8a74b4', x, y + 2, 7 + 16 * k, 3 + 7 * k)
      ell(g, '#d8ccf4', x - 1, y - 1, 6 + 14 * k, 2 + 6 * k)
    }
  }
  // What the shops would sell tomorrow.
  sign(g, 160, 82, 0.86, '#ff5ad8', SKATE)
  ring(g, rgba('#ff5ad8', 0.35), 1, 160, 82, 24)
  sign(g, 88, 92, 0.62, '#5ae8ff', CUP)
  sign(g, 48, 82, 0.95, '#ffb04a', FISH)
  sign(g, 240, 84, 0.8, '#7aff9a', CUP)
  sign(g, 284, 70, 1.15, '#ff5a8a', FISH)
}
