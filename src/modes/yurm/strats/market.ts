// What the cards change in the shop, in the purse and on the way to the next level.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { rnd } from '../random.ts'
import { joinRun } from '../run/moments.ts'
import { earn } from '../run/purse.ts'
import { yurmDraw } from '../run/shop.ts'
import { TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { Cost, UnitId, YurmRun } from '../types.ts'
import { yurmStratOn, yurmStratTell } from './offers.ts'

/** How likely a card of two stars is, by level. */
const DOUBLE_ODDS = { base: 0.04, level: 0.02 }
const TRIES = 40

const market = extend(Game, {
  /** Fills the shop with units of one cost. Where there are too few, others of the next cost below join them. */
  yurmShopOfCost(run: YurmRun, cost: Cost): void {
    const ids = new Set<UnitId>()
    for (let n = 0; n < TRIES && ids.size < TUN.shopSize; n++) {
      const id = yurmDraw(run, cost)
      if (!id) break
      ids.add(id)
    }
    const below = Math.max(1, cost - 1) as Cost
    run.shop = [...ids]
    while (run.shop.length < TUN.shopSize) run.shop.push(yurmDraw(run, below))
    run.shopStar = run.shop.map(() => 1)
    run.lock = false
  },
})

joinRun({
  shop(_game, run) {
    const market = yurmStratOn(run, 'market')
    const odds = DOUBLE_ODDS.base + DOUBLE_ODDS.level * run.lvl
    run.shopStar = run.shop.map((id) => (market && id && UNITS[id].cost < 3 && run.pool[id] >= 3 && rnd(run) < odds ? 2 : 1))
  },

  bought(game, run, id, result) {
    yurmStratTell(run, 'buy', (strat, state) => strat.buy(game, run, id, state, result))
  },

  interest(_game, run) {
    if (run.noInterest) return 0
    if (run.spentAt === run.spent && yurmStratOn(run, 'cutCost')) return run.interestCap || TUN.interestCap
  },

  noExp(_game, run, amount) {
    if (amount <= 0 || !yurmStratOn(run, 'expWealth')) return
    earn(run, amount)
    return true
  },

  levels(game, run, ups) {
    for (let n = 0; n < ups; n++) yurmStratTell(run, 'level', (strat, state) => strat.level(game, run, state))
  },
})

type Market = typeof market
declare module '../../../world/game.ts' {
  interface Game extends Market {}
}
