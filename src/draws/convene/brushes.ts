// The strokes that the shots of this film share. Places and sizes are pixels of the stage, `a` is an opacity.
import type { Context } from '../../art/canvas.ts'
import type * as R3 from '../../art/raster/r3.ts'
import * as Kit from './kit.ts'

const { cl, LW, rgba } = Kit

/** A picture around the point. */
export function blit(
  g: Context,
  picture: HTMLCanvasElement,
  x: number,
  y: number,
  s: number,
  rot: number,
  a: number,
  op?: GlobalCompositeOperation,
): void {
  if (a <= 0 || s <= 0) return
  Kit.placed(g, x, y, rot, s, () => {
    g.globalAlpha *= cl(a)
    if (op) g.globalCompositeOperation = op
    g.drawImage(picture, -picture.width / 2, -picture.height / 2)
  })
}

/** A star of four points that adds its light. */
export function star(g: Context, x: number, y: number, r: number, col: string, a: number, thin = 0.16): void {
  if (a > 0 && r > 0) Kit.lighter(g, () => Kit.star4(g, x, y, r, rgba(col, a), thin))
}

/** Where a point of the raster's world shows on the stage. */
export function onStage(R: R3.Raster, point: R3.Vec3): Kit.Point | undefined {
  const at = R.project(point)
  return at ? { x: at[0] - Math.floor((R.w - LW) / 2), y: at[1] } : undefined
}

/** A soft light in the raster, a band inside a wide glow of another colour. */
export function beam(
  R: R3.Raster,
  from: R3.Vec3,
  to: R3.Vec3,
  [wide, core]: readonly [number, number],
  [halo, heart]: readonly [R3.Colour, R3.Colour],
  [faint, full]: readonly [number, number],
): void {
  R.streak(from, to, wide, halo, halo, { world: true, a: faint })
  R.streak(from, to, core, heart, heart, { world: true, a: full })
}
