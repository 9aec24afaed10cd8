// What the guide shows of the blessing run and of the challenges.
import { extend } from '../../../../core/extend.ts'
import { Game } from '../../../../world/game.ts'
import type { GuideRow } from './sites.ts'

/** What the guide reads of a world of the blessing run. */
export interface RunWorld {
  id: string | number
  title: string
  name: string
  lvl: number
  text: string
  bossName: string
  /** Its ornaments; without one they are of any set. */
  set?: string | null
}

export interface RunReward {
  jade: number
  credits: number
  sets: number
  power: number
}

export interface CosmicRow extends GuideRow {
  kind: 'quov'
  w: RunWorld
  /** The first clear is still ahead. */
  first: boolean
  rw: RunReward
  /** Stamina for a repeat. */
  cost: number
}

export interface StarTier {
  need: number
  ready: boolean
  got: boolean
}

export interface StarRow extends GuideRow {
  stars: number
  total: number
}

export interface TreasureRow extends StarRow {
  kind: 'vusk'
  name: string
  tiers: readonly StarTier[]
  echo: number
  echoMax: number
  /** Days. */
  shopLeft: number
  cleared: number
  stages: number
}

const STARS_A_STAGE = 3

const modes = extend(Game, {
  guideCosmic(): CosmicRow[] {
    return (this.quovWorlds?.() ?? []).flatMap((w) => {
      const first = !!this.quovFirst?.(w)
      const [rw, repeat] = [this.quovReward?.(w, first), this.quovReward?.(w, false)]
      if (!rw || !repeat) return []
      const open = !!this.quovWorldOpen?.(w)
      return { kind: 'quov', id: String(w.id), open, why: 'Сначала пройдите прошлый мир.', w, first, rw, cost: repeat.power }
    })
  },

  /** The memory challenge, by its first series. */
  guideTreasure(): TreasureRow {
    const { id = '', name = '', stages = [] } = this.vuskFirstSeries?.() ?? {}
    return {
      kind: 'vusk',
      id: 'vusk',
      open: !!this.vuskOpen?.(),
      why: 'Сначала встретьте Посланника.',
      name,
      stars: this.vuskTotal?.(id) ?? 0,
      total: STARS_A_STAGE * stages.length,
      tiers: this.vuskTiers?.(id) ?? [],
      echo: this.vuskEchoUsed?.() ?? 0,
      echoMax: this.vuskEchoWeek?.() ?? 0,
      shopLeft: this.vuskShopLeft?.() ?? 0,
      cleared: stages.filter(({ n }) => this.vuskRec?.(n)?.clear).length,
      stages: stages.length,
    }
  },
})

type Modes = typeof modes
declare module '../../../../world/game.ts' {
  interface Game extends Modes {}
}
