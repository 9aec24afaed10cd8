// The observatory's telescope, a brass tube as long as a skiff.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'

const [BRASS, BRASS_LIT, BRASS_DARK] = ['#c08a3a', '#f4d080', '#6e4a1e']
const [IRON, IRON_LIT, IRON_DARK] = ['#2e5462', '#5a8a98', '#142c36']
const GLASS = '#7ae8ff'

/** The tube from the eyepiece (0) to the lens (1): where its middle lies, and how thick it is there. */
const along = (t: number): readonly [x: number, y: number, r: number] => [18 + 46 * t, 66 - 50 * t, t < 0.16 ? 4 : 6 + 6 * t]

function tube(P: TilePen): void {
  const disc = (t: number, grow: number, colour: string, shift = 0): void => {
    const [x, y, r] = along(t)
    P.oval(Math.round(x - shift), Math.round(y - shift), Math.round(r + grow), Math.round(r + grow), colour)
  }
  const steps = Array.from({ length: 61 }, (_, i) => i / 60)
  for (const t of steps) disc(t, 1, BRASS_DARK)
  for (const t of steps) disc(t, 0, BRASS)
  for (const t of steps) disc(t, -3, '#dca850', 2)
  // The light runs along its upper side.
  for (const t of steps) {
    const [x, y, r] = along(t)
    P(Math.round(x - 0.62 * r), Math.round(y - 0.62 * r), 2, 2, BRASS_LIT)
  }
  // Bands round the tube.
  for (const t of [0.2, 0.46, 0.72, 0.9]) {
    const [x, y, r] = along(t)
    const [dx, dy] = [0.74 * r, 0.68 * r]
    P.line(Math.round(x - dx), Math.round(y - dy), Math.round(x + dx), Math.round(y + dy), IRON, 2)
    P.dot(Math.round(x - 0.6 * dx), Math.round(y - 0.6 * dy), IRON_LIT)
  }
  // The lens looks up and away.
  const [x, y, r] = along(1)
  P.oval(x, y, r + 1, r + 1, BRASS_DARK)
  P.oval(x, y, r, r, BRASS_LIT)
  P.oval(x, y, r - 2, r - 2, '#123a50')
  P.oval(x, y, r - 4, r - 4, '#2a7a98')
  P.oval(x - 2, y - 3, 3, 2, GLASS)
  P(x - 4, y - 4, 2, 1, '#ffffff')
}

function telescope(P: TilePen): void {
  P.shadow(40, 84, 36, 4)
  // A turntable with a scale, and the fork that carries the tube.
  for (const [rx, ry, y, colour] of [
    [35, 10, 78, IRON_DARK],
    [35, 10, 75, IRON],
    [32, 8, 74, IRON_LIT],
    [30, 7, 74, IRON],
    [17, 5, 72, IRON_DARK],
    [17, 5, 70, BRASS],
    [14, 3, 69, BRASS_LIT],
  ] as const)
    P.oval(40, y, rx, ry, colour)
  for (let i = 0; i < 24; i++) {
    const angle = (i * Math.PI) / 12
    P(Math.round(40 + 31 * Math.cos(angle)), Math.round(74 + 7.5 * Math.sin(angle)), i % 3 ? 1 : 2, 1, i % 3 ? BRASS_LIT : GLASS)
  }
  P(36, 44, 9, 26, IRON_DARK)
  P(37, 44, 7, 25, IRON)
  P(37, 44, 2, 25, IRON_LIT)
  tube(P)
  // The pivot.
  P.oval(41, 42, 7, 7, IRON_DARK)
  P.oval(41, 42, 6, 6, IRON)
  P.ring(41, 42, 5, 5, BRASS_LIT)
  P.oval(41, 42, 2, 2, GLASS)
  // The stool of whoever looks.
  P(8, 76, 12, 2, '#a8502c')
  P(8, 76, 12, 1, '#e08a58')
  for (const x of [9, 17]) P(x, 78, 2, 7, IRON_DARK)
}

export const TELESCOPE: DecorDef = {
  w: 5,
  h: 4,
  up: 24,
  draw: telescope,
  lights: () => [[64, -8, 26, GLASS, 0.22, true]],
}
