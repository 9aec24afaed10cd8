// The planes of the pack's films: somebody near us, somebody far off, and the foes who are struck.
import { light } from '../../../art/colours.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { acted, cl, LW, placed, shadow, sm } = Kit

type Somebody = Pick<Kit.FusionMember, 'look'>
type Foe = Kit.FusionProps['foes'][number]
type Body = Pick<Foe, 'x' | 'y' | 's'>
type Cast = Pick<Kit.FusionProps, 'foes' | 'col'>

/** Somebody seen whole between the black bands, with the feet on the lower one and room for a raised arm. */
export const WHOLE = { y: 212, s: 0.82 } as const

/** Draws somebody so, and tells where the hand is. */
export function whole(S: Kit.CineStage, who: Somebody, x: number, o: Kit.FigureOptions = {}): Kit.Point {
  shadow(S.g, x, WHOLE.y - 2, 52)
  return acted(S, who, x, WHOLE.y, { s: WHOLE.s, ...o })
}

/** How large people are painted there by default. */
const [NEAR_K, FAR_K] = [2.4, 1.4]

/** Somebody close to us, seen from the knees up. Tells where the hand is. */
export const near = (S: Kit.CineStage, who: Somebody, x: number, o: Kit.FigureOptions = {}): Kit.Point =>
  acted(S, who, ...closeUp(x, o))

/** What `near` gives `S.fig`, for whoever paints a hand over what it holds. */
export const closeUp = (
  x: number,
  { k = NEAR_K, ...o }: Kit.FigureOptions = {},
): [x: number, y: number, o: Kit.FigureOptions] => [x, 43 + 93 * k, { k, ...o }]

/** Somebody further back, seen whole: the larger, the nearer they stand. */
export function far(S: Kit.CineStage, who: Somebody, x: number, { k = FAR_K, ...o }: Kit.FigureOptions = {}): Kit.Point {
  const y = 122 + 50 * k
  shadow(S.g, x, y - 1, 20 * k)
  return acted(S, who, x, y, { k, ...o })
}

/** One foe; with `hit` seconds since it was struck it flashes, jolts back and comes to rest. */
export function struckFoe(S: Kit.CineStage, one: Foe, { hit = -1, x = one.x, ...o }: Kit.FoeOptions & { hit?: number }): void {
  const size = one.s * (o.scale ?? 1)
  const jolt = hit < 0.05 ? cl(hit / 0.05) : 1 - sm((hit - 0.05) / 0.4)
  const back = jolt && jolt * (0.16 * size + 1.5 * Math.sin(70 * hit))
  placed(S.g, Math.round(x + back), o.y ?? one.y, 0.2 * jolt, 1, () =>
    Kit.foe(S, one, { ...o, x: 0, y: 0, flash: 0.7 * Kit.dying(hit, 0, 0.18) }),
  )
}

/** Seconds since the last of these blows reached the foe of that number. */
function sinceBlow({ t }: Kit.CineStage, i: number, blows: readonly number[]): number {
  const since = t - 0.03 * i
  return since - (blows.findLast((at) => at <= since) ?? Infinity)
}

/** How much of a stage's height one, two or three foes take in a row, and around somebody. */
const TALL = [104, 84, 68] as const
const BETWEEN = [112, 90, 84] as const

/** Small foes come nearer to the size of the largest, or they would be lost. */
const share = ({ s }: Body, { foes }: Cast): number => Math.sqrt(s / Math.max(...foes.map((one) => one.s)))

/** Where `victims` has its foes: their feet, the middle of the row and the height of the tallest. */
export function rowOf({ foes }: Cast, x: number, y: number): { middle: number; tall: number; feet: Kit.Point[] } {
  const row = foes.slice(0, 3)
  const tall = TALL[row.length - 1] ?? TALL[0]
  const middle = Math.min(x, LW - 4 - 23 * (row.length - 1) - 0.42 * tall)
  return { middle, tall, feet: row.map((_, i) => ({ x: middle + 46 * (i - (row.length - 1) / 2), y: y - 6 * (i % 2) })) }
}

/** Up to three foes in a row about the point, struck at these times. Tells where their middle is. */
export function victims(S: Kit.CineStage, P: Cast, x: number, y: number, ...blows: readonly number[]): Body {
  const { middle, tall, feet } = rowOf(P, x, y)
  for (const [i, one] of P.foes.slice(0, 3).entries())
    struckFoe(S, one, { ...feet[i], scale: (tall * share(one, P)) / one.s, hit: sinceBlow(S, i, blows) })
  return { x: middle, y, s: tall }
}

/** Up to three foes between two members, struck at these times. Tells where each has its feet. */
export function beaten(S: Kit.CineStage, P: Cast, x: number, y: number, ...blows: readonly number[]): readonly Body[] {
  const some = P.foes.slice(0, 3)
  const [tall, half] = [BETWEEN[some.length - 1] ?? BETWEEN[0], (some.length - 1) / 2]
  const bodies = some.map((one, i) => {
    const aside = i - half
    // The middle one is nearest to us.
    const outer = Math.abs(aside) === 1
    return {
      one,
      i,
      x: Math.min(x, LW - 40 - 48 * half) + 48 * aside,
      y: y - (outer ? 18 : aside ? 8 : 0),
      s: (outer ? 0.82 : 1) * tall * share(one, P),
    }
  })
  // A light behind them, or they would be lost in a dark place.
  for (const body of bodies) Kit.glow(S.g, body.x, body.y - 0.5 * body.s, body.s, light(P.col, 0.4), 0.28)
  for (const { one, i, s, ...feet } of bodies.toSorted((a, b) => a.y - b.y))
    struckFoe(S, one, { ...feet, scale: s / one.s, hit: sinceBlow(S, i, blows) })
  return bodies
}

/**
 * Two on both sides of what `between` paints, each facing the other; the one numbered `close` is near us, the other far off, and the
 * middle between them lies at `x`. Tells where their hands are.
 */
export function onBothSides(
  S: Kit.CineStage,
  pair: readonly Somebody[],
  close: number,
  how: (i: number) => Kit.FigureOptions,
  between: (x: number) => void,
): readonly [Kit.Point, Kit.Point] {
  const stand = (i: number, paint: typeof near, x: number): Kit.Point =>
    paint(S, pair[i], i ? LW - x : x, { flip: i === 1, ...how(i) })
  const back = stand(1 - close, far, 30)
  between(close ? 136 : 184)
  const front = stand(close, near, 60)
  return close ? [back, front] : [front, back]
}
