// The small windows about the account: the conductor, some text and two buttons, of which the second is the way out.
import type { Context } from '../../art/canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { HGT, W } from '../constants.ts'
import type { OpenScreen, Screen } from '../screen.ts'
import { shadeStage } from '../stage.ts'
import type { UI, Zone } from '../ui.ts'
import type { Hint } from '../widgets/marks.ts'
import { drawNiche, NICHE } from '../widgets/niche.ts'

export interface AccountDialog {
  title: string
  /** Beside the conductor. */
  w: number
  h: number
  /** The button that is selected first. */
  sel: number
  buttons: readonly [yes: string, no: string]
  hints: readonly Hint[]
  /** Paints what stands over the buttons, in the part of the window that is free. */
  body(c: Context, box: Zone): void
  yes(): void
  no(): void
}

const BUTTON = { w: 150, h: 26, gap: 16 }

/** `marks` tell the screen from others. */
export function openAccountDialog<Marks extends object>(ui: UI, dialog: AccountDialog, marks: Marks): OpenScreen<Screen & Marks> {
  const { title, w, h, buttons, hints, body } = dialog
  const box = { x: Math.round((W - w + NICHE.w) / 2), y: Math.round((HGT - h) / 2), w, h }
  const middle = box.x + w / 2
  const press = (i: number): void => {
    screen.sel = i
    if (i) dialog.no()
    else dialog.yes()
  }
  const base: Screen = {
    still: true,
    draw: (c) => {
      shadeStage(ui, c, 0.45)
      ui.win(box.x - NICHE.w, box.y, w + NICHE.w, h, { title })
      drawNiche(ui, c, lookOf('hidreskan', ui.game), box.x - NICHE.w, box.y + 18, h - 30)
      body(c, box)
      const left = middle - BUTTON.w - BUTTON.gap / 2
      buttons.forEach((label, i) => {
        const x = left + i * (BUTTON.w + BUTTON.gap)
        ui.button(x, box.y + h - 62, BUTTON.w, BUTTON.h, label, () => press(i), { active: screen.sel === i, bold: !i })
      })
      ui.hints(hints, middle, box.y + h - 24, { align: 'center' })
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
