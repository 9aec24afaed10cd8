// The small windows about the account: some text and two buttons, of which the second is the way out.
import type { Context } from '../../art/canvas.ts'
import { HGT, W } from '../constants.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import { shadeStage } from '../stage.ts'
import type { UI, Zone } from '../ui.ts'
import type { Hint } from '../widgets/marks.ts'

export interface AccountDialog {
  title: string
  w: number
  h: number
  /** The button that is selected first. */
  sel: number
  buttons: readonly [yes: string, no: string]
  hints: readonly Hint[]
  /** Paints what stands over the buttons. */
  body(c: Context, box: Zone): void
  yes(): void
  no(): void
}

const BUTTON = { w: 150, h: 26, gap: 16 }

/** `marks` tell the screen from others. */
export function openAccountDialog<Marks extends object>(ui: UI, dialog: AccountDialog, marks: Marks): OpenScreen<Screen & Marks> {
  const { title, w, h, buttons, hints, body } = dialog
  const box = { x: Math.round((W - w) / 2), y: Math.round((HGT - h) / 2), w, h }
  const press = (i: number): void => {
    screen.sel = i
    if (i) dialog.no()
    else dialog.yes()
  }
  const base: Screen = {
    still: true,
    asks: true,
    draw: (c) => {
      shadeStage(ui, c, 0.45)
      ui.win(box.x, box.y, w, h, { title, alpha: 1 })
      body(c, box)
      const left = W / 2 - BUTTON.w - BUTTON.gap / 2
      buttons.forEach((label, i) => {
        const x = left + i * (BUTTON.w + BUTTON.gap)
        // The way out is selected first where the other button can't be taken back.
        const look = { active: screen.sel === i, bold: !i, spends: i < dialog.sel }
        ui.button(x, box.y + h - 62, BUTTON.w, BUTTON.h, label, () => press(i), look)
      })
      ui.hints(hints, W / 2, box.y + h - 24, { align: 'center' })
    },
    key: (key) => {
      if (key === 'left' || key === 'right') {
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      } else if (key === 'ok') press(screen.sel)
      else if (key === 'back') dialog.no()
    },
  }
  const screen = ui.push({ ...base, ...marks, sel: dialog.sel })
  return screen
}
