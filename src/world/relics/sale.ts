// What is left of a single relic that is split.
import { extend, wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { RELIC_CRAFT } from './craft-table.ts'

const sale = extend(Game, {
  /** In remains. */
  salvageValue(relic: Relic): number {
    return RELIC_CRAFT.base + RELIC_CRAFT.perLvl * relic.lvl
  },
})

wrap(
  Game,
  'sellRelic',
  (previous) =>
    function (uid) {
      const relic = this.relicOf(uid)
      if (!relic || !previous.call(this, uid)) return false
      this.give({ items: { remains: this.salvageValue(relic) } })
      return true
    },
)

type Sale = typeof sale
declare module '../game.ts' {
  interface Game extends Sale {}
}
