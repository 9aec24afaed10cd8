// Owning, buying and wearing outfits.
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { extend, wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { number } from '../saves/checks.ts'
import { OWN_CHECKS } from '../state.ts'

OWN_CHECKS.set('otv', number)

const fits = (id: string, key: string): boolean => Object.hasOwn(OUTFITS, id) && OUTFITS[id].char === key

export function ownsOutfit(game: Game, id: string): boolean {
  return game.state.outfits.includes(id)
}

/** Owned or not. */
export function outfitsOf(key: string): string[] {
  return Object.keys(OUTFITS).filter((id) => fits(id, key))
}

/** False, and nothing changes, when the jade is short or the outfit is owned already. */
export function buyOutfit(game: Game, id: string): boolean {
  const { state } = game
  if (!Object.hasOwn(OUTFITS, id) || ownsOutfit(game, id) || state.jade < OUTFITS[id].price) return false
  state.jade -= OUTFITS[id].price
  state.outfits.push(id)
  return true
}

/** Hands an outfit to whoever tests the game. True when its hero is here and has put it on. */
export function debugOutfit(game: Game, id: string, wear: boolean): boolean {
  if (!Object.hasOwn(OUTFITS, id)) return false
  if (!ownsOutfit(game, id)) game.state.outfits.push(id)
  const { char } = OUTFITS[id]
  if (!wear || !game.state.roster[char]) return false
  wearOutfit(game, char, id)
  return true
}

/** Null is the hero's own clothes. */
export function wearOutfit(game: Game, key: string, id: string | null): void {
  const hero = game.state.roster[key]
  if (hero) hero.outfit = id
}

const outfits = extend(Game, {
  /** An outfit that this version lacks stays in the save, and its hero wears its own clothes meanwhile. */
  outfitOf(key: string): string | undefined {
    const id = this.state.roster[key]?.outfit
    return id && fits(id, key) ? id : undefined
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
