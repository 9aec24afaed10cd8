// The one record of everybody who fights: heroes, foes and summons.
import type { BuffCondition, DotType } from '../core/content/abilities.ts'
import { CONES } from '../core/content/cones.ts'
import { ENEMIES, type EnemyDef } from '../core/content/foes.ts'
import { CHARS, type CharDef } from '../core/content/heroes.ts'
import type { Stat, StatSheet } from '../core/content/stats.ts'
import type { ElementId, PathId } from '../core/elements.ts'
import { inRussian } from '../core/english/switch.ts'
import { grow } from '../core/growth.ts'
import { clamp } from '../core/math.ts'
import { TUNING } from '../core/tuning.ts'
import type { AllySpec, TraceSpec } from '../world/battle-options.ts'
import { type UnitFields, withUnitFields } from './fields.ts'

/** Where a unit is meanwhile. Heroes who leave the field add theirs by merging. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface Retreats {}

/** Counters and marks of single mechanics. Each mechanic declares its own by merging; absent means none. */
export interface UnitFlags {
  /** Index of the chosen one of several skills. */
  skillSel?: number
  /** It can't be changed for now. */
  skillKept?: boolean
  /** The next skill costs nothing. */
  freeSkill?: boolean
  /** The unit is in a turn given on top of its own. */
  inExtra?: boolean
  /** An extra turn is due. */
  resurge?: boolean
  /** One more action was granted within the turn. */
  oneMore?: boolean
  /** Part of a turn by which the unit moves forward once its turn is over, and once its action is. */
  pendingAdvance?: number
  advanceAfter?: number
  /** The unit has left the field for a while. */
  away?: keyof Retreats
  /** Who provoked this foe. */
  provoke?: BattleUnit
  /** A hit of the running action was critical. */
  actAnyCrit?: boolean
}

/** A timed change of a unit. `name` and `s` together are its identity. */
export interface BattleBuff {
  /** Stat key, or the key of a marker that a mechanic looks up. */
  s: Stat
  v: number
  /** Ends of the bearer's own turns left; 999 lasts the whole battle. */
  turns: number
  name: string
  debuff?: boolean
  /** Can't be stolen or dispelled. */
  perm?: boolean
  /** It counts only while this holds. */
  cond?: BuffCondition
  src?: BattleUnit | null
  /** Heals the bearer at the start of its turns. */
  hot?: number
  /** Given while its bearer was acting: the next turn end does not count. */
  skip?: boolean
  /** Max hit points that came with the buff. */
  hpAdd?: number
  /** Uses left. */
  left?: number
  /** Multiplier that a mark carries. */
  m?: number
}

/** A buff as it is given: it lasts one turn when nothing else is said. */
export type NewBuff = Omit<BattleBuff, 'turns'> & { turns?: number }
export function makeBuff(given: NewBuff): BattleBuff {
  // A plain copy that got a field later would be of a kind of its own, which is slow to read: what all buffs have comes first.
  const buff: BattleBuff = { s: given.s, v: given.v, turns: 1, name: '', skip: false, ...(given as Partial<BattleBuff>) }
  buff.name = inRussian(given.name)
  buff.turns = given.turns ?? 1
  return buff
}

/** Kinds of damage over time that only cones or heroes bring. They add theirs by merging, and with `dotKind`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface DotKinds {}
export type BattleDotType = DotType | keyof DotKinds

export interface BattleDot {
  type: BattleDotType
  /** Of one stack at each tick, before defences. */
  dmg: number
  turns: number
  src: BattleUnit | null
  stacks: number
}

/** A cone that acts in battle: the name of its passive and the numbers of its superimposition. */
export interface WornCone {
  readonly id: string
  readonly fx: string
  readonly p: readonly number[]
}

export type FoeMood = 'eager' | 'happy' | 'angry' | 'scared'

