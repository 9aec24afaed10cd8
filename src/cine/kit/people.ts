// People in films: where their hands are, and arms for close-ups.
//
// How a film shows somebody who acts
//   S.fig('dashas', x, floor, { k: 2, s: 0.7, pose: 'kneel' })            one of POSES (art/people/figure/pose.ts)
//   S.fig('dashas', x, floor, { pose: 'run', flip: true })                they face the viewer's right; `flip` turns them
//   S.fig('dashas', x, floor, { pose: between('stand', 'sink', k) })      a move, as `k` runs from 0 to 1
//   S.fig('dashas', x, floor, { pose: stride(S.t) })                      somebody who runs
//   S.fig('dashas', x, floor, { pose: walking(S.t) })                     or somebody who walks
//   S.fig('dashas', x, floor, { behind: true })                           seen from behind, in any pose
//   S.fig('dashas', x, floor, { s: 0.7, ...leaving(S.t) })                who walks away from us; `fleeing` runs
//   const hand = handOf(S, 'dashas', x, floor, { k: 2, pose: 'strike' })  with the options of `S.fig`: what they hold is painted there
//   grip(S, 'dashas', x, floor, { k: 2, pose: 'strike' })                 and then the fist closes over it
//   S.fig('dashas', x, floor, { s: lerp(0.6, 0.9, k), grows: true })      who comes nearer: without it each size is painted anew
//   S.fig('dashas', x, floor, { v: { gaze: -1 } })                        eyes to the left; without it they look where they act
//   shadow(S.g, x, floor, 30)                                             goes before whoever stands on a floor
//   S.bust('dashas', x, foot, 144, { reach: 1 })                          a portrait with a fist raised at the viewer's right
// A pose stands on its lowest point, below the hips: raise `floor` for a leap. `npm run look -- poses-of/dashas` shows them all.
// Films are rehearsed every 0.1 seconds (cut-ins: 0.08), and what was not seen there is painted while the film plays: let a pose and
// a face last that long together. Moves of `between` may be quicker. Everybody breathes and blinks by themselves.
//
// Everybody stands in the light of the place that `S.bg` or `S.soft` painted. `S.lamp({ at, colour, shadow, … })` gives a shot that
// paints its own place a light, or lets a fire or a spell take over; `S.lamp(undefined)` is plain daylight.
import type { Context } from '../../art/canvas.ts'
import { dark } from '../../art/colours.ts'
import { buildOf, FOOT } from '../../art/people/figure/bodies.ts'
import { between, POSES, type Pose, type PoseName, skeletonOf } from '../../art/people/figure/pose.ts'
import type { Look } from '../../art/people/look.ts'
import { ell, placed, poly, rect } from '../../art/shapes.ts'
import type { CineStage, FigureOptions, Who } from '../stage.ts'

export { between }

interface Point {
  readonly x: number
  readonly y: number
}

/** There and back, and longest at both ends: a leg is quick on its way. */
const swing = (t: number): number => 2 * (0.5 - Math.abs(1 - (t % 2))) + 0.5

/** Somebody runs, or walks, at so many steps a second. */
export const stride = (t: number, pace = 4): Pose => between('run', 'runOn', swing(pace * t))
export const walking = (t: number, pace = 2.4): Pose => between('walk', 'walkOn', swing(pace * t))

type Away = Required<Pick<FigureOptions, 'behind' | 'flip' | 'pose' | 'grows'>>

function away(step: 'tread' | 'flee', t: number): Away {
  return { behind: true, grows: true, flip: t % 2 >= 1, pose: between('stand', step, Math.sin(Math.PI * (t % 1))) }
}

export const leaving = (t: number, pace = 2.4): Away => away('tread', pace * t)
export const fleeing = (t: number, pace = 4): Away => away('flee', pace * t)

const WEAPON = /^(sword|naginata|glaive|cane|greatsword)\b/

/** The `v` of somebody whose weapon the film paints by itself, or whose hands are free. */
export const unarmed = ({ look }: { readonly look: Look }): Look => ({ acc: look.acc?.filter((one) => !WEAPON.test(one)) })

/** The shadow of somebody `w` wide whose feet are at the point. */
export function shadow(g: Context, x: number, y: number, w: number): void {
  ell(g, 'rgba(0, 0, 0, 0.35)', x, y, w / 2, 2 + w / 16)
}

