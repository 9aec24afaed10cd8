// What the cards change in the shop, in the purse and on the way to the next level.
import { rnd } from '../random.ts'
import { joinRun } from '../run/moments.ts'
import { earn } from '../run/purse.ts'
import { TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import { yurmStratOn, yurmStratTell } from './offers.ts'

/** How likely a card of two stars is, by level. */
const DOUBLE_ODDS = { base: 0.04, level: 0.02 }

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
