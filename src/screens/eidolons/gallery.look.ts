// The gallery's screen, a picture coming together, and the auras.
import { lookOf } from '../../art/people/look-of.ts'
import { OUTFIT_CUTS } from '../../cine/cut-ins/tables.ts'
import { AURA, aura, figure, sceneOf } from '../../cine/pictures/gallery.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { wearOutfit } from '../../world/roster/outfits.ts'
import { rich } from '../../world/test-rich-save.ts'
import { openEidolonView } from './screen.ts'

/** The hero has `eid` eidolons, of which the player has seen `seen`. */
function give(ui: UI, hero: string, eid: number, seen?: number): void {
  Object.assign(ui.game!.state.roster[hero], { eid, eidSeen: seen })
}

const picture = (hero: string, play: string, eid: number, seen?: number): Looks[string] =>
  rich((ui) => {
    give(ui, hero, eid, seen)
    openEidolonView(ui, hero)
  }, play)

export default {
  gallery: picture('dashas', '0.6', 6),
  'gallery-grey': picture('dashas', '0.2', 0),
  'gallery-decor': picture('dashas', '0.2', 4),
  'gallery-browse': picture('grobrax', '0.3 KeyE 0.3 KeyE 0.3 KeyE 4.2', 6),
  'gallery-gold-seams': picture('fytry', '0.5', 6),
  'gallery-honeycomb': picture('scar', '0.5', 6),
  'gallery-assembly': picture('dashas', '0.1', 6, 0),
  'gallery-outfit': rich((ui) => {
    const outfit = Object.keys(OUTFIT_CUTS).find(sceneOf)!
    const { char } = OUTFITS[outfit]
    give(ui, char, 6, 2)
    wearOutfit(ui.game!, char, outfit)
    openEidolonView(ui, char)
  }, '0.6'),
  'gallery-in-roster': rich((ui) => {
    give(ui, 'dashas', 3, 1)
    ui.openChars('dashas')
  }, 'ArrowDown*4 0.5'),
  'gallery-auras': () =>
    Object.keys(AURA).map((kind) => ({
      label: kind,
      size: [240, 320],
      back: '#1c2444',
      paint(g, time) {
        aura(g, kind, 120, 304, time + 1.3, 1)
        figure(g, lookOf('veklaith'), 120, 304, 3, time, 1, kind)
      },
    })),
} satisfies Looks
