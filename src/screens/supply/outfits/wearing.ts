// What every screen of outfits says: that one was put on, that its hero is missing, how many there are.
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { ownsOutfit, wearOutfit } from '../../../world/roster/outfits.ts'
import { collectedText } from '../../phone/gallery-page.ts'

/** Dresses the hero `key`, whom the toast calls `who`; null is the hero's own clothes. */
export function putOn(ui: UI, key: string, id: string | null, who: string, sound = 'confirm'): void {
  wearOutfit(ui.game!, key, id)
  ui.sfx(sound)
  ui.toast(id ? `${who}: надет наряд «${OUTFITS[id].name}».` : `${who}: обычный наряд.`)
}

export const refuseAbsent = (ui: UI, who: string): void =>
  refuse(ui, `Наряд в коллекции. Наденьте его, когда ${who} будет в экипаже.`)

export function collectedOutfits(game: Game): string {
  const all = Object.keys(OUTFITS)
  return collectedText(all.filter((id) => ownsOutfit(game, id)).length, all.length)
}
