// Places under the open sky: the snowfield before the wall, the front line and the mountain slope.
import type { Context } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, glow, lighter, poly, rect, vgrad } from '../../art/shapes.ts'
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
  rect(g, '#4e586c', 150, 124, right - 150, 20)
  for (const x of [170, 280]) {
    rect(g, '#4a5468', x, 80, 20, 64)
    rect(g, '#5c667c', x + 2, 82, 3, 60)
    poly(g, '#3a4458', [x - 3, 80, x + 10, 66, x + 23, 80])
    poly(g, '#e4ecf4', [x + 4, 73, x + 10, 66, x + 16, 73, x + 10, 71])
  }
  rect(g, '#6a7488', 150, 100, right - 150, 4)
  for (let x = 150; x < right; x += 12) {
    rect(g, '#6a7488', x, 96, 6, 6)
    rect(g, '#e4ecf4', x, 95, 6, 1)
  }
  for (let x = 190; x < right; x += 30) poly(g, '#7a8498', [x - 2, 100, x, 84, x + 2, 100])
  for (let i = 0; i < 8; i++) {
    const x = 158 + 19 * i
    if (x < 218 || x > 244) rect(g, '#ffd880', x, 112, 2, 3)
  }
  ell(g, '#2a3040', 232, 120, 10, 10)
  rect(g, '#2a3040', 222, 120, 20, 24)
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
    ell(g, rgba('#8aa0c0', 0.4), x + 20, y, 24, 3)
    poly(g, '#6a6070', [x, y, x + 20, y - 14, x + 40, y])
    poly(g, '#564c5c', [x + 20, y - 14, x + 40, y, x + 24, y])
    poly(g, '#f4f8fc', [x + 8, y - 6, x + 20, y - 15, x + 32, y - 6, x + 25, y - 8, x + 20, y - 5, x + 14, y - 8])
  }
}

export function frontLine(g: Context): void {
  vgrad(g, 0, 150, [
    [0, '#2a2438'],
    [0.6, '#5a5068'],
    [1, '#8a8aa0'],
  ])
  repeat(g, 10, 2, (i) => {
    const x = 34 * i
    const tip = 110 - 30 * hx(i + 4, 1, 71)
    poly(g, '#3a3450', [x, 150, x + 17, tip, x + 34, 150])
    poly(g, '#8a86a4', [x + 13, tip + (150 - tip) * 0.24, x + 17, tip, x + 21, tip + (150 - tip) * 0.24, x + 17, tip + 6])
  })
  rect(g, '#4a5064', 0, 96, 320, 70)
  rect(g, '#5a6074', 0, 92, 320, 4)
  const [from, to] = edges(g, 56)
  for (let x = from; x < to; x += 14) {
    rect(g, '#4a5064', x, 84, 8, 8)
    rect(g, '#d8e0ea', x, 83, 8, 1)
  }
  for (let row = 0; row < 4; row++) {
    for (let x = from + (row % 2) * 16; x < to; x += 32) rect(g, '#434859', x, 106 + 14 * row, 14, 1)
  }
  ell(g, '#2a2e3c', 160, 110, 30, 18)
  rect(g, '#2a2e3c', 130, 110, 60, 56)
  ell(g, '#6a7080', 160, 122, 20, 12)
  rect(g, '#6a7080', 140, 122, 40, 44)
  for (let x = 144; x < 180; x += 8) rect(g, '#3a4050', x, 112, 2, 54)
  for (let y = 126; y < 166; y += 12) rect(g, '#3a4050', 140, y, 40, 2)
  for (const x of [60, 260]) {
    rect(g, '#2a2438', x, 60, 2, 50)
    poly(g, '#2e5ab0', [x + 2, 61, x + 30, 61, x + 24, 69, x + 30, 77, x + 2, 77])
    poly(g, '#f0f4ff', [x + 2, 67, x + 26, 67, x + 24, 69, x + 26, 71, x + 2, 71])
  }
  vgrad(g, 166, LH, [
    [0, '#d8e0ea'],
    [1, '#aab4c4'],
  ])
  for (let i = 0; i < 10; i++) {
    ell(g, rgba('#8a98b4', 0.3), from + (to - from) * hx(i, 3, 72), 174 + 46 * hx(i, 4, 72), 16 + 24 * hx(i, 5, 72), 3)
  }
  repeat(g, 8, 2, (i) => {
    const x = 20 + 40 * i
    const tip = 200 - 20 * hx(i + 4, 2, 72)
    poly(g, '#b8e0f4', [x - 6, LH, x, tip, x + 6, LH])
    poly(g, '#e4f6ff', [x - 4, LH, x, tip, x - 1, LH])
  })
}

