import { expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmTracked } from '../../goals/goals.ts'
import { LINEUPS } from '../../goals/table.ts'
import { yurmRec, yurmRecFor } from '../../items/inventory.ts'
import { POOL, UNITS } from '../../tables/units.ts'
import { openYurmCard } from '../nodes/unit-card.ts'
import { startRun } from '../test-board.ts'
import { openYurmLineups } from './lineups.ts'
import { isTracked } from './tracking.ts'

const page = useUi()

function begin() {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  return { ui, game: ui.game, run: startRun(ui, 'empty') }
}

test('one line-up at a time is applied, and its heroes are marked on the board', () => {
  const { ui, game, run } = begin()
  openYurmLineups(ui)
  const marked = () => POOL.filter((id) => isTracked(game, run, id)).sort()
  const team = (i: number) => [...LINEUPS[i].on, ...LINEUPS[i].off].sort()
  page.press('Enter')
  expect([marked(), page.sounds.at(-1)]).toEqual([team(0), 'confirm'])
  const wanted = yurmRecFor(game, run)
  expect(Object.values(wanted).flat().sort()).toEqual(team(0).flatMap((id) => yurmRec(id).map(() => id)))
  // With the last one selected, the third card is it.
  page.press('ArrowLeft')
  page.click(530, 402)
  expect(marked()).toEqual(team(LINEUPS.length - 1))
  page.click(530, 402)
  expect([marked(), page.toasts().at(-1), page.sounds.at(-1)]).toEqual([[], 'Руководство снято', 'cancel'])
})

test('a hero is tracked from its card, also before it is bought', () => {
  const { ui, game, run } = begin()
  openYurmCard(ui, { id: 'fogor', star: 1 })
  const y = 50 + 132 + 6 + 36 + 18 * UNITS.fogor.bonds.length + 2 + 24 + 10
  page.click(100, y)
  expect([yurmTracked(run).heroes, page.sounds.at(-1)]).toEqual([['fogor'], 'confirm'])
  expect(yurmRecFor(game, run)[yurmRec('fogor')[0]]).toEqual(['fogor'])
  page.click(100, y)
  expect([yurmTracked(run).heroes, page.sounds.at(-1)]).toEqual([[], 'cancel'])
})
