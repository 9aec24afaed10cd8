// Outfits for the wardrobe's tests and scenes, with the least of a store behind them.
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { OUTFITS, type OutfitDef } from '../../../core/content/wardrobe.ts'
import type { UI } from '../../../shell/ui.ts'

const WEARERS = ['dashas', 'grobrax', 'veklaith', 'lablun', 'quainyk', 'vaiho', 'hook']

/**
 * Even places get five stars and cutscenes, odd ones four stars and none: t_dashas is the first
 * kind, t_grobrax the second. Both sorts of card are thus at hand.
 */
export const TEST_OUTFITS = Object.fromEntries(
  WEARERS.map((char, i): [string, OutfitDef] => [
    `t_${char}`,
    { char, name: 'Тёплые вещи', price: 680, rarity: i % 2 ? 4 : 5, kind: 'Наряд', cuts: i % 2 === 0 },
  ]),
)

/**
 * Replaces methods on this one game and this UI, so it has to run after the game is set, and again
 * if another game takes its place. The card looks ids up in OUTFITS, which the caller must have
 * filled.
 */
export function lendStore(ui: UI): void {
  const game = ui.game!
  const { state } = game
  game.ownsOutfit = (id) => state.outfits.includes(id)
  game.outfitOf = (hero) => state.roster[hero]?.outfit ?? undefined
  game.wearOutfit = (hero, outfit) => void Object.assign(state.roster[hero], { outfit })
  // An existing look function is kept. One set here stays on the shared Gfx afterwards.
  Gfx.outfitLook ??= (id) => (OUTFITS[id] ? lookOf(OUTFITS[id].char) : null)
  ui.wardrobeCard = (c, id, x, y, lit, _shown, w, h) => {
    rarityCell(c, x, y, w, h, OUTFITS[id].rarity ?? 4)
    Gfx.drawPortraitSoon(c, lookOf(OUTFITS[id].char), x + 10, y + 20, 100)
    if (lit) ui.frameLine(x, y, w, h, '#fff')
  }
}
