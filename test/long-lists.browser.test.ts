import { expect, test, vi } from 'vitest'
import '../src/load.ts'
import { openHdAsc } from '../src/modes/hd/screens/progress/ascension.ts'
import { openQuovEnhance } from '../src/modes/quov/screens/enhance.ts'
import { beginRun } from '../src/modes/quov/screens/test-runs.ts'
import { openYurmLineups } from '../src/modes/yurm/screens/goals/lineups.ts'
import { openYurmAsc } from '../src/modes/yurm/screens/meta/ascension.ts'
import { openYurmHistory } from '../src/modes/yurm/screens/meta/history.ts'
import { openYurmLinks } from '../src/modes/yurm/screens/perks/links.ts'
import { veteran } from '../src/modes/yurm/screens/test-record.ts'
import { openInventory } from '../src/screens/roster/inventory/screen.ts'
import { useUi } from '../src/shell/test-ui.ts'
import type { UI } from '../src/shell/ui.ts'
import { richGame } from '../src/world/test-rich-save.ts'

const it = useUi()

function openBlessings(ui: UI): void {
  beginRun(ui, { blessings: 24 })
  openQuovEnhance(ui, { type: 'ui', ui: 'quov_enhance' }, () => {})
}

test.each<[list: string, open: (ui: UI) => unknown, key: string, times: number, first: number, turned: number]>([
  ['the shelves of a shop', (ui) => ui.openShop('mabreska', () => {}), 'ArrowDown', 8, 2, 3],
  ['the relics', (ui) => openInventory(ui, 3), 'ArrowDown', 9, 6, 7],
  ['blessings', openBlessings, 'ArrowDown', 10, 3, 6],
  ['line-ups', openYurmLineups, 'ArrowRight', 3, 2, 3],
  ['bond links', openYurmLinks, 'ArrowRight', 3, 2, 3],
  ['past runs', openYurmHistory, 'ArrowDown', 11, 1, 2],
  ['levels of the auto-chess', openYurmAsc, 'ArrowRight', 10, 35, 36],
  ['levels of the arena', openHdAsc, 'ArrowRight', 8, 5, 6],
])('%s keep what a key or the wheel chooses at its place', (_list, open, key, times, first, turned) => {
  const { ui } = it
  ui.game = richGame()
  ui.enterField()
  veteran(ui)
  open(ui)
  const listTop = vi.spyOn(ui, 'listTop')
  const shown = () => {
    ui.render()
    return listTop.mock.results.at(-1)!.value
  }
  shown()
  for (let i = 0; i < times; i++) it.press(key)
  const byKey = shown()
  ui.handle(() => ui.wheels.at(-1)!.fn(1))
  expect([byKey, shown()]).toEqual([first, turned])
})
