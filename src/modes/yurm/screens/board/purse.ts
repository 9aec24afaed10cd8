// Coins, level and odds, and the inventory.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { yurmInv } from '../../items/inventory.ts'
import { yurmInterest, yurmNeed, yurmOdds } from '../../run/shop.ts'
import type { YurmRun } from '../../types.ts'
import { yurmItemIcon } from '../kit/items.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin, yurmCostChip, yurmSlot } from '../kit/widgets.ts'
import { openYurmStratList } from '../strats/conditions.ts'
import { press } from './actions.ts'
import type { YurmBoard } from './board.ts'
import { cursorFrame } from './cells.ts'
import { COUNT, cell, INV_ROW, type Place, samePlace } from './layout.ts'
import type { BoardView } from './view.ts'

const X = 490
const RIGHT = 624

function drawCoins({ ui, game }: YurmBoard, { run, node }: BoardView): void {
  yurmCoin(ui, 502, 60, 9)
  ui.text(String(run.gold), 517, 47, { size: 22, bold: true, serif: true, col: K.gold })
  ui.text(`+${yurmInterest(game, run.gold, run)} %`, RIGHT, 48, { size: 11, align: 'right', col: C.ok })
  const streak = `${t('серия', 'streak')} ${run.streak}${node.streak > 0 ? ` +${node.streak}` : ''}`
  ui.text(streak, RIGHT, 62, { size: 10, align: 'right', col: run.streak ? C.cream : C.sub })
}

function drawLevel({ ui }: YurmBoard, run: YurmRun): void {
  const need = yurmNeed(run)
  ui.text(`Уровень ${run.lvl}`, X, 80, { size: 11, bold: true })
  ui.text(need ? `${run.exp} / ${need}` : 'наибольший', RIGHT, 81, { size: 10, align: 'right', col: C.sub })
  ui.bar(492, 97, 130, 4, need ? run.exp / need : 1, '#80c0ff')
  yurmOdds(run).forEach(({ cost, v }, i) => {
    yurmCostChip(ui, X + 28 * i, 108, cost)
    ui.text(String(v), X + 14 + 28 * i, 110, { size: 8 })
  })
}

function drawSlot(board: YurmBoard, c: Context, { run, suits }: BoardView, i: number): void {
  const { ui, cur, drag } = board
  const at: Place = { zone: 'inv', i }
  const box = cell('inv', i)
  const { x, y, w } = box
  const item = board.invAt(run, i)
  const dragged = !!drag?.moved
  const lit = samePlace(cur, at) && !dragged
  if (item && !(dragged && board.grips(drag, item, 'item'))) {
    yurmItemIcon(ui, c, item, x, y, w, { rec: !!suits[item.id], ...(lit && { border: '#ffffff' }) })
    if (board.grips(board.held, item, 'item')) rect(c, 'rgba(255, 212, 113, 0.4)', x, y, w, w)
  } else yurmSlot(ui, c, x, y, w, '', lit)
  if (lit) cursorFrame(board, box)
  ui.hit(x, y, w, w, (button, p) => press(board, run, at, button, p), { drags: !!item })
}

export function drawPurse(board: YurmBoard, c: Context, view: BoardView): void {
  const { ui, game } = board
  const { run } = view
  ui.win(482, 42, 150, 252)
  drawCoins(board, view)
  drawLevel(board, run)
  board.scrollInv(run, 0)
  const count = yurmInv(game, run).length
  const rows = Math.ceil(count / INV_ROW)
  const seen = COUNT.inv / INV_ROW
  ui.text(`Инвентарь ${count}`, X, 134, { size: 10, bold: true, col: K.gold })
  if (rows > seen)
    ui.text(`${board.invTop + 1}-${board.invTop + seen} / ${rows}`, RIGHT, 134, { size: 9, align: 'right', col: C.sub })
  ui.wheelZone(482, 150, 150, 86, (step) => board.scrollInv(run, step))
  for (let i = 0; i < COUNT.inv; i++) drawSlot(board, c, view, i)
  const note = { size: 8, col: C.sub, within: RIGHT - X + 4 }
  ui.text('Тяните на героя или на предмет.', X, 239, note)
  ui.text('I: инвентарь, Enter: взять', X, 250, note)
  const conditions = (): void => {
    ui.sfx('select')
    openYurmStratList(ui)
  }
  ui.button(490, 266, 134, 20, 'Условия партии · T', conditions, { size: 10 })
}
