// The way back to the title.
import { C, W } from '../../../shell/constants.ts'
import { autosaveTaken, nothingHappened, writeSave } from '../../../shell/saves/slots.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawNiche, NICHE } from '../../../shell/widgets/niche.ts'

const BOX = { x: (W - 440) / 2, y: 164, w: 440, h: 152 }

/** Leaves the game for the title. What can't be stored is lost only when the player says so twice. */
export function confirmTitle(ui: UI): void {
  let refused = false
  const leave = (): void => {
    if (!refused && !nothingHappened(ui) && !writeSave(ui, 'auto')) {
      refused = true
      screen.sel = 1
      ui.sfx('deny')
      return
    }
    ui.screens = []
    ui.dlg = undefined
    ui.game = undefined
    ui.mode = 'title'
    ui.audio.music('menu')
  }
  const look = ui.game && ui.playerLook(ui.game)
  const actions = [leave, () => void ui.pop()]
  const screen = ui.push({
    name: 'leave',
    draw: (c) => {
      const lines = refused
        ? [
            autosaveTaken(ui) ? 'В «Авто» теперь игра из другого окна.' : 'Записать игру в «Авто» не удалось.',
            'Если выйти, прогресс пропадёт.',
          ]
        : ['Выйти в главное меню? Текущий прогресс', 'запишется только в «Авто».']
      shadeStage(ui, c, 0.4)
      ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Главное меню' })
      if (look) drawNiche(ui, c, look, BOX.x, BOX.y + 18, BOX.h - 30)
      const left = BOX.x + NICHE.w + 20
      ui.text(lines[0], left, BOX.y + 34, { col: refused ? C.bad : C.cream })
      ui.text(lines[1], left, BOX.y + 54, { col: refused ? C.sub : C.cream })
      const labels = ['Выйти', 'Остаться']
      labels.forEach((label, i) => {
        const choose = (): void => {
          screen.sel = i
          actions[i]()
        }
        ui.button(left + 148 * i, BOX.y + BOX.h - 44, 138, 28, label, choose, { active: screen.sel === i })
      })
    },
    key: (key) => {
      if (key === 'left' || key === 'right') {
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      } else if (key === 'ok') actions[screen.sel]()
      else if (key === 'back') ui.pop()
    },
  })
}
