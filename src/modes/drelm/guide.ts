// What the guide knows of the score attack.
import type { Game } from '../../world/game.ts'
import { inGuide } from '../../world/guide/entries.ts'
import { drelmDue, drelmFictions, drelmTiers } from './rewards.ts'
import { STAR_TIERS } from './rewards-table.ts'
import { drelm, drelmBlocked, drelmDaysLeft, drelmMapInfo, drelmSeason, drelmStarTotal, drelmUnlocked } from './season.ts'
import { drelmRefresh } from './turn.ts'
import type { DrelmGuideRow } from './types.ts'

inGuide({ kind: 'drelm', object: 'drelmcage', section: 'treasure', alert: (game) => drelmAlert(game) })

/** Whether a new season or a reward waits. */
export function drelmAlert(game: Game): boolean {
  return drelmUnlocked(game) && (!drelm(game).seen[drelmSeason(game).id] || drelmDue(game) > 0)
}

export function guideDrelm(game: Game): DrelmGuideRow {
  const total = STAR_TIERS.length
  if (!drelmUnlocked(game)) {
    const why = 'Гриплут откроется после прохождения миссии «Мастерское приукрашивание Флизирон»'
    return { kind: 'drelm', id: 'drelm', open: false, why, stars: 0, total }
  }
  drelmRefresh(game)
  const why = drelmBlocked(game)
  const { id, name, whim } = drelmSeason(game)
  return {
    kind: 'drelm',
    id: 'drelm',
    open: !why,
    why,
    name,
    whim: whim.name,
    shield: id,
    stars: drelmStarTotal(game),
    total,
    days: drelmDaysLeft(game),
    stages: drelmMapInfo(game),
    tiers: drelmTiers(game),
    fictions: drelmFictions(game),
    due: drelmDue(game),
  }
}

declare module '../../world/guide/entries.ts' {
  interface GuideKinds {
    drelm: true
  }
}
