/*
 * Drives the inventory and its pickers through key presses and clicks, then checks the game state,
 * the toasts, the sounds and the stack of screens. `begin` starts each test from a new game with
 * two heroes and no items, so the amounts expected are those the test put in. Items and cones are
 * mostly found by what they do, not by id, which lets the content change without breaking the
 * tests. Several clicks aim at fixed pixels and depend on the layout of the grids.
 */
import { expect, test } from 'vitest'
import '../../../load.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ITEMS, type ItemUse } from '../../../core/content/items.ts'
import { TUNING } from '../../../core/tuning.ts'
import { C } from '../../../shell/constants.ts'
import { handleKey } from '../../../shell/input.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { Relic } from '../../../world/goods.ts'
import { equipCone } from '../../../world/roster/cones.ts'
import { equipRelic } from '../../../world/roster/relics.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { openConePick } from './cone-pick.ts'
import { invEntries } from './entries.ts'
import { openRelicPick } from './relic-pick.ts'
import { openInventory } from './screen.ts'
import { useKaiskynSupFlow } from './use-flow.ts'

const it = useUi()

/**
 * Both heroes are in the roster and the party, 'grobrax' first, so ArrowDown in a list of heroes
 * leads to 'dashas'.
 */
function begin() {
  it.ui.newGame()
  const game = it.ui.game!
  game.state.roster.dashas = newRosterEntry()
  game.state.party = ['grobrax', 'dashas']
  game.state.inv.items = {}
  // The fields in `more`, such as `lock` or `trash`, are laid over the relic after it has been
  // stored. The result is that same object, so tests can compare it with the inventory.
  const piece = (slot: string, lvl: number, more: Partial<Relic> = {}): Relic =>
    Object.assign(game.keepRelic({ set: 'thief', slot, lvl, main: 'hpP', mv: 0.1, subs: [['spd', 2]] }), more)
  return { ui: it.ui, game, state: game.state, piece }
}

/**
 * The first item whose `use` has this effect. The assertion at the end means that content without
 * such an item fails later in the test, not here.
 */
const itemThat = (effect: keyof ItemUse): string => Object.keys(ITEMS).find((id) => ITEMS[id].use?.[effect])!

test('materials stand by family, line and tier, whenever they came', () => {
  const { ui, state } = begin()
  const idOf = (mat: string, tier?: number): string =>
    Object.keys(ITEMS).find((id) => ITEMS[id].mat === mat && ITEMS[id].tier === tier)!
  const order = [idOf('path', 1), idOf('path', 2), idOf('foe', 1), idOf('syn')]
  // The materials go in backwards, so the right order can't come from the inventory itself. The
  // healing item is no material and must be missing from the tab.
  for (const id of [...order.toReversed(), itemThat('heal')]) state.inv.items[id] = 2
  expect(invEntries(ui, 2).map((entry) => entry.kind === 'item' && entry.id)).toEqual(order)
})

test('the keys of the relic tab narrow and sort it, and a held key switches once', () => {
  const { ui, piece } = begin()
  for (const [slot, lvl] of [
    ['head', 3],
    ['rope', 9],
    ['head', 12],
  ] as const)
    piece(slot, lvl)
  const screen = openInventory(ui, 3)!
  const levels = (keys: string) => {
    it.press(keys)
    return invEntries(ui, 3, screen).map((entry) => entry.kind === 'relic' && entry.rel.lvl)
  }
  // The arrow first moves the selection away from 0, which shows that changing the order brings it
  // back to the start.
  expect([levels('ArrowRight KeyD'), screen.sel]).toEqual([[3, 9, 12], 0])
  // A held key sends repeated events. If they counted, the direction would turn back from -1 to 1.
  handleKey(ui, 'right', 'KeyD', new KeyboardEvent('keydown', { repeat: true }))
  expect([screen.sortDir, screen.sel]).toEqual([-1, 0])
  // KeyS goes on to another sort key, KeyZ leaves just the rope piece, and two presses of KeyC
  // leave the two head pieces.
  expect([levels('KeyS'), levels('KeyZ'), levels('KeyC KeyC')]).toEqual([[9, 3, 12], [9], [3, 12]])
})

