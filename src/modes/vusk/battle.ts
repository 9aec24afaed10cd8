// A battle of the memory challenge: the clock that measures it in cycles, and the turbulence that every cycle brings.

import type { Battle } from '../../battle/battle.ts'
import { battleFields } from '../../battle/fields.ts'
import { joins } from '../../battle/moments.ts'
import { atkOf, best, leastHealthy } from '../../battle/stats.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import { makeBuff } from '../../battle/unit.ts'
import { inLang } from '../../core/language.ts'
import { counted } from '../../core/plural.ts'
import { cycleOf } from '../cycles.ts'
import type { VuskTurbFx, VuskTurbulence } from './types.ts'

/**
 * The state of one battle, kept in `battle.vusk` from its start on. `before + cyc` is the number
 * of the current cycle within the whole stage, and that sum is what the budget limits.
 */
export interface VuskClock {
  /** Cycles for the stage, and those that its earlier battles used. */
  budget: number
  before: number
  /** Action value that has passed in this battle. */
  t: number
  /** Cycles begun in this battle. */
  cyc: number
  /** Heroes fallen in this battle. */
  down: number
  /** The cycles ran out. */
  out: boolean
  /**
   * Null when the stage has none; the cycles are then counted all the same.
   */
  turb: VuskTurbulence | null
  /** The crit rate that turbulence has gathered. */
  crit: number
}

/**
 * Also the key by which the gathering crit finds its own earlier buff to replace it, so both
 * places must use the same name.
 */
const CRIT = 'Турбулентность: крит'

/** Begins the first cycle. */
function memoStart(battle: Battle): void {
  const { vusk } = battle.opts
  if (!vusk) return
  const { budget, used, turb } = vusk
  // Must stand before the first cycle begins, since `vuskCycle` reads the clock without a check.
  battle.vusk = { budget, before: used || 0, t: 0, cyc: 1, down: 0, out: false, turb, crit: 0 }
  for (const fx of turb?.fx ?? []) {
    // A stat holds for the whole battle, so it is given once here, and `vuskTurbulence` passes
    // over it at each cycle. Otherwise it would pile up.
    if (fx.k !== 'stat') continue
    for (const u of battle.allies)
      u.buffs.push(makeBuff({ s: fx.s, v: fx.v, turns: 999, name: 'Турбулентность памяти', perm: true }))
  }
  vuskCycle(battle)
}

function memoTick(battle: Battle, d: number): void {
  const clock = battle.vusk
  if (!clock || battle.over) return
  clock.t += d
  // One tick can cross several borders, and every cycle crossed needs its own event and
  // turbulence. The loop stops as soon as the battle is decided.
  while (!battle.over && cycleOf(clock.t) > clock.cyc) {
    clock.cyc++
    // The last cycle of the budget is still played in full. With 17 used of 20, cycles 2 and 3 of
    // this battle begin, and the fourth ends it as a defeat.
    if (clock.before + clock.cyc <= clock.budget) {
      vuskCycle(battle)
      continue
    }
    clock.out = true
    battle.push({ t: 'text', text: 'Циклы закончились. Воспоминание рассыпается.', warn: true })
    decideBattle(battle, false)
  }
}

/** A cycle begins. */
function vuskCycle(battle: Battle): void {
  const { budget, before, cyc, turb } = battle.vusk!
  // Numbered through the stage, not the battle; `left` is 0 in the last cycle.
  const n = before + cyc
  battle.push({ t: 'cycle', n, left: budget - n, budget })
  for (const fx of turb?.fx ?? []) vuskTurbulence(battle, fx)
}

function vuskTurbulence(battle: Battle, fx: VuskTurbFx): void {
  const allies = battle.livingAllies
  switch (fx.k) {
    case 'stat':
      return
    case 'sp':
      // What goes beyond the maximum is lost, though the message names the full amount.
      battle.sp = Math.min(battle.spMax, battle.sp + fx.v)
      battle.push({
        t: 'text',
        text:
          inLang('Турбулентность памяти: +') + counted(fx.v, 'очко навыка|очка навыка|очков навыка', 'skill point|skill points'),
      })
      return
    case 'energy':
      for (const u of allies) battle.gainEnergy(u, fx.v)
      return
    case 'topAtk': {
      // There may be nobody left to choose, hence the check.
      const u = best(allies, atkOf)
      if (u) battle.addBuff(u, { s: 'dmgP', v: fx.v, turns: 1, name: 'Турбулентность: урон' })
      return
    }
    case 'break':
      for (const u of allies) battle.addBuff(u, { s: 'breakEff', v: fx.v, turns: 1, name: 'Турбулентность: пробитие' }, true)
      return
    case 'crit': {
      const clock = battle.vusk!
      // Grows by a step each cycle up to its limit: with `v` 0.1 and `max` 0.3 it is 0.1, 0.2, 0.3
      // and then stays 0.3.
      clock.crit = Math.min(fx.max, clock.crit + fx.v)
      for (const u of allies) {
        // The new buff carries the whole sum, so the old one has to go first; kept side by side,
        // 0.1 and 0.2 would count as 0.3 already in the second cycle.
        u.buffs = u.buffs.filter(({ name }) => name !== CRIT)
        u.buffs.push(makeBuff({ s: 'critR', v: clock.crit, turns: 999, name: CRIT, perm: true }))
      }
      return
    }
    case 'healLow': {
      const u = leastHealthy(allies)
      if (u) battle.heal(null, u, u.maxHp * fx.v)
      return
    }
    case 'dmg':
      for (const u of allies) battle.addBuff(u, { s: 'dmgP', v: fx.v, turns: 1, name: 'Турбулентность: урон' }, true)
      return
    case 'shield':
      for (const u of allies) battle.giveShield(u, u.maxHp * fx.v, 1)
      return
    case 'critBoth':
      for (const u of allies) {
        battle.addBuff(u, { s: 'critR', v: fx.r, turns: 1, name: CRIT }, true)
        battle.addBuff(u, { s: 'critD', v: fx.d, turns: 1, name: 'Турбулентность: крит. урон' }, true)
      }
      return
    case 'vuln': {
      const name = 'Турбулентность: уязвимость'
      // Unlike the other kinds, this one goes to the foes.
      for (const u of battle.living) battle.addBuff(u, { s: 'vuln', v: fx.v, turns: 1, name, debuff: true }, true)
    }
  }
}

// Gives every battle the field, so an ordinary one reads null rather than undefined.
battleFields(() => ({ vusk: null }))

declare module '../../battle/events.ts' {
  interface BattleEvents {
    /** Cycle `n` begins. */
    cycle: { n: number; left: number; budget: number }
  }
}
declare module '../../battle/fields.ts' {
  interface BattleFields {
    /** In a battle of the memory challenge. */
    vusk: VuskClock | null
  }
}

// Asks the options and not `battle.vusk`, which is still null when the start comes.
joins(({ opts }) => !!opts.vusk)({
  start(battle) {
    memoStart(battle)
  },
  tick(battle, d) {
    memoTick(battle, d)
  },
  fallDone({ vusk }, u) {
    // Only heroes count here; the number is later weighed for a star.
    if (vusk && u.side === 'ally') vusk.down++
  },
})
