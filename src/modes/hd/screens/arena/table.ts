// What the live screen needs of a game at a table. Alone, none of it is there.
import type { Arena } from '../../arena/arena.ts'
import type { HdCommand, HdDir, HdHero } from '../../types.ts'

/** The game that all clients of a table play in step. */
export interface ArenaSession {
  readonly seat: number
  readonly names: readonly string[]
  /** The arena; absent while heroes are chosen. */
  readonly A?: Arena
  /** Seconds that are not simulated yet. */
  readonly acc: number
  readonly catching: boolean
  /** Hears the number of each own command that has taken effect. */
  onAck?: (seq: number) => void
  /** `drain` is called after every step at normal pace. */
  advance(dt: number, drain?: () => void): void
  /** False when nothing was sent. */
  send(command: HdCommand & { seq?: number }): boolean
}

/** The own hero, as far ahead of the simulation as the orders are under way. Times are seconds. */
export interface ArenaLead {
  readonly x: number
  readonly y: number
  readonly dir: HdDir
  readonly moving: boolean
  nextSeq(): number
  sent(seq: number, command: HdCommand, at: number): void
  landed(seq: number): void
  frame(now: number, dt: number, active: boolean, tickPart: number): void
}

/** The tables' own folder puts its prediction here. */
export const TABLE: { Lead?: new (A: Arena, hero: HdHero, rttMs: () => number | undefined) => ArenaLead } = {}
