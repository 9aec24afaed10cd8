// What the player has to show between the runs.
import type { Game } from '../../../../world/game.ts'
import { PROFIT } from '../../goals/table.ts'
import { LINK_BONDS, linkTasks } from '../../perks/table.ts'

const LINK_TASKS = LINK_BONDS.flatMap(linkTasks).length
const INCOME_TASKS = PROFIT.flatMap(({ tasks }) => tasks).length

export function progressOf(game: Game) {
  const { asc, week, plate } = game.yurmMeta()
  return {
    best: game.yurmRankBest(),
    /** A match for the next tier is due. */
    gate: game.yurmGate(),
    level: game.yurmAscLvl(),
    points: asc.pts,
    week: week.pts,
    weekLeft: game.yurmWeekLeft(),
    double: week.dbl,
    plate,
    /** Rewards that wait. */
    claims: game.yurmClaimable(),
    links: `${game.yurmPerks().links.done.length} / ${LINK_TASKS}`,
    bank: `${game.yurmBankState().pct}%`,
    income: `${game.yurmGoals().profit.length} / ${INCOME_TASKS}`,
  }
}

export type Progress = ReturnType<typeof progressOf>
