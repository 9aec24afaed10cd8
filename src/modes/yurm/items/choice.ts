// The choice that a run can hold open: one of several things, taken or put off.
import type { UnitId, YurmMerge } from '../types.ts'

/** What can be chosen between. A layer adds its own kinds by merging. */
export interface YurmChoiceKinds {
  item: { id: string; sp: boolean }
  hero: { hero: UnitId }
}

/** `from` is the item that opened it; it is used up when something is taken. */
export type YurmChoice = {
  [Kind in keyof YurmChoiceKinds]: { from: number | null; kind: Kind; options: YurmChoiceKinds[Kind][] }
}[keyof YurmChoiceKinds]

/** What came of something that brings a hero. A layer adds by merging what else can come. */
export interface YurmChosen {
  merged: YurmMerge[]
}

/** Why nothing was done. */
export type YurmItemRefusal =
  'phase' | 'empty' | 'slots' | 'unique' | 'member' | 'nocombine' | 'trash' | 'target' | 'noitems' | 'cost' | 'pool' | 'bench'

/** Nothing where it simply worked; "choice" where the player has to choose now. */
export type YurmUsed = YurmItemRefusal | 'choice' | YurmChosen | undefined

declare module '../types.ts' {
  interface YurmRun {
    choice?: YurmChoice | null
    /** What the worn gems have paid last. */
    gemGold?: number
  }
}
