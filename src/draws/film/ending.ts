// What a hero does at home: a gesture of their own, with their own thing. The scenes of the guild's film end so, and other films show
// it of whoever has no scene there.
//
//   Kit.ENDINGS.gabesku = {
//     ground: (S) => S.bg('city', S.T),
//     pose: Kit.acts([0, 'kneel'], [0.4, 'open']),          from these seconds of the beat on
//     holds: ({ g }, t, hand) => banner(g, hand.x, hand.y),
//   }
//
// The plate with the name takes the stage's left down to row 127, the words under it all below row 226.
import type { Pose, PoseName } from '../../art/people/figure/pose.ts'
import type { Look } from '../../art/people/look.ts'
import { between, flash, grasp, handOf, type Point, seg, shadow } from '../../cine/cut-ins/kit.ts'
import type { CineStage, FigureOptions } from '../../cine/stage.ts'

export interface Ending {
  /** Fills the stage, and lights it. */
  readonly ground: (S: CineStage) => void
  readonly pose: (t: number) => PoseName | Pose
  /** The gesture begins anew after so many seconds. */
  readonly again?: number
  readonly wears?: (hero: Look, t: number) => Look | undefined
  /** Where their feet are, when not on the floor. */
  readonly at?: (S: CineStage, t: number) => Point & Pick<FigureOptions, 'rot'>
  readonly flip?: boolean
  readonly hands?: readonly (1 | -1)[]
  readonly holds?: (S: CineStage, t: number, ...hands: Point[]) => void
  readonly behind?: (S: CineStage, t: number, feet: Point) => void
  readonly before?: (S: CineStage, t: number, feet: Point, ...hands: Point[]) => void
}

/** By hero. */
export const ENDINGS: Record<string, Ending | undefined> = {}

/** Where they stand on the floor. */
const FEET = { x: 200, y: 224 } as const
/** Seconds from one pose to the next. */
const TURN = 0.12

/** Poses that follow one another, each from its second on. Those of the figure's own names are joined by a move. */
export const acts =
  (...rows: readonly (readonly [from: number, pose: PoseName | Pose])[]): Ending['pose'] =>
  (t) => {
    const i = Math.max(
      0,
      rows.findLastIndex(([from]) => t >= from),
    )
    const [[from, pose], before] = [rows[i], rows[i - 1]?.[1]]
    if (typeof pose !== 'string' || typeof before !== 'string' || t - from >= TURN) return pose
    return between(before, pose, (t - from) / TURN)
  }

/** `rim` is the light on the hero's back. */
export function playEnding(S: CineStage, hero: Look, own: Ending, rim: string): void {
  const { g } = S
  const { ground, pose, again, wears, at, flip, hands = [1], holds, behind, before } = own
  const t = again ? S.t % again : S.t
  ground(S)
  const { x, y, rot = 0 } = at?.(S, t) ?? { ...FEET, rot: 0 }
  const feet = { x, y }
  behind?.(S, t, feet)
  if (!at) shadow(g, x, y, 62)
  const o = { k: 3, s: 0.7, pose: pose(t), v: wears?.(hero, t), flip, rot }
  S.fig(hero, x - 1, y, { ...o, tint: rim, ta: 1 })
  S.fig(hero, x, y, o)
  grasp(S, hero, x, y, o, { hands, holds: holds && ((...held) => holds(S, t, ...held)) })
  before?.(S, t, feet, ...hands.map((side) => handOf(S, hero, x, y, o, side)))
  flash(g, '#ffffff', 0.7 * (1 - seg(S.t, 0, 0.15)))
}