/** The town, deep below the mountain: lamps along its streets, which lead to the wall, and mist over its roofs. Its last row is `foot`. */
function townBelow(g: Context, left: number, right: number, foot: number): void {
  const span = foot - 140
  for (const [l, col] of ['#3a4a74', '#2a365a'].entries()) {
    ridge(g, col, left, right, 14, 176, (x) => 112 + 12 * l - (26 - 8 * l) * hx(x + 200, l, 84) + 0.0006 * (x - 160) ** 2)
  }
  vgrad(g, 130, foot + 6, [
    [0, rgba('#1c2748', 0)],
    [0.3, '#1c2748'],
    [1, '#2c3c66'],
  ])
  const lamp = (x: number, y: number, i: number): void =>
    rect(g, hx(i, 1, 86) > 0.7 ? '#fff0b0' : '#ffb850', x, y, y > 154 ? 2 : 1, y > 196 ? 2 : 1)
  for (let street = -9; street <= 9; street++) {
    for (let i = 0; i < 13; i++) {
      const depth = (i / 12) ** 1.5
      if (hx(i, street + 20, 85) < 0.2) continue
      lamp(160 + street * (15 + 20 * depth) + 3 * hx(i, street + 20, 84), 139 + span * depth, 20 * street + i + 400)
    }
  }
  for (let i = 0; i < 150; i++) lamp(left + (right - left) * hx(i, 2, 87), 140 + span * hx(i, 3, 87), i)
  for (let i = 0; i <= 60; i++)
    rect(g, '#d8e6ff', 160 + 225 * Math.cos((Math.PI * i) / 60), 143 - 7 * Math.sin((Math.PI * i) / 60), 2, 1)
  lighter(g, () => {
    for (const [x, r] of [
      [-20, 40],
      [40, 40],
      [130, 56],
      [196, 44],
      [262, 40],
      [330, 40],
    ] as const)
      glow(g, x, 141 + span / 2, r + span / 3, '#ff9a48', span > 60 ? 0.2 : 0.4)
  })
}

/** A stone of the ring: from its foot up, `lean` pixels over, with snow on its top and gilding around it where it isn't worn off. */
function standingStone(
  g: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  lean: number,
  top: readonly number[],
  gilt: boolean,
): void {
  const half = w / 2
  const at = (side: number, up: number): readonly [number, number] => [x + side * half * (1 - 0.22 * up) + lean * up, y - h * up]
  // Its shadow falls to us, away from the light in the middle.
  const away = 0.35 * (x - 160)
  poly(g, rgba('#1c2850', 0.4), [x - half, y, x + half, y, x + half + away, y + 30, x - half + 0.9 * away, y + 30])
  const head = top.map((up, i) => at(-1 + (2 * i) / (top.length - 1), up))
  const face = [...at(-1, 0), ...head.flat(), ...at(1, 0)]
  poly(g, '#3c425a', face)
  const lit = x < 160 ? 1 : -1
  poly(g, '#5e6886', [
    ...at(lit, 0),
    ...at(lit, top[lit > 0 ? top.length - 1 : 0]),
    ...at(0.45 * lit, 0.9 * top[1]),
    ...at(0.5 * lit, 0),
  ])
  for (let i = 0; i < 5; i++) {
    const [cx, cy] = at(-0.7 + 1.3 * hx(i, x, 87), 0.1 + 0.7 * hx(i, x, 88))
    rect(g, i % 2 ? '#2c3148' : '#4c5470', cx, cy, 3 + 4 * hx(i, x, 89), 1)
  }
  if (gilt) {
    for (const up of [0.62, 0.7]) poly(g, '#e0b050', [...at(-1, up), ...at(1, up), ...at(1, up - 0.022), ...at(-1, up - 0.022)])
    const [cx, cy] = at(0, 0.5)
    poly(g, '#e0b050', [cx, cy - 5, cx + 4, cy, cx, cy + 5, cx - 4, cy])
    poly(g, '#3c425a', [cx, cy - 2, cx + 2, cy, cx, cy + 2, cx - 2, cy])
  }
  for (let i = 0; i + 1 < head.length; i++) {
    const [[x0, y0], [x1, y1]] = [head[i], head[i + 1]]
    poly(g, '#eef4ff', [x0 - 1, y0 + 2, x0, y0 - 3, x1, y1 - 3, x1 + 1, y1 + 2])
  }
  ell(g, '#dfe9fa', x, y + 1, half + 7, 4)
}

