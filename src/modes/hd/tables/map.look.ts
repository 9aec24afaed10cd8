// The arena's map without anybody on it.
import type { Looks } from '../../../look.ts'
import { drawDecor, drawMap } from '../../../map/draw.ts'
import { mapLayer } from '../../../map/layers.ts'
import { drawFx } from '../../../map/lights.ts'
import { perron } from './map.ts'

const { w, h } = perron()
const size = [32 * w, 32 * h] as const

export default {
  'hd-map': {
    size,
    paint(g, t) {
      const map = perron()
      const layer = mapLayer(map)
      drawMap(g, map, 0, 0, t, ...size)
      for (const sprite of layer.sprites.toSorted((a, b) => a.sort - b.sort)) {
        drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y)
      }
      drawFx(g, layer, 0, 0, t, ...size, () => true)
    },
  },
} satisfies Looks
