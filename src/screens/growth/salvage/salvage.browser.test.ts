/*
 * Drives the cone salvage screen by keys and clicks and checks the inventory, the picks and the
 * toasts that result. The tests start from a player whose cones have been emptied, add the cones
 * they need, and then open the screen or build its state directly. Key names in one string are
 * pressed in order, so a single line can walk through several boxes.
 */
import { expect, test } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { Game } from '../../../world/game.ts'
import { BEST, giveCone, PLAIN, playerWith, RARE } from '../../../world/growth/test-growth.ts'
import { equipCone } from '../../../world/roster/cones.ts'
import { coneSalvageKey, makeConeSalvageState, openConeSalvage } from './screen.ts'

const it = useUi()
const { press, click } = it

/**
 * Empties the cones so that the counts below depend on nothing but what a test gives. The game
 * must be set on the UI before a screen is opened.
 */
function play(): Game {
  const game = playerWith()
  game.state.inv.cones = []
  it.ui.game = game
  return game
}

test('all that can go is salvaged as promised; locked, worn and five-star cones stay', () => {
  const game = play()
  const kept = [giveCone(game, PLAIN, { lock: true }), giveCone(game, PLAIN), giveCone(game, BEST)]
  equipCone(game, 'dashas', kept[1].uid)
  giveCone(game, PLAIN)
  giveCone(game, RARE, { sup: 3 })
  const state = openConeSalvage(it.ui)
  press('KeyX')
  expect(it.toasts()).toEqual(['Выберите Световые конусы для разбора.'])
  // E brings in the superimposed cone, A picks both, X asks, and the right arrow moves to the
  // refusal. All five cones and both picks must survive it.
  press('KeyE KeyA KeyX ArrowRight Enter')
  expect([game.state.inv.cones.length, state.picked.size, it.ui.top()]).toEqual([5, 2, state])
  press('KeyX Enter')
  // The 4★ cone has superimposition 3 and yields 9, three times the 3 of a single copy.
  expect([game.state.inv.cones, game.state.inv.items, state.picked.size]).toEqual([kept, { aether1: 1, aether2: 9 }, 0])
  expect(it.toasts().at(-1)).toBe('Получено: Разрежённый эфир ×1, Конденсированный эфир ×9.')
})

// Two cones are picked in each case, the second one of level 7. The arrow in the lock manager
// moves from its starting row to the one that locks 4★ and below, which takes both picks; once
// cleared, Enter is refused and Escape leaves them alone.
test.each([
  ['its lock', 'KeyL', 1],
  ['the filter', 'KeyT', 1],
  ['the lock manager', 'KeyM ArrowDown Enter', 0],
  ['nothing but a cleared lock manager', 'KeyM ArrowDown KeyC Enter Escape', 2],
])('a chosen cone is dropped by %s', (_what, keys, left) => {
  const game = play()
  giveCone(game, PLAIN)
  giveCone(game, RARE, { lvl: 7 })
  const state = openConeSalvage(it.ui)
  press(`KeyT Enter ArrowRight Enter ${keys}`)
  expect(state.picked.size).toBe(left)
})

test('no more than 500 are chosen at once', () => {
  const game = play()
  const cones = Array.from({ length: 600 }, () => giveCone(game, PLAIN))
  const state = openConeSalvage(it.ui)
  press('KeyA')
  // Index 500 is the 501st cone, the first one that the cap has kept out.
  state.togglePick(cones[500])
  expect([[...state.picked], it.toasts()]).toEqual([
    cones.slice(0, 500).map(({ uid }) => uid),
    ['Выбрано максимум предметов (500).'],
  ])
  press('KeyA')
  expect(state.picked.size).toBe(0)
})

test('a click chooses a card, but not a locked one and not through the list of sorts', () => {
  const game = play()
  const [open, locked] = [giveCone(game, PLAIN), giveCone(game, PLAIN, { lock: true })]
  const state = openConeSalvage(it.ui)
  press('KeyS ArrowDown')
  // The first click lands on a card but merely closes the list, whose arrow key has already
  // changed the sort. The same click repeated picks the card.
  click(240, 100)
  expect([state.sortMenu, state.sortKey, state.picked.size]).toEqual([false, 'lvl', 0])
  click(240, 100)
  click(300, 100)
  expect([[...state.picked], state.focusUid]).toEqual([[open.uid], locked.uid])
})

test('a host keeps the back key, E and the arrows that leave the grid', () => {
  const game = play()
  giveCone(game, PLAIN)
  giveCone(game, PLAIN)
  const state = makeConeSalvageState(it.ui)
  const keys = [
    ['back', 'Escape'],
    [undefined, 'KeyE'],
    ['left', 'ArrowLeft'],
    ['right', 'ArrowRight'],
  ] as const
  // Left from the first card has nowhere to go and is handed back; right moves to the second card
  // and is used up.
  expect(keys.map(([key, code]) => coneSalvageKey(state, key, code, { inSynth: true }))).toEqual([false, false, false, true])
})
