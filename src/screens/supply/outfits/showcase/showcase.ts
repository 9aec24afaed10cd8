// The backdrop before which an outfit is shown: painted once, at half the size of the store's showcase.
import { context2d, mkCanvas } from '../../../../art/canvas.ts'
import { Cache } from '../../../../core/cache.ts'
import { OUTFITS } from '../../../../core/content/wardrobe.ts'
import type { ScenePainter } from './brushes.ts'
import { blast, eclipse, mine, street, trashking } from './fires.ts'
import { beach, ginkgo, plum, snow } from './gardens.ts'
import { boutique, chapel, netcafe, stage, walk } from './rooms.ts'

export const SHOW = { x: 166, y: 40, w: 304, h: 412 }
export const WIDE_SHOW = { x: 73, y: 40, w: 396, h: 412 }

export const SCENES: Readonly<Record<string, ScenePainter>> = {
  snow,
  plum,
  stage,
  chapel,
  beach,
  netcafe,
  ginkgo,
  boutique,
  street,
  blast,
  trashking,
  eclipse,
  walk,
  mine,
}

const showCache = new Cache<HTMLCanvasElement>(64)

/** Nobody paints into it. An outfit without a known scene stands in the snow. */
export const outfitShowcase = (id: string, wide: boolean): HTMLCanvasElement =>
  showCache.get(wide ? `${id}_w` : id, () => {
    const { w, h } = wide ? WIDE_SHOW : SHOW
    const canvas = mkCanvas(w / 2, h / 2)
    const paint = SCENES[OUTFITS[id]?.scene ?? ''] ?? snow
    paint(context2d(canvas), w / 2, h / 2)
    return canvas
  })