/** A hand of somebody who is drawn with the same arguments: 1 is the one that strikes, on the side that they face. */
export function handOf(S: CineStage, who: Who, x: number, y: number, o: FigureOptions = {}, side: 1 | -1 = 1): Point {
  const hand = handAt(S.look(who, o.v), 0, 0, (o.k || 1) * (o.s || 1), side, o.pose ?? 'stand')
  return { x: x + (o.flip ? -hand.x : hand.x), y: y + hand.y }
}

/** Draws that hand again, over what was painted in it; or the whole arm, over somebody whom it holds. */
export function grip(S: CineStage, who: Who, x: number, y: number, o: FigureOptions = {}, side: 1 | -1 = 1, whole = false): void {
  const { g } = S
  const look = S.look(who, o.v)
  const { sh, shW, armW, wrist, hand } = buildOf(look)
  const { pose = 'stand' } = o
  const bones = skeletonOf(look, typeof pose === 'string' ? POSES[pose] : pose)
  const u = (o.k || 1) * (o.s || 1)
  const turned = o.flip ? -u : u
  const [inner, outer] = [24 + side * (shW - armW), 24 + side * (shW + 2)]
  const end = wrist + hand + 0.8
  const elbow = sh + 0.5 * (wrist - sh)
  const rows = whole ? [sh + 3, elbow - 2, elbow + 2, end] : [wrist - 0.6, end]
  g.save()
  g.beginPath()
  for (const [px, py] of [
    ...rows.map((row) => [inner, row] as const),
    ...rows.toReversed().map((row) => [outer, row] as const),
  ]) {
    const [fx, fy] = bones.arm(side > 0 ? 1 : 0, px, py)
    g.lineTo(Math.round(x) + (fx - 24) * turned, Math.round(y) + (fy - FOOT) * u)
  }
  g.clip()
  S.fig(who, x, y, o)
  g.restore()
}

/** A point of the 48 × 96 grid of a figure that stands on (x, y), where a unit of the grid is `u` pixels. */
export const figAt = (x: number, y: number, u: number, fx: number, fy: number): Point => ({
  x: x + (fx - 24) * u,
  y: y + (fy - FOOT) * u,
})

/** A hand of such a figure: 1 is the viewer's right. With `flip` both change places. */
export function handAt(look: Look, x: number, y: number, u: number, side: 1 | -1, pose?: PoseName | Pose): Point {
  const { shW, wrist, hand } = buildOf(look)
  const [fx, fy] = [24 + side * (shW + 1.5), wrist + hand / 2]
  if (!pose) return figAt(x, y, u, fx, fy)
  return figAt(x, y, u, ...skeletonOf(look, typeof pose === 'string' ? POSES[pose] : pose).arm(side > 0 ? 1 : 0, fx - side, fy))
}

/** An arm in its sleeve through the points x, y, x, y, …: the shoulder, the elbow and the wrist. */
export function arm(
  g: Context,
  joints: readonly number[],
  w: number,
  [sleeve, cuff, hand]: readonly [string, string, string],
): void {
  const [bentX, bentY, x, y] = joints.slice(-4)
  const atWrist = (paint: () => void): void => placed(g, x, y, Math.atan2(y - bentY, x - bentX), 1, paint)
  const [palm, edge] = [0.5 * w, dark(hand, 0.4)]
  atWrist(() => {
    ell(g, edge, palm, 0, palm + 1, 0.8 * palm + 1)
    ell(g, hand, palm, 0, palm, 0.8 * palm)
    for (const gap of [-0.25, 0.2]) rect(g, edge, 1.2 * palm, gap * w, 0.8 * palm, 1)
  })
  // It is a third wider at the shoulder.
  for (const [col, rim] of [
    [dark(sleeve, 0.4), 1],
    [sleeve, 0],
  ] as const) {
    for (let i = 0; i + 3 < joints.length; i += 2) {
      const [fromX, fromY, toX, toY] = joints.slice(i, i + 4)
      const half = (at: number): number => (0.5 + (0.17 * (joints.length - 2 - at)) / (joints.length - 2)) * w + rim
      placed(g, fromX, fromY, Math.atan2(toY - fromY, toX - fromX), 1, () => {
        const length = Math.hypot(toX - fromX, toY - fromY)
        ell(g, col, 0, 0, half(i), half(i))
        poly(g, col, [0, -half(i), length, -half(i + 2), length, half(i + 2), 0, half(i)])
      })
    }
  }
  atWrist(() => rect(g, cuff, -3, -0.5 * w - 1, 5, w + 2))
}
