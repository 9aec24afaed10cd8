// The offers of the build mode for the heroes in the arena.
import { extend } from '../../../core/extend.ts'
import { Arena } from '../arena/arena.ts'
import type { HdHero, HdOfferSlot } from '../types.ts'
import { rollNext, rollRefresh, rollSwap, rollTake } from './offers.ts'

const arenaOffers = extend(Arena, {
  rollNext(h: HdHero): void {
    rollNext(this.run.seed, h.pl, h, this.rollTaken(h))
  },

  rollTake(h: HdHero, card: number): { slot: HdOfferSlot; id: string } | undefined {
    return rollTake(h, card)
  },

  rollRefresh(h: HdHero, card: number): boolean {
    return rollRefresh(this.run.seed, h.pl, h, card, this.rollTaken(h))
  },

  rollSwap(h: HdHero): boolean {
    return rollSwap(this.run.seed, h.pl, h, this.rollTaken(h))
  },
})

type ArenaOffers = typeof arenaOffers
declare module '../arena/arena.ts' {
  interface Arena extends ArenaOffers {}
}
