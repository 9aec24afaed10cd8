// What is left of a single relic that is split.
import { wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { RELIC_CRAFT } from './craft-table.ts'
import { relicOf } from './stock.ts'

/** In remains. */
export function salvageValue(relic: Relic): number {
  return RELIC_CRAFT.base + RELIC_CRAFT.perLvl * relic.lvl
}

wrap(
  Game,
  'sellRelic',
  (previous) =>
    function (uid) {
      const relic = relicOf(this, uid)
      if (!relic || !previous.call(this, uid)) return false
      this.give({ items: { remains: salvageValue(relic) } })
      return true
    },
)
