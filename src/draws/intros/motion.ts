// How things move in an entrance: the pass's flight, glints, cuts, and the pose in which every act ends.
import { type Context, clipped } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { buildOf, FOOT } from '../../art/people/figure/bodies.ts'
import type { Look } from '../../art/people/look.ts'
import * as Kit from '../../cine/cut-ins/kit.ts'
import type { FigureOptions } from '../../cine/stage.ts'
import type { Dir } from '../../world/map-def.ts'
import type { Act, IntroParams } from './table.ts'
import { star4, type TicketOptions, ticket } from './ticket.ts'

const { eOut, hx, lerp, rgba, seg, sm } = Kit
const { sin, PI } = Math
const WHITE = '#ffffff'

/** Where the hero's feet are in the last shot. */
export const CX = 186
export const CY = 218
export const CARD = { x: CX, y: CY } as const
/** The line on which close busts stand. */
export const BASELINE = Kit.FLOOR + 8

export const bustTop = (baseline: number, size: number): number => baseline - size

type Ease = (k: number) => number
type Place = readonly [x: number, y: number]

export interface PathPoint extends Kit.Point {
  /** How much of the time has passed. */
  readonly k: number
}

/** A point of an arc that is `lift` high in its middle. */
export function along(
  t: number,
  t0: number,
  t1: number,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  lift = 0,
  ease: Ease = sm,
): PathPoint {
  const k = seg(t, t0, t1)
  const e = ease(k)
  return { x: lerp(x0, x1, e), y: lerp(y0, y1, e) - lift * sin(PI * e), k }
}

/** Sparks where something was `ago` seconds before. */
export function sparkTrail(g: Context, at: (ago: number) => Kit.Point | undefined, n: number, col: string): void {
  for (let i = 1; i <= n; i++) {
    const point = at(0.022 * i)
    const left = 1 - i / (n + 1)
    if (point) star4(g, point.x + 5 * hx(i, 1, 67) - 2.5, point.y + 5 * hx(i, 2, 67) - 2.5, 1.5 + 2.5 * left, rgba(col, left))
  }
}

/** The pass in the colours of this draw. */
export const pass = (g: Context, { standard }: IntroParams, x: number, y: number, o: TicketOptions = {}): void =>
  ticket(g, x, y, { ...o, standard })

export interface FlyOptions extends Pick<TicketOptions, 's' | 'rot' | 'spin'> {
  readonly lift?: number
  readonly ease?: Ease
  readonly spin0?: number
  /** The colour of its sparks. */
  readonly trail?: string
}

/** The pass tumbles from one place to another between two times, and rests there. */
export function fly(
  S: Kit.CineStage,
  P: IntroParams,
  t: number,
  t0: number,
  t1: number,
  from: Place,
  to: Place,
  o: FlyOptions = {},
): PathPoint | undefined {
  const at = (ago: number): PathPoint | undefined =>
    t - ago < t0 ? undefined : along(t - ago, t0, t1, ...from, ...to, o.lift, o.ease)
  const point = at(0)
  if (!point) return undefined
  const { x, y, k } = point
  if (k < 1) sparkTrail(S.g, at, 10, o.trail ?? '#ffecb0')
  pass(S.g, P, x, y, { s: o.s, rot: (o.rot ?? 0) * k, spin: o.spin ?? (o.spin0 ?? 0) + 9 * t * (1 - k) })
  return point
}

export function twinkle(g: Context, x: number, y: number, r: number, a: number): void {
  if (a <= 0) return
  Kit.addGlow(g, x, y, 1.2 * r, '#fff4d0', 0.6 * a)
  star4(g, x, y, r, rgba(WHITE, a))
}

/** The burst of a blow. */
export function spark(g: Context, x: number, y: number, r: number, col: string, a: number): void {
  if (a <= 0) return
  Kit.addGlow(g, x, y, r, col, 0.6 * a)
  Kit.lighter(g, () => {
    for (let i = 0; i < 8; i++) Kit.ray(g, rgba(col, a), 1, x, y, (i * PI) / 4 + 0.3, i % 2 ? 0.6 * r : r)
  })
  star4(g, x, y, 0.45 * r, rgba(WHITE, a))
}

export function zoom(g: Context, cx: number, cy: number, factor: number, draw: () => void): void {
  Kit.placed(g, cx * (1 - factor), cy * (1 - factor), 0, factor, draw)
}

