/*
 * Drives the supply hub through key presses and clicks and checks the open screen, the messages
 * and the game's state. Each test starts on the field with a rich save, the intro already seen,
 * and a clock that moves only when the test changes `now`. The last tests compare rendered
 * pictures, to prove that a kept picture is painted again when time alone changes it.
 */
import { beforeEach, expect, test } from 'vitest'
import '../../../load.ts'
import { nextShare } from '../../../art/first-sight.ts'
import { slotText } from '../../../shell/saves/slot-records.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { Game } from '../../../world/game.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { openSupply } from './hub.ts'

const page = useUi()
let game: Game
let now: number
const top = () => page.ui.top()?.name

beforeEach(() => {
  // Half a minute before a full hour, so that a test can cross the hour by adding 30 seconds.
  now = Date.UTC(2026, 0, 10, 10, 59, 30)
  game = page.ui.game = richGame()
  // The function reads the variable at each call, so assigning to `now` moves the game's clock.
  game.now = () => now
  game.state.shop.intro = true
  page.ui.enterField()
})

test('the intro comes once; sections keep their selection, and back closes the hub', () => {
  game.state.shop.intro = false
  openSupply(page.ui)
  expect(top()).toBe('supply-intro')
  page.press('Enter Escape')
  const hub = openSupply(page.ui)
  // The Downs on the contracts lead from 0 to 4 and then to 6, the last card. The five Tabs wrap
  // round to section 1, and each selection outlives the switching.
  page.press('KeyE ArrowRight ArrowDown ArrowDown Tab Tab ArrowDown ArrowDown Tab Tab Tab')
  expect([hub.sec, hub.tab, hub.sel, hub.csel]).toEqual([1, 1, 6, 6])
  page.press('Escape')
  // An unknown section name falls back to the first section.
  expect([top(), openSupply(page.ui, 'nowhere').sec]).toEqual([undefined, 0])
})

test('the shop sells as many as can be had, and refuses in words', () => {
  game.state.embers = 400
  const passes = game.state.inv.items.spass
  openSupply(page.ui)
  page.press('KeyE Enter ArrowUp Enter Enter ArrowRight Enter')
  // Five passes cost 375 of the 400 embers, 75 each, and use up the limit, so the next Enter on
  // them is refused.
  expect([game.state.embers, game.state.inv.items.spass - passes]).toEqual([25, 5])
  expect(page.toasts()).toEqual([
    'Получено: Особый звёздный пропуск ×5.',
    'Лимит исчерпан. Обновление через 1 мин.',
    'Не хватает неугасаемого пепла.',
  ])
})

test('a hero whose hour ends in the dialog is refused, and nobody is sold instead', () => {
  for (const entry of Object.values(game.state.roster)) entry.eid = 1
  const { starlight } = game.state
  openSupply(page.ui)
  page.press('Enter')
  // This lands exactly on 11:00:00 with the dialog still open.
  now += 30_000
  page.click(250, 266)
  expect([top(), page.toasts(), game.state.starlight]).toEqual(['supply-buy', ['Покупка не прошла.'], starlight])
})

test('the pass is saved when taken, and pays the next day on the idle field', () => {
  const { jade } = game.state
  openSupply(page.ui, 'pass')
  page.click(500, 330)
  expect([top(), slotText('auto')]).toEqual(['pass-got', expect.stringContaining('"got":390')])
  now += 86_400_000
  page.ui.update(1)
  // A day later only the 390 of the purchase is there, because the hub and its dialog are still
  // open. Once both are closed, the next update adds 90, which makes 480.
  expect(game.state.jade - jade).toBe(390)
  page.press('Enter Escape')
  page.ui.update(1)
  expect([top(), game.state.jade - jade]).toEqual(['pass-daily', 480])
})

test('a grand contract is bought only with its options chosen', () => {
  const { resin, exp3 } = game.state.inv.items
  game.state.jade = 1000
  openSupply(page.ui, 'contracts')
  page.press('ArrowRight Enter Enter ArrowDown Enter ArrowUp ArrowLeft Enter ArrowUp ArrowRight Enter ArrowDown Enter Enter')
  expect(page.toasts()).toEqual([
    'Выберите ещё 1.',
    'Можно выбрать только 2. Снимите один из выбранных наборов.',
    'Получено: Вельдрисная смола, Путеводитель ×100.',
    'Не хватает звёздного нефрита: нужно 720.',
  ])
  // 1000 − 720 leaves 280, too little for a second purchase, hence the last refusal.
  expect([game.state.jade, game.state.inv.items]).toMatchObject([280, { resin: resin + 1, exp3: exp3 + 100 }])
})

test.each([
  ['shop', () => (now += 1000)],
  ['contracts', () => (now += 60_000)],
  ['pets', () => (page.ui.t += 1)],
])('the kept picture of the %s follows what changes without a key (%#)', (section, change) => {
  const { ui } = page
  const picture = (): string => {
    // Rendering repeats until `nextShare` has nothing more to do; otherwise a picture could differ
    // merely because it was unfinished.
    do ui.render()
    while (nextShare())
    return ui.ctx.canvas.toDataURL()
  }
  openSupply(ui, section)
  const before = picture()
  // Two pictures without a change must be equal, or the difference below would prove nothing.
  // Comparing to a boolean keeps long data URLs out of a failure's output.
  expect(picture() === before).toBe(true)
  change()
  expect(picture() === before).toBe(false)
})
