// The moves that most skills' films share: a hero on the floor, foes who reel, bursts on them, a throw, spent charges.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { eOut, LW, lerp, rgba, seg } from '../../../art/numbers.ts'
import { mirrored, type Pose, type PoseName, poseOf } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { hgrad, lighter, path, rect, type Stop } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { grip, handOf, shadow } from '../../kit/people.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInCast, CutInFoe, HeroProps } from '../tables.ts'
import { formOf } from './aftermath.ts'
import { BURST } from './bursts.ts'
import { arc } from './props.ts'
import { type FoeOptions, foe, hero } from './stage.ts'
import { blastOrder, mainFoe, mateOf, type Point } from './staging.ts'
import type { Stroke } from './strokes.ts'

/** The row of the heroes' feet, just behind the lower band, and that of an ally's chest. */
export const FEET = 214
export const MATE_CHEST = 144

type Body = Pick<CutInFoe, 'x' | 'y' | 's'>

export const during = (t: number, from: number, to: number): boolean => t > from && t < to

/** From 0 to 1, fast at first. */
export const eased = (t: number, from: number, to: number): number => eOut(seg(t, from, to))

/** 1 until `from`, nothing from `to` on. */
export const waning = (t: number, from: number, to: number): number => 1 - seg(t, from, to)

/** Rises from nothing to 1 and falls again while `k` runs from 0 to 1. */
export const hump = (k: number): number => Math.sin(Math.PI * k)

export const chestOf = ({ x, y, s }: Body): Point => ({ x, y: y - 0.4 * s })

/** The place of something thrown over an arch `high` pixels high. */
export const thrown = (from: Point, to: Point, k: number, high = 0): Point => ({
  x: lerp(from.x, to.x, k),
  y: lerp(from.y, to.y, k) - high * hump(k),
})

/** Where the hands are of those whom a deserted place lacks: what they hold is gone with them. */
const NOWHERE: Point = { x: -2000, y: -2000 }

/** Draws somebody in a pose or without, and tells where the hand is that they strike with. */
export function acted(S: CineStage, who: Pick<CutInAlly, 'look'>, x: number, y: number, o: FigureOptions = {}): Point {
  hero(S, who, x, y, o)
  return S.deserted ? NOWHERE : handOf(S, who.look, x, y, { k: 2, ...o })
}

/** The same for somebody on the floor. */
export const standing = (S: CineStage, who: Pick<CutInAlly, 'look'>, x: number, s: number, o: FigureOptions = {}): Point =>
  acted(S, who, x, FEET, { s, ...o })

/** The same, with something in that hand or in `both`: `paint` draws it there, and the fists close over it. */
export function holding(
  S: CineStage,
  who: Pick<CutInAlly, 'look'>,
  x: number,
  s: number,
  o: FigureOptions,
  paint: (hand: Point) => void,
  both = false,
): Point {
  const hand = standing(S, who, x, s, o)
  paint(hand)
  for (const side of both ? ([-1, 1] as const) : ([1] as const)) grip(S, who.look, x, FEET, { k: 2, s, ...o }, side)
  return hand
}

/** Somebody seen whole between the black bands, with the feet on the lower one and room for a raised arm. */
export const WHOLE = { y: 212, s: 0.82 } as const

/** Draws somebody so, and tells where the hand is. */
export function whole(S: CineStage, who: Pick<CutInAlly, 'look'>, x: number, o: FigureOptions = {}): Point {
  shadow(S.g, x, WHOLE.y - 2, 52)
  return acted(S, who, x, WHOLE.y, { s: WHOLE.s, ...o })
}

/** How somebody strikes at the time `blow`: the arm goes back, comes down and rests. */
export function striking(t: number, blow: number, how: PoseName = 'strike'): { pose: PoseName } {
  if (!during(t, blow - 0.28, blow + 0.36)) return { pose: 'proud' }
  return { pose: t < blow - 0.04 ? 'raise' : how }
}

/** How somebody holds out a hand between two times. */
export const reaching = (t: number, from: number, to: number, how: PoseName = 'reach'): { pose: PoseName } => ({
  pose: during(t, from, to) ? how : 'proud',
})

/** How somebody breaks the card that floats before them, and who they are steps out of it. */
export const breakingCard = (t: number, broken: number): { pose: PoseName } => ({
  pose: t < broken - 0.12 ? 'reach' : t < broken ? 'raise' : t < broken + 0.24 ? 'thrust' : t < broken + 0.5 ? 'open' : 'proud',
})

/** The hand without a weapon tells what the mouth says. */
const SPEAKS = poseOf([4, 3, [-36, -132], [6, 2], [-7, -1], [8, 1]], 'speaks')

/** A hand beside the face, with something in it that all shall see. */
export const SHOWING = poseOf([-2, 0, [-8, -4], [38, 156], [-6, 0], [6, 0]], 'shows')

/** How a member of a combo acts: it speaks from the time `line` on, and strikes a blow that lands at the time `blow`. */
export function acting(t: number, line: number, blow = Infinity): FigureOptions {
  if (t > blow - 0.24) return { pose: t < blow ? 'raise' : 'strike' }
  return during(t, line + 0.1, line + 0.75) ? { pose: SPEAKS, v: { mouth: 'open' } } : {}
}

