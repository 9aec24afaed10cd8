// What follows the pointer while it is dragged.
import type { Context } from '../../../../art/canvas.ts'
import { moving } from '../../../../shell/kept-page.ts'
import { yurmInv } from '../../items/inventory.ts'
import { yurmUnits } from '../../run/roster.ts'
import type { YurmRun } from '../../types.ts'
import { yurmItemIcon } from '../kit/items.ts'
import { yurmCell } from '../kit/widgets.ts'
import type { YurmBoard } from './board.ts'
import { cell, dropZone } from './layout.ts'

const UNIT = 44
const ITEM = 28

export const drawDrag = (board: YurmBoard, c: Context, run: YurmRun): void => moving(() => drawGhost(board, c, run))

function drawGhost({ ui, game, drag }: YurmBoard, c: Context, run: YurmRun): void {
  if (!drag?.moved) return
  const { kind, uid, p, lift } = drag
  const target = dropZone(drag)
  if (target && target.zone !== 'shop') {
    const { x, y, w, h } = cell(target.zone, target.i)
    ui.frameLine(x - 3, y - 3, w + 6, h + 6, '#ffffff')
  }
  c.globalAlpha = kind === 'item' ? 0.85 : 0.8
  const item = kind === 'item' && yurmInv(game, run).find((one) => one.uid === uid)
  const unit = kind === 'unit' && yurmUnits(run).find(({ u }) => u.uid === uid)?.u
  if (item) yurmItemIcon(ui, c, item, Math.round(p.x - ITEM / 2), Math.round(p.y - lift - ITEM / 2), ITEM)
  if (unit) yurmCell(ui, c, unit, Math.round(p.x - UNIT / 2), Math.round(p.y - lift - UNIT / 2), UNIT)
  c.globalAlpha = 1
}
