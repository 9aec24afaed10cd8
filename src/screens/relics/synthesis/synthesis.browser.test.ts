/*
 * Drives the synthesis bench by keys and clicks, then compares the bag, the bench's focus, the
 * toasts and the screen stack with what should be left. `open` puts a new game into the shared UI
 * before it opens the bench, so the stock a test lists is where its sums start. The tests that
 * craft relics set `vusk_met` themselves, because the relic tab stays locked without it.
 */
import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { openUi } from '../../../shell/dialogue/answers.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { playerWith } from '../../../world/growth/test-growth.ts'
import { openSynth } from './screen.ts'

const it = useUi()

function open(tab: number | string | undefined, items: Record<string, number>, close?: () => void) {
  it.ui.game = playerWith(items)
  return openSynth(it.ui, close, tab)!
}

test('the tabs are a ring, a locked one takes no key, and the way out answers the caller', () => {
  const close = vi.fn()
  const bench = open(-1, { remains: 900 }, close)
  it.press('KeyE KeyQ KeyQ KeyQ KeyR Enter')
  // The flag is not set here, so Enter on the relic tab neither moves the focus off the grid nor
  // spends any remains.
  expect([bench.tabId, bench.rfocus, bench.game.state.inv.items]).toEqual(['relic', 'grid', { remains: 900 }])
  it.press('Escape')
  expect([it.ui.screens, close.mock.calls.length]).toEqual([[], 1])
})

test('a synthesis makes the amount that it announces', () => {
  const bench = open(undefined, { core1: 11 })
  it.press('KeyF End KeyA Enter')
  // One core2 takes 3 core1. Of 11, End offers 3 makes and KeyA lowers that to 2, so 6 are spent
  // and 5 stay; the amount then falls back to 1.
  expect([bench.game.state.inv.items, bench.qty]).toEqual([{ core1: 5, core2: 2 }, 1])
  expect(it.toasts()).toEqual([`Получено: ${ITEMS.core2.name} ×2.`])
})

test('what moves up when the filter drops a material is chosen first', () => {
  const bench = open(undefined, { legion1: 3, core1: 6 })
  it.press('KeyF Enter')
  // A copy, so that the later comparison still holds if the bag is changed in place.
  const made = { ...bench.game.state.inv.items }
  it.press('Enter')
  // Two kinds remain because all 3 legion1 went into one product. The second Enter only chooses
  // the row that moved up, so nothing is spent.
  expect([Object.keys(made).length, bench.game.state.inv.items]).toEqual([2, made])
  it.press('Enter')
  expect(Object.keys(bench.game.state.inv.items)).toHaveLength(3)
})

test.each(['scion1', 'artifex1'])('%s is had by exchange', (id) => {
  const bench = open('swap', { core1: 5, legion1: 9, core2: 50 })
  bench.pick(bench.rows().findIndex(({ to }) => to === id))
  it.press('Enter ArrowDown Enter End')
  it.click(530, 378)
  // A piece costs 2 core1, so 5 pay for two and leave 1. The other two stocks must stay untouched.
  expect(bench.game.state.inv.items).toEqual({ core1: 1, legion1: 9, core2: 50, [id]: 2 })
})

test('a dish is cooked only by a known recipe', () => {
  const stock = { rice: 2, basic: 2, seed: 2, water: 2 }
  const bench = open('food', stock)
  it.press('ArrowRight ArrowRight Enter')
  expect([bench.game.state.inv.items, it.sounds.at(-1)]).toEqual([stock, 'deny'])
  it.press('ArrowLeft Enter')
  // Both waters are used up, and their key leaves the bag instead of staying at 0.
  expect(bench.game.state.inv.items).toEqual({ rice: 1, basic: 2, seed: 1, soup: 1 })
})

test('a relic is crafted with a chosen stat once resin is made', () => {
  const bench = open('relic', { remains: 950 })
  const { state } = bench.game
  state.flags.vusk_met = true
  it.press('Enter ArrowLeft Enter ArrowUp Enter')
  expect([state.inv.items, it.toasts()]).toEqual([{ remains: 950 }, ['Нужна Вельдрисная смола.']])
  it.press('Escape KeyR Enter ArrowUp Enter Enter')
  // The resin takes 800 remains and the relic 100: 950 - 900 = 50. The resin itself is spent too.
  expect([state.inv.items, it.ui.top(), bench.rfocus]).toEqual([{ remains: 50 }, bench, 'slot'])
  expect(state.inv.relics.at(-1)).toMatchObject({ slot: 'feet', main: 'spd' })
})

test('a piece with one main stat is left to chance, also for whoever came with resin, or takes it like any other', () => {
  it.ui.game = playerWith({ remains: 200, resin: 1 })
  it.ui.game.state.flags.vusk_met = true
  const bench = openSynth(it.ui, undefined, 'relic', { resin: true })!
  it.press('Enter Enter Enter Enter')
  expect(bench.game.state.inv.items).toEqual({ remains: 100, resin: 1 })
  it.press('Enter ArrowDown Enter')
  // The second piece is made with a chosen stat, so it takes the resin as well as the last 100
  // remains.
  expect([bench.game.state.inv.items, bench.game.state.inv.relics.length]).toEqual([{}, 2])
})

test("a scene's step opens the bench and goes on when it is closed", () => {
  it.ui.game = playerWith()
  const resume = vi.spyOn(it.ui.game, 'resume')
  openUi(it.ui, { type: 'ui', ui: 'synth' })
  expect([it.ui.top()?.name, resume.mock.calls.length]).toEqual(['synthesis', 0])
  it.press('Escape')
  expect(resume).toHaveBeenCalledOnce()
})
