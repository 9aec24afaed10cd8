// The planes of a combo's picture: somebody near us, somebody far off, and between them the foes.
import { LW } from '../../../art/numbers.ts'
import { shadow } from '../../kit/people.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInFoe, FusionProps } from '../tables.ts'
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
export const markOf = ({ elems }: Pick<FusionProps, 'elems'>, i: number, since: number): FoeOptions['felled'] => [
  elems[i % elems.length],
  since,
]

/**
 * Up to three foes about the point, struck at these times; the last blow leaves the mark of the combo's elements on them.
 * Tells where each has its feet.
 */
export function beaten(S: CineStage, P: FusionProps, x: number, y: number, ...blows: readonly number[]): Body[] {
  const some = P.foes.slice(0, 3)
  const tall = TALL[some.length - 1] ?? TALL[0]
  const largest = Math.max(...some.map(({ s }) => s))
  const last = blows.at(-1) ?? Infinity
  const places = some.map((one, i) => {
    const aside = i - (some.length - 1) / 2
    // The middle one is nearest to us.
    const outer = Math.abs(aside) === 1
    return {
      one,
      i,
      aside,
      x: Math.min(x, LW - 40 - (APART * (some.length - 1)) / 2) + APART * aside,
      y: y - (outer ? 18 : aside ? 8 : 0),
      s: (outer ? BEHIND : 1) * tall * Math.sqrt(one.s / largest),
    }
  })
  for (const { one, i, aside, x, y, s } of places.toSorted((a, b) => a.y - b.y)) {
    const since = S.t - 0.04 * Math.abs(aside)
    const struck = blows.findLast((at) => at <= since) ?? Infinity
    foe(S, one, { x, y, scale: s / one.s, hit: since - struck, felled: markOf(P, i, since - last) })
  }
  return places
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
