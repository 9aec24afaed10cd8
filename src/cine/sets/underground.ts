// Places below the ground: the lantern town with its clinic and hotel, and the crystal mine.
import { type Context, shade } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, line, poly, rect, vgrad } from '../../art/shapes.ts'
import { edges, repeat } from './edges.ts'

const BOTTLES = ['#8ac8a0', '#e8e0c8', '#c86a4a', '#6aa0d8']

function clinic(g: Context): void {
  for (const [row, y] of [60, 86, 112].entries()) {
    for (let i = 0; i < 6; i++) {
      const x = 24 + 11 * i
      const col = BOTTLES[(i + row) % 4]
      rect(g, col, x, y - 10, 6, 10)
      rect(g, shade(col, -0.35), x + 4, y - 10, 2, 10)
      rect(g, '#3a2414', x + 2, y - 12, 2, 2)
    }
    rect(g, '#6a4a2a', 20, y, 70, 3)
    rect(g, '#4a3018', 20, y + 3, 70, 1)
  }
  rect(g, '#f4f0e8', 120, 64, 26, 20)
  rect(g, '#c83a3a', 131, 67, 4, 14)
  rect(g, '#c83a3a', 126, 72, 14, 4)
  rect(g, '#5a3a24', 176, 108, 4, 52)
  rect(g, '#5a3a24', 290, 116, 4, 44)
  rect(g, '#b8b0a0', 180, 142, 110, 6)
  rect(g, '#e8e4dc', 180, 124, 110, 20)
  rect(g, '#8aa0b8', 212, 124, 78, 18)
  rect(g, '#a4b8cc', 212, 124, 78, 2)
  rect(g, '#f4f0e8', 184, 119, 24, 9)
}

function inn(g: Context): void {
  rect(g, '#6a4a2a', 60, 40, 60, 16)
  rect(g, '#f0d8a0', 64, 43, 52, 10)
  for (let i = 0; i < 5; i++) rect(g, '#8a5a34', 69 + 9 * i, 46, 6, 4)
  rect(g, '#3a2414', 200, 60, 90, 40)
  for (let i = 0; i < 4; i++) {
    const x = 208 + 20 * i
    rect(g, '#d8b060', x, 68, 12, 7)
    rect(g, '#8a94a8', x + 5, 77, 2, 10)
    rect(g, '#8a94a8', x + 7, 84, 2, 1)
  }
  rect(g, '#5a3a22', 30, 110, 110, 40)
  rect(g, '#7a5432', 26, 107, 118, 5)
  for (let i = 0; i < 4; i++) rect(g, '#4a2e1a', 35 + 26 * i, 118, 22, 28)
  ell(g, '#e8c870', 122, 105, 4, 3)
}

function interior(g: Context, kind: 'clinic' | 'hotel'): void {
  const [left, right] = edges(g, 48)
  vgrad(g, 0, LH, [
    [0, '#1a0e08'],
    [1, '#3a2414'],
  ])
  for (let x = left; x < right; x += 24) {
    rect(g, '#4a2e1a', x, 30, 22, 130)
    rect(g, '#3a2212', x + 22, 30, 2, 130)
    rect(g, rgba('#2a180c', 0.5), x + 4 + 10 * hx(x + 48, 1, 45), 40 + 100 * hx(x + 48, 2, 45), 5, 1)
  }
  rect(g, '#2a1a0e', 0, 0, 320, 30)
  rect(g, '#6a4a2a', 0, 28, 320, 5)
  if (kind === 'clinic') clinic(g)
  else inn(g)
  vgrad(g, 160, LH, [
    [0, '#4a2e1a'],
    [1, '#2a180c'],
  ])
  for (let x = left; x < right; x += 20) rect(g, '#3a2212', x, 160, 1, 80)
  rect(g, '#1a0e08', 149, 0, 1, 36)
  ell(g, '#ffd890', 150, 40, 6, 4)
}

const HOUSES = ['#5a3a24', '#4a3020', '#6a4a2e']

function town(g: Context): void {
  const [left, right] = edges(g, 48)
  vgrad(g, 0, LH, [
    [0, '#0c0604'],
    [0.5, '#2a1a10'],
    [1, '#3a2414'],
  ])
  repeat(g, 24, 4, (i) => {
    const x = 14 * i - 6
    const h = 16 + 40 * hx(i + 8, 1, 41)
    poly(g, i % 2 ? '#1a100a' : '#221610', [x, 0, x + 18, 0, x + 12, h, x + 4, 0.8 * h])
  })
  for (const [y, col] of [
    [34, '#5a4a3a'],
    [46, '#4a3a2c'],
  ] as const) {
    for (let x = left + 20; x < right; x += 60) rect(g, shade(col, -0.3), x, y + 6, 4, 8)
    rect(g, col, 0, y, 320, 6)
    rect(g, shade(col, 0.3), 0, y, 320, 1)
  }
  repeat(g, 9, 2, (i) => {
    const x = 36 * i - 4
    const h = 40 + 40 * hx(i + 4, 2, 43)
    const top = 170 - h
    const col = HOUSES[(i + 9) % 3]
    rect(g, col, x, top, 32, h)
    rect(g, shade(col, -0.2), x + 28, top, 4, h)
    poly(g, shade(col, -0.3), [x - 2, top, x + 4, top - 10, x + 28, top - 10, x + 34, top])
    for (const wx of [x + 5, x + 20]) {
      rect(g, shade(col, -0.4), wx - 1, top + 7, 8, 9)
      rect(g, '#ffb050', wx, top + 8, 6, 7)
      rect(g, '#ffe0a0', wx, top + 8, 6, 2)
    }
    rect(g, '#1a0e08', x + 12, 152, 8, 18)
    rect(g, '#d8b060', x + 18, 161, 1, 1)
  })
  vgrad(g, 170, LH, [
    [0, '#4a3020'],
    [1, '#2a1a0e'],
  ])
  for (let i = 0; i < 30; i++) rect(g, rgba('#000000', 0.2), 320 * hx(i, 1, 44), 174 + 60 * hx(i, 2, 44), 10, 2)
  g.strokeStyle = '#2a1a0e'
  g.lineWidth = 1
  for (let x = left; x < right; x += 36) {
    g.beginPath()
    g.moveTo(x, 62)
    g.quadraticCurveTo(x + 18, 76, x + 36, 62)
    g.stroke()
  }
}

