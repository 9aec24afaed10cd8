/*
 * Turns the wheel over two list screens and compares the drawn texts and the selection before and
 * after. The texts must change while the selection stays. Both screens run on one shared page,
 * with a rich save entered first.
 */
import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { useUi } from '../../shell/test-ui.ts'
import type { UI } from '../../shell/ui.ts'
import { richGame } from '../../world/test-rich-save.ts'
import { openChats } from './messenger/screen/screen.ts'
import { openMission } from './missions/log.ts'

const page = useUi()

test.each<[string, (ui: UI) => void, string, number, number]>([
  ['messages', (ui) => void openChats(ui), 'who', 100, 200],
  ['missions', (ui) => void openMission(ui), 'selId', 120, 200],
])('a swipe over the %s scrolls them and selects nothing', (_, open, selected, x, y) => {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  open(ui)
  const chosen = (): unknown => (ui.top() as object as Record<string, unknown>)[selected]
  // Draws once and joins all texts passed to ui.text; the spy is removed afterwards so that the
  // next call starts afresh.
  const shown = (): string => {
    const text = vi.spyOn(ui, 'text')
    ui.handle(() => {})
    ui.render()
    const texts = text.mock.calls.map(([line]) => line)
    text.mockRestore()
    return texts.join()
  }
  const [before, first] = [shown(), chosen()]
  for (let i = 0; i < 3; i++) {
    // The last matching zone is taken, as later ones lie on top.
    ui.handle(() => ui.wheels.findLast((zone) => zone.x <= x && x < zone.x + zone.w && zone.y <= y && y < zone.y + zone.h)!.fn(1))
  }
  expect(shown()).not.toBe(before)
  // The first value must be truthy, or two missing selections would count as equal.
  expect([Boolean(first), chosen()]).toEqual([true, first])
})
