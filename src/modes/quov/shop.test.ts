import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../rules.ts'
import type { PendingOf } from '../../world/script.ts'
import { quovCost, quovEnhance, quovEnhanceCost, quovShop, quovShopBuy } from './shop.ts'
import { BLESSINGS, CURIOS } from './tables.ts'
import { testRun } from './test-run.ts'
import type { CurioDef } from './types.ts'

const curios: CurioDef[] = [
  { id: 'c_t_cut', name: 'Скидка', text: '', run: { discount: 0.2 } },
  { id: 'c_t_tax', name: 'Налог', text: '', run: { tax: 0.5 } },
  { id: 'c_t_trade', name: 'Торг', text: '', run: { tradeOff: 0.25 } },
]
beforeAll(() => void CURIOS.push(...curios))
afterAll(() => void CURIOS.splice(-curios.length))

const SHOP: PendingOf<'ui'> = { type: 'ui', ui: 'quov_shop' }

test('prices know discounts, taxes and trades', () => {
  const { game, run } = testRun()
  const rare = BLESSINGS.find(({ rar }) => rar === 3)!.id
  expect([quovEnhanceCost(game, rare), quovCost(game, 100, 'trade')]).toEqual([160, 100])
  run.curios = curios.map(({ id }) => ({ id, uses: null, broken: false }))
  expect([quovEnhanceCost(game, rare), quovCost(game, 100, 'trade'), quovCost(game, 80)]).toEqual([192, 75, 64])
})

test('each thing sells once in a domain, and the shop stays open behind a choice', () => {
  const { game, run } = testRun()
  run.frag = 1000
  run.bank = 70
  const shop = () => quovShop(game).map(({ id, off }) => (off ? `(${id})` : id))
  expect(shop()).toEqual(['bless', 'curio', '(enhance2)', '(revive)'])
  game.pending = SHOP
  expect(quovShopBuy(game, 'bless')).toBe(true)
  expect([game.pending, run.frag]).toMatchObject([{ ui: 'quov_bless', back: SHOP }, 920])
  game.resume(0)
  expect([game.pending, run.bless.length, shop()]).toEqual([SHOP, 1, ['curio', 'enhance2', '(revive)']])

  run.hp = { ...run.hp, dashas: 0, veklaith: 0 }
  expect(quovShop(game).at(-1)).toMatchObject({ id: 'revive', cost: 160 })
  run.dom.final = true
  expect(shop()).toEqual(['curio', 'enhance2', 'revive', 'enhance', 'bank'])
  const bought = ['bank', 'bank', 'enhance2', 'enhance', 'bless'].map((id) => quovShopBuy(game, id))
  expect([bought, run.frag, run.bank, run.bless[0].lvl]).toEqual([[true, false, true, false, false], 810, 0, 2])
})

test('nothing is paid for a choice without cards, nor with too few fragments', () => {
  const { game, run } = testRun()
  expect(quovShopBuy(game, 'curio')).toBe(false)
  run.frag = 500
  run.curios = CURIOS.map(({ id }) => ({ id, uses: null, broken: true }))
  run.bless = BLESSINGS.map(({ id }) => ({ id, lvl: 1 }))
  expect([quovShopBuy(game, 'curio'), quovShopBuy(game, 'bless'), run.frag, run.dom.bought]).toEqual([
    false,
    false,
    500,
    undefined,
  ])
  expect([quovEnhance(game, BLESSINGS[0].id), quovEnhance(game, BLESSINGS[0].id), run.frag]).toEqual([true, false, 400])
})
