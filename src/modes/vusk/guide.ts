// What the guide knows of the memory challenge.
import type { Game } from '../../world/game.ts'
import { type GuideRow, inGuide } from '../../world/guide/entries.ts'
import { vuskEchoUsed, vuskShopLeft } from './shop.ts'
import { SERIES } from './stages.ts'
import { vuskAlert, vuskDue, vuskTiers, vuskTotal } from './stars.ts'
import { vuskOpen, vuskRec } from './teams.ts'
import { TUN } from './tuning.ts'
import type { VuskTier } from './types.ts'

/**
 * Stars, tiers and stages here concern the first series alone; only `due` looks at all of them.
 */
export interface MemoryRow extends GuideRow {
  kind: 'vusk'
  name: string
  stars: number
  total: number
  tiers: readonly VuskTier[]
  echo: number
  echoMax: number
  /** Days. */
  shopLeft: number
  /**
   * Counts stages with a clear on record, whatever their stars.
   */
  cleared: number
  stages: number
  /** Tiers that can be claimed, in all series. */
  due: number
}

const STARS_A_STAGE = 3

/** By its first series. */
export function memoryRow(game: Game): MemoryRow {
  // Takes just the first entry, so the order of `SERIES` decides which series the guide shows.
  const [{ id, name, stages }] = SERIES
  return {
    kind: 'vusk',
    id: 'vusk',
    open: vuskOpen(game),
    why: 'Сначала встретьте Посланника.',
    name,
    stars: vuskTotal(game, id),
    total: STARS_A_STAGE * stages.length,
    tiers: vuskTiers(game, id),
    echo: vuskEchoUsed(game),
    echoMax: TUN.echoWeek,
    shopLeft: vuskShopLeft(game),
    cleared: stages.filter(({ n }) => vuskRec(game, n)?.clear).length,
    stages: stages.length,
    due: vuskDue(game),
  }
}

// Runs when the module loads; without it the guide wouldn't know this kind or when to alert.
inGuide({ kind: 'vusk', object: 'vuskmirror', section: 'treasure', alert: (game) => vuskAlert(game) })

/**
 * Adds the kind to the guide's own interface by declaration merging, for the type checker only.
 */
declare module '../../world/guide/entries.ts' {
  interface GuideKinds {
    vusk: true
  }
}
