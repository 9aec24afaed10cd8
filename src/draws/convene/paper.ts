// The tale of the white lambs and the black one, and the fire that eats its page.
import type { Context } from '../../art/canvas.ts'
import { SERIF } from '../../art/stage.ts'
import { isEn } from '../../core/language.ts'
import { clamp } from '../../core/math.ts'
import * as Kit from './kit.ts'

const { ell, hx, lerp, lettering, poly, rect, rgba, sm } = Kit
const { cos, floor, PI, sin } = Math
const INK = '#4a2e18'
const FRAME = '#6a4a2a'

/** A lamb that looks to the right. */
function lamb(g: Context, x: number, y: number, s: number, black = false): void {
  const [wool, edge] = black ? ['#2a2428', '#120e10'] : ['#fbf8ee', '#6a5a48']
  const dark = '#2a2420'
  for (const leg of [-5, -2, 2, 5]) Kit.line(g, dark, 1.2, x + leg * s, y + 2 * s, x + leg * s, y + 8 * s)
  const puffs = [
    [0, 0],
    [5, -2],
    [-5, -2],
    [3, 2],
    [-3, 2],
  ]
  for (const [dx, dy] of puffs) ell(g, edge, x + dx * s, y + dy * s, 5.4 * s, 4.4 * s)
  for (const [dx, dy] of puffs) ell(g, wool, x + dx * s, y + dy * s, 4.6 * s, 3.6 * s)
  ell(g, dark, x + 9 * s, y - 2 * s, 3 * s, 2.4 * s)
  ell(g, dark, x + 8 * s, y - 4.4 * s, 1.6 * s, 0.8 * s, -0.5)
  rect(g, black ? '#ffd040' : '#fbf8ee', Math.round(x + 9.6 * s), Math.round(y - 2.8 * s), 1, 1)
}

function hill(g: Context, col: string, y: number, high: number, phase: number): void {
  const points = [22, 178]
  for (let x = 22; x <= 298; x += 6) points.push(x, y - high * sin(x / 50 + phase))
  poly(g, col, [...points, 298, 178])
}

function shepherd(g: Context): void {
  ell(g, '#c89a78', 45, 116, 5, 5)
  poly(g, '#7a4a2a', [36, 114, 45, 104, 54, 114])
  poly(g, '#8a5a3a', [39, 121, 51, 121, 55, 156, 35, 156])
  Kit.path(g, FRAME, 2, [57, 158, 57, 112])
  Kit.arc(g, FRAME, 2, 54, 112, 3, 4, PI, 2 * PI)
}

function paintPage(g: Context): void {
  rect(g, '#ecdcb8', 0, 0, 320, 240)
  for (let i = 0; i < 340; i++) {
    const col = rgba(i % 2 ? '#d8c49a' : '#f6ead0', 0.7)
    rect(g, col, floor(Kit.across(g, hx(i, 1, 113))), floor(240 * hx(i, 2, 113)), 1 + floor(3 * hx(i, 3, 113)), 1)
  }
  Kit.clip(g, 22, 18, 276, 160, () => {
    Kit.vgrad(
      g,
      18,
      178,
      [
        [0, '#c8dce0'],
        [1, '#f4e8c8'],
      ],
      22,
      276,
    )
    ell(g, '#f0b850', 252, 48, 14, 14)
    for (let i = 0; i < 10; i++) {
      const angle = (2 * PI * i) / 10
      Kit.line(g, '#f0b850', 2, 252 + 18 * cos(angle), 48 + 18 * sin(angle), 252 + 25 * cos(angle), 48 + 25 * sin(angle))
    }
    hill(g, '#a8c088', 118, 12, 0.6)
    for (let x = 120; x <= 243; x += 12) rect(g, '#8a6a44', x, 112, 3, 22)
    for (const y of [117, 126]) rect(g, '#8a6a44', 118, y, 130, 2)
    hill(g, '#8aac68', 138, 7, 2.4)
    for (const [x, y, s] of [
      [104, 150, 1.1],
      [150, 142, 0.9],
      [192, 156, 1.1],
      [134, 166, 1],
      [78, 164, 1],
    ])
      lamb(g, x, y, s)
    lamb(g, 262, 158, 1.2, true)
    shepherd(g)
  })
  g.strokeStyle = FRAME
  g.lineWidth = 1
  g.strokeRect(20.5, 16.5, 279, 163)
  g.strokeRect(17.5, 13.5, 285, 169)
  lettering(g, 'Жили-были овцы', 160, 204, `italic bold 15px ${SERIF}`, INK)
  lettering(g, 'Белые спали. Чёрная сидела и считала белых.', 160, 222, `italic 10px ${SERIF}`, INK)
  Kit.vignette(g, 0.45, '#785028')
}

/** A page of a picture book, in the language that is on. */
export const bookPage = (g: Context): void => Kit.bgLayer(g, `convene|book|${isEn()}`, paintPage)

const COLUMNS = 80
const ROWS = 60
let field: Float32Array | undefined

function noise(x: number, y: number, seed: number): number {
  const [ix, iy] = [floor(x), floor(y)]
  const [fx, fy] = [sm(x - ix), sm(y - iy)]
  const row = (dy: number): number => lerp(hx(ix, iy + dy, seed), hx(ix + 1, iy + dy, seed), fx)
  return lerp(row(0), row(1), fy)
}

/** When each cell of the page burns: the lower right first. */
function burnField(): Float32Array {
  if (field) return field
  field = new Float32Array(COLUMNS * ROWS)
  for (let y = 0; y < ROWS; y++) {
    for (let x = 0; x < COLUMNS; x++) {
      const grain = 0.6 * noise(x / 9, y / 9, 301) + 0.4 * noise(x / 4, y / 4, 302)
      const away = (0.58 * (COLUMNS - 1 - x)) / (COLUMNS - 1) + (0.42 * (ROWS - 1 - y)) / (ROWS - 1)
      field[y * COLUMNS + x] = 0.42 * grain + 0.58 * away
    }
  }
  return field
}

/** The page burns as `front` rises from −0.05 to 1.05. */
export function burn(g: Context, front: number, T: number): void {
  if (front <= -0.04) return
  const cells = burnField()
  const [from, to] = g._wide ? [-15, 94] : [0, COLUMNS - 1]
  const flicker = floor(14 * T)
  const tint = (column: number, row: number): string => {
    const v = cells[row * COLUMNS + clamp(column, 0, COLUMNS - 1)]
    if (v >= front + 0.04) return ''
    if (v >= front) return 'rgba(70, 34, 10, 0.55)'
    if (v >= front - 0.05) return hx(column + 20, row, flicker) > 0.5 ? '#ffb040' : '#ff6a1a'
    return '#060304'
  }
  for (let row = 0; row < ROWS; row++) {
    // Neighbours of one colour are one stroke.
    let begun = from
    let col = tint(from, row)
    for (let column = from + 1; column <= to + 1; column++) {
      const next = column > to ? undefined : tint(column, row)
      if (next === col) continue
      if (col) {
        g.fillStyle = col
        g.fillRect(4 * begun, 4 * row, 4 * (column - begun), 4)
      }
      begun = column
      col = next ?? ''
    }
  }
}
