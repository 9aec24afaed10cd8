// Prices in fragments, and the shop of a run.
import type { Game } from '../../world/game.ts'
import { quovCurioOffer, quovCurioRun, quovEnhanceRandom, quovOffer } from './offers.ts'
import { showChoice } from './queue.ts'
import { quovDowned, quovReviveAll } from './run.ts'
import { blessingOf, TUN } from './tables.ts'
import type { QuovShopEntry } from './types.ts'

const FROM_SHOP = 'Покупка у Кайскин'

/** A price after what curios take off and add. */
export function quovCost(game: Game, base: number, kind?: 'trade' | 'enhance'): number {
  const cut = quovCurioRun(game, kind === 'trade' ? 'tradeOff' : 'discount') ?? 0
  const tax = kind === 'enhance' ? (quovCurioRun(game, 'tax') ?? 0) : 0
  // Fractions such as 0.8 leave a rest far behind the point, which must not decide a half.
  return Math.round(Number((base * (1 - cut) * (1 + tax)).toFixed(6)))
}

export function quovEnhanceCost(game: Game, id: string): number {
  return quovCost(game, TUN.enhanceCost[blessingOf(id)?.rar ?? 1], 'enhance')
}

/** Pays for the second level of a blessing. */
export function quovEnhance(game: Game, id: string): boolean {
  const run = game.state.quov
  const held = run?.bless.find((bless) => bless.id === id)
  const cost = quovEnhanceCost(game, id)
  if (!run || !held || held.lvl >= 2 || run.frag < cost) return false
  run.frag -= cost
  held.lvl = 2
  return true
}

export function quovShop(game: Game): QuovShopEntry[] {
  const run = game.state.quov
  if (!run) return []
  const { final, bought = [] } = run.dom
  const allEnhanced = !run.bless.some(({ lvl }) => lvl === 1)
  const fallen = quovDowned(game).length
  const entries: QuovShopEntry[] = [
    { id: 'bless', name: 'Купить благословение 1★', cost: quovCost(game, TUN.blessCost) },
    { id: 'curio', name: 'Купить диковину', cost: quovCost(game, TUN.curioCost) },
    {
      id: 'enhance2',
      name: 'Усилить 2 случайных благословения',
      cost: quovCost(game, TUN.enhance2Cost, 'enhance'),
      off: allEnhanced,
    },
    { id: 'revive', name: 'Воскресить павших', cost: quovCost(game, TUN.reviveCost) * Math.max(1, fallen), off: !fallen },
  ]
  if (final) entries.push({ id: 'enhance', name: 'Усилить выбранное благословение', cost: 0, off: allEnhanced })
  if (final && run.bank) entries.push({ id: 'bank', name: 'Забрать вклад из Банка времени', cost: 0, gain: run.bank })
  return entries.filter(({ id }) => id === 'enhance' || !bought.includes(id))
}

/** Buys from the shop. A purchase with a choice leaves it pending, and the way back to the shop with it. */
export function quovShopBuy(game: Game, id: string): boolean {
  const run = game.state.quov
  const entry = quovShop(game).find((row) => row.id === id)
  if (!run || !entry || entry.off || entry.cost > run.frag) return false
  const { pending } = game
  const back = pending?.type === 'ui' && pending.ui === 'quov_shop' ? pending : undefined
  if (entry.id === 'enhance') {
    game.pending = { type: 'ui', ui: 'quov_enhance', back }
    return true
  }
  if (entry.id === 'bless' || entry.id === 'curio') {
    const opts = entry.id === 'bless' ? quovOffer(game, { rar: 1 }) : quovCurioOffer(game)
    // Nothing is left to choose from.
    if (!opts.length) return false
    showChoice(game, { type: 'ui', ui: entry.id === 'bless' ? 'quov_bless' : 'quov_curio', opts, why: FROM_SHOP }, back)
  } else if (entry.id === 'enhance2') quovEnhanceRandom(game, 2)
  else if (entry.id === 'revive') quovReviveAll(game)
  else {
    run.frag += run.bank
    run.bank = 0
  }
  run.frag -= entry.cost
  run.dom.bought = [...(run.dom.bought ?? []), id]
  return true
}
