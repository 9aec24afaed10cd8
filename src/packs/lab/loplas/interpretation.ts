// Interpretation: the notes that Loplas keeps on every foe. How they come, and where they go when their foe falls.
import { Battle } from '../../../battle/battle.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { lab } from '../tools.ts'

const numbers = tuning({
  lpCap: 42,
  lpWave: 25,
  lpAnswer: 99,
  lpEnergy: 3,
  lpEnergyMax: 5,
  lpMinTargets: 3,
})

const stacks = ({ flags }: BattleUnit): number => flags.th ?? 0
const notable = ({ data }: BattleUnit): boolean => data.boss || data.elite

/** One of the bosses and elites, or else anybody. */
function worthNotes(battle: Battle): BattleUnit | undefined {
  const foes = battle.living
  if (!foes.length) return undefined
  return battle.rng.pick(foes.some(notable) ? foes.filter(notable) : foes)
}

/** Whether the party has two of her Path, the fallen included. */
export function thPeers(battle: Battle): boolean {
  return battle.allies.filter(({ path }) => path === 'nyden').length >= 2
}

/** The living one of these foes with the most stacks. */
export function thMost(foes: readonly BattleUnit[]): BattleUnit | undefined {
  let most: BattleUnit | undefined
  for (const foe of foes) if (alive(foe) && (!most || stacks(foe) > stacks(most))) most = foe
  return most
}

/** Returns the stacks that found room. */
export function thAdd(battle: Battle, h: BattleUnit, foe: BattleUnit, n: number): number {
  if (!alive(foe) || foe.side !== 'enemy') return 0
  const added = Math.min(n, TUNING.lpCap - stacks(foe))
  foe.flags.th = stacks(foe) + added
  if (battle.hasBonus(h, 'a6')) h.flags.lpAnswer = Math.min(TUNING.lpAnswer, (h.flags.lpAnswer ?? 0) + added)
  return added
}

/** Newcomers get their first stack. */
export function thSweep(battle: Battle, h: BattleUnit): void {
  for (const foe of battle.living) {
    if (foe.flags.thSeen) continue
    foe.flags.thSeen = true
    thAdd(battle, h, foe, 1)
  }
}

export function thWaveIn(battle: Battle, h: BattleUnit): void {
  thSweep(battle, h)
  const u = worthNotes(battle)
  if (!u) return
  thAdd(battle, h, u, TUNING.lpWave)
  battle.push({ t: 'status', u, text: `Интерпретация +${TUNING.lpWave}`, debuff: true })
}

/** She takes notes on an attack of `u`. */
export function thAttacked(battle: Battle, h: BattleUnit, u: BattleUnit, hits: readonly BattleUnit[]): void {
  if (!hits.length) return
  const thorough = battle.hasBonus(h, 'a4')
  if (battle.hasBonus(h, 'a2')) {
    for (const foe of hits) thAdd(battle, h, foe, 1)
    const counted = Math.max(hits.length, thorough && thPeers(battle) ? TUNING.lpMinTargets : 0)
    h.energy = Math.min(h.maxEnergy, h.energy + TUNING.lpEnergy * Math.min(TUNING.lpEnergyMax, counted))
  }
  const most = thorough && thMost(hits)
  if (most) thAdd(battle, h, most, (u.owner ?? u).path === 'nyden' ? 3 : 1)
}

const interpretation = extend(Battle, {
  /** Deals the stacks out anew: the highest to bosses and elites. */
  thRedo(): void {
    const foes = this.living
    const counts = foes.map(stacks).sort((a, b) => b - a)
    const order = [...foes.filter(notable), ...foes.filter((foe) => !notable(foe))]
    for (const [i, foe] of order.entries()) foe.flags.th = counts[i]
  },
})

lab({
  wave(battle) {
    const h = battle.ally('loplas')
    if (h) thWaveIn(battle, h)
  },
})

// Notes outlive their foe, and their author too.
wrap(
  Battle,
  'foeFell',
  (previous) =>
    function (foe, src) {
      if (foe.flags.th) {
        const heir = worthNotes(this)
        if (heir) heir.flags.th = Math.min(TUNING.lpCap, stacks(heir) + foe.flags.th)
        foe.flags.th = 0
      }
      previous.call(this, foe, src)
    },
)

type Interpretation = typeof interpretation
declare module '../../../battle/battle.ts' {
  interface Battle extends Interpretation {}
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Of a foe: its stacks, and whether it has had its first one. */
    th?: number
    thSeen?: boolean
    /** Stacks that Loplas has added in this battle. */
    lpAnswer?: number
  }
}
