/*
 * Plays the bond shop through real keys and clicks, and reads the outcome from toasts, sounds and
 * the inventory. The clicks are at fixed points, so they depend on the layout in detail.ts and
 * stand.ts.
 */
import { expect, test } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { Game } from '../../../world/game.ts'
import { type KaiskynShop, openKaiskynShop } from './shop.ts'

const it = useUi()

function open(bonds: number): { game: Game; shop: KaiskynShop } {
  const game = new Game({ seed: 1 })
  game.state.inv.items.kaiskyn_bond = bonds
  it.ui.game = game
  it.ui.enterField()
  openKaiskynShop(it.ui)
  // Drops the sounds of opening, so that a test hears only its own.
  it.sounds = []
  return { game, shop: it.ui.top() as KaiskynShop }
}

test('a cone is looked at in every superimposition and bought once', () => {
  const { game, shop } = open(9)
  // Down at S1 and up at S5 change nothing, and the amount of a cone stays 1 throughout.
  it.press('ArrowDown ArrowUp ArrowUp Digit5 ArrowUp')
  expect([shop.view, shop.qty]).toEqual([5, 1])
  it.press('Enter Enter')
  expect(it.toasts().at(-1)).toBe('Этот световой конус уже выкуплен.')
  it.press('ArrowRight Enter')
  expect(it.toasts().at(-1)).toBe('Не хватает облигаций Кайскин: нужно 8.')
  expect([game.state.inv.cones.length, game.state.inv.items.kaiskyn_bond]).toEqual([1, 1])
})

test('items are bought as many at a time as the bonds allow, by key and by mouse', () => {
  const { game, shop } = open(7)
  it.press('ArrowLeft ArrowLeft')
  expect(shop.row.id).toBe('kaiskyn_sup')
  it.press('ArrowUp ArrowUp ArrowUp')
  // Seven bonds pay for three pieces at 2 each, so the third press finds the amount at its cap.
  expect([shop.qty, it.sounds.at(-1)]).toEqual([3, 'deny'])
  // The minus, then the button.
  it.click(430, 270)
  it.click(520, 305)
  expect(it.toasts().at(-1)).toBe('Получено: Наложитель (спецзаказ) ×2')
  // The last cell of the shelf: chosen, then bought.
  it.click(590, 380)
  expect([shop.row.id, shop.qty]).toEqual(['pass', 1])
  it.click(590, 380)
  // Two Superimposers took 4 of the 7 bonds and the pass 2, which leaves 1.
  expect(game.state.inv.items).toMatchObject({ kaiskyn_sup: 2, pass: 1, kaiskyn_bond: 1 })
  // The close button.
  it.click(620, 20)
  expect(it.ui.screens).not.toContain(shop)
})

test('the doll in the office opens the shop, and the scene goes on when it is left', () => {
  const { game } = open(0)
  it.press('Escape')
  game.runScript('kaiskyn_bonds')
  it.ui.update(0.01)
  expect(it.ui.top()?.name).toBe('bond shop')
  it.press('Escape')
  // Leaving the shop calls finishPending, which lets the script run to its end.
  expect([game.pending, game.script]).toEqual([null, null])
})
