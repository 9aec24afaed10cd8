// Items, materials and the field shops.
import type { PathId } from '../elements.ts'

export type ItemKind = 'food' | 'exp' | 'mat' | 'synmat' | 'key' | 'money' | 'recipe'

/** What using the item does: exactly one of these. */
export interface ItemUse {
  /** Share of max hit points for one living hero, or for everyone. */
  heal?: number
  healAll?: number
  /** A fallen hero returns with that share. */
  revive?: number
  /** Technique points. */
  tp?: number
  /** Buffs for the next battle. */
  nextAtk?: number
  nextCrit?: number
  /** Stamina. */
  power?: number
  /** Points of battle energy for one hero, or for each of the first four. */
  energy?: number
  energyAll?: number
  /** Hero experience. */
  exp?: number
}

export interface ItemDef {
  name: string
  kind: ItemKind
  /** Rarity 1 to 5. */
  rar: number
  /** Credits, where a shop names no price. */
  price: number
  text: string
  note?: string
  /** Where to get it. */
  src?: string
  use?: ItemUse
  /**
   * Material family: trace material of a Path, foe drop, weekly boss, trace book, Path shadow, ascension or synthesis.
   */
  mat?: 'path' | 'foe' | 'echo' | 'tracks' | 'shadow' | 'asc' | 'syn'
  /** Material line and its tier: three of a tier make one of the next. */
  line?: string
  tier?: 1 | 2 | 3
  /** The form of the hero that a Path shadow raises. */
  path?: PathId
  coneExp?: number
  /** The dish that a recipe teaches. */
  dish?: string
}

export const ITEMS: Record<string, ItemDef> = {}

export interface ShopDef {
  name: string
  /**
   * `item`, `item:price`, `item:price:stock`, `cone:id:price` or `relic:set:slot:price`.
   */
  items: string[]
}

export const SHOPS: Record<string, ShopDef> = {}
