// The industrial town: its ruins at night, the orphanage's playroom and the factory.
import type { Context } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, line, path, poly, rect, ring, vgrad } from '../../art/shapes.ts'
import { edges, repeat } from './edges.ts'
import { gear } from './interiors.ts'

const LIT = '#ffb45a'
const SNOW = '#c4cede'

/** A wire that sags between its posts: from `x0` to `x1`, its row given by `y`. */
function wire(g: Context, col: string, x0: number, x1: number, y: (x: number) => number): void {
  const pts: number[] = []
  for (let x = x0; x < x1; x += 4) pts.push(x, y(x))
  pts.push(x1, y(x1))
  path(g, col, 1, pts)
}

/** Iron that the furnace shines on from its side. */
function ironGear(g: Context, x: number, y: number, r: number): void {
  const glow = Math.max(0, 1 - Math.hypot(x - 250, y - 140) / 300)
  gear(g, '#1c161c', x - 1, y - 1, r, 6, 10, r + 5)
  gear(g, mix('#5a4c50', '#f09a50', glow), x + 1, y + 1, r, 5, 10, r + 4)
  gear(g, mix('#463c44', '#8a5a44', glow), x, y, r, 5, 10, r + 4)
  for (let spoke = 0; spoke < 3; spoke++) {
    const [c, s] = [r * Math.cos(1.05 * spoke + 0.3), r * Math.sin(1.05 * spoke + 0.3)]
    line(g, mix('#463c44', '#8a5a44', glow), 3, x - c, y - s, x + c, y + s)
  }
  ell(g, '#1c161c', x, y, 6, 6)
  ell(g, mix('#5a4c50', '#f09a50', glow), x + 0.5, y + 0.5, 4, 4)
}

function factory(g: Context, left: number, right: number): void {
  vgrad(g, 0, 170, [
    [0, '#2a2430'],
    [1, '#5c4844'],
  ])
  for (let row = 0; row < 12; row++) {
    rect(g, rgba('#1c161c', 0.3), 0, 14 * row + 4, 320, 1)
    for (let x = left + 14 * (row % 2); x < right; x += 28) rect(g, rgba('#1c161c', 0.3), x, 14 * row + 4, 1, 14)
  }
  repeat(g, 5, 1, (i) => {
    const odd = (i + 4) % 2
    ironGear(g, 30 + 70 * i, 54 + 14 * odd, 18 + 10 * odd)
  })
  for (const y of [98, 112]) {
    rect(g, '#2a2024', 0, y - 1, 320, 8)
    rect(g, '#7a5a4a', 0, y, 320, 6)
    rect(g, '#c88a5c', 0, y + 1, 320, 1)
    for (let x = left + 24; x < right; x += 64) rect(g, '#4a3834', x, y - 2, 6, 10)
  }
  // The furnace, in a wall of its own.
  rect(g, '#2a2024', 198, 96, 114, 78)
  rect(g, '#6a4a42', 200, 98, 110, 76)
  for (let row = 0; row < 8; row++)
    for (let i = 0; i < 6; i++) rect(g, '#4a3230', 202 + 18 * i + 9 * (row % 2), 100 + 9 * row, 1, 8)
  for (let row = 1; row < 8; row++) rect(g, '#4a3230', 200, 99 + 9 * row, 110, 1)
  rect(g, '#2a1410', 216, 124, 78, 48)
  rect(g, '#ff7a30', 220, 128, 70, 42)
  rect(g, '#ffd080', 228, 138, 54, 28)
  rect(g, '#fff4d0', 238, 150, 34, 16)
  for (let x = 230; x < 288; x += 10) rect(g, '#3a1a14', x, 128, 2, 42)
  vgrad(g, 170, LH, [
    [0, '#8a6a5c'],
    [1, '#5a4440'],
  ])
  for (let i = -14; i < 16; i++) line(g, '#4a3432', 1, 160 + 22 * i, 170, 160 + 44 * i, LH)
  for (const y of [180, 194, 216]) rect(g, rgba('#4a3432', 0.7), 0, y, 320, 1)
  poly(g, rgba('#ffb060', 0.3), [220, 171, 290, 171, 306, LH, 150, LH])
}

