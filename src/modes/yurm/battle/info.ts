// What a fight of the auto-chess remembers while it runs, besides its spec. It is made when the battle starts.
import type { BattleUnit } from '../../../battle/unit.ts'

/** A layer adds its own fields by merging, and says with `infoFields` what they start as. */
export interface YurmBattleInfo {
  /** Action value that has passed, and what is left of the countdown where there is one. */
  t: number
  left: number | null
  /** Rescues from death. */
  near: number
  /** Damage to foes, by the uid of the unit behind it. */
  dmg: Record<number, number>
  /** Everybody with a place on the board: those on the field, then those beside it. */
  units: BattleUnit[]
  off: BattleUnit[]
  /** How much more health the foes have than their rows say. */
  hpK: number
  /** Ore that the big piggy bank has dropped, tenths of health that it has lost, and whether it fell. */
  bigOres: number
  bigStep: number
  bigKill: boolean
  /** The boss whose shield guards everybody's toughness, and who has just emptied it. */
  aura: BattleUnit | null
  auraBreak: BattleUnit | null
  /** The boss is running out of time, and the party strikes twice as hard. */
  finale: boolean
  /** Where the news of foes who are just coming on begin among the events. */
  coming: number[]
  /** Who got one more action, and who used an ultimate, since the bonds last answered it. */
  oneMoreQ: BattleUnit[]
  ultQ: BattleUnit[]
  /** What the bonds bring into the fight. */
  lord: BattleUnit | null
  express: BattleUnit | null
  engine: BattleUnit | null
  /** The engine's charge, and the damage of its bond's members since its last blast. */
  eng: number
  engDmg: number
  /** How often the express has passed. */
  trail: number
}

const makers: (() => Partial<YurmBattleInfo>)[] = []

export function infoFields(make: () => Partial<YurmBattleInfo>): void {
  makers.push(make)
}

infoFields(() => ({
  t: 0,
  left: null,
  near: 0,
  dmg: {},
  units: [],
  off: [],
  hpK: 1,
  bigOres: 0,
  bigStep: 0,
  bigKill: false,
  aura: null,
  auraBreak: null,
  finale: false,
  coming: [],
  oneMoreQ: [],
  ultQ: [],
  lord: null,
  express: null,
  engine: null,
  eng: 0,
  engDmg: 0,
  trail: 0,
}))

export const newInfo = (): YurmBattleInfo => Object.assign({}, ...makers.map((make) => make()))
