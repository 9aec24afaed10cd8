// The train as it waits on open ground: two carriages and the locomotive, facing right on their own piece of track.
import type { TilePen } from '../../art/tile-pen.ts'
import type { DecorDef } from '../decor.ts'

const [BODY, BODY_LIT, BODY_DARK] = ['#7a1c22', '#b84a3a', '#4a1014']
const [IRON, WHEEL, HUB] = ['#1e1a22', '#1a1a22', '#8a8a96']
const [GOLD, PANE, GLARE, FRAME] = ['#d8b060', '#ffe8a0', '#fff8d8', '#2a0e0e']

function wheel(P: TilePen, x: number, y: number, r: number): void {
  P.oval(x, y, r, r, WHEEL)
  P.oval(x, y, 1, 1, HUB)
  P.dot(x, y, GOLD)
}

function carriage(P: TilePen, x0: number, w: number, withDoor: boolean): void {
  // The roof widens by three pixels on each side per step, from w - 12 at row 18 to the full w at
  // row 22, right above the body.
  for (const [i, colour] of ['#4a3a3e', '#2a2024', '#1a1214'].entries()) P(x0 + 6 - 3 * i, 18 + 2 * i, w - 12 + 6 * i, 2, colour)
  P(x0, 24, w, 30, BODY)
  P(x0, 24, w, 1, BODY_LIT)
  P(x0, 46, w, 8, BODY_DARK)
  P(x0, 44, w, 2, GOLD)
  P(x0, 26, w, 1, GOLD)
  for (const x of [x0, x0 + w - 1]) P(x, 24, 1, 30, '#3a0c10')
  // Both widths in use, 94 and 96, give bays of 16 pixels: 82 / 5 and 84 / 5, rounded down. A
  // window fills 10 of them, the door 12.
  const bay = Math.floor((w - 12) / 5)
  for (let i = 0; i < 5; i++) {
    const x = x0 + 6 + i * bay
    if (withDoor && i === 2) {
      P(x, 28, 12, 26, FRAME)
      P(x + 1, 29, 10, 25, '#5a1418')
      P(x + 6, 29, 1, 25, FRAME)
      P(x + 8, 42, 1, 3, GOLD)
      continue
    }
    P(x, 29, 10, 11, FRAME)
    P(x + 1, 30, 8, 9, PANE)
    P(x + 1, 30, 8, 2, GLARE)
    P(x + 5, 30, 1, 9, FRAME)
  }
  P(x0, 54, w, 2, '#1a1214')
  for (const x of [x0 + 10, x0 + 22, x0 + w - 30, x0 + w - 18]) wheel(P, x + 4, 57, 4)
}

function locomotive(P: TilePen): void {
  P(236, 6, 10, 18, '#2a2430')
  P(234, 3, 14, 3, GOLD)
  P(204, 14, 22, 12, IRON)
  P(206, 16, 18, 8, PANE)
  P(214, 16, 1, 8, IRON)
  // The boiler tapers to the nose.
  P(200, 24, 62, 30, IRON)
  // Starts at column 262, where the 62 pixels from 200 on end, and spans the same rows 24 to 54
  // there, so that no gap shows.
  P.tri([262, 24, 284, 36, 284, 48, 262, 54], IRON)
  P.line(262, 24, 283, 35, GOLD)
  P(200, 30, 62, 1, GOLD)
  P(200, 44, 62, 2, GOLD)
  P.tri([262, 50, 284, 60, 262, 60], '#6a6a76')
  P.oval(270, 34, 5, 5, GOLD)
  P.oval(270, 34, 4, 4, '#fff4c8')
  P.oval(270, 34, 2, 2, '#ffffff')
  for (const x of [211, 227, 245]) wheel(P, x, 56, 6)
}

export const EXPRESS: DecorDef = {
  w: 18,
  h: 3,
  up: 18,
  /** Begins at the top of the picture. */
  draw(P) {
    P(0, 60, 288, 2, '#6a5a3a')
    P(0, 60, 288, 1, GOLD)
    P(0, 63, 288, 1, '#8ae0ff')
    // Sleepers cover row 63 too, so the bright line there shows only in the gaps of three pixels
    // between them.
    for (let x = 2; x < 288; x += 7) P(x, 62, 4, 2, '#4a3a2a')
    carriage(P, 2, 94, false)
    carriage(P, 100, 96, true)
    locomotive(P)
    // Couplings: the carriages end right before 96 and 196, and what follows begins four pixels
    // further on.
    for (const x of [96, 196]) P(x, 30, 4, 20, '#2a2024')
  },
}
