// The places of the blast's film. Each fills the stage: what stands still is painted once, and the rest moves over it.
import type { Context } from '../../../art/canvas.ts'
import { mix } from '../../../art/colours.ts'
import * as Art from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { across } from '../../intros/path-fx.ts'
import { cabbage } from './creatures.ts'

const { ell, glow, hx, LH, LW, lighter, path, poly, rect, rgba, addGlow, vgrad } = Art
const { PI, round, sin } = Math

/** Calls `paint` for every `step` pixels over the whole width. */
function along(g: Context, step: number, paint: (x: number, i: number) => void): void {
  const first = g._wide ? -Math.ceil(60 / step) : 0
  for (let i = first; i * step < (g._wide ? 380 : LW); i++) paint(i * step, i)
}

/** Where something is that drifts to the right for ever. */
const drift = (g: Context, x: number, spare: number): number => {
  const margin = spare + (g._wide ? 60 : 0)
  return ((x + margin) % (LW + 2 * margin)) - margin
}

/** Blades of grass below the row `y`, swaying. */
function grass(g: Context, T: number, n: number, seed: number, y: number, col: string): void {
  g.strokeStyle = col
  g.lineWidth = 1
  g.beginPath()
  for (let i = 0; i < n; i++) {
    const [x, foot] = [across(g, hx(i, 2, seed)), y + 70 * hx(i, 3, seed)]
    g.moveTo(x, foot)
    g.lineTo(x + 1 + 1.5 * sin(2 * T + i), foot - 5)
  }
  g.stroke()
}

/** A doorway with a round top. */
export function arch(g: Context, x: number, y: number, w: number, h: number, col: string): void {
  rect(g, col, x, y + w / 2, w, h - w / 2)
  ell(g, col, x + w / 2, y + w / 2, w / 2, w / 2)
}

/** An evening sky behind everything. */
export function dusk(g: Context, dark = false): void {
  vgrad(
    g,
    0,
    LH,
    dark
      ? [
          [0, '#14081c'],
          [0.55, '#4a1c24'],
          [1, '#2a1410'],
        ]
      : [
          [0, '#2a1438'],
          [0.5, '#a8443a'],
          [0.75, '#f0a050'],
          [1, '#3a2a1a'],
        ],
  )
}

function castle(g: Context): void {
  const wall = '#2a1a1a'
  poly(g, wall, [154, 106, 160, 92, 166, 92, 166, 80, 172, 80, 172, 92, 178, 92, 184, 106])
  rect(g, wall, 166, 70, 6, 12)
  poly(g, wall, [164, 70, 169, 62, 174, 70])
}

/** A hill in the evening, with a castle on the next one; `light` shines where a hero stands. */
export function hillBack(g: Context, T: number, light?: string): void {
  bgLayer(g, 'blast-hill', (own) => {
    dusk(own)
    addGlow(own, 250, 128, 50, '#ffb060', 0.4)
    ell(own, '#ffd890', 250, 128, 16, 16)
    poly(own, '#4a2a2a', [0, 140, 60, 122, 120, 130, 170, 104, 230, 118, 290, 108, 320, 118, 320, 170, 0, 170])
    castle(own)
    poly(own, '#3a3a22', [0, 168, 320, 160, 320, LH, 0, LH])
  })
  grass(g, T, 70, 71, 168, '#5a6a3a')
  if (light) addGlow(g, 160, 150, 90, light, 0.25)
}

/** The hall of the guild. */
export function guildBack(g: Context, T: number): void {
  bgLayer(g, 'blast-guild', (own) => {
    vgrad(own, 0, LH, [
      [0, '#2a1a10'],
      [0.6, '#3a2416'],
      [1, '#1a100a'],
    ])
    along(own, 22, (x) => {
      rect(own, '#22160c', x, 0, 2, 170)
      rect(own, rgba('#ffd8a0', 0.05), x + 2, 0, 2, 170)
    })
    rect(own, '#1c1008', 0, 20, LW, 6)
    rect(own, '#3a2414', 0, 172, LW, LH - 172)
  })
  for (const x of [50, 270]) {
    addGlow(g, x, 46, 30 + 3 * sin(7 * T + x), '#ffb040', 0.45)
    path(g, '#1c1008', 1, [x, 26, x, 40])
    ell(g, '#e8b040', x, 46, 6, 7)
  }
}

/** A hole in the guild's roof, with the night in it. */
export function openSky(g: Context, depth: number): void {
  const edge = [40, 0, 280, 0]
  for (let i = 0; i <= 12; i++) edge.push(280 - 20 * i, depth * (0.55 + 0.45 * hx(i, 3, 27)) * sin(PI * (0.12 + 0.063 * i)))
  poly(g, '#2a1438', edge)
  for (let i = 0; i < 24; i++) {
    const y = round(54 * hx(i, 2, 28))
    if (y < 0.45 * depth) rect(g, rgba('#ffffff', 0.8), round(70 + 180 * hx(i, 1, 28)), y, 1, 1)
  }
}