test('a cell stays under the pointer that selects it, and the grid follows the keys and the wheel', () => {
  const { ui, piece } = begin()
  // Sixty relics are more than the grid can show at once, so it has to scroll.
  for (let i = 0; i < 60; i++) piece('head', 0)
  const screen = openInventory(ui, 3)!
  const click = (y: number): number => {
    it.click(50, y)
    return screen.sel
  }
  const [top, bottom] = [90, 360]
  // The second click on the same spot finds the same relic, so selecting it didn't scroll the grid
  // under the pointer.
  expect([click(bottom), click(bottom)]).toEqual([24, 24])
  it.press('ArrowDown ArrowDown')
  expect([click(top), click(top)]).toEqual([18, 18])
  ui.wheels.at(-1)!.fn(99)
  // The wheel goes far past the end, and the grid stops at its last row. With six to a row, the
  // last of 60 relics begins at index 54; 68 pixels is one row, 64 and a gap of 4.
  expect(click(bottom - 68)).toBe(54)
  it.press('KeyC KeyZ')
  // Narrowing the list takes the grid back to its top, so the first cell is under the pointer
  // again.
  expect(click(top)).toBe(0)
})

test('only a free relic is split, and one of the highest grade once the player agrees or has marked it', () => {
  const { ui, game, state, piece } = begin()
  piece('head', 15, { trash: true })
  const [best, locked, worn] = [piece('head', 11), piece('head', 9, { lock: true }), piece('head', 8), piece('head', 5)]
  equipRelic(game, 'dashas', worn.uid)
  const screen = openInventory(ui, 3)!
  // The marked relic goes at once. The next, at level 11, raises the question, which Escape
  // declines. The locked and the worn one are refused, and the one at level 5 goes without a
  // question.
  it.press('KeyX KeyX Escape ArrowRight KeyX ArrowRight KeyX ArrowRight KeyX')
  ui.drainGameEvents()
  expect(it.toasts()).toEqual([
    'Реликвия расщеплена: +150 кредитов, +70 Обломков Реликвии.',
    'Реликвия заблокирована.',
    'Сначала снимите реликвию с персонажа.',
    'Реликвия расщеплена: +150 кредитов, +30 Обломков Реликвии.',
  ])
  // The two splits bring 70 + 30 = 100 remains. The last cell, index 3, was the one split, so the
  // selection falls back to 2.
  expect([state.inv.relics, state.credits, state.inv.items, screen.sel]).toEqual([[best, locked, worn], 800, { remains: 100 }, 2])
})

test('when the last stack is used up, nothing is selected until an arrow chooses', () => {
  const { ui, state } = begin()
  const [heal, atk, tp] = [itemThat('heal'), itemThat('nextAtk'), itemThat('tp')]
  state.inv.items = { [heal]: 1, [atk]: 1, [tp]: 1 }
  state.tp = TUNING.tpMax
  const screen = openInventory(ui, 0)!
  // ArrowLeft from the first cell goes round to the last, the Energy item. Energy is full, so it
  // is refused and the stack stays at 1.
  it.press('ArrowLeft Enter')
  expect([it.toasts(), state.inv.items[tp]]).toEqual([['Сейчас это не нужно.'], 1])
  state.tp = 0
  // This cell is already selected, so a single click uses the item.
  it.click(170, 60)
  ui.render()
  expect([state.tp > 0, state.inv.items]).toEqual([true, { [heal]: 1, [atk]: 1 }])
  // Enter has nothing to act on now: the inventory stays on top and no list of heroes opens.
  it.press('Enter')
  expect(ui.top()).toBe(screen)
  it.press('ArrowRight Enter')
  expect([screen.sel, ui.top()?.name]).toEqual([0, 'item for a hero'])
})

test('a press that follows the last dish at once only chooses what has moved up, and a later one uses it', () => {
  const { ui, state } = begin()
  const [tp, atk] = [itemThat('tp'), itemThat('nextAtk')]
  // One wait on either side of the limit: after 0.5 the second press leaves the other item alone,
  // after 1.1 it uses it.
  for (const wait of [0.5, 1.1]) {
    state.inv.items = { [tp]: 1, [atk]: 1 }
    state.tp = 0
    openInventory(ui, 0)
    // Time that passes before the dish is gone doesn't count.
    it.press('Enter')
    ui.render()
    // The screen's clock is moved by hand, so the test needn't really wait.
    ui.looked += wait
    it.press('Enter')
    expect(state.inv.items).toEqual(wait < 1 ? { [atk]: 1 } : {})
    it.press('Escape')
  }
})

test('the frame of what has moved up shines as soon as a press would use it', () => {
  const { ui, state } = begin()
  state.inv.items = { [itemThat('tp')]: 1, [itemThat('nextAtk')]: 1 }
  state.tp = 0
  openInventory(ui, 0)
  it.press('Enter')
  const frame = (): string => it.colour(19, 60)
  const [waits] = Array.from({ length: 5 }, frame)
  ui.looked += 1.1
  // The frame is dark while a press would only choose, and bright once the wait is over.
  expect([waits, frame()]).toEqual([C.brassDk, C.brassHi])
})

