// What a hero's kit, a shell or a spare gift brings along.
import type { PathId } from '../../../core/elements.ts'
import type { Arena } from '../arena/arena.ts'
import type { HdAim, HdHit, HdMod } from './effects.ts'
import type { HdFoe, HdHero } from './units.ts'
import type { HdPart } from './words.ts'

export interface HdSlot {
  /** Energy; an ultimate costs its character's `energy` instead. */
  cost?: number
  cd: number
  aim: 'target' | 'ally' | 'point' | 'self'
  /** 260 when absent. */
  range?: number
  /** `k` is the factor of the slot's level `l`. Answering false refuses the cast. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most casts answer nothing
  cast(A: Arena, u: HdHero, k: number, aim: HdAim, l: number): boolean | undefined | void
  charges?(u: HdHero): number
}

/** The talent; empty when it works through the kit's hooks. `k` is the factor of its level. */
export interface HdTalent {
  onBreak?(A: Arena, u: HdHero, k: number, foe: HdFoe): void
  onKill?(A: Arena, u: HdHero, k: number, foe: HdFoe, o: HdHit): void
}

export interface HdGiftText {
  name: string
  text: string
  /** Set while the tables of the pieces are built. */
  needs?: string
}

export interface HdKit extends HdMod {
  q: HdSlot
  e: HdSlot
  r: HdSlot
  t: HdTalent
  /** What each slot does at the factor `k`. */
  text: Record<HdPart, (k: number) => string>
  /** Two traces and two eidolons. */
  tr: readonly HdGiftText[]
  ei: readonly HdGiftText[]
  onPick?(A: Arena, u: HdHero, lvl: 10 | 20, i: number): void
}

export interface HdPiece {
  /** Kit, a point and the part. */
  id: string
  kit: string
  part: HdPart
  kind: 'act' | 'pas' | 'ult'
  path: PathId
  spec: HdSlot | HdTalent
}

export interface HdGift {
  /** Kit, a point, kind and index. */
  id: string
  kit: string
  kind: 'tr' | 'ei'
  i: number
  /** Which parts of the kit its holder needs: `*`, `q+t` (both) or `qe` (one of them). */
  needs: string
  name: string
  text: string
}
