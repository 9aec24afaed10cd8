import { expect, test } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { Relic } from '../../../world/goods.ts'
import { equipRelic } from '../../../world/roster/relics.ts'
import { openInventory } from '../../roster/inventory/screen.ts'
import { openSynth } from '../synthesis/screen.ts'
import { openRelicSmartDiscard } from './choosers.ts'
import { openRelicSalvage } from './screen.ts'

const it = useUi()
const { press, click } = it

function bagOf(...pieces: Partial<Relic>[]) {
  it.ui.newGame()
  const game = it.ui.game!
  const plain = { set: 'thief', slot: 'head', lvl: 0, mv: 1 }
  const relics = pieces.map((own) => Object.assign(game.keepRelic({ ...plain, main: 'hpF', subs: [] }), own))
  return { game, relics, uids: relics.map(({ uid }) => uid) }
}

/** No build of this set wants the main stat. */
const UNWANTED = { slot: 'body', main: 'ehr' } as const
const many = (count: number, piece: Partial<Relic>) => Array.from({ length: count }, () => piece)

test('the inventory leads to a salvage that pays for picks which the slot hides, once it is confirmed', () => {
  const { game, relics, uids } = bagOf({ lvl: 5 }, {}, { lock: true }, { slot: 'feet' })
  equipRelic(game, game.state.party[0], uids[3])
  const { credits } = game.state
  openInventory(it.ui, 3)
  press('KeyR KeyX')
  expect(it.toasts()).toEqual(['Выберите Реликвии для разбора.'])
  press('KeyE Enter ArrowRight Enter ArrowRight Enter KeyZ KeyX ArrowRight Enter KeyX Escape')
  expect(game.state.inv.relics).toEqual(relics)
  press('KeyX Enter')
  expect([game.state.inv.relics, game.state.inv.items.remains, game.state.credits - credits]).toEqual([relics.slice(2), 40, 300])
  expect(it.toasts().at(-1)).toBe('Получено: Обломки Реликвии ×40, Кредиты ×300.')
})

test('an empty grid names the switch only where that shows more', () => {
  bagOf({ lvl: 4 }, { slot: 'body' })
  const state = openRelicSalvage(it.ui, { slot: 'head' })
  const before = state.view().hidden
  state.setSlot('feet')
  it.ui.changed()
  expect([before, state.view().hidden]).toEqual([true, false])
})

test.each([
  ['its lock', 'KeyL', [0]],
  ['the switch', 'KeyT', [1]],
  ['a quick select that finds nothing', 'KeyZ KeyA Enter', []],
  ['no discard mark', 'KeyV', [0, 1]],
])('a pick is dropped by %s', (_what, keys, left) => {
  const { uids } = bagOf({ lvl: 4 }, {})
  const state = openRelicSalvage(it.ui)
  press(`KeyT Enter ArrowRight Enter ${keys}`)
  expect([...state.picked]).toEqual(left.map((i) => uids[i]))
})

test('a pick is dropped by a lock from the drawer', () => {
  bagOf({}, {})
  const state = openRelicSalvage(it.ui)
  press('Enter KeyF')
  click(450, 285)
  expect(state.picked.size).toBe(0)
})

test('smart discard looks at every slot, and says so when the cap lets fewer in than it marked', () => {
  const { relics, uids } = bagOf(...many(450, {}), ...many(80, UNWANTED))
  const state = openRelicSalvage(it.ui, { slot: 'head' })
  press('KeyA Enter KeyM Enter')
  expect([[...state.picked], relics.filter(({ trash }) => trash)]).toEqual([uids.slice(0, 500), relics.slice(450)])
  state.togglePick(relics[500])
  expect(it.toasts()).toEqual([
    'Выбрано Реликвий: 450.',
    'Отмечено на выброс: 80 шт., из них выбрано: 50.',
    'Выбрано максимум предметов (500).',
  ])
})

test('the count of smart discard follows its options', () => {
  bagOf({}, UNWANTED, {
    ...UNWANTED,
    subs: [
      ['critR', 1],
      ['critD', 1],
    ],
  })
  const dialog = openRelicSmartDiscard(it.ui)!
  const counts = ['KeyQ', 'KeyP', 'KeyC', 'ArrowDown Space', 'ArrowDown Space', 'Space'].map((keys) => {
    press(keys)
    return dialog.candidates().length
  })
  expect(counts).toEqual([1, 2, 0, 2, 3, 0])
})

test.each([
  ['Enter', [2]],
  ['ArrowDown Enter', [2, 1]],
  ['Space ArrowUp Enter', [0, 1]],
  ['Space Enter Escape', [0]],
])('quick select by "%s"', (keys, picks) => {
  const { uids } = bagOf({ lvl: 12 }, {}, { lvl: 3, trash: true })
  const state = openRelicSalvage(it.ui)
  press(`KeyT ArrowRight Enter KeyA ${keys}`)
  expect([[...state.picked], it.ui.top()]).toEqual([picks.map((i) => uids[i]), state])
})

test('a click picks a card, but not a locked one and not through the list of sorts', () => {
  const { uids } = bagOf({}, { lock: true })
  const state = openRelicSalvage(it.ui)
  press('KeyS ArrowDown')
  click(240, 110)
  expect([state.sortMenu, state.sortKey, state.picked.size]).toEqual([false, 'set', 0])
  click(240, 110)
  click(300, 110)
  expect([[...state.picked], state.focusUid]).toEqual([[uids[0]], uids[1]])
  click(266, 86)
  expect(state.picked.size).toBe(0)
})

test('the grid follows marks, sorts and the salvage itself at once', () => {
  const { uids } = bagOf({}, {}, {})
  const state = openRelicSalvage(it.ui)
  const orders = ['KeyL', 'ArrowRight KeyV', 'KeyV', 'KeyS ArrowUp KeyS', 'Enter KeyX Enter'].map((keys) => {
    press(keys)
    return state
      .list()
      .map(({ uid }) => 'abc'[uids.indexOf(uid)])
      .join('')
  })
  expect(orders).toEqual(['bca', 'cba', 'bca', 'cba', 'ca'])
})

test('on the bench E turns the tab, T is the switch, and the picks wait for the way back', () => {
  const { game, relics } = bagOf({ lvl: 2 }, {})
  openSynth(it.ui, undefined, 'relicSalvage')
  press('KeyT Enter KeyE KeyQ KeyX Enter KeyS Escape')
  expect([game.state.inv.relics, it.ui.screens.length]).toEqual([[relics[1]], 1])
  press('Escape')
  expect(it.ui.screens).toEqual([])
})
