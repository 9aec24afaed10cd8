import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmOpenBox } from '../../items/inventory.ts'
import { yurmPerks } from '../../perks/shop.ts'
import { yurmEnterPlane } from '../../run/lifecycle.ts'
import { yurm } from '../../run/record.ts'
import { yurmUnits } from '../../run/roster.ts'
import { UNITS } from '../../tables/units.ts'
import { goTo, stand } from '../../test-run.ts'
import type { NodeKind, YurmRun } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { type BoardFill, startRun } from '../test-board.ts'
import { openYurmCard } from './unit-card.ts'

const page = useUi()
const names = () => page.ui.screens.map(({ name }) => name)
const last = () => [page.toasts().at(-1), page.sounds.at(-1)]

function open(fill: BoardFill = 'middling', more: Partial<YurmRun> = {}): YurmRun {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  yurm(ui.game).speedAsked = true
  const run = startRun(ui, fill, more)
  openYurmBoard(ui)
  ui.toasts = []
  return run
}

/** The board opens what the node asks. */
function meet(run: YurmRun, kind: NodeKind): void {
  const game = page.ui.game!
  yurmEnterPlane(run)
  goTo(game, run, kind)
  run.stratPick = null
  page.press('Space')
  page.ui.update(0.05)
}

test('an encounter is fought on the way that was chosen, and can only be left that way', () => {
  const run = open('middling', { tier: 2 })
  meet(run, 'enc')
  const [, hard] = run.branches!
  expect(names()).toEqual(['auto-chess board', 'encounter'])
  page.press('Escape KeyR')
  expect([names().at(-1), page.sounds.at(-1)]).toEqual(['encounter', 'deny'])
  // The first click chooses, the second one takes.
  page.click(480, 200)
  expect(page.ui.mode).toBe('field')
  page.click(480, 200)
  expect([page.ui.mode, names(), run.fight?.branch]).toEqual(['battle', [], hard])
})

test('a way can be dealt once more with the perk', () => {
  const run = open('middling', { tier: 2 })
  yurmPerks(page.ui.game!).perks.on = ['branchRoll']
  meet(run, 'enc')
  page.press('KeyR')
  expect([run.branchRolled, page.sounds.at(-1)]).toEqual([true, 'shuffle'])
  page.press('KeyR')
  expect(page.sounds.at(-1)).toBe('deny')
})

test('a supply gives its hero and item, unless the bench is full', () => {
  const run = open()
  meet(run, 'supply')
  const [, id] = run.offer!
  const items = run.inv.length
  run.board.bench.fill({ uid: 900, id: 'lablun', star: 1 })
  page.press('ArrowRight Enter')
  expect([names().at(-1), ...last()]).toEqual(['supply', 'Зона подготовки заполнена.', 'deny'])
  run.board.bench.fill(null)
  const { step } = run
  page.press('Enter')
  expect([names(), run.step, run.inv.length]).toEqual([['auto-chess board'], step + 1, items + 1])
  expect(yurmUnits(run).some(({ u }) => u.id === id)).toBe(true)
})

test('before a supply a full bench is told of, and a second press goes in', () => {
  const run = open('full')
  meet(run, 'supply')
  expect([names(), run.phase, ...last()]).toEqual([['auto-chess board'], 'prep', 'Мест нет. Ещё раз: всё равно начать', 'deny'])
  // Whoever has done something else meanwhile is told again.
  page.click(205, 90)
  page.press('Space')
  expect(run.phase).toBe('prep')
  page.press('Space')
  page.ui.update(0.05)
  expect([names().at(-1), run.phase]).toEqual(['supply', 'supply'])
})

