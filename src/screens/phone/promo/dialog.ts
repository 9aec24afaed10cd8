// The dialog for a promo code, with the codes already entered beside it.
import { rect } from '../../../art/shapes.ts'
import { dateText } from '../../../core/format.ts'
import { C } from '../../../shell/constants.ts'
import type { TextEntry } from '../../../shell/entry/dialog.ts'
import { openLatinEntry } from '../../../shell/entry/entry.ts'
import { kept } from '../../../shell/kept.ts'
import { typedText } from '../../../shell/typed-text.ts'
import type { UI } from '../../../shell/ui.ts'
import { rewardList } from '../events/formats.ts'
import { rewardCell } from '../events/rewards.ts'
import { promoOf, promosUsed, redeemPromo } from './rules.ts'

const SHOWN = 6
const ROW = 42

export function openPromo(ui: UI): TextEntry | undefined {
  const { game } = ui
  if (!game) return undefined
  const used = kept(ui, () => promosUsed(game).slice(0, SHOWN))
  return openLatinEntry(ui, {
    title: 'Промокод',
    max: 16,
    okLabel: 'Активировать',
    hint: 'Код набирается латиницей, раскладка не важна.',
    submit: (value) => redeemPromo(game, value),
    side: (c, x, y, w, h) => {
      // As high as its codes need.
      const high = Math.min(h, 26 + ROW * Math.max(2, used().length))
      ui.win(x, y, w, high, { title: 'Введённые коды' })
      if (!used().length) ui.text('Пока ни одного кода.', x + w / 2, y + high / 2 - 6, { size: 11, align: 'center', col: C.dim })
      used().forEach(({ code, title, at }, i) => {
        const gifts = rewardList(promoOf(code)?.give ?? {}).slice(0, 2)
        const [left, top, room] = [x + 14, y + 18 + ROW * i, w - 28 - 34 * gifts.length]
        rect(c, 'rgba(30,38,90,0.6)', x + 8, top, w - 16, 38)
        for (const [n, [id, count]] of gifts.entries()) rewardCell(ui, c, id, count, x + w - 44 - 34 * n, top + 3, 32)
        typedText(ui, code, left, top + 3, room, { size: 11, bold: true, col: C.gold })
        ui.text(ui.clip(title, room, 10), left, top + 16, { size: 10 })
        ui.text(dateText(at), left, top + 28, { size: 9, col: C.dim })
      })
    },
  })
}