function playroomWindows(g: Context): void {
  repeat(g, 7, 1, (i) => {
    const x = 18 + 44 * i
    const dark = (i + 3) % 3 === 1
    rect(g, '#1a1418', x, 30, 26, 36)
    rect(g, dark ? '#3a4a6a' : LIT, x + 2, 32, 22, 32)
    if (!dark) rect(g, '#ffd890', x + 2, 32, 22, 8)
    rect(g, '#1a1418', x + 12, 32, 2, 32)
    rect(g, '#1a1418', x + 2, 47, 22, 2)
    rect(g, SNOW, x - 2, 66, 30, 2)
  })
}

function toys(g: Context): void {
  // The swing.
  line(g, '#4a4e58', 3, 40, 200, 58, 120)
  line(g, '#4a4e58', 3, 76, 200, 58, 120)
  rect(g, '#4a4e58', 50, 119, 36, 3)
  line(g, '#4a4e58', 3, 84, 120, 96, 198)
  line(g, '#a8a090', 1, 62, 121, 62, 170)
  line(g, '#a8a090', 1, 76, 121, 76, 170)
  rect(g, '#8a5a3a', 58, 170, 22, 3)
  // The slide.
  line(g, '#4a4e58', 2, 230, 122, 226, 196)
  line(g, '#4a4e58', 2, 238, 122, 242, 196)
  for (let i = 0; i < 5; i++) rect(g, '#4a4e58', 228, 134 + 12 * i, 13, 1)
  poly(g, '#b83a32', [230, 122, 240, 120, 292, 192, 286, 198])
  poly(g, '#2a5aa8', [240, 120, 246, 119, 300, 190, 292, 192])
  line(g, '#e0705a', 1, 232, 122, 287, 196)
  for (const [x, y] of [
    [120, 176],
    [176, 176],
    [148, 182],
  ]) {
    rect(g, '#5a4030', x, y, 26, 20)
    rect(g, '#7a5a44', x, y, 26, 3)
    line(g, '#7a5a44', 1, x + 2, y + 18, x + 24, y + 5)
  }
}

function doll(g: Context): void {
  poly(g, '#e8eef6', [153, 155, 153, 145, 159, 151])
  poly(g, '#e8eef6', [167, 155, 167, 145, 161, 151])
  poly(g, '#d4dce8', [154, 168, 166, 168, 169, 180, 151, 180])
  ell(g, '#e8eef6', 160, 160, 8, 9)
  rect(g, '#c8d0dc', 156, 159, 2, 3)
  rect(g, '#c8d0dc', 162, 159, 2, 3)
  poly(g, '#ffb030', [160, 152, 162, 155, 160, 158, 158, 155])
}

function orphanage(g: Context, left: number, right: number): void {
  vgrad(g, 0, LH, [
    [0, '#0c1020'],
    [0.5, '#1a2236'],
    [1, '#2a3042'],
  ])
  rect(g, '#3a3440', 0, 20, 320, 64)
  rect(g, '#2a2630', 0, 82, 320, 5)
  playroomWindows(g)
  wire(g, '#2a2420', left + 10, right - 10, (x) => 62 + 8 * Math.sin(((x - 10) / 48) * Math.PI))
  vgrad(g, 86, LH, [
    [0, '#4a4e5c'],
    [1, '#2a2c36'],
  ])
  g.lineWidth = 2
  for (let r = 0; r < 4; r++) {
    g.strokeStyle = r % 2 ? '#6a5a5a' : '#5a6a7a'
    g.beginPath()
    g.ellipse(160, 220, 70 + 26 * r, 30 + 12 * r, 0, Math.PI, 2 * Math.PI)
    g.stroke()
  }
  toys(g)
  doll(g)
  for (let i = 0; i < 40; i++) rect(g, SNOW, left + (right - left) * hx(i, 1, 91), 86 + 150 * hx(i, 2, 91), 2, 1)
}

