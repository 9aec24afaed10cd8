// The records of the hero-defence arena: its tables, a run, the units of the simulation and what the heroes' kits, the
// foes, the shop and the run bring to it.
//
// The simulation is the same for everybody at a table, to the bit. Whoever writes a rule for it keeps to this:
// - no clock, no `Math.random`, no `Math.sin` and its like: time is `arena.time`, draws come from `arena.rng`, distances and
//   angles from `math/trig.ts`;
// - lists are walked in their stored order; nothing depends on the language (see `HdEffect.n`);
// - `arena.fxRng` belongs to the voice lines alone.
//
// How the folders plug in:
// - A hero's kit is an `HdKit`, a shell or a spare gift an `HdMod`, a boss's brain an `HdFoeAi`. They go into the tables of
//   `registry.ts`, which are empty until their folders load. `arena/holdings.ts` tells what a hero holds (`gift`, `partLvl`,
//   `hasPiece`) and chains follow-ups onto hits (`after`).
// - What a kit keeps for a hero lies in `hero.tals[kit]`, an empty record at first; the kit's file names the fields by merging
//   into `HdBags`. Private fields on effects, hits, areas and foes are merged in alike:
//   `declare module '../types.ts' { interface HdEffect { left?: number } }`.
// - The shop (`shop/`), the offers of the build mode (`run/`), the waves and the foes' skills (`foes/`) add operations to the
//   `Arena` with `extend`.
// - Equipment is the operation `equip`: it sets `hero.eq` and `hero.mods` (a new list: `baseMods` of the hero, then the bags
//   marked `eq`), calls `heroStatsApply` and lays effects marked `eq`. Hooks run as methods, so a cone's read `this.V`.
// - Tests play with `arena/test-arena.ts`, and with the kits of `arena/test-kits.ts` where the heroes' own would disturb.
//   `heroes/test-player.ts` plays whole games with sense, whatever heroes and pieces sit at the table.
import type { ElementId, PathId } from '../../core/elements.ts'
import type { MapDef } from '../../world/map-def.ts'
import type { Arena } from './arena/arena.ts'

// ---- Words

export type HdAttr = 'str' | 'agi' | 'int'
export type HdAttack = 'weapon' | 'magic' | 'divine'
export type HdArmor = 'none' | 'light' | 'medium' | 'heavy' | 'divine'
export type HdDiffId = 'easy' | 'normal' | 'hard'
export type HdRift = 'n' | 'w' | 'e'
export type HdSide = 'ally' | 'foe'
export type HdDir = 'up' | 'down' | 'left' | 'right'
export type HdPhase = 'draft' | 'break' | 'wave' | 'done'
/** Skill, technique, talent, ultimate. */
export type HdPart = 'q' | 'e' | 't' | 'r'
/** Parts that are cast. */
export type HdActive = 'q' | 'e' | 'r'
/** A part, or a gift, that an offer of the build mode fills. */
export type HdOfferSlot = HdPart | 'g'
/** a + b × n; the field says what n is. */
export type HdPair = readonly [number, number]

export interface HdPoint {
  x: number
  y: number
}

/** Cells or pixels; the far edges are outside. */
export interface HdRect {
  x0: number
  y0: number
  x1: number
  y1: number
}

// ---- Tables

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
  /** Factor of the shared table's attack, which is made for battles in turns. */
  atkK?: number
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

// ---- A run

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

export interface HdPlayer extends HdHolder {
  hero?: string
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
}

// ---- Units

/** Whatever moves: `stepTo`, `follow`, `pathTo` and `collide` need no more. */
export interface HdMover extends HdPoint {
  r: number
  range: number
  dir: HdDir
  /** Unit direction of the last move. */
  vx: number
  vy: number
}

/** What all units have. */
export interface HdBody extends HdMover {
  uid: number
  /** Hero id, enemy id, `turret` and its index, or `base`. */
  key: string
  /** Position at the start of the step. */
  px: number
  py: number
  hp: number
  hpMax: number
  en: number
  enMax: number
  armor: number
  armorType: HdArmor
  atkType: HdAttack
  elem: ElementId
  str: number
  agi: number
  int: number
  main: HdAttr
  /** Attack damage, base attack time, move speed. */
  dmg: number
  bat: number
  spd: number
  /** Weight as a target of foes. */
  aggro: number
  fx: HdEffect[]
  dead: boolean
  /** Never moved. */
  fixed: boolean
  /** Seconds until the next attack. */
  atkCd: number
  moving: boolean
  /** Takes no hits. */
  invuln?: boolean
  /** Uid of the hero whom its damage and kills are credited to. */
  owner?: number
}