/** Both hands before the chest, with something small in them. */
export const HUGGING = poseOf([-2, 6, [-14, 74], [14, -74], [-6, 0], [6, 0]], 'hugs')

/** Something carried before the chest in both hands. */
export const CARRYING = poseOf([-3, 4, [30, 84], [26, 88], [-12, -4], [12, 2]], 'carries')

/** The free fist goes up once the help is there. */
const GLAD = mirrored('lift')
const helped = ({ t, d }: CineStage, at = 0.5 * d, pose: PoseName | Pose = GLAD): FigureOptions =>
  t < at ? {} : { pose, v: { mood: 'smile' } }
/** Those who stand in a row are glad one after the other, each in a way of their own, and with this hand. */
const GLADLY: readonly (readonly [PoseName | Pose, 1 | -1])[] = [
  [GLAD, -1],
  ['lift', 1],
  ['cheer', -1],
]
/** Whoever is helped alone shows it in one of these ways. */
const JOY = [GLAD, 'cheer', 'proud', 'open'] as const

/** The chest of somebody who is helped, and the hand that goes up then. */
interface Helped extends Point {
  readonly hand: Point
}

/** Help arrives in a pillar of light, which stands behind whoever gets it. */
function arrival({ g, t, d }: CineStage, x: number, half: number, col: string, at = 0.5 * d): void {
  const a = 0.7 * eased(t, at, at + 0.1) * (1 - 0.7 * seg(t, at + 0.15, d))
  if (a <= 0) return
  const [bright, gone] = [rgba(light(col, 0.3), a), rgba(col, 0)]
  const wide = half * lerp(0.3, 1, eased(t, at, at + 0.2))
  const pillar: readonly Stop[] = [
    [0, gone],
    [0.35, rgba(col, 0.5 * a)],
    [0.5, bright],
    [0.65, rgba(col, 0.5 * a)],
    [1, gone],
  ]
  lighter(g, () => {
    hgrad(g, x - wide, x + wide, 0, FEET, pillar)
    arc(g, bright, 2, x, FEET - 2, half * (0.6 + seg(t, at, d)), 8)
  })
}

/** Draws the ally whom the skill helps, unless it is the hero; tells where the chest of either is, and the hand that acts. */
export function helpedAlly(S: CineStage, P: HeroProps, how: PoseName | Pose = JOY[P.id.length % JOY.length]): Helped {
  const mate = mateOf(P)
  arrival(S, mate.x, 44, P.col)
  const chest = { x: mate.x, y: MATE_CHEST }
  if (mate.self) return { ...chest, hand: chest }
  const glad = { flip: true, ...helped(S, undefined, how) }
  standing(S, mate, mate.x, 0.66, glad)
  return { ...chest, hand: handOf(S, mate.look, mate.x, FEET, { k: 2, s: 0.66, ...glad, pose: how }, how === GLAD ? -1 : 1) }
}

/** Up to three allies beside the hero. */
export const otherAllies = (P: CutInCast): CutInAlly[] => P.allies.filter(({ u }) => u !== P.u).slice(0, 3)

/** The hero's other allies, each at one of three places and glad from the time `at` on; tells where they are. */
export function onlookers(S: CineStage, P: HeroProps, places: readonly number[], s: number, at = 0.5 * S.d): Helped[] {
  return otherAllies(P).map((ally, i) => {
    const [pose, side] = GLADLY[i]
    arrival(S, places[i], 30, P.col, at + 0.08 * i)
    standing(S, ally, places[i], s, helped(S, at + 0.08 * i, pose))
    const hand = handOf(S, ally.look, places[i], FEET, { k: 2, s, pose }, side)
    return { x: places[i], y: FEET - 106 * s, hand }
  })
}

/** The `v` of a hero without the thing that the film paints by itself. */
export const without = ({ look }: Pick<HeroProps, 'look'>, thing: string): Look => ({ acc: lookWithout(look, thing).acc })

/** Seconds since the last of these blows reached the foe of that number. */
function sinceBlow({ t }: CineStage, i: number, blows: readonly number[]): number {
  const since = t - 0.03 * i
  return since - (blows.findLast((at) => at <= since) ?? Infinity)
}

/** How a great attack leaves the foe of that number after the last of its blows. */
const felledBy = (S: CineStage, { u, id }: CutInCast, i: number, blows: readonly number[]): FoeOptions['felled'] => [
  u.elem,
  S.t - 0.03 * i - (blows.at(-1) ?? Infinity),
  formOf(id),
]

/** The foes, one after the other struck at each of these times of the act, in rising order. */
export function reeling(S: CineStage, P: CutInCast, ...blows: readonly number[]): void {
  for (const [i, one] of P.foes.entries()) foe(S, one, { hit: sinceBlow(S, i, blows) })
}

