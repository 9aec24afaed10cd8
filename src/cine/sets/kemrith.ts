// The industrial town: its ruins at night, the orphanage's playroom and the factory.
import type { Context } from '../../art/canvas.ts'
import { hx, LH } from '../../art/numbers.ts'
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

function factory(g: Context, left: number, right: number): void {
  vgrad(g, 0, LH, [
    [0, '#0a0a0e'],
    [0.6, '#1a1618'],
    [1, '#2a2020'],
  ])
  repeat(g, 5, 1, (i) => {
    const odd = (i + 4) % 2
    const r = 18 + 10 * odd
    gear(g, '#3a3a44', 30 + 70 * i, 50 + 14 * odd, r, 5, 10, r + 4)
  })
  for (const y of [96, 112]) {
    rect(g, '#4a3a34', 0, y, 320, 6)
    rect(g, '#6a5a4a', 0, y + 1, 320, 1)
  }
  rect(g, '#2a2224', 200, 100, 110, 80)
  rect(g, '#ff7a30', 222, 130, 66, 36)
  rect(g, '#ffd080', 230, 138, 50, 20)
  vgrad(g, 170, LH, [
    [0, '#3a3034'],
    [1, '#18141a'],
  ])
  for (let x = left; x < right; x += 24) rect(g, '#2a2226', x, 170, 1, 70)
}

function playroomWindows(g: Context): void {
  repeat(g, 7, 1, (i) => {
    const x = 18 + 44 * i
    const dark = (i + 3) % 3 === 1
    rect(g, '#1a1418', x, 30, 26, 36)
    rect(g, dark ? '#3a4a6a' : LIT, x + 2, 32, 22, 32)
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
  poly(g, '#b83a32', [230, 122, 240, 120, 296, 192, 286, 198])
  poly(g, '#2a5aa8', [240, 120, 246, 119, 302, 190, 296, 192])
  for (const [x, y] of [
    [120, 176],
    [148, 182],
    [176, 176],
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
  rect(g, SNOW, 104, 17, 128, 1)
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
  rect(g, '#2a2c34', 156, 184, 6, 14)
  rect(g, '#2a2c34', 182, 184, 6, 14)
  rect(g, '#3a2418', 140, 198, 64, 32)
  rect(g, '#c8642a', 146, 203, 52, 22)
  rect(g, LIT, 140, 197, 64, 2)
  ring(g, '#1a1014', 2, 172, 214, 8)
  rect(g, '#1a1014', 146, 213, 52, 2)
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
    poly(g, '#8a96ac', [
      x + 17,
      tip + 0.15 * (140 - tip),
      x + 20,
      tip,
      x + 44,
      tip + 10,
      x + 45,
      tip + 20,
      x + 36,
      tip + 13,
      x + 28,
      tip + 15,
    ])
  })
  hallAboveTown(g)
  repeat(g, 6, 1, (i) => {
    const x = 60 * i - 20
    const top = 230 - (70 + 40 * hx(i + 4, 5, 95))
    rect(g, '#2a2a36', x, top, 50, 230 - top)
    poly(g, '#1e1e2a', [x - 3, top, x + 8, top - 16, x + 42, top - 16, x + 53, top])
    rect(g, SNOW, x - 3, top - 1, 56, 2)
    for (let r = 0; r < 4; r++) {
      for (let k = 0; k < 3; k++) {
        const lit = hx(7 * (i + 4) + r, k, 96) > 0.6
        rect(g, lit ? LIT : '#242c40', x + 6 + 14 * k, top + 8 + 18 * r, 8, 11)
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
