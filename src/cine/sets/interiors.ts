// Rooms that story scenes play in: the train's parlour, the fortress hall, the hotel lobby and the workshop.
import type { Context } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, line, poly, rect, ring, vgrad } from '../../art/shapes.ts'
import { edges } from './edges.ts'

/** The train's parlour with its three windows; the backdrop fills their glass. */
export function parlorRoom(g: Context): void {
  vgrad(g, 0, LH, [
    [0, '#24100c'],
    [0.6, '#3a1812'],
    [1, '#1a0a08'],
  ])
  rect(g, '#2a120c', 0, 0, 320, 22)
  rect(g, '#b8904a', 0, 20, 320, 1)
  for (const x of [18, 118, 218]) {
    ell(g, '#7a5424', x + 42, 30, 42, 10)
    rect(g, '#7a5424', x, 26, 84, 100)
    rect(g, '#d8b060', x + 2, 27, 80, 1)
    rect(g, '#5a3c18', x + 80, 28, 4, 98)
  }
  rect(g, '#4a2016', 0, 126, 320, 34)
  rect(g, '#b8904a', 0, 126, 320, 2)
  rect(g, '#b8904a', 0, 158, 320, 1)
  for (let x = g._wide ? -34 : 6; x < (g._wide ? 366 : 320); x += 40) {
    rect(g, '#5a2a1c', x, 132, 28, 20)
    rect(g, '#6a3626', x, 132, 28, 1)
    rect(g, '#3a1810', x, 151, 28, 1)
  }
  for (const x of [24, 128, 224]) {
    rect(g, '#e8dcc4', x, 118, 72, 22)
    rect(g, '#c8b894', x, 132, 72, 8)
    rect(g, '#f4ecdc', x + 2, 112, 68, 8)
    rect(g, rgba('#8a7450', 0.5), x + 35, 113, 1, 19)
  }
  for (const x of [104, 204]) {
    rect(g, '#b8904a', x - 1, 50, 2, 20)
    ell(g, '#ffe0a0', x, 58, 4, 5)
  }
  vgrad(g, 160, LH, [
    [0, '#6a1a22'],
    [1, '#3a0c12'],
  ])
  for (let i = -6; i <= 6; i++) line(g, rgba('#d8b060', 0.35), 1, 160 + 70 * i, LH, 160 + 18 * i, 160)
  for (let row = 0; row < 4; row++) {
    for (let i = -4; i <= 4; i++) {
      const x = 160 + i * (40 + 12 * row)
      const y = 172 + 18 * row
      poly(g, rgba('#d8b060', 0.4), [x - 5, y, x, y - 3, x + 5, y, x, y + 3])
    }
  }
}

export function fortHall(g: Context): void {
  vgrad(g, 0, LH, [
    [0, '#1a1e34'],
    [0.6, '#2a2e4a'],
    [1, '#141626'],
  ])
  rect(g, '#2a2e48', 0, 0, 320, 30)
  ell(g, '#3a3050', 160, 60, 40, 46)
  rect(g, '#3a3050', 120, 60, 80, 44)
  ell(g, '#f0e0b0', 160, 32, 28, 14)
  rect(g, '#f0e0b0', 132, 30, 56, 70)
  for (let i = 0; i < 4; i++) rect(g, '#6a5a3a', 142 + 12 * i - 1, 20, 2, 80)
  rect(g, '#6a5a3a', 132, 58, 56, 2)
  for (const x of g._wide ? [-20, 30, 80, 240, 290, 340] : [30, 80, 240, 290]) {
    rect(g, '#d8d0bc', x, 20, 18, 150)
    rect(g, '#b8ae98', x + 12, 20, 6, 150)
    rect(g, '#ece6d6', x + 2, 20, 1, 150)
    rect(g, '#d8b060', x - 3, 18, 24, 5)
    rect(g, '#d8b060', x - 3, 166, 24, 5)
  }
  for (const x of [55, 265]) {
    const left = x - 12
    poly(g, '#2e5ab0', [left, 40, left + 24, 40, left + 24, 106, x, 118, left, 106])
    poly(g, '#244a94', [left + 18, 40, left + 24, 40, left + 24, 106, left + 18, 109])
    rect(g, '#f0f4ff', left, 40, 24, 3)
    poly(g, '#e8c060', [x, 62, x + 7, 72, x, 88, x - 7, 72])
    ell(g, '#2e5ab0', x, 73, 3, 4)
  }
  vgrad(g, 150, LH, [
    [0, '#4a4e6a'],
    [1, '#22243a'],
  ])
  poly(g, '#2e5ab0', [146, 150, 174, 150, 220, LH, 100, LH])
  line(g, '#d8b060', 2, 147, 150, 102, LH)
  line(g, '#d8b060', 2, 173, 150, 218, LH)
  rect(g, '#4a4460', 128, 120, 64, 8)
  rect(g, '#3a3450', 120, 128, 80, 8)
  rect(g, '#d8b060', 120, 128, 80, 1)
  poly(g, '#d8b060', [146, 98, 160, 86, 174, 98])
  rect(g, '#6a4a2a', 150, 96, 20, 26)
  rect(g, '#8a2e3a', 153, 100, 14, 12)
  // A hearth between the pillars.
  rect(g, '#5a5468', 208, 30, 26, 70)
  rect(g, '#4a4458', 228, 30, 6, 70)
  rect(g, '#8a8298', 201, 96, 39, 56)
  rect(g, '#b8ae98', 199, 94, 41, 6)
  rect(g, '#1a0c0c', 206, 106, 30, 46)
  for (const [x, w, h] of [
    [213, 12, 22],
    [221, 14, 34],
    [230, 10, 18],
  ] as const) {
    poly(g, '#ff8a2a', [x - w / 2, 148, x - w / 3, 148 - 0.5 * h, x, 148 - h, x + w / 3, 148 - 0.4 * h, x + w / 2, 148])
    poly(g, '#ffe08a', [x - w / 4, 148, x, 148 - 0.6 * h, x + w / 4, 148])
  }
  rect(g, '#6a3a20', 208, 147, 26, 4)
}