/** Smoke and embers in the dark. */
export function smokeBack(g: Context, T: number, col = '#ff8a3a'): void {
  vgrad(g, 0, LH, [
    [0, '#120a12'],
    [0.6, '#2a1614'],
    [1, '#100808'],
  ])
  for (let i = 0; i < 12; i++) {
    const phase = (0.15 * T + hx(i, 1, 61)) % 1
    const r = 30 + 60 * phase
    ell(g, rgba(i % 2 ? '#3a2a2a' : '#4a3430', 0.5 * (1 - phase)), 40 + 240 * hx(i, 2, 61), 200 - 160 * phase, r, 0.8 * r)
  }
  Art.embers(g, T, 30, 21, 0, LW, LH, col)
}

function hay(g: Context, x: number, y: number, w: number): void {
  const half = w / 2
  ell(g, 'rgba(0, 0, 0, 0.3)', x, y + 1, half + 4, 5)
  poly(g, '#a88a3a', [
    x - half,
    y,
    x - 0.7 * half,
    y - 0.3 * w,
    x - 0.2 * half,
    y - 0.42 * w,
    x + 0.4 * half,
    y - 0.36 * w,
    x + half,
    y,
  ])
  poly(g, '#c8a850', [x - 0.8 * half, y, x - 0.6 * half, y - 0.26 * w, x - 0.1 * half, y - 0.38 * w, x + 0.3 * half, y])
  for (let i = 0; i < 16; i++) {
    const [left, top] = [x - 0.8 * half + 1.6 * half * hx(i, 1, w), y - 1 - 0.3 * w * hx(i, 2, w)]
    path(g, i % 3 ? '#e0c870' : '#8a6c28', 1, [left, top, left + 8 * hx(i, 3, w) - 4, top - 4])
  }
}

/** A barn on a winter's night; `warm` is how much of a fire lights it. */
export function stableBack(g: Context, T: number, warm = 0): void {
  const beam = '#4a3420'
  bgLayer(g, 'blast-stable', (own) => {
    rect(own, '#33251a', 0, 0, LW, 172)
    along(own, 18, (x, i) => {
      rect(own, rgba('#ffd8a0', 0.04 * hx(i + 5, 1, 9)), x, 0, 18, 172)
      rect(own, '#241810', x, 0, 1, 172)
    })
    for (const y of [22, 116]) {
      rect(own, beam, 0, y, LW, 7)
      rect(own, '#6a4c2e', 0, y, LW, 1)
    }
    rect(own, '#3e2e1a', 0, 172, LW, LH - 172)
    rect(own, '#5a452a', 0, 172, LW, 1)
    // The horse looks over its door.
    rect(own, '#140e0a', 20, 70, 72, 44)
    poly(own, '#3a2414', [52, 62, 78, 64, 88, 116, 44, 116])
    poly(own, '#5a3c24', [44, 116, 46, 90, 42, 66, 46, 58, 60, 58, 66, 74, 74, 116])
    poly(own, '#5a3c24', [58, 60, 60, 74, 34, 98, 26, 96, 24, 86, 40, 66])
    ell(own, '#7a5638', 29, 92, 6, 5)
    for (const ear of [47, 56]) poly(own, '#5a3c24', [ear, 60, ear + 3, 50, ear + 6, 60])
    poly(own, '#241610', [52, 54, 64, 58, 76, 90, 78, 116, 68, 116, 62, 80])
    ell(own, '#120a08', 45, 70, 2, 2.4)
    rect(own, '#ffffff', 44, 69, 1, 1)
    rect(own, '#120a08', 26, 90, 2, 2)
    rect(own, '#54391f', 18, 104, 76, 68)
    for (const x of [18, 36, 55, 74, 92]) rect(own, '#3a2614', x, 104, 2, 68)
    path(own, '#6e4e2e', 6, [22, 168, 90, 110])
    rect(own, '#6e4e2e', 16, 102, 80, 5)
    rect(own, '#0a1024', 226, 40, 50, 40)
    ell(own, '#e8ecf8', 262, 52, 7, 7)
    ell(own, '#c4cce4', 264, 53, 3, 3)
  })
  for (let i = 0; i < 9; i++) {
    const fall = (0.4 * T + i / 9) % 1
    rect(g, '#ffffff', round(230 + 42 * hx(i, 1, 10) + 2 * sin(3 * T + i)), round(40 + 39 * fall), 1, 1)
  }
  rect(g, beam, 250, 40, 2, 40)
  rect(g, beam, 226, 59, 50, 2)
  for (const [x, y, w, h] of [
    [222, 36, 58, 4],
    [222, 80, 58, 4],
    [222, 36, 4, 48],
    [276, 36, 4, 48],
  ])
    rect(g, '#6a4c2e', x, y, w, h)
  hay(g, 60, 214, 70)
  hay(g, 250, 206, 66)
  hay(g, 160, 226, 90)
  if (warm > 0) addGlow(g, 160, 196, 120 + 4 * sin(9 * T), '#ffb060', 0.35 * warm)
}

