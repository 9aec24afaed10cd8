// The events page: when it is open, what can be claimed there, and the rewards for account levels.

import type { GiveRecord } from '../../core/content/rewards.ts'
import { GROBRAX_WILL } from '../../core/content/rewards.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'

const will = extend(Game, {
  /** The events open when the station is saved. */
  eventsOpen(): boolean {
    return !!this.state.flags.doom
  },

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

  /** Something of an event can be claimed. */
  eventReady(id: string): boolean {
    if (id === 'comet') {
      const { got } = this.cometTick()
      return Array.from({ length: this.cometOpen() }, (_, i) => !got[i]).some(Boolean)
    }
    if (id === 'will') return GROBRAX_WILL.some(({ lvl }) => this.grobraxLevel() >= lvl && !this.state.will.includes(lvl))
    return false
  },

  /** Claims all that an event has ready. */
  claimEvent(id: string): string[] {
    if (id === 'comet') return Array.from({ length: this.cometOpen() }, (_, i) => this.claimComet(i)).flat()
    if (id === 'will') return GROBRAX_WILL.flatMap((_, i) => this.claimWill(i))
    return []
  },
})

type Will = typeof will
declare module '../game.ts' {
  interface Game extends Will {}
}
