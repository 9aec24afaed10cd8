// The dialog for a promo code, with the codes already entered beside it.
import { rect } from '../../../art/shapes.ts'
import { dateText } from '../../../core/format.ts'
import { C } from '../../../shell/constants.ts'
import type { TextEntry } from '../../../shell/entry/dialog.ts'
import { openLatinEntry } from '../../../shell/entry/entry.ts'
import { kept } from '../../../shell/kept.ts'
import { typedText } from '../../../shell/typed-text.ts'
import type { UI } from '../../../shell/ui.ts'
import { promosUsed, redeemPromo } from './rules.ts'

/**
 * Rows are 42 apart and 38 high, so six of them end 266 below the top of the window.
 */
const SHOWN = 6

/**
 * Opens nothing and returns undefined while no game is loaded.
 */
export function openPromo(ui: UI): TextEntry | undefined {
  const { game } = ui
  if (!game) return undefined
  // This is a function to call, not a list: the side panel asks it at each drawing. The newest
  // codes come first, so the cut drops the oldest.
  const used = kept(ui, () => promosUsed(game).slice(0, SHOWN))
  return openLatinEntry(ui, {
    title: 'Промокод',
    max: 16,
    okLabel: 'Активировать',
    hint: 'Код набирается латиницей, раскладка не важна.',
    // The result carries both success and the line to show, so the dialog needs no rules of its
    // own.
    submit: (value) => redeemPromo(game, value),
    side: (c, x, y, w, h) => {
      ui.win(x, y, w, h, { title: 'Введённые коды', alpha: 1 })
      if (!used().length) ui.text('Пока ни одного кода.', x + w / 2, y + h / 2 - 6, { size: 11, align: 'center', col: C.dim })
      used().forEach(({ code, title, at }, i) => {
        // The text starts 6 inside the plate drawn from x + 8, and room leaves 14 free on both
        // sides.
        const [left, top, room] = [x + 14, y + 18 + 42 * i, w - 28]
        rect(c, 'rgba(30,38,90,0.6)', x + 8, top, w - 16, 38)
        typedText(ui, code, left, top + 3, room, { size: 11, bold: true, col: C.gold })
        ui.text(title, left, top + 16, { size: 10, within: room })
        ui.text(dateText(at), left, top + 28, { size: 9, col: C.dim })
      })
    },
  })
}
