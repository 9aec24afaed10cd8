// The end of a trial on the screen: its reward, and the way into it again or back to the list.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rewardCell } from '../../../phone/events/rewards.ts'
import { drawWrapped } from '../../screen/panels.ts'
import { tutorialRetry } from '../trials.ts'
import { CELL, CELL_PITCH, cellsOf } from './parts.ts'

const WINDOW = { x: 130, y: 100, w: 380, h: 280 }

export function drawTutorialResult(ui: UI, c: Context): void {
  const { tutorial: trial, win } = ui.bt?.result ?? {}
  if (!trial) return
  const { x, y, w, h } = WINDOW
  const middle = W / 2
  rect(c, 'rgba(2,3,12,0.7)', ui.left, 0, ui.vw, HGT)
  // Nothing that lies under the window can be clicked.
  ui.hit(ui.left, 0, ui.vw, HGT, () => {})
  ui.win(x, y, w, h, { title: win ? 'Испытание пройдено!' : 'Испытание прервано' })
  Gfx.menuIcon(c, 'tut_train', middle - 24, y + 26, 48, win ? C.gold : C.dim)
  ui.text(trial.title, middle, y + 84, { size: 16, bold: true, serif: true, align: 'center' })
  ui.text(trial.badge || 'Тактическая тренировка', middle, y + 108, { size: 10, align: 'center', col: C.sub })
  const tell = (text: string, top: number, col: string) =>
    drawWrapped(ui, text, { x: middle, y: top, w: w - 32 }, 14, { size: 11, align: 'center', col })
  if (win) {
    if (trial.firstWin) tell('Награда за первое прохождение:', y + 142, C.gold)
    else tell('Испытание успешно повторено (награда уже получена):', y + 142, C.sub)
    const cells = cellsOf(trial.reward)
    const left = middle - (CELL_PITCH * (cells.length - 1) + CELL) / 2
    for (const [i, [id, count]] of cells.entries()) rewardCell(ui, c, id, count, left + CELL_PITCH * i, y + 174, CELL)
  } else tell('Вы можете сразу повторить тренировку или вернуться к списку.', y + 160, C.cream)
  ui.button(x + 24, y + h - 46, 156, 28, 'Повторить [R]', () => tutorialBattleRetry(ui))
  ui.button(x + w - 180, y + h - 46, 156, 28, 'К списку [Enter]', () => ui.closeResult(), { active: true })
}

export function tutorialBattleRetry(ui: UI): void {
  ui.sfx('confirm')
  if (ui.game) tutorialRetry(ui.game)
  ui.drainGameEvents()
}
