import { expect, test } from 'vitest'
import '../../../rules.ts'
import { UNITS } from '../tables/units.ts'
import { stand, testRun } from '../test-run.ts'
import type { YurmRun } from '../types.ts'
import {
  yurmBuy,
  yurmBuyExp,
  yurmCanBuy,
  yurmCostRoll,
  yurmDraw,
  yurmInterest,
  yurmRefresh,
  yurmRollShop,
  yurmSell,
} from './shop.ts'

const ofCost = (cost: number): string[] => Object.keys(UNITS).filter((id) => UNITS[id].cost === cost)
const sellOut = (run: YurmRun, cost: number): void => {
  for (const id of ofCost(cost)) run.pool[id] = 0
}

test('a cost that is sold out leaves its odds to the next one below, and nothing is drawn from an empty pool', () => {
  const { game, run } = testRun({}, { lvl: 10 })
  const rolled = (): string => {
    const counts = [0, 0, 0, 0, 0, 0]
    for (let i = 0; i < 4000; i++) counts[yurmCostRoll(game, run, 10)]++
    return counts.map((count) => Math.round(count / 200) * 5).join(' ')
  }
  expect(rolled()).toBe('0 5 10 20 40 25')
  for (const cost of [5, 4]) sellOut(run, cost)
  expect(rolled()).toBe('0 5 10 85 0 0')
  for (const cost of [1, 2, 3]) sellOut(run, cost)
  const { rng } = run
  yurmRollShop(game, run)
  expect([run.shop, run.rng]).toEqual([[null, null, null, null, null], rng])
})

test('a unit is the likelier the more copies are left, and never drawn without any', () => {
  const { run } = testRun()
  const [many, few, ...none] = ofCost(1)
  for (const id of none) run.pool[id] = id === none[0] ? -1 : 0
  Object.assign(run.pool, { [many]: 30, [few]: 10 })
  const drawn = Array.from({ length: 2000 }, () => yurmDraw(run, 1))
  const share = drawn.filter((id) => id === many).length / drawn.length
  expect(share).toBeCloseTo(0.75, 1)
  expect(new Set(drawn)).toEqual(new Set([many, few]))
})

test.each([
  ['empty', { shop: [null, null, null, null, null] }],
  ['replay', { phase: 'lost' }],
  ['gold', { gold: 3 }],
  ['bench', { gold: 4 }],
] as const)('a purchase is refused with "%s" and costs nothing', (key, more) => {
  const { game, run } = testRun({}, { shop: ['zibek', null, null, null, null], ...(structuredClone(more) as Partial<YurmRun>) })
  stand(run, 'bench', ...ofCost(1).slice(0, 10))
  const before = structuredClone(run)
  expect([yurmCanBuy(game, 0), yurmBuy(game, 0)]).toEqual([key, null])
  expect(run).toEqual(before)
})

test('a free refresh comes first and opens the lock', () => {
  const { game, run } = testRun({}, { gold: 2, free: 1, lock: true })
  const left = () => [yurmRefresh(game), run.free, run.gold, run.spent, run.lock]
  expect([left(), left(), left()]).toEqual([
    [true, 0, 2, 0, false],
    [true, 0, 0, 2, false],
    [false, 0, 0, 2, false],
  ])
})

test('a sale gives back the copies, the coins and the items', () => {
  const { game, run } = testRun({}, { gold: 0 })
  const [u] = stand(run, 'off', ['fogor', 3])
  u.items = [{ uid: 1, id: 'star', sp: false }]
  expect([yurmSell(game, 'off', 0), run.gold, run.earned, run.pool.fogor, run.board.off[0]]).toEqual([9, 9, 0, 30, null])
  expect(run.inv).toEqual([{ uid: 1, id: 'star', sp: false }])
})

test.each([
  ['one level', { lvl: 9, exp: 70 }, 0, { lvl: 10, exp: 0 }],
  ['none from the fifth rank on', { lvl: 9, exp: 70 }, 5, { lvl: 9, exp: 74 }],
  ['several', { lvl: 1, exp: 1 }, 0, { lvl: 3, exp: 1 }],
  ['no more than the cap', { lvl: 4, exp: 7, lvlCap: 5 }, 0, { lvl: 5, exp: 0 }],
])('bought experience brings %s', (_, from, tier, to) => {
  const { game, run } = testRun({ tier }, { ...from, gold: 4 })
  expect(yurmBuyExp(game)).toEqual({ ups: to.lvl - from.lvl })
  expect(run).toMatchObject({ ...to, gold: 0, spent: 4 })
})

test('coins earn one for every ten, up to five, and nothing in a quick game', () => {
  const { game, run } = testRun()
  const quick = { ...run, mode: 'quick' as const }
  const earned = [
    [49, run],
    [500, run],
    [500, { ...run, interestCap: 7 }],
    [500, quick],
  ] as const
  expect(earned.map(([gold, of]) => yurmInterest(game, gold, of))).toEqual([4, 5, 7, 0])
})
