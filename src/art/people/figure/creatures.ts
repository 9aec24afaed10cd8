// The figures of those who are not human.
import { dark, light } from '../../colours.ts'
import { tresodrunArt } from '../../foes/machines/tresodrun.ts'
import { type Pen, pen } from '../../pen.ts'
import { hidreskanArt } from '../creature/mascot.ts'
import type { Look } from '../look.ts'
import { paletteOf } from '../palette.ts'
import { FOOT } from './bodies.ts'

const INKY = '#141418'

const SHAPES: Readonly<Partial<Record<NonNullable<Look['style']>, (p: Pen, look: Look) => void>>> = {
  beetlebot,
  gulvet,
  cookbot,
}

/** Paints a look with a style on the grid of figures, `k` pixels to the unit. */
export function specialFigure(g: CanvasRenderingContext2D, k: number, look: Look): void {
  if (look.style === 'hidreskan') {
    const u = 0.58 * k
    hidreskanArt(pen(g, u, (24 - 29) * k, (FOOT - 58) * k), look, 1 / u)
  } else if (look.style === 'tresodrun') {
    tresodrunArt(pen(g, 0.66 * k, (24 - 33) * k, (FOOT - 64) * k), 0)
  } else {
    const p = pen(g, k, 0, 0)
    const paint = (look.style && SHAPES[look.style]) || upright
    paint(p, look)
  }
}

function upright(p: Pen, look: Look): void {
  const { top, hair, eye, trim } = paletteOf(look)
  p.poly(top, [12, 40, 18, 34, 30, 34, 36, 40, 36, 92, 12, 92])
  p.poly(hair, [15, 14, 19, 8, 29, 8, 33, 14, 33, 34, 15, 34])
  p.rect('#101014', 17, 18, 14, 6)
  p.rect(eye, 18, 20, 12, 2)
  p.ell(trim, 24, 52, 3.5, 3.5)
  p.rect(dark(top, 0.3), 8, 42, 4, 30)
  p.rect(dark(top, 0.3), 36, 42, 4, 30)
}

function gulvet(p: Pen, look: Look): void {
  const { top, trim } = paletteOf(look)
  const shade = dark(top, 0.3)
  for (const x of [14, 30]) p.rect(dark(top, 0.45), x, 86, 4, 6)
  for (const side of [-1, 1]) {
    const at = (d: number): number => 24 + side * d
    p.poly(shade, [at(16), 54, at(15.4), 68, at(6), 62])
    p.poly(top, [at(15), 57, at(14.4), 67, at(7), 62])
  }
  p.ell(shade, 24.5, 75, 17.4, 13)
  p.ell(top, 24, 74, 17, 12.8)
  p.ell(trim, 17, 66, 6, 2.4, -0.4)
  p.ell(dark(top, 0.2), 24, 80, 7, 4.6)
  p.ell(light(top, 0.1), 24, 79.4, 6.4, 4)
  for (const x of [18, 30]) p.ell(INKY, x, 72, 1.9, 2.2)
}

function beetlebot(p: Pen, look: Look): void {
  const { top, trim, eye } = paletteOf(look)
  const leg = dark(top, 0.4)
  for (const [x, y] of [
    [7, 76],
    [15, 80],
    [29, 80],
    [37, 76],
  ] as const)
    p.rect(leg, x, y, 4, 90 - y)
  p.rect(trim, 23.5, 46, 1.4, 9)
  p.ell(eye, 24.2, 45, 2, 2)
  p.ell(dark(top, 0.3), 24.6, 67, 17.4, 13.4)
  p.ell(top, 24, 66, 17, 13)
  p.ell(light(top, 0.35), 16.4, 58.6, 5, 2.4, -0.5)
  p.rect(trim, 7.4, 66, 33.2, 3)
  p.rect(dark(trim, 0.3), 30, 66, 10.6, 3)
  p.rect(INKY, 13, 70.4, 22, 6)
  p.rect(eye, 15, 72.4, 18, 2)
  p.snap('#ffffff', 16, 72, 2, 1)
}

function cookbot(p: Pen, look: Look): void {
  const { top, trim, eye, hair } = paletteOf(look)
  const shade = dark(top, 0.22)
  for (const x of [15, 27]) p.rect('#3a3e48', x, 82, 6, 8)
  p.ell(shade, 24.6, 70, 16.4, 14.6)
  p.ell(top, 24, 69, 16, 14.4)
  p.rect(trim, 14, 54, 20, 3)
  p.ell(shade, 24.4, 44.8, 12.6, 10.4)
  p.ell(top, 24, 44, 12.2, 10.2)
  p.rect('#0c1420', 15, 39, 18, 10.4)
  for (const x of [18, 27]) p.rect(eye, x, 41, 3, 3)
  p.rect(eye, 20, 46.4, 8, 1.2)
  p.rect(eye, 19, 45.6, 1.4, 1.2)
  p.rect(eye, 27.6, 45.6, 1.4, 1.2)
  for (const [x, y, r] of [
    [16.6, 26.6, 5],
    [31.4, 26.6, 5],
    [24, 24.4, 6.4],
  ] as const) {
    p.ell(dark(hair, 0.14), x + 0.5, y + 0.4, r, r - 0.6)
    p.ell(hair, x, y, r - 0.4, r - 1)
  }
  p.rect(hair, 14, 30, 20, 5)
  p.rect(dark(hair, 0.16), 14, 33.4, 20, 1.6)
  p.ell(light(hair, 0.5), 21.4, 21.6, 2, 1.2)
}
