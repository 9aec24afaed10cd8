// The outfits in all their forms.
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { outfitLook } from '../../../art/people/look-of.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import type { Looks, Sheet } from '../../../look.ts'

const DIRS = ['down', 'left', 'up'] as const

const forms = (label: string, look: Look): ReturnType<Sheet>[number] => ({
  label,
  size: [300, 290],
  paint: (g) => {
    Gfx.drawPortrait(g, look, 2, 2, 140)
    Gfx.drawFigure(g, look, 220, 284, 3)
    g.imageSmoothingEnabled = false
    for (const [i, dir] of DIRS.entries()) g.drawImage(Gfx.spriteCanvas(look, dir, 0), 4 + 46 * i, 190)
  },
})

export default {
  'outfit-forms': () =>
    Object.entries(OUTFITS).flatMap(([id, { lookF }]) => [
      forms(id, outfitLook(id, 'm')!),
      ...(lookF ? [forms(`${id}, a woman`, outfitLook(id, 'f')!)] : []),
    ]),
} satisfies Looks
