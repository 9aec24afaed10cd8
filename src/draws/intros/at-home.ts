// Heroes at home: the place that their own picture shows, and what they are known for doing there.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { light } from '../../art/colours.ts'
import { LH, LW, lerp, rgba, seg } from '../../art/numbers.ts'
import { between } from '../../art/people/figure/pose.ts'
import type { Look } from '../../art/people/look.ts'
import { lookWithout } from '../../art/people/look-of.ts'
import { placed, rect } from '../../art/shapes.ts'
import { shine } from '../../cine/cut-ins/art/props.ts'
import { elementLamp } from '../../cine/cut-ins/art/stage.ts'
import { stageEdges } from '../../cine/cut-ins/art/strokes.ts'
import { handOf, shadow } from '../../cine/kit/people.ts'
import { layer } from '../../cine/kit/pictures.ts'
import * as Eidolons from '../../cine/pictures/gallery.ts'
import type { CineStage, FigureOptions, Who } from '../../cine/stage.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS } from '../../core/elements.ts'
import { getLang } from '../../core/language.ts'
import { DEEDS, type Deed } from './deeds.ts'

const SOFT = 3
/** Out of focus: whatever stands in it is behind the hero, and no part of them. */
const blurred = (key: string): HTMLCanvasElement =>
  layer(`home|${key}|${getLang()}`, LW, LH, (own) => {
    const small = memoryCanvas(Math.round(LW / SOFT), LH / SOFT)
    const { width, height } = small
    context2d(small).drawImage(Eidolons.pic(key).raw, 0, -0.1 * height, width, 1.15 * height)
    own.imageSmoothingEnabled = true
    own.drawImage(small, 0, 0, LW, LH)
    rect(own, 'rgba(6, 10, 28, 0.25)', 0, 0, LW, LH)
  })

export interface HomeOptions {
  /** As near as this, and out of focus. */
  readonly near?: number
  /** Which part shows of what is too wide, from 0 at the left to 1. */
  readonly pan?: number
}

/** Fills the stage with the place of a hero's picture. */
export function home(S: CineStage, id: string, { near, pan = 0.5 }: HomeOptions = {}): void {
  const { g } = S
  const key = Eidolons.keyOf(id, S.game)
  if (!Eidolons.has(key)) return S.bg('hill', S.T)
  const [left, right] = stageEdges(g)
  const [w, h] = [LW, LH].map((size) => (size * (near ?? 1) * (right - left)) / LW)
  g.save()
  g.imageSmoothingEnabled = w !== LW
  g.drawImage(near ? blurred(key) : Eidolons.pic(key).raw, lerp(left, right - w, pan), 0.6 * (LH - h), w, h)
  g.restore()
}

/** A rim of light round somebody who is then drawn with the same arguments. A tube would swallow a thinner one. */
export function rim(S: CineStage, who: Who, x: number, y: number, o: FigureOptions, tint: string, w = 2): void {
  for (const [dx, dy] of [
    [-w, 0],
    [w, 0],
    [0, -w],
  ])
    S.fig(who, x + dx, y + dy, { ...o, tint, ta: 1 })
}

const FLOOR = 228
const GREETING: Deed = { to: 'open' }

/** The hero does it at `t` 0, before a place that is there already. Tells how they stand, for whatever is put into their hands. */
export function deed(S: CineStage, hero: Look, id: string, t: number, edge = 2): { x: number; y: number; how: FigureOptions } {
  const { g, T } = S
  const { from = 'stand', to, x = 150, v, then, free, behind, before } = DEEDS[id] ?? GREETING
  const { col } = ELEMENTS[CHARS[id].elem]
  elementLamp(S, col, x)
  const worn = { ...(free && { acc: lookWithout(hero, free).acc }), ...(t >= 0 && then?.()) }
  const how = { k: 2, s: 0.92, pose: between(from, to, seg(t, -0.1, 0)), v: { ...worn, ...v } }
  const done = {
    g,
    S,
    T,
    t,
    k: Math.sqrt(seg(t, 0, 0.5)),
    hand: handOf(S, hero, x, FLOOR, how),
    x,
    y: FLOOR - 96,
    who: hero,
    how,
  }
  // The place darkens, and a light behind them shows who does it.
  const [left, right] = stageEdges(g)
  rect(g, rgba('#060a1c', 0.35 * done.k), 2 * left - LW, -LH, 2 * (right - left) + 2 * LW, 3 * LH)
  shine(g, x, FLOOR - 106, 120, light(col, 0.45), 0.3 + 0.45 * done.k)
  // Dark boots need a floor to stand out from.
  placed(g, x, FLOOR - 8, 0, 1, () => {
    g.scale(1, 0.35)
    shine(g, 0, 0, 110, light(col, 0.25), 0.5)
  })
  behind?.(done)
  shadow(g, x, FLOOR - 1, 70)
  rim(S, hero, x, FLOOR, how, light(col, 0.5), edge)
  S.fig(hero, x, FLOOR, how)
  before?.(done)
  return { x, y: FLOOR, how }
}
