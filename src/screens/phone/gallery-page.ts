// The page on which the phone shows a collection: wallpapers, outfits.
import type { Context } from '../../art/canvas.ts'
import { C, HGT } from '../../shell/constants.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'

export const collectedText = (owned: number, total: number): string => `В коллекции: ${owned} из ${total}`

/** The backdrop, the title with a note beside it, the close button and the hints. */
export function galleryPage(ui: UI, c: Context, title: string, note: string, hints: readonly Hint[]): void {
  const left = ui.left + 12
  ui.fullBg(c)
  shadeStage(ui, c, 0.45, '4, 6, 20')
  ui.text(note, left + ui.plate(left, 10, title) + 10, 14, { size: 11, bold: true, col: C.gold })
  ui.closeBtn(ui.right - 32, 10, () => ui.pop())
  ui.hints(hints, left, HGT - 18)
}
