// The playable heroes with the looks that they have in the game.
import { Gfx } from '../../art/gfx.ts'
import type { Looks } from '../../look.ts'
import { CHARS } from './heroes.ts'

export default {
  cast: () =>
    Object.entries(CHARS).map(([id, { look }]) => ({
      label: id,
      size: [192, 196],
      paint: (g) => {
        Gfx.drawPortrait(g, look, 0, 2, 192)
      },
    })),
} satisfies Looks
