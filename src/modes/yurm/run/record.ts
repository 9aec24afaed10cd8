// What the auto-chess keeps in the save, the run in progress, and the ranks.
import type { Game } from '../../../world/game.ts'
import { changesByItself } from '../../../world/saves/reading.ts'
import { ownRecord } from '../../../world/state.ts'
import { RANK_STATS, RANKS, rankDiff, rankIndex } from '../tables/ranks.ts'
import type { YurmRankInfo, YurmRecord, YurmRun } from '../types.ts'
import { freshRecord, storedRecord } from './stored.ts'

const recordOf = ownRecord('yurm', freshRecord, storedRecord)
// Whoever earns or takes something in a week changes something else too.
changesByItself('yurm', (record) => ({ ...record, week: undefined }))

/** What the rules of items and affixes carry out. */
const ELSEWHERE = /аффикс|Ключ/

export function yurmRank(tier: number, sub: number): YurmRankInfo {
  const { code, name } = RANKS[tier]
  return { tier, sub, code: `${code}-${sub}`, name, diff: rankDiff(tier, sub), row: RANK_STATS[rankIndex(tier, sub)] }
}

/** Everything that is in force at a tier, with the tier that brought it; `live` is what the run itself carries out. */
export function yurmRankRules(tier: number): { text: string; code: string; live: boolean }[] {
  return RANKS.slice(0, tier + 1).flatMap(({ code, rules }) => rules.map((text) => ({ text, code, live: !ELSEWHERE.test(text) })))
}

export function yurm(game: Game): YurmRecord {
  return recordOf(game.state)
}

/** The run in progress. One whose battle went with the page is back before it. */
export function yurmRun(game: Game): YurmRun | null {
  const { run } = yurm(game)
  if (run?.phase === 'battle' && !game.battle) run.phase = run.fight?.replay ? 'replay' : 'prep'
  return run
}

declare module '../../../world/state.ts' {
  interface GameState {
    yurm?: YurmRecord
  }
}