test('medicine goes to heroes who need it, and the list closes with the last of it', () => {
  const { ui, state } = begin()
  const heal = itemThat('heal')
  state.inv.items[heal] = 2
  // A fallen hero can't be healed by this item: the deny sound plays and both pieces stay.
  state.roster.grobrax.hp = 0
  state.roster.dashas.hp = 1
  ui.useItemFlow(heal)
  it.press('Enter')
  expect([it.sounds.at(-1), it.toasts(), state.inv.items[heal]]).toEqual(['deny', [], 2])
  it.press('ArrowDown Enter')
  // One piece is left, so the list stays open for the next hero. Using that one below closes it.
  expect([state.roster.dashas.hp > 1, ui.screens.length]).toEqual([true, 1])
  state.roster.dashas.hp = 1
  it.press('Enter')
  expect([it.sounds.at(-1), state.inv.items, ui.screens]).toEqual(['heal', {}, []])
})

test('a book leads to the level-up screen, but not for a guest', () => {
  const { ui, state } = begin()
  const book = itemThat('exp')
  state.inv.items[book] = 1
  state.roster.dashas.guest = true
  ui.useItemFlow(book)
  const list = ui.top()
  it.press('ArrowDown Enter')
  expect([it.sounds.at(-1), it.toasts().length, ui.top()]).toEqual(['deny', 0, list])
  it.press('ArrowUp Enter')
  // The level-up screen has taken the list's place, not gone on top of it, and the book isn't
  // spent yet.
  expect([ui.screens.length, ui.top() === list, state.inv.items[book]]).toEqual([1, false, 1])
})

test('the superimposer tells why it has no use, or raises the chosen cone', () => {
  const { ui, game, state } = begin()
  state.inv.items.kaiskyn_sup = 1
  // The first call finds no cone from the shop, the second one at its highest superimposition.
  // Each gives its own toast.
  useKaiskynSupFlow(ui)
  const cone = game.addCone(Object.keys(CONES).find((id) => CONES[id].kaiskyn)!)
  cone.sup = 5
  useKaiskynSupFlow(ui)
  expect(it.toasts()).toEqual(['У вас пока нет световых конусов из Магазина Кайскин.', 'Все ваши конусы Кайскин уже на S5.'])
  cone.sup = 2
  useKaiskynSupFlow(ui)
  // Two presses of Enter raise the cone from 2 to 3 and use up the item.
  it.press('Enter Enter')
  expect([cone.sup, state.inv.items]).toEqual([3, {}])
})

test("the cone picker offers the hero's Path first, and takes a cone from its wearer", () => {
  const { ui, game, state } = begin()
  const coneOf = (suits: boolean, rarity: number) =>
    game.addCone(
      Object.keys(CONES).find((id) => (CONES[id].path === CHARS.dashas.path) === suits && CONES[id].rarity === rarity)!,
    )
  // Added in an order unlike the one expected on screen: rare, plain, then foreign, which has the
  // most stars but the wrong Path.
  const [foreign, plain, rare] = [coneOf(false, 5), coneOf(true, 3), coneOf(true, 4)]
  equipCone(game, 'grobrax', foreign.uid)
  // The picker opens afresh for each run of keys with the first cell selected. Left goes round to
  // the last cell, so two steps right end on the second.
  const taken = ['Enter', 'ArrowLeft ArrowRight ArrowRight Enter', 'ArrowDown Enter'].map((keys) => {
    openConePick(ui, 'dashas')
    it.press(keys)
    return state.roster.dashas.cone
  })
  // The last round takes the cone that 'grobrax' wore, which leaves him with null.
  expect([taken, state.roster.grobrax.cone, ui.screens]).toEqual([[rare.uid, plain.uid, foreign.uid], null, []])
})

test('the relic picker lists one slot by level, splits, and equips by two clicks', () => {
  const { ui, state, piece } = begin()
  const [low, other, high] = [piece('body', 2), piece('feet', 15), piece('body', 9), piece('body', 5)]
  // Slot 2 is the body, so the level 15 piece for the feet isn't offered and must come through
  // untouched.
  openRelicPick(ui, 'dashas', 2)
  it.press('KeyL ArrowDown KeyX')
  expect([state.inv.relics, high.lock, ui.top()?.sel]).toEqual([[low, other, high], true, 0])
  // The first click selects the relic and the second equips it, which also closes the picker.
  it.click(150, 84)
  it.click(150, 84)
  expect([state.roster.dashas.relics, ui.screens]).toEqual([{ body: low.uid }, []])
})
