// Rooms of the space station: hall, platform, vault, control room and cargo area.
import type { Context } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, line, path, poly, rect, vgrad } from '../../art/shapes.ts'
import { planet } from '../props/planet.ts'
import { edges, repeat } from './edges.ts'

const BRASS = '#b8964e'
const GILT = '#d8b868'

function greatWindow(g: Context, withPlanet: boolean): void {
  rect(g, '#0a0e1c', 20, 40, 280, 70)
  for (let i = 0; i < 80; i++) {
    const x = 22 + Math.floor(276 * hx(i, 2, 9))
    rect(g, rgba('#e8f0ff', 0.3 + 0.7 * hx(i, 1, 9)), x, 42 + Math.floor(66 * hx(i, 3, 9)), 1, 1)
  }
  if (withPlanet) {
    g.save()
    g.beginPath()
    g.rect(20, 40, 280, 70)
    g.clip()
    planet(g, 230, 96, 40, 'blue', 0)
    g.restore()
  }
  for (let i = 0; i < 8; i++) rect(g, BRASS, 18 + 40 * i, 38, 4, 74)
  rect(g, GILT, 16, 36, 288, 4)
  rect(g, '#8a6e3a', 16, 110, 288, 4)
}

function hall(g: Context): void {
  for (const x of [60, 240]) {
    rect(g, '#141a2a', x, 70, 26, 80)
    rect(g, '#5af0ff', x + 4, 74, 18, 2)
    rect(g, BRASS, x - 2, 68, 30, 3)
  }
}

function control(g: Context): void {
  rect(g, '#0e1426', 90, 44, 140, 60)
  rect(g, '#2a8ac8', 94, 48, 132, 52)
  for (let i = 0; i < 6; i++) rect(g, '#8ae8ff', 100 + 20 * i, 56 + 12 * (i % 3), 14, 2)
  const trace: number[] = []
  for (let x = 0; x <= 116; x += 4) trace.push(100 + x, 88 - 10 * Math.abs(Math.sin(0.2 * x)))
  path(g, '#d8f4ff', 1, trace)
  poly(g, '#1c2238', [20, 240, 40, 176, 280, 176, 300, 240])
  poly(g, '#2e3654', [40, 176, 280, 176, 272, 190, 48, 190])
  rect(g, GILT, 40, 175, 240, 2)
}

const CRATES = [
  [8, 112, 50, 60, '#4a4a58'],
  [14, 70, 40, 42, '#5a5a6a'],
  [262, 104, 54, 70, '#4a4a58'],
  [268, 66, 40, 38, '#5a5a6a'],
  [70, 130, 30, 40, '#3a3a48'],
] as const

function cargo(g: Context): void {
  for (const [x, y, w, h, col] of CRATES) {
    rect(g, col, x, y, w, h)
    rect(g, BRASS, x, y, w, 2)
    rect(g, '#2a2a34', x + 3, y + 6, w - 6, 2)
  }
  for (const [x, core] of [
    [120, '#ff9a4a'],
    [200, '#9a6aff'],
  ] as const) {
    rect(g, rgba('#a8d8ff', 0.2), x, 100, 22, 60)
    ell(g, core, x + 11, 128, 5, 5)
    rect(g, BRASS, x - 2, 158, 26, 6)
    rect(g, BRASS, x - 2, 96, 26, 4)
  }
}

function vault(g: Context): void {
  rect(g, '#120e20', 140, 110, 40, 60)
  poly(g, '#221a3a', [128, 170, 192, 170, 200, 186, 120, 186])
  g.strokeStyle = '#6a4aff'
  g.lineWidth = 1
  for (let i = 0; i < 3; i++) {
    g.beginPath()
    g.ellipse(160, 96, 26 + 8 * i, 7 + 2 * i, 0, 0, Math.PI * 2)
    g.stroke()
  }
}

function platform(g: Context, left: number, right: number): void {
  rect(g, '#6a7088', 0, 148, 320, 4)
  for (let x = left; x < right; x += 16) rect(g, '#6a7088', x, 136, 2, 12)
  rect(g, '#2a2e3a', 0, 206, 320, 6)
  rect(g, '#8a8e9a', 0, 204, 320, 2)
  rect(g, '#8a8e9a', 0, 228, 320, 2)
}

/** One of the station's rooms; an unknown kind is the bare lit room. */
export function stationRoom(g: Context, kind: string): void {
  const [left, right] = edges(g, 56)
  const dark = kind === 'vault'
  vgrad(
    g,
    0,
    LH,
    dark
      ? [
          [0, '#07060e'],
          [0.6, '#14102a'],
          [1, '#0a0a14'],
        ]
      : [
          [0, '#161c30'],
          [0.55, '#2a3352'],
          [1, '#141828'],
        ],
  )
  if (!dark) greatWindow(g, kind === 'platform')
  const wall = dark ? '#0e0c18' : '#20263c'
  poly(g, wall, [left, 0, 40, 26, 40, 150, left, 190])
  poly(g, wall, [right, 0, 280, 26, 280, 150, right, 190])
  rect(g, dark ? '#1a1628' : '#3a4262', 0, 0, 320, 20)
  repeat(g, 5, 1, (i) => rect(g, dark ? '#4a3a8a' : '#d8e8ff', 16 + 64 * i, 18, 32, 2))
  vgrad(g, 150, LH, [
    [0, dark ? '#16122a' : '#3a4262'],
    [1, dark ? '#08060e' : '#161a2a'],
  ])
  const seam = dark ? rgba('#a05aff', 0.25) : rgba('#d8b868', 0.35)
  for (let i = -8; i <= 8; i++) line(g, seam, 1, 160 + 60 * i, LH, 160 + 12 * i, 150)
  for (let i = 1; i <= 5; i++) {
    const y = 150 + 90 * (i / 6) ** 1.7
    line(g, seam, 1, left, y, right, y)
  }
  if (kind === 'hall') hall(g)
  if (kind === 'control') control(g)
  if (kind === 'tumrabet') cargo(g)
  if (dark) vault(g)
  if (kind === 'platform') platform(g, left, right)
}
