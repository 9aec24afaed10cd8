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

/** The foes' flash for those hits, `len` seconds each. */
export const flashOf = (P: Foes, t: number, at: number, step: number, len: number): number =>
  P.foes.some((_, i) => t >= at + i * step && t < at + i * step + len) ? 0.5 : 0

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
