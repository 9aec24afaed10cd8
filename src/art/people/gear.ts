// Large things that bust and figure both show behind a person, each at a size of its own.
import { dark, light } from '../colours.ts'
import type { Pen, Points } from '../pen.ts'
import type { Colour } from './look.ts'
import { line } from './shapes.ts'

const WOOD = '#8a5c38'
const STRING = '#f4f0e4'
const FLAME = '#f04a24'
const FLAME_HEART = '#ffb030'

/** Wooden limbs `w` wide between the joints, which are balls of `brass`. */
export function jointedArm(p: Pen, brass: Colour, joints: Points, w: number): void {
  for (let i = 2; i < joints.length; i += 2) line(p, WOOD, joints.slice(i - 2, i + 2), w)
  for (let i = 2; i < joints.length; i += 2) {
    p.ell(brass, joints[i], joints[i + 1], 0.9 * w, 0.9 * w)
    p.ell(dark(brass, 0.45), joints[i], joints[i + 1], 0.35 * w, 0.35 * w)
  }
}

/** The string runs between the two points; the stave bends away from it by `bend`. */
export function longbow(p: Pen, colour: Colour, string: Points, bend: number, w: number): void {
  const [x0, y0, x1, y1] = string
  const length = Math.hypot(x1 - x0, y1 - y0)
  const stave = Array.from({ length: 13 }, (_, i) => {
    const out = (bend * Math.sin((Math.PI * i) / 12)) / length
    return [x0 + ((x1 - x0) * i) / 12 + (y1 - y0) * out, y0 + ((y1 - y0) * i) / 12 - (x1 - x0) * out]
  }).flat()
  line(p, STRING, string, 0.35 * w)
  line(p, colour, stave, w)
  line(p, light(colour, 0.4), stave, 0.35 * w)
}

export function burningHoop(p: Pen, colour: Colour, x: number, y: number, r: number, w: number): void {
  const at = (turn: number): [number, number] => [x + r * Math.cos(2 * Math.PI * turn), y + r * Math.sin(2 * Math.PI * turn)]
  for (let i = 0; i < 14; i++) {
    const [fx, fy] = at(i / 14)
    const lean = (2 * w * (fx - x)) / r
    for (const [tone, k] of [
      [FLAME, 1.5 * w],
      [FLAME_HEART, 0.8 * w],
    ] as const) {
      p.ell(tone, fx, fy - 0.4 * k, k, k)
      p.poly(tone, [fx - k, fy - 0.5 * k, fx + lean, fy - (i % 2 ? 3 : 3.8) * k, fx + k, fy - 0.5 * k])
    }
  }
  line(p, colour, Array.from({ length: 29 }, (_, i) => at(i / 28)).flat(), w)
}
