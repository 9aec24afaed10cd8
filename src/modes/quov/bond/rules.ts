// Bonds: what earns them in the simulation, and what Kaiskyn's shop gives for them.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { amount, id, listOf, mapOf, recordLike, whole } from '../../../world/saves/checks.ts'
import { ownRecord, type QuovRun } from '../../../world/state.ts'
import { WORLDS } from '../tables.ts'
import type { RunPathId } from '../types.ts'
import { type BondOffer, KAISKYN_SCORE_STEP, KAISKYN_SHOP } from './table.ts'

const BOND = 'kaiskyn_bond'
/** For the first clear of a world. */
const WORLD_BONDS = 2

// What a run is worth, in points.
const SCORE = { least: 80, win: 180, elite: 320, clear: 700, world: 150, blessing: 40, curio: 60 }

export interface KaiskynShopState {
  /** By offer. */
  bought: Record<string, number>
  /** Points that are not yet a bond. */
  score: number
  /** The worlds and Paths that have paid their bonds. */
  worldBonds: number[]
  pathBonds: string[]
}

/** An offer as it stands now. */
export interface BondRow extends BondOffer {
  bought: number
  /** Nothing when there is no limit. */
  left?: number
  soldOut: boolean
  /** It can be had and paid. */
  ok: boolean
}

export interface BondAward {
  scoreGain: number
  scoreNow: number
  scoreCap: number
  /** Of both kinds together. */
  bonds: number
  worldBonds: number
  scoreBonds: number
}

const blank = (): KaiskynShopState => ({ bought: {}, score: 0, worldBonds: [], pathBonds: [] })
const shopOf = ownRecord(
  'kaiskynShop',
  blank,
  recordLike(blank(), { bought: mapOf(amount), score: amount, worldBonds: listOf(whole), pathBonds: listOf(id) }),
)

function scoreOf({ wins = 0, elites = 0, world = 1, bless = [], curios = [] }: Partial<QuovRun>, won: boolean): number {
  const clear = won ? SCORE.clear + SCORE.world * world : 0
  const found = SCORE.blessing * bless.length + SCORE.curio * curios.length
  return Math.max(SCORE.least, SCORE.win * wins + SCORE.elite * elites + clear + found)
}

/** Enters what is not in the list yet. False when it was there. */
function enter<T>(list: T[], entry: T): boolean {
  if (list.includes(entry)) return false
  list.push(entry)
  return true
}

const rules = extend(Game, {
  kaiskynShopState(): KaiskynShopState {
    return shopOf(this.state)
  },

  /** Pays what was reached before there were bonds, and counts them. */
  fixKaiskynBonds(): number {
    const { flags } = this.state
    const kaiskynShop = this.kaiskynShopState()
    const worlds = WORLDS.filter((world) => flags[`quov_clear_${world.id}`] && enter(kaiskynShop.worldBonds, world.id))
    const paths = this.quovPaths().filter((path) => enter(kaiskynShop.pathBonds, path))
    const owed = WORLD_BONDS * worlds.length + paths.length
    if (owed) this.addItem(BOND, owed)
    return owed
  },

  /** A Path has opened. */
  quovUnlockPathBond(path: RunPathId): number {
    if (!path || !enter(this.kaiskynShopState().pathBonds, path)) return 0
    this.give({ items: { [BOND]: 1 } })
    return 1
  },

  /** A run is over: its points, and the bonds that come of them. */
  quovAwardRun(run: Partial<QuovRun>, won: boolean): BondAward {
    const kaiskynShop = this.kaiskynShopState()
    const scoreGain = scoreOf(run, won)
    const score = kaiskynShop.score + scoreGain
    const scoreBonds = Math.floor(score / KAISKYN_SCORE_STEP)
    kaiskynShop.score = score % KAISKYN_SCORE_STEP
    const worldBonds = won && run.world && enter(kaiskynShop.worldBonds, run.world) ? WORLD_BONDS : 0
    const bonds = worldBonds + scoreBonds
    if (bonds) this.give({ items: { [BOND]: bonds } })
    return { scoreGain, scoreNow: kaiskynShop.score, scoreCap: KAISKYN_SCORE_STEP, bonds, worldBonds, scoreBonds }
  },

  kaiskynShopList(): BondRow[] {
    const { inv } = this.state
    const kaiskynShop = this.kaiskynShopState()
    const held = inv.items[BOND] ?? 0
    return KAISKYN_SHOP.map((offer) => {
      const bought = kaiskynShop.bought[offer.id] ?? 0
      const left = offer.limit === undefined ? undefined : Math.max(0, offer.limit - bought)
      const soldOut = left === 0
      return { ...offer, bought, left, soldOut, ok: !soldOut && held >= offer.price }
    })
  },

  /** Buys so many pieces of an offer. Nothing when they can't be had or paid. */
  kaiskynShopBuy(offer: string, n = 1): { row: BondRow; n: number; cost: number; got: (ConeItem | string)[] } | null {
    const { inv } = this.state
    const kaiskynShop = this.kaiskynShopState()
    const row = this.kaiskynShopList().find((one) => one.id === offer)
    const count = Math.floor(n)
    if (!row || !(count >= 1) || count > (row.left ?? count)) return null
    const cost = row.price * count
    if ((inv.items[BOND] ?? 0) < cost) return null
    this.addItem(BOND, -cost)
    kaiskynShop.bought[offer] = row.bought + count
    const got = row.cone ? [this.addCone(row.cone)] : this.give({ items: { [row.item!]: count } })
    return { row, n: count, cost, got }
  },
})

type Rules = typeof rules
declare module '../../../world/game.ts' {
  interface Game extends Rules {}
}
declare module '../../../world/state.ts' {
  interface GameState {
    kaiskynShop?: KaiskynShopState
  }
}