function townWall(g: Context): void {
  const stone = '#b8a888'
  rect(g, stone, 14, 116, 132, 40)
  rect(g, '#d0c2a4', 14, 116, 132, 2)
  for (let x = 14; x < 146; x += 10) rect(g, stone, x, 111, 6, 6)
  for (let row = 0; row < 5; row++)
    for (let x = 18 + 7 * (row % 2); x < 142; x += 14) rect(g, rgba('#7a6a50', 0.5), x, 122 + 7 * row, 8, 1)
  rect(g, '#a89878', 62, 88, 36, 68)
  rect(g, '#c4b698', 62, 88, 4, 68)
  poly(g, '#7a3a2a', [57, 90, 80, 66, 103, 90])
  poly(g, '#9a5038', [57, 90, 80, 66, 80, 90])
  arch(g, 71, 126, 18, 30, '#3a2a1a')
  for (const x of [70, 86]) rect(g, '#3a2a1a', x, 98, 4, 7)
}

/** A sunny meadow, before the town or far from it. */
export function plainBack(g: Context, T: number, walls = false): void {
  vgrad(g, 0, 160, [
    [0, '#5aa0e0'],
    [1, '#d8eef8'],
  ])
  for (const [x, y, r] of [
    [50, 30, 22],
    [210, 20, 16],
    [292, 50, 14],
  ]) {
    const at = drift(g, x + 5 * T, 20)
    ell(g, rgba('#ffffff', 0.85), at, y, r, 0.36 * r)
    ell(g, rgba('#ffffff', 0.85), at - 0.3 * r, y - 0.25 * r, 0.5 * r, 0.36 * r)
    ell(g, rgba('#ffffff', 0.85), at + 0.3 * r, y - 0.2 * r, 0.4 * r, 0.3 * r)
  }
  bgLayer(g, `blast-plain${walls ? '|walls' : ''}`, (own) => {
    if (walls) townWall(own)
    poly(own, '#6a9a4a', [0, 154, 60, 150, 140, 156, 220, 144, 320, 152, 320, 170, 0, 170])
    vgrad(own, 160, LH, [
      [0, '#5a8a3a'],
      [1, '#3a6a2a'],
    ])
  })
  grass(g, T, 50, 73, 166, '#4a7a2a')
}

/** The fields before the town, where the cabbages watch. */
export function cabbageField(g: Context, T: number): void {
  plainBack(g, T, true)
  bgLayer(g, 'blast-cabbages', (own) => {
    for (let row = 0; row < 4; row++) {
      const y = 176 + 18 * row
      for (let i = own._wide ? -2 : 0; i < (own._wide ? 12 : 10); i++) {
        cabbage(own, 8 + 34 * i + 17 * (row % 2), y, 0.8 + 0.15 * row, 0)
      }
    }
  })
}

/** A lake that is muddy at 0 and clear at 1. Tells the colour of its water. */
export function lakeBack(g: Context, T: number, clean: number): string {
  const water = mix('#5a6a3a', '#4aa0d8', clean)
  bgLayer(g, 'blast-lake', (own) => {
    vgrad(own, 0, 130, [
      [0, '#4a8ad8'],
      [1, '#bfe4f8'],
    ])
    for (const [x, y, r] of [
      [70, 36, 24],
      [236, 24, 18],
    ]) {
      ell(own, rgba('#ffffff', 0.9), x, y, r, 0.34 * r)
      ell(own, rgba('#ffffff', 0.9), x + 0.2 * r, y - 0.25 * r, 0.5 * r, 0.36 * r)
    }
    poly(own, '#3a7a4a', [0, 112, 40, 100, 90, 110, 150, 118, 210, 106, 270, 98, 320, 110, 320, 132, 0, 132])
    poly(own, '#2a5a3a', [0, 124, 60, 116, 120, 127, 200, 126, 260, 118, 320, 122, 320, 132, 0, 132])
  })
  vgrad(g, 130, LH, [
    [0, water],
    [1, mix('#2a3a1a', '#1a5a9a', clean)],
  ])
  for (let i = 0; i < 16; i++) {
    const x = drift(g, LW * hx(i, 1, 74) + 8 * T, 20)
    const a = (0.15 + 0.35 * clean) * (0.5 + 0.5 * sin(2 * T + i))
    rect(g, rgba('#ffffff', a), round(x), round(138 + 98 * hx(i, 2, 74)), 6 + round(9 * hx(i, 3, 74)), 1)
  }
  return water
}

/** Light that leans from a lamp above the stage to the floor. */
export function lightShaft(g: Context, x: number, floor: number, half: number, col: string, a: number): void {
  lighter(g, () => {
    poly(g, rgba(col, a), [x - 6, 0, x + 6, 0, floor + half, 200, floor - half, 200])
    glow(g, x, 0, 26, col, 2 * a)
  })
}