/** Sums of the equipment. */
export interface HdEquip {
  attr: number
  hp: number
  hpP: number
  armor: number
  armorP: number
}

/** A channel that an item started: `fn` runs when `t` has run out. */
export interface HdChannel {
  t: number
  fn(): void
}

export interface HdHero extends HdBody, HdHolder {
  kind: 'hero'
  side: 'ally'
  /** Seat, 0 to 3. */
  pl: number
  lvl: number
  exp: number
  pts: number
  picks: Partial<Record<10 | 20, number>>
  gold: number
  items: (HdItem | null)[]
  cone: HdCone | null
  deaths: number
  /** The buyback of this wave is used. */
  bought: boolean
  st: HdSeatStats
  cd: Record<HdActive, number>
  melee: boolean
  armor0: number
  spd0: number
  regen: number
  enRegen: number
  /** Seconds without moving. */
  still: number
  /** Percent of hit points lost that has not become energy yet. */
  lossAcc: number
  voiceT: number
  /** Seconds left of a running recall; 0 for none. */
  recall: number
  recallCd: number
  respawn: number
  chan?: HdChannel
  moveDir?: HdPoint
  path?: HdPoint[]
  /** Where it stands, and walks back from no farther than `TUN.holdChase`. */
  standAt?: HdPoint
  hold: boolean
  /** Uids of the selected foe and of the ordered target. */
  sel?: number
  forced?: number
  /** Path to the ordered target, and its age. */
  chase?: HdPoint[]
  chaseT: number
  lastCast?: HdPart
  away: boolean
  vote: boolean
  cmdT: number
  /** Free state of the cones and devices. */
  tal: HdConeState
  /** State of the kits, by kit id. It is not stored with the run. */
  tals: HdBags
  eq?: HdEquip
  /** Every hook bag: the hero's own, then those of the equipment. */
  mods: readonly HdMod[]
}

/** The state that each kit keeps for a hero. Kits merge their own line in; every field starts missing. */
// biome-ignore lint/suspicious/noEmptyInterface: kits merge into it
export interface HdBags {}

/** What cones and devices keep on their wearer; they merge their fields in. */
// biome-ignore lint/suspicious/noEmptyInterface: cones merge into it
export interface HdConeState {}

/** A foe's prepared action. It neither moves nor attacks meanwhile. */
export interface HdAct {
  t: number
  /** Its full length. */
  tt: number
  fn?(): void
  /** A break cancels it. */
  cancel?: boolean
  /** Shown on the boss bar, with the name. */
  ult?: boolean
  name?: string
  /** Areas that end with it. */
  areas?: HdArea[]
}

export interface HdFoe extends HdBody {
  kind: 'foe' | 'boss'
  side: 'foe'
  elite: boolean
  lvl: number
  pig: boolean
  toughMax: number
  tough: number
  /** Seconds until a broken foe's toughness is back; 0 while it is whole. */
  brokenT: number
  weak: readonly ElementId[]
  resist: readonly ElementId[]
  /** Where it came from. */
  rift: HdRift
  /** Uid of its target. */
  tgt?: number
  /** Seconds until it looks for another target, and while it looks for none. */
  rt: number
  ignore: number
  /** Where it left its way to chase. */
  leashAt?: HdPoint
  path?: HdPoint[]
  pathT: number
  /** Skill cooldown. */
  skCd: number
  /** Attack opportunities so far, and the turn of its cooldown skills. */
  hits: number
  skI: number
  /** Arena times of the next shield and the next rally. */
  shT?: number
  raT?: number
  act?: HdAct
  /** The wave doesn't end while it lives. */
  wave: boolean
  /** A boss's time of birth. */
  bornT?: number
  /** Uid of its summoner. */
  by?: number
  /** It died by its own explosion. */
  blown?: boolean
  onDeath?(A: Arena, u: HdFoe): void
  // Piggy banks
  goal?: HdRift
  pigHits: number
  fled: boolean
  // The boss of the last wave
  big?: boolean
  reinf?: HdReinforcements
}

export interface HdTurret extends HdBody {
  kind: 'turret'
  side: 'ally'
  idx: number
  tgt?: number
}

