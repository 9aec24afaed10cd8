// What gives an ultimate's film its depth: what somebody wields, friends near and far, rockets over them, a moon and pillars of fire.
import type { Context } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { eOut, hx, rgba } from '../../../art/numbers.ts'
import { ell, outlines, poly, rect } from '../../../art/shapes.ts'
import type { Tones } from '../../kit/elements.ts'
import { grasp, handOf, shadow } from '../../kit/people.ts'
import { prop } from '../../kit/prop.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInCast, HeroProps } from '../tables.ts'
import { shine } from './props.ts'
import { otherAllies } from './skill-moves.ts'
import type { Point } from './staging.ts'

const { PI, sin, cos } = Math

/** Where somebody has the feet, and how they are drawn. */
export type Stance = readonly [x: number, y: number, o: FigureOptions]

/** Somebody with something in their fists: `paint` is told where the right one is, and the left one. */
export function wielding(
  S: CineStage,
  { look }: Pick<HeroProps, 'look'>,
  [x, y, o]: Stance,
  paint: (...hands: Point[]) => void,
  hands: readonly (1 | -1)[] = [1],
): Point {
  S.fig(look, x, y, o)
  grasp(S, look, x, y, o, { holds: paint, hands })
  return handOf(S, look, x, y, o)
}

const CRATERS = [
  [-14, -12, 9],
  [12, -18, 5],
  [15, 8, 10],
  [-8, 16, 7],
  [-24, 6, 4],
  [2, -2, 4],
  [4, 28, 4],
  [26, -8, 3.4],
] as const

/** A full moon of the colour `col` around the point, 40 in half its width. */
export const moon = prop((g, { col }: { col: string }) => {
  ell(g, col, 0, 0, 40, 40)
  ell(g, light(col, 0.35), -4, -5, 33, 32)
  for (const [x, y, r] of CRATERS) {
    ell(g, light(col, 0.6), x + 1, y + 1.4, r, r)
    ell(g, dark(col, 0.14), x, y, r, r)
    ell(g, col, x + 0.2 * r, y + 0.25 * r, 0.7 * r, 0.65 * r)
  }
})

/** Where somebody has the feet, and their size: 1 is twice a figure's own. */
export type Place = readonly [x: number, y: number, s: number]

interface Friend extends Point {
  /** The hand that they lift, and their size. */
  readonly hand: Point
  readonly s: number
}

/** The hero's other allies, each at one of three places, and those behind painted first; tells where their chests are. */
export function friends(
  S: CineStage,
  P: CutInCast,
  places: readonly Place[],
  how: (i: number, ally: CutInAlly) => FigureOptions,
): readonly Friend[] {
  const all = otherAllies(P).map((ally, i) => ({ ally, i, place: places[i]! }))
  const seen: Friend[] = []
  for (const { ally, i, place } of all.toSorted((a, b) => a.place[1] - b.place[1])) {
    const [x, y, s] = place
    const o = { k: 2, s, ...how(i, ally) }
    shadow(S.g, x, y - 1, 60 * s)
    S.fig(ally.look, x, y, o)
    seen[i] = { x, y: y - 106 * s, s, hand: handOf(S, ally.look, x, y, o) }
  }
  return seen
}

/** A rocket that bursts into petals of fire, which fall in the end, while `k` runs from 0 to 1. */
export function rocket(g: Context, x: number, y: number, r: number, k: number, col: string, seed = 1): void {
  if (!(k > 0 && k < 1)) return
  shine(g, x, y, r * (0.5 + k), col, 0.6 * (1 - k))
  const out = eOut(1.3 * k)
  for (const [shell, ink] of [dark(col, 0.15), col, light(col, 0.6)].entries()) {
    const n = 16 - 4 * shell
    for (let i = 0; i < n; i++) {
      const angle = (2 * PI * (i + 0.5 * shell)) / n + seed
      const way = r * out * (1 - 0.28 * shell) * (0.88 + 0.2 * hx(i, seed, 3))
      const [dx, dy] = [cos(angle), sin(angle)]
      const [tipX, tipY] = [x + way * dx, y + 0.9 * way * dy + 0.5 * r * k ** 3]
      const [long, half] = [r * 0.34 * (1 - 0.8 * k), 1.7 * (1 - k) + 0.5]
      poly(g, rgba(ink, 1 - k ** 4), [tipX + half * dy, tipY - half * dx, tipX - half * dy, tipY + half * dx, tipX - long * dx, tipY - long * dy]) // biome-ignore format: one outline
      if (k > 0.3) rect(g, rgba('#fff8e0', 1 - k), Math.round(tipX) - 1, Math.round(tipY) - 1, 2, 2)
    }
  }
}

/** Fire or light that comes down from `top` to `foot`, with a ragged edge that runs along it and a hot core. */
export function pillar(g: Context, x: number, top: number, foot: number, w: number, T: number, tones: Tones, a = 1): void {
  if (!(w > 0 && a > 0)) return
  const steps = Math.max(4, Math.round((foot - top) / 9))
  for (const [i, tone] of tones.entries()) {
    const half = (w / 2) * (1 - (0.78 * i) / tones.length)
    const edge = (side: number): number[] =>
      Array.from({ length: steps + 1 }, (_, n) => {
        const beat = Math.floor(26 * T) - n
        return [
          x + side * (half + Math.min(0.36 * half, 9) * (2 * hx(beat, side + 2, i + 3) - 1)),
          top + ((foot - top) * n) / steps,
        ]
      }).flat()
    const back = edge(1)
    const right: number[] = []
    for (let n = back.length - 2; n >= 0; n -= 2) right.push(back[n]!, back[n + 1]!)
    outlines(g, rgba(tone, a), [[...edge(-1), ...right]])
  }
}
