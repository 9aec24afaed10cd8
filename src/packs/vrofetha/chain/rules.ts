// The chain attack: while one of the agency stands, a break stops the battle, and the player picks who strikes next.
import { dmgCalc } from '../../../battle/abilities/damage.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import { alive } from '../../../battle/stats.ts'
import { bonusAttack, followUps } from '../../../battle/turns/after.ts'
import { canAct, indisposed, inputBack } from '../../../battle/turns/commands.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { inSquad, vrofetha } from '../tools.ts'
import { CHAIN, chainStrike } from './strike.ts'

const numbers = tuning({
  chainAtk: 1.2,
  chainAdj: 0.4,
  chainTough: 5,
})

/** A broken foe, and who broke it. */
interface ChainEntry {
  tgt: BattleUnit
  by: BattleUnit
}

interface ChainChoice extends ChainEntry {
  cands: BattleUnit[]
}

battleFields(() => ({ chainQ: [], chainCur: null, chainUsed: null, chainResume: null }))

const free = (battle: Battle, u: BattleUnit): boolean =>
  alive(u) && !u.frozen && !u.stun && !u.swallowed && !u.caged && !indisposed(battle, u)

/** Everybody strikes once in a sequence, and nobody follows their own break. A foe that is up again is let off. */
function chainCands(battle: Battle, { tgt, by }: ChainEntry): BattleUnit[] {
  return tgt.broken ? battle.allies.filter((u) => u !== by && !battle.chainUsed?.has(u) && free(battle, u)) : []
}

/** Opens the choice for the first entry that still has one. */
function nextChain(battle: Battle): boolean {
  battle.chainCur = null
  for (; battle.chainQ.length; battle.chainQ.shift()) {
    const [entry] = battle.chainQ
    const cands = alive(entry.tgt) && !battle.over ? chainCands(battle, entry) : []
    if (!cands.length) continue
    battle.chainCur = { cands, ...entry }
    battle.phase = 'choice'
    battle.push({ t: 'chainAsk', u: entry.tgt, by: entry.by, cands: [...cands] })
    return true
  }
  return false
}

/** What the strike of `u` would deal to its target. */
export function chainDmg(battle: Battle, u: BattleUnit, tgt: BattleUnit, crit: boolean): number {
  return dmgCalc(battle, u, tgt, TUNING.chainAtk, chainStrike(u), crit)
}

/** The sequence is over, and whatever it held up goes on. */
function endChain(battle: Battle): void {
  const resume = battle.chainResume
  battle.chainResume = null
  battle.chainUsed = null
  battle.push({ t: 'chainEnd' })
  if (battle.over) return
  battle.phase = 'run'
  resume?.()
  // Whose turn was about to begin may have fallen meanwhile.
  if (canAct(battle)) inputBack(battle)
}

/** The energy that a striker gains. */
export function chainGift(battle: Battle): number {
  return battle.livingAllies.reduce((sum, u) => sum + battle.sum('chainGift', u), 0)
}

export function chainHit(battle: Battle, u: BattleUnit, tgt: BattleUnit): void {
  const { acting, actKind } = battle
  battle.beginAction(u, 'chain')
  battle.chainUsed?.add(u)
  battle.push({ t: 'act', u, name: CHAIN, kind: 'chain', on: tgt })
  const beside = battle.adjacent(battle.living, tgt)
  battle.hit(u, tgt, TUNING.chainAtk, chainStrike(u))
  for (const foe of beside) battle.hit(u, foe, TUNING.chainAdj, { tough: TUNING.chainTough, ...chainStrike(u) })
  const energy = chainGift(battle)
  if (energy) battle.gainEnergy(u, energy)
  battle.tell('chained', u)
  bonusAttack(battle, u, [tgt, ...beside], 'chain')
  battle.acting = acting
  battle.actKind = actKind
  battle.cleanup()
  followUps(battle)
}

export function chainReady(battle: Battle): boolean {
  return battle.phase === 'choice' && !!battle.chainCur
}

/** Who hits hardest. */
export function chainAuto(battle: Battle): BattleUnit | null {
  if (!battle.chainCur) return null
  const { tgt, cands } = battle.chainCur
  return cands.reduce((best, u) => (chainDmg(battle, u, tgt, false) > chainDmg(battle, best, tgt, false) ? u : best))
}

/** Carries the choice out; nobody's strike skips it. */
export function strikeInChain(battle: Battle, pick: BattleUnit | null): boolean {
  if (!chainReady(battle) || !battle.chainCur) return false
  const { tgt, cands } = battle.chainCur
  battle.chainCur = null
  battle.chainQ.shift()
  if (pick && cands.includes(pick) && free(battle, pick) && alive(tgt)) chainHit(battle, pick, tgt)
  else battle.push({ t: 'chainSkip', u: tgt })
  if (!nextChain(battle)) endChain(battle)
  return true
}

vrofetha({
  broke(battle, by, tgt) {
    if (battle.allies.some((u) => inSquad(u) && alive(u)) && !battle.chainQ.some((entry) => entry.tgt === tgt)) {
      battle.chainQ.push({ tgt, by })
    }
  },

  pause(battle, resume) {
    if (battle.over || !nextChain(battle)) return false
    battle.chainUsed = new Set()
    battle.chainResume = resume
    return true
  },

  choose: (battle) => strikeInChain(battle, chainAuto(battle)),
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** Breaks that wait for their choice, the oldest first, and the open choice, which is that of the first. */
    chainQ: ChainEntry[]
    chainCur: ChainChoice | null
    /** Who has struck in this sequence, and what goes on after it. */
    chainUsed: Set<BattleUnit> | null
    chainResume: (() => void) | null
  }
}
declare module '../../../battle/hit-options.ts' {
  interface ActionKinds {
    chain: true
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    chainAsk: { u: BattleUnit; by: BattleUnit; cands: BattleUnit[] }
    chainSkip: { u: BattleUnit }
    chainEnd: object
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Energy for whoever strikes in a chain; the hero has done so. */
    chainGift(): number
    chained(): void
  }
}