export interface HdBase extends HdBody {
  kind: 'base'
  side: 'ally'
  /** In pixels. */
  rect: HdRect
}

export type HdAlly = HdHero | HdTurret | HdBase
export type HdUnit = HdAlly | HdFoe

// ---- Effects and hooks

/** The kinds are listed where they are read; a kind that the arena doesn't know is a mark for the kits. */
export interface HdEffect {
  /**
   * What it is known by on its unit: a second effect of the name refreshes the first. It is never shown. Write it out or join
   * it while the file loads: the content tables change their texts with the language, and the players of a table may differ.
   */
  n: string
  k: string
  v: number
  /** Seconds left. */
  t: number
  /** Seconds to the next tick. */
  tickT?: number
  /** Most stacks; without it the effect never stacks. */
  max?: number
  stacks?: number
  /** Credit key of what ticks. */
  from?: string
  src?: HdUnit
  /** Damage and healing a second. */
  dps?: number
  hps?: number
  elem?: ElementId
  elems?: readonly ElementId[]
  /** An immunity that the first stun uses up. */
  once?: boolean
  /** Hits take no toughness off its foe. */
  guard?: boolean
  /** A debuff whatever its kind. */
  deb?: boolean
  /** Belongs to the equipment. */
  eq?: boolean
  /** The kit that laid it. */
  by?: string
}

export type HdFollowUp = (A: Arena, t: HdUnit, dealt: number) => void

/** The options of one hit. */
export interface HdHit {
  /** Fixed damage; otherwise `m` × the source's attack. */
  amt?: number
  m?: number
  type?: HdAttack
  elem?: ElementId
  /** `basic`, `q`, `e`, `t`, `r`, `dot`, `break`, `redirect`, `item`, `skill`, or a kit's own word. */
  kind?: string
  basic?: boolean
  /** Toughness damage. */
  tough?: number
  crit?: number
  critD?: number
  pen?: number
  noCrit?: boolean
  noTough?: boolean
  /** Full toughness damage without a weakness too. */
  forceTough?: boolean
  /** Run when a basic attack or a shot has landed; chain with `after`. */
  after?: HdFollowUp
}

/** What a cast was aimed at. */
export interface HdAim extends HdPoint {
  id?: number
  t?: HdUnit
}

/**
 * A bag of hooks. The arena calls each one as a method of its bag. Arguments are told after the arena and the hero whose bag it
 * is; "each hero" means each living one, in seat order.
 */
export interface HdMod {
  /** Credit key of what the bag does. */
  hd?: string
  /** It comes from equipment. */
  eq?: boolean
  /** Its results are added by `fold`, not multiplied. */
  add?: boolean
  /** The values of a cone. */
  V?: Readonly<Record<string, number>>

