// A town that stays up late: its rooms and streets. Each reaches into the margins of the wide layout, and is painted once.
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import { lettering, spotlight } from '../kit.ts'
import { tvPicture, tvSet } from './town-things.ts'

const { black, ell, fade, hx, ledge, line, path, poly, rect, rgba, wash, white } = Kit
const { sin } = Math

const kept =
  (name: string, paint: (g: Kit.Context) => void) =>
  (g: Kit.Context): void =>
    bgLayer(g, `saihy ${name}`, paint)

/** A small town's skyline, at midnight or in the light of whatever has risen. */
export function town(g: Kit.Context, warm: boolean): void {
  const [top, low, wall, ground] = warm
    ? ['#2a1820', '#5a3020', '#1a0e10', '#2a1a14']
    : ['#04061a', '#141c3a', '#080a1c', '#1a1a24']
  bgLayer(g, `saihy town ${warm}`, (own) => {
    fade(own, 0, 240, top, low)
    for (let i = -2; i < 11; i++) {
      const [x, roof] = [-6 + 38 * i, 200 - 40 - 50 * hx(i + 2, 1, 67)]
      poly(own, wall, [x, 204, x, roof, x + 17, roof - 14, x + 34, roof, x + 34, 204])
      if (hx(i + 2, 2, 67) < 0.6) rect(own, '#f4d880', x + 14, Math.round(roof) + 10, 6, 6)
    }
    rect(own, ground, 0, 200, 320, 40)
  })
}

/** The middles of the sets on the repair shop's wall. */
export const SCREENS = [52, 108, 164].flatMap((y) => Array.from({ length: 10 }, (_, i) => ({ x: -56 + 48 * i, y })))

export const tvWall = kept('televisions', (g) => {
  fade(g, 0, 190, '#080c20', '#1c2448')
  for (const [i, { x, y }] of SCREENS.entries()) tvSet(g, x, y, ['#4a3428', '#383c4c', '#54402c'][Math.floor(3 * hx(i, 1, 69))])
  for (const y of [69, 125, 181]) ledge(g, '#2c2430', '#5c5068', 0, y, 320, 4)
  Kit.perspFloor(g, 190, '#222c50', '#0c1024', '#6a88d0', 0.2)
})

/** The sets wake in no order as `k` runs from 0 to 1; the share `tuned` of them finds a channel. */
export function screensOn(g: Kit.Context, T: number, k: number, tuned: number): void {
  for (const [i, { x, y }] of SCREENS.entries()) if (hx(i, 2, 69) < k) tvPicture(g, x, y, T, hx(i, 3, 69) < tuned)
}

const storeFront = kept('store', (g) => {
  wash(g, '#f0a060', '#c86a50', 0.6, '#4a2a30')
  rect(g, '#e4d4c0', 6, 62, 178, 138)
  rect(g, '#b49888', 176, 62, 8, 138)
  for (let row = 0; row < 5; row++) {
    for (let i = 0; i < 9; i++) rect(g, hx(i, row, 71) < 0.3 ? '#ffe8a0' : '#7c6c84', 13 + 18 * i, 90 + 15 * row, 13, 9)
  }
  rect(g, '#4c3848', 12, 172, 158, 28)
  for (let i = 0; i < 5; i++) fade(g, 176, 198, '#ffe8b0', '#d89860', 15 + 31 * i, 28)
  ledge(g, '#c8242e', '#f06058', 2, 60, 186, 24)
  fade(g, 200, 240, '#3c2630', '#1e141c')
  rect(g, '#8c5c50', 0, 200, 320, 2)
  for (let i = -2; i < 10; i++) line(g, '#6c4848', 1, 40 * i, 204, 40 * i - 22, 232)
})

export function store(g: Kit.Context): void {
  storeFront(g)
  lettering(g, 'СКУПОГЛАР', 95, 78, 'bold 16px serif', '#ffffff')
}

export const riverbank = kept('river', (g) => {
  fade(g, 0, 132, '#f0b070', '#f8dca0')
  fade(g, 130, 160, '#6c9a4c', '#487c40')
  fade(g, 150, 190, '#78b0d8', '#3c6cac')
  for (let i = 0; i < 40; i++)
    rect(g, white(0.35), Math.round(-56 + 430 * hx(i, 2, 73)), Math.round(153 + 34 * hx(i, 3, 73)), 9, 1)
  fade(g, 190, 240, '#e4c890', '#b48c5c')
  rect(g, '#fff4dc', 0, 189, 320, 2)
})

