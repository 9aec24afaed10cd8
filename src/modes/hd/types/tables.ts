// The rows of the arena's tables: heroes, foes, waves, supplies, rewards.
import type { MapDef } from '../../../world/map-def.ts'
import type { Arena } from '../arena/arena.ts'
import type { HdFoe, HdUnit } from './units.ts'
import type { HdArmor, HdAttack, HdAttr, HdDiffId, HdPair, HdPoint, HdRect, HdRift } from './words.ts'

export interface HdDifficulty {
  name: string
  /** Added to the wave number to give the foes' level. */
  lvl: number
  /** Factors of the foes' hit points and damage. */
  hp: number
  dmg: number
  /** Hit points of the base. */
  base: number
  /** Seconds of every break after the first. */
  breakT: number
  /** Factor of the heroes' respawn time. */
  respawn: number
  /** Factor of kill and wave gold. */
  gold: number
}

export interface HdHeroDef {
  /** Factor of every hit outside build mode, and a further one on the hard difficulty. */
  amp: number
  ampHard: number
  main: HdAttr
  /** Basic attacks strike at once; otherwise they shoot. */
  melee: boolean
  range: number
  atk: HdAttack
  armor: HdArmor
  /** One line for the draft card. */
  role: string
}

/** What a foe's hit leaves on a hero, laid in this order. */
export interface HdFoeFx {
  /** Chance, seconds. */
  freeze?: HdPair
  /** Chance, seconds, share of the foe's attack per second. */
  burn?: readonly [number, number, number]
  /** Amount, seconds. */
  slow?: HdPair
  /** Name of the slow effect. */
  slowN?: string
  /** Chance, seconds. */
  root?: HdPair
  /** Seconds. */
  stun?: number
  /** Less attack: amount, seconds, name of the effect. */
  weak?: readonly [number, number, string]
}

/** `i`, `next` and `nthSkill` index the foe's skills in `ENEMIES`. */
export interface HdFoeDef {
  main: HdAttr
  /** 0: `TUN.foeMelee`. */
  range: number
  atk: HdAttack
  armor: HdArmor
  /** Comes in packs of up to so many. */
  pack?: number
  /** Every nth attack opportunity is the skill `nthSkill`. */
  nth?: number
  nthSkill?: number
  /** A strike on the target, with a splash of radius `r`. */
  skill?: { i: number; r?: number; fx?: HdFoeFx }
  /** Marks the target, or a circle at its point, for `t` seconds, then strikes with `next`. */
  lock?: { i: number; next: number; t: number; at?: 'point'; r?: number; dash?: number }
  /** A warned circle around the foe. */
  stomp?: { i: number; r: number; warn: number; stun?: number; fx?: HdFoeFx }
  /** A warned circle at the target's point. */
  zone?: { i: number; r: number; warn: number; fx: HdFoeFx }
  /** A strike preferred while the target is within `r`. */
  near?: { i: number; r: number }
  /** Every `cd` seconds a shield of `v` × its hit points. */
  shield?: { i: number; v: number; cd: number }
  /** Every `cd` seconds a boost for the foes within `r`, for `t` seconds. */
  rally?: { i: number; r: number; cd: number; t: number }
  /** Explodes at its first attack opportunity. */
  bomb?: { i: number; r: number; warn: number }
  /** What its basic attacks leave. */
  atkFx?: HdFoeFx
  /** Factors of a boss's hit points and damage. */
  hpK?: number
  dmgK?: number
  /** Factor of its hit points as the boss of the last wave. */
  bigHpK?: number
  size?: number
  /** A piggy bank: it runs for a rift and never attacks. */
  pig?: boolean
}

export interface HdThreat {
  name: string
  /** Factors of its foes' hit points and damage, bosses excepted. */
  hpK: number
  dmgK: number
  /** Foe ids. An empty `ranged` falls back to `normals`. */
  normals: readonly string[]
  ranged: readonly string[]
  elites: readonly string[]
  /** The boss of wave 10 when this is the first threat, and of wave 20 when it is the second. */
  small: string
  big: string
  music: string
}

export interface HdReinforcements {
  every: number
  /** Plain foes of the first and of the second threat. */
  a: number
  b: number
}

export interface HdWaveDef {
  /** Plain foes of the first and of the second threat. */
  a?: number
  b?: number
  /** Their elites. */
  ea?: number
  eb?: number
  /** Chance that a pack comes from the ranged pool. */
  ranged?: number
  pig?: boolean
  bigPig?: boolean
  boss?: 'small' | 'big'
  reinf?: HdReinforcements
  /** Where the groups come from, in turn. */
  rifts: readonly HdRift[]
  /** Seconds over which the groups are spread. */
  dur: number
}

/** Fields that a group gives to each of its foes, and a summoner to those it calls. */
export interface HdSpawnOptions {
  /** The rift a piggy bank runs for. */
  goal?: HdRift
  /** The boss is the last wave's. */
  big?: boolean
  reinf?: HdReinforcements
  /** Uid of the summoner. */
  by?: number
}

export interface HdSpawnGroup {
  /** Second of the wave. */
  t: number
  rift: HdRift
  ids: readonly string[]
  o?: HdSpawnOptions
  onSpawn?(A: Arena): void
  /** Set by the arena. */
  glowed?: boolean
  done?: boolean
}

/** The brain of a boss or of the big piggy bank. */
export interface HdFoeAi {
  init?(A: Arena, u: HdFoe): void
  /** In every think phase, in place of the plain upkeep. */
  think?(A: Arena, u: HdFoe): void
  /** In the attack phase, while the foe is neither stunned nor preparing; true when it made a move. */
  act?(A: Arena, u: HdFoe): boolean
  moves?: Readonly<Record<string, (A: Arena, u: HdFoe, t: HdUnit | undefined) => boolean>>
  pat?: readonly string[]
}

/** In cells, unless a field says otherwise. */
export interface HdMap {
  id: string
  /** For the map painter. */
  def: MapDef
  w: number
  h: number
  /** One character of the tile table a cell. */
  tiles: readonly string[]
  rifts: Readonly<Record<HdRift, HdPoint>>
  turrets: readonly HdPoint[]
  base: HdRect
  spawn: HdPoint
  shop: HdPoint
  plaza: HdRect
}

export interface HdTrial {
  id: string
  kind: 'hero' | 'diff' | 'run' | 'custom'
  name: string
  hero?: string
  diff?: HdDiffId
}

export interface HdSupply {
  price: number
  /** Most of them in one cell. */
  stack: number
  use?: { hot?: number; t?: number; energy?: number; mspd?: number; base?: number; towers?: number }
  /** Usable at the shop only. */
  counter?: boolean
  /** Works by itself. */
  passive?: boolean
  text: string
}

export interface HdDevice {
  /** The item table's name otherwise. */
  name?: string
  price: number
  /** Uses until the next break. */
  charges?: number
  cd?: number
  /** Seconds of the channel. */
  chan?: number
  aim?: 'point' | 'target'
  range?: number
  passive?: boolean
  /** Always sold for what was paid. */
  fullSell?: boolean
  text: string
}
