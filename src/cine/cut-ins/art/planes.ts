// The planes of a combo's picture: somebody near us, somebody far off, and between them the foes, whom the last blow lifts off the floor.
import { LW } from '../../../art/numbers.ts'
import { shadow } from '../../kit/people.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInCast, CutInFoe, FusionProps } from '../tables.ts'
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

/** How tall one, two or three foes stand between the two, and how far apart. */
const TALL = [112, 92, 80] as const
const APART = 50

type Body = Pick<CutInFoe, 'x' | 'y' | 's'>

type Beaten = (since: number, aside: number, i: number) => FoeOptions

/** Up to three foes about the point, struck at these times and then as `beaten` tells. */
function row(S: CineStage, P: CutInCast, x: number, y: number, blows: readonly number[], beaten: Beaten): Body[] {
  const some = P.foes.slice(0, 3)
  const tall = TALL[some.length - 1] ?? TALL[0]
  const largest = Math.max(...some.map(({ s }) => s))
  const last = blows.at(-1) ?? Infinity
  const places = some.map((one, i) => {
    const aside = i - (some.length - 1) / 2
    // The middle one is nearest to us.
    return {
      one,
      i,
      aside,
      x: Math.min(x, LW - 40) + APART * aside,
      y: y - (aside ? 10 : 0),
      s: tall * Math.sqrt(one.s / largest),
    }
  })
  for (const { one, i, aside, x, y, s } of places.toSorted((a, b) => a.y - b.y)) {
    const since = S.t - 0.04 * Math.abs(aside)
    const struck = blows.findLast((at) => at <= since) ?? Infinity
    foe(S, one, { x, y, scale: s / one.s, hit: since - struck, ...(since > last ? beaten(since - last, aside, i) : undefined) })
  }
  return places
}

/** Up to three foes about the point, whom the last of these blows throws into the air. Tells where each has its feet at first. */
export const swept = (S: CineStage, P: CutInCast, x: number, y: number, ...blows: readonly number[]): Body[] =>
  row(S, P, x, y, blows, (since, aside) => ({ flung: [since, aside] }))

/** The same, but each is left with the mark of one of the combo's elements. */
export const marked = (S: CineStage, P: FusionProps, x: number, y: number, ...blows: readonly number[]): Body[] =>
  row(S, P, x, y, blows, (since, _aside, i) => ({ felled: [P.elems[i % P.elems.length], since] }))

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
