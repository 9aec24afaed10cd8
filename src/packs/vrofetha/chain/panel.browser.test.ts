import { expect, test } from 'vitest'
import '../../../load.ts'
import { openQuestion } from '../../../battle/screen/on-screen.ts'
import { fight } from '../../../battle/screen/test-scenes.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { chainReady } from './rules.ts'

const page = useUi()

function wait(seconds: number): void {
  for (let i = 0; i < 10 * seconds; i++) page.ui.frame(page.ui.last + 100)
}

/** Gamagyn breaks a foe, and the panel opens once that has been shown. Tells who strikes then, or that nobody does. */
function openChoice() {
  const { ui } = page
  fight(['gamagyn', 'tiboth', 'blainupan', 'dashas'], { enemies: ['trampler'], foeHp: 9 }, 30, () => {
    const { allies, enemies } = ui.game!.battle!
    allies[0].base.spd = 300
    Object.assign(enemies[0], { tough: 1, weak: ['quant'] })
  })(ui)
  const battle = ui.game!.battle!
  wait(5)
  page.press('Enter')
  expect([chainReady(battle), !!openQuestion(ui)]).toEqual([true, false])
  wait(8)
  expect(!!openQuestion(ui)).toBe(true)
  ui.bt!.chainSel = 0
  return () =>
    ui.bt!.queue.flatMap((e) => {
      if (e.t === 'act' && e.kind === 'chain') return e.u.charId
      return e.t === 'chainSkip' ? [undefined] : []
    })
}

test.each([
  ['Enter', ['tiboth']],
  ['ArrowLeft Enter', ['dashas']],
  ['Digit3', []],
  ['Digit3 Digit3', ['blainupan']],
  ['Digit1 Digit1', []],
  ['Escape', [undefined]],
])('the keys %s pick %j', (keys, picked) => {
  const picks = openChoice()
  page.press(keys)
  expect(picks()).toEqual(picked)
})

test('a click selects a card and a second one picks it', () => {
  const picks = openChoice()
  page.click(320, 300)
  expect(picks()).toEqual([])
  page.click(320, 300)
  expect(picks()).toEqual(['blainupan'])
})

test('a click in the lower right corner declines', () => {
  const picks = openChoice()
  page.click(470, 352)
  expect(picks()).toEqual([undefined])
})

test('auto-battle takes over an open choice', () => {
  const picks = openChoice()
  page.press('KeyV')
  for (let i = 0; i < 10 && !picks().length; i++) wait(0.1)
  expect(picks()).toEqual([expect.any(String)])
})
