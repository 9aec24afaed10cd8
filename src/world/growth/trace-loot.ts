// The materials that battles and domains pay.
import type { Battle } from '../../battle/battle.ts'
import type { CalyxDef } from '../../core/content/calyx.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { TRACE_FOE_OF_FAMILY } from '../../core/content/traces.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import type { BattleContext } from '../battle-options.ts'
import { kindOf } from '../battles/kinds.ts'
import { Game } from '../game.ts'
import { whole } from '../saves/checks.ts'
import { OWN_CHECKS } from '../state.ts'
import { type Items, pathLine } from './material-lines.ts'
import { FIRST_CLEAR_COUNT, TRACE_ECHO_LIMIT, TRACE_FIRST_CLEAR } from './trace-tables.ts'

OWN_CHECKS.set('echoHour', whole)

const HOUR = 3_600_000

/** The chances of a material of each tier, for foes up to a level. */
const LOOT = [
  { upTo: 29, odds: [0.75, 0, 0] },
  { upTo: 39, odds: [0.7, 0.25, 0] },
  { upTo: 49, odds: [0.5, 0.45, 0.06] },
  { upTo: 59, odds: [0.35, 0.5, 0.2] },
  { upTo: Infinity, odds: [0.25, 0.5, 0.35] },
]

/** By the domain's tier, the mean count of each material tier. A fraction is the chance of one more. */
const CALYX_PATH = [
  [3.5, 0, 0],
  [3, 1, 0],
  [2, 2, 0.25],
  [1.5, 2, 1],
]
const CALYX_FOE = [
  [2, 0, 0],
  [2.5, 0.5, 0],
  [2, 1.25, 0],
  [1.5, 1.5, 0.5],
]
const ECHO_N = [1, 1.5, 2, 3]

const lineOf = (foe: string): string | undefined => TRACE_FOE_OF_FAMILY[ENEMIES[foe]?.fam]

function roll(game: Game, into: Items, id: string, mean: number): void {
  const count = Math.floor(mean) + Number(game.rng() < mean % 1)
  if (count) into[id] = (into[id] ?? 0) + count
}

function rollLine(game: Game, into: Items, line: string, means: readonly number[]): void {
  for (const [i, mean] of means.entries()) roll(game, into, `${line}${i + 1}`, mean)
}

const thisHour = (game: Game): number => Math.floor(game.now() / HOUR)

export function echoClaim(game: Game): boolean {
  const left = echoLeft(game)
  if (!left) return false
  game.state.echoHour = thisHour(game)
  game.state.echoClaims = TRACE_ECHO_LIMIT - left + 1
  return true
}

/** Rewards of echo domains that are left in this hour. */
export function echoLeft(game: Game): number {
  const { echoHour, echoClaims } = game.state
  return Math.max(0, TRACE_ECHO_LIMIT - (echoHour === thisHour(game) ? Math.max(0, echoClaims) : 0))
}

const traceLoot = extend(Game, {
  /** Gives what the foes of a won battle leave, and tells it. */
  traceBattleLoot(battle: Battle, ctx: BattleContext): string[] {
    const items: Items = {}
    if (kindOf(ctx).pays === 'all') {
      for (const { fam, lvl, elite, boss } of battle.reward.foes) {
        const line = TRACE_FOE_OF_FAMILY[fam]
        const band = LOOT.find(({ upTo }) => upTo >= lvl)
        if (!line || !band || boss) continue
        for (let rolls = elite ? TUNING.lootElite : 1; rolls > 0; rolls--) rollLine(this, items, line, band.odds)
      }
    }
    const { flags } = this.state
    const { encId } = ctx
    if (encId && TRACE_FIRST_CLEAR[encId] && !flags[`tr_first_${encId}`]) {
      flags[`tr_first_${encId}`] = true
      items[TRACE_FIRST_CLEAR[encId]] = FIRST_CLEAR_COUNT
    }
    return this.give({ items })
  },

  /** Gives the materials of a won run, and tells them. */
  traceCalyx({ reward, path, mat, pool = [] }: CalyxDef, tier: number): string[] {
    const items: Items = {}
    const lines = pool.flatMap((foe) => lineOf(foe) ?? [])
    if (reward === 'path' && path) rollLine(this, items, pathLine(path), CALYX_PATH[tier])
    else if (reward === 'echo' && mat) roll(this, items, mat, ECHO_N[tier])
    else if (lines.length) rollLine(this, items, this.rng.pick(lines), CALYX_FOE[tier])
    return this.give({ items })
  },
})

type TraceLoot = typeof traceLoot
declare module '../game.ts' {
  interface Game extends TraceLoot {}
}
declare module '../state.ts' {
  interface GameState {
    /** The hour for which `echoClaims` counts. */
    echoHour?: number
  }
}
