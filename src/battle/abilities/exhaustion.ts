// Whoever has given all lies without strength, and is helpless meanwhile.
import { TUNING, tuning } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import { type BattleUnit, makeBuff } from '../unit.ts'
import { mishap } from './statuses.ts'

const numbers = tuning({ collapseDef: 0.2 })

export const EXHAUSTED = 'Без сил'
const HELPLESS = 'Без сил: беззащитна'

function stir(u: BattleUnit): void {
  u.buffs = u.buffs.filter(({ name }) => name !== EXHAUSTED && name !== HELPLESS)
}

/** Lies exhausted for so many of its turns. */
export function collapse(battle: Battle, u: BattleUnit, turns: number): void {
  if (!alive(u) || turns <= 0) return
  stir(u)
  u.flags.chant = 0
  u.flags.collapse = turns
  u.buffs.push(makeBuff({ s: 'defP', v: -TUNING.collapseDef, turns: 999, name: EXHAUSTED, debuff: true }))
  u.buffs.push(makeBuff({ s: 'aggro', v: 1, turns: 999, name: HELPLESS, debuff: true }))
  battle.push({ t: 'collapse', u, on: true, v: turns })
  mishap(battle, u)
}

/** Strength is back. */
export function wake(battle: Battle, u: BattleUnit): void {
  stir(u)
  battle.push({ t: 'collapse', u, on: false, v: 0 })
}

type Numbers = typeof numbers
declare module '../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../events.ts' {
  interface BattleEvents {
    /** Exhausted for `v` turns, or up again. */
    collapse: { u: BattleUnit; on: boolean; v: number }
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Turns left lying exhausted. */
    collapse?: number
    /** Steps of a chant, which exhaustion ends. */
    chant?: number
  }
}
