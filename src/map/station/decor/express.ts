// The train as it stands at a platform: from the side, facing right.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

const [BODY, DARK, PANE] = ['#14203a', '#0a1020', '#ffd890']
const LENGTH = 224

function bays(P: TilePen): void {
  for (let x = 6; x < 214; x += 22) {
    P(x, -3, 14, 10, DARK)
    P(x + 1, -2, 12, 8, PANE)
    P(x + 1, -2, 12, 2, '#fff4d0')
    P(x + 7, -2, 1, 8, c.gold)
  }
  for (let x = 30; x < 200; x += 72) {
    P(x, -5, 12, 35, DARK)
    P(x, -5, 12, 1, c.gold)
    P(x + 9, 14, 1, 4, c.gold)
  }
}

export const EXPRESS: DecorDef = {
  w: 14,
  h: 3,
  up: 10,
  draw(P) {
    P(0, 36, LENGTH, 6, 'rgba(4, 6, 18, 0.6)')
    P(0, -10, LENGTH, 40, BODY)
    P(0, -10, LENGTH, 2, DARK)
    P(0, 12, LENGTH, 2, c.gold)
    P(0, 22, LENGTH, 1, c.goldDk)
    bays(P)
    P(LENGTH - 20, -8, 20, 20, BODY)
    P(LENGTH - 16, -4, 14, 10, '#c8e0ff')
    P.oval(LENGTH - 4, 18, 3, 3, c.gold)
    for (let x = 10; x < LENGTH; x += 36) {
      P.oval(x + 5, 33, 5, 5, '#101014')
      P.oval(x + 5, 33, 2, 2, '#6a6a74')
    }
  },
  lights: () => [...[13, 57, 101, 145, 189].map((x) => [x, 18, 40, '#ffcf88', 0.22] as const), [222, 20, 36, '#fff0c0', 0.5]],
}
