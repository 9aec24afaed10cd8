// The bookshop in the alley, and what has no room in it.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Overlay } from '../../decor.ts'
import type { ShipPalette } from '../lands/palette.ts'
import { vase } from './streets.ts'

const SPINES = ['#2a4a8a', '#f0e6d0', '#3a5a9a', '#e8dcc0']

/** A written sign: a bar, a stem, a bar. */
function sign(P: TilePen, x: number, y: number, colour: string): void {
  P(x, y, 5, 1, colour)
  P(x + 2, y + 1, 1, 4, colour)
  P(x, y + 5, 5, 1, colour)
}

function bookshop(P: TilePen): void {
  // The roof.
  for (let x = 8; x < 152; x++) {
    // The ridge is at x 80 with top 0, and the roof falls evenly to 6 at x 8. The column's height
    // is 14 - top, so the lower edge stays level.
    const top = Math.round((6 * Math.abs(x - 80)) / 72)
    P(x, top, 1, 14 - top, x % 6 === 2 ? '#3a4258' : '#1e2230')
    P(x, top, 1, 1, '#5a6480')
  }
  for (const x of [4, 148]) P(x, 8, 8, 4, '#3a4258')
  P(4, 12, 152, 3, '#14161f')
  P(2, 15, 156, 4, '#2a1a14')
  P(2, 15, 156, 1, '#5a3a24')
  // The upper storey with its signboard.
  P(6, 19, 148, 28, '#e4e0d6')
  P(6, 19, 4, 28, '#f8f4ea')
  P(148, 19, 6, 28, '#b0aa9c')
  P(26, 20, 108, 26, '#a82818')
  P(28, 22, 104, 22, '#7a1c12')
  for (const [x, pane] of [
    [40, '#e8a050'],
    [70, '#f0d890'],
    [100, '#e8a050'],
  ] as const) {
    P(x, 22, 20, 22, pane)
    P(x, 22, 20, 2, '#fff4d0')
    P(x, 41, 20, 3, '#8a4a20')
    for (const [i, y] of [26, 30, 33, 37].entries()) P(x + 4 + (i % 2), y, 12 - 2 * (i % 2), 1, '#6a2a18')
  }
  // Shelves behind the open front.
  P(6, 54, 148, 22, '#2a1a10')
  for (const y of [56, 66]) {
    for (let x = 40; x <= 121; x += 4) {
      // x moves in steps of 4, so the test depends on the shelf alone. For y 56 the remainder is 0
      // and the whole row takes the first tone; for y 66 it is 2, and the tones change from book
      // to book, starting with (40 >> 2) % 4 = 2.
      P(x, y, 3, 8, SPINES[(x + y) % 4 ? (x >> 2) % 4 : 0])
      P(x, y + 8, 3, 1, '#14100c')
    }
  }
  for (const x of [6, 142]) {
    P(x, 54, 12, 22, '#e4e0d6')
    P(x, 54, 2, 22, '#f8f4ea')
    P(x + 10, 54, 2, 22, '#b0aa9c')
  }
  P(24, 54, 11, 22, '#f0ece0')
  for (const y of [56, 63, 70]) sign(P, 27, y, '#3a2a2a')
  P(125, 54, 13, 22, '#2a8a88')
  for (const y of [56, 63, 70]) sign(P, 129, y, '#d8fff4')
  for (const x of [38, 122]) P(x, 54, 2, 22, '#d8b050')
  P(40, 75, 82, 1, '#ffd890')
  // The awning, and a paper column beside the door.
  P(4, 47, 152, 7, '#d84828')
  P(4, 47, 152, 1, '#ff8a60')
  P(4, 53, 152, 1, '#8a2414')
  for (let x = 18; x < 146; x += 26) {
    P(x, 49, 16, 3, '#2a8a88')
    P(x, 49, 16, 1, '#5ac8c0')
  }
  P(14, 44, 8, 32, '#e8702a')
  P(14, 44, 1, 32, '#ffb070')
  P(21, 44, 1, 32, '#9a3e14')
  for (const y of [50, 58, 66]) sign(P, 15, y, '#fff0d0')
}

export const BOOKS: Readonly<Record<string, DecorDef>> = {
  bookshop: { w: 10, h: 2, up: 44, draw: bookshop, lights: () => [[80, 66, 76, '#ffb868', 0.32, true]] },
  redcloth: {
    w: 10,
    h: 1,
    up: 6,
    draw(P) {
      P(0, 2, 160, 16, '#b83828')
      P(0, 2, 160, 2, '#f07858')
      P(0, 16, 160, 2, '#7a1c12')
      for (let x = 4; x < 160; x += 10) P(x, 18, 4, 2, '#5a140c')
      for (let x = 8; x < 150; x += 24) P(x, 8, 12, 1, '#d85a40')
    },
  },
  /** Two books and as many more as the placement says. */
  bookpile: {
    w: 1,
    h: 1,
    up: 6,
    draw(P, v) {
      // Null, a word that is no number and anything below zero all give 0, and fractions are cut
      // off, so the pile has at least two books.
      const more = Math.max(0, Math.trunc(Number(v)) || 0)
      P.shadow(8, 21, 7, 1.5)
      for (let i = 0; i < 2 + more; i++) {
        // Each book lies 5 higher than the last and one pixel to the side by turns: with `more` at
        // 1 the places are (3, 16), (2, 11) and (3, 6). The top row is used up with the fourth
        // book at y 1; a fifth would start at -4.
        const [x, y] = [2 + ((i + more) % 2), 16 - 5 * i]
        P(x, y, 12, 5, '#2a4a8a')
        P(x, y, 12, 1, '#5a7ac0')
        P(x + 2, y + 1, 9, 3, '#f0e6d0')
        P(x, y + 4, 12, 1, '#1a2c5a')
      }
    },
  },
  bookvase: {
    w: 1,
    h: 1,
    up: 14,
    draw(P) {
      // The vase comes first, so the two rolls are painted over whatever it has in their rows.
      vase(P)
      for (const [x, tone] of [
        [5, '#e8dcc0'],
        [9, '#d8c8a0'],
      ] as const) {
        P(x, 1, 2, 8, tone)
        P(x, 0, 2, 1, '#a82818')
      }
    },
  },
}

export const BOOKCARPET: Overlay<ShipPalette> = {
  w: 8,
  h: 1,
  // The palette is not used, so this carpet keeps its green and gold in whichever land it lies.
  draw(P) {
    P(0, 2, 128, 14, '#1e4a34')
    P(2, 4, 124, 10, '#2e6a4a')
    for (const y of [2, 15]) P(0, y, 128, 1, '#d8b050')
    for (let x = 8; x < 124; x += 12) P(x, 8, 6, 2, '#4a9a70')
  },
}
