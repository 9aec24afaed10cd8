// Where a great attack ends: the place that its act has shown, out of focus behind those who are hit or helped.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { BAR, LH, LW, WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { flash, glow } from '../../../art/shapes.ts'
import { type CineStage, paintMoment } from '../../stage.ts'
import { charged, elementLamp } from '../art/stage.ts'
import type { CutInCast, CutInDef } from '../tables.ts'

/** How many pixels of the stage become one, and how far up the place moves: its floor has to lie under those who are seen near. */
const SOFT = 4
const RAISED = 30
const SEEN = LH - 2 * BAR

/** One picture for all films, and whose it is. */
let place: Context | undefined
const placeStage = (): Context => (place ??= context2d(memoryCanvas(Math.ceil(WIDE_W / SOFT), SEEN / SOFT)))
let owner: { readonly cast: CutInCast; readonly wide: boolean } | undefined

/** The end of the act without anybody in it, painted small. */
function pictureOf<P extends CutInCast>({ g, game, T, t, i }: CineStage, cast: P, { act, d }: CutInDef<P>): HTMLCanvasElement {
  const wide = !!g._wide
  const own = placeStage()
  const { canvas } = own
  if (owner?.cast === cast && owner.wide === wide) return canvas
  owner = { cast, wide }
  const scene = (S: CineStage): void => {
    S.deserted = true
    elementLamp(S, cast.col)
    act(S, cast)
  }
  paintMoment(g, scene, { T: T - t, t: d, d, i }, game)
  own.imageSmoothingEnabled = true
  own.imageSmoothingQuality = 'high'
  own.drawImage(g.canvas, 0, BAR, g.canvas.width, SEEN, 0, 0, canvas.width, canvas.height)
  return canvas
}

/** Paints it over the whole stage, with the element's light on its floor; `dim` darkens it. */
export function sceneOfAct<P extends CutInCast>(S: CineStage, cast: P, def: CutInDef<P>, dim: number): void {
  const { g } = S
  // Where films are rehearsed nobody sees it, but no canvas may be made later.
  if (g.canvas.width < LW) {
    placeStage()
    charged(S, cast.col)
    return
  }
  const picture = pictureOf(S, cast, def)
  const [x, width] = g._wide ? [-WIDE_SHIFT, WIDE_W] : [0, LW]
  g.save()
  g.imageSmoothingEnabled = true
  g.imageSmoothingQuality = 'high'
  const rows = picture.height - 2
  g.drawImage(picture, 0, 0, picture.width, rows, x, BAR - RAISED, width, SEEN)
  g.drawImage(picture, 0, rows - 1, picture.width, 2, x, BAR - RAISED + SEEN - 1, width, RAISED + 2)
  g.restore()
  flash(g, dark(cast.col, 0.85), dim)
  charged(S, cast.col)
}

/** A light behind everybody who is hit, so that they stand out from any place. */
export function haloes(g: Context, { foes, col }: CutInCast): void {
  for (const { x, y, s } of foes) glow(g, x, y - 0.5 * s, 1.1 * s, light(col, 0.5), 0.35)
}