test('who taps on into an offer neither takes nor leaves it unread', () => {
  const { ui } = page
  const tap = (code: string): void => {
    ui.root.dispatchEvent(new KeyboardEvent('keydown', { code }))
    for (let i = 0; i < 5; i++) ui.frame(ui.last + 50)
  }
  const run = open()
  meet(run, 'supply')
  const { step } = run
  for (const code of ['Escape', 'Enter', 'Escape', 'Enter']) tap(code)
  expect([names().at(-1), run.step]).toEqual(['supply', step])
  for (let i = 0; i < 5; i++) ui.frame(ui.last + 50)
  tap('Escape')
  expect(run.step).toBe(step + 1)
})

test('what a press leads to hears arrows at once, and an answer after a third of a second', () => {
  const { ui } = page
  const tap = (code: string, frames = 1): void => {
    ui.root.dispatchEvent(new KeyboardEvent('keydown', { code }))
    for (let i = 0; i < frames; i++) ui.frame(ui.last + 50)
  }
  const run = open()
  meet(run, 'supply')
  const { step } = run
  tap('ArrowRight', 7)
  expect(ui.top()?.sel).toBe(1)
  ui.game!.yurmStratQueue(run, 's', 0, step + 1)
  tap('Enter')
  expect([run.step, names().at(-1)]).toEqual([step + 1, 'strategy pick'])
  tap('ArrowLeft', 7)
  expect(ui.top()?.sel).toBe(2)
  tap('Enter')
  expect(names()).toEqual(['auto-chess board'])
  const [id] = run.shop
  tap('Digit1')
  expect([id, run.shop[0]]).toEqual([expect.any(String), null])
})

test('a box stays in the inventory until something of it is taken', () => {
  const run = open()
  const game = page.ui.game!
  const box = run.inv.findIndex(({ id }) => id === 'boxBasic')
  yurmOpenBox(game, box)
  page.ui.update(0.05)
  expect(names()).toEqual(['auto-chess board', 'choice'])
  page.press('Escape')
  page.ui.update(0.05)
  expect([names(), run.inv[box].id]).toEqual([['auto-chess board'], 'boxBasic'])
  yurmOpenBox(game, box)
  page.ui.update(0.05)
  const option = run.choice!.options[1] as { id: string }
  page.press('ArrowRight Enter')
  page.ui.update(0.05)
  expect([names(), run.inv.some(({ id }) => id === 'boxBasic'), run.inv.at(-1)?.id]).toEqual([
    ['auto-chess board'],
    false,
    option.id,
  ])
})

test('an order is taken, and the agency lends once on a plane', () => {
  const run = open('empty', { gold: 0 })
  stand(run, 'on', 'tiboth', 'gamagyn', 'blainupan')
  goTo(page.ui.game!, run, 'fight')
  const [, order] = run.bond.orders!
  page.press('KeyO KeyN')
  expect([run.gold, page.sounds.at(-1)]).toEqual([10, 'chest'])
  page.press('KeyN')
  expect(page.sounds.at(-1)).toBe('deny')
  page.press('ArrowRight Enter')
  expect([names(), run.bond.order]).toEqual([['auto-chess board'], order])
  // A click beside the window closes it.
  page.press('KeyO')
  page.click(20, 20)
  expect(names()).toEqual(['auto-chess board'])
})

test('the card of every unit can be read to its end, and tells of healing and shields where the unit gives them', () => {
  const run = open('full')
  const text = vi.spyOn(page.ui, 'text')
  for (const id of Object.keys(run.pool)) {
    text.mockClear()
    openYurmCard(page.ui, { id, star: 1 })
    page.ui.render()
    const rows = text.mock.calls.flatMap(([said, x]) => (x === 202 && ['Исцеление', 'Щит'].includes(said) ? said : []))
    expect(rows, id).toEqual({ l: ['Исцеление'], s: ['Щит'], a: [], p: [] }[UNITS[id].role])
    page.press('ArrowDown ArrowUp')
    page.ui.render()
    page.press('KeyC')
  }
  expect([names(), openYurmCard(page.ui, { id: 'nobody', star: 1 })]).toEqual([['auto-chess board'], undefined])
})
