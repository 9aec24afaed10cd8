// Prices in fragments, and the shop of a run.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { showChoice } from './queue.ts'
import { blessingOf, TUN } from './tables.ts'
import type { QuovShopEntry } from './types.ts'

const FROM_SHOP = 'Покупка у Кайскин'

const shop = extend(Game, {
  /** A price after what curios take off and add. */
  quovCost(base: number, kind?: 'trade' | 'enhance'): number {
    const cut = this.quovCurioRun(kind === 'trade' ? 'tradeOff' : 'discount') ?? 0
    const tax = kind === 'enhance' ? (this.quovCurioRun('tax') ?? 0) : 0
    // Fractions such as 0.8 leave a rest far behind the point, which must not decide a half.
    return Math.round(Number((base * (1 - cut) * (1 + tax)).toFixed(6)))
  },

  quovEnhanceCost(id: string): number {
    return this.quovCost(TUN.enhanceCost[blessingOf(id)?.rar ?? 1], 'enhance')
  },

  /** Pays for the second level of a blessing. */
  quovEnhance(id: string): boolean {
    const run = this.state.quov
    const held = run?.bless.find((bless) => bless.id === id)
    const cost = this.quovEnhanceCost(id)
    if (!run || !held || held.lvl >= 2 || run.frag < cost) return false
    run.frag -= cost
    held.lvl = 2
    return true
  },

  quovShop(): QuovShopEntry[] {
    const run = this.state.quov
    if (!run) return []
    const { final, bought = [] } = run.dom
    const allEnhanced = !run.bless.some(({ lvl }) => lvl === 1)
    const fallen = this.quovDowned().length
    const entries: QuovShopEntry[] = [
      { id: 'bless', name: 'Купить благословение 1★', cost: this.quovCost(TUN.blessCost) },
      { id: 'curio', name: 'Купить диковину', cost: this.quovCost(TUN.curioCost) },
      {
        id: 'enhance2',
        name: 'Усилить 2 случайных благословения',
        cost: this.quovCost(TUN.enhance2Cost, 'enhance'),
        off: allEnhanced,
      },
      { id: 'revive', name: 'Воскресить павших', cost: this.quovCost(TUN.reviveCost) * Math.max(1, fallen), off: !fallen },
    ]
    if (final) entries.push({ id: 'enhance', name: 'Усилить выбранное благословение', cost: 0, off: allEnhanced })
    if (final && run.bank) entries.push({ id: 'bank', name: 'Забрать вклад из Банка времени', cost: 0, gain: run.bank })
    return entries.filter(({ id }) => id === 'enhance' || !bought.includes(id))
  },

  /** Buys from the shop. A purchase with a choice leaves it pending, and the way back to the shop with it. */
  quovShopBuy(id: string): boolean {
    const run = this.state.quov
    const entry = this.quovShop().find((row) => row.id === id)
    if (!run || !entry || entry.off || entry.cost > run.frag) return false
    const { pending } = this
    const back = pending?.type === 'ui' && pending.ui === 'quov_shop' ? pending : undefined
    if (entry.id === 'enhance') {
      this.pending = { type: 'ui', ui: 'quov_enhance', back }
      return true
    }
    if (entry.id === 'bless' || entry.id === 'curio') {
      const opts = entry.id === 'bless' ? this.quovOffer({ rar: 1 }) : this.quovCurioOffer()
      // Nothing is left to choose from.
      if (!opts.length) return false
      showChoice(this, { type: 'ui', ui: entry.id === 'bless' ? 'quov_bless' : 'quov_curio', opts, why: FROM_SHOP }, back)
    } else if (entry.id === 'enhance2') this.quovEnhanceRandom(2)
    else if (entry.id === 'revive') this.quovReviveAll()
    else {
      run.frag += run.bank
      run.bank = 0
    }
    run.frag -= entry.cost
    run.dom.bought = [...(run.dom.bought ?? []), id]
    return true
  },
})

type Shop = typeof shop
declare module '../../world/game.ts' {
  interface Game extends Shop {}
}
