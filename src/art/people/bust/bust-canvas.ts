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

/** The bust as a canvas of size × size pixels. Nobody paints into it. */
export function bustCanvas(look: Look, size: number): HTMLCanvasElement {
  const unit = size / 64
  return memoPixels(look, `b${size}`, size, size, (g) => {
    const p = pen(g, unit, 0, (look.bustY ?? 0) * unit)
    if (look.style) {
      specialBust(p, look)
      return
    }
    const tones = paletteOf(look)
    bustBackHair(p, tones, look)
    bustBody(p, tones, look)
    bustBodyAcc(p, tones, look)
    backAcc(p, tones, look)
    hairCap(p, tones, look)
    paintHead(p, tones, look)
  })
}

/** The middle of an eye in units of the bust's 64-unit grid, for glints and tears on a drawn bust. */
export function bustEye(look: Look, side: -1 | 1): { x: number; y: number } {
  const { x, y } = faceEye(look, side)
  return { x, y: y + (look.bustY ?? 0) }
}
