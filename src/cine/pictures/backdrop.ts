// A hero's picture over the whole stage, as far as its eidolons have brought it.
import { type Context, clipped, crisp } from '../../art/canvas.ts'
import { eOut, hx, rgba } from '../../art/numbers.ts'
import { hgrad, lighter, rect, ring } from '../../art/shapes.ts'
import { HGT, W } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { layer } from '../kit/pictures.ts'
import { type Assembly, type EidolonView, PIECES, view } from './assembly.ts'
import { nodes } from './jigsaw.ts'
import { clipDisc, fade } from './kit/strokes.ts'
import { keyOf, liveFrame, pic } from './picture.ts'
import { drawFlight, drawSeams, drawSelection, drawSnap, hole, WARM_LIGHT } from './pieces.ts'

export interface BackdropOptions {
  asm?: Assembly | null
  /** The slot to outline, and whether it has the keys. */
  sel?: number
  focus?: boolean
  /** The outfit whose picture it is; null for none, the worn one when absent. */
  outfit?: string | null
}

/** The light of a change doesn't spill into the margins of the wide layout. */
const inPicture = (c: Context, paint: () => void): void => clipped(c, { x: 0, y: 0, w: W, h: HGT }, paint)

function drawGround(c: Context, key: string, t: number, { colorK, decorK, lifeK }: EidolonView): void {
  const lay = (image: HTMLCanvasElement): void => crisp(c, () => c.drawImage(image, 0, 0, W, HGT))
  if (colorK < 1) lay(pic(key).grayD)
  if (colorK <= 0) return
  const frame = decorK > 0 || lifeK > 0 ? liveFrame(key, t, decorK, lifeK) : pic(key).colorD
  if (colorK >= 1) {
    lay(frame)
    return
  }
  // The colour spreads from the first piece.
  const [x, y] = nodes()[0]
  const reach = Math.max(1, 820 * eOut(colorK))
  clipDisc(c, x, y, reach, () => lay(frame))
  inPicture(c, () => lighter(c, () => ring(c, rgba(WARM_LIGHT, 0.55 * (1 - colorK)), 6, x, y, reach)))
}

function drawSweep(c: Context, lifeK: number): void {
  const middle = -200 + 1040 * lifeK
  const edge = rgba('#ffdc8c', 0)
  const light = [
    [0, edge],
    [0.5, rgba('#ffe6aa', 0.35)],
    [1, edge],
  ] as const
  inPicture(c, () => lighter(c, () => hgrad(c, middle - 160, middle + 160, 0, HGT, light)))
}

function drawSparkles(c: Context, decorK: number): void {
  lighter(c, () => {
    for (let i = 0; i < 26; i++) {
      const col = rgba('#fff0c8', Math.sin(Math.PI * decorK) * (0.4 + 0.6 * hx(i, 5, 71)))
      rect(c, col, Math.round(10 + 440 * hx(i, 3, 71)), Math.round(60 + 380 * hx(i, 4, 71)), 2, 2)
    }
  })
}

/** Only for a hero that has a picture. */
export function backdrop(
  ui: UI,
  c: Context,
  hero: string,
  eid: number,
  { asm, sel, focus = false, outfit }: BackdropOptions = {},
): EidolonView {
  const key = keyOf(hero, ui.game ?? undefined, outfit)
  const state = view(eid, asm)
  const { shown, colorK, decorK, lifeK } = state
  drawGround(c, key, ui.t, state)
  drawSeams(c, 'plain', (1 - lifeK) * (colorK > 0 ? 0.8 : 0.65))
  if (pic(key).scene.seams === 'gold') drawSeams(c, 'gold', lifeK)
  if (lifeK > 0 && lifeK < 1) drawSweep(c, lifeK)
  if (decorK > 0 && decorK < 1) drawSparkles(c, decorK)
  for (let slot = shown; slot < PIECES; slot++) hole(ui, c, slot)
  if (sel !== undefined && !asm) drawSelection(c, sel, ui.t, focus, sel < shown)
  const snapping = asm?.current('snap')
  if (snapping) drawSnap(c, snapping.n, snapping.p)
  const flying = asm?.current('fly')
  if (flying) drawFlight(c, key, flying.n, flying.p)
  return state
}

const dusk = (a: number): string => rgba('#040616', a)

/** Darkens the picture under the character screen's column, its top bar and its hints. */
export function shade(c: Context, { left, vw }: UI): void {
  const column = layer('picture-shade column', 210, HGT, (g, w, h) =>
    hgrad(g, 0, w, 0, h, [
      [0, dusk(0.86)],
      [0.7, dusk(0.5)],
      [1, dusk(0)],
    ]),
  )
  const band = (h: number, top: number, bottom: number): HTMLCanvasElement =>
    layer(`picture-shade ${vw} ${h}`, vw, h, (g) => fade(g, 0, h, dusk(top), dusk(bottom), 0, vw))
  c.drawImage(column, left, 0)
  c.drawImage(band(58, 0.82, 0), left, 0)
  c.drawImage(band(40, 0, 0.8), left, HGT - 40)
}
