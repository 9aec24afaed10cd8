// The outfits in all their forms, their showcases and their screens.
import { crisp } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { outfitLook } from '../../../art/people/look-of.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import type { Looks, Scene, Sheet } from '../../../look.ts'
import { wearOutfit } from '../../../world/roster/outfits.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openSupply } from '../hub/hub.ts'
import { outfitShowcase } from './showcase/showcase.ts'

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

const ARMOUR = 'quainyk_vermilion'

const store = (id: string, play = '0.3'): Scene =>
  rich((ui) => {
    const { state } = ui.game!
    Object.assign(state, { jade: 5000, outfits: ['dashas_snowball', 'veklaith_ginkgo'] })
    state.shop.intro = true
    wearOutfit(ui.game!, 'dashas', 'dashas_snowball')
    openSupply(ui, 'fashion', id)
  }, play)

export default {
  'outfit-forms': () =>
    Object.entries(OUTFITS).flatMap(([id, { lookF }]) => [
      forms(id, outfitLook(id, 'm')!),
      ...(lookF ? [forms(`${id}, a woman`, outfitLook(id, 'f')!)] : []),
    ]),
  'outfit-stages': () =>
    Object.keys(OUTFITS).map((id) => ({
      label: id,
      size: [304, 412],
      paint: (g) => {
        crisp(g, () => g.drawImage(outfitShowcase(id, false), 0, 0, 304, 412))
        Gfx.drawFigure(g, outfitLook(id)!, 186, 378, 3)
      },
    })),
  'outfit-store': store(ARMOUR),
  'outfit-store-gift': store('grobrax_trashlord'),
  'outfit-grid': store('veklaith_ginkgo', 'KeyF 0.5'),
  'outfit-buy': store(ARMOUR, 'Enter 0.2'),
  'outfit-bought': store(ARMOUR, 'Enter Enter 0.2'),
  'outfit-films': store(ARMOUR, 'KeyV 1.5'),
  'outfit-entrance': store(ARMOUR, 'KeyV 0.1 Enter 0.1 Enter 0.1 Enter 1.9'),
  'outfit-picture': store(ARMOUR, 'KeyV 0.1 Enter 0.1 Enter 0.1 Enter 0.1 Enter 0.8'),
  'outfit-back': rich((ui) => {
    Object.assign(ui.game!.state.shop, { intro: true, outfitBack: 600 })
    openSupply(ui, 'fashion')
  }, '0.2'),
  'outfit-panel': rich((ui) => {
    ui.game!.state.outfits = []
    ui.openChars('grobrax')
  }, 'ArrowUp Enter ArrowRight 0.5'),
} satisfies Looks
