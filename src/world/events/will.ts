// The rewards for account levels.
import { type GiveRecord, GROBRAX_WILL } from '../../core/content/rewards.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'

const will = extend(Game, {
  /** Whether the player owns the outfit that a station promises. */
  willOwned(i: number): boolean {
    const outfit = GROBRAX_WILL[i]?.give.outfit
    return typeof outfit === 'string' && this.state.outfits.includes(outfit)
  },

  /** What a station gives. In place of an outfit that was bought before, it pays the price back. */
  willGive(i: number): GiveRecord {
    const { lvl, give } = GROBRAX_WILL[i]
    if (!this.willOwned(i) || this.state.will.includes(lvl)) return give
    const { outfit, ...rest } = give
    const price = OUTFITS[String(outfit)]?.price ?? 0
    return { ...rest, jade: (rest.jade ?? 0) + price }
  },

  claimWill(i: number): string[] {
    const station = GROBRAX_WILL[i]
    const { state } = this
    if (!station || !this.eventsOpen() || state.will.includes(station.lvl) || this.grobraxLevel() < station.lvl) return []
    const pack = this.willGive(i)
    state.will.push(station.lvl)
    return this.give(pack)
  },
})

type Will = typeof will
declare module '../game.ts' {
  interface Game extends Will {}
}
