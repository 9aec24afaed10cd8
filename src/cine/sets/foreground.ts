// What stands between us and the people of a shot, dark and close, so that one hall is not the same in every film.
//   foreground(S.g, 'luggage', '#e06070')      after everybody is drawn; the colour is that of the light on its edges
import type { Context } from '../../art/canvas.ts'
import { hx, LH, rgba } from '../../art/numbers.ts'
import { ell, line, path, poly, rect } from '../../art/shapes.ts'
import { bgLayer } from '../kit/pictures.ts'
import { edges } from './edges.ts'

type Painter = (g: Context, rim: string, left: number, right: number) => void

const [DEEP, BODY, FACE] = ['#070a16', '#0e1326', '#182038']

function suitcase(g: Context, x: number, y: number, w: number, h: number, rim: string): void {
  rect(g, DEEP, x - 1, y - h - 1, w + 2, h + 2)
  rect(g, FACE, x, y - h, w, h)
  rect(g, BODY, x, y - h + 3, w, h - 3)
  rect(g, rim, x, y - h - 1, w, 1)
  path(g, rim, 2, [x + 0.36 * w, y - h, x + 0.36 * w, y - h - 6, x + 0.64 * w, y - h - 6, x + 0.64 * w, y - h])
  for (const k of [0.16, 0.76]) {
    rect(g, DEEP, x + k * w, y - h, 5, h)
    rect(g, rgba(rim, 0.7), x + k * w, y - h + 5, 5, 3)
  }
}

/** Whoever ran has left it behind: cases, one with a hat on it, one open, sheets of paper. */
const luggage: Painter = (g, rim, left, right) => {
  suitcase(g, left - 12, 222, 62, 38, rim)
  suitcase(g, left + 6, 184, 40, 24, rim)
  ell(g, DEEP, left + 26, 158, 17, 4)
  ell(g, FACE, left + 26, 157, 16, 3)
  poly(g, FACE, [left + 16, 156, left + 18, 146, left + 34, 146, left + 36, 156])
  rect(g, rim, left + 18, 145, 16, 1)
  rect(g, rgba(rim, 0.6), left + 16, 153, 20, 2)
  // The open one, and what has flown out of it.
  poly(g, DEEP, [right - 76, 224, right - 66, 194, right + 8, 194, right + 8, 224])
  poly(g, BODY, [right - 70, 194, right - 58, 160, right + 8, 160, right + 8, 194])
  line(g, rim, 1, right - 58, 160, right + 8, 160)
  line(g, rim, 1, right - 66, 194, right + 8, 194)
  poly(g, '#5a2c3c', [
    right - 64,
    198,
    right - 50,
    188,
    right - 26,
    192,
    right - 14,
    186,
    right + 8,
    190,
    right + 8,
    202,
    right - 62,
    204,
  ])
  for (let i = 0; i < 6; i++) {
    const [x, y, turn] = [right - 136 + 14 * i + 8 * hx(i, 1, 93), 204 - 9 * hx(i, 2, 93), 5 * hx(i, 3, 93)]
    poly(g, i % 2 ? '#a8b4cc' : '#c8d0e0', [x, y, x + 11, y - turn, x + 14, y + 4 - turn, x + 3, y + 5])
  }
}

/** Half the ceiling hangs down, with its cables. */
const cables: Painter = (g, rim, left, right) => {
  poly(g, DEEP, [right - 96, 0, right + 8, 0, right + 8, 78, right - 20, 66, right - 62, 40])
  poly(g, BODY, [right - 90, 0, right + 8, 0, right + 8, 72, right - 18, 61, right - 58, 37])
  path(g, rim, 1, [right - 96, 30, right - 62, 40, right - 20, 66, right + 8, 78])
  for (let i = 0; i < 7; i++) {
    const x = right - 84 + 13 * i
    const y = 34 + 6 * i
    const end = 64 + 64 * hx(i, 4, 94)
    const sway = 16 * hx(i, 5, 94) - 8
    path(g, DEEP, 4, [x, y - 8, x + 0.3 * sway, (y + end) / 2, x + sway, end])
    path(g, i % 3 ? FACE : rgba(rim, 0.8), 1, [x - 1, y - 8, x + 0.3 * sway - 1, (y + end) / 2, x + sway - 1, end])
    ell(g, i % 3 ? rim : '#fff0b0', x + sway, end, 1.4, 1.4)
  }
  // A lamp that has come down with it.
  poly(g, DEEP, [left - 8, LH, left - 8, 180, left + 44, 192, left + 88, 214, left + 100, LH])
  poly(g, BODY, [left - 8, LH, left - 8, 184, left + 42, 196, left + 84, 217, left + 94, LH])
  path(g, rim, 1, [left - 8, 180, left + 44, 192, left + 88, 214])
  poly(g, '#c8dcff', [left + 4, 190, left + 36, 198, left + 34, 203, left + 2, 194])
}

/** Benches thrown over each other: somebody meant to hold this place. */
const barricade: Painter = (g, rim, left, right) => {
  for (const [x, y, turn] of [
    [left + 4, 214, -0.34],
    [left + 34, 228, 0.16],
    [right - 4, 212, 0.4],
    [right - 38, 229, -0.14],
  ] as const) {
    g.save()
    g.translate(x, y)
    g.rotate(turn)
    rect(g, DEEP, -52, -13, 104, 15)
    rect(g, FACE, -51, -12, 102, 8)
    rect(g, rim, -51, -13, 102, 1)
    for (const leg of [-42, 36]) {
      rect(g, DEEP, leg, -30, 7, 18)
      rect(g, BODY, leg + 1, -29, 5, 17)
      rect(g, rgba(rim, 0.7), leg, -31, 7, 1)
    }
    g.restore()
  }
}

/** Green that the station grows in tubs. */
const palms: Painter = (g, rim, left, right) => {
  for (const [x, side] of [
    [left + 6, 1],
    [right - 6, -1],
  ] as const) {
    poly(g, DEEP, [x - 26, 194, x + 26, 194, x + 20, LH, x - 20, LH])
    rect(g, FACE, x - 26, 192, 52, 5)
    rect(g, rim, x - 26, 191, 52, 1)
    for (let i = 0; i < 9; i++) {
      const angle = -0.2 + 0.42 * (i - 4)
      const reach = 62 + 26 * hx(i, side + 2, 95)
      const [tipX, tipY] = [x + Math.sin(angle) * reach, 192 - Math.cos(angle) * reach + 14 * Math.abs(angle)]
      const [midX, midY] = [x + 0.42 * (tipX - x), 192 - 0.72 * (192 - tipY)]
      poly(g, i % 2 ? '#0a1a1c' : '#12282a', [x - 2, 192, midX - 6, midY, tipX, tipY, midX + 6, midY + 5, x + 2, 192])
      path(g, rgba(rim, i % 2 ? 0.35 : 0.8), 1, [x, 190, midX - 5, midY, tipX, tipY])
    }
  }
}

const FRONTS = { luggage, cables, barricade, palms }

export function foreground(g: Context, name: keyof typeof FRONTS, rim = '#6a8cc8'): void {
  bgLayer(g, `front|${name}|${rim}`, (own) => FRONTS[name](own, rim, ...edges(own, 53)))
}
