// Shops: what stands on the shelves now, and buying it.
import { CONES } from '../../core/content/cones.ts'
import { ITEMS } from '../../core/content/items.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { BUFFET_DISCOUNT, SHOPS } from '../../core/content/shops.ts'
import { STAT_NAMES } from '../../core/content/stats.ts'
import { PATHS } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { addItem } from '../rewards/give.ts'
import { avgLevel } from '../roster/heroes.ts'
import { relicLevelAt } from '../roster/relic-rolls.ts'
import { makeRelic } from '../roster/relics.ts'
import { mapOf, number } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'

export interface ShopOffer {
  kind: 'item' | 'cone' | 'relic'
  /** An item or a cone; "relic:" and the slot for relics. */
  id: string
  name: string
  price: number
  text: string
  /** Pieces left; null without a limit. */
  left: number | null
  set?: string
  slot?: string
}

const stockOf = ownRecord('shopStock', () => ({}), mapOf(number))

/** What rumours bring onto the shelves. */
const BY_RUMOR: readonly (readonly [shop: string, flag: string, row: string])[] = [
  ['mabreska', 'rumor_sword', 'cone:trotaihus:3500'],
  ['gumbrel', 'rumor_dripilam', 'cone:dripilam:15000'],
]

function coneOffer(id: string, price: number): ShopOffer {
  const { name, text, path } = CONES[id]
  return { kind: 'cone', id, name: `Конус «${name}»`, price, text: `${text} Путь: ${PATHS[path].name}.`, left: null }
}

function relicOffer(set: string, slot: string, price: number): ShopOffer {
  const { name, bonus } = RELIC_SETS[set]
  const stats = Object.entries(bonus).map(([stat, value]) => `${STAT_NAMES[stat]} +${Math.round(value * 100)}%`)
  return {
    kind: 'relic',
    id: `relic:${slot}`,
    name: `${name}: ${RELIC_SLOTS.find(({ key }) => key === slot)!.name.toLowerCase()}`,
    price,
    text: `Реликвия уровня команды со случайными характеристиками. Комплект: 2 шт. ${stats.join(', ')}, 4 шт. бонус ×2.`,
    left: null,
    set,
    slot,
  }
}

function itemOffer(id: string, price: number, left: number | null): ShopOffer {
  const { name, text } = ITEMS[id] ?? { name: id, text: '' }
  const stock = left === null ? [] : [`В наличии: ${left}.`]
  return { kind: 'item', id, name, price, text: [text, ...stock].join(' '), left }
}

const shops = extend(Game, {
  shopList(shop: string): ShopOffer[] {
    const { flags, shopStock = {} } = this.state
    const factor = shop === 'express' && flags.rumor_discount ? 1 - BUFFET_DISCOUNT : 1
    const cost = (price: number | string) => Math.round(Number(price) * factor)
    const extra = BY_RUMOR.flatMap(([where, flag, row]) => (where === shop && flags[flag] ? row : []))
    return [...(SHOPS[shop]?.items ?? []), ...extra].flatMap((row) => {
      const [head, ...rest] = row.split(':')
      if (head === 'cone') return coneOffer(rest[0], cost(rest[1]))
      if (head === 'relic') return relicOffer(rest[0], rest[1], cost(rest[2]))
      // Nobody needs a recipe twice.
      const [price = ITEMS[head]?.price ?? 0, stock = ITEMS[head]?.dish && '1'] = rest
      const left = stock === undefined || !ITEMS[head] ? null : Number(stock) - (shopStock[`${shop}:${head}`] ?? 0)
      return left !== null && left <= 0 ? [] : itemOffer(head, cost(price), left)
    })
  },

  /** Buys from the list as it stands. False when it can't be had or paid. */
  buy(shop: string, index: number, n = 1): boolean {
    const { state } = this
    const offer = this.shopList(shop)[index]
    if (!offer || !(n >= 1) || (offer.left !== null && n > offer.left)) return false
    const count = offer.kind === 'item' ? n : 1
    const cost = offer.price * count
    if (state.credits < cost) return false
    state.credits -= cost
    if (offer.kind === 'cone') this.addCone(offer.id)
    else if (offer.kind === 'relic') {
      const level = avgLevel(this)
      const slot = RELIC_SLOTS.find(({ key }) => key === offer.slot)!
      makeRelic(this, offer.set!, slot, relicLevelAt(level), level)
    } else addItem(this, offer.id, count)
    if (offer.left !== null) {
      const bought = stockOf(state)
      const key = `${shop}:${offer.id}`
      bought[key] = (bought[key] ?? 0) + count
    }
    return true
  },
})

type Shops = typeof shops
declare module '../game.ts' {
  interface Game extends Shops {}
}
declare module '../state.ts' {
  interface GameState {
    /** How many pieces of a limited offer were bought: it never comes back. */
    shopStock?: Record<string, number>
  }
}
