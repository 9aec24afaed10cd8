// Tells of the jade that came back when outfits got cheaper.
import { Gfx } from '../../../art/gfx.ts'
import { OUTFIT_TIER } from '../../../core/content/wardrobe.ts'
import { fmt } from '../../../core/format.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawLines } from '../../../shell/widgets/paragraph.ts'
import { drawBox } from '../../../shell/widgets/question.ts'
import { pushDialog } from '../hub/parts.ts'

/** Tells once of the jade that came back when outfits got cheaper; false when there is nothing to tell. */
export function outfitBackNotice(ui: UI): boolean {
  const { shop } = ui.game!.state
  const back = Number(shop.outfitBack)
  if (!(back > 0)) return false
  shop.outfitBack = null
  const text = `Класс облика теперь зависит от того, что облик меняет. Облик 4★ меняет только героя: в бою, в мире и в меню, и стоит ${fmt(OUTFIT_TIER[4].price)} нефрита. Облик 5★ ещё и показывает свои катсцены абсолютной техники, Навыка, Слияний и прыжка и свою картину эйдолонов. Ваши облики подешевели, поэтому разница возвращена: ${fmt(back)} звёздного нефрита.`
  const close = (): void => {
    ui.drop(notice)
    ui.sfx('confirm')
  }
  const notice = pushDialog(
    ui,
    'outfit-back',
    (c) => {
      const lines = ui.wrap(text, 380, 11)
      const h = 80 + 15 * lines.length
      const [x, y] = drawBox(ui, 'Патч 1.6: Облики 4★ и 5★', 440, h)
      Gfx.itemIcon(c, 'jade', x + 14, y + 24, 24)
      drawLines(ui, lines, x + 46, y + 26, 15, { size: 11 })
      ui.hints([['Enter', 'Понятно']], W / 2, y + h - 26, { align: 'center' })
      ui.hit(ui.left, 0, ui.vw, HGT, close)
    },
    (key) => {
      if (key === 'ok' || key === 'back') close()
    },
  )
  return true
}
