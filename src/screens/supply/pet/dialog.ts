// The dialog in which a pet is bought, and then asked to come along.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawLines } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { pushDialog } from '../hub/parts.ts'
import { buyPet, setPet } from './owning.ts'
import { blitPet, petCanvas } from './sprites.ts'
import { PETS } from './table.ts'

const BOX = { x: W / 2 - 190, y: 150, w: 380, h: 160 }
const TEXT_X = BOX.x + 102
const HEADING = { bold: true, col: C.gold }
const ANSWERS = { offer: ['Купить', 'Отмена'], bought: ['Взять с собой', 'Позже'] }

function drawOffer(ui: UI, id: string): void {
  const { name, price } = PETS[id]
  ui.text(t(`Купить: ${name}?`, `Buy ${name}?`), TEXT_X, BOX.y + 24, HEADING)
  ui.text('Цена:', TEXT_X, BOX.y + 48, { size: 11, col: C.sub })
  ui.money(TEXT_X + 38, BOX.y + 47, 'jade', price, { col: C.gold })
  ui.text(`Останется ${fmt(ui.game!.state.jade - price)} нефрита`, TEXT_X, BOX.y + 68, { size: 10, col: C.dim })
}

function drawWelcome(ui: UI, id: string): void {
  const { name } = PETS[id]
  const lines = ui.wrap('Взять её с собой сейчас? Отпустить или позвать её можно в Снабжении, раздел «Питомцы».', 262, 11)
  ui.text(t(`${name} теперь в экипаже.`, `${name} has joined the crew.`), TEXT_X, BOX.y + 24, HEADING)
  drawLines(ui, lines, TEXT_X, BOX.y + 46, 14, { size: 11, col: C.sub })
}

export function openPetBuy(ui: UI, id: string): void {
  let done = false
  let sel = 0
  const answer = (button: number): void => {
    sel = button
    if (button) ui.pop()
    else if (done) {
      takePet(ui, id, 'confirm')
      ui.drop(screen)
    } else if (buyPet(ui.game!, id)) {
      done = true
      ui.sfx('meow')
    } else refuse(ui, 'Не хватает звёздного нефрита.')
  }
  const draw = (c: Context): void => {
    const { x, y, w, h } = BOX
    ui.win(x, y, w, h, { title: done ? 'Новый питомец' : 'Покупка питомца' })
    rect(c, 'rgba(60, 36, 30, 0.9)', x + 16, y + 20, 72, 72)
    blitPet(c, petCanvas(id, 'front', done ? 'happy' : 'sit'), x + 52, y + 20, 4)
    if (done) drawWelcome(ui, id)
    else drawOffer(ui, id)
    ANSWERS[done ? 'bought' : 'offer'].forEach((label, i) => {
      ui.button(x + 30 + 180 * i, y + 120, 140, 26, label, () => answer(i), { active: i === sel })
    })
  }
  const press = (key: Key | undefined): void => {
    if (key === 'back') ui.pop()
    else if (key === 'ok') answer(sel)
    else if (key === 'left' || key === 'right') {
      sel = 1 - sel
      ui.sfx('select')
    }
  }
  const screen = pushDialog(ui, 'pet-buy', draw, press, () => (done ? 'bought' : null))
}

export function takePet(ui: UI, id: string, sound: 'meow' | 'confirm'): void {
  const { name } = PETS[id]
  setPet(ui.game!, id)
  ui.sfx(sound)
  ui.toast(t(`${name} пойдёт за отрядом.`, `${name} will follow the party.`))
}
