import type { Looks, Painting } from '../look.ts'
import { mapLayout } from '../world/field/layout.ts'
import { MAPS } from '../world/tables.ts'
import { drawDecor, drawMap } from './draw.ts'
import { mapLayer } from './layers.ts'
import { drawFx } from './lights.ts'

/** A whole map without its people, as it is when no flag is set. */
function wholeMap(id: string): Painting {
  const map = mapLayout(id)!
  const size = [32 * map.w, 32 * map.h] as const
  return {
    size,
    paint(g, t) {
      const layer = mapLayer(map)
      drawMap(g, map, 0, 0, t, ...size)
      for (const sprite of layer.sprites.toSorted((a, b) => a.sort - b.sort)) {
        if (!sprite.if) drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y)
      }
      drawFx(g, layer, 0, 0, t, ...size, () => false)
    },
  }
}

export default {
  maps: () => Object.keys(MAPS).map((id) => ({ label: id, ...wholeMap(id) })),
} satisfies Looks
