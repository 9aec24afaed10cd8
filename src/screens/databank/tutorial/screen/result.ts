// The end of a trial on the screen: its reward, and the way into it again or back to the list.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { getLang, inLang } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { KeptPiece } from '../../../../shell/kept-piece.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rewardCell } from '../../../phone/events/rewards.ts'
import { drawWrapped } from '../../screen/panels.ts'
import { TRAINING_TRIALS } from '../content/trials.ts'
import { tutorialRetry } from '../trials.ts'
import { CELL, CELL_PITCH, cellsOf } from './parts.ts'
import { drawTutorialArt } from './pictures.ts'

const art = new KeptPiece()
const BUTTON = { w: 156, h: 28 }
const WINDOW = { x: 130, y: 74, w: 380, h: 322 }

/** The key that a label names in brackets is drawn as one. */
function keyButton(ui: UI, label: string, x: number, y: number, active: boolean, run: () => void): void {
  const [name = '', key = ''] = inLang(label).split(/ \[|\]/)
  const nameW = ui.measure(name)
  const left = Math.round(x + (BUTTON.w - nameW - 7 - ui.keycapWidth(key)) / 2)
  ui.button(x, y, BUTTON.w, BUTTON.h, '', run, { active })
  ui.text(name, left, y + 7, { col: active ? '#2e1d06' : C.cream, shadow: !active })
  ui.keycap(left + nameW + 7, y + 8, key)
}

export function drawTutorialResult(ui: UI, c: Context): void {
  const { tutorial: trial, win } = ui.bt?.result ?? {}
  if (!trial) return
  const { x, y, w, h } = WINDOW
  const middle = W / 2
  rect(c, 'rgba(2,3,12,0.7)', ui.left, 0, ui.vw, HGT)
  // Nothing that lies under the window can be clicked.
  ui.hit(ui.left, 0, ui.vw, HGT, () => {})
  ui.win(x, y, w, h, { title: win ? 'Испытание пройдено!' : 'Испытание прервано' })
  const picture = { x: x + 12, y: y + 16, w: w - 24, h: 130 }
  const whole = TRAINING_TRIALS.find(({ id }) => id === trial.id)
  if (whole) art.draw(ui, c, picture, [trial.id, getLang()], (own) => drawTutorialArt(ui, own, whole.art, picture, 260, whole))
  if (!win) rect(c, 'rgba(4,6,20,0.6)', picture.x, picture.y, picture.w, picture.h)
  ui.text(trial.title, middle, y + 156, { size: 16, bold: true, serif: true, align: 'center' })
  ui.text(trial.badge || 'Тактическая тренировка', middle, y + 179, { size: 10, align: 'center', col: C.sub })
  const tell = (text: string, top: number, col: string) =>
    drawWrapped(ui, text, { x: middle, y: top, w: w - 32 }, 14, { size: 11, align: 'center', col })
  if (win) {
    if (trial.firstWin) tell('Награда за первое прохождение:', y + 201, C.gold)
    else tell('Испытание успешно повторено (награда уже получена):', y + 201, C.sub)
    const cells = cellsOf(trial.reward)
    const left = middle - (CELL_PITCH * (cells.length - 1) + CELL) / 2
    for (const [i, [id, count]] of cells.entries()) rewardCell(ui, c, id, count, left + CELL_PITCH * i, y + 222, CELL)
  } else tell('Вы можете сразу повторить тренировку или вернуться к списку.', y + 212, C.cream)
  keyButton(ui, 'Повторить [R]', x + 24, y + h - 46, false, () => tutorialBattleRetry(ui))
  keyButton(ui, 'К списку [Enter]', x + w - 180, y + h - 46, true, () => ui.closeResult())
}

export function tutorialBattleRetry(ui: UI): void {
  ui.sfx('confirm')
  if (ui.game) tutorialRetry(ui.game)
  ui.drainGameEvents()
}