function summit(g: Context): void {
  const [left, right] = edges(g, 60)
  townBelow(g, left, right, 170)
  // Snow that the wind has combed, up to the edge of the drop.
  const rim = (x: number): number => 166 + 3 * Math.sin(0.05 * x) + 2 * hx(Math.floor(x / 12) + 40, 1, 90)
  ridge(g, '#f0f6ff', left, right, 6, LH, rim)
  ridge(g, '#b4c6e4', left, right, 6, LH, (x) => rim(x) + 3)
  vgrad(g, 172, LH, [
    [0, '#b4c6e4'],
    [1, '#7488b4'],
  ])
  for (let i = 0; i < 22; i++) {
    const y = 176 + 60 * hx(i, 1, 91)
    const w = 26 + 40 * hx(i, 3, 91)
    const x = left + (right - left) * hx(i, 2, 91)
    ell(g, rgba('#5c70a4', 0.3), x, y + 2, w, 2.4)
    ell(g, rgba('#f4f8ff', 0.34), x - 5, y, 0.8 * w, 1.6)
  }
  // One has broken off, one has fallen; the tallest stand at the back.
  standingStone(g, -34, 184, 26, 96, 8, [0.9, 1, 0.94], true)
  standingStone(g, 52, 176, 23, 104, 5, [0.93, 1, 0.97], true)
  standingStone(g, 98, 171, 17, 42, -3, [0.7, 1, 0.62, 0.86], false)
  standingStone(g, 222, 171, 20, 88, -2, [1, 0.96, 0.9], true)
  standingStone(g, 274, 178, 27, 68, 12, [0.78, 0.9, 1], true)
  standingStone(g, 354, 186, 24, 110, -8, [0.95, 1, 0.9], true)
  poly(g, rgba('#1c2850', 0.35), [124, 178, 186, 174, 196, 182, 134, 186])
  poly(g, '#3c425a', [126, 172, 180, 166, 188, 172, 186, 178, 132, 182])
  poly(g, '#5e6886', [126, 172, 180, 166, 188, 172, 134, 177])
  poly(g, '#eef4ff', [126, 172, 144, 167, 168, 165, 180, 166, 170, 169, 150, 170, 140, 174])
}

/** A person caught in ice on the slope. */
function frozen(g: Context, x: number, y: number): void {
  const dark = 'rgba(40, 20, 70, 0.7)'
  ell(g, rgba('#4a5878', 0.35), x, y + 2, 20, 3)
  ell(g, dark, x, y - 34, 4, 5)
  poly(g, dark, [x - 4, y - 29, x + 4, y - 29, x + 7, y - 12, x + 5, y, x - 5, y, x - 7, y - 12])
  poly(g, dark, [x + 4, y - 28, x + 11, y - 36, x + 12, y - 33, x + 5, y - 23])
  rect(g, rgba('#b4e6ff', 0.45), x - 14, y - 44, 30, 46)
  rect(g, rgba('#ffffff', 0.5), x - 14, y - 44, 30, 1)
  rect(g, rgba('#ffffff', 0.3), x - 12, y - 42, 2, 40)
}

/** The mountain's slope, its summit, or the air before it. */
export function hillSlope(g: Context, where: 'slope' | 'summit' | 'air'): void {
  vgrad(g, 0, LH, [
    [0, '#101830'],
    [0.5, '#3a4a6a'],
    [1, '#9aaac4'],
  ])
  const [left, right] = edges(g, 64)
  if (where === 'summit') return summit(g)
  if (where === 'air') return townBelow(g, left, right, LH)
  for (const [l, col] of ['#2a3450', '#4a5878', '#7a8aa8'].entries()) {
    ridge(g, col, left, right, 16, LH, (x) => 100 + 30 * l - 40 * hx(x + 128, l, 83) + (30 * x) / 320)
  }
  for (let i = 0; i < 3; i++) frozen(g, 50 + 100 * i, 190 - 20 * (i % 2))
  vgrad(g, 196, LH, [
    [0, '#c8d4e4'],
    [1, '#8a98b0'],
  ])
}
