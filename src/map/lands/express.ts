// The train as it waits on open ground: two carriages and the locomotive, facing right on their own piece of track.
import type { TilePen } from '../../art/tile-pen.ts'
import { LIVERY, paintStar } from '../../art/train/livery.ts'
import type { DecorDef } from '../decor.ts'

const [BODY, BODY_LIT, BODY_DARK] = ['#7a1c22', '#b84a3a', '#4a1014']
const [IRON, IRON_LIT, WHEEL, HUB] = ['#1e1a22', '#4a3a3e', '#1a1a22', '#8a8a96']
const { gold, pane } = LIVERY

function wheel(P: TilePen, x: number, y: number, r: number): void {
  P.oval(x, y, r, r, WHEEL)
  P.ring(x, y, r - 1, r - 1, '#3a3a46')
  P.oval(x, y, 1, 1, HUB)
  P.dot(x, y, gold)
}

function carriage(P: TilePen, x0: number, w: number, withDoor: boolean): void {
  for (const [i, colour] of [IRON_LIT, '#2a2024', '#1a1214'].entries()) P(x0 + 6 - 3 * i, 18 + 2 * i, w - 12 + 6 * i, 2, colour)
  P(x0, 24, w, 30, BODY)
  P(x0, 24, w, 1, BODY_LIT)
  P(x0, 26, w, 1, gold)
  P(x0, 44, w, 2, gold)
  P(x0, 46, w, 8, BODY_DARK)
  for (const x of [x0, x0 + w - 2]) P(x, 24, 2, 30, '#3a0c10')
  const bay = Math.floor((w - 12) / 5)
  for (let i = 0; i < 5; i++) {
    const x = x0 + 6 + i * bay
    if (withDoor && i === 2) {
      P(x, 28, 12, 26, '#2a0e0e')
      P(x + 1, 29, 10, 25, '#5a1418')
      P(x + 2, 30, 8, 9, pane)
      P(x + 6, 29, 1, 25, '#2a0e0e')
      P(x + 8, 42, 1, 4, gold)
      continue
    }
    P(x, 29, 10, 11, '#2a0e0e')
    P(x + 1, 30, 8, 9, pane)
    P(x + 1, 30, 8, 2, '#fff8d8')
    P(x + 5, 30, 1, 9, '#7a4a2a')
    P(x + 1, 37, 3, 2, '#c88a4a')
  }
  paintStar(P, x0 + (w >> 1), 50, 3)
  P(x0 + 2, 54, w - 4, 2, '#1a1214')
  for (const x of [x0 + 14, x0 + 26, x0 + w - 26, x0 + w - 14]) wheel(P, x, 57, 4)
}

function locomotive(P: TilePen): void {
  // The chimney and the cab's roof.
  P(236, 6, 10, 18, LIVERY.chimney)
  P(237, 6, 2, 18, '#4a4454')
  P(234, 3, 14, 3, gold)
  P(201, 11, 28, 3, '#2a2430')
  P(201, 11, 28, 1, IRON_LIT)
  P(204, 14, 22, 12, IRON)
  P(206, 16, 18, 8, pane)
  P(206, 16, 18, 2, '#fff8d8')
  P(214, 16, 1, 8, IRON)
  // The boiler tapers to the nose.
  P(200, 24, 62, 30, IRON)
  for (let i = 0; i < 22; i++) P(262 + i, 24 + Math.floor(i * 0.55), 1, 30 - Math.floor(i * 0.55), IRON)
  P(200, 24, 62, 1, '#5a5468')
  P.line(262, 24, 283, 35, gold)
  P(200, 30, 62, 1, gold)
  P(200, 44, 80, 2, gold)
  P(200, 46, 78, 5, LIVERY.claret)
  P(200, 46, 78, 1, LIVERY.claretLight)
  paintStar(P, 214, 37, 5)
  P.oval(270, 34, 5, 5, gold)
  P.oval(270, 34, 4, 4, '#fff4c8')
  P.oval(269, 33, 1, 1, '#ffffff')
  P.tri([262, 50, 284, 60, 262, 60], '#6a6a76')
  for (let x = 264; x < 280; x += 4) P.line(262, 50, x, 59, '#34343e')
  for (const x of [211, 227, 245]) wheel(P, x, 55, 6)
  P(211, 54, 36, 1, HUB)
}

export const EXPRESS: DecorDef = {
  w: 18,
  h: 3,
  up: 18,
  /** Begins at the top of the picture. */
  draw(P) {
    P.shadow(142, 61, 138, 3)
    P(0, 60, 288, 2, '#6a5a3a')
    P(0, 60, 288, 1, '#d8b060')
    for (let x = 2; x < 288; x += 7) P(x, 62, 4, 2, '#4a3a2a')
    P(0, 63, 288, 1, '#8ae0ff')
    for (const x of [96, 196]) P(x, 30, 4, 20, '#2a2024')
    carriage(P, 2, 94, false)
    carriage(P, 100, 96, true)
    locomotive(P)
  },
}
