// Paints the bust of a look, once for each size.
import { pen } from '../../pen.ts'
import { specialBust } from '../creature/special-bust.ts'
import { backAcc } from '../head/behind-head.ts'
import { paintHead } from '../head/face.ts'
import { faceEye } from '../head/face-shape.ts'
import { bustBackHair, hairCap } from '../head/hair.ts'
import type { Look } from '../look.ts'
import { memoPixels } from '../memo.ts'
import { paletteOf } from '../palette.ts'
import { bustBody } from './body.ts'
import { bustBodyAcc } from './chest.ts'
import { ARM_REACH, type ArmSide, raisedArm } from './raised-arm.ts'

/** So many units of the bust's grid of 64 a picture with a raised arm is wider at its left and right. */
export const roomOf = (reach?: ArmSide): readonly [left: number, right: number] =>
  reach ? [reach === -1 ? ARM_REACH : 5, reach === 1 ? ARM_REACH : 5] : [0, 0]

/** The bust as a canvas of size × size pixels, or wider with a `reach`. Nobody paints into it. */
export function bustCanvas(look: Look, size: number, reach?: ArmSide): HTMLCanvasElement {
  const unit = size / 64
  const [left, right] = roomOf(reach).map((units) => Math.round(units * unit)) as [number, number]
  return memoPixels(look, `b${size}${reach ?? ''}`, left + size + right, size, (g) => {
    const p = pen(g, unit, left, (look.bustY ?? 0) * unit)
    if (look.style) {
      specialBust(p, look)
      return
    }
    const tones = paletteOf(look)
    bustBackHair(p, tones, look)
    bustBody(p, tones, look)
    bustBodyAcc(p, tones, look)
    backAcc(p, tones, look)
    if (reach) raisedArm(p, tones, look, reach)
    hairCap(p, tones, look)
    paintHead(p, tones, look)
  })
}

/** The middle of an eye in units of the bust's 64-unit grid, for glints and tears on a drawn bust. */
export function bustEye(look: Look, side: -1 | 1): { x: number; y: number } {
  const { x, y } = faceEye(look, side)
  return { x, y: y + (look.bustY ?? 0) }
}
