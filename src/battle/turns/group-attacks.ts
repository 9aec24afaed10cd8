// What the engine and the battle screen ask of group attacks, chain attacks and the energy field. Features bring them with `wrap`.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { battleFields } from '../fields.ts'
import type { BattleUnit } from '../unit.ts'

/** Its feature adds to these two by merging. */
export interface EnergyField {
  turns: number
  src: BattleUnit
}
export interface FieldNumbers {
  /** Share of the defence that it takes. */
  def: number
  quant?: number
}

battleFields(() => ({ field: null }))

const groupAttacks = extend(Battle, {
  quelmReady: (): boolean => false,
  /** Without `lead` it is the current ally's command; with one, the end of a combo attack. */
  allOut: (_lead?: BattleUnit): boolean => false,

  chainReady: (): boolean => false,
  chainAuto: (): BattleUnit | null => null,
  chain: (_pick: BattleUnit | null): boolean => false,

  /** Whether the energy field over the foes is up, and its numbers. */
  fieldOn: (): boolean => false,
  fieldK: (_src: BattleUnit): FieldNumbers => ({ def: 0 }),

  /** Whether the intentions of a foe are known. */
  analyzed(foe: BattleUnit): boolean {
    return !!this.ask('analyzed', foe)
  },
})

type GroupAttacks = typeof groupAttacks
declare module '../battle.ts' {
  interface Battle extends GroupAttacks {}
}
declare module '../fields.ts' {
  interface BattleFields {
    field: EnergyField | null
  }
}
