import { expect, test } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { UI } from '../../../shell/ui.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { yurmGoals } from '../goals/goals.ts'
import { yurmClaimable } from '../meta/claims.ts'
import { yurm } from '../run/record.ts'
import { openYurmGuide } from './goals/guide.ts'
import { openYurmHistory } from './meta/history.ts'
import { veteran } from './test-record.ts'

const page = useUi()
const last = () => [page.toasts().length, page.sounds.at(-1)]

/** The terminal of a player with a past; everything on it is opened from there. */
function atTerminal(): UI {
  const { ui } = page
  ui.screens = []
  ui.game = richGame()
  ui.enterField()
  veteran(ui)
  ui.openYurmHub()
  ui.toasts = []
  return ui
}

type Claims = ReturnType<typeof yurmClaimable>

test.each<[kind: keyof Claims, tile: readonly [number, number], keys: string, button: readonly [number, number]]>([
  ['asc', [400, 152], 'ArrowLeft', [320, 371]],
  ['week', [540, 152], 'ArrowRight ArrowRight ArrowRight', [320, 323]],
  ['rank', [400, 188], 'ArrowDown ArrowDown ArrowDown', [540, 253]],
  ['links', [540, 188], 'ArrowRight', [380, 193]],
  ['bank', [400, 224], 'ArrowRight ArrowRight', [260, 416]],
  ['profit', [540, 224], 'ArrowDown', [580, 107]],
  ['guide', [60, 94], 'KeyE ArrowDown ArrowDown', [534, 201]],
])('what waits in %s is given once, by key and by click', (kind, tile, keys, button) => {
  for (const byMouse of [false, true]) {
    const ui = atTerminal()
    const waiting = (): number => yurmClaimable(ui.game!)[kind]
    page.click(...tile)
    expect(ui.screens).toHaveLength(2)
    page.press(keys)
    const claim = (): void => (byMouse ? page.click(...button) : page.press('Enter'))
    const before = waiting()
    claim()
    expect([waiting(), ...last()]).toEqual([before - 1, 1, 'chest'])
    claim()
    expect([waiting(), ...last()]).toEqual([before - 1, 1, 'deny'])
    page.press('Escape')
    expect(ui.screens).toHaveLength(1)
  }
})

test('a chapter pays once all of its tasks are claimed', () => {
  const ui = atTerminal()
  openYurmGuide(ui)
  const goals = yurmGoals(ui.game!)
  // Up from the first task goes round to the chapter.
  page.press('KeyE ArrowUp Enter')
  expect([goals.chap, ...last()]).toEqual([[], 0, 'deny'])
  page.press('KeyQ ArrowUp Enter')
  expect([goals.chap, ...last()]).toEqual([[0], 1, 'chest'])
})

test('a run of the history opens its report; without runs nothing opens', () => {
  const ui = atTerminal()
  openYurmHistory(ui)
  page.press('ArrowUp')
  // The list has scrolled: the last run stands in the last row.
  page.click(100, 48 + 38 + 19 * 17 + 9)
  expect([ui.top()?.name, yurm(ui.game!).hist[19]]).toEqual(['run report', expect.not.objectContaining({ past: true })])
  page.press('Enter')
  expect(ui.top()?.name).toBe('auto-chess history')
  yurm(ui.game!).hist = []
  page.press('ArrowDown Enter')
  expect([ui.top()?.name, page.sounds.at(-1)]).toEqual(['auto-chess history', 'deny'])
})
