// What players order, what the screen is told, and what the arena puts off.
import type { ElementId } from '../../../core/elements.ts'
import type { HdActive, HdOfferSlot, HdPart, HdPoint, HdRift } from './words.ts'

interface HdCommands {
  /** Each −1 to 1. */
  move: { dx: number; dy: number }
  goto: HdPoint
  attack: { id: number }
  target: { id?: number }
  stop: object
  hold: { on?: boolean }
  cast: { slot: HdPart; id?: number; x?: number; y?: number }
  up: { slot: HdPart }
  pick: { i: number; lvl?: number }
  /** `id` is what the card showed; another one isn't taken. */
  roll: { a: 'sel' | 'refresh' | 'take'; i?: number; id?: string }
  use: { i: number; id?: number; x?: number; y?: number }
  /** `relic` with its set and slot, `cone` with the cone's id, or a supply or device. */
  buy: { id: string; set?: string; slot?: string; cone?: string }
  upgrade: { i: number | 'cone' }
  sell: { i: number }
  recall: object
  buyback: object
  early: object
  restore: { i: number }
  away: { on: boolean }
}

/** An order of a player; `p` is the seat, 0 when absent. */
export type HdCommand = { [T in keyof HdCommands]: { t: T; p?: number } & HdCommands[T] }[keyof HdCommands]
export type HdCommandOf<T extends keyof HdCommands> = { t: T; p?: number } & HdCommands[T]

/** Events by kind. Texts are Russian and translated when they are shown. */
export interface HdEvents {
  /** A number over a unit. */
  num: HdPoint & {
    v: number
    kind: 'dmg' | 'dot' | 'shield' | 'heal' | 'cost'
    crit?: boolean
    elem?: ElementId
    uid: number
    ally?: boolean
  }
  gold: HdPoint & { v: number; raid: boolean }
  say: { uid: number; text: string; who?: string }
  /** At a place, or a note for the seat. */
  msg: { text: string; x?: number; y?: number }
  deny: { why: string; slot?: HdPart }
  cast: HdPoint & { slot: HdActive; uid: number }
  swing: HdPoint & { uid: number; elem?: ElementId }
  tshot: { uid: number }
  /** With the attacker's place. */
  struck: HdPoint & { uid: number; sx: number; sy: number }
  /** A foe broke, or a break began. */
  break: (HdPoint & { uid: number; text: string }) | { n: number }
  recover: { uid: number }
  herodie: { uid: number }
  respawn: { uid: number }
  level: { lvl: number }
  up: { slot: HdPart }
  pick: { lvl: number; name: string }
  roll: { slot: HdOfferSlot }
  took: { slot: HdOfferSlot; id: string }
  swap: object
  vote: { n: number; of: number }
  wave: { n: number; boss: boolean }
  sfx: { id: string; soft?: boolean }
  rift: { key: HdRift }
  cleared: { n: number; clean: boolean }
  /** A stroke of a kit, a foe or an item. */
  fx: HdPoint & {
    kind: string
    elem: ElementId | 'heal'
    r?: number
    ang?: number
    arc?: number
    len?: number
    w?: number
    tx?: number
    ty?: number
    big?: boolean
  }
  /** A foe's red banner, and the name of its skill at a place. */
  warn: { uid: number; text: string; x?: number; y?: number }
  skill: HdPoint & { uid: number; name: string; r?: number }
  boss: { uid: number; name: string; music: string }
  buy: { id: string; i?: number; cost: number }
  sell: { id: string; v: number }
  upgrade: { i: number | 'cone'; cost: number }
  use: { id: string }
}

/** `p` is the seat that it concerns. */
export type HdEvent = { [T in keyof HdEvents]: { t: T; p?: number } & HdEvents[T] }[keyof HdEvents]

export interface HdTimer {
  t: number
  fn(): void
  from: string
}
