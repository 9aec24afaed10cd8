// Where a great attack ends: the place that its act has shown, out of focus behind those who are hit or helped.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { BAR, LH, LW, rgba, WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { glow } from '../../../art/shapes.ts'
import { type CineStage, paintMoment } from '../../stage.ts'
import { charged, elementLamp } from '../art/stage.ts'
import type { CutInCast, CutInDef } from '../tables.ts'

/** How many pixels of the stage become one, and how far up the place moves: its floor has to lie under those who are seen near. */
const SOFT = 4
const RAISED = 30
const SEEN = LH - 2 * BAR

/** One picture for all films, the small one that it comes from, and whose it is. */
let stages: { readonly small: Context; readonly whole: Context } | undefined
const placeStages = (): NonNullable<typeof stages> =>
  (stages ??= {
    small: context2d(memoryCanvas(Math.ceil(WIDE_W / SOFT), SEEN / SOFT)),
    whole: context2d(memoryCanvas(WIDE_W, LH)),
  })
let owner: { readonly cast: CutInCast; readonly wide: boolean } | undefined

/** The end of the act without anybody in it, out of focus and darkened by `dim`. */
function pictureOf<P extends CutInCast>(
  { g, game, T, t, i }: CineStage,
  cast: P,
  { act, d }: CutInDef<P>,
  dim: number,
): HTMLCanvasElement {
  const wide = !!g._wide
  const { small, whole } = placeStages()
  if (owner?.cast === cast && owner.wide === wide) return whole.canvas
  owner = { cast, wide }
  const scene = (S: CineStage): void => {
    S.deserted = true
    elementLamp(S, cast.col)
    act(S, cast)
  }
  paintMoment(g, scene, { T: T - t, t: d, d, i }, game)
  for (const own of [small, whole]) {
    own.imageSmoothingEnabled = true
    own.imageSmoothingQuality = 'high'
  }
  const { canvas } = small
  const [seen, rows] = [g.canvas.width, canvas.height - 2]
  small.drawImage(g.canvas, 0, BAR, seen, SEEN, 0, 0, canvas.width, canvas.height)
  whole.drawImage(canvas, 0, 0, canvas.width, rows, 0, BAR - RAISED, seen, SEEN)
  whole.drawImage(canvas, 0, rows - 1, canvas.width, 2, 0, BAR - RAISED + SEEN - 1, seen, RAISED + 2)
  whole.fillStyle = rgba(dark(cast.col, 0.85), dim)
  whole.fillRect(0, 0, seen, LH)
  return whole.canvas
}

/** Paints it over the whole stage, with the element's light on its floor; `dim` darkens it. */
export function sceneOfAct<P extends CutInCast>(S: CineStage, cast: P, def: CutInDef<P>, dim: number): void {
  const { g } = S
  // Where films are rehearsed nobody sees it, but no canvas may be made later.
  if (g.canvas.width < LW) placeStages()
  else g.drawImage(pictureOf(S, cast, def, dim), g._wide ? -WIDE_SHIFT : 0, 0)
  charged(S, cast.col)
}

/** A light behind everybody who is hit, so that they stand out from any place. */
export function haloes(g: Context, { foes, col }: CutInCast): void {
  for (const { x, y, s } of foes) glow(g, x, y - 0.5 * s, 1.1 * s, light(col, 0.5), 0.35)
}
