// Bonds: what earns them in the simulation, and what Kaiskyn's shop gives for them.
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { addItem } from '../../../world/rewards/give.ts'
import { amount, id, listOf, mapOf, recordLike, whole } from '../../../world/saves/checks.ts'
import { ownRecord, type QuovRun } from '../../../world/state.ts'
import { quovPaths } from '../run.ts'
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

export function kaiskynShopState(game: Game): KaiskynShopState {
  return shopOf(game.state)
}

/** Pays what was reached before there were bonds, and counts them. */
export function fixKaiskynBonds(game: Game): number {
  const { flags } = game.state
  const kaiskynShop = kaiskynShopState(game)
  const worlds = WORLDS.filter((world) => flags[`quov_clear_${world.id}`] && enter(kaiskynShop.worldBonds, world.id))
  const paths = quovPaths(game).filter((path) => enter(kaiskynShop.pathBonds, path))
  const owed = WORLD_BONDS * worlds.length + paths.length
  if (owed) addItem(game, BOND, owed)
  return owed
}

/** A Path has opened. */
export function quovUnlockPathBond(game: Game, path: RunPathId): number {
  if (!path || !enter(kaiskynShopState(game).pathBonds, path)) return 0
  game.give({ items: { [BOND]: 1 } })
  return 1
}

/** A run is over: its points, and the bonds that come of them. */
export function quovAwardRun(game: Game, run: Partial<QuovRun>, won: boolean): BondAward {
  const kaiskynShop = kaiskynShopState(game)
  const scoreGain = scoreOf(run, won)
  const score = kaiskynShop.score + scoreGain
  const scoreBonds = Math.floor(score / KAISKYN_SCORE_STEP)
  kaiskynShop.score = score % KAISKYN_SCORE_STEP
  const worldBonds = won && run.world && enter(kaiskynShop.worldBonds, run.world) ? WORLD_BONDS : 0
  const bonds = worldBonds + scoreBonds
  if (bonds) game.give({ items: { [BOND]: bonds } })
  return { scoreGain, scoreNow: kaiskynShop.score, scoreCap: KAISKYN_SCORE_STEP, bonds, worldBonds, scoreBonds }
}

export function kaiskynShopList(game: Game): BondRow[] {
  const { inv } = game.state
  const kaiskynShop = kaiskynShopState(game)
  const held = inv.items[BOND] ?? 0
  return KAISKYN_SHOP.map((offer) => {
    const bought = kaiskynShop.bought[offer.id] ?? 0
    const left = offer.limit === undefined ? undefined : Math.max(0, offer.limit - bought)
    const soldOut = left === 0
    return { ...offer, bought, left, soldOut, ok: !soldOut && held >= offer.price }
  })
}

/** Buys so many pieces of an offer. Nothing when they can't be had or paid. */
export function kaiskynShopBuy(
  game: Game,
  offer: string,
  n = 1,
): { row: BondRow; n: number; cost: number; got: (ConeItem | string)[] } | null {
  const { inv } = game.state
  const kaiskynShop = kaiskynShopState(game)
  const row = kaiskynShopList(game).find((one) => one.id === offer)
  const count = Math.floor(n)
  if (!row || !(count >= 1) || count > (row.left ?? count)) return null
  const cost = row.price * count
  if ((inv.items[BOND] ?? 0) < cost) return null
  addItem(game, BOND, -cost)
  kaiskynShop.bought[offer] = row.bought + count
  const got = row.cone ? [game.addCone(row.cone)] : game.give({ items: { [row.item!]: count } })
  return { row, n: count, cost, got }
}

declare module '../../../world/state.ts' {
  interface GameState {
    kaiskynShop?: KaiskynShopState
  }
}
