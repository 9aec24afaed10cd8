// Roots: thick curves that thin out toward their end, dark below and lit along their back.
import type { TilePen } from '../../../art/tile-pen.ts'

type Spot = readonly [x: number, y: number]

/** Along a bow from `from` past `via` to `to`, as thick at its ends as `r` says. */
export interface Stroke {
  readonly from: Spot
  readonly via: Spot
  readonly to: Spot
  readonly r: readonly [number, number]
  /** With a glowing vein. */
  readonly vein?: boolean
}

export interface RootStyle {
  readonly samples: number
  readonly outline: string
  readonly body: string
  readonly lit: string
  readonly vein: string
  /** How flat the outline is. */
  readonly flat: number
  /** The body: how far it is raised, and its radii. Shares of the root's own. */
  readonly core: readonly [lift: number, rx: number, ry: number]
  /** Dashes along the back: how many samples apart, how wide, how far raised. */
  readonly back: readonly [every: number, w: number, lift: number]
  /** How many samples the marks of a vein are apart, and their height. */
  readonly marks: readonly [every: number, h: number]
  /** Each sample is finished before the next, so that the root looks ringed. */
  readonly ringed?: boolean
}

export const VEINED: RootStyle = {
  samples: 25,
  outline: '#14120c',
  body: '#3a3020',
  lit: '#6a5a38',
  vein: '#ffd060',
  flat: 0.9,
  core: [0.2, 0.66, 0.5],
  back: [3, 3, 0.5],
  marks: [3, 1],
}

const { max, round } = Math

export function paintRoot(P: TilePen, { from, via, to, r: [r0, r1], vein }: Stroke, style: RootStyle): void {
  const [lift, rx, ry] = style.core
  const [every, w, up] = style.back
  const [apart, h] = style.marks
  const points = Array.from({ length: style.samples }, (_, i) => {
    const t = i / (style.samples - 1)
    const at = (axis: 0 | 1): number => (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * via[axis] + t * t * to[axis]
    return { i, x: round(at(0)), y: round(at(1)), r: r0 + (r1 - r0) * t }
  })
  type Point = (typeof points)[number]
  const passes = [
    ({ x, y, r }: Point): void => P.oval(x, y, round(r + 1), round(style.flat * r + 1), style.outline),
    ({ x, y, r }: Point): void => P.oval(x, y - round(lift * r), max(1, round(rx * r)), max(1, round(ry * r)), style.body),
    ({ i, x, y, r }: Point): void => {
      if (i % every === 0) P(x - (w >> 1), y - round(up * r), w, 1, style.lit)
      if (vein && i % apart === 0) P(x, y, 2, h, style.vein)
    },
  ]
  if (style.ringed) for (const point of points) for (const pass of passes) pass(point)
  else for (const pass of passes) for (const point of points) pass(point)
}
