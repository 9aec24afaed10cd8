// A town that stays up late: its rooms and streets. Each reaches into the margins of the wide layout, and is painted once.
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import { lettering, spotlight } from '../kit.ts'
import { tvPicture, tvSet } from './town-things.ts'

const { black, disc, ell, fade, halo, hx, ledge, line, path, poly, rect, rgba, wash, white } = Kit
const { sin } = Math

const kept =
  (name: string, paint: (g: Kit.Context) => void) =>
  (g: Kit.Context): void =>
    bgLayer(g, `saihy ${name}`, paint)

function houses(g: Kit.Context, col: string): void {
  for (let i = -2; i < 11; i++) {
    const [x, top] = [-6 + 38 * i, 160 - 50 * hx(i + 2, 1, 67)]
    poly(g, col, [x, 204, x, top, x - 2, top, x + 17, top - 14, x + 36, top, x + 34, top, x + 34, 204])
    if (hx(i + 2, 2, 67) < 0.6) rect(g, '#f4d880', x + 6 + 14 * (i & 1), Math.round(top) + 10, 6, 6)
  }
}

/** Windows in rows, few of them awake, and where the panes of a house end. */
function windows(g: Kit.Context, i: number, x: number, top: number, lit: string, dark: string): void {
  for (let row = 0; top + 14 * row < 172; row++)
    for (const column of [0, 1, 2]) {
      const awake = hx(i + 40, row + 7 * column, 68) < 0.3
      rect(g, awake ? lit : dark, x + 5 + 10 * column, Math.round(top) + 6 + 14 * row, 5, 7)
      if (awake) rect(g, rgba(lit, 0.25), x + 4 + 10 * column, Math.round(top) + 13 + 14 * row, 7, 1)
    }
}

