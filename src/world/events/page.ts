// The events page: when it is open, and what can be claimed there.
import { GROBRAX_WILL } from '../../core/content/rewards.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { grobraxLevel } from '../rewards/experience.ts'
import { claimComet, cometOpen, cometTick } from './comet.ts'
import { claimWill } from './will.ts'

const page = extend(Game, {
  /** The events open when the station is saved. */
  eventsOpen(): boolean {
    return !!this.state.flags.doom
  },

  /** Something of an event can be claimed. */
  eventReady(id: string): boolean {
    if (id === 'comet') {
      const { got } = cometTick(this)
      return Array.from({ length: cometOpen(this) }, (_, i) => !got[i]).some(Boolean)
    }
    if (id === 'will') return GROBRAX_WILL.some(({ lvl }) => grobraxLevel(this) >= lvl && !this.state.will.includes(lvl))
    return false
  },

  /** Claims all that an event has ready. */
  claimEvent(id: string): string[] {
    if (id === 'comet') return Array.from({ length: cometOpen(this) }, (_, i) => claimComet(this, i)).flat()
    if (id === 'will') return GROBRAX_WILL.flatMap((_, i) => claimWill(this, i))
    return []
  },
})

type EventsPage = typeof page
declare module '../game.ts' {
  interface Game extends EventsPage {}
}
