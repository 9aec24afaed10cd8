import { expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmPerks } from '../../perks/shop.ts'
import { PERKS } from '../../perks/table.ts'
import { openYurmBank } from './bank.ts'
import { openYurmPerks } from './perks.ts'

const page = useUi()
const last = () => [page.toasts().at(-1), page.sounds.at(-1)]

function openPerks(notes: number) {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  const record = yurmPerks(ui.game)
  record.notes = notes
  openYurmPerks(ui)
  return record
}

test('perks are installed, refused with a reason, and all given back', () => {
  const record = openPerks(79)
  page.press('Enter Enter')
  expect([record.perks.on, record.notes, ...last()]).toEqual([['prep'], 59, 'Уже установлено.', 'deny'])
  // The second perk costs one more than is left.
  page.press('ArrowRight Enter')
  expect([record.notes, ...last()]).toEqual([59, 'Не хватает банкнот.', 'deny'])
  page.press('KeyE Enter')
  expect(last()).toEqual(['Сезонные открываются, когда установлены все постоянные.', 'deny'])
  // From the second row of the other tab down to its powers.
  page.press('KeyQ ArrowDown ArrowDown Enter')
  expect([record.perks.on, record.notes]).toEqual([['prep', 'powP2'], 39])
  page.click(604, 58)
  expect([record.perks.on, record.notes, ...last()]).toEqual([[], 79, 'Преимущества сброшены, банкноты возвращены.', 'cancel'])
  page.ui.toasts = []
  page.click(604, 58)
  expect(page.toasts()).toEqual([])
})

test('all perks can be bought with clicks', () => {
  const record = openPerks(1520)
  for (const tab of ['p', 's']) {
    if (tab === 's') page.click(300, 58)
    const count = PERKS.filter((perk) => perk.tab === tab).length
    for (let i = 0; i < count; i++) {
      page.press('ArrowRight')
      page.click(548, 416)
    }
  }
  expect([record.perks.on.length, record.notes]).toEqual([34, 0])
})

test('the bank scrolls by keys and wheel, and never past its end', () => {
  openPerks(0)
  const bank = openYurmBank(page.ui)
  for (let i = 0; i < 40; i++) page.press('ArrowDown')
  page.ui.render()
  const end = bank.top
  expect(end).toBeGreaterThan(5)
  const wheel = page.ui.wheels.at(-1)!
  page.ui.handle(() => wheel.fn(-1))
  page.ui.render()
  expect(bank.top).toBe(end - 1)
  page.press('KeyE')
  expect(bank).toMatchObject({ tab: 1, top: 0 })
})
