import { afterEach, expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { untilRead, useUi } from '../../../../shell/test-ui.ts'
import { listenToPicture } from '../../../../shell/touch/picture.ts'
import type { Point } from '../../../../shell/ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmItem } from '../../items/inventory.ts'
import { yurm, yurmRun } from '../../run/record.ts'
import { yurmDeployed, yurmUnits } from '../../run/roster.ts'
import { stand } from '../../test-run.ts'
import type { YurmOutcome, YurmRun } from '../../types.ts'
import { endShown } from '../battle/test-fights.ts'
import { type BoardFill, startRun } from '../test-board.ts'
import type { YurmBoard } from './board.ts'
import { openYurmBoard } from './doors.ts'
import { type BoardZone, cell } from './layout.ts'

const page = useUi()
const names = () => page.ui.screens.map(({ name }) => name)
const last = () => [page.toasts().at(-1), page.sounds.at(-1)]

afterEach(() => document.body.replaceChildren())

function begin(): void {
  const { ui } = page
  const game = richGame()
  ui.game = game
  ui.enterField()
  yurm(game).speedAsked = true
}

function open(fill: BoardFill, more: Partial<YurmRun> = {}): { board: YurmBoard; run: YurmRun } {
  begin()
  const run = startRun(page.ui, fill, more)
  const board = openYurmBoard(page.ui)
  page.ui.toasts = []
  return { board, run }
}

function middle(zone: BoardZone, i: number): Point {
  const { x, y, w, h } = cell(zone, i)
  return { x: x + w / 2, y: y + h / 2 }
}

type Place = readonly [zone: BoardZone, i: number]

/** With the mouse. */
function drag(from: Place, to: Place): void {
  const { ui } = page
  const [start, end] = [middle(...from), middle(...to)]
  page.click(start.x, start.y)
  const { move, drop } = ui.drag!
  ui.drag = undefined
  ui.handle(() => move(end))
  ui.handle(() => drop!(end))
}

/** From the terminal in the train to a board that waits for nothing. */
function enterByTerminal(): YurmRun {
  const { ui } = page
  begin()
  const game = ui.game!
  game.runScript('exp_lab_yurm')
  for (let n = 0; n < 6 && !ui.screens.length; n++) {
    page.press('Enter')
    ui.update(0.05)
  }
  expect([names(), game.busy()]).toEqual([['auto-chess hub'], true])
  // The mode, the rank, and the rivals.
  page.press('Enter Enter Enter Enter')
  ui.update(0.05)
  expect(names()).toEqual(['auto-chess hub', 'auto-chess board', 'environment pick'])
  page.press('Enter')
  ui.update(0.05)
  expect(names()).toEqual(['auto-chess hub', 'auto-chess board'])
  ui.toasts = []
  return yurmRun(game)!
}

/** The node's fight is won, and its receipt lies on the board. */
function winNode(): void {
  const { ui } = page
  const game = ui.game!
  // The scene at the terminal has gone on.
  expect([names(), ui.mode, game.script]).toEqual([[], 'battle', null])
  game.battle!.start()
  endShown(ui, true)
  for (let n = 0; n < 5 && !ui.screens.length; n++) page.press('Enter')
  ui.update(0.05)
  const board = ui.top() as unknown as YurmBoard
  expect([names(), board.receipt?.r.win]).toEqual([['auto-chess board'], true])
  ui.render()
  page.press('Enter')
  expect(board.receipt).toBeUndefined()
}

test('a node is played with keys alone, from the terminal to the receipt', () => {
  const errors = vi.spyOn(console, 'error')
  const run = enterByTerminal()
  const [id] = run.shop
  const { gold } = run
  // Buys the first card and puts it on the field.
  page.press('Digit1 Tab KeyX')
  expect([run.gold < gold, yurmDeployed(run).length]).toEqual([true, 3])
  expect(yurmUnits(run).some(({ u }) => u.id === id)).toBe(true)
  page.press('Space')
  winNode()
  expect([run.node, errors.mock.calls]).toEqual([1, []])
  page.press('Escape')
  expect(names()).toEqual(['auto-chess hub'])
  page.press('Escape')
  expect([names(), page.ui.game!.busy()]).toEqual([[], false])
})

test('a node is played with the mouse alone', () => {
  const run = enterByTerminal()
  run.lvl = 6
  const buy = middle('shop', 0)
  page.click(buy.x, buy.y)
  const unit = run.board.bench.find((one) => one)!
  drag(['bench', run.board.bench.indexOf(unit)], ['off', 8])
  expect([run.board.off[8], run.board.bench.every((one) => !one)]).toEqual([unit, true])
  drag(['off', 8], ['shop', 3])
  expect([run.board.off[8], last()]).toEqual([null, ['Продано за 1', 'coin']])
  page.click(557, 464)
  winNode()
})

test('a node is played with a finger: what can be held is dragged, the rest scrolls', () => {
  const run = enterByTerminal()
  const { ui } = page
  run.lvl = 6
  vi.stubGlobal('zlkui', ui)
  document.body.append(ui.root)
  listenToPicture(ui.root)
  const touch = (type: string, { x, y }: Point): void => {
    const { left, top, width, height } = ui.canvas.getBoundingClientRect()
    const at = { clientX: left + ((x + ui.ox()) * width) / ui.vw, clientY: top + (y * height) / 480 }
    const finger = new Touch({ identifier: 1, target: ui.canvas, ...at })
    const targetTouches = type === 'touchend' ? [] : [finger]
    ui.canvas.dispatchEvent(new TouchEvent(type, { targetTouches, changedTouches: [finger], bubbles: true, cancelable: true }))
  }
  const swipe = (...points: Point[]): void => {
    ui.render()
    untilRead(ui)
    touch('touchstart', points[0])
    for (const point of points.slice(1)) touch('touchmove', point)
    touch('touchend', points.at(-1)!)
  }
  swipe(middle('shop', 1))
  const i = run.board.bench.findIndex((one) => one)
  const unit = run.board.bench[i]
  swipe(middle('bench', i), middle('bench', 9), middle('off', 7))
  expect([unit, run.board.off[7]]).toEqual([expect.anything(), unit])
  // The picture hangs above the finger, over the bench, while the finger lies on the shop; then over the shop itself.
  const below = ({ x, y }: Point): Point => ({ x, y: y + 36 })
  swipe(middle('off', 7), middle('off', 5), below(middle('bench', 4)))
  expect(run.board.bench[4]).toBe(unit)
  swipe(middle('bench', 4), middle('off', 5), below(middle('shop', 2)))
  expect([yurmUnits(run).some(({ u }) => u === unit), last()]).toEqual([false, ['Продано за 1', 'coin']])
  // An item joins the one that its picture lies on, though the finger lies on another. A tap that slips aside joins nothing.
  run.inv = ['knife', 'pistol', 'star', 'star', 'star', 'star', 'flower'].map((id) => yurmItem(run, id))
  const { x, y } = middle('inv', 6)
  swipe({ x, y }, { x: x + 13, y })
  swipe(middle('inv', 0), middle('off', 5), below(middle('inv', 1)))
  expect(run.inv.map(({ id }) => id)).toEqual(['weaponMaster', 'star', 'star', 'star', 'star', 'flower'])
  swipe({ x: 557, y: 464 })
  winNode()
})

test('beside the keys of a phone, the offers are kept and refreshed side by side', () => {
  const { run } = open('middling')
  const keys = document.createElement('div')
  keys.className = 'touch'
  document.body.append(keys)
  const { gold } = run
  for (const y of [316, 348]) page.click(606, y)
  expect([run.lock, run.gold, page.sounds.slice(-2)]).toEqual([false, gold, ['confirm', 'cancel']])
  page.click(550, 348)
  expect(run.gold).toBe(gold - 2)
  // Their "OK" buys, and starts nothing.
  const text = vi.spyOn(page.ui, 'text')
  page.colour(0, 0)
  expect(text.mock.calls.flatMap(([said]) => (said === 'OK' || said === 'Space' ? said : []))).toEqual(['OK', 'Space'])
})

test('what is in hand stays in hand, however the inventory scrolls', () => {
  const { board, run } = open('full')
  const { ui } = page
  const id = run.inv[0].id
  const uid = run.inv[0].uid
  const target = run.board.on[1]!
  expect([id, target.items]).toEqual(['knife', undefined])
  page.press('KeyI Enter ArrowDown ArrowDown ArrowDown ArrowDown')
  expect(board.invTop).toBe(2)
  const { x, y } = middle('on', 1)
  page.click(x, y)
  expect([target.items?.map((item) => item.uid), run.inv.some((item) => item.uid === uid)]).toEqual([[uid], false])
  expect(ui.drag).toBeUndefined()
})

test('every refusal says why', () => {
  const { board, run } = open('middling')
  const { ui } = page
  const cases: readonly (readonly [change: Partial<YurmRun>, keys: string, toast: string | undefined])[] = [
    [{ gold: 0 }, 'Digit1', 'Не хватает монет.'],
    [{ gold: 0 }, 'KeyR', 'Не хватает монет.'],
    [{ gold: 0 }, 'KeyF', 'Не хватает монет.'],
    [{ noBuy: 99 }, 'KeyR', 'Условия партии этого сейчас не дают.'],
    [{ noBuy: 0, gold: 50, lvl: 10 }, 'KeyF', 'Уровень уже наибольший.'],
    [{ lvl: 5 }, 'Tab KeyX', 'Команда заполнена. С новым уровнем в ней станет больше мест.'],
    [{ phase: 'replay' }, 'KeyR', 'Пока бой переигрывается, магазин, опыт и продажа закрыты.'],
    [{}, 'Delete', 'Пока бой переигрывается, магазин, опыт и продажа закрыты.'],
    [{ phase: 'prep', node: 3, shop: [null] }, 'KeyH', undefined],
    [{}, 'Digit1', undefined],
  ]
  for (const [change, keys, toast] of cases) {
    ui.toasts = []
    Object.assign(run, change)
    page.press(keys)
    expect([keys, ...last()]).toEqual([keys, toast, 'deny'])
  }
  run.board.on.fill(null)
  page.press('Space')
  expect(last()).toEqual(['Поставьте на поле хотя бы одного героя.', 'deny'])
  expect(board.receipt).toBeUndefined()
})

test('the bond panel keeps clicks from the board under it', () => {
  const { board, run } = open('full', { gold: 90 })
  const shop = [...run.shop]
  page.press('KeyB')
  const { x, y } = middle('shop', 2)
  page.click(x, y)
  expect([run.shop, board.bondInfo]).toEqual([shop, {}])
  page.press('ArrowUp')
  expect(board.bondInfo?.k).toBeTypeOf('string')
  // Its button in the top bar closes it.
  page.click(580, 17)
  expect(board.bondInfo).toBeUndefined()
})

test('on a node for rewards with orders, both the harvest and the order can be clicked', () => {
  const { board, run } = open('empty', { harvest: 1 })
  stand(run, 'on', 'tiboth', 'blainupan')
  run.bond.orders = ['fast', 'breaks', 'noNear']
  page.click(440, 464)
  expect([names(), board.receipt]).toEqual([['auto-chess board', 'orders'], undefined])
  page.press('Escape')
  page.click(376, 464)
  expect(board.receipt?.r.harvest).toBe(true)
})

test('a debt is on one receipt only, and what waits comes after it', () => {
  const { board, run } = open('middling', { debtPaid: { gold: 9, hp: 0 } })
  const { ui } = page
  const out = { kind: 'fight', win: true, node: 4, interest: 2, ores: [], total: 7 } as unknown as YurmOutcome
  ui.yurmAfterBattle({ yurm: out })
  Object.assign(run, { phase: 'lost', fight: { progress: 0.4 } })
  page.sounds.length = 0
  for (let n = 0; n < 10; n++) ui.update(0.05)
  expect([board.receipt?.debt, run.debtPaid, names()]).toEqual([{ gold: 9, hp: 0 }, undefined, ['auto-chess board']])
  expect(page.sounds).toEqual(['coin', 'coin', 'coin'])
  page.press('Enter')
  ui.update(0.05)
  expect(names()).toEqual(['auto-chess board', 'auto-chess defeat'])
  page.press('Escape Enter')
  expect([names(), run.phase]).toEqual([['auto-chess board'], 'replay'])
})

test('two clicks place a hero of the bench and open a box; one only points', () => {
  const { board, run } = open('middling', { lvl: 6 })
  const { ui } = page
  const click = (...place: Place): void => {
    const { x, y } = middle(...place)
    page.click(x, y)
    const { drop } = ui.drag!
    ui.drag = undefined
    ui.handle(() => drop!({ x, y }))
  }
  const hero = run.board.bench[0]
  click('bench', 0)
  click('bench', 1)
  expect([run.board.bench[0], board.cur]).toEqual([hero, { zone: 'bench', i: 1 }])
  click('bench', 0)
  const { x, y } = middle('bench', 0)
  page.click(x, y)
  expect([[...run.board.on, ...run.board.off].includes(hero), ui.drag]).toEqual([true, undefined])
  const box = run.inv.findIndex(({ id }) => id === 'boxBasic')
  click('inv', box)
  const slot = middle('inv', box)
  page.click(slot.x, slot.y)
  expect([run.choice?.options.length, names().at(-1)]).toEqual([3, 'choice'])
})
