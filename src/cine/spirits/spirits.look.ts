// Every spirit: at rest, in a swing, awakened and as a silhouette.
import { vgrad } from '../../art/shapes.ts'
import type { Looks } from '../../look.ts'
import { Ragefleth } from './ragefleth.ts'

export default {
  spirits: () =>
    Object.entries(Ragefleth.ART).map(([id, { owner }]) => ({
      label: id,
      size: [760, 240],
      paint(g, t) {
        vgrad(
          g,
          0,
          240,
          [
            [0, '#141838'],
            [1, '#4a5080'],
          ],
          0,
          760,
        )
        Ragefleth.draw(g, id, 100, 220, 170, { t })
        Ragefleth.draw(g, id, 290, 220, 170, { t: t + 1, swing: 0.8, flip: true })
        Ragefleth.draw(g, Ragefleth.awakeOf(owner)!, 480, 220, 170, { t })
        Ragefleth.draw(g, id, 660, 220, 110, { t, tint: '#04061a' })
      },
    })),
} satisfies Looks
