// What the special units keep of a run, and what they add to its records.
import type { YurmItem, YurmOreResult } from '../types.ts'
import type { HackId } from './table.ts'

/** An emblem that the dog wears; one that is `perm` stays on him. */
export type PetItem = YurmItem & { perm?: boolean }

export interface YurmConsole {
  /** What the foes' health is multiplied by at this node. */
  hp: number
  /** Coins given so far. */
  coins: number
  /** The step of the last healing, or −1. */
  teamAt: number
  /** Sets given so far. */
  ores: number
}

export interface YurmInvestment {
  amt: number
  /** The step that brings it back. */
  due: number
}

export interface YurmSpecialState {
  /** The choice between a promotion and a hack: it waits, or this was taken. */
  p1: 'pending' | 'promote' | 'hack' | null
  hacks: HackId[]
  /** Fights since the beginning, without those for a reward. */
  fights: number
  /** Nodes for which the foes still carry the chip. */
  chip: number
  gm: YurmConsole | null
  dethain: YurmInvestment | null
  /** The directions of the wild card, the newest last, and the step of the last change. */
  wild: string[]
  wildAt: number
  /** Emblems of the dog, and how many he can wear whoever owns him. */
  laiduth: PetItem[]
  laiduthPerm?: number
  /** He is staying with the run: what he has put on, and the step at which he leaves. */
  cameo?: { gear: PetItem[]; until: number }
}

/** What an investment has brought back. */
export interface YurmPayout {
  amt: number
  gain: number
}

declare module '../types.ts' {
  interface YurmBondRecord {
    sp?: YurmSpecialState
  }
  interface YurmRun {
    /** Told once, at the node that it was paid at. */
    dethainPaid?: YurmPayout | null
  }
  interface YurmFoeMods {
    /** The foes carry the chip. */
    chip?: boolean
  }
  interface YurmBattleSpec {
    hacks?: HackId[]
    /** Shares by which every foe takes more damage and deals less. */
    firewall?: { vuln: number; weak: number } | null
    /** The chance that a foe is a piggy bank, and what is in it. */
    piggy?: { chance: number; coins: number } | null
    /** Who of Shozham strikes unasked, by uid, and how many blows earlier. */
    starShozham?: number[]
    starCut?: number
  }
  interface YurmFightUnit {
    /** Added to its damage as a factor of its own. */
    hackAmp?: number
  }
}
declare module '../items/choice.ts' {
  interface YurmChoiceKinds {
    p1: { p1: 'promote' } | { hack: HackId }
  }
  interface YurmChosen {
    /** She was promoted, or this hack was taken; the ores are those that it has opened. */
    promoted?: boolean
    hack?: HackId
    ores?: YurmOreResult[]
  }
}