function hallAboveTown(g: Context): void {
  rect(g, '#2a2430', 110, 18, 116, 50)
  poly(g, '#1a1620', [104, 18, 168, 2, 232, 18])
  path(g, SNOW, 1, [104, 18, 168, 2, 232, 18])
  for (let r = 0; r < 3; r++) {
    for (let k = 0; k < 7; k++) {
      const lit = hx(r, k, 94) > 0.3
      rect(g, lit ? LIT : '#3a4a6a', 116 + 15 * k, 24 + 14 * r, 7, 9)
      if (lit) rect(g, '#ffe0a0', 116 + 15 * k, 24 + 14 * r, 7, 2)
    }
  }
  poly(g, '#3a3440', [100, 68, 236, 68, 244, 80, 92, 80])
  rect(g, SNOW, 100, 67, 136, 1)
  wire(g, '#1a1418', 100, 236, (x) => 70 + 3 * Math.sin(((x - 100) / 20) * Math.PI))
}

function stove(g: Context): void {
  rect(g, '#2a2c34', 156, 176, 6, 22)
  rect(g, '#2a2c34', 182, 182, 6, 16)
  rect(g, '#2a2c34', 154, 174, 10, 3)
  rect(g, '#3a2418', 140, 198, 64, 32)
  rect(g, '#c8642a', 146, 203, 52, 22)
  rect(g, '#ff9a4a', 156, 208, 32, 12)
  rect(g, LIT, 140, 197, 64, 2)
  ring(g, '#1a1014', 2, 172, 214, 8)
  rect(g, '#1a1014', 146, 213, 52, 2)
  rect(g, '#1a1014', 144, 230, 6, 4)
  rect(g, '#1a1014', 194, 230, 6, 4)
}

function ruins(g: Context, left: number, right: number): void {
  vgrad(g, 0, LH, [
    [0, '#060a16'],
    [0.45, '#141c32'],
    [1, '#222838'],
  ])
  for (let i = 0; i < 60; i++)
    rect(g, '#8a98c0', Math.floor(left + (right - left) * hx(i, 1, 93)), Math.floor(60 * hx(i, 2, 93)), 1, 1)
  repeat(g, 9, 2, (i) => {
    const x = 40 * i - 10
    const tip = 140 - (40 + 50 * hx(i + 4, 3, 93))
    poly(g, '#1a1e2c', [x, 140, x + 20, tip, x + 44, tip + 10, x + 54, 140])
    poly(g, '#39415a', [x, 140, x + 20, tip, x + 30, tip + 16, x + 24, 140])
    poly(g, '#2a3044', [x + 24, 140, x + 30, tip + 16, x + 44, tip + 10, x + 46, 140])
    poly(g, '#8a96ac', [
      x + 14,
      tip + 0.3 * (140 - tip),
      x + 20,
      tip,
      x + 44,
      tip + 10,
      x + 47,
      tip + 18,
      x + 38,
      tip + 14,
      x + 31,
      tip + 18,
      x + 23,
      tip + 12,
    ])
  })
  hallAboveTown(g)
  repeat(g, 6, 1, (i) => {
    const x = 60 * i - 20
    const top = 230 - (70 + 40 * hx(i + 4, 5, 95))
    rect(g, '#2a2a36', x, top, 50, 230 - top)
    rect(g, '#22222e', x + 44, top, 6, 230 - top)
    poly(g, '#1e1e2a', [x - 3, top, x + 8, top - 16, x + 42, top - 16, x + 53, top])
    rect(g, SNOW, x - 3, top - 1, 56, 2)
    for (let r = 0; r < 4; r++) {
      for (let k = 0; k < 3; k++) {
        const lit = hx(7 * (i + 4) + r, k, 96) > 0.6
        rect(g, lit ? LIT : '#242c40', x + 6 + 14 * k, top + 8 + 18 * r, 8, 11)
        if (lit) rect(g, '#ffe0a0', x + 6 + 14 * k, top + 8 + 18 * r, 8, 2)
      }
    }
  })
  rect(g, '#3a3034', 0, 168, 320, 7)
  rect(g, '#6a5a4e', 0, 168, 320, 1)
  rect(g, '#2a2224', 0, 182, 320, 3)
  for (const x of [40, 150, 260]) line(g, '#1a1a20', 2, x, 168, x + 30, 120)
  stove(g)
}

export function kemrith(g: Context, kind: string): void {
  const [left, right] = edges(g, 56)
  if (kind === 'factory') factory(g, left, right)
  else if (kind === 'orphan') orphanage(g, left, right)
  else ruins(g, left, right)
}
