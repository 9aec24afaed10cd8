// The frozen lance that one of the bosses calls: a shaft, two struts and a cluster of shards.
import { type Brush, crystal, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints a still, upright lance of ice from rods, knobs and crystals in one palette. The rods go
 * down first, the knobs cover their joints, and the crystals close over the place where the rods
 * meet.
 */
const [T, Th, Ts, Bl, Bd, E] = ['#7ad8e2', '#d4fbff', '#46aecb', '#3a6ad0', '#1e3c8a', '#12304e'] as const

function rod(p: Brush, x0: number, y0: number, x1: number, y1: number, w: number): void {
  // Edge first, then the body, then a light streak moved 0.4 left: w = 2.6 gives widths 3.5, 2.6
  // and 1.17.
  seg(p, E, x0, y0, x1, y1, w + 0.9)
  seg(p, T, x0, y0, x1, y1, w)
  seg(p, Th, x0 - 0.4, y0, x1 - 0.4, y1, 0.45 * w)
}

function knob(p: Brush, x: number, y: number, r: number): void {
  const out = r + 0.7
  p.poly(E, [x, y - out, x + out, y, x, y + out, x - out, y])
  p.poly(Ts, [x, y - r, x + r, y, x, y + r, x - r, y])
  // Only the upper left quarter is lit, on the same side as the rods.
  p.poly(Th, [x, y - r, x - r, y, x, y])
}

export const drazushan: FoePainter = (p) => {
  const ice = (x0: number, y0: number, x1: number, y1: number, w: number, lit: string, dim: string, t?: number): void =>
    crystal(p, E, x0, y0, x1, y1, w, lit, dim, t)
  rod(p, 40, 12, 50, 68, 2.6)
  ice(38, 2, 40, 13, 4.4, Th, T, 0.7)
  knob(p, 40, 13, 2.4)
  knob(p, 49, 55, 2.2)
  rod(p, 29, 61, 46, 79, 2.4)
  rod(p, 71, 60, 54, 79, 2.4)
  knob(p, 38, 71, 2)
  knob(p, 62, 71, 2)
  ice(52, 81, 56, 97, 6.4, Th, Ts, 0.1)
  // Covers the lower end of the shaft at (50, 68).
  ice(52, 61, 52, 77, 7, Th, Ts, 0.45)
  ice(50, 69, 44, 79, 4.6, Bl, Bd)
  ice(55, 69, 61, 78, 4.6, Bl, Bd)
  ice(47, 75, 58, 74, 4.6, Th, T, 0.5)
  ice(49, 78, 53, 84, 3.6, Bl, Bd)
  ice(55, 77, 53, 84, 3.6, T, Ts)
}