export interface BattleUnit extends UnitFields {
  side: 'ally' | 'enemy'
  /** Place in the list of its side. */
  idx: number
  id: string
  /** The kit of an ally; empty for foes. */
  charId: string
  /** Roster key of an ally. */
  key: string
  /** What an ally fights with; an empty kit for foes and most summons. */
  kit: CharDef
  /** The record of a foe; an empty one for allies. */
  data: EnemyDef
  name: string
  lvl: number
  elem: ElementId
  path: PathId | null
  /** Stats before buffs. */
  base: StatSheet & { spd: number }
  maxHp: number
  hp: number
  energy: number
  maxEnergy: number
  tr: TraceSpec | null
  eid: number
  buffs: BattleBuff[]
  dots: BattleDot[]
  shield: number
  shieldT: number
  frozen: number
  /** What the thaw deals, and who is credited with it. */
  frozenDmg: number
  frozenSrc: BattleUnit | null
  /** The next turn is skipped. */
  stun: number
  /** Turns for which foes must attack this ally. */
  taunt: number
  dead: boolean
  /** Left the battle without falling. */
  gone: boolean
  /** Distance to the next turn. */
  av: number
  flags: UnitFlags
  /** Lent: nothing is written back. */
  trial: boolean
  /** Shown on the screen. */
  appear: boolean
  cone: WornCone | null
  sets: Readonly<Record<string, number>>

  summon: boolean
  owner: BattleUnit | null

  tough: number
  maxTough: number
  broken: boolean
  weak: readonly ElementId[]
  resist: readonly ElementId[]
  mood: Record<FoeMood, number>
  /** Index of the move that the foe releases on its next turn. */
  charging: number | null
  lockTarget: BattleUnit | null
  /** A move chosen ahead. */
  planned: EnemyDef['skills'][number] | null
  patIdx: number
  turnsTaken: number
  /** Its reward was paid. */
  rewarded: boolean

  /** Held by a foe. */
  swallowed: { by: BattleUnit; turns: number } | null
}

const nothing = { name: '', target: 'self' as const, fx: [] }

/** The kit of those who have none. */
const NO_KIT: CharDef = {
  name: '',
  rarity: 4,
  elem: 'phys',
  path: 'shyhax',
  energy: 0,
  base: { hp: 1, atk: 0, def: 0, spd: 100 },
  look: {},
  basic: nothing,
  skill: nothing,
  ult: nothing,
  talent: '',
  tech: { name: '', text: '', fx: '' },
  contact: [],
}

/** The foe record of allies. */
const NO_FOE: EnemyDef = {
  id: '',
  name: '',
  fam: '',
  shape: '',
  col: ['', ''],
  boss: false,
  elite: false,
  hp: 1,
  atk: 1,
  spd: 100,
  tough: 0,
  weak: [],
  resist: [],
  exp: 0,
  credits: 0,
  drops: [],
  skills: [],
  gift: '',
  noContact: true,
}

/** A unit with nothing but defaults. Every unit is made here, so all have the same fields. */
function makeUnit(own: Partial<BattleUnit> & Pick<BattleUnit, 'side' | 'id' | 'base'>): BattleUnit {
  const unit: Omit<BattleUnit, keyof UnitFields> = {
    side: own.side,
    idx: -1,
    id: own.id,
    charId: '',
    key: '',
    kit: NO_KIT,
    data: NO_FOE,
    name: '',
    lvl: 1,
    elem: 'phys',
    path: null,
    base: own.base,
    maxHp: 1,
    hp: 1,
    energy: 0,
    maxEnergy: 0,
    tr: null,
    eid: 0,
    buffs: [],
    dots: [],
    shield: 0,
    shieldT: 0,
    frozen: 0,
    frozenDmg: 0,
    frozenSrc: null,
    stun: 0,
    taunt: 0,
    dead: false,
    gone: false,
    av: 0,
    // Every hero remembers other things: as a dictionary, the flags of all units are read alike and fast.
    flags: Object.create(null),
    trial: false,
    appear: true,
    cone: null,
    sets: {},
    summon: false,
    owner: null,
    tough: 0,
    maxTough: 0,
    broken: false,
    weak: [],
    resist: [],
    mood: { eager: 0, happy: 0, angry: 0, scared: 0 },
    charging: null,
    lockTarget: null,
    planned: null,
    patIdx: 0,
    turnsTaken: 0,
    rewarded: false,
    swallowed: null,
  }
  return Object.assign(withUnitFields(unit), own)
}

