// What lies in the museum's glass cases: within columns 2 to 13 and rows 6 to 19 of the case.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { Variant } from '../../decor.ts'

const EXHIBITS: Readonly<Record<string, ((P: TilePen) => void) | undefined>> = {
  meteor(P) {
    P.oval(8, 15, 4, 3, '#3a2a3a')
    P.oval(7, 14, 2, 1, '#54405a')
    for (const [x, y] of [
      [6, 13],
      [10, 14],
      [8, 17],
    ])
      P.dot(x, y, '#a87aff')
  },
  ore(P) {
    P.tri([5, 19, 4, 12, 7, 9, 8, 19], '#ff9a3a')
    P.tri([8, 19, 9, 11, 12, 13, 12, 19], '#d86a1a')
    P(6, 12, 1, 6, '#ffd890')
  },
  radio(P) {
    P(3, 12, 10, 7, '#6a4a2a')
    P(3, 12, 10, 1, '#8a6a40')
    P(4, 14, 4, 4, '#2a1c12')
    P(10, 15, 2, 2, '#c8a050')
  },
  lamp(P) {
    P.tri([6, 9, 10, 9, 12, 13, 4, 13], '#2a6a4a')
    P(6, 13, 5, 1, '#ffe890')
    P(8, 14, 1, 4, '#8a6a2a')
    P(6, 18, 5, 1, '#8a6a2a')
  },
  bottle(P) {
    P(7, 9, 2, 3, '#8ac0a0')
    P(5, 12, 6, 7, '#8ac0a0')
    P(5, 12, 1, 6, '#c8ecd8')
    P.dot(7, 14, '#ff7a9a')
    P.dot(9, 16, '#ffd040')
    P.dot(7, 17, '#5a9aff')
  },
  jewel(P) {
    P(4, 14, 8, 5, '#8a3a4a')
    P(4, 14, 8, 1, '#c8a050')
    P.tri([8, 9, 11, 12, 8, 14, 5, 12], '#a8e0ff')
    P.dot(7, 11, '#ffffff')
  },
  case(P) {
    P(3, 12, 10, 7, '#7a4a2a')
    P(3, 12, 10, 1, '#a06a40')
    P(6, 10, 4, 2, '#4a2c1a')
    P(3, 15, 10, 1, '#c8a050')
  },
  bedroll(P) {
    P(3, 14, 10, 5, '#5a6a3a')
    P(3, 14, 10, 1, '#7c8c54')
    P(5, 14, 1, 5, '#3a2c1c')
    P(10, 14, 1, 5, '#3a2c1c')
  },
  oillamp(P) {
    P(5, 17, 6, 2, '#8a6a2a')
    P(6, 10, 4, 7, 'rgba(255,240,200,0.7)')
    P(7, 13, 2, 3, '#ff9a3a')
    P.dot(7, 12, '#ffd890')
    P(6, 9, 4, 1, '#8a6a2a')
  },
  craft(P) {
    P(7, 10, 3, 3, '#a07a50')
    P(6, 13, 5, 4, '#a07a50')
    P(6, 17, 2, 2, '#7a5836')
    P(9, 17, 2, 2, '#7a5836')
    P.dot(7, 11, '#3a2818')
  },
  component(P) {
    P.ring(6, 15, 3, 3, '#8a909c')
    P.ring(10, 14, 2, 2, '#c8a050')
  },
  device(P) {
    P.oval(8, 15, 4, 3, '#24262e')
    P.ring(8, 15, 4, 3, '#c8a050')
    P(7, 14, 2, 2, '#ff6aff')
  },
  papers(P) {
    P(4, 11, 6, 7, '#d8ccb0')
    P(6, 12, 6, 7, '#f0e8d4')
    for (const y of [14, 16]) P(7, y, 4, 1, '#8a7a64')
  },
  bat(P) {
    P.line(4, 17, 11, 10, '#c8ccd4', 2)
    P.line(3, 18, 5, 16, '#4a3a5a', 2)
  },
  lance(P) {
    P.line(4, 18, 10, 11, '#c8a050')
    P.tri([10, 12, 13, 7, 12, 12], '#e8f4ff')
    P.dot(9, 12, '#ff9a3a')
  },
}

/** An unknown one leaves the case empty. */
export const vitrineItem = (P: TilePen, v: Variant): void => EXHIBITS[v ?? '']?.(P)
