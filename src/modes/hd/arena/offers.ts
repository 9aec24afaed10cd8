// The offers of the build mode as they come up in the arena: a hero fills a slot, or gains a gift, from three cards.
import { extend } from '../../../core/extend.ts'
import { TUN } from '../tables/constants.ts'
import type { HdCommandOf, HdHero } from '../types.ts'
import { Arena } from './arena.ts'
import { takenOf } from './holdings.ts'
import { ACTIVE } from './hooks.ts'

const offers = extend(Arena, {
  /** Pieces and gifts that the other seats hold. */
  rollTaken(h: HdHero): string[] {
    return h.kit ? takenOf(this.heroes, h.pl) : []
  },

  /** An action on the hero's open offer; true when it was carried out. */
  rollCmd(h: HdHero, { a, i, id }: Pick<HdCommandOf<'roll'>, 'a' | 'i' | 'id'>): boolean {
    const { roll } = h
    if (!roll) return false
    const card = i !== undefined && Number.isInteger(i) && i >= 0 && i < roll.cards.length ? i : roll.sel
    if (a === 'sel') roll.sel = card
    else if (a === 'refresh') {
      if (this.rollRefresh(h, card)) return true
      this.emit({ t: 'deny', why: '' })
      return false
    } else if (a === 'take') return (id === undefined || roll.cards[card].id === id) && this.takeOffer(h, card)
    else return false
    return true
  },

  takeOffer(h: HdHero, card: number): boolean {
    const taken = this.rollTake(h, card)
    if (!taken) return false
    const { slot, id } = taken
    this.dress(h, false)
    for (const part of ACTIVE) if (part === slot) h.cd[part] = 0
    this.emit({ t: 'took', slot, id, p: h.pl })
    this.rollNext(h)
    for (const other of this.heroes) if (other !== h && other.roll && this.rollSwap(other)) this.emit({ t: 'swap', p: other.pl })
    return true
  },

  /** Takes every offer that the hero has left open, at its selected card. */
  takeOffers(h: HdHero): void {
    while (h.roll && this.rollCmd(h, { a: 'take' }));
  },

  /** After certain waves every hero of the build mode is offered more. */
  offerPieces(cleared: number): void {
    const { custom } = TUN
    const slots = this.run.mode === 'custom' ? custom.rolls[cleared] : undefined
    if (!slots) return
    if (this.heroes.length > 1) this.breakT += custom.netRollT * slots.length
    for (const h of this.heroes) {
      h.rollQ = [...(h.rollQ ?? []), ...slots]
      this.rollNext(h)
      if (h.roll) this.emit({ t: 'roll', p: h.pl, slot: h.roll.slot })
    }
  },
})

type Offers = typeof offers
declare module './arena.ts' {
  interface Arena extends Offers {}
}
