import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { useUi } from '../test-ui.ts'
import { openCarts } from './cart-screen.ts'
import { build } from './flow.ts'
import { openMagflow } from './flow-screen.ts'

const it = useUi()
const { press, click } = it

/** Lets so many seconds pass. */
const wait = (seconds: number): void => {
  for (let t = 0; t < seconds; t += 0.05) it.ui.update(0.05)
}

test('carts are pushed with keys, and a solved board answers once', () => {
  const answer = vi.fn()
  openCarts(it.ui, 'cart2', answer)
  press('Enter ArrowLeft')
  expect(it.sounds.at(-1)).toBe('deny')
  press('ArrowRight KeyR ArrowLeft ArrowLeft ArrowLeft Enter ArrowRight ArrowRight Escape')
  expect(answer).not.toHaveBeenCalled()
  wait(1.5)
  expect([answer.mock.calls, it.ui.screens]).toEqual([[[true]], []])
})

test('carts are pushed with the mouse alone', () => {
  const answer = vi.fn()
  openCarts(it.ui, 'cart2', answer)
  // Seven cells of 48 pixels from x 152: the cart, the rail beside it, the rail behind the ore.
  for (const x of [176, 224, 368]) click(x, 222)
  wait(1.5)
  expect(answer.mock.calls).toEqual([[true]])
  openCarts(it.ui, 'cart2', answer)
  press('Enter Escape')
  expect(it.ui.screens).toHaveLength(1)
  click(560, 58)
  expect(answer.mock.calls).toEqual([[true], [false]])
})

test('between two modules that are equally near the cursor takes the upper one', () => {
  openMagflow(it.ui, 'mf_vordulin', () => {})
  // The fixed module lies two columns on and a row up; then back and forth again.
  for (const way of ['ArrowRight ArrowRight', 'ArrowRight ArrowLeft ArrowDown']) {
    press(`${way} Enter`)
    expect(it.sounds.at(-1), way).toBe('deny')
  }
})

test('modules turn both ways until the current flows, fixed ones not at all', () => {
  const answer = vi.fn()
  openMagflow(it.ui, 'mf_workshop', answer)
  // Three modules in a row lead to the circuit; the middle one stands half a cell lower.
  const way = [
    [278, 230],
    [320, 254],
    [362, 230],
  ] as const
  const { cells, at } = build('mf_workshop')
  click(...way[0], 2)
  click(...way[0])
  way.forEach(([x, y], column) => {
    for (let n = cells[at(column, 1)].start; n > 0; n--) click(x, y)
  })
  press('Escape')
  wait(1.5)
  expect(answer.mock.calls).toEqual([[true]])
  openMagflow(it.ui, 'mf_mine', answer)
  click(299, 230)
  expect(it.sounds.at(-1)).toBe('deny')
  press('Escape')
  expect(answer.mock.calls).toEqual([[true], [false]])
})
