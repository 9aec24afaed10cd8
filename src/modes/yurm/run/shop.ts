// The shop and the purse: cards from the shared pool, refreshes, experience, and what coins earn.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { rnd } from '../random.ts'
import { MODES, TUN } from '../tables/tuning.ts'
import { POOL, UNITS } from '../tables/units.ts'
import type { Cost, UnitId, YurmGiveResult, YurmRun, YurmUnitDef, Zone } from '../types.ts'
import { askRun, tellRun } from './moments.ts'
import { lvlMax, spend } from './purse.ts'
import { benchFree, copiesOf, giveDouble, sellValue } from './units.ts'

/** What a card of two stars costs, in units. */
const DOUBLE_PRICE = 3

type UnitTest = (def: YurmUnitDef) => boolean

const oddsOf = (lvl: number): readonly number[] => TUN.shopOdds[Math.min(TUN.maxLevel, lvl)]

/** The place of the weight that a draw hits, or −1 when there is none. Rounding may leave the draw at the end. */
function drawn(run: YurmRun, weights: readonly number[], otherwise: number): number {
  let left = rnd(run) * weights.reduce((sum, weight) => sum + weight, 0)
  const hit = weights.findIndex((weight) => {
    left -= weight
    return left < 0
  })
  return hit < 0 ? otherwise : hit
}

/** For some nodes nothing can be bought. */
const closed = ({ step, noBuy = 0 }: YurmRun): boolean => step < noBuy
const isDouble = ({ shopStar }: YurmRun, card: number): boolean => shopStar?.[card] === 2

