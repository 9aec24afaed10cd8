// Where a great attack ends: the place that its act has shown, out of focus behind those who are hit or helped.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { BAR, LH, LW, rgba, WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { glow } from '../../../art/shapes.ts'
import { type CineStage, paintMoment } from '../../stage.ts'
import { askForMarks, charged, elementLamp, type Marks } from '../art/stage.ts'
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
let owner: { readonly cast: CutInCast; readonly wide: boolean; readonly seen: boolean; readonly marks: Marks } | undefined

/** Paints the end of the act without anybody in it; tells what it has left of the foes. */
function endOf<P extends CutInCast>({ g, game, T, t, i }: CineStage, cast: P, { act, d }: CutInDef<P>): Marks {
  const marks: Marks = new Map()
  const scene = (S: CineStage): void => {
    S.deserted = true
    askForMarks(S, marks)
    elementLamp(S, cast.col)
    act(S, cast)
  }
  paintMoment(g, scene, { T: T - t, t: d, d, i }, game)
  return marks
}

/** Keeps what is on the stage, out of focus and darkened by `dim`. */
function soften({ canvas }: Context, col: string, dim: number): void {
  const { small, whole } = placeStages()
  for (const own of [small, whole]) {
    own.imageSmoothingEnabled = true
    own.imageSmoothingQuality = 'high'
  }
  const { width, height } = small.canvas
  const [seen, rows] = [canvas.width, height - 2]
  small.drawImage(canvas, 0, BAR, seen, SEEN, 0, 0, width, height)
  whole.drawImage(small.canvas, 0, 0, width, rows, 0, BAR - RAISED, seen, SEEN)
  whole.drawImage(small.canvas, 0, rows - 1, width, 2, 0, BAR - RAISED + SEEN - 1, seen, RAISED + 2)
  whole.fillStyle = rgba(dark(col, 0.85), dim)
  whole.fillRect(0, 0, seen, LH)
}

/**
 * Paints it over the whole stage, with the element's light on its floor; `dim` darkens it.
 * Tells what the act has left of the foes.
 */
export function sceneOfAct<P extends CutInCast>(S: CineStage, cast: P, def: CutInDef<P>, dim: number): Marks {
  const { g } = S
  const wide = !!g._wide
  // Where films are rehearsed nobody sees it, but no canvas may be made later.
  const seen = g.canvas.width >= LW
  const { whole } = placeStages()
  if (owner?.cast !== cast || owner.wide !== wide || owner.seen !== seen) {
    owner = { cast, wide, seen, marks: endOf(S, cast, def) }
    if (seen) soften(g, cast.col, dim)
  }
  if (seen) g.drawImage(whole.canvas, wide ? -WIDE_SHIFT : 0, 0)
  charged(S, cast.col)
  return owner.marks
}

/** A light behind everybody who is hit, so that they stand out from any place. */
export function haloes(g: Context, { foes, col }: CutInCast): void {
  for (const { x, y, s } of foes) glow(g, x, y - 0.5 * s, 1.1 * s, light(col, 0.5), 0.35)
}
