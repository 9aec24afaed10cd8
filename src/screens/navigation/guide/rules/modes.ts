// What the guide shows of the blessing run and of the challenges.
import { extend } from '../../../../core/extend.ts'
import { TUN, WORLDS } from '../../../../modes/quov/tables.ts'
import type { QuovReward, QuovWorldDef } from '../../../../modes/quov/types.ts'
import { ALL, SERIES } from '../../../../modes/vusk/stages.ts'
import { TUN as VUSK } from '../../../../modes/vusk/tuning.ts'
import { Game } from '../../../../world/game.ts'
import type { GuideRow } from './sites.ts'

export interface CosmicRow extends GuideRow {
  kind: 'quov'
  w: QuovWorldDef
  /** The first clear is still ahead. */
  first: boolean
  rw: QuovReward
  /** Stamina for a repeat. */
  cost: number
}

export interface StarTier {
  need: number
  ready: boolean
  got: boolean
}

export interface Stars {
  stars: number
  total: number
}

export interface TreasureRow extends GuideRow, Stars {
  kind: 'vusk'
  name: string
  tiers: readonly StarTier[]
  echo: number
  echoMax: number
  /** Days. */
  shopLeft: number
  cleared: number
  stages: number
  /** In all series: the stars, and the tiers that can be claimed. */
  all: Stars
  due: number
}

const STARS_A_STAGE = 3

const modes = extend(Game, {
  guideCosmic(): CosmicRow[] {
    return WORLDS.map((w) => {
      const [open, first] = [this.quovWorldOpen(w), this.quovFirst(w)]
      const why = 'Сначала пройдите прошлый мир.'
      return { kind: 'quov', id: String(w.id), open, why, w, first, rw: this.quovReward(w, first), cost: TUN.power }
    })
  },

  /** The memory challenge, by its first series. */
  guideTreasure(): TreasureRow {
    const [{ id, name, stages }] = SERIES
    return {
      kind: 'vusk',
      id: 'vusk',
      open: this.vuskOpen(),
      why: 'Сначала встретьте Посланника.',
      name,
      stars: this.vuskTotal(id),
      total: STARS_A_STAGE * stages.length,
      tiers: this.vuskTiers(id),
      echo: this.vuskEchoUsed(),
      echoMax: VUSK.echoWeek,
      shopLeft: this.vuskShopLeft(),
      cleared: stages.filter(({ n }) => this.vuskRec(n)?.clear).length,
      stages: stages.length,
      all: { stars: this.vuskTotal('all'), total: STARS_A_STAGE * ALL.length },
      due: this.vuskDue(),
    }
  },
})

type Modes = typeof modes
declare module '../../../../world/game.ts' {
  interface Game extends Modes {}
}
