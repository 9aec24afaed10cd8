// What the player has to show between the runs.
import type { Game } from '../../../../world/game.ts'
import { yurmGoals } from '../../goals/goals.ts'
import { PROFIT } from '../../goals/table.ts'
import { yurmClaimable } from '../../meta/claims.ts'
import { yurmAscLvl, yurmGate, yurmMeta, yurmRankBest, yurmWeekLeft } from '../../meta/record.ts'
import { yurmBankState, yurmPerks } from '../../perks/shop.ts'
import { LINK_BONDS, linkTasks } from '../../perks/table.ts'

const LINK_TASKS = LINK_BONDS.flatMap(linkTasks).length
const INCOME_TASKS = PROFIT.flatMap(({ tasks }) => tasks).length

export function progressOf(game: Game) {
  const { asc, week, plate } = yurmMeta(game)
  return {
    best: yurmRankBest(game),
    /** A match for the next tier is due. */
    gate: yurmGate(game),
    level: yurmAscLvl(game),
    points: asc.pts,
    week: week.pts,
    weekLeft: yurmWeekLeft(game),
    double: week.dbl,
    plate,
    /** Rewards that wait. */
    claims: yurmClaimable(game),
    links: `${yurmPerks(game).links.done.length} / ${LINK_TASKS}`,
    bank: `${yurmBankState(game).pct}%`,
    income: `${yurmGoals(game).profit.length} / ${INCOME_TASKS}`,
  }
}

export type Progress = ReturnType<typeof progressOf>
