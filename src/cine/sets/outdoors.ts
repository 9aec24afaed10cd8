// Places under the open sky: the snowfield before the wall, the neon alley, the front line and the mountain slope.
import type { Context } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, path, poly, rect, vgrad } from '../../art/shapes.ts'
import { edges, repeat } from './edges.ts'

/** A ridge from edge to edge: its height every `step` pixels, down to the row `foot`. */
function ridge(
  g: Context,
  col: string,
  left: number,
  right: number,
  step: number,
  foot: number,
  top: (x: number) => number,
): void {
  const pts = [left, foot]
  for (let x = left; x < right; x += step) pts.push(x, top(x))
  pts.push(right, top(right), right, foot)
  g.fillStyle = col
  g.beginPath()
  for (let i = 0; i < pts.length; i += 2) g.lineTo(pts[i], pts[i + 1])
  g.closePath()
  g.fill()
}

export interface SnowFieldOptions {
  readonly wall?: boolean
  readonly ruins?: boolean
  readonly storm?: boolean
}

function cityWall(g: Context, right: number): void {
  rect(g, '#5a6478', 150, 104, right - 150, 40)
  rect(g, '#6a7488', 150, 100, right - 150, 4)
  for (let x = 150; x < right; x += 12) rect(g, '#6a7488', x, 96, 6, 6)
  for (const x of [170, 280]) {
    rect(g, '#4a5468', x, 80, 20, 64)
    poly(g, '#3a4458', [x - 3, 80, x + 10, 66, x + 23, 80])
  }
  ell(g, '#2a3040', 232, 120, 10, 10)
  rect(g, '#2a3040', 222, 120, 20, 24)
  for (let i = 0; i < 8; i++) rect(g, '#ffd880', 158 + 19 * i, 112, 2, 3)
  for (let i = 0; i < 4; i++) poly(g, '#7a8498', [188 + 30 * i, 100, 190 + 30 * i, 84, 192 + 30 * i, 100])
}

export function snowField(g: Context, o: SnowFieldOptions): void {
  const [left, right] = edges(g, 60)
  vgrad(
    g,
    0,
    150,
    o.storm
      ? [
          [0, '#6a7890'],
          [1, '#c4d0de'],
        ]
      : [
          [0, '#7890b0'],
          [0.7, '#c8d6e6'],
          [1, '#e4ecf4'],
        ],
  )
  for (const [l, col] of ['#9aaac4', '#aebcd2', '#c4d0e0'].entries()) {
    ridge(g, col, left, right, 10, 160, (x) => 110 + 14 * l - (40 - 10 * l) * hx(x + 120, l, 5) - 10 * Math.sin(0.02 * x + l))
  }
  if (o.wall) cityWall(g, right)
  vgrad(g, 140, LH, [
    [0, '#dce6f0'],
    [1, '#f4f8fc'],
  ])
  for (let i = 0; i < 14; i++) {
    const x = left + (right - left) * hx(i, 3, 7)
    ell(g, rgba('#a0b8d6', 0.35), x, 150 + 80 * hx(i, 4, 7), 20 + 40 * hx(i, 5, 7), 3 + 5 * hx(i, 6, 7))
  }
  if (!o.ruins) return
  for (let i = 0; i < 4; i++) {
    const x = 20 + 80 * i
    const y = 170 + 20 * (i % 2)
    poly(g, '#6a6070', [x, y, x + 20, y - 14, x + 40, y])
    poly(g, '#f4f8fc', [x + 8, y - 6, x + 20, y - 15, x + 32, y - 6, x + 25, y - 8, x + 20, y - 5, x + 14, y - 8])
  }
}

export function alleyWay(g: Context): void {
  const [left, right] = edges(g, 56)
  vgrad(g, 0, LH, [
    [0, '#1a0620'],
    [0.5, '#3a0a3a'],
    [1, '#0a0410'],
  ])
  poly(g, '#140a1c', [left, 0, 110, 60, 110, 170, left, LH])
  poly(g, '#140a1c', [right, 0, 210, 60, 210, 170, right, LH])
  for (let i = 0; i < 5; i++) for (const x of [10 + 18 * i, 300 - 18 * i]) rect(g, '#2a1430', x, 60 + 10 * i, 8, 14)
  vgrad(g, 170, LH, [
    [0, '#1a0c20'],
    [1, '#08040c'],
  ])
  poly(g, '#221028', [110, 170, 210, 170, 320, LH, 0, LH])
  for (let i = 0; i < 9; i++) {
    let [x, y] = [110 + 100 * hx(i, 1, 3), 60 + 110 * hx(i, 2, 3)]
    const neon = [x, y]
    for (let k = 0; k < 5; k++) {
      x += 20 * (hx(i, k, 4) - 0.5)
      y += 6 + 10 * hx(i, k, 5)
      neon.push(x, y)
    }
    path(g, '#ff5ae8', 1, neon)
  }
  rect(g, '#e8c8ff', 150, 100, 20, 70)
  rect(g, '#6a2a8a', 147, 95, 26, 5)
}

