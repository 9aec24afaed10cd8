// The hand-off between the field and a battle: who fights whom and how, and what comes back.
import type { AbilityDef } from '../core/content/abilities.ts'
import type { EncounterBuff, EncounterDef, FieldHazard } from '../core/content/encounters.ts'
import type { StatSheet } from '../core/content/stats.ts'
import type { BattleKindId } from './battles/kinds.ts'
import type { EnemyEnt } from './field.ts'
import type { GameState } from './state.ts'

/** Stats by key; rates are fractions. */
export interface StatBlock extends StatSheet {
  hp: number
  atk: number
  def: number
  spd: number
}

/** An equipped cone as a battle reads it. */
export interface ConeEffect {
  readonly id: string
  readonly sup: number
}

/** Ability levels and unlocked trace nodes. */
export interface TraceSpec {
  basic: number
  skill: number
  ult: number
  talent: number
  on: string[]
}

/** A party member as a battle receives it. Features add fields by merging. */
export interface AllySpec {
  /** The roster key that the result is written back to; "trial:" and the kit for a lent hero. */
  key: string
  /** The kit. */
  charId: string
  /** Only the hero's chosen name. */
  name?: string
  lvl: number
  stats: StatBlock
  /** Full when missing; 0 enters defeated. */
  hp?: number | null
  energy?: number
  /** Its own full health, where this fight raises it: the share that is left goes back. */
  ownHp?: number
  cone?: ConeEffect | null
  /** Active relic sets. */
  sets?: Readonly<Record<string, number>> | null
  tr?: TraceSpec | null
  eid?: number
  /** Lent: nothing is written back. */
  trial?: boolean
  /** Skills that an event taught, and the title of the list that they make with the hero's own. */
  skills?: readonly { readonly ab: AbilityDef; readonly short: string }[]
  skillsTitle?: string
}

export interface BattleTech {
  readonly charId: string
  readonly fx: string
}

/** What a battle is created from. The modes add their own fields by merging. */
export interface BattleOptions {
  party: AllySpec[]
  seed?: number
  /** Enemy ids, each with a colon and a level or without. */
  enemies?: readonly string[]
  /** Several such lists, fought one after another, in place of `enemies`. */
  waves?: readonly (readonly string[])[]
  /** The level of enemies written without one. */
  lvl?: number
  boss?: boolean
  noFlee?: boolean
  noContact?: boolean
  /** Who strikes first. */
  ambush?: 'enemy' | 'player' | null
  leader?: number
  /** Skill points at the start. */
  sp?: number
  techs?: readonly BattleTech[]
  nextAtk?: number
  nextCrit?: number
  rumorKind?: boolean
  foeHp?: number
  foeAtk?: number
  /** The last wave is won when its first foe falls to this share of its hit points. */
  endAt?: number
  /** The first foe starts at this share of its hit points. */
  hpStart?: number
  allyBuff?: readonly EncounterBuff[] | null
  field?: FieldHazard | null
}

/** What `startBattle` takes: whose battle it is, where it comes from, and the options that it doesn't find out by itself. */
export interface BattleStart extends Partial<BattleOptions> {
  kind: BattleKindId
  encId?: string
  ent?: EnemyEnt | null
  bg?: string
  music?: string
  calyx?: CalyxRun | null
}

/** The training domain that a battle belongs to. */
export interface CalyxRun {
  id: string
  tier: number
  cost: number
}

/** What the game remembers while it fights. */
export interface BattleContext {
  /** The caller's options, with which it begins anew. */
  o: BattleStart
  kind: BattleKindId
  enc: EncounterDef | null
  encId: string | null
  ent: EnemyEnt | null
  bg: string
  music: string
  calyx: CalyxRun | null
  opts: BattleOptions
  /** What the party had prepared and eaten before it. Whoever leaves the page in the fight comes back with it. */
  spent: Pick<GameState, 'nextAtk' | 'nextCrit' | 'pendingTechs'>
  /** It was lost, and waits for the player's answer. */
  lost?: boolean
}

/** What the result panel shows. The modes add their own fields by merging. */
export interface BattleOutcome {
  kind: BattleKindId
  win: boolean
  fled: boolean
  /** The player chooses how to go on from the defeat. */
  lost?: boolean
  lines: string[]
  levelUps: { key: string; lvl: number }[]
  exp?: number
  tlExp?: number
  credits?: number
  jade?: number
  items: string[]
}

/** What a finished battle leaves behind. */
export interface BattleResult {
  win: boolean
  fled: boolean
  reward: {
    exp: number
    credits: number
    jade: number
    /** Item ids, or "relic". */
    drops: string[]
    gifts: string[]
    contacts: { id: string; mood: string }[]
    /** Every foe that paid. */
    foes: { id: string; fam: string; lvl: number; elite: boolean; boss: boolean }[]
  }
  allies: { charId: string; key: string; hp: number; energy: number; trial: boolean }[]
  /** Ids of the combo attacks used. */
  fusions: string[]
}
