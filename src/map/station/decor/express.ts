// The train as it stands on a map: from the side, facing right.
import type { TilePen } from '../../../art/tile-pen.ts'
import { LIVERY, paintStar } from '../../../art/train/livery.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

const BODY = '#14203a'
const ROOF = '#0e1628'
const SHEEN = '#3a4c78'
const FRAME = '#0a1020'
const GLINT = '#fff4d0'

/** The column at which the cab begins, and the one at which the roof slopes down to the nose. */
const CAB = 204
export const NOSE = 210

function wheels(P: TilePen): void {
  P(2, 39, 220, 7, 'rgba(4, 6, 18, 0.6)')
  for (let x = 10; x < 214; x += 36) {
    for (const axle of [x + 5, x + 17]) {
      P.oval(axle, 38, 5, 5, '#101014')
      P.oval(axle, 38, 2, 2, '#6a6a74')
    }
    P(x + 5, 38, 13, 1, c.steel)
  }
}

function body(P: TilePen): void {
  for (let x = 0; x < 222; x++) {
    const top = -6 + Math.max(0, x - NOSE)
    P(x, top, 1, 34 - top, BODY)
    P(x, top, 1, 5, ROOF)
    P(x, top, 1, 1, SHEEN)
  }
  for (let x = 16; x < 170; x += 46) {
    P(x, -10, 18, 4, '#1a2644')
    P(x, -10, 18, 1, SHEEN)
  }
  P(0, 12, 222, 2, LIVERY.gold)
  P(0, 14, 222, 8, LIVERY.claret)
  P(0, 15, 222, 1, LIVERY.claretLight)
  P(0, 21, 222, 1, LIVERY.claretDark)
  P(0, 22, 222, 1, c.goldDk)
  P(0, 33, 222, 1, c.goldDk)
  for (const x of [15, 72, 144]) paintStar(P, x, 18, 5)
}

function windowsAndDoors(P: TilePen): void {
  for (let x = 6; x < CAB; x += 22) {
    P(x, 0, 14, 10, FRAME)
    P(x + 1, 1, 12, 8, LIVERY.pane)
    P(x + 1, 1, 12, 2, GLINT)
    P(x + 7, 1, 1, 8, LIVERY.gold)
    P(x + 2, 6, 3, 3, '#c88a4a')
  }
  for (let x = 30; x < CAB; x += 72) {
    P(x - 1, -2, 14, 34, FRAME)
    P(x, -1, 12, 33, '#101a34')
    P(x, -1, 12, 1, LIVERY.gold)
    P(x + 2, 2, 8, 12, LIVERY.pane)
    P(x + 2, 2, 8, 2, GLINT)
    P(x + 9, 18, 1, 4, LIVERY.gold)
    P(x - 2, 32, 16, 2, c.steelHi)
  }
}

function cab(P: TilePen): void {
  // The window follows the slope of the nose.
  for (let y = 1; y < 9; y++) P(CAB + 2, y, Math.min(5 + y, 12), 1, y < 3 ? '#ffffff' : '#c8e0ff')
  paintStar(P, CAB + 3, 18, 6)
  // The chimney.
  P(196, -19, 10, 13, LIVERY.chimney)
  P(197, -19, 1, 13, SHEEN)
  P(194, -22, 14, 3, LIVERY.gold)
  // The headlamp.
  P.oval(220, 18, 3, 6, LIVERY.gold)
  P.oval(221, 18, 1, 4, LIVERY.lens)
  // The cow-catcher.
  for (let y = 0; y < 9; y++) {
    P(214, 32 + y, 2 + y, 1, LIVERY.bronze)
    P(214 + y, 32 + y, 2, 1, LIVERY.gold)
  }
}

export const EXPRESS: DecorDef = {
  w: 14,
  h: 3,
  up: 22,
  draw(P) {
    wheels(P)
    body(P)
    windowsAndDoors(P)
    cab(P)
  },
  lights: () => [...[13, 57, 101, 145, 189].map((x) => [x, 18, 40, '#ffcf88', 0.22] as const), [222, 20, 36, '#fff0c0', 0.5]],
}
