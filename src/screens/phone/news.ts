// The window that tells of something new in the phone: it is opened at once, or later.
import type { Context } from '../../art/canvas.ts'
import type { UI } from '../../shell/ui.ts'

export const [OPEN, LATER] = [0, 1]

type NewsPainter = (ui: UI, c: Context, sel: number, choose: (button: number) => void) => void

export function pushNews(ui: UI, name: string, paint: NewsPainter, open: () => void): void {
  const choose = (button: number): void => {
    ui.drop(screen)
    if (button === OPEN) open()
    else ui.sfx('cancel')
  }
  const screen = ui.push({
    name,
    still: true,
    draw: (c): void => paint(ui, c, screen.sel, choose),
    key: (key): void => {
      if (key === 'back') ui.pop()
      else if (key === 'ok') choose(screen.sel)
      else if (key === 'left' || key === 'right') {
        screen.sel = screen.sel === OPEN ? LATER : OPEN
        ui.sfx('select')
      }
    },
  })
}