export function hotelLobby(g: Context, night: boolean): void {
  const by = (dark: string, day: string): string => (night ? dark : day)
  vgrad(g, 0, LH, [
    [0, by('#140c10', '#3a2418')],
    [1, by('#2a1a16', '#5a3a24')],
  ])
  for (let x = g._wide ? -64 : 0; x < (g._wide ? 384 : 320); x += 32) {
    rect(g, by('#2a1a14', '#6a4428'), x, 40, 28, 110)
    rect(g, by('#3a261c', '#8a5a34'), x + 2, 46, 24, 50)
    rect(g, rgba('#000000', 0.2), x + 2, 95, 24, 1)
  }
  rect(g, '#c8a060', 0, 38, 320, 2)
  rect(g, '#c8a060', 0, 150, 320, 2)
  for (const x of [40, 250]) {
    rect(g, '#c8a060', x - 2, 50, 34, 54)
    rect(g, by('#1a2a4a', '#8ab0d0'), x, 52, 30, 50)
    if (night) {
      for (let i = 0; i < 6; i++) rect(g, '#c8d8f0', x + 2 + 25 * hx(i, x, 5), 54 + 30 * hx(i, x, 6), 1, 1)
    } else poly(g, rgba('#ffffff', 0.25), [x, 82, x + 18, 52, x + 28, 52, x, 98])
    rect(g, '#c8a060', x + 14, 52, 2, 50)
    rect(g, '#c8a060', x, 75, 30, 2)
  }
  poly(g, by('#2a1a14', '#5a3a24'), [100, 150, 150, 70, 170, 70, 124, 150])
  for (let i = 0; i < 8; i++) {
    const k = i / 8
    line(g, '#c8a060', 1, 100 + 50 * k, 150 - 80 * k, 124 + 46 * k, 150 - 80 * k)
  }
  line(g, '#8a6a3a', 2, 100, 136, 150, 56)
  rect(g, by('#3a2418', '#7a4a2a'), 190, 120, 90, 32)
  rect(g, rgba('#000000', 0.15), 194, 128, 38, 20)
  rect(g, rgba('#000000', 0.15), 238, 128, 38, 20)
  rect(g, '#c8a060', 188, 117, 94, 4)
  ell(g, '#e8c870', 204, 115, 4, 3)
  vgrad(g, 152, LH, [
    [0, by('#3a1a1a', '#7a2a2a')],
    [1, by('#1a0a0a', '#4a1616')],
  ])
  ell(g, by('#4a2020', '#9a3a3a'), 160, 200, 110, 22)
  g.strokeStyle = rgba('#d8b060', 0.5)
  g.lineWidth = 1
  g.beginPath()
  g.ellipse(160, 200, 100, 18, 0, 0, Math.PI * 2)
  g.stroke()
  line(g, '#8a6a3a', 1, 160, 0, 160, 14)
  ell(g, '#d8b060', 160, 18, 16, 4)
  for (let i = 0; i < 5; i++) ell(g, '#ffe8b0', 146 + 7 * i, 24, 1.5, 3)
}