export function frontLine(g: Context): void {
  vgrad(g, 0, 150, [
    [0, '#2a2438'],
    [0.6, '#5a5068'],
    [1, '#8a8aa0'],
  ])
  repeat(g, 10, 2, (i) => {
    const x = 34 * i
    poly(g, '#3a3450', [x, 150, x + 17, 110 - 30 * hx(i + 4, 1, 71), x + 34, 150])
  })
  rect(g, '#4a5064', 0, 96, 320, 70)
  rect(g, '#5a6074', 0, 92, 320, 4)
  const [from, to] = edges(g, 56)
  for (let x = from; x < to; x += 14) rect(g, '#4a5064', x, 84, 8, 8)
  ell(g, '#2a2e3c', 160, 110, 30, 18)
  rect(g, '#2a2e3c', 130, 110, 60, 56)
  rect(g, '#6a7080', 140, 122, 40, 44)
  for (let x = 144; x < 180; x += 8) rect(g, '#3a4050', x, 122, 2, 44)
  for (const x of [60, 260]) {
    rect(g, '#2a2438', x, 60, 2, 50)
    poly(g, '#2e5ab0', [x + 2, 61, x + 30, 61, x + 24, 69, x + 30, 77, x + 2, 77])
    poly(g, '#f0f4ff', [x + 2, 67, x + 26, 67, x + 24, 69, x + 26, 71, x + 2, 71])
  }
  vgrad(g, 166, LH, [
    [0, '#d8e0ea'],
    [1, '#aab4c4'],
  ])
  repeat(g, 8, 2, (i) => {
    const x = 20 + 40 * i
    poly(g, '#b8e0f4', [x - 6, LH, x, 200 - 20 * hx(i + 4, 2, 72), x + 6, LH])
  })
}

function summit(g: Context): void {
  vgrad(g, 150, LH, [
    [0, '#5a6a88'],
    [1, '#2a3450'],
  ])
  for (let i = 0; i < 5; i++) {
    const x = 40 + 60 * i
    const top = 170 - (i === 2 ? 120 : 90 + 20 * hx(i, 3, 81))
    const lean = 3 * (2 - i)
    poly(g, '#3a3e4c', [x - 12, 170, x - 9 + lean, top, x + 8 + lean, top + 5, x + 12, 170])
    poly(g, '#5a5e70', [x - 9 + lean, top, x + 8 + lean, top + 5, x + 5 + lean, top + 14, x - 9 + lean, top + 10])
    rect(g, '#d8b060', x - 10 + 0.8 * lean, top + 20, 20, 3)
  }
  poly(g, '#4a4e5e', [20, 190, 300, 190, 280, 170, 40, 170])
  rect(g, '#d8b060', 40, 170, 240, 1)
}

/** A person caught in ice on the slope. */
function frozen(g: Context, x: number, y: number): void {
  const dark = 'rgba(40, 20, 70, 0.7)'
  ell(g, dark, x, y - 34, 4, 5)
  poly(g, dark, [x - 4, y - 29, x + 4, y - 29, x + 7, y - 12, x + 5, y, x - 5, y, x - 7, y - 12])
  rect(g, rgba('#b4e6ff', 0.45), x - 14, y - 44, 30, 46)
  rect(g, rgba('#ffffff', 0.5), x - 14, y - 44, 30, 1)
}

export function hillSlope(g: Context, onTop: boolean): void {
  vgrad(g, 0, LH, [
    [0, '#101830'],
    [0.5, '#3a4a6a'],
    [1, '#9aaac4'],
  ])
  if (onTop) return summit(g)
  const [left, right] = edges(g, 64)
  for (const [l, col] of ['#2a3450', '#4a5878', '#7a8aa8'].entries()) {
    ridge(g, col, left, right, 16, LH, (x) => 100 + 30 * l - 40 * hx(x + 128, l, 83) + (30 * x) / 320)
  }
  for (let i = 0; i < 3; i++) frozen(g, 50 + 100 * i, 190 - 20 * (i % 2))
  vgrad(g, 196, LH, [
    [0, '#c8d4e4'],
    [1, '#8a98b0'],
  ])
}
