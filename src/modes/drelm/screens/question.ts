import { HGT, W } from '../../../shell/constants.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { TALE } from './marks.ts'

const BOX = 340
const BUTTON = { w: 150, h: 28 }

export function openDrelmSure(ui: UI, title: string, text: string, yes: string, run: () => void): void {
  const answer = (i: number): void => {
    ui.drop(screen)
    if (i) ui.sfx('cancel')
    else run()
  }
  const screen = ui.push({
    name: 'tale question',
    asks: true,
    pause: true,
    drelm: true,
    sel: 1,
    still: true,
    draw: (c) => {
      const lines = ui.wrap(text, 300)
      const h = 96 + 15 * lines.length
      const [x, y] = [(W - BOX) / 2, Math.round((HGT - h) / 2)]
      shadeStage(ui, c, 0.4)
      ui.hit(0, 0, W, HGT, () => {})
      ui.win(x, y, BOX, h, { title, border: TALE.red, alpha: 1 })
      lines.forEach((line, i) => {
        ui.text(line, W / 2, y + 26 + 15 * i, { align: 'center' })
      })
      for (const [i, label] of [yes, 'Отмена'].entries()) {
        const chosen = i === screen.sel
        ui.button(x + 15 + 160 * i, y + h - 44, BUTTON.w, BUTTON.h, label, () => answer(i), { active: chosen, bold: chosen })
      }
    },
    key: (key) => {
      if (key === 'left' || key === 'right') {
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      } else if (key === 'ok') answer(screen.sel)
      else if (key === 'back') answer(1)
    },
  })
}