/** A gear: a ring with square teeth around it. */
export function gear(g: Context, col: string, x: number, y: number, r: number, width: number, teeth: number, way: number): void {
  ring(g, col, width, x, y, r)
  for (let i = 0; i < teeth; i++) {
    const a = (i * 2 * Math.PI) / teeth
    rect(g, col, x + way * Math.cos(a) - 2, y + way * Math.sin(a) - 2, 4, 4)
  }
}

function guitar(g: Context): void {
  g.save()
  g.translate(214, 96)
  g.rotate(-0.35)
  rect(g, '#6a4a2a', -2, -44, 4, 50)
  rect(g, '#2a2020', -4, -54, 8, 11)
  ell(g, '#c83a2a', 0, 8, 11, 10)
  ell(g, '#c83a2a', 0, 22, 15, 13)
  ell(g, '#e05a44', -5, 18, 4, 7)
  ell(g, '#1a1414', 0, 14, 4, 4)
  rect(g, '#2a2020', -5, 26, 10, 2)
  rect(g, '#e8e0c8', 0, -44, 1, 70)
  g.restore()
}

const TOOLS = [
  [44, 18, '#8a8e9a'],
  [70, 12, '#c8a060'],
  [90, 26, '#5a6a7a'],
  [124, 10, '#d85a3a'],
  [150, 30, '#6a7a8a'],
] as const

export function workshopRoom(g: Context): void {
  const [left, right] = edges(g, 56)
  vgrad(g, 0, LH, [
    [0, '#1c1814'],
    [1, '#3a2c20'],
  ])
  for (let x = left; x < right; x += 28) {
    rect(g, '#4a3a2a', x, 24, 26, 136)
    rect(g, '#3a2c20', x + 26, 24, 2, 136)
    rect(g, rgba('#3a2c20', 0.6), x + 5 + 12 * hx(x + 56, 1, 61), 40 + 90 * hx(x + 56, 2, 61), 6, 1)
  }
  rect(g, '#2a2018', 0, 0, 320, 24)
  rect(g, '#8a7050', 0, 23, 320, 1)
  rect(g, '#5a6a8a', 20, 40, 60, 44)
  rect(g, '#c8a060', 20, 40, 60, 2)
  for (let i = 0; i < 4; i++) {
    const x = 25 + 13 * i
    rect(g, '#e8e0d0', x, 48 + (i % 2) * 2, 9, 26)
    rect(g, '#c83a2a', x + 4, 48 + (i % 2) * 2, 1, 1)
    for (let row = 0; row < 5; row++) rect(g, '#8a8a94', x + 2, 53 + 4 * row + (i % 2) * 2, 3 + 3 * hx(i, row, 62), 1)
  }
  gear(g, '#2a2a30', 150, 64, 14, 4, 8, 17)
  guitar(g)
  rect(g, '#1a1a1e', 240, 110, 46, 50)
  rect(g, '#3a3a40', 243, 113, 40, 36)
  ell(g, '#1a1a1e', 263, 129, 12, 12)
  ring(g, '#5a5a62', 1, 263, 129, 9)
  ell(g, '#4a4a52', 263, 129, 5, 5)
  for (let i = 0; i < 4; i++) rect(g, '#d8d0b0', 247 + 9 * i, 152, 4, 4)
  rect(g, '#6a4a2e', 30, 126, 170, 12)
  rect(g, '#8a6440', 30, 126, 170, 3)
  rect(g, '#5a3e26', 36, 138, 8, 28)
  rect(g, '#5a3e26', 186, 138, 8, 28)
  for (const [x, w, col] of TOOLS) {
    rect(g, col, x, 118, w, 8)
    rect(g, rgba('#ffffff', 0.25), x, 118, w, 1)
  }
  vgrad(g, 160, LH, [
    [0, '#4a3a2c'],
    [1, '#261c14'],
  ])
  for (let x = left; x < right; x += 22) rect(g, '#3a2c20', x, 160, 1, 80)
  ell(g, '#5a2a24', 160, 206, 90, 16)
  ell(g, '#6e362e', 160, 206, 78, 12)
  rect(g, '#1a1410', 109, 0, 2, 26)
  poly(g, '#3a3a40', [104, 31, 107, 25, 113, 25, 116, 31])
  ell(g, '#ffe0a0', 110, 34, 6, 4)
}
