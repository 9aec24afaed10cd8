import { context2d } from '../art/canvas.ts'
import type { DecorDef } from './decor.ts'
import { spr } from './lands/layer.ts'

/** The pieces that lose something at the right or lower edge of their picture. */
export function cutDecor(decor: Readonly<Record<string, DecorDef>>): string[] {
  const cut: string[] = []
  for (const [key, def] of Object.entries(decor)) {
    for (const v of [null, 1, 2]) {
      const [w, h] = def.size?.(v) ?? [def.w, def.h]
      // A wider canvas shows what a narrow one would lose below and to the right.
      const { side = 0 } = def
      const right = 16 * w + 2 * side
      const cv = spr(right + 12, 16 * h + 12, def.up, (P) => {
        P.at(side, 0)
        def.draw(P, v)
      })
      const { data } = context2d(cv).getImageData(0, 0, cv.width, cv.height)
      let lost = 0
      for (let y = 0; y < cv.height; y++) {
        for (let x = 0; x < cv.width; x++) {
          if ((x > right || y > 16 * h + def.up) && data[4 * (y * cv.width + x) + 3] > 120) lost++
        }
      }
      if (lost > 2) cut.push(`${key} ${v}: ${lost} pixels`)
    }
  }
  return cut
}