const shop = extend(Game, {
  /** Whether the team can be changed now; while a fight is repeated only moves are open. */
  yurmPrepOpen(run: YurmRun | null, what?: 'move'): boolean {
    return run?.phase === 'prep' || (run?.phase === 'replay' && what === 'move')
  },

  /** A unit of this cost, the likelier the more copies are left. It stays in the pool until it is given. */
  yurmDraw(run: YurmRun, cost: Cost, test?: UnitTest): UnitId | null {
    const ids = POOL.filter((id) => UNITS[id].cost === cost && run.pool[id] > 0 && (!test || test(UNITS[id])))
    if (!ids.length) return null
    const weights = ids.map((id) => run.pool[id])
    return ids[drawn(run, weights, ids.length - 1)]
  },

  /** A cost by the odds of a level; 0 when nothing is left. A cost without copies gives its odds to the next one below that has some. */
  yurmCostRoll(run: YurmRun, lvl: number): Cost | 0 {
    const given = askRun(this, 'cost', run, lvl)
    if (given) return given
    const odds = [...oddsOf(lvl)]
    const has = odds.map((_, at) => POOL.some((id) => UNITS[id].cost === at + 1 && run.pool[id] > 0))
    for (let at = odds.length - 1; at >= 0; at--) {
      if (has[at]) continue
      const below = has.lastIndexOf(true, at)
      if (below >= 0) odds[below] += odds[at]
      odds[at] = 0
    }
    return odds.some((odd) => odd > 0) ? ((drawn(run, odds, 0) + 1) as Cost) : 0
  },

  yurmRollShop(run: YurmRun): void {
    run.shop = Array.from({ length: TUN.shopSize }, () => {
      const cost = this.yurmCostRoll(run, run.lvl)
      return cost ? this.yurmDraw(run, cost) : null
    })
    tellRun(this, 'shop', run)
  },

  /** The odds of the run's level, as the table has them. */
  yurmOdds({ lvl }: YurmRun): { cost: Cost; v: number; here: true }[] {
    return oddsOf(lvl).flatMap((v, at) => (v > 0 ? { cost: (at + 1) as Cost, v, here: true } : []))
  },

  /** New cards. A free refresh is used first. */
  yurmRefresh(): boolean {
    const run = this.yurmRun()
    if (!run || !this.yurmPrepOpen(run) || closed(run)) return false
    const cost = run.free > 0 ? 0 : run.cheapRefresh ? 1 : TUN.refreshCost
    if (run.gold < cost) return false
    if (cost) spend(run, cost)
    else run.free--
    run.lock = false
    this.yurmRollShop(run)
    tellRun(this, 'refreshed', run, cost > 0)
    return true
  },

  /** Keeps the cards for the next node, or no longer. Gives what holds now. */
  yurmToggleLock(): boolean {
    const run = this.yurmRun()
    if (!run || !this.yurmPrepOpen(run)) return false
    run.lock = !run.lock
    return run.lock
  },

  /** What a card of the shop costs; 0 where there is none. */
  yurmShopPrice(run: YurmRun, card: number): number {
    const id = run.shop[card]
    return id ? UNITS[id].cost * (isDouble(run, card) ? DOUBLE_PRICE : 1) : 0
  },

  /** Why a card can't be bought. */
  yurmCanBuy(card: number): string | undefined {
    const run = this.yurmRun()
    const id = run?.shop[card]
    if (!run || !id) return 'empty'
    if (closed(run)) return 'locked'
    if (!this.yurmPrepOpen(run)) return 'replay'
    if (run.gold < this.yurmShopPrice(run, card)) return 'gold'
    const room = isDouble(run, card) ? run.pool[id] >= 3 && benchFree(run) >= 0 : this.yurmRoomFor(run, id)
    return room ? undefined : 'bench'
  },

  yurmBuy(card: number): YurmGiveResult | null {
    if (this.yurmCanBuy(card)) return null
    const run = this.yurmRun()!
    const id = run.shop[card]!
    spend(run, this.yurmShopPrice(run, card))
    run.shop[card] = null
    let result: YurmGiveResult
    if (isDouble(run, card)) {
      giveDouble(run, id)
      const { u } = this.yurmUnits(run).find((placed) => placed.u.uid === run.uid)!
      result = { u, merged: this.yurmMerge(run) }
    } else result = this.yurmGive(run, id)
    if (run.shopStar) run.shopStar[card] = 1
    tellRun(this, 'bought', run, id, result)
    return result
  },

  /** Sells a unit and gives the coins. Its items stay. */
  yurmSell(zone: Zone, slot: number): number {
    const run = this.yurmRun()
    const unit = run?.board[zone][slot]
    if (!run || !unit || unit.lockN || !this.yurmPrepOpen(run)) return 0
    const value = sellValue(unit)
    run.gold += value
    run.pool[unit.id] += copiesOf(unit.star)
    run.board[zone][slot] = null
    run.inv.push(...(unit.items ?? []))
    tellRun(this, 'sold', run)
    return value
  },

  /** Experience that the next level takes; 0 at the last one. */
  yurmNeed(run: YurmRun): number {
    if (run.lvl >= lvlMax(run)) return 0
    const need = TUN.levelExp[run.lvl]
    return run.tier < 5 ? need : Math.ceil(need * TUN.rankExpMul)
  },

  /** Gives experience and tells how many levels it was good for. */
  yurmAddExp(run: YurmRun, amount: number, bought = false): number {
    if (!bought && askRun(this, 'noExp', run, amount)) return 0
    const before = run.lvl
    run.exp += amount
    for (let need = this.yurmNeed(run); need && run.exp >= need; need = this.yurmNeed(run)) {
      run.exp -= need
      run.lvl++
    }
    if (run.lvl >= lvlMax(run)) run.exp = 0
    const ups = run.lvl - before
    if (ups) tellRun(this, 'levels', run, ups)
    return ups
  },

  yurmBuyExp(): { ups: number } | null {
    const run = this.yurmRun()
    if (!run || !this.yurmPrepOpen(run) || run.lvl >= lvlMax(run) || run.gold < TUN.expCost) return null
    spend(run, TUN.expCost)
    const ups = this.yurmAddExp(run, TUN.expPerBuy, true)
    tellRun(this, 'expBought', run)
    return { ups }
  },

  /** What so many coins earn at a fight. */
  yurmInterest(gold: number, run?: YurmRun): number {
    const given = run && askRun(this, 'interest', run)
    if (given !== undefined) return given
    if (run && !MODES[run.mode].interest) return 0
    return Math.min(run?.interestCap ?? TUN.interestCap, Math.floor(gold / TUN.interestStep))
  },

  yurmStreakGold(streak: number): number {
    const gold = TUN.streakGold[Math.min(TUN.streakGold.length - 1, streak)]
    return askRun(this, 'streakGold', streak, gold) ?? gold
  },
})

type Shop = typeof shop
declare module '../../../world/game.ts' {
  interface Game extends Shop {}
}
