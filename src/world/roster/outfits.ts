// Owning, buying and wearing outfits.
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { extend, wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { number } from '../saves/checks.ts'
import { OWN_CHECKS } from '../state.ts'

OWN_CHECKS.set('otv', number)

const fits = (id: string, key: string): boolean => Object.hasOwn(OUTFITS, id) && OUTFITS[id].char === key

const outfits = extend(Game, {
  ownsOutfit(id: string): boolean {
    return this.state.outfits.includes(id)
  },

  /** An outfit that this version lacks stays in the save, and its hero wears its own clothes meanwhile. */
  outfitOf(key: string): string | undefined {
    const id = this.state.roster[key]?.outfit
    return id && fits(id, key) ? id : undefined
  },

  /** Owned or not. */
  outfitsOf(key: string): string[] {
    return Object.keys(OUTFITS).filter((id) => fits(id, key))
  },

  /** Null is the hero's own clothes. */
  wearOutfit(key: string, id: string | null): void {
    const hero = this.state.roster[key]
    if (hero) hero.outfit = id
  },

  /** False, and nothing changes, when the jade is short or the outfit is owned already. */
  buyOutfit(id: string): boolean {
    const { state } = this
    if (!Object.hasOwn(OUTFITS, id) || this.ownsOutfit(id) || state.jade < OUTFITS[id].price) return false
    state.jade -= OUTFITS[id].price
    state.outfits.push(id)
    return true
  },

  /** Hands an outfit to whoever tests the game. True when its hero is here and has put it on. */
  debugOutfit(id: string, wear: boolean): boolean {
    if (!Object.hasOwn(OUTFITS, id)) return false
    if (!this.ownsOutfit(id)) this.state.outfits.push(id)
    const { char } = OUTFITS[id]
    if (!wear || !this.state.roster[char]) return false
    this.wearOutfit(char, id)
    return true
  },
})

// No outfit was ever sold above its tier's price, so even an old save has nothing to get back.
wrap(
  Game,
  'repair',
  (previous) =>
    function (stored) {
      previous.call(this, stored)
      this.state.otv = 1
    },
)

type Outfits = typeof outfits
declare module '../game.ts' {
  interface Game extends Outfits {}
}
declare module '../state.ts' {
  interface GameState {
    /** The prices of the outfits owned were brought in line with their tiers. */
    otv?: number
  }
}
