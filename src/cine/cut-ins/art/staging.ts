// Whom a skill's film aims at, and when they are hit.
import type { Context } from '../../../art/canvas.ts'
import { lerp } from '../../../art/numbers.ts'
import type { Look } from '../../../art/people/look.ts'
import type { ElementId } from '../../../core/elements.ts'
import type { CutInCast, CutInFoe, HeroProps } from '../tables.ts'
import { BURST } from './bursts.ts'

type Foes = Pick<CutInCast, 'foes'>

export interface Point {
  readonly x: number
  readonly y: number
}

const leftToRight = (P: Foes): CutInFoe[] => P.foes.toSorted((a, b) => a.x - b.x)

/** Beside the hero's arm, and from there on as far as the stage shows. */
const ROW = { from: 157, narrow: 152, wide: 190 }
/** How much taller than in the battle a foe is, alone and in a row, and its height at most: the camera has to come near. */
const LARGER = [1.65, 1.4] as const
const TALLEST = 118

/** The foes as a skill's film has them: near the hero in either layout, and each nearer to us than the one before. */
export function facing(foes: readonly CutInFoe[], wide: boolean): CutInFoe[] {
  const room = wide ? ROW.wide : ROW.narrow
  const sum = foes.reduce((all, { s }) => all + s, 0)
  const k = Math.min(LARGER[foes.length > 1 ? 1 : 0], Math.max(1.05, room / (0.7 * sum)))
  const span = Math.min(0.85 * k, room / sum)
  let x = ROW.from + Math.min(20, (room - span * sum) / 2)
  const places = new Map(
    leftToRight({ foes }).map((one) => {
      x += span * one.s
      return [one, x - (span * one.s) / 2]
    }),
  )
  return foes.map((one, i) => ({
    ...one,
    x: places.get(one)!,
    y: 170 + (8 * i) / foes.length,
    s: Math.min(TALLEST, k * one.s),
    painted: one.s,
  }))
}

/** The foe in the middle, or a place where one might stand. */
export const mainFoe = (P: Foes): Omit<CutInFoe, 'u'> & Partial<CutInFoe> =>
  leftToRight(P)[Math.floor((P.foes.length - 1) / 2)] ?? { x: 210, y: 150, s: 40 }

/** The main foe between the two leftmost of the others. */
export function blastOrder(P: Foes): CutInFoe[] {
  const others = leftToRight(P)
  const main = others.splice(Math.floor((others.length - 1) / 2), 1)
  return [...others.slice(0, 1), ...main, ...others.slice(1, 2)]
}

/** The ally whom the skill helps and where it stands; the acting hero when there is no other. */
export function mateOf(P: HeroProps): { look: Look; x: number; self: boolean } {
  const mate = P.allies.find(({ u }) => u !== P.u)
  return mate ? { look: mate.look, x: 232, self: false } : { look: P.look, x: 84, self: true }
}

/** A burst on every foe: on the first at the time `at`, on each next one `step` seconds later. */
export function hitAll(g: Context, P: Foes, t: number, at: number, step: number, kind: ElementId): void {
  P.foes.forEach(({ x, y, s }, i) => {
    const since = t - at - i * step
    if (since > 0) BURST[kind](g, x, y - 0.4 * s, s, since, i)
  })
}

/** Where a thing is that leaves `tip` at `start` and hops over the first, the middle and the last foe; nowhere from `end` on. */
export function hopPath(
  { foes }: Foes,
  tip: Point,
  start: number,
  hop: number,
  t: number,
): { pos: Point | undefined; targets: CutInFoe[]; end: number } {
  const targets = foes.length ? [0, Math.floor(foes.length / 2), foes.length - 1].map((i) => foes[i]) : []
  const end = start + targets.length * hop
  if (t < start || !targets.length) return { pos: tip, targets, end }
  if (t >= end) return { pos: undefined, targets, end }
  const stops = [tip, ...targets.map(({ x, y, s }) => ({ x, y: y - 0.5 * s }))]
  const k = (t - start) / hop
  const i = Math.min(Math.floor(k), targets.length - 1)
  const q = k - i
  const [from, to] = stops.slice(i)
  return { pos: { x: lerp(from.x, to.x, q), y: lerp(from.y, to.y, q) - 24 * Math.sin(q * Math.PI) }, targets, end }
}
