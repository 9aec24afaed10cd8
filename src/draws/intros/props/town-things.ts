// The things of a town that stays up late.
import * as Kit from '../../../cine/pictures/kit.ts'
import { lettering, prop, thing } from '../kit.ts'

const { disc, ell, hx, line, path, poly, rect, ring, turned } = Kit
const { sin, cos, floor, PI } = Math

function scaled(g: Kit.Context, x: number, y: number, rot: number, s: number, paint: () => void): void {
  turned(g, x, y, rot, () => {
    g.scale(s, s)
    paint()
  })
}

/** A knitted rabbit with its middle at the point. */
export const bunny = thing((g) => {
  const wool = '#f4f0ec'
  ell(g, '#dcd4d0', 0, 4, 5.6, 5)
  for (const side of [-1, 1]) {
    ell(g, wool, 3 * side, -10, 1.9, 5.4, 0.25 * side)
    ell(g, '#ffb0c0', 3 * side, -10, 0.8, 3.8, 0.25 * side)
    ell(g, wool, 3.6 * side, 8, 2.6, 1.6)
  }
  ell(g, wool, 0, -2, 5.4, 4.6)
  for (const side of [-1, 1]) disc(g, '#2a2028', 2.2 * side, -2.4, 0.8)
  disc(g, '#ffb0c0', 0, -0.8, 0.6)
})

/** A television set, 44 × 34, with its middle at the point. */
export function tvSet(g: Kit.Context, x: number, y: number, wood: string): void {
  Kit.ledge(g, wood, Kit.white(0.2), x - 22, y - 17, 44, 34)
  rect(g, '#06080e', x - 19, y - 14, 32, 26)
  rect(g, '#141c2c', x - 18, y - 13, 30, 24)
  poly(g, Kit.white(0.07), [x - 18, y - 13, x - 4, y - 13, x - 18, y + 1])
  for (const knob of [-9, -2]) disc(g, '#b8b0a0', x + 17.5, y + knob, 1.8)
  for (const slit of [5, 8, 11]) rect(g, '#06080e', x + 15, y + slit, 5, 1)
}

const BARS = ['#f0f0e0', '#f0d840', '#50d0e0', '#50c860', '#d860c8', '#e04848']

/** What that set shows: a test card, or snow. */
export function tvPicture(g: Kit.Context, x: number, y: number, T: number, tuned: boolean): void {
  if (tuned) for (const [i, col] of BARS.entries()) rect(g, col, x - 18 + 5 * i, y - 13, 5, 24)
  else {
    rect(g, '#7088c0', x - 18, y - 13, 30, 24)
    for (let i = 0; i < 6; i++)
      rect(g, i % 2 ? '#dce8ff' : '#34406c', x - 18 + floor(16 * hx(i + x, floor(12 * T), y)), y - 12 + 4 * i, 14, 2)
  }
}

/** It stands on the point. */
export function bicycle(g: Kit.Context, x: number, y: number, rot: number, s: number, spin = 0): void {
  scaled(g, x, y - 11 * s, rot, s, () => {
    for (const hub of [-16, 16]) {
      ring(g, '#1c161c', 2.4, hub, 0, 10)
      for (let a = spin; a < spin + 3; a += PI / 3)
        line(g, '#d8d8e0', 0.6, hub - 9 * cos(a), -9 * sin(a), hub + 9 * cos(a), 9 * sin(a))
    }
    path(g, '#e82c34', 2, [-7, -15, -16, 0, -2, 0, -7, -15, 11, -15, -2, 0])
    path(g, '#e82c34', 2, [16, 0, 10, -19])
    path(g, '#d8d8e0', 1.6, [10, -19, 9, -23, 4, -23])
    ell(g, '#1c161c', -8, -18, 4.4, 1.6)
  })
}

const paintedBin = prop((g) => {
  poly(g, '#5c7470', [-15, -34, 15, -34, 12, 0, -12, 0])
  for (let i = -2; i <= 2; i++) line(g, '#3c5050', 1.4, 5.4 * i, -30, 4.4 * i, -3)
  rect(g, '#8ca8a0', -16.5, -36, 33, 4)
})