/** The same by a great attack: the last blow leaves its element's mark on them. */
export function felling(S: CineStage, P: CutInCast, ...blows: readonly number[]): void {
  for (const [i, one] of P.foes.entries()) foe(S, one, { hit: sinceBlow(S, i, blows), felled: felledBy(S, P, i, blows) })
}

/** How much of a stage's height one, two or three foes take. */
const TALL = [104, 84, 68] as const

/** The share of its size at which a foe is so tall if it is the tallest. Smaller ones come nearer to it, or they would be lost. */
const scaled = ({ s }: Body, { foes }: CutInCast, tall: number): number =>
  tall / Math.sqrt(s * Math.max(...foes.map((one) => one.s)))

/** Where `victims` has its foes: their feet, the middle of the row and the height of the tallest. */
export function rowOf({ foes, u }: CutInCast, x: number, y: number): { middle: number; tall: number; feet: Point[] } {
  const row = foes.slice(0, 3)
  const tall = TALL[row.length - 1] ?? TALL[0]
  // Who is knocked down lies further out than they stood.
  const room = (u.elem === 'phys' ? 0.72 : 0.42) * tall
  const middle = Math.min(x, LW - 4 - 23 * (row.length - 1) - room)
  return { middle, tall, feet: row.map((_, i) => ({ x: middle + 46 * (i - (row.length - 1) / 2), y: y - 6 * (i % 2) })) }
}

/**
 * Those who are struck at these times, where an act paints a place of its own: up to three about the point, and larger there.
 * Tells where their middle is, for `strokeThrough` and `chestOf`.
 */
export function victims(S: CineStage, P: CutInCast, x: number, y: number, ...blows: readonly number[]): Body {
  const row = P.foes.slice(0, 3)
  const { middle, tall, feet } = rowOf(P, x, y)
  for (const [i, one] of row.entries()) {
    foe(S, one, {
      ...feet[i],
      scale: scaled(one, P, tall),
      hit: sinceBlow(S, i, blows),
      felled: felledBy(S, P, i, blows),
    })
  }
  return { x: middle, y, s: tall }
}

/** The same where somebody at `x` leaves room for them: on one side, or on both. An ultimate's film has them so by itself. */
export function around(S: CineStage, P: CutInCast, x: number, ...blows: readonly number[]): void {
  if (x < 130 || x > 190) {
    victims(S, P, x < 130 ? 254 : 70, 206, ...blows)
    return
  }
  for (const [i, one] of P.foes.slice(0, 4).entries()) {
    // A second one on the same side stands further out, and the first comes nearer.
    const paired = P.foes.length > i + 2 || i > 1
    const aside = i > 1 ? 132 : paired ? 78 : 108
    foe(S, one, {
      x: i % 2 ? x - aside : x + aside,
      y: i < 2 ? 202 : 208,
      scale: scaled(one, P, paired ? 64 : P.foes.length > 1 ? 84 : 100),
      hit: sinceBlow(S, i, blows),
      felled: felledBy(S, P, i, blows),
    })
  }
}

/** A burst on a foe's chest from the act's time `at`, `share` of the foe's size. */
export function burstOn({ g, t }: CineStage, kind: ElementId, body: Body, at: number, share = 1, i = 0): void {
  const { x, y } = chestOf(body)
  if (t > at) BURST[kind](g, x, y, share * body.s, t - at, i)
}

/** The foes that a blast catches beside the main one. */
export const flanksOf = (P: CutInCast): CutInFoe[] => blastOrder(P).filter((one) => one !== mainFoe(P))

type Blow = readonly [at: number, share: number]

/** Bursts on the main foe and on those beside it. */
export function blastOn(S: CineStage, P: CutInCast, kind: ElementId, onMain: Blow, onOthers: Blow): void {
  const main = mainFoe(P)
  for (const [i, one] of blastOrder(P).entries()) burstOn(S, kind, one, ...(one === main ? onMain : onOthers), i)
}

/** One of the charges that an enhanced attack spends, in the row above the hero's head. */
export function chargePip(g: Context, x: number, col: string, a: number): void {
  rect(g, rgba(col, a), x, 61, 7, 3)
}

/** A glowing crack of `n` zigzags that opens as `k` runs from 0 to 1. */
export function floorCrack(g: Context, from: Point, to: Point, n: number, k: number, col: string, a: number): void {
  if (!(k > 0 && a > 0)) return
  const corners = [from.x, from.y]
  for (let i = 0; i < n; i++) {
    const { x, y } = thrown(from, to, (k * (i + 1)) / n)
    corners.push(x, y + (i % 2 ? -4 : 4))
  }
  lighter(g, () => {
    path(g, rgba('#ff4a10', 0.3 * a), 7, corners)
    path(g, rgba(col, a), 3, corners)
    path(g, rgba('#fff0c0', a), 1, corners)
  })
}

/** A cut through a foe's chest along an angle; it reaches so many of the foe's heights to either side. */
export function strokeThrough(body: Body, angle: number, reach = 0.9): Stroke {
  const { x, y } = chestOf(body)
  const dx = reach * body.s * Math.cos(angle)
  const dy = reach * body.s * Math.sin(angle)
  return [x - dx, y - dy, x + dx, y + dy]
}
