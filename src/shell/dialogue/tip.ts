// A tip in its window.
import { Gfx } from '../../art/gfx.ts'
import { HGT, W } from '../constants.ts'
import { shadeStage } from '../stage.ts'
import { touchKeysShown } from '../touch/overlay.ts'
import type { UI } from '../ui.ts'

export interface Tip {
  text: string
  /** The same with the keys of the touch screen. */
  touch?: string
}

export function showTip(ui: UI, { text, touch }: Tip, done: () => void): void {
  const close = (): void => {
    ui.drop(screen)
    ui.sfx('confirm')
    done()
  }
  const screen = ui.push({
    name: 'tip',
    asks: true,
    draw: (c) => {
      const lines = ui.wrap((touchKeysShown() && touch) || text, 400)
      const h = 62 + 16 * lines.length
      const x = (W - 480) / 2
      const y = Math.round((HGT - h) / 2)
      shadeStage(ui, c, 0.45, '0, 0, 0')
      ui.win(x, y, 480, h, { title: 'Подсказка' })
      Gfx.menuIcon(c, 'guide', x + 16, y + 20, 32)
      lines.forEach((line, i) => {
        ui.text(line, x + 62, y + 20 + 16 * i)
      })
      ui.hints([['Enter', 'Понятно']], x + 464, y + h - 22, { align: 'right' })
      ui.hit(0, 0, W, HGT, close)
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') close()
    },
  })
}
