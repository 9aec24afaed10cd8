// The busts of those who are not human: terminals, robots, a dog, the mascot.
import { dark, light } from '../../colours.ts'
import { type Pen, pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import { paletteOf } from '../palette.ts'
import { both } from '../shapes.ts'
import { hidreskanArt } from './mascot.ts'
import { bustTresodrun } from './robot-bust.ts'

const INKY = '#141418'
const TAG = '#ffd060'

type Style = NonNullable<Look['style']>

const BUSTS: Readonly<Partial<Record<Style, (p: Pen, look: Look) => void>>> = {
  terminal: bustTerminal,
  tresodrun: bustTresodrun,
  hidreskan(p, look) {
    const u = 0.94 * p.u
    // Its middle on the middle of the bust, its cap just inside; the bust's own shift does not move it.
    hidreskanArt(pen(p.g, u, 32 * p.u - 50 * u, -4 * u), look, 1 / u)
  },
  cookbot: bustCookbot,
  dog: bustDog,
  beetlebot: bustBeetlebot,
  gulvet: bustGulvet,
}

export function specialBust(p: Pen, look: Look): void {
  if (look.style) BUSTS[look.style]?.(p, look)
}

function bustTerminal(p: Pen, look: Look): void {
  const { hair } = paletteOf(look)
  p.rect('#3a4050', 14, 52, 36, 12)
  p.rect('#4a5468', 27, 45, 10, 8)
  p.rect('#2a3040', 8, 6, 48, 40)
  p.rect('#081018', 11, 9, 42, 33)
  p.rect(dark(hair, 0.55), 13, 11, 38, 28)
  for (const [i, w] of [8, 15, 22, 9, 16].entries()) p.rect(hair, 16, 14 + 5 * i, w, 2)
}

function bustGulvet(p: Pen, look: Look): void {
  const { top, trim } = paletteOf(look)
  const shade = dark(top, 0.3)
  both([8, 34, 8, 12, 15, 17, 26, 26], (ear, side) => {
    p.poly(shade, ear)
    p.poly(top, side < 0 ? [8.8, 32, 9, 13.6, 14.6, 18, 24.6, 26] : [55.2, 32, 55, 13.6, 49.4, 18, 39.4, 26])
    p.poly(dark(top, 0.42), side < 0 ? [11, 29, 11, 18, 15, 21, 20, 26] : [53, 29, 53, 18, 49, 21, 44, 26])
  })
  p.ell(shade, 32.6, 45.4, 26.6, 21.4)
  p.ell(top, 32, 44, 26, 21)
  p.ell(trim, 21, 31.6, 8, 3.6, -0.5)
  p.rect(dark(trim, 0.3), 25, 27.6, 14, 3.8)
  p.rect(trim, 25, 27, 14, 3.4)
  p.rect(INKY, 29, 28, 6, 1.4)
  p.ell('#ff9aa8', 15.4, 48, 4, 2.4)
  p.ell('#ff9aa8', 48.6, 48, 4, 2.4)
  for (const x of [22, 42]) {
    p.ell(INKY, x, 40, 3.4, 4)
    p.ell('#ffffff', x - 1.1, 38.4, 1.3, 1.3)
  }
  p.ell(shade, 32, 52.8, 10.4, 7.2)
  p.ell(light(top, 0.22), 32, 52, 10, 7)
  p.ell(INKY, 28.4, 51.8, 1.6, 2.3)
  p.ell(INKY, 35.6, 51.8, 1.6, 2.3)
}

function bustBeetlebot(p: Pen, look: Look): void {
  const { top, trim, eye } = paletteOf(look)
  const shade = dark(top, 0.34)
  p.rect(dark(trim, 0.3), 31, 7, 2, 8)
  p.rect(trim, 31, 7, 1.2, 8)
  p.ell(dark(eye, 0.4), 32, 7.4, 3, 3)
  p.ell(eye, 32, 7, 2.6, 2.6)
  p.ell('#ffffff', 31.2, 6.2, 0.8, 0.8)
  p.ell(shade, 32, 66, 28, 18)
  p.ell(top, 31, 65.4, 26.4, 16.4)
  p.rect(dark(trim, 0.3), 5, 62, 54, 4)
  p.rect(trim, 5, 62, 54, 2.6)
  p.rect(INKY, 9.6, 27, 5, 13)
  p.rect(INKY, 49.4, 27, 5, 13)
  p.ell(shade, 32, 32, 21, 19)
  p.ell(top, 31.2, 31.4, 19.8, 17.8)
  p.ell(light(top, 0.35), 23.4, 20, 6.4, 2.8, -0.5)
  p.rect(INKY, 16, 28, 32, 10)
  p.rect(eye, 19, 31, 26, 4)
  p.rect(light(eye, 0.45), 19, 31, 26, 1.2)
  p.snap('#ffffff', 19, 29.2, 4, 1)
}

function bustCookbot(p: Pen, look: Look): void {
  const { top, trim, eye, hair } = paletteOf(look)
  const shade = dark(top, 0.3)
  p.ell(shade, 32, 70, 28, 24)
  p.ell(top, 31, 70.4, 26.6, 22.8)
  p.rect(dark(trim, 0.3), 18, 46, 28, 4.4)
  p.rect(trim, 18, 46, 28, 3.2)
  p.ell(TAG, 32, 53.6, 2, 2)
  for (const x of [12, 52]) {
    p.ell(dark(trim, 0.35), x, 30.4, 3.6, 6)
    p.ell(trim, x, 30, 3, 5.2)
  }
  p.ell(shade, 32, 30, 19.5, 15.5)
  p.ell(top, 31.4, 29.6, 18.6, 14.6)
  p.poly('#0c1420', [20, 22, 44, 22, 46, 25, 46, 35, 44, 38, 20, 38, 18, 35, 18, 25])
  p.rect(eye, 23, 25.6, 4.4, 4.4)
  p.rect(eye, 36.6, 25.6, 4.4, 4.4)
  p.poly(eye, [27, 32.4, 28.6, 32.4, 30, 34, 34, 34, 35.4, 32.4, 37, 32.4, 35, 35.6, 29, 35.6])
  const hatSh = dark(hair, 0.2)
  for (const [x, y, r] of [
    [23, 7.6, 6.4],
    [41, 7.6, 6.4],
    [32, 6, 7.4],
  ]) {
    p.ell(hatSh, x!, y! + 0.7, r!, r! * 0.86)
    p.ell(hair, x!, y!, r!, r! * 0.84)
  }
  p.rect(hatSh, 20, 9, 24, 8)
  p.rect(hair, 20, 9, 21.6, 8)
  p.ell(light(hair, 0.5), 28, 3.4, 3.4, 1.5)
}

function bustDog(p: Pen, look: Look): void {
  const { hair, trim, top } = paletteOf(look)
  const shade = dark(hair, 0.28)
  p.ell(shade, 32, 64, 24, 14)
  p.ell(hair, 31, 64.4, 22.6, 13)
  p.rect(dark(top, 0.3), 16, 50, 32, 4.4)
  p.rect(top, 16, 50, 32, 3.4)
  p.ell(dark(TAG, 0.3), 32, 55.9, 2.6, 2.6)
  p.ell(TAG, 32, 55.5, 2.3, 2.3)
  both([12, 28, 10, 6, 17, 8.6, 27, 17], (ear, side) => {
    p.poly(shade, ear)
    p.poly(trim, side < 0 ? [13.6, 23, 12.4, 10, 16.8, 11.8, 22, 16.6] : [50.4, 23, 51.6, 10, 47.2, 11.8, 42, 16.6])
  })
  p.ell(shade, 32.4, 31.8, 21, 17)
  p.ell(hair, 31.6, 31, 20.6, 16.4)
  p.ell('#ffffff', 23.4, 28.6, 6, 6.6)
  p.ell('#e4e0e4', 32, 39.6, 9.4, 7.2)
  p.ell('#ffffff', 32, 39, 9, 6.8)
  for (const x of [24, 40]) {
    p.ell(INKY, x, 30, 2.6, 3.1)
    p.ell('#ffffff', x - 0.8, 28.8, 1, 1)
  }
  p.poly('#ff8aa0', [30, 42, 34, 42, 34, 45.4, 32, 46.8, 30, 45.4])
  p.ell('#2a2a30', 32, 35.8, 3, 2.1)
  p.snap('#2a2a30', 31.6, 37.4, 0.8, 3.4)
  p.poly('#2a2a30', [27.6, 40.6, 32, 41.8, 36.4, 40.6, 36, 41.8, 32, 43, 28, 41.8])
}