/** A street bin that stands on the point, 30 × 36 at scale 1. */
export function bin(g: Kit.Context, x: number, y: number, rot: number, s: number): void {
  paintedBin(g, x, y, { s, rot })
}

const paintedDoor = prop((g, { kicked }: { kicked: boolean }) => {
  rect(g, '#8a4c2c', -28, -55, 56, 110)
  for (const top of [-47, 5]) Kit.ledge(g, '#a4603a', '#5c3018', -20, top, 40, 42)
  disc(g, '#ffd850', -23, 0, 3)
  disc(g, '#f4ecd8', 0, -32, 8)
  lettering(g, '9', 0, -28, 'bold 12px serif', '#3a2010')
  if (!kicked) return
  ell(g, '#2c180c', -2, 12, 6, 10, 0.2)
  ell(g, '#2c180c', -5, 29, 5, 5)
})

/** A flat's door, 56 × 110 at scale 1, with its middle at the point; `kicked` leaves a boot's print on it. */
export function flatDoor(g: Kit.Context, x: number, y: number, rot: number, s: number, kicked = false): void {
  paintedDoor(g, x, y, { s, rot, kicked })
}

/** A stack of dinner tins that stands on the point. */
export const lunchBox = thing((g) => {
  for (let i = 1; i <= 3; i++) Kit.ledge(g, '#c8402e', '#ffe0b0', -8, -6 * i, 16, 6)
  path(g, '#d8d8e0', 1.2, [-9, 0, -9, -19, -4, -24, 4, -24, 9, -19, 9, 0])
  disc(g, '#ffd850', 0, -8.6, 2)
})

/** Its lowest tin, open and full; it stands on the point, with the lid beside it. */
export const openTin = thing((g) => {
  line(g, '#ffe0b0', 2.4, 9, -7, 17, -15)
  ell(g, '#fff4d0', 0, -8, 9, 3.4)
  ell(g, '#ff9a40', 0, -8.4, 7, 2.4)
  Kit.ledge(g, '#c8402e', '#ffe0b0', -9, -8, 18, 8)
})

const paintedFoldingChair = prop((g) => {
  path(g, '#b4b4c4', 2, [10, 0, -11, -44])
  path(g, '#8a8a9a', 2, [-10, 0, 10, -20])
  poly(g, '#f0a8c0', [-14, -45, -6, -47, 0, -32, -8, -30])
  rect(g, '#f0a8c0', -6, -23, 21, 4)
  for (let i = 0; i < 5; i++) disc(g, '#fff4f4', -4 + 4.2 * i, -18.6, 2.2)
})

/** A folding chair with a frilled cover; it stands on the point. */
export function foldingChair(g: Kit.Context, x: number, y: number, rot: number, s: number): void {
  paintedFoldingChair(g, x, y, { s, rot })
}

const paintedLeaflet = prop((g, { paper, ink }: { paper: string; ink: string }) => {
  rect(g, paper, -9, -12, 18, 24)
  rect(g, ink, -6, -9, 12, 4)
  for (let i = 0; i < 4; i++) rect(g, '#7a6c68', -6, -2 + 3 * i, 12 - 3 * (i % 2), 1)
})

/** A sheet of paper with lines of writing under a heading in `ink`. */
export function leaflet(g: Kit.Context, x: number, y: number, rot: number, paper: string, ink: string): void {
  paintedLeaflet(g, x, y, { rot, paper, ink })
}

/** The heads of an audience along the row `y`, and the lights that they wave. */
export function wavingCrowd(g: Kit.Context, T: number, y: number): void {
  for (let i = 0; i < 20; i++) {
    const [x, top] = [-52 + 23 * i, y + 6 * hx(i, 1, 65) + 2 * sin(9 * T + i)]
    const lean = 7 * sin(5 * T)
    line(g, '#12061a', 3, x + 9, top + 12, x + 10 + lean, top - 10)
    line(g, ['#ff8ad0', '#ffe080', '#a8e8ff'][i % 3], 2.4, x + 10 + lean, top - 10, x + 10 + 1.6 * lean, top - 22)
    disc(g, '#12061a', x, top, 7)
    ell(g, '#12061a', x, top + 20, 13, 15)
  }
}
