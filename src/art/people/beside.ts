// What stands or floats beside its owner, for the bust and the figure alike. Each is painted from a point, `k` units to a step.
import { dark, light } from '../colours.ts'
import type { Pen, Points } from '../pen.ts'
import type { Colour } from './look.ts'
import { edged } from './shapes.ts'

const GOLD = '#d8b050'

type Prop = (p: Pen, colour: Colour, x: number, y: number, k: number) => void

const placed = (x: number, y: number, k: number, points: Points): Points => points.map((v, i) => (i % 2 ? y : x) + k * v)

/** From its point down to the floor. */
export const glaive: Prop = (p, colour, x, y, k) => {
  p.snap(dark(colour, 0.55), x - 0.6 * k, y + 14 * k, 1.2 * k, 78 * k)
  edged(p, colour, dark(colour, 0.3), placed(x, y, k, [0.6, 0, 2.6, 7, 1.8, 13, 0, 16, -1.8, 13, -2, 6]), 0.5 * k)
  p.poly(light(colour, 0.55), placed(x, y, k, [0.4, 2, 0.4, 13, -1, 11, -1, 6]))
  p.snap(GOLD, x - 2.4 * k, y + 15 * k, 4.8 * k, 1.4 * k)
  p.poly('#c8303a', placed(x, y, k, [0.6, 16.4, 2.2, 17, 2.8, 23, 1, 22]))
}

/** Upright, with gold bands and a gold flower on the lid. */
export const coffin: Prop = (p, colour, x, y, k) => {
  const lid = placed(x, y, k, [-4.6, 0, 4.6, 0, 8, 16, 5, 78, -5, 78, -8, 16])
  edged(p, colour, GOLD, lid, 0.7 * k)
  p.clipPoly(lid, () => {
    for (const band of [27, 50, 69]) p.snap(GOLD, x - 9 * k, y + band * k, 18 * k, 1.4 * k)
  })
  for (let petal = 0; petal < 5; petal++) {
    const angle = (2 * Math.PI * petal) / 5
    p.ell(GOLD, x + 2.2 * k * Math.sin(angle), y + k * (12 - 2.2 * Math.cos(angle)), 1.4 * k, 1.4 * k)
  }
  p.ell('#fff4c8', x, y + 12 * k, k, k)
}

export const abacus: Prop = (p, colour, x, y, k) => {
  p.snap(GOLD, x, y, 10 * k, 9 * k)
  p.snap('#2a1c40', x + k, y + k, 8 * k, 7 * k)
  for (const [row, beads] of [
    [1, 3, 7],
    [1, 5, 7],
    [1, 3, 5],
  ].entries()) {
    for (const bead of beads)
      p.snap(row % 2 ? light(colour, 0.5) : colour, x + k * (bead + 0.2), y + k * (1.6 + 2.2 * row), 1.5 * k, 1.4 * k)
  }
}

/** Open in the air, under a golden triangle. */
export const tome: Prop = (p, colour, x, y, k) => {
  p.poly(colour, placed(x, y, k, [0, 2, 5.5, 3.4, 11, 2, 11, 9, 5.5, 10.6, 0, 9]))
  p.poly('#f8f2e0', placed(x, y, k, [1, 1, 5.5, 2.8, 5.5, 9.2, 1, 7.8]))
  p.poly('#d8ceb4', placed(x, y, k, [10, 1, 5.5, 2.8, 5.5, 9.2, 10, 7.8]))
  p.poly(GOLD, placed(x, y, k, [5.5, -4, 8, 0, 3, 0]))
}