  /** Once a step while the hero lives. */
  tick?(A: Arena, u: HdHero): void
  /** A foe's toughness came back. Each hero. */
  onFoeRecover?(A: Arena, u: HdHero, foe: HdFoe): void
  /** Every check of a cast passed. */
  preCast?(A: Arena, u: HdHero, slot: HdActive): void
  /** The cast went off; cost and cooldown come after. */
  onCast?(A: Arena, u: HdHero, slot: HdActive, aim: HdAim): void
  /** True replaces the basic attack. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most of them answer nothing
  basicSwap?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): boolean | undefined | void
  /** Before a basic attack; may change the hit. */
  basicPre?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): void
  /** After a melee basic hit. */
  basicPost?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): void
  /** Added to the chance and damage of a crit, and to the armour ignored. */
  critBonus?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  critDBonus?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  penBonus?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  /** Factor of a hit that can crit; of an `eq` bag, of every hit but those of the kinds `break` and `redirect`. */
  dmgMul?(A: Arena, u: HdHero, t: HdUnit, o: HdHit): number
  /** A foe hits another ally: the damage that the ally still takes. */
  redirect?(A: Arena, u: HdHero, ally: HdAlly, dealt: number): number
  /** The hero lost hit points, by a hit or as a cost. */
  onLose?(A: Arena, u: HdHero, amount: number, paid?: boolean): void
  /** A foe hit this hero. */
  onHurt?(A: Arena, u: HdHero, foe: HdFoe, dealt: number, o: HdHit): void
  /** A foe hit any ally; the damage counts what a shield took. Each hero. */
  onAllyHurt?(A: Arena, u: HdHero, ally: HdAlly, foe: HdFoe, dealt: number): void
  /** Any ally hit a foe, by a kind other than `dot` and `break`. Each hero. */
  onAllyAttack?(A: Arena, u: HdHero, ally: HdAlly, foe: HdFoe, o: HdHit): void
  /** A foe was hit and lives. Each hero. */
  onFoeHurt?(A: Arena, u: HdHero, foe: HdFoe, before: number, s: HdUnit | undefined, o: HdHit): void
  /** A foe broke. Each hero, while the foe lives. */
  onAnyBreak?(A: Arena, u: HdHero, foe: HdFoe, s: HdUnit | undefined): void
  /** This hero's hit landed. */
  onHit?(A: Arena, u: HdHero, t: HdUnit, o: HdHit, dealt: number): void
  /** True keeps the dying unit alive. Asked of each hero that lives or is the unit. */
  saveAlly?(A: Arena, u: HdHero, dying: HdAlly): boolean
  /** This hero killed a foe. */
  onKill?(A: Arena, u: HdHero, foe: HdFoe, o: HdHit): void
  /** A foe died. Every hero, dead ones too. */
  onFoeDie?(A: Arena, u: HdHero, foe: HdFoe, s: HdUnit | undefined, o: HdHit): void
  /** This hero healed more than 0. */
  onHeal?(A: Arena, u: HdHero, t: HdUnit, amount: number): void
  /** Factor of this hero's healing. */
  healMul?(A: Arena, u: HdHero, t: HdUnit): number
  onRespawn?(A: Arena, u: HdHero): void
  /** A wave starts, was cleared; a break begins after a wave. Every hero, dead ones too. */
  onWave?(A: Arena, u: HdHero): void
  onWaveEnd?(A: Arena, u: HdHero): void
  onBreakStart?(A: Arena, u: HdHero): void
}

// ---- Kits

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

// ---- Shots, areas, the grid

export interface HdShot extends HdPoint {
  /** Uids. */
  tgt: number
  src: number
  /** Known after its death too. */
  srcU: HdUnit
  o: HdHit
  elem: ElementId
  spd: number
  kind: HdUnit['kind']
  /** Credit key at the launch. */
  from: string
  ang: number
}

/** Other shapes than a cone and a line count as a circle. */
export interface HdShape extends HdPoint {
  shape: 'circle' | 'cone' | 'line'
  /** Radius of a circle or cone. */
  r?: number
  /** Direction of a cone or line, opening angle of a cone. */
  ang?: number
  arc?: number
  /** Of a line. */
  len?: number
  w?: number
}

export interface HdArea extends HdShape {
  /** Whose units it affects. */
  side: HdSide
  /** Seconds of life after the delay. */
  t: number
  delay: number
  /** Period of the ticks, 0.25 s when absent, and seconds to the next one. */
  every?: number
  tickT: number
  age: number
  hitDone: boolean
  /** Credit key at its creation. */
  from: string
  /** Uid of the unit it moves with; with `followOnly` it ends with that unit. */
  follow?: number
  followOnly?: boolean
  /** When the delay ends: for each unit inside, then once. */
  onHit?(A: Arena, u: HdUnit, area: HdArea): void
  onFire?(A: Arena, area: HdArea): void
  onTick?(A: Arena, area: HdArea): void
  /** A foe's warning. */
  warn?: boolean
  /** The foe whose warning it is. */
  src?: HdFoe
  // For the painters
  kind?: string
  elem?: ElementId | 'heal'
  mark?: boolean
  big?: boolean
}

/** What `addArea` needs; the rest has defaults. */
export type HdAreaFields = HdShape & Pick<HdArea, 'side'> & Partial<HdArea>

export interface HdGrid {
  M: HdMap
  w: number
  h: number
  /** 1 for a solid cell, row by row. */
  solid: Uint8Array
  /** Walking distance to the base; infinite where it can't be reached. */
  flow: Float32Array
  free(x: number, y: number): boolean
  /** The move to the neighbour is allowed: no corners are cut. */
  step(x: number, y: number, dx: number, dy: number): boolean
}

// ---- Commands and events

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
  roll: { a: 'sel' | 'refresh' | 'take'; i?: number }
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

// ---- The arena's own

export interface HdTimer {
  t: number
  fn(): void
  from: string
}
