/*
 * Checks what a run offers and how curios change it, working straight on the state that testRun
 * gives. Offers are random, so the tests either repeat a draw many times and demand that a rule
 * holds throughout, or measure shares over a large sample. hold puts a curio with a given rule
 * into the run, and idsOf picks blessings of one Path and rarity.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { quovResolve } from './answers.ts'
import { quovAddBless, quovAddCurio, quovCurioOffer, quovCurioRun, quovOffer } from './offers.ts'
import { quovFlush } from './queue.ts'
import { BLESSINGS, blessingOf, CURIOS, TUN } from './tables.ts'
import { hold, testRun, toasts } from './test-run.ts'

const idsOf = (path: string, rar: number): string[] =>
  BLESSINGS.filter((row) => row.path === path && row.rar === rar).map(({ id }) => id)

test('cards come from open Paths, are never held and never repeat', () => {
  const { game, run } = testRun({ path: 'sasil', paths: ['sasil', 'vagren'] })
  for (let i = 0; i < 60; i++) {
    // The first card is taken each round, so the pool shrinks and may run dry before round 60.
    // From then on offers are empty and nothing more is added.
    const offer = quovOffer(game)
    expect(new Set(offer).size).toBe(offer.length)
    expect(offer.filter((id) => run.bless.some((held) => held.id === id))).toEqual([])
    expect(offer.map((id) => blessingOf(id)!.path).filter((path) => path !== 'sasil' && path !== 'vagren')).toEqual([])
    if (offer.length) quovAddBless(game, offer[0])
  }
  // All are taken: what is left to show becomes fragments.
  const { frag } = run
  // A choice without options makes quovFlush draw them itself. It finds none, pays NO_CHOICE,
  // which is 40, and leaves nothing pending.
  run.queue = [{ type: 'ui', ui: 'quov_bless', opts: [], why: '' }]
  quovFlush(game)
  expect([quovOffer(game), run.frag - frag, game.pending]).toEqual([[], 40, null])
})

test('later domains offer rarer cards, and wax calls its Path', () => {
  const { game, run } = testRun({ path: 'sasil', paths: ['sasil', 'vagren', 'shyhax', 'zebrath'] })
  const share = (is: (id: string) => boolean): number => {
    // No card is taken between the 400 draws, so each one starts from the same pool.
    const drawn = Array.from({ length: 400 }, () => quovOffer(game)[0])
    return drawn.filter(is).length / drawn.length
  }
  const common = (id: string) => blessingOf(id)!.rar === 1
  const waxed = (id: string) => blessingOf(id)!.path === 'shyhax'
  expect(share(common)).toBeCloseTo(TUN.combatRar[0], 1)
  // Without wax, whatever is left after the run's own Path is split evenly among the three other
  // open Paths. A precision of 1 accepts a gap below 0.05.
  expect(share(waxed)).toBeCloseTo((1 - TUN.pathWeight) / 3, 1)
  // isLate compares d with half the plan, rounded down, so d 3 is late in a plan of 6 or 7
  // domains.
  run.d = 3
  run.curios.push({ id: 'c_wax_shyhax', uses: null, broken: false })
  expect(share(common)).toBeCloseTo(TUN.combatRarLate[0], 1)
  // Waxed shyhax gets waxWeight outright and still keeps its third of what remains, because it is
  // also one of the other Paths.
  expect(share(waxed)).toBeCloseTo(TUN.waxWeight + (1 - TUN.pathWeight - TUN.waxWeight) / 3, 1)
})

test('a ticket waits for a common choice and makes its first card rare', () => {
  const { game, run } = testRun()
  hold(run, 'nextThree')
  Object.assign(run.curios[0], { uses: 1 })
  // A fixed rarity skips the curio, so its single use is still there for the next offer.
  quovOffer(game, { rar: 2 })
  expect(run.curios[0].broken).toBe(false)
  // The one use goes from 1 to 0, which breaks the curio and gives the single toast.
  expect([blessingOf(quovOffer(game)[0])!.rar, run.curios[0].broken]).toEqual([3, true])
  expect(toasts(game)).toHaveLength(1)
})

test('two cards may be taken while the curio lasts; one card spends nothing', () => {
  const { game, run } = testRun()
  hold(run, 'twoPicks')
  const [a, b, c, d] = idsOf('glaiqua', 1)
  const choose = (opts: string[], answer: unknown) => quovResolve(game, { type: 'ui', ui: 'quov_bless', opts }, answer)
  const uses = run.curios[0].uses!
  choose([a], [0, 0])
  choose([b, c, d], 0)
  // The answer [0, 0] names one card twice and counts as one, as does the plain 0. Two blessings
  // are gained and no use is spent.
  expect([run.curios[0].uses, run.bless.length]).toEqual([uses, 2])
  choose([c, d], [0, 1])
  expect([run.curios[0].uses, run.bless.length]).toEqual([uses - 1, 4])
  // Nothing was chosen: the first card. A place that no card has: none.
  const [e, f] = idsOf('glaiqua', 2)
  choose([e, f], undefined)
  choose([f], 7)
  expect(run.bless.at(-1)!.id).toBe(e)
})

test('curios act at once, enhance what is gained, and break for good', () => {
  const { game, run } = testRun({ paths: ['glaiqua', 'vagren'] })
  const [a, b, c, d] = idsOf('glaiqua', 1)
  hold(run, 'enhanceOne')
  // An explicit level wins over the curio: b stays at 1, while a and c, which are common and come
  // without a level, are raised to 2.
  for (const [id, lvl] of [[a], [b, 1], [c]] as const) quovAddBless(game, id, lvl)
  expect(run.bless.map(({ lvl }) => lvl)).toEqual([2, 1, 2])
  // The one toast is the resonance, opened by the third blessing of the run's own Path.
  expect(toasts(game)).toHaveLength(1)
  run.curios[0].broken = true
  quovAddBless(game, d)
  expect([quovCurioRun(game, 'enhanceOne'), run.bless[3].lvl]).toEqual([undefined, 1])
  quovAddCurio(game, CURIOS.find(({ instant }) => instant === 'enhance2')!.id)
  // Only b and d were still at level 1, so the two random enhancements must hit exactly them.
  expect(run.bless.map(({ lvl }) => lvl)).toEqual([2, 2, 2, 2])
  expect([quovAddCurio(game, 'c_wax_vagren'), quovAddCurio(game, 'c_wax_vagren')]).toEqual([true, false])
  expect(blessingOf(run.bless[4].id)!.path).toBe('vagren')
  // The draw is random, hence 50 rounds. The id is compared along with the flag so that a failure
  // names the curio.
  for (let i = 0; i < 50; i++)
    for (const id of quovCurioOffer(game)) expect([!!CURIOS.find((row) => row.id === id)!.bad, id]).toEqual([false, id])
})