export const inn = kept('inn', (g) => {
  const [beam, tile] = ['#2c1a18', '#1c1824']
  fade(g, 0, 200, '#1a1428', '#3a2a30')
  rect(g, '#5c3c2c', 6, 84, 228, 116)
  poly(g, tile, [-16, 92, 40, 68, 120, 16, 200, 68, 256, 92])
  for (let i = -9; i <= 9; i++) line(g, '#383044', 1, 120 + i, 22, 120 + 13 * i, 90)
  path(g, '#6c5868', 2, [-16, 92, 40, 68, 120, 16, 200, 68, 256, 92, -16, 92])
  rect(g, black(0.35), 6, 93, 228, 7)
  for (let i = 0; i < 5; i++) {
    const x = 14 + 43 * i
    rect(g, '#f2e4c0', x, 126, 38, 62)
    for (let bar = 1; bar < 3; bar++) rect(g, '#a88860', x + 13 * bar - 1, 126, 1, 62)
    for (let bar = 1; bar < 5; bar++) rect(g, '#a88860', x, 126 + 12 * bar, 38, 1)
    rect(g, beam, x - 5, 94, 4, 100)
  }
  rect(g, beam, 6, 121, 228, 4)
  ledge(g, '#48302a', '#a87850', 0, 190, 242, 10)
  fade(g, 200, 240, '#58545c', '#302c38')
  for (let i = 0; i < 5; i++) ell(g, rgba('#f2e4c0', 0.13), 33 + 43 * i, 210, 19, 6)
})

const CLOTH = ['#c8243a', '#3a6ac8', '#e8d070', '#f2ece0']

export const atelier = kept('atelier', (g) => {
  fade(g, 0, 200, '#1a1018', '#3a2418')
  for (let shelf = -1; shelf < 5; shelf++) {
    const x = 3 + 80 * shelf
    rect(g, '#5c3820', x, 40, 74, 160)
    for (let i = 0; i < 4; i++) {
      const y = 44 + 39 * i
      rect(g, '#180e0c', x + 3, y, 68, 34)
      rect(g, CLOTH[(i + shelf + 4) % 4], x + 6, y + 14, 62, 20)
      fade(g, y + 14, y + 34, white(0.15), black(0.5), x + 6, 62)
      Kit.loop(g, black(0.4), 1, x + 63, y + 24, 3, 7)
    }
  }
  Kit.plankFloor(g, 200, '#6c4428', '#38200f', '#28160c')
})

export const concertHall = kept('hall', (g) => {
  fade(g, 0, 200, '#0a0418', '#2a0a2a')
  for (const x of [90, 230]) poly(g, 'rgba(255, 154, 216, 0.14)', [x - 5, 0, x + 5, 0, x + 52, 200, x - 52, 200])
  rect(g, '#1a0a1e', 0, 200, 320, 40)
  rect(g, '#ff6ab0', 0, 200, 320, 2)
})

/** Two more beams, which search the hall. */
export function searchlights(g: Kit.Context, T: number, a: number): void {
  for (const side of [-1, 1])
    spotlight(g, 160 + 110 * side, 160 + 70 * side * sin(2 * T), 30, side < 0 ? '#ff9ad8' : '#ffe080', a)
}

/** The ninth floor's landing, with an open doorway whose middle is (220, 145). */
export const landing = kept('landing', (g) => {
  fade(g, 0, 130, '#a89c80', '#d8ccac')
  fade(g, 130, 200, '#4c8478', '#345c58')
  rect(g, '#28443c', 0, 128, 320, 3)
  Kit.frameBox(g, 10, 50, 56, 60, '#f0e8d8', '#f8b878')
  rect(g, '#f0e8d8', 37, 50, 2, 60)
  Kit.pipe(g, 290, 0, 290, 200, 5, '#78887c')
  rect(g, '#40281c', 187, 85, 66, 115)
  fade(g, 90, 200, '#ffe8a8', '#e09850', 192, 56)
  Kit.perspFloor(g, 200, '#8c7868', '#504038', '#30241c', 0.4)
})
