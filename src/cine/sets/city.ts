// A street of snow-capped houses by day, in the low sun and at night.
import { type Context, shade } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, line, poly, rect, ring, vgrad } from '../../art/shapes.ts'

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

/** What the frost leaves of a house at night: white panes, a white foot, and icicles. */
function frostOver(g: Context, x: number, w: number, h: number): void {
  const top = 170 - h
  rect(g, rgba('#5a80c8', 0.2), x, top, w, h)
  for (let r = 0; r < Math.max(1, Math.floor((h - 14) / 16)); r++) {
    for (let c = 0; c < Math.max(1, Math.floor((w - 6) / 10)); c++) {
      const [left, sill] = [x + 5 + 10 * c, top + 10 + 16 * r]
      rect(g, '#7c9cc8', left, sill, 5, 8)
      rect(g, '#bcd4ee', left, sill + 4, 5, 4)
      rect(g, '#bcd4ee', left + 3, sill + 2, 2, 2)
      rect(g, '#2a3a60', left + 1, sill + 1, 2, 2)
    }
  }
  for (let i = 0; i < w; i += 3) {
    poly(g, '#d4e8fc', [x + i, top + 3, x + i + 2, top + 3, x + i + 1, top + 5 + 8 * hx(x + i, 4, 21)])
    const rime = 5 + 13 * hx(x + i, 5, 21)
    rect(g, rgba('#dcecfc', 0.55), x + i, 170 - rime, 3, rime)
  }
}

/** The boiler house across the street: no smoke, no fire, ice on the pipe. */
function boilerHouse(g: Context, x: number): void {
  rect(g, '#2c2434', x + 46, 66, 14, 104)
  rect(g, '#3c3246', x + 46, 66, 4, 104)
  rect(g, '#dcecfc', x + 44, 62, 18, 5)
  rect(g, '#3a2c38', x, 118, 74, 52)
  for (let row = 0; row < 6; row++) for (let i = 0; i < 9; i++) rect(g, '#4a3a46', x + 8 * i + 4 * (row % 2), 121 + 8 * row, 6, 6)
  rect(g, '#e4f0fc', x - 3, 114, 80, 5)
  for (const at of [8, 40]) {
    ell(g, '#14101c', x + at + 12, 148, 15, 17)
    ell(g, '#4c5468', x + at + 12, 150, 12, 13)
    ell(g, '#6c7890', x + at + 9, 146, 7, 7)
    ell(g, '#08060c', x + at + 12, 154, 5, 4)
    rect(g, '#c4dcf4', x + at + 3, 139, 18, 2)
  }
  for (let i = 0; i < 74; i += 4) poly(g, '#d4e8fc', [x + i, 119, x + i + 3, 119, x + i + 1.5, 123 + 12 * hx(i, 6, 21)])
}

function fortress(g: Context, light: Daylight): void {
  const col = light === 'n' ? '#1a2238' : '#4a5470'
  rect(g, col, 120, 40, 80, 130)
  rect(g, shade(col, 0.12), 120, 40, 4, 130)
  rect(g, shade(col, -0.25), 192, 40, 8, 130)
  poly(g, shade(col, -0.1), [112, 40, 160, 6, 208, 40])
  poly(g, light === 's' ? '#f8f0e0' : '#f0f4fa', [112, 40, 160, 6, 208, 40, 160, 12])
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
  /** How far from the left the frost has come. */
  readonly frost?: number
}

export function cityStreet(g: Context, light: Daylight, o: StreetOptions): void {
  vgrad(g, 0, 170, SKY[light])
  if (light === 'n') {
    for (let i = 0; i < 50; i++) {
      rect(
        g,
        rgba('#d8e4ff', 0.2 + 0.5 * hx(i, 1, 22)),
        Math.floor(-56 + 432 * hx(i, 2, 22)),
        Math.floor(80 * hx(i, 3, 22)),
        1,
        1,
      )
    }
  }
  if (o.fort) fortress(g, light)
  const end = g._wide ? 382 : 330
  for (let i = 0, x = g._wide ? -62 : -6; x < end; i++) {
    const w = 34 + Math.floor(24 * hx(i, 1, 21))
    const h = 60 + Math.floor(70 * hx(i, 2, 21))
    if (!(o.fort && x > 100 && x < 200)) building(g, x, w, h, WALLS[light][i % 4], light, 12 + 12 * hx(i, 3, 21))
    if (x + w < (o.frost ?? -99)) frostOver(g, x, w, h)
    x += w + 4
  }
  if (o.frost) boilerHouse(g, 150)
  vgrad(g, 170, LH, [
    [0, STREET[light][0]],
    [1, STREET[light][1]],
  ])
  for (let i = 0; i < 40; i++) rect(g, rgba('#ffffff', 0.08), 320 * hx(i, 1, 33), 176 + 60 * hx(i, 2, 33), 8, 3)
  rect(g, light === 's' ? '#f8f0e4' : '#e8eef6', 0, 168, 320, 4)
  for (const x of [40, 132, 228, 300]) {
    rect(g, '#1a1a22', x, 138, 2, 34)
    rect(g, '#2a2a34', x - 3, 134, 8, 5)
    rect(g, x < (o.frost ?? 0) ? '#8aa4c8' : light === 'n' ? '#fff0b0' : '#ffe8a0', x - 1, 139, 4, 3)
    line(g, rgba('#000000', 0.15), 2, x + 1, 173, x + 14, 178)
  }
  if (o.monument) monument(g, light)
}
