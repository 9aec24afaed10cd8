import { expect, test } from 'vitest'
import '../../rules.ts'
import { quovPaths } from './run.ts'
import { quovCond, quovOp } from './steps.ts'
import { BLESSINGS, blessingOf } from './tables.ts'
import { testRun, toasts } from './test-run.ts'

const byRarity = (rar: number): string => BLESSINGS.find((row) => row.rar === rar)!.id

test('fragments are told as they were taken, and never run into debt', () => {
  const { game, run } = testRun()
  run.frag = 20
  for (const n of [-30, -30, 2, 3]) quovOp(game, { quov: 'frag', n })
  const told = ['-20 космических фрагментов', '+2 космических фрагмента', '+3 космических фрагмента']
  expect([toasts(game), run.frag]).toEqual([told, 5])
  expect(['frag<5', 'frag<=5', 'frag>=5', 'frag>5', 'hp<5', 'frag', 'anything'].map((cond) => quovCond(game, cond))).toEqual([
    ...[false, true, true, false],
    ...[false, false, false],
  ])
  quovOp(game, { quov: 'pay', n: 6 })
  expect([quovCond(game, 'last=poor'), run.frag]).toEqual([true, 5])
  quovOp(game, { quov: 'bank', n: 5 })
  expect([run.frag, run.bank]).toEqual([0, 10])
})

test('a swap gives the least blessing for a better one, the earliest among equals, or nothing for nothing', () => {
  const { game, run } = testRun()
  const [first, second] = BLESSINGS.filter(({ rar }) => rar === 1)
  run.bless = [byRarity(3), first.id, second.id, byRarity(2)].map((id) => ({ id, lvl: id === first.id ? 2 : 1 }))
  quovOp(game, { quov: 'swap' })
  const kept = run.bless.map(({ id }) => blessingOf(id)!.rar)
  expect([game.quovLast, kept, run.bless[1]]).toEqual(['ok', [3, 1, 2, 2], { id: second.id, lvl: 1 }])
  run.bless = BLESSINGS.map(({ id }) => ({ id, lvl: 1 }))
  quovOp(game, { quov: 'swap' })
  expect([game.quovLast, run.bless.length]).toEqual(['none', BLESSINGS.length])
})

test('the lottery pays about as often as it says', () => {
  const { game, run } = testRun()
  const won: Record<string, number> = {}
  for (let i = 0; i < 400; i++) {
    run.frag = 50
    run.curios = []
    quovOp(game, { quov: 'lottery', cost: 50 })
    won[game.quovLast] = (won[game.quovLast] ?? 0) + 1
    if (game.quovLast !== 'curio') expect(run.frag).toBe(game.quovLast === 'frag' ? 150 : 0)
  }
  expect([won.curio / 400, won.frag / 400].map((share) => Math.round(10 * share) / 10)).toEqual([0.5, 0.3])
  expect([quovCond(game, 'lotto>=400'), quovCond(game, 'lotto>=401')]).toEqual([true, false])
})

test('a Path opens once; rewards wait for the end of the scene', () => {
  const { game, run } = testRun()
  for (let i = 0; i < 2; i++) quovOp(game, { quov: 'unlock', path: 'sasil' })
  expect([quovPaths(game), toasts(game)]).toEqual([['glaiqua', 'sasil'], ['Открыт Путь «Сасил» в Зебрер']])
  expect(quovOp(game, { quov: 'reward', rar: 2, curio: true })).toBe(false)
  expect([game.pending, run.queue?.length]).toEqual([null, 2])
  expect(quovOp(game, { quov: 'bless', rar: 3, path: 'own' })).toBe(true)
  game.resume()
  expect(game.pending).toMatchObject({ ui: 'quov_bless', why: 'Награда' })
})