/** The last shot's camera, `k` seconds into it: it draws back from the hero for `seconds`. */
export const settle = (g: Context, k: number, seconds: number, draw: () => void, from = 1.1): void =>
  zoom(g, CX, 150, lerp(from, 1, eOut(k / seconds)), draw)

export const clip = (g: Context, x: number, y: number, w: number, h: number, draw: () => void): void =>
  clipped(g, { x, y, w, h }, draw)

/** A blink of light at each of the times. */
export function cuts(g: Context, t: number, times: readonly number[]): void {
  for (const time of times) if (t >= time) Kit.flash(g, WHITE, 0.45 * (1 - (t - time) / 0.12))
}

/** Paints one shot, `k` seconds after it began. */
export type Shot = (S: Kit.CineStage, P: IntroParams, k: number) => void

/** An act of shots that change at the times; the last one has no end. `marked` are the changes that get a blink of light. */
export const shots =
  (times: readonly number[], list: readonly Shot[], marked = times): Act =>
  (S, P) => {
    const i = times.filter((time) => S.t >= time).length
    S.g.save()
    list[i](S, P, S.t - (times[i - 1] ?? 0))
    S.g.restore()
    cuts(S.g, S.t, marked)
  }

/** The lit spot under the pose, `r` to each side, with the hero's shadow in it. */
export function stand(g: Context, col: string, r = 30): void {
  Kit.placed(g, CX, CY - 1, 0, 1, () => {
    g.scale(1, 0.2)
    Kit.addGlow(g, 0, 0, 2.2 * r, col, 0.7)
    Kit.ring(g, rgba(col, 0.8), 3, 0, 0, 1.3 * r)
    Kit.ell(g, 'rgba(0, 0, 0, 0.4)', 0, 0, 0.75 * r, 0.7 * r)
  })
}

/** Where a hand of the pose is: 1 on the right, −1 on the left. */
export function hand({ look }: IntroParams, side: 1 | -1): Kit.Point {
  const { shW, wrist, hand: length } = buildOf(look)
  return { x: CX + side * Math.round(2 * shW + 3), y: CY - Math.round(2 * (FOOT - wrist - length / 2)) }
}

export interface PoseOptions extends Pick<FigureOptions, 'v' | 'tint' | 'ta' | 'a' | 'flip'> {
  readonly x?: number
  readonly y?: number
  /** False neither blinks nor breathes. */
  readonly live?: boolean
}

/** The hero's large figure, which blinks and breathes. */
export function pose(S: Kit.CineStage, P: IntroParams, { x = CX, y = CY, live = true, ...o }: PoseOptions = {}): void {
  const { g } = S
  const T = S.T + P.seed
  const v: Look | undefined = live && T % 4.1 < 0.13 ? { ...o.v, closed: true } : o.v
  const figure = Gfx.figureCanvas(S.look(P.look, v), 2)
  const picture = o.tint ? Kit.tinted(figure, o.tint, o.ta ?? 1) : figure
  const { width, height } = picture
  const breath = live && sin((2 * PI * T) / 3.4) > 0.15 ? 1 : 0
  const waist = Math.round(2 * buildOf(P.look).waist)
  const rows = (from: number, to: number, up: number): void =>
    g.drawImage(picture, 0, from, width, to - from, -width / 2, from - 2 * FOOT - up, width, to - from)
  Kit.placed(g, Math.round(x), Math.round(y), 0, 1, () => {
    g.globalAlpha *= o.a ?? 1
    if (o.flip) g.scale(-1, 1)
    rows(waist - 1, height, 0)
    rows(0, waist, breath)
  })
}

/** The pass beside a hand of the pose; it rises and sinks by `bob`. */
export function held(
  { g, T }: Kit.CineStage,
  P: IntroParams,
  side: 1 | -1,
  o: TicketOptions & { readonly bob?: number } = {},
): void {
  const { x, y } = hand(P, side)
  pass(g, P, x + 5 * side, y + (o.bob ?? 0) * sin(2 * T), { s: 0.9, glow: 0.6, rot: -0.4, ...o })
}

/** The hero's walking sprite on its shadow. */
export function walker(S: Kit.CineStage, P: IntroParams, dir: Dir, frame: number, x: number, y: number): void {
  Kit.shadow(S.g, x, y - 1, 14)
  S.sprite(P.look, dir, frame, x, y)
}
