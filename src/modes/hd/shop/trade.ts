// Buying, selling and upgrading at the shop on the plaza.
import { CONES } from '../../../core/content/cones.ts'
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { Arena } from '../arena/arena.ts'
import { TUN } from '../tables/constants.ts'
import { CONE_PRICE, DEVICES, RELIC, SUPPLIES } from '../tables/goods.ts'
import type { HdCone, HdDevice, HdHero, HdItem, HdSupply } from '../types.ts'
import { isArenaCone } from './cones/index.ts'
import { conePaths, RELIC_TOP, relicName } from './items.ts'

export const TOP_SUP = 5

const AWAY = 'Лавка на площади. F: возврат'
const POOR = 'Мало золота'
const FULL = 'Инвентарь полон: продайте предмет (Delete)'

/** What is bought: a relic piece by `set` and `slot`, a cone by its id. */
export interface HdGoods {
  set?: string
  slot?: string
  cone?: string
}

/** A gift may be upgraded already. */
export interface HdGrant extends HdGoods {
  up?: number
  sup?: number
}

const of = <Row>(table: Readonly<Record<string, Row>>, id: string): Row | undefined =>
  Object.hasOwn(table, id) ? table[id] : undefined

export const supplyOf = (id: string): HdSupply | undefined => of(SUPPLIES, id)
export const deviceOf = (id: string): HdDevice | undefined => of(DEVICES, id)

const conePrice = (id: string): number => CONE_PRICE[CONES[id].rarity]

/** The price of the cone's next superimposition. */
export const coneUpCost = (id: string): number => Math.round(conePrice(id) / 2)

const listPrice = ({ id, n = 1 }: HdItem): number =>
  (id === 'relic' ? RELIC.price : ((deviceOf(id) ?? supplyOf(id))?.price ?? 0)) * n

/** The price of a relic piece's next level; nothing for other items. */
export const upgradeCost = ({ id, up = 0 }: HdItem): number | undefined => (id === 'relic' ? RELIC.up[up] : undefined)

const wears = ({ items }: HdHero, slot: string): boolean => items.some((item) => item?.id === 'relic' && item.slot === slot)

/** The cell with room for one more of the supply, or the first free one; −1 without. */
function cellFor({ items }: HdHero, id: string): number {
  const supply = supplyOf(id)
  const stack = supply ? items.findIndex((item) => item?.id === id && (item.n ?? 1) < supply.stack) : -1
  return stack < 0 ? items.indexOf(null) : stack
}

/** A new item in the hero's cell, or one more in its stack. */
function put({ items }: HdHero, i: number, id: string, paid: number, stamp: Pick<HdItem, 'at' | 'phase'>): void {
  const stack = items[i]
  if (stack) {
    stack.n = (stack.n ?? 1) + 1
    stack.paid = (stack.paid ?? 0) + paid
    return
  }
  const charges = deviceOf(id)?.charges
  items[i] = { id, n: 1, paid, ...(charges && { ch: charges }), ...stamp }
}

