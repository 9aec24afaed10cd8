// What the player has to show between the runs. Where a part of it isn't there yet, it reads as untouched.
import type { Game } from '../../../../world/game.ts'
import { BOND_KEYS, BONDS } from '../../tables/bonds.ts'

export interface Progress {
  best: { tier: number; sub: number }
  /** A match for the next tier is due. */
  gate: boolean
  level: number
  /** Points of the ascension, and those of the week. */
  points: number
  week: number
  weekLeft: number
  double: number
  plate?: string
  claims: Record<'asc' | 'week' | 'rank' | 'links' | 'bank' | 'profit' | 'guide', number>
  links: string
  bank: string
  profit: string
}

const NOTHING = { asc: 0, week: 0, rank: 0, links: 0, bank: 0, profit: 0, guide: 0 }
const LINK_TASKS = 3 * BOND_KEYS.filter((key) => BONDS[key].kind !== 'special').length

export function progressOf(game: Game): Progress {
  const meta = game.yurmMeta?.()
  return {
    best: game.yurmRankBest?.() ?? { tier: 0, sub: 1 },
    gate: !!game.yurmGate?.(),
    level: game.yurmAscLvl?.() ?? 0,
    points: meta?.asc.pts ?? 0,
    week: meta?.week.pts ?? 0,
    weekLeft: game.yurmWeekLeft?.() ?? 0,
    double: meta?.week.dbl ?? 0,
    plate: meta?.plate,
    claims: game.yurmClaimable?.() ?? NOTHING,
    links: `${game.yurmPerks?.().links.done.length ?? 0} / ${LINK_TASKS}`,
    bank: `${game.yurmBankState?.().pct ?? 0}%`,
    profit: String(game.yurmGoals?.().profit.length ?? 0),
  }
}
