// The keys of the board.
import { isDirection, type Key } from '../../../../shell/keys.ts'
import type { Dir } from '../../../../world/map-def.ts'
import { yurmOpenBox } from '../../items/inventory.ts'
import { ITEMS } from '../../items/table.ts'
import { yurmLaiduthSlots } from '../../special/state.ts'
import type { YurmRun } from '../../types.ts'
import { openYurmCard } from '../nodes/unit-card.ts'
import { openYurmStratList } from '../strats/conditions.ts'
import {
  buy,
  buyExp,
  dropHeld,
  go,
  harvest,
  itemSay,
  leave,
  lock,
  openOrders,
  place,
  pressLaiduth,
  refresh,
  sellAt,
} from './actions.ts'
import type { YurmBoard } from './board.ts'
import { bondKey } from './bond-panel.ts'
import { COUNT, INV_ROW, onBoard, ZONES } from './layout.ts'
import { closeReceipt } from './receipt.ts'

type Action = (board: YurmBoard, run: YurmRun) => void

/** Goes to a slot, or back to the shop from its row. */
const jump =
  (zone: 'inv' | 'bench', toShop: (board: YurmBoard) => boolean): Action =>
  (board) => {
    if (toShop(board)) board.point('shop', 0)
    else board.point(zone, 0)
    board.ui.sfx('select')
  }

const open =
  (screen: (board: YurmBoard) => void): Action =>
  (board) => {
    board.ui.sfx('select')
    screen(board)
  }

const ACTIONS: Readonly<Record<string, Action>> = {
  Space: go,
  KeyF: buyExp,
  KeyH: harvest,
  KeyO: openOrders,
  KeyR: refresh,
  KeyL: lock,
  KeyB: open((board) => {
    board.bondInfo = {}
  }),
  KeyT: open(({ ui }) => openYurmStratList(ui)),
  KeyC: (board, run) => {
    const unit = board.unitAt(run)
    if (unit) openYurmCard(board.ui, unit)
    else board.ui.sfx('deny')
  },
  KeyI: jump('inv', ({ cur }) => cur.zone === 'inv'),
  Tab: jump('bench', ({ cur }) => cur.zone !== 'shop'),
  Delete: (board, run) => {
    const { zone } = board.cur
    if (zone === 'laiduth') pressLaiduth(board, run, 2)
    else if (zone !== 'shop') sellAt(board, run, board.cur)
  },
  KeyX: (board) => {
    board.held = undefined
    place(board)
  },
}

export function boardKey(board: YurmBoard, run: YurmRun, key: Key | undefined, code: string): void {
  const card = /^Digit([1-5])$/.exec(code)
  if (board.receipt) closeReceipt(board)
  else if (board.bondInfo) bondKey(board, run, key, code)
  else if (card) {
    board.point('shop', Number(card[1]) - 1)
    buy(board, board.cur.i)
  } else if (ACTIONS[code]) ACTIONS[code](board, run)
  else if (isDirection(key)) {
    if (board.cur.zone === 'inv') moveInInventory(board, run, key)
    else move(board, run, key)
  } else if (key === 'ok') confirm(board, run)
  else if (key !== 'back') return
  else if (board.held) {
    board.held = undefined
    board.ui.sfx('cancel')
  } else leave(board)
}

/** Left and right stay in the row; up and down scroll at its ends. */
function moveInInventory(board: YurmBoard, run: YurmRun, dir: Dir): void {
  const { i } = board.cur
  const [column, row] = [i % INV_ROW, Math.floor(i / INV_ROW)]
  if (dir === 'left' || dir === 'right') {
    board.point('inv', row * INV_ROW + ((column + (dir === 'left' ? INV_ROW - 1 : 1)) % INV_ROW))
  } else {
    const to = i + (dir === 'up' ? -INV_ROW : INV_ROW)
    if (to < 0 || to >= COUNT.inv) board.scrollInv(run, dir === 'up' ? -1 : 1)
    else board.point('inv', to)
  }
  board.ui.sfx('select')
}

/** The cursor outside the inventory. The dog sits left of the bench. */
function move(board: YurmBoard, run: YurmRun, dir: Dir): void {
  const { cur, ui } = board
  ui.sfx('select')
  const across = dir === 'left' || dir === 'right'
  const pet = cur.zone === 'laiduth'
  if (across && pet) {
    if (dir === 'right') board.point('bench', 0)
    return
  }
  const from = pet ? { zone: 'bench' as const, i: 0 } : cur
  const count = COUNT[from.zone]
  if (dir === 'left' && from.zone === 'bench' && !from.i && yurmLaiduthSlots(run) > 0) return board.point('laiduth', 0)
  if (across) return board.point(from.zone, (from.i + (dir === 'left' ? count - 1 : 1)) % count)
  const row = (ZONES.indexOf(from.zone) + (dir === 'up' ? ZONES.length - 1 : 1)) % ZONES.length
  const zone = ZONES[row]
  board.point(zone, Math.round((from.i * (COUNT[zone] - 1)) / Math.max(1, count - 1)))
}

/** Picks up, puts down, buys or opens. */
function confirm(board: YurmBoard, run: YurmRun): void {
  const { cur, game, ui } = board
  if (cur.zone === 'shop') {
    board.held = undefined
    return buy(board, cur.i)
  }
  if (cur.zone === 'laiduth') return pressLaiduth(board, run, 0)
  if (board.held) return dropHeld(board, run, cur)
  const item = cur.zone === 'inv' ? board.invAt(run, cur.i) : undefined
  if (item && ITEMS[item.id].on === 'self') return itemSay(board, yurmOpenBox(game, board.invIndex(cur.i)))
  const unit = onBoard(cur) ? run.board[cur.zone][cur.i] : undefined
  if (item) board.held = { kind: 'item', uid: item.uid }
  else if (unit) board.held = { kind: 'unit', uid: unit.uid }
  else return ui.sfx('deny')
  ui.sfx('select')
}
