// The planes of a combo's picture: somebody near us, somebody far off, and between them the foes.
import { light } from '../../../art/colours.ts'
import { LW } from '../../../art/numbers.ts'
import { glow } from '../../../art/shapes.ts'
import { shadow } from '../../kit/people.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInFoe, FusionProps } from '../tables.ts'
import { formOf } from './aftermath.ts'
import { acted } from './skill-moves.ts'
import { type FoeOptions, foe } from './stage.ts'
import type { Point } from './staging.ts'

type Somebody = Pick<CutInAlly, 'look'>

/** How large people are painted there by default. */
const [NEAR_K, FAR_K] = [2.4, 1.4]

/** Somebody close to us, seen from the knees up. Tells where the hand is. */
export const near = (S: CineStage, who: Somebody, x: number, o: FigureOptions = {}): Point => acted(S, who, ...closeUp(x, o))

/** What `near` gives `S.fig`, for whoever paints a hand over what it holds. */
export const closeUp = (x: number, { k = NEAR_K, ...o }: FigureOptions = {}): [x: number, y: number, o: FigureOptions] => [
  x,
  43 + 93 * k,
  { k, ...o },
]

/** Somebody further back, seen whole: the larger, the nearer they stand. */
export function far(S: CineStage, who: Somebody, x: number, { k = FAR_K, ...o }: FigureOptions = {}): Point {
  const y = 122 + 50 * k
  shadow(S.g, x, y - 1, 20 * k)
  return acted(S, who, x, y, { k, ...o })
}

/** How tall one, two or three foes stand between the two, how far apart, and how much smaller the outer ones are. */
const TALL = [112, 90, 84] as const
const APART = 48
const BEHIND = 0.82

type Body = Pick<CutInFoe, 'x' | 'y' | 's'>

/** What a combo leaves of the foe of that number: its elements take turns. */
export const markOf = ({ elems, id }: Pick<FusionProps, 'elems' | 'id'>, i: number, since: number): FoeOptions['felled'] => [
  elems[i % elems.length],
  since,
  formOf(id),
]

interface Victim extends Body {
  readonly one: CutInFoe
}

/** Strikes them at these times, one after the other; the last blow leaves the mark of the combo's elements on them. */
function struck(S: CineStage, P: FusionProps, victims: readonly Victim[], blows: readonly number[]): readonly Body[] {
  const last = blows.at(-1) ?? Infinity
  // A light behind them, or they would be lost in a dark place.
  for (const { x, y, s } of victims) glow(S.g, x, y - 0.5 * s, s, light(P.col, 0.4), 0.28)
  for (const victim of victims.toSorted((a, b) => a.y - b.y)) {
    const { one, x, y, s } = victim
    const i = victims.indexOf(victim)
    const since = S.t - 0.03 * i
    const hit = since - (blows.findLast((at) => at <= since) ?? Infinity)
    foe(S, one, { x, y, scale: s / one.s, hit, felled: markOf(P, i, since - last) })
  }
  return victims
}

/** How much smaller than the largest a foe is painted. Small ones come nearer to it, or they would be lost. */
const shareOf = ({ s }: Body, { foes }: FusionProps): number => Math.sqrt(s / Math.max(...foes.map((one) => one.s)))

/** Up to three foes about the point, struck at these times. Tells where each has its feet. */
export function beaten(S: CineStage, P: FusionProps, x: number, y: number, ...blows: readonly number[]): readonly Body[] {
  const some = P.foes.slice(0, 3)
  const [tall, half] = [TALL[some.length - 1] ?? TALL[0], (some.length - 1) / 2]
  const victims = some.map((one, i) => {
    const aside = i - half
    // The middle one is nearest to us.
    const outer = Math.abs(aside) === 1
    return {
      one,
      x: Math.min(x, LW - 40 - APART * half) + APART * aside,
      y: y - (outer ? 18 : aside ? 8 : 0),
      s: (outer ? BEHIND : 1) * tall * shareOf(one, P),
    }
  })
  return struck(S, P, victims, blows)
}

/** Where up to three stand about somebody, and how tall. */
const SIEGE = [
  [-56, 0, 80],
  [60, -2, 80],
  [-96, -20, 62],
] as const

/** Up to three foes on both sides of somebody at the point, struck at these times. */
export function besieging(S: CineStage, P: FusionProps, x: number, y: number, ...blows: readonly number[]): readonly Body[] {
  const victims = SIEGE.slice(0, P.foes.length).map(([aside, back, tall], i) => ({
    one: P.foes[i],
    x: x + aside,
    y: y + back,
    s: tall * shareOf(P.foes[i], P),
  }))
  return struck(S, P, victims, blows)
}

/**
 * Two on both sides of what `between` paints, each facing the other; the one numbered `close` is near us, the other far off, and the
 * middle between them lies at `x`. Tells where their hands are.
 */
export function onBothSides(
  S: CineStage,
  pair: readonly Somebody[],
  close: number,
  how: (i: number) => FigureOptions,
  between: (x: number) => void,
): readonly [Point, Point] {
  const stand = (i: number, paint: typeof near, x: number): Point =>
    paint(S, pair[i], i ? LW - x : x, { flip: i === 1, ...how(i) })
  const back = stand(1 - close, far, 30)
  between(close ? 136 : 184)
  const front = stand(close, near, 60)
  return close ? [back, front] : [front, back]
}
