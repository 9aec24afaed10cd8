// The dark stage with its spotlights, and the pose in which every guest's turn ends.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import type { Who } from '../../../cine/stage.ts'
import type { PathId } from '../../../core/elements.ts'

const { cl, ell, glow, hx, LH, LW, lerp, lighter, placed, rect, rgba, seg, vgrad } = Kit
const { sin, PI } = Math

/** The middle of the stage. */
export const CX = 160
export const CY = 120
/** Where the beams land. */
const BOARDS = 196

function paintBoards(g: Context): void {
  vgrad(g, 0, LH, [
    [0, '#070820'],
    [0.62, '#120e2e'],
    [0.8, '#0a081c'],
    [1, '#05040e'],
  ])
  // The folds of the curtain.
  for (let x = -60; x < 380; x += 11) {
    rect(g, rgba('#000008', 0.18 + 0.24 * hx(x + 60, 1, 4)), x, 19, 5, 150)
    rect(g, rgba('#6a5ac8', 0.05), x + 6, 19, 2, 150)
  }
  rect(g, '#242848', 0, 16, LW, 3)
  rect(g, '#3e4470', 0, 16, LW, 1)
  for (let i = g._wide ? -2 : 0; i < (g._wide ? 11 : 9); i++) {
    const x = 18 + 36 * i
    rect(g, '#1c2040', x, 19, 3, 8)
    Kit.poly(g, '#2c3158', [x - 2, 25, x + 5, 25, x + 7, 35, x - 4, 35])
    ell(g, '#8a90d0', x + 1.5, 35, 4.5, 1.5)
  }
  const r = g._wide ? 224 : 170
  for (const [col, drop, share] of [
    ['#04030c', 9, 1.01],
    ['#5a48a0', 3, 1],
    ['#2a2052', 0, 1],
    ['#332864', 1, 0.9],
    ['#2c2258', 2, 0.6],
  ] as const) {
    ell(g, col, CX, BOARDS + drop, share * r, 0.26 * share * r)
  }
}

/** The dark stage. `dim` is how much of its own light it has. */
export function stageFloor(g: Context, T: number, dim = 1): void {
  bgLayer(g, 'spotlight stage', paintBoards)
  rect(g, rgba('#04030c', 0.7 * (1 - cl(dim))), 0, 0, LW, LH)
  for (let i = g._wide ? -2 : 0; i < (g._wide ? 11 : 9); i++) {
    rect(g, rgba('#dce0ff', dim * (0.35 + 0.25 * sin(1.7 * T + 2 * i))), 18 + 36 * i, 35, 3, 1)
  }
}

/** A spotlight's beam from the ceiling to the boards, `width` to each side where it lands. */
export function beam(g: Context, x: number, colour: string, a: number, width = 46): void {
  if (!(a > 0)) return
  const light = g.createLinearGradient(0, 0, 0, BOARDS)
  light.addColorStop(0, rgba(colour, 0.3 * a))
  light.addColorStop(1, rgba(colour, 0.12 * a))
  lighter(g, () => {
    g.fillStyle = light
    for (const share of [1, 0.74]) {
      g.beginPath()
      g.moveTo(x - 8 * share, 0)
      g.lineTo(x + 8 * share, 0)
      g.lineTo(x + width * share, BOARDS)
      g.ellipse(x, BOARDS, width * share, 0.2 * width * share, 0, 0, PI)
      g.fill()
    }
    glow(g, x, 0, 22, '#ffffff', 0.5 * a)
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
      glow(g, x, y, 30, '#dfe8ff', 0.35 * a)
      rect(g, rgba('#ffffff', a), x - 6, y, 13, 1)
      rect(g, rgba('#ffffff', a), x, y - 6, 1, 13)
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
  const { g, t, T, d } = S
  stageFloor(g, T, 0.5)
  beam(g, CX, colour, 1, 70)
  motes(g, CX, T, 0.6)
  S.lamp({ at: [340, 40], colour: light(colour, 0.5), reach: 150, shadow: '#181238', depth: 0.5 })
  behind?.()
  S.bust(hero, POSE.x, POSE.y, POSE.size, { v })
  before?.()
  // Half a bar has room for all four of them.
  camFlashes(g, d < 1.2 ? 2 * t : t)
  Kit.vignette(g, 0.4)
}