/** Its street in front of two rows of houses, at midnight or in the light of whatever has risen. */
export function town(g: Kit.Context, warm: boolean): void {
  const [sky, glow, far, near, lit, dark, road, edge] = warm
    ? ['#2a1820', '#7a4030', '#4a2824', '#221214', '#ffc870', '#3a2020', '#4a2c28', '#1c1012']
    : ['#04061a', '#26346a', '#182048', '#0a0c24', '#ffe090', '#161c3c', '#2a3052', '#0c0e20']
  bgLayer(g, `saihy town ${warm}`, (own) => {
    fade(own, 0, 184, sky, glow)
    for (let i = 0; i < 60; i++)
      rect(own, rgba('#ffffff', 0.3 + 0.5 * hx(i, 1, 69)), -56 + 440 * hx(i, 2, 69), 100 * hx(i, 3, 69), 1, 1)
    halo(own, 252, 58, 60, warm ? '#ffb070' : '#c8d8ff', 0.5)
    disc(own, warm ? '#ffe0b0' : '#f0f4ff', 252, 58, 13)
    for (let i = -2; i < 14; i++) {
      const [x, top] = [-20 + 30 * i, 104 - 40 * hx(i + 20, 3, 67)]
      poly(own, far, [x, 184, x, top, x + 15, top - 12, x + 30, top, x + 30, 184])
    }
    houses(own, near)
    for (let i = -2; i < 11; i++) windows(own, i, -6 + 38 * i, 160 - 50 * hx(i + 2, 1, 67), lit, dark)
    fade(own, 184, 240, road, edge)
    rect(own, rgba(lit, 0.25), -56, 184, 440, 1)
    for (let i = -10; i <= 10; i++) line(own, 'rgba(0, 0, 0, 0.25)', 1, 160 + 24 * i, 185, 160 + 50 * i, 240)
    for (const x of [-30, 92, 228, 350]) {
      rect(own, '#08080e', x - 1, 96, 3, 92)
      halo(own, x, 94, 44, lit, 0.55)
      disc(own, '#fff4d0', x, 94, 4)
      ell(own, rgba(lit, 0.2), x, 192, 34, 5)
    }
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
  halo(g, 262, 110, 70, '#ffd890', 0.5)
  disc(g, '#ffe4b0', 262, 110, 17)
  for (const [x, y] of [
    [250, 40],
    [310, 74],
    [-24, 30],
  ])
    Kit.cloud(g, x, y, 1.2, '#e88c68', '#ffc898')
  houses(g, '#6a3a3c')
  rect(g, '#e4d4c0', 6, 62, 178, 138)
  rect(g, '#b49888', 176, 62, 8, 138)
  for (let row = 0; row < 5; row++) {
    for (let i = 0; i < 9; i++) rect(g, hx(i, row, 71) < 0.3 ? '#ffe8a0' : '#7c6c84', 13 + 18 * i, 90 + 15 * row, 13, 9)
  }
  rect(g, '#4c3848', 12, 172, 158, 28)
  for (let i = 0; i < 5; i++) fade(g, 176, 198, '#ffe8b0', '#d89860', 15 + 31 * i, 28)
  for (let i = 0; i < 17; i++) rect(g, i % 2 ? '#fff4e4' : '#c8242e', 6 + 10 * i, 165, 10, 8)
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
  halo(g, 270, 116, 60, '#fff0c0', 0.5)
  disc(g, '#fff8dc', 270, 116, 13)
  for (const [x, y] of [
    [40, 36],
    [250, 56],
    [350, 30],
  ])
    Kit.cloud(g, x, y, 1.2, '#f8c898', '#fff0d0')
  for (let i = 0; i < 26; i++) ell(g, i % 2 ? '#8c9c60' : '#7c9058', -56 + 17 * i, 132, 13, 5 + 9 * hx(i, 1, 73))
  fade(g, 130, 160, '#6c9a4c', '#487c40')
  fade(g, 150, 190, '#78b0d8', '#3c6cac')
  for (let i = 0; i < 40; i++)
    rect(g, white(0.35), Math.round(-56 + 430 * hx(i, 2, 73)), Math.round(153 + 34 * hx(i, 3, 73)), 9, 1)
  fade(g, 190, 240, '#e4c890', '#b48c5c')
  rect(g, '#fff4dc', 0, 189, 320, 2)
  for (let i = 0; i < 30; i++) ell(g, '#9c7c58', -56 + 430 * hx(i, 4, 73), 198 + 40 * hx(i, 5, 73), 2, 1)
  for (let i = 0; i < 22; i++) {
    const x = (i % 2 ? 280 : -10) + 50 * hx(i, 6, 73)
    line(g, '#3c6034', 1, x, 202, x + 4 * sin(i), 176 - 8 * sin(3 * i))
    ell(g, '#6c4428', x + 4 * sin(i), 176 - 8 * sin(3 * i), 1.2, 4)
  }
})

export const inn = kept('inn', (g) => {
  const [beam, tile] = ['#2c1a18', '#1c1824']
  fade(g, 0, 200, '#1a1428', '#3a2a30')
  Kit.stars(g, 0, 40, 75, 0.7, 110)
  halo(g, 282, 40, 40, '#f8d8c0', 0.3)
  disc(g, '#f8ecd0', 282, 40, 11)
  houses(g, '#1e1622')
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
  path(g, beam, 5, [310, 204, 304, 150, 284, 112])
  for (let i = 0; i < 34; i++)
    disc(g, ['#8c3c58', '#c05c78', '#e08ca0'][i % 3], 262 + 76 * hx(i, 1, 77), 88 + 46 * hx(i, 2, 77), 8 - 2 * (i % 3))
})

const CLOTH = ['#c8243a', '#3a6ac8', '#e8d070', '#f2ece0']

export const atelier = kept('atelier', (g) => {
  fade(g, 0, 200, '#1a1018', '#3a2418')
  for (const [shelf, x] of [-54, 4, 52, 226, 274, 332].entries()) {
    rect(g, '#5c3820', x, 40, 44, 160)
    for (let i = 0; i < 4; i++) {
      const y = 44 + 39 * i
      rect(g, '#180e0c', x + 3, y, 38, 34)
      rect(g, CLOTH[(i + shelf + 3) % 4], x + 6, y + 14, 32, 20)
      fade(g, y + 14, y + 34, white(0.15), black(0.5), x + 6, 32)
      Kit.hoop(g, black(0.4), 1, x + 33, y + 24, 3, 7)
    }
  }
  Kit.plankFloor(g, 200, '#6c4428', '#38200f', '#28160c')
  halo(g, 160, 110, 130, '#ffb060', 0.2)
})

export const concertHall = kept('hall', (g) => {
  fade(g, 0, 200, '#0a0418', '#2a0a2a')
  for (let i = 0; i < 46; i++) {
    const a = (Math.PI * i) / 45
    halo(g, 160 - 122 * Math.cos(a), 198 - 176 * sin(a), 5, i % 2 ? '#ffe080' : '#ff6ab0', 0.9)
  }
  for (const side of [-1, 1]) {
    for (let i = 7; i >= 0; i--) {
      const x = 160 + side * (112 + 14 * i)
      poly(g, i % 2 ? '#58103c' : '#7c1c50', [x, 0, x + side * 15, 0, x + side * 42, 200, x + side * 26, 200, x + side * 30, 130])
    }
  }
  for (const x of [90, 230]) poly(g, 'rgba(255, 154, 216, 0.14)', [x - 5, 0, x + 5, 0, x + 52, 200, x - 52, 200])
  rect(g, '#1a0a1e', 0, 200, 320, 40)
  for (const x of [90, 230]) ell(g, 'rgba(255, 154, 216, 0.14)', x, 210, 54, 7)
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
