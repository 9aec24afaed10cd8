// What a battle reports: one record for each thing that happens, in its order. The battle screen plays them.
import type { Mood } from '../core/content/contact.ts'
import type { ElementId } from '../core/elements.ts'
import type { ActionKind } from './hit-options.ts'
import type { BattleUnit } from './unit.ts'

interface About {
  u: BattleUnit
}

/**
 * An ability as it was carried out, for its film: when that is played, the battle is further on. What follows the ability, or comes in
 * between as an action of its own, is no part of it.
 */
export interface Deed {
  /** Who stood in the party as it began, and of which element each was. */
  party: ReadonlyMap<BattleUnit, ElementId>
  /** The foes that it struck, and the allies that it helped: first of all the one that it was for. */
  reached: Set<BattleUnit>
}

/** What a feature tells its overlay of its own actions. It declares this interface again. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface ActMarks {}

/** What a feature tells with the damage of a hit. It declares this interface again. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface DmgMarks {}

/** What a mode tells with the order of turns. It declares this interface again. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface OrderMarks {}

/** The kinds and their fields. A feature adds its own by declaring this interface again. */
export interface BattleEvents {
  /** The way to the next turn of everybody alive, and who acts now. */
  order: OrderMarks & { av: Map<BattleUnit, number>; cur: BattleUnit | null }
  /** An ally's command is awaited: in an extra turn, with the turn kept, or for one more action. */
  turn: About & { extra?: boolean; keep?: boolean; oneMore?: boolean }
  /** An action begins. `fid` names the film of a follow-up, `cut` that of a skill. */
  act: About &
    ActMarks & {
      name: string
      kind: ActionKind
      on?: BattleUnit
      fid?: string
      lv?: number
      cut?: string
      note?: string
      /** What an ability has done. */
      deed?: Deed
    }
  /** Wave `n`, counted from 1. */
  wave: { n: number; list: BattleUnit[] }
  summon: About
  /** `v` includes what a shield took; `hp` and `shield` are what is left. */
  dmg: About &
    DmgMarks & {
      src: BattleUnit | null
      v: number
      crit: boolean
      e: ElementId
      hp: number
      shield: number
      label?: string
      dot?: boolean
      /** By a formula of its own. */
      el?: boolean
    }
  tough: About & { v: number }
  break: About & { e: ElementId; text: string }
  recover: About
  heal: About & { v: number; hp: number }
  /** `v` is the whole shield. */
  shield: About & { v: number }
  status: About & { text: string; col?: string; debuff?: boolean }
  text: { text: string; warn?: boolean }
  kill: About
  revive: About & { hp: number; text: string }
  lock: About & { target: BattleUnit; text: string }
  flee: About & { text: string }
  mood: About & { mood: Mood; level?: number; text: string; final?: boolean }
  leave: About & { mood: Mood }
  fusion: { id: string; name: string; members: BattleUnit[] }
  miss: About
  win: object
  lose: object
  fled: object
}

export type EventKind = keyof BattleEvents
/** An event of one kind. `hold` sets how many seconds it stays on the screen. */
export type EventOf<K extends EventKind> = { [T in K]: { t: T; hold?: number } & BattleEvents[T] }[K]
export type BattleEvent = EventOf<EventKind>
