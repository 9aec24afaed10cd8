// What a run keeps: the bag, the offers, the table of players.
import type { PathId } from '../../../core/elements.ts'
import type { HdOfferSlot, HdPart, HdPhase } from './words.ts'

/** A worn relic piece, a stack of supplies or a device. */
export interface HdItem {
  /** `relic`, or the id of a supply or device. */
  id: string
  /** Relic piece: set, slot and upgrade level. */
  set?: string
  slot?: string
  up?: number
  /** Supplies in the stack; 1 for a device. */
  n?: number
  /** A device's charges, and the arena time at which it is ready again. */
  ch?: number
  cdT?: number
  /** Gold paid for it in all. */
  paid?: number
  /** `breakNo` and phase of the purchase; a stored run has neither. */
  at?: number
  phase?: HdPhase
}

export interface HdCone {
  id: string
  /** Superimposition, 1 to 5. */
  sup: number
  paid?: number
  at?: number
  phase?: HdPhase
}

export interface HdRollCard {
  path: PathId
  /** Piece or gift. */
  id: string
  /** Ids that this card has shown. */
  seen: string[]
  /** Redraws left. */
  left: number
}

/** An open offer of the build mode. */
export interface HdRoll {
  slot: HdOfferSlot
  cards: HdRollCard[]
  sel: number
}

export type HdKitPieces = Partial<Record<HdPart, string>>

/** What a seat of a run and a hero in the arena share: whoever holds pieces and gifts. */
export interface HdHolder {
  /** Build mode only: the piece id in each slot, and the gift ids. */
  kit?: HdKitPieces
  gifts?: string[]
  roll?: HdRoll
  /** Slots whose offers are still to come. */
  rollQ?: HdOfferSlot[]
  /** Counter of the offer generator. */
  rollN?: number
  abil: Record<HdPart, number>
}

/** A seat's own tallies. */
export interface HdSeatStats {
  kills: number
  dmg: number
  heal: number
  gold: number
}

/** The tallies of all seats together. */
export interface HdStats extends HdSeatStats {
  spent: number
  /** Gold of raids. */
  raid: number
  /** Seconds of waves. */
  time: number
  /** Turrets fallen. */
  tfell?: number
  /** Seconds of the shortest boss fight. */
  bossMin?: number
}

/** What a hero grows by, on the field and between the waves. */
export interface HdGrowth extends HdHolder {
  lvl: number
  exp: number
  /** Ability points to spend. */
  pts: number
  /** Index of the trace picked at level 10 and of the eidolon picked at level 20. */
  picks: Partial<Record<10 | 20, number>>
  gold: number
  /** Six cells. */
  items: (HdItem | null)[]
  cone: HdCone | null
  deaths: number
}

export interface HdPlayer extends HdGrowth {
  hero?: string
  /** The buyback of the current wave is used. */
  buyback: boolean
  st?: HdSeatStats
}

export interface HdDraftCard {
  path: PathId
  hero: string
  seen: string[]
  left: number
}

export interface HdDraft {
  /** Counter of the draft generator. */
  n: number
  paths: PathId[]
  cards: HdDraftCard[]
  pick?: number
}

export interface HdRun {
  seed: number
  diff: string
  /** Two different ones. */
  threats: string[]
  /** The wave being fought, or the one that comes next. */
  wave: number
  phase: HdPhase
  draft?: HdDraft
  /** Build mode; absent in the standard mode. */
  mode?: 'custom'
  /** One a seat. */
  players: HdPlayer[]
  base: { hp: number }
  /** Hit points; null for an undamaged turret, 0 for a fallen one. */
  towers: (number | null)[]
  stats: HdStats
  /** Damage by credit key, in the build mode. */
  dmgFrom?: Record<string, number>
}
