import { expect, test, vi } from 'vitest'
import '../../load.ts'
import type { CalyxDef } from '../../core/content/calyx.ts'
import { SHOPS } from '../../core/content/shops.ts'
import { TUNING } from '../../core/tuning.ts'
import { untilRead, useUi } from '../../shell/test-ui.ts'
import type { GameState } from '../../world/state.ts'
import { calyxDrops } from './calyx-drops.ts'
import { openPower } from './power.ts'

const it = useUi()
const { press, click } = it

const play = (state: Partial<GameState>): GameState => {
  it.ui.newGame()
  return Object.assign(it.ui.game!.state, state)
}

test('a shelf that sells out leaves the selection and the quantity on what is there', () => {
  SHOPS.t_shop = { name: '', items: ['medkit:10', 'coffee:10:5', 'soup:10:2'] }
  const { inv } = play({ credits: 1000 })
  inv.items = {}
  const close = vi.fn()
  it.ui.openShop('t_shop', close)
  press('ArrowUp ArrowRight ArrowRight ArrowRight Enter')
  it.ui.render()
  expect([inv.items, it.ui.top()?.sel, it.toasts().at(-1)]).toEqual([{ soup: 2 }, 1, 'Куплено: Суп с клешнёй ×2'])
  // A press that comes at once only chooses what has moved up.
  press('Enter')
  expect(inv.items).toEqual({ soup: 2 })
  press('Enter')
  expect(inv.items).toEqual({ soup: 2, coffee: 1 })
  // The same with the mouse: more of it, then a click on the chosen row.
  click(580, 368)
  click(100, 105)
  expect(inv.items.coffee).toBe(3)
  click(590, 50)
  expect([close.mock.calls.length, it.ui.screens]).toEqual([1, []])
  delete SHOPS.t_shop
})

test('the right arrow under the mouse asks for more, the left one for less', () => {
  SHOPS.t_shop = { name: '', items: ['coffee:10'] }
  const { inv } = play({ credits: 1000 })
  inv.items = {}
  it.ui.openShop('t_shop', vi.fn())
  const text = vi.spyOn(it.ui, 'text')
  it.ui.render()
  for (const arrow of '▶▶▶◀') {
    const [, x, y] = text.mock.calls.findLast(([said]) => said === arrow)!
    click(x, y)
  }
  press('Enter')
  expect(inv.items).toEqual({ coffee: 3 })
  delete SHOPS.t_shop
})

test('on long shelves the second click buys what the first one chose, and the wheel brings the rest', () => {
  const { inv } = play({ credits: 9000 })
  inv.items = {}
  it.ui.openShop('mabreska', vi.fn())
  const offers = it.ui.game!.shopList('mabreska')
  const clickLowest = (): void => click(100, 72 + 12.5 * 26)
  clickLowest()
  clickLowest()
  expect(inv.items).toEqual({ [offers[12].id]: 1 })
  it.ui.wheels.at(-1)!.fn(offers.length)
  clickLowest()
  expect(it.ui.top()!.sel).toBe(offers.length - 1)
})

test('a further copy of a cone says what has become of it', () => {
  SHOPS.t_shop = { name: '', items: ['cone:arrows:10'] }
  play({ credits: 1000 }).inv.cones = []
  it.ui.openShop('t_shop', vi.fn())
  press('Enter Enter')
  const bought = expect.stringContaining('Куплено: Конус')
  expect(it.toasts()).toEqual([bought, bought, 'Наложение: теперь S2.'])
  delete SHOPS.t_shop
})

test('a rumour is sold once', () => {
  const state = play({ credits: 700 })
  it.ui.openRumors('queblik_mabreska', vi.fn())
  press('Enter Enter ArrowDown Enter')
  expect([state.credits, it.toasts().length, it.sounds.slice(-1)]).toEqual([100, 1, ['deny']])
})

test('stamina: what the screen proposes, and what it takes', () => {
  const state = play({ power: 590, powerRes: 100, jade: 120 })
  state.inv.items = {}
  openPower(it.ui)
  press('Enter')
  expect([state.power, state.powerRes]).toEqual([600, 90])
  press('Enter Enter')
  expect([state.power, state.powerRes]).toEqual([690, 0])
  press('ArrowDown Enter')
  expect(it.toasts().at(-1)).toMatch(/^Нет Топлива Экспресса/)
  press('ArrowDown Tab Enter')
  expect([state.power, state.jade]).toEqual([690 + 2 * TUNING.powerPack, 20])
})

test('stamina: whoever taps on after a refusal pays nothing unread', () => {
  const state = play({ power: 0, powerRes: 0, jade: 500 })
  state.inv.items = {}
  const enter = (): unknown => it.ui.root.dispatchEvent(new KeyboardEvent('keydown', { code: 'Enter' }))
  it.ui.handle(() => openPower(it.ui, 30))
  enter()
  expect(state.jade).toBe(500)
  untilRead(it.ui)
  enter()
  expect(state.jade).toBeLessThan(500)
})

test('stamina: the shortfall of the caller, steps and the ceiling', () => {
  const state = play({ power: 600, powerRes: 500 })
  openPower(it.ui, 34.2)
  // One step more, twice one less, one more: 60.
  press('ArrowRight ArrowLeft ArrowLeft ArrowRight Enter')
  expect(state.powerRes).toBe(440)
  state.power = TUNING.powerTop
  press('Enter')
  expect(it.toasts().at(-1)).toBe('Больше 3 000 энергии не накопить.')
  press('Escape')
  state.power = 600
  openPower(it.ui, 34.2)
  press('Enter')
  expect(state.powerRes).toBe(405)
})

test('domains announce what they pay', () => {
  const row: CalyxDef = { id: '', name: '', cost: 0, reward: 'relic', text: '' }
  const drops = (more: Partial<CalyxDef>): string[] => calyxDrops({ ...row, ...more })
  expect(drops({ sets: ['a', 'b'], mat: 'm' })).toEqual(['m', 'relic:head', 'relic:head'])
  expect(drops({ reward: 'path', path: 'bive' })).toEqual(['bive1', 'bive2', 'bive3'])
  expect(drops({ reward: 'exp', pool: ['dazazar', 'reaver'] })).toEqual(['exp2', 'legion1', 'legion2'])
})