/** The kit with the skills that an event taught. */
function taughtKit(kit: CharDef, { skills, skillsTitle }: AllySpec): CharDef {
  if (!skills?.length || kit.skills) return kit
  return {
    ...kit,
    skills: [kit.skill, ...skills.map(({ ab }) => ab)],
    skillsShort: ['Свой навык', ...skills.map(({ short }) => short)],
    skillsTitle,
  }
}

function wornCone({ cone }: AllySpec): WornCone | null {
  const def = cone && CONES[cone.id]
  return def ? { id: cone.id, fx: def.fx, p: def.p?.[clamp(Math.round(cone.sup), 1, 5) - 1] ?? [] } : null
}

export function makeAlly(spec: AllySpec, idx: number): BattleUnit {
  const kit = taughtKit(CHARS[spec.charId], spec)
  const { stats } = spec
  const base = { critR: 0.05, critD: 0.5, breakE: 0, ehr: 0, res: 0, healP: 0, err: 0, dmgP: 0, ultP: 0, ...stats }
  const hp = clamp(spec.hp ?? stats.hp, 0, stats.hp)
  return makeUnit({
    side: 'ally',
    idx,
    id: spec.charId,
    charId: spec.charId,
    key: spec.key || spec.charId,
    kit,
    name: spec.name ?? inRussian(kit.name),
    lvl: spec.lvl,
    elem: kit.elem,
    path: kit.path,
    base,
    maxHp: stats.hp,
    hp,
    energy: spec.energy ?? 0,
    maxEnergy: kit.energy,
    tr: spec.tr ?? null,
    eid: spec.eid ?? 0,
    dead: hp <= 0,
    trial: !!spec.trial,
    cone: wornCone(spec),
    sets: spec.sets ?? {},
  })
}

export function makeEnemy(id: string, lvl: number, idx: number, hpMul?: number, atkMul?: number): BattleUnit {
  const data = ENEMIES[id]
  const g = grow(lvl)
  const hp = Math.max(1, Math.round(TUNING.enemyHp * data.hp * g * (hpMul || 1)))
  const { spd, tough, weak, resist, boss } = data
  return makeUnit({
    side: 'enemy',
    idx,
    id,
    data,
    name: inRussian(data.name),
    lvl,
    base: {
      hp,
      atk: TUNING.enemyAtk * data.atk * g * (atkMul || 1),
      def: 200 + 10 * lvl,
      spd,
      critR: 0,
      critD: 0.5,
      ehr: 0,
      res: boss ? 0.3 : TUNING.enemyEffectRes,
      dmgP: 0,
    },
    maxHp: hp,
    hp,
    tough,
    maxTough: tough,
    weak,
    resist,
  })
}

/** An ally-side helper that acts on its own and is never a target. Its creator adds it to the battle's `summons`. */
export function makeSummon(
  id: string,
  owner: BattleUnit | null,
  spd: number,
  own: Partial<BattleUnit> & { name: string },
): BattleUnit {
  return makeUnit({
    side: 'ally',
    id,
    charId: id,
    key: id,
    base: { spd },
    summon: true,
    owner,
    idx: owner?.idx ?? -1,
    lvl: owner?.lvl ?? 1,
    elem: owner?.elem ?? 'phys',
    path: owner?.path ?? null,
    ...own,
  })
}
