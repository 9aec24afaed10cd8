// Rooms of the space station: hall, platform, vault, control room and cargo area.
import type { Context } from '../../art/canvas.ts'
import { hx, LH, LW, lerp, rgba } from '../../art/numbers.ts'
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
  for (let i = 0; i < 8; i++) {
    rect(g, BRASS, 18 + 40 * i, 38, 4, 74)
    rect(g, '#8a6e3a', 21 + 40 * i, 40, 1, 70)
  }
  rect(g, GILT, 16, 36, 288, 4)
  rect(g, '#8a6e3a', 16, 110, 288, 4)
}

function hall(g: Context): void {
  for (const x of [60, 240]) {
    rect(g, '#141a2a', x, 70, 26, 80)
    rect(g, '#1e2740', x + 2, 80, 10, 68)
    rect(g, '#1e2740', x + 14, 80, 10, 68)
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
    rect(g, rgba('#000000', 0.2), x + w - 4, y + 2, 4, h - 2)
  }
  for (const [x, core] of [
    [120, '#ff9a4a'],
    [200, '#9a6aff'],
  ] as const) {
    rect(g, rgba('#a8d8ff', 0.2), x, 100, 22, 60)
    ell(g, rgba(core, 0.3), x + 11, 128, 8, 8)
    ell(g, core, x + 11, 128, 5, 5)
    rect(g, rgba('#ffffff', 0.3), x + 3, 102, 1, 54)
    rect(g, BRASS, x - 2, 158, 26, 6)
    rect(g, BRASS, x - 2, 96, 26, 4)
  }
}

/** Cabinets of records along the walls, and a pedestal for the one thing that matters. */
function vault(g: Context): void {
  vgrad(
    g,
    26,
    150,
    [
      [0, '#2a2058'],
      [1, '#4a3a8c'],
    ],
    40,
    240,
  )
  for (const [x, w] of [
    [46, 34],
    [84, 28],
    [208, 28],
    [240, 34],
  ] as const) {
    rect(g, '#140e2c', x, 34, w, 116)
    rect(g, '#2e2460', x + 2, 36, w - 4, 112)
    rect(g, '#8a7aff', x, 34, w, 1)
    for (let y = 42; y < 142; y += 10) {
      rect(g, '#1a1238', x + 4, y, w - 8, 7)
      for (let i = 0; i < 3; i++)
        rect(g, ['#5af0ff', '#ff5ac8', '#8a7aff'][Math.floor(3 * hx(i, y, x))], x + 6 + 5 * i, y + 3, 3, 1)
    }
  }
  // A round door behind it all.
  ell(g, '#140e2c', 160, 92, 44, 44)
  ell(g, '#382c70', 160, 92, 40, 40)
  ell(g, '#1e1644', 160, 92, 33, 33)
  for (let i = 0; i < 12; i++) {
    const angle = (i * Math.PI) / 6
    ell(g, '#a89aff', 160 + 36.5 * Math.cos(angle), 92 + 36.5 * Math.sin(angle), 1.6, 1.6)
  }
  ell(g, 'rgba(0, 0, 0, 0.4)', 160, 182, 50, 8)
  poly(g, '#2c2258', [120, 184, 128, 168, 192, 168, 200, 184])
  poly(g, '#6a5ab8', [128, 168, 192, 168, 194, 172, 126, 172])
  rect(g, '#1c1440', 142, 126, 36, 44)
  rect(g, '#3c3078', 142, 126, 14, 44)
  poly(g, '#6a5ab8', [134, 120, 186, 120, 180, 128, 140, 128])
  rect(g, GILT, 134, 119, 52, 2)
}

function platform(g: Context, left: number, right: number): void {
  rect(g, '#6a7088', 0, 148, 320, 4)
  for (let x = left; x < right; x += 16) rect(g, '#6a7088', x, 136, 2, 12)
  rect(g, '#2a2e3a', 0, 206, 320, 22)
  rect(g, '#8a8e9a', 0, 204, 320, 2)
  rect(g, '#8a8e9a', 0, 228, 320, 2)
}

/** Ribs and a line of light along a side wall, which recedes from `left` to the back of the room. */
function sidePanels(g: Context, left: number, rib: string, lamp: string): void {
  const at = (x: number, v: number): number => {
    const k = (40 - x) / (40 - left)
    return lerp(26 - 26 * k, 150 + 40 * k, v)
  }
  const light = (v: number, col: string, w: number): void => line(g, col, w, left, at(left, v), 40, at(40, v))
  light(0.3, rgba(lamp, 0.25), 5)
  light(0.3, lamp, 1)
  light(0.72, rib, 2)
  for (let i = 0; i < 5; i++) {
    const [x, w] = [34 - 9 * i - 2.4 * i * i, 2 + i]
    if (x < left) break
    rect(g, rgba('#000000', 0.25), x + w, at(x, 0), 2, at(x, 1) - at(x, 0))
    rect(g, rib, x, at(x, 0), w, at(x, 1) - at(x, 0))
  }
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
          [0, '#140e2c'],
          [0.6, '#2a2058'],
          [1, '#140e2c'],
        ]
      : [
          [0, '#161c30'],
          [0.55, '#2a3352'],
          [1, '#141828'],
        ],
  )
  if (!dark) greatWindow(g, kind === 'platform')
  const wall = dark ? '#1e1842' : '#20263c'
  poly(g, wall, [left, 0, 40, 26, 40, 150, left, 190])
  poly(g, wall, [right, 0, 280, 26, 280, 150, right, 190])
  for (const side of [-1, 1]) {
    g.save()
    if (side > 0) {
      g.translate(LW, 0)
      g.scale(-1, 1)
    }
    sidePanels(g, left, dark ? '#3a3070' : '#343e5e', dark ? '#a08aff' : '#7ac8e8')
    g.restore()
  }
  rect(g, dark ? '#2e2658' : '#3a4262', 0, 0, 320, 20)
  repeat(g, 5, 1, (i) => rect(g, dark ? '#b8a8ff' : '#d8e8ff', 16 + 64 * i, 18, 32, 2))
  vgrad(g, 150, LH, [
    [0, dark ? '#4a3c86' : '#3a4262'],
    [1, dark ? '#1a1438' : '#161a2a'],
  ])
  const seam = dark ? rgba('#c8a0ff', 0.3) : rgba('#d8b868', 0.35)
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
