// Interpretation: the notes that Loplas keeps on every foe. How they come, and where they go when their foe falls.
import type { Battle } from '../../../battle/battle.ts'
import { always } from '../../../battle/moments.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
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

const stacks = ({ flags }: BattleUnit): number => flags.interpreted ?? 0
const notable = ({ data }: BattleUnit): boolean => data.boss || data.elite

/** One of the bosses and elites, or else anybody. */
function worthNotes(battle: Battle): BattleUnit | undefined {
  const foes = battle.living
  if (!foes.length) return undefined
  return battle.rng.pick(foes.some(notable) ? foes.filter(notable) : foes)
}

/** Whether the party has two of her Path, the fallen included. */
export function hasPeers(battle: Battle): boolean {
  return battle.allies.filter(({ path }) => path === 'nyden').length >= 2
}

/** The living one of these foes with the most stacks. */
export function mostNoted(foes: readonly BattleUnit[]): BattleUnit | undefined {
  let most: BattleUnit | undefined
  for (const foe of foes) if (alive(foe) && (!most || stacks(foe) > stacks(most))) most = foe
  return most
}

/** Returns the stacks that found room. */
export function addNotes(battle: Battle, h: BattleUnit, foe: BattleUnit, n: number): number {
  if (!alive(foe) || foe.side !== 'enemy') return 0
  const added = Math.min(n, TUNING.lpCap - stacks(foe))
  foe.flags.interpreted = stacks(foe) + added
  if (battle.hasBonus(h, 'a6')) h.flags.lpAnswer = Math.min(TUNING.lpAnswer, (h.flags.lpAnswer ?? 0) + added)
  return added
}

/** Newcomers get their first stack. */
export function noteNewcomers(battle: Battle, h: BattleUnit): void {
  for (const foe of battle.living) {
    if (foe.flags.firstNote) continue
    foe.flags.firstNote = true
    addNotes(battle, h, foe, 1)
  }
}

export function noteWave(battle: Battle, h: BattleUnit): void {
  noteNewcomers(battle, h)
  const u = worthNotes(battle)
  if (!u) return
  addNotes(battle, h, u, TUNING.lpWave)
  battle.push({ t: 'status', u, text: `Интерпретация +${TUNING.lpWave}`, debuff: true })
}

/** She takes notes on an attack of `u`. */
export function noteAttack(battle: Battle, h: BattleUnit, u: BattleUnit, hits: readonly BattleUnit[]): void {
  if (!hits.length) return
  const thorough = battle.hasBonus(h, 'a4')
  if (battle.hasBonus(h, 'a2')) {
    for (const foe of hits) addNotes(battle, h, foe, 1)
    const counted = Math.max(hits.length, thorough && hasPeers(battle) ? TUNING.lpMinTargets : 0)
    h.energy = Math.min(h.maxEnergy, h.energy + TUNING.lpEnergy * Math.min(TUNING.lpEnergyMax, counted))
  }
  const most = thorough && mostNoted(hits)
  if (most) addNotes(battle, h, most, (u.owner ?? u).path === 'nyden' ? 3 : 1)
}

/** Deals the stacks out anew: the highest to bosses and elites. */
export function redealNotes(battle: Battle): void {
  const foes = battle.living
  const counts = foes.map(stacks).sort((a, b) => b - a)
  const order = [...foes.filter(notable), ...foes.filter((foe) => !notable(foe))]
  for (const [i, foe] of order.entries()) foe.flags.interpreted = counts[i]
}

lab({
  wave(battle) {
    const h = battle.ally('loplas')
    if (h) noteWave(battle, h)
  },
})

always({
  // Notes outlive their foe, and their author too.
  beaten(battle, _src, foe) {
    if (!foe.flags.interpreted) return
    const heir = worthNotes(battle)
    if (heir) heir.flags.interpreted = Math.min(TUNING.lpCap, stacks(heir) + foe.flags.interpreted)
    foe.flags.interpreted = 0
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Of a foe: its stacks, and whether it has had its first one. */
    interpreted?: number
    firstNote?: boolean
    /** Stacks that Loplas has added in this battle. */
    lpAnswer?: number
  }
}
