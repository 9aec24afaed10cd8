// The spending of books, and the plan that reaches a level in one step.
import { ITEMS } from '../../core/content/items.ts'
import { extend } from '../../core/extend.ts'
import { ascCap, expToNext } from '../../core/growth.ts'
import type { StatBlock } from '../battle-options.ts'
import { Game } from '../game.ts'
import { addExp, expCredits, grobraxLevel } from '../rewards/experience.ts'
import { clampHp } from '../roster/health.ts'
import { ownRecord } from '../state.ts'
import { ascCost } from './hero-ascension.ts'
import type { Items } from './material-lines.ts'
import { ascOf, levelCap } from './phases.ts'
import {
  climb,
  defaultOf,
  type ExpBook,
  type ExpSpent,
  expTo,
  limitOf,
  type Progress,
  pay,
  payPlan,
  pickedBooks,
  planFor,
  reachOf,
  type UpPlan,
} from './plan.ts'

const BOOKS = ['exp1', 'exp2', 'exp3']

const quickOf = ownRecord('upQuick', () => ({ hero: false, cone: false }))

export function expBooks(game: Game): ExpBook[] {
  return BOOKS.map((id) => ({ id, exp: ITEMS[id].use?.exp ?? 0, have: game.state.inv.items[id] ?? 0 }))
}

export function expToCap(game: Game, key: string): number {
  return expTo(game.state.roster[key], levelCap(game, key), expToNext)
}

export function expAfter(game: Game, key: string, gain: number): Progress {
  return climb(game.state.roster[key], gain, levelCap(game, key), expToNext)
}

/** The hero's stats as they would be at a level and a phase. */
export function statsAt(game: Game, key: string, lvl: number, phase?: number): StatBlock {
  const { roster } = game.state
  const entry = roster[key]
  roster[key] = { ...entry, lvl, asc: phase ?? entry.asc }
  try {
    return game.charStats(key)
  } finally {
    roster[key] = entry
  }
}

export function upLimit(game: Game, key: string): number {
  return limitOf(ascOf(game, key), grobraxLevel(game))
}

export function upReach(game: Game, key: string): number {
  return reachOf(game.state.roster[key].lvl, upLimit(game, key), (target) => planUp(game, key, target))
}

export function upDefault(game: Game, key: string): number {
  return defaultOf(game.state.roster[key].lvl, upReach(game, key), upLimit(game, key), ascCap(ascOf(game, key)))
}

/** Whether the level-up screen was left in its quick mode. */
export function upQuick(game: Game, kind: 'hero' | 'cone'): boolean {
  return !!game.state.upQuick?.[kind]
}

export function setUpQuick(game: Game, kind: 'hero' | 'cone', quick: boolean): void {
  quickOf(game.state)[kind] = quick
}

export function planUp(game: Game, key: string, target: number): UpPlan {
  const { lvl, exp } = game.state.roster[key]
  return planFor(
    {
      lvl,
      exp,
      asc: ascOf(game, key),
      limit: upLimit(game, key),
      need: expToNext,
      books: expBooks(game),
      credit: (experience) => expCredits(experience),
      cost: (phase) => ascCost(game, key, phase),
    },
    target,
    game.state,
  )
}

const heroLevels = extend(Game, {
  /** Spends so many of each book. Experience beyond the cap is lost. */
  useExp(key: string, picks: Partial<Items>): ExpSpent | null {
    const entry = this.state.roster[key]
    const picked = pickedBooks(expBooks(this), picks)
    if (!entry || entry.guest || entry.lvl >= levelCap(this, key) || !picked?.gain) return null
    const { gain, items } = picked
    const cost = expCredits(gain)
    if (this.state.credits < cost) return null
    const from = entry.lvl
    pay(this.state, cost, items)
    addExp(this, key, gain)
    return { from, to: entry.lvl, gain, cost }
  },

  /** Pays the plan of `planUp`, with every ascension on the way. */
  applyUp(key: string, target: number): Required<UpPlan> | null {
    const entry = this.state.roster[key]
    if (!entry || entry.guest) return null
    const plan = planUp(this, key, target)
    if (!plan.ok) return null
    const pass = payPlan(this.state, plan, true)
    entry.asc = plan.ascTo
    addExp(this, key, plan.sum)
    clampHp(this, key)
    return { ...plan, pass }
  },
})

type HeroLevels = typeof heroLevels
declare module '../game.ts' {
  interface Game extends HeroLevels {}
}
declare module '../state.ts' {
  interface GameState {
    upQuick?: { hero: boolean; cone: boolean }
  }
}
