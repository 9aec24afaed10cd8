// A street of snow-capped houses by day, in the low sun and at night.
import { type Context, shade } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, poly, rect, ring, vgrad } from '../../art/shapes.ts'

/** Day, the low sun, or night. */
export type Daylight = 'd' | 's' | 'n'

const SKY = {
  n: [
    [0, '#060a18'],
    [1, '#1a2440'],
  ],
  s: [
    [0, '#f0b070'],
    [0.6, '#f8d8a0'],
    [1, '#fff0d0'],
  ],
  d: [
    [0, '#5a6a88'],
    [1, '#aab8cc'],
  ],
} as const

const WALLS = {
  n: ['#1c2438', '#242c44', '#1a2032', '#2a3048'],
  s: ['#9a7a64', '#b08a6a', '#8a6a58', '#a8826a'],
  d: ['#6a7890', '#7a8498', '#5e6a80', '#8a90a4'],
} as const

const WINDOWS = { n: '#ffd070', s: '#fff0c0', d: '#ffe4a0' } as const
const STREET = { n: ['#2a3048', '#141828'], s: ['#d8c4a8', '#b89a80'], d: ['#8a93a6', '#5a6276'] } as const

/** A house that stands on row 170 with at least one window. */
export function building(g: Context, x: number, w: number, h: number, col: string, light: Daylight, roof = 16): void {
  const top = 170 - h
  rect(g, col, x, top, w, h)
  rect(g, shade(col, -0.25), x + w - 4, top, 4, h)
  poly(g, shade(col, -0.35), [x - 3, top, x + w / 2, top - roof, x + w + 3, top])
  poly(g, light === 's' ? '#f8f0e0' : '#f0f4fa', [x - 3, top, x + w / 2, top - roof, x + w + 3, top, x + w / 2, top - roof + 4])
  rect(g, shade(col, 0.2), x - 2, top + 2, w + 4, 2)
  const columns = Math.max(1, Math.floor((w - 6) / 10))
  const rows = Math.max(1, Math.floor((h - 14) / 16))
  for (let r = 0; r < rows; r++) {
    for (let c = 0; c < columns; c++) {
      const lit = hx(x + c, r, 3) > (light === 'n' ? 0.35 : 0.5)
      rect(g, lit ? WINDOWS[light] : shade(col, -0.5), x + 5 + 10 * c, top + 10 + 16 * r, 5, 8)
      rect(g, '#f4f8fc', x + 4 + 10 * c, top + 18 + 16 * r, 7, 1)
    }
  }
}

function fortress(g: Context, light: Daylight): void {
  const col = light === 'n' ? '#1a2238' : '#4a5470'
  rect(g, col, 120, 40, 80, 130)
  poly(g, col, [112, 40, 160, 6, 208, 40])
  rect(g, shade(col, -0.2), 150, 70, 20, 100)
  for (let i = 0; i < 6; i++) rect(g, '#ffd880', 128 + 12 * i, 60, 3, 6)
}

const SPIKES = [
  [-6, 56, 8],
  [4, 48, 7],
  [-14, 34, 6],
  [12, 30, 6],
] as const

function monument(g: Context, light: Daylight): void {
  const metal = light === 's' ? '#6a5a4a' : '#4a5270'
  ell(g, light === 'n' ? '#3a4460' : '#8a94a8', 160, 176, 34, 7)
  ring(g, metal, 6, 160, 140, 24)
  for (let i = 0; i < 12; i++) {
    const a = (i * Math.PI) / 6
    rect(g, metal, 160 + 29 * Math.cos(a) - 3, 140 + 29 * Math.sin(a) - 3, 6, 6)
  }
  for (const [i, [dx, h, w]] of SPIKES.entries()) {
    const x = 160 + dx
    poly(g, '#7ad0f0', [x, 176 - h, x + w, 186 - h, x + w - 2, 176, x - 2, 176])
    if (i < 2) rect(g, '#d8f8ff', x + 1, 180 - h, 1, h - 10)
  }
}

export interface StreetOptions {
  readonly fort?: boolean
  readonly monument?: boolean
}

export function cityStreet(g: Context, light: Daylight, o: StreetOptions): void {
  vgrad(g, 0, 170, SKY[light])
  if (o.fort) fortress(g, light)
  const end = g._wide ? 382 : 330
  for (let i = 0, x = g._wide ? -62 : -6; x < end; i++) {
    const w = 34 + Math.floor(24 * hx(i, 1, 21))
    const h = 60 + Math.floor(70 * hx(i, 2, 21))
    if (!(o.fort && x > 100 && x < 200)) building(g, x, w, h, WALLS[light][i % 4], light, 12 + 12 * hx(i, 3, 21))
    x += w + 4
  }
  vgrad(g, 170, LH, [
    [0, STREET[light][0]],
    [1, STREET[light][1]],
  ])
  for (let i = 0; i < 40; i++) rect(g, rgba('#ffffff', 0.08), 320 * hx(i, 1, 33), 176 + 60 * hx(i, 2, 33), 8, 3)
  rect(g, light === 's' ? '#f8f0e4' : '#e8eef6', 0, 168, 320, 4)
  for (const x of [40, 132, 228, 300]) {
    rect(g, '#1a1a22', x, 138, 2, 34)
    rect(g, '#2a2a34', x - 3, 134, 8, 5)
    rect(g, light === 'n' ? '#fff0b0' : '#ffe8a0', x - 1, 139, 4, 3)
  }
  if (o.monument) monument(g, light)
}
