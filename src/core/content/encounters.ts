// Battles that scripts start.

export interface EncounterBuff {
  s: string
  v: number
  turns: number
  name: string
}

/** Something on the field that strikes every ally. */
export interface FieldHazard {
  name: string
  /** Name, multiplier and element (physical when absent) of the attack. */
  n: string
  m: number
  e?: string
  /** Field turns on which it strikes, counted from 1. */
  at: number[]
  /** Said one by one as it strikes. */
  lines?: string[]
}

export interface EncounterDef {
  /** Foes as `id:level`. */
  enemies?: string[]
  /** Several waves, in place of `enemies`. */
  waves?: string[][]
  boss?: boolean
  noFlee?: boolean
  /** Backdrop. */
  bg?: string
  music?: string
  /** Story heroes who join this fight. */
  trials?: string[]
  /** In the last wave the fight is won when the leader's health falls to this share. */
  endAt?: number
  /** The first foe starts with this share of its health. */
  hpStart?: number
  allyBuff?: EncounterBuff[]
  field?: FieldHazard
  /** The form of the hero that the fight is meant for. */
  forcePath?: string
}

export const ENCOUNTERS: Record<string, EncounterDef> = {}
