// Paints the full figure of a look, once for each resolution.
import { pen } from '../../pen.ts'
import { backAcc } from '../head/behind-head.ts'
import { paintHead } from '../head/face.ts'
import { hairCap } from '../head/hair.ts'
import type { Look } from '../look.ts'
import { memoPixels } from '../memo.ts'
import { paletteOf } from '../palette.ts'
import { buildOf, FIG_H, FIG_W } from './bodies.ts'
import { figure } from './body.ts'
import { specialFigure } from './creatures.ts'

export function figureBuild(look: Look, k: number): HTMLCanvasElement {
  return memoPixels(look, `f${k}`, FIG_W * k, FIG_H * k, (g) => {
    if (look.style) {
      specialFigure(g, k, look)
      return
    }
    const build = buildOf(look)
    const tones = paletteOf(look)
    figure(pen(g, k, 0, 0), tones, look, build)
    const head = pen(g, build.hu * k, (24 - 32 * build.hu) * k, (build.head - 8 * build.hu) * k)
    head.fig = true
    backAcc(head, tones, look)
    hairCap(head, tones, look)
    paintHead(head, tones, look)
  })
}
