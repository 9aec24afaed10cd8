/*
 * Checks the rules of the board on a test run: how copies merge, who may be moved or placed where,
 * and what a unit sells for. Units are put straight into their zones with `stand`, then the same
 * functions that serve the player are called, and the board, the inventory or the reason for a
 * refusal is compared. Slots count from 0, and a free one holds null.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { UNITS } from '../tables/units.ts'
import { stand, testRun } from '../test-run.ts'
import { yurmMove, yurmPlace, yurmSellValue } from './board.ts'
import { grow } from './growth.ts'
import { yurmGive, yurmMerge, yurmUnits } from './roster.ts'
import { yurmBuy, yurmBuyExp, yurmRefresh, yurmSell, yurmToggleLock } from './shop.ts'

/**
 * One of each other unit, so the crowd fills the bench without merging.
 */
const CROWD = Object.keys(UNITS).filter((id) => id !== 'hook')

test('a third copy is bought onto a full bench; the new star stands where the first copy stood, with its items first', () => {
  const { game, run } = testRun({}, { gold: 9, shop: ['hook', 'taiplo', null, null, null] })
  const [first, second] = [...stand(run, 'on', 'hook'), ...stand(run, 'bench', 'hook')]
  stand(run, 'bench', ...CROWD.slice(0, 9))
  const items = (...ids: string[]) => ids.map((id, uid) => ({ uid, id, sp: false }))
  first.items = items('star', 'knife')
  second.items = items('drill', 'cell')
  expect(yurmBuy(game, 0)).toMatchObject({ merged: [{ id: 'hook', star: 2 }] })
  // Four items meet on one unit: three stay, those of the first copy ahead, and the fourth goes to
  // the inventory.
  expect(run.board.on[0]).toMatchObject({ uid: first.uid, star: 2, items: [{ id: 'star' }, { id: 'knife' }, { id: 'drill' }] })
  expect(run.inv.map(({ id }) => id)).toEqual(['cell'])
  expect([run.board.bench[0], run.pool.hook]).toEqual([null, 27])
})

test('nine copies make a three-star unit; who has the last star merges no more', () => {
  const { game, run } = testRun()
  const merges = Array.from({ length: 9 }, () => yurmGive(game, run, 'ratio').merged.map(({ star }) => star))
  // Every third copy makes a two-star unit; the ninth makes the third of those, and they become a
  // three-star in the same call.
  expect(merges).toEqual([[], [], [2], [], [], [2], [], [], [2, 3]])
  stand(run, 'bench', ['ratio', 3], ['ratio', 3])
  expect(yurmMerge(run)).toEqual([])
  expect(yurmUnits(run).map(({ u }) => u.star)).toEqual([3, 3, 3])
})

test('whatever lets a unit grow has a limit of its own, and the best of each stays when three become one', () => {
  const { run } = testRun()
  const [kept, second, third] = stand(run, 'on', 'kaiskyn', 'kaiskyn', 'kaiskyn')
  // Three times 0.05 is 0.15, below the limit of 0.5. The second unit's nine steps would come to
  // 0.45 and 0.36, but stop at 0.1 and 0.12.
  for (let n = 0; n < 3; n++) grow(kept, 'gym', { pow: 0.05 }, 0.5)
  for (let n = 0; n < 9; n++) {
    grow(second, 'gym', { pow: 0.05 }, 0.1)
    grow(second, 'nameplate', { pow: 0.04 }, 0.12)
  }
  Object.assign(second, { hammer: 7, evo: 1 })
  Object.assign(third, { hammer: 2, evo: 3 })
  yurmMerge(run)
  expect(kept).toMatchObject({ star: 2, hammer: 7, evo: 3 })
  // For each source the higher sum stays, not the total: gym 15 over 10. Rounding to whole
  // percents hides the remainders of adding fractions.
  const grown = Object.entries(kept.grow!).map(([by, { pow }]) => [by, Math.round(100 * pow)])
  expect(Object.fromEntries(grown)).toEqual({ gym: 15, nameplate: 12 })
})

test('a full team can be changed, not enlarged; a gem makes room', () => {
  const { game, run } = testRun({}, { lvl: 3 })
  const [out] = stand(run, 'on', 'hook', 'taiplo')
  stand(run, 'off', 'fogor')
  const [next] = stand(run, 'bench', 'plagyl')
  // Level 3 has room for three, and three are out. An empty slot would need a fourth; an occupied
  // one is a swap, which leaves the number as it was.
  expect([yurmMove(game, 'bench', 0, 'off', 1), yurmMove(game, 'bench', 0, 'on', 0)]).toEqual(['team', undefined])
  expect([run.board.on[0], run.board.bench[0]]).toEqual([next, out])
  run.inv = [{ uid: 1, id: 'gem', sp: false }]
  // The gem raises the limit to four. The second call finds the slot already vacated.
  expect([yurmPlace(game, 'bench', 0), yurmPlace(game, 'bench', 0)]).toEqual([undefined, 'empty'])
  expect(run.board.on[2]).toBe(out)
})

test.each([
  ['bench', 'fogor', 'off', 'on'],
  ['bench', 'hook', 'on', 'off'],
  ['on', 'hook', 'off', null],
  ['off', 'fogor', 'on', null],
] as const)('from the %s %s is placed where it is of use', (from, id, first, second) => {
  const { game, run } = testRun({}, { lvl: 10 })
  const [u] = stand(run, from, id)
  yurmPlace(game, from, 0)
  expect(run.board[first]).toContain(u)
  yurmMove(game, first, 0, from, 0)
  // With no free slot in the favoured row, the unit has to take the other one. Coming from the
  // field or from beside it, there is no other, since its own row doesn't count.
  run.board[first] = run.board[first].map((_, uid) => ({ uid: 100 + uid, id: 'taiplo', star: 2 }))
  // Level and gems raise the team's limit, so that a refusal comes from the full row.
  run.lvl = 30
  run.inv = Array.from({ length: 9 }, (_, uid) => ({ uid, id: 'gem', sp: false }))
  expect(yurmPlace(game, from, 0)).toBe(second ? undefined : 'full')
  if (second) expect(run.board[second]).toContain(u)
})

test('before a repeated fight units only move', () => {
  const { game, run } = testRun({}, { phase: 'replay', gold: 50 })
  stand(run, 'on', 'hook')
  const refused = [yurmSell(game, 'on', 0), yurmBuy(game, 0), yurmBuyExp(game), yurmRefresh(game), yurmToggleLock(game)]
  // Each refusal has its own form: 0 coins for a sale, null for a purchase, false for a switch.
  expect(refused).toEqual([0, null, null, false, false])
  expect(yurmMove(game, 'on', 0, 'on', 3)).toBeUndefined()
  expect(run.gold).toBe(50)
})

// Each star triples the worth, and from the second star on a unit that costs more than 1 loses one
// coin: at a price of 2, that is 2, 6 - 1, 18 - 1 and 54 - 1.
test.each([
  ['fogor', [1, 3, 9, 27]],
  ['hook', [1, 3, 9, 27]],
  ['baifam', [2, 5, 17, 53]],
  ['ratio', [3, 8, 26]],
  ['zibek', [4, 11, 35]],
  ['zyzeth', [5, 14, 44]],
])('%s sells for %o', (id, prices) => {
  expect(prices.map((_, at) => yurmSellValue({ uid: 1, id, star: at + 1 }))).toEqual(prices)
})