/** The town itself, or one of its houses from within. */
export function underworld(g: Context, kind: string): void {
  if (kind === 'clinic' || kind === 'hotel') interior(g, kind)
  else town(g)
}

const CRYSTALS = [
  [150, 100, 1],
  [175, 92, 1.3],
  [190, 112, 0.9],
  [138, 118, 0.8],
  [165, 124, 1.1],
] as const

/** Rock with one lit face: the crystals' light comes from the middle of the stage. */
function boulder(g: Context, x: number, y: number, r: number, i: number): void {
  const toward = x < 165 ? 1 : -1
  const near = Math.max(0, 1 - Math.abs(x - 165) / 190)
  const outline = Array.from({ length: 7 }, (_, k) => {
    const way = r * (0.75 + 0.4 * hx(i, k, 52))
    return [x + way * Math.cos(0.9 * k), y + 0.8 * way * Math.sin(0.9 * k)]
  })
  poly(g, mix('#1a1730', '#35406c', 0.8 * near), outline.flat())
  poly(g, mix('#262142', '#44608e', 0.9 * near), [
    x + 0.2 * toward * r,
    y - 0.7 * r,
    x + 0.85 * toward * r,
    y - 0.1 * r,
    x + 0.4 * toward * r,
    y + 0.5 * r,
    x,
    y - 0.1 * r,
  ])
}

export function mineCave(g: Context): void {
  const [left, right] = edges(g, 56)
  vgrad(g, 0, LH, [
    [0, '#141228'],
    [0.6, '#2c3460'],
    [1, '#1c1a30'],
  ])
  for (let i = 0; i < 70; i++) {
    const y = 150 * hx(i, 2, 51)
    boulder(g, left + (right - left) * hx(i, 1, 51), y, 12 + 15 * hx(i, 3, 51), i)
  }
  // Crystals that nobody has dug out yet, beside those that light the cave.
  for (let i = 0; i < 9; i++) {
    const [x, y, s] = [left + (right - left) * hx(i, 4, 51), 40 + 100 * hx(i, 5, 51), 0.35 + 0.3 * hx(i, 6, 51)]
    poly(g, '#3a8ac8', [x, y - 16 * s, x + 6 * s, y, x, y + 6 * s, x - 6 * s, y])
    poly(g, '#a8e8ff', [x, y - 16 * s, x, y + 3 * s, x - 5 * s, y])
  }
  for (const [x, y, s] of CRYSTALS) {
    poly(g, '#3aa8e0', [x, y - 20 * s, x + 7 * s, y, x, y + 8 * s, x - 7 * s, y])
    poly(g, '#1e6ea4', [x, y - 20 * s, x + 7 * s, y, x, y + 8 * s])
    poly(g, '#c8f4ff', [x, y - 20 * s, x - 1 * s, y + 4 * s, x - 5 * s, y])
  }
  vgrad(g, 160, LH, [
    [0, '#566a94'],
    [0.4, '#3c4064'],
    [1, '#26233c'],
  ])
  for (let i = 0; i < 30; i++) {
    const y = 164 + 60 * hx(i, 8, 51)
    ell(g, i % 2 ? '#2c2c4a' : '#7a8cb4', left + (right - left) * hx(i, 7, 51), y, 2 + (y - 160) / 12, 1 + (y - 160) / 40)
  }
  for (let i = 0; i < 8; i++) {
    const [half, y] = [12 * i + 16, 166 + 70 * (i / 8) ** 1.5]
    rect(g, '#38241c', 160 - half, y + 2, 2 * half, 3)
    rect(g, '#8a6440', 160 - half, y, 2 * half, 3)
  }
  for (const [x0, x1] of [
    [152, 72],
    [168, 248],
  ]) {
    line(g, '#2a2c40', 4, x0, 162, x1, LH + 2)
    line(g, '#b0bcd4', 1.5, x0, 161, x1, LH)
  }
  // Timber that holds it all up, with a lamp on each post.
  for (const x of [34, 286]) {
    rect(g, '#2a1a18', x - 8, 40, 16, 140)
    rect(g, '#7a5438', x - 6, 40, 12, 140)
    rect(g, '#a8784c', x < 160 ? x + 2 : x - 6, 40, 4, 140)
    rect(g, '#2a1a18', x - 6, 60, 12, 16)
    rect(g, '#ffd890', x - 4, 62, 8, 12)
  }
  poly(g, '#2a1a18', [14, 30, 306, 30, 306, 46, 14, 46])
  rect(g, '#7a5438', 15, 32, 290, 11)
  rect(g, '#a8784c', 15, 40, 290, 3)
}
