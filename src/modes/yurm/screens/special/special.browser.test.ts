import { expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmQuit } from '../../run/lifecycle.ts'
import { yurmGm, yurmSpecial } from '../../special/state.ts'
import { DIR_BONDS } from '../../special/table.ts'
import { stand } from '../../test-run.ts'
import type { UnitId, YurmRun, YurmUnit } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { openYurmCard } from '../nodes/unit-card.ts'
import { startRun } from '../test-board.ts'

const page = useUi()
const last = () => [page.toasts().at(-1), page.sounds.at(-1)]
const top = () => page.ui.top()?.name

/** The board, and over it the card of a unit that stands on it. */
function cardOf(id: UnitId, star: number, more: Partial<YurmUnit> = {}, changes: Partial<YurmRun> = {}): YurmRun {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  const run = startRun(ui, 'empty', { gold: 7, ...changes })
  const [unit] = stand(run, 'on', [id, star])
  Object.assign(unit, more)
  openYurmBoard(ui)
  openYurmCard(ui, unit)
  ui.toasts = []
  return run
}

/** The special button is the only one there that opens a screen. */
function clickDoor(): void {
  const { ui } = page
  const before = ui.screens.length
  for (let y = 224; y < 330 && ui.screens.length === before; y += 12) {
    if (y > 224) page.click(60, y)
  }
}

test('the collector takes what there is, once, and gives it back when it is due', () => {
  const run = cardOf('greplek', 2, {}, { gold: 3 })
  clickDoor()
  expect(top()).toBe('auto-chess investment')
  page.press('ArrowRight Enter')
  expect([run.gold, yurmSpecial(run).dethain?.amt, ...last()]).toEqual([0, 3, 'Детайн принял 3 мон.', 'glint'])
  page.press('Enter')
  expect(last()).toEqual(['Вклад уже лежит в копилке.', 'deny'])
  page.press('Escape')
  expect(top()).toBe('unit card')
})

test('the wild card changes for free once, then for coins', () => {
  const run = cardOf('pazhaglyn', 1)
  clickDoor()
  expect(top()).toBe('auto-chess wild card')
  const { wild } = yurmSpecial(run)
  expect(wild).toEqual([])
  const chosen = () => yurmSpecial(run).wild
  page.press('Enter')
  expect([chosen(), run.gold, page.sounds.at(-1)]).toEqual([[DIR_BONDS[0]], 7, 'confirm'])
  page.press('Enter')
  expect(last()).toEqual(['Эта связь уже выбрана.', 'deny'])
  page.press('ArrowLeft Enter')
  expect([chosen(), run.gold]).toEqual([[DIR_BONDS.at(-1)], 5])
  run.gold = 1
  page.press('ArrowUp Enter')
  expect([chosen(), ...last()]).toEqual([[DIR_BONDS.at(-1)], 'Не хватает монет.', 'deny'])
})

test('the console opens for the promoted one alone, and keeps its limits', () => {
  cardOf('skofyblak', 3)
  clickDoor()
  expect(top()).toBe('unit card')
  const run = cardOf('skofyblak', 3, { lv: true })
  clickDoor()
  expect(top()).toBe('auto-chess console')
  const gm = yurmGm(run)!
  page.press('ArrowLeft ArrowLeft ArrowLeft ArrowLeft ArrowLeft')
  expect(gm.hp).toBe(0.01)
  page.press('Enter')
  expect(last()).toEqual([undefined, 'deny'])
  page.press('ArrowDown Enter')
  expect([run.gold, ...last()]).toEqual([57, 'Консоль ГМ: монеты выданы', 'confirm'])
  page.press('ArrowDown Enter Enter')
  expect(last()).toEqual(['В этом узле уже было.', 'deny'])
  // The last set: three diamonds of each colour.
  page.press('ArrowDown ArrowLeft Enter')
  expect(run.inv.map(({ id }) => id)).toEqual(['red', 'red', 'red', 'blue', 'blue', 'blue'])
  run.phase = 'replay'
  page.press('Enter')
  expect(last()).toEqual(['Сейчас нельзя.', 'deny'])
  yurmQuit(page.ui.game!)
  page.ui.update(0.05)
  expect(page.ui.screens.some(({ name }) => name === 'auto-chess console')).toBe(false)
})
