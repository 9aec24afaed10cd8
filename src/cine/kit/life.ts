// Figures of films live without a painting of their own: they breathe by a pixel, and lids come down over their eyes.
import type { Context } from '../../art/canvas.ts'
import { buildOf, FOOT, onFigure } from '../../art/people/figure/bodies.ts'
import { type Pose, skeletonOf } from '../../art/people/figure/pose.ts'
import { faceEye, hiddenEye } from '../../art/people/head/face-shape.ts'
import type { Look } from '../../art/people/look.ts'
import { accOf, paletteOf } from '../../art/people/palette.ts'
import { rect } from '../../art/shapes.ts'

/** Seconds from one blink to the next, how long it takes, and how long a breath is. */
const BLINKS = 3.7
const BLINK = 0.13
const BREATH = 3.4

/** Everybody has a clock of their own, by their place among the actors. */
export const inhales = (T: number, actor: number): boolean => Math.sin((2 * Math.PI * T) / BREATH + 2.1 * actor) > 0.15
export const blinks = (T: number, actor: number): boolean => (T + 1.37 * actor) % BLINKS < BLINK

const OVER_EYES = ['glasses', 'roundglasses', 'shades', 'goggles', 'visor', 'blindfold', 'eyepatch', 'patchl', 'onimask', 'tuglolmask', 'vyrnmask'] as const // biome-ignore format: one list

/** A head that leans further has no level lids. */
const LEVEL = 14

/** Whether lids can come down over somebody's eyes. */
export const canBlink = (look: Look, { lean, head }: Pose): boolean =>
  !look.closed && !look.style && !look.face && Math.abs(lean + head) < LEVEL && !OVER_EYES.some((name) => accOf(look, name))

/** Closes the eyes of a figure whose picture lies on the box, with its feet at the origin and `size` pixels to a unit. */
export function closeEyes(
  g: Context,
  picture: HTMLCanvasElement,
  [left, top, w]: readonly [left: number, top: number, w: number, h: number],
  look: Look,
  pose: Pose,
  size: number,
): void {
  const build = buildOf(look)
  const bones = skeletonOf(look, pose)
  const at = (x: number, y: number): readonly [number, number] => {
    const spot = onFigure(build, x, y)
    const [fx, fy] = bones.head(spot.x, spot.y)
    return [(fx - 24) * size, (fy - FOOT) * size]
  }
  const unit = build.hu * size
  const scale = picture.width / w
  // The skin beside the nose, in the light that falls on it.
  const [skinX, skinY] = at(29, 37.2)
  const skin = [Math.floor((skinX - left) * scale), Math.floor((skinY - top) * scale), 1, 1] as const
  const [width, height] = [Math.round(7.8 * unit), Math.round(7.4 * unit)]
  for (const side of [-1, 1] as const) {
    if (side === hiddenEye(look)) continue
    const eye = faceEye(look, side)
    const [x, y] = at(eye.x, eye.y).map(Math.round)
    const from = x - Math.round(width / 2)
    g.drawImage(picture, ...skin, from, y - Math.round(height / 2), width, height)
    rect(g, paletteOf(look).lash, from, y + Math.round(0.4 * unit), width, Math.max(1, Math.round(unit)))
  }
}
