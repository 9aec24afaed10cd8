// The painted surfaces of the closing clip, and its sets as the cuts show them.
import type { Looks } from '../../look.ts'
import { SURFACES } from './textures/table.ts'

export default {
  'clip-textures': () =>
    Object.entries(SURFACES).map(([label, { paint, w, h }]) => ({
      label,
      size: [w / 2, h / 2],
      paint: (g) => {
        g.scale(0.5, 0.5)
        paint(g, w, h)
      },
    })),
} satisfies Looks
