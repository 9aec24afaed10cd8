/*
 * Checks the cone page and the choice of a wearer through keys, clicks and the texts drawn. All
 * tests share one UI, and those that need a game put it there before opening a screen.
 */
import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { giveCone, PLAIN, playerWith } from '../../../world/growth/test-growth.ts'
import { openConeView } from './view.ts'
import { openConeTarget } from './wearer.ts'

const it = useUi()
const { press, click } = it

function shownTexts(): string[] {
  // Spying again on a method returns the same spy, so the calls of earlier renders must be
  // cleared.
  const text = vi.spyOn(it.ui, 'text').mockClear()
  it.ui.render()
  return text.mock.calls.map(([line]) => line)
}

test('the page tells of the open copy, else of the best one, and changes only an open one', () => {
  const game = playerWith()
  it.ui.game = game
  const [copy, best] = [giveCone(game, PLAIN, { sup: 2 }), giveCone(game, PLAIN, { sup: 4 })]
  openConeView(it.ui, PLAIN)
  press('KeyL')
  expect(shownTexts()).toContain('в наличии S4')
  openConeView(it.ui, PLAIN, copy.uid, { debug: true })
  press('KeyL')
  expect([copy.lock, best.lock]).toEqual([false, false])
  openConeView(it.ui, PLAIN, copy.uid)
  press('KeyL Tab KeyL Escape')
  // KeyL works once: on the art it does nothing, or the lock would be off again. Escape there only
  // goes back to the page, so all three pages stay open.
  expect([copy.lock, it.ui.screens.length]).toEqual([true, 3])
  expect(shownTexts()).toContain('у вас S2')
})

test('a page opened on the art closes at once, and needs no game', () => {
  openConeView(it.ui, PLAIN, null, { art: true })
  press('Tab')
  expect(shownTexts()).toContain('нет в наличии')
  press('Tab Escape')
  expect(it.ui.screens).toEqual([])
})

test('a second click on a hero takes the cone from its wearer', () => {
  const game = playerWith()
  it.ui.game = game
  const { uid } = giveCone(game, PLAIN)
  const [first, second] = it.ui.rosterKeys().map((key) => game.state.roster[key])
  first.cone = uid
  openConeTarget(it.ui, uid)
  click(300, 120)
  expect(first.cone).toBe(uid)
  click(300, 120)
  expect([first.cone, second.cone, it.ui.screens]).toEqual([null, uid, []])
})
