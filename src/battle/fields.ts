// What units and battles start as, with the fields that heroes and modes add to every one of them: so all keep one shape.
import { addRules } from '../core/add-rules.ts'
import type { EnemyDef } from '../core/content/foes.ts'
import type { CharDef } from '../core/content/heroes.ts'
import type { BattleUnit } from './unit.ts'

/** A feature declares its fields here by merging, and says what they start as with the functions below. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface UnitFields {}
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface BattleFields {}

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

/** A unit with nothing but defaults. */
export const BLANK: Omit<BattleUnit, keyof UnitFields> = {
  side: 'ally',
  idx: -1,
  id: '',
  charId: '',
  key: '',
  kit: NO_KIT,
  data: NO_FOE,
  name: '',
  lvl: 1,
  elem: 'phys',
  path: null,
  base: { spd: 100 },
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
  flags: {},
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

/** What is the same for every unit at its start, and no list or record that it would share with others. */
type Plain<T> = { [K in keyof T]?: Extract<T[K], string | number | boolean | null> }

export function unitFields(fields: Plain<UnitFields>): void {
  addRules<object>('field', BLANK, fields)
}

const makers: (() => Partial<BattleFields>)[] = []
const taken = {}

export function battleFields(make: () => Partial<BattleFields>): void {
  addRules('field', taken, make())
  makers.push(make)
}

export function withBattleFields(battle: object): void {
  for (const make of makers) Object.assign(battle, make())
}

declare module './battle.ts' {
  interface Battle extends BattleFields {}
}
