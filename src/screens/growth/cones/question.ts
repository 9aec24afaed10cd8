// The box that asks before cones or items are spent: a body, and two buttons of which the right one refuses.
import type { Context } from '../../../art/canvas.ts'
import { HGT, W } from '../../../shell/constants.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'

export interface Question {
  name: string
  title: string
  w: number
  h: number
  /** Draws between the title and the buttons; (x, y) is the corner of the box. */
  body(c: Context, x: number, y: number): void
  /** The left button, and what it does once the box has gone. */
  label: string
  agree(): void
  /** Starts on the refusal. */
  wary?: boolean
  /** The refusing button closes the box without a sound. */
  quiet?: boolean
}

const BUTTON = { w: 120, h: 26, gap: 16 }

/** Dims the stage and draws a titled window in its middle; returns the window's corner. */
export function drawBox(ui: UI, c: Context, title: string, w: number, h: number): [x: number, y: number] {
  const [x, y] = [Math.round((W - w) / 2), Math.round((HGT - h) / 2)]
  shadeStage(ui, c, 0.35)
  ui.win(x, y, w, h, { title, alpha: 1 })
  return [x, y]
}

export function ask(ui: UI, { name, title, w, h, body, label, agree, wary, quiet }: Question): void {
  const answer = (button: number): void => {
    if (button === 0 || quiet) ui.drop(screen)
    else ui.pop()
    if (button === 0) agree()
  }
  const screen = ui.push({
    name,
    sel: wary ? 1 : 0,
    draw: (c) => {
      const [x, y] = drawBox(ui, c, title, w, h)
      body(c, x, y)
      ;[label, 'Отмена'].forEach((text, i) => {
        const left = W / 2 + (i ? BUTTON.gap / 2 : -BUTTON.gap / 2 - BUTTON.w)
        ui.button(left, y + h - 42, BUTTON.w, BUTTON.h, text, () => answer(i), { active: screen.sel === i })
      })
    },
    key: (key) => {
      if (key === 'ok') answer(screen.sel)
      else if (key === 'back') ui.pop()
      else if (key === 'left' || key === 'right') {
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      }
    },
  })
}

/** Refuses with a sound, and with a reason if there is one. */
export function refuse(ui: UI, why?: string): void {
  ui.sfx('deny')
  if (why) ui.toast(why)
}
