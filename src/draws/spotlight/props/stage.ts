// The dark stage with its spotlights, and the pose in which every guest's turn ends.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import type { Who } from '../../../cine/stage.ts'
import type { PathId } from '../../../core/elements.ts'

const { cl, ell, glow, hx, LH, LW, lerp, lighter, placed, rect, rgba, seg, vgrad } = Kit
const { sin, PI } = Math

/** The middle of the stage. */
export const CX = 160
export const CY = 120
/** Where the beams land. */
const BOARDS = 196

/** The dark stage. `dim` is how much of its own light it has. */
export function stageFloor(g: Context, dim: number): void {
  vgrad(g, 0, LH, [
    [0, '#0a0a20'],
    [1, '#04040c'],
  ])
  const iron = rgba('#343a5c', dim)
  for (let i = g._wide ? -2 : 0; i < (g._wide ? 11 : 9); i++) rect(g, iron, 18 + 36 * i, 19, 3, 18)
  rect(g, iron, 0, 16, LW, 3)
  const r = g._wide ? 224 : 170
  ell(g, rgba('#2a1a4a', 0.9 * dim + 0.1), CX, BOARDS, r, 0.26 * r)
}

/** A spotlight's beam from the ceiling to the boards, `width` to each side where it lands. */
export function beam(g: Context, x: number, colour: string, a: number, width = 46): void {
  if (!(a > 0)) return
  lighter(g, () => {
    Kit.poly(g, rgba(colour, 0.18 * a), [x - 8, 0, x + 8, 0, x + width, BOARDS, x - width, BOARDS])
    g.translate(x, BOARDS)
    g.scale(1, 0.26)
    glow(g, 0, 0, 1.4 * width, colour, 0.55 * a)
  })
}

/** Dust that drifts in a beam at `x`. */
export function motes(g: Context, x: number, T: number, a: number): void {
  if (!(a > 0)) return
  for (let i = 0; i < 22; i++) {
    const fallen = (0.05 * T * (0.5 + hx(i, 1, 19)) + hx(i, 2, 19)) % 1
    const half = lerp(8, 42, fallen)
    const spot = x + half * (2 * hx(i, 3, 19) - 1) + 3 * sin(0.8 * T + i)
    const shown = a * sin(PI * fallen) * (0.35 + 0.45 * sin(1.6 * T + 2.1 * i) ** 2)
    rect(g, rgba('#fff6e0', shown), Math.round(spot), Math.round(BOARDS * fallen), hx(i, 4, 19) > 0.8 ? 2 : 1, 1)
  }
}

/** A Path's sign that lies on the floor. */
export function pathStencil(g: Context, path: PathId | undefined, x: number, y: number, colour: string, a: number): void {
  if (!path || !(a > 0)) return
  placed(g, x, y, 0, 1, () => {
    g.scale(1.6, 0.42)
    g.globalAlpha *= cl(0.55 * a)
    Gfx.pathIcon(g, path, -16, -16, 32, colour)
  })
}

/** Four photographs taken from the foot of the stage in the first 1.4 seconds. */
export function camFlashes(g: Context, t: number): void {
  for (const [i, x] of [304, 18, 296, 26].entries()) {
    const k = seg(t, 0.35 + 0.28 * i, 0.5 + 0.28 * i)
    if (k <= 0 || k >= 1) continue
    const [y, a] = [222 - 3 * i, 0.9 * (1 - k)]
    lighter(g, () => {
      glow(g, x, y, 9, '#ffffff', a)
      rect(g, rgba('#ffffff', a), x - 6, y, 12, 1)
      rect(g, rgba('#ffffff', a), x, y - 6, 1, 12)
    })
  }
}

/** Where the bust of a pose stands, and how large it is. */
export const POSE = { x: 130, y: 250, size: 166 } as const

export interface PoseShot {
  /** What differs from the hero's look. */
  readonly v?: Look
  /**
   * Painted before the bust, and after it. The right part of the stage is free for what the hero shows, but the jury's card covers
   * the rows from 138 to 162 there.
   */
  readonly behind?: () => void
  readonly before?: () => void
}

/** The last beat of a turn: the hero close, in a beam of a colour, while the hall takes photographs. */
export function poseShot(S: Kit.CineStage, hero: Who, colour: string, { v, behind, before }: PoseShot = {}): void {
  const { g, t, d } = S
  stageFloor(g, 0.5)
  beam(g, CX, colour, 1, 70)
  S.lamp({ at: [340, 40], colour: light(colour, 0.5), reach: 150, shadow: '#181238', depth: 0.5 })
  behind?.()
  S.bust(hero, POSE.x, POSE.y, POSE.size, { v })
  before?.()
  // Half a bar has room for all four of them.
  camFlashes(g, d < 1.2 ? 2 * t : t)
  Kit.vignette(g, 0.4)
}