const trade = extend(Arena, {
  /** Tells the player why not. */
  refuse(why = ''): false {
    this.emit({ t: 'deny', why })
    return false
  },

  /** The item in a cell. The number may come from another player. */
  itemAt(h: HdHero, i: number): HdItem | undefined {
    return Number.isInteger(i) ? (h.items[i] ?? undefined) : undefined
  },

  /** Marks what is bought now: until the break is over it can be given back. */
  stamp(): Pick<HdItem, 'at' | 'phase'> {
    return { at: this.breakNo, phase: this.phase }
  },

  buyItem(h: HdHero, id: string, goods: HdGoods = {}): boolean {
    if (h.dead) return this.refuse()
    if (!this.nearShop(h)) return this.refuse(AWAY)
    if (id === 'relic') return this.buyRelic(h, goods)
    if (id === 'cone') return this.buyCone(h, goods.cone)
    const device = deviceOf(id)
    const price = (device ?? supplyOf(id))?.price
    if (price === undefined) return this.refuse()
    if (h.gold < price) return this.refuse(POOR)
    if (device && h.items.some((item) => item?.id === id)) return this.refuse('Такое устройство уже есть')
    const i = cellFor(h, id)
    if (i < 0) return this.refuse(FULL)
    this.pay(h, price)
    put(h, i, id, price, this.stamp())
    if (device) this.dress(h, false)
    this.emit({ t: 'buy', id, i, cost: price })
    return true
  },

  buyRelic(h: HdHero, { set, slot }: HdGoods): boolean {
    const { price } = RELIC
    if (!relicName(set, slot)) return this.refuse()
    if (wears(h, slot!)) return this.refuse('Эта часть уже надета')
    if (h.gold < price) return this.refuse(POOR)
    const i = h.items.indexOf(null)
    if (i < 0) return this.refuse(FULL)
    this.pay(h, price)
    h.items[i] = { id: 'relic', set, slot, up: 0, paid: price, ...this.stamp() }
    this.dress(h, false)
    this.emit({ t: 'buy', id: 'relic', i, cost: price })
    return true
  },

  /** The worn cone is taken in part exchange. */
  buyCone(h: HdHero, id: string | undefined): boolean {
    if (!isArenaCone(id)) return this.refuse()
    if (!conePaths(h).includes(CONES[id].path)) return this.refuse('Конус чужого Пути')
    if (h.cone?.id === id) return this.refuse('Этот конус уже в ячейке')
    const cost = conePrice(id)
    const credit = h.cone ? this.sellValue(h.cone) : 0
    if (h.gold + credit < cost) return this.refuse(POOR)
    h.gold += credit
    this.pay(h, cost)
    h.cone = { id, sup: 1, paid: cost, ...this.stamp() }
    this.dress(h, false)
    this.emit({ t: 'buy', id: 'cone', cost })
    return true
  },

  /** The gold that an item or cone brings now. What was bought in this break brings all that was paid. */
  sellValue(item: HdItem | HdCone): number {
    const fresh = item.at === this.breakNo && item.phase === 'break' && this.phase === 'break'
    const paid = item.paid ?? ('sup' in item ? conePrice(item.id) : listPrice(item))
    return Math.round(paid * (fresh || deviceOf(item.id)?.fullSell ? 1 : TUN.sell))
  },

  sellItem(h: HdHero, i: number): boolean {
    const item = this.itemAt(h, i)
    if (!item) return this.refuse()
    if (!this.nearShop(h)) return this.refuse('Продать можно только у лавки')
    const v = this.sellValue(item)
    h.items[i] = null
    h.gold += v
    this.stats.spent = Math.max(0, this.stats.spent - v)
    if (!supplyOf(item.id)) this.dress(h, false)
    this.emit({ t: 'sell', id: item.id, v })
    return true
  },

  upgrade(h: HdHero, i: number | 'cone'): boolean {
    const thing = i === 'cone' ? h.cone : this.itemAt(h, i)
    if (!thing) return this.refuse()
    if (!this.nearShop(h)) return this.refuse(AWAY)
    let cost: number | undefined
    if ('sup' in thing) {
      if (thing.sup >= TOP_SUP) return this.refuse('Наложение уже S5')
      cost = coneUpCost(thing.id)
    } else {
      if (thing.id !== 'relic') return this.refuse('Улучшаются только реликвии')
      cost = upgradeCost(thing)
      if (cost === undefined) return this.refuse('Реликвия уже +15')
    }
    if (h.gold < cost) return this.refuse(POOR)
    this.pay(h, cost)
    if ('sup' in thing) thing.sup++
    else thing.up = (thing.up ?? 0) + 1
    thing.paid = (thing.paid ?? 0) + cost
    this.dress(h, false)
    this.emit({ t: 'upgrade', i, cost })
    return true
  },

  /** Gives an item for nothing, wherever the hero is. Nobody is told. */
  grantItem(h: HdHero, id: string, { set, slot, up = 0, cone, sup = 1 }: HdGrant = {}): boolean {
    if (id === 'cone') {
      if (!isArenaCone(cone)) return false
      h.cone = { id: cone, sup: clamp(sup, 1, TOP_SUP), paid: 0 }
    } else if (id === 'relic') {
      if (!relicName(set, slot)) return false
      h.items = h.items.map((item) => (item?.id === 'relic' && item.slot === slot ? null : item))
      const i = h.items.indexOf(null)
      if (i < 0) return false
      h.items[i] = { id, set, slot, up: clamp(up, 0, RELIC_TOP), paid: 0 }
    } else {
      const device = deviceOf(id)
      if (!device && !supplyOf(id)) return false
      if (device && h.items.some((item) => item?.id === id)) return false
      const i = cellFor(h, id)
      if (i < 0) return false
      const stacked = h.items[i] !== null
      put(h, i, id, 0, {})
      if (stacked) return true
    }
    this.dress(h, false)
    return true
  },
})

type Trade = typeof trade
declare module '../arena/arena.ts' {
  interface Arena extends Trade {}
}
