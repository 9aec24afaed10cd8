// What the cards change in the shop, in the purse and on the way to the next level.
import { extend, wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { rnd } from '../random.ts'
import { earn, spend } from '../run/purse.ts'
import { benchFree, giveDouble } from '../run/units.ts'
import { TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { Cost, UnitId, YurmGiveResult, YurmRun } from '../types.ts'

/** What a card of two stars costs, in units, and how likely one is, by level. */
const DOUBLE_PRICE = 3
const DOUBLE_ODDS = { base: 0.04, level: 0.02 }
const TRIES = 40

/** Experience that is being bought isn't paid out. */
let buying = false

const closed = ({ step, noBuy = 0 }: YurmRun): boolean => step < noBuy

const isDouble = ({ shopStar }: YurmRun, card: number): boolean => shopStar?.[card] === 2

const market = extend(Game, {
  /** What a card of the shop costs; 0 where there is none. */
  yurmShopPrice(run: YurmRun, card: number): number {
    const id = run.shop[card]
    return id ? UNITS[id].cost * (isDouble(run, card) ? DOUBLE_PRICE : 1) : 0
  },

  /** Fills the shop with units of one cost. Where there are too few, others of the next cost below join them. */
  yurmShopOfCost(run: YurmRun, cost: Cost): void {
    const ids = new Set<UnitId>()
    for (let n = 0; n < TRIES && ids.size < TUN.shopSize; n++) {
      const id = this.yurmDraw(run, cost)
      if (!id) break
      ids.add(id)
    }
    const below = Math.max(1, cost - 1) as Cost
    run.shop = [...ids]
    while (run.shop.length < TUN.shopSize) run.shop.push(this.yurmDraw(run, below))
    run.shopStar = run.shop.map(() => 1)
    run.lock = false
  },
})

/** Buys a unit that already has two stars. */
function buyDouble(game: Game, run: YurmRun, card: number): YurmGiveResult {
  const id = run.shop[card]!
  spend(run, game.yurmShopPrice(run, card))
  run.shop[card] = null
  giveDouble(run, id)
  const u = game.yurmUnits(run).find((placed) => placed.u.uid === run.uid)!.u
  return { u, merged: game.yurmMerge(run) }
}

wrap(
  Game,
  'yurmRollShop',
  (previous) =>
    function (run) {
      previous.call(this, run)
      const market = this.yurmStratOn(run, 'market')
      const odds = DOUBLE_ODDS.base + DOUBLE_ODDS.level * run.lvl
      run.shopStar = run.shop.map((id) => (market && id && UNITS[id].cost < 3 && run.pool[id] >= 3 && rnd(run) < odds ? 2 : 1))
    },
)

wrap(
  Game,
  'yurmCanBuy',
  (previous) =>
    function (card) {
      const run = this.yurmRun()
      if (run?.shop[card] && closed(run)) return 'locked'
      const why = previous.call(this, card)
      if (why || !run || !isDouble(run, card)) return why
      if (run.gold < this.yurmShopPrice(run, card)) return 'gold'
      return run.pool[run.shop[card]!] < 3 || benchFree(run) < 0 ? 'bench' : undefined
    },
)

wrap(
  Game,
  'yurmBuy',
  (previous) =>
    function (card) {
      const run = this.yurmRun()
      const id = run?.shop[card]
      if (!run || !id || this.yurmCanBuy(card)) return null
      const result = isDouble(run, card) ? buyDouble(this, run, card) : previous.call(this, card)
      if (!result) return null
      if (run.shopStar) run.shopStar[card] = 1
      this.yurmStratTell(run, 'buy', (strat, state) => strat.buy(this, run, id, state, result))
      return result
    },
)

wrap(
  Game,
  'yurmRefresh',
  (previous) =>
    function () {
      const run = this.yurmRun()
      return !!run && !closed(run) && previous.call(this)
    },
)

wrap(
  Game,
  'yurmInterest',
  (previous) =>
    function (gold, run) {
      if (run?.noInterest) return 0
      if (run && run.spentAt === run.spent && this.yurmStratOn(run, 'cutCost')) return run.interestCap || TUN.interestCap
      return previous.call(this, gold, run)
    },
)

wrap(
  Game,
  'yurmAddExp',
  (previous) =>
    function (run, amount) {
      if (amount > 0 && !buying && this.yurmStratOn(run, 'expWealth')) {
        earn(run, amount)
        return 0
      }
      const ups = previous.call(this, run, amount)
      for (let n = 0; n < ups; n++) this.yurmStratTell(run, 'level', (strat, state) => strat.level(this, run, state))
      return ups
    },
)

wrap(
  Game,
  'yurmBuyExp',
  (previous) =>
    function () {
      buying = true
      try {
        return previous.call(this)
      } finally {
        buying = false
      }
    },
)

wrap(
  Game,
  'yurmMove',
  (previous) =>
    function (fromZone, from, toZone, to) {
      const cap = this.yurmRun()?.benchCap ?? TUN.bench
      return toZone === 'bench' && to >= cap ? 'locked' : previous.call(this, fromZone, from, toZone, to)
    },
)

type Market = typeof market
declare module '../../../world/game.ts' {
  interface Game extends Market {}
}
