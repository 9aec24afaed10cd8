// What every section has: the header with its count, and a list that scrolls.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { SEC_TITLES, type SecItem } from '../model/sections.ts'
import type { BankScreen } from './bank-screen.ts'
import { drawAstrolabeBg, drawDbLogo } from './emblems.ts'
import { type Box, TONE } from './panels.ts'

export function drawSectionHeader(s: BankScreen, c: Context): void {
  const { ui } = s
  const { left, right } = ui
  const { got, total } = s.counts()[s.sec]
  drawAstrolabeBg(c, ui)
  drawDbLogo(c, left + 26, 22, 12)
  ui.text('База данных', left + 44, 9, { size: 9, col: TONE.gold })
  ui.text(SEC_TITLES[s.sec], left + 44, 20, { size: 13, bold: true, col: TONE.light })
  ui.text('Получено', right - 120, 15, { size: 11, align: 'right', col: TONE.dimmer })
  ui.text(String(got), right - 94, 15, { size: 11, bold: true, align: 'right', col: TONE.gold })
  ui.text(`/${total}`, right - 94, 15, { size: 11, col: TONE.dimmer })
  ui.button(right - 62, 10, 24, 22, '↩', () => s.stepBack())
  ui.closeBtn(right - 32, 10, () => s.stepBack())
}

export interface RowLook {
  h: number
  /** Whether the stripe at its left is gold. */
  gilded(item: SecItem): boolean
  /** Draws what stands on the row. */
  draw(item: SecItem, row: Box, selected: boolean): void
}

/** The rows that fit into the box. */
export function drawRows(s: BankScreen, c: Context, box: Box, look: RowLook): void {
  const { ui, sc } = s
  const items = s.secItems()
  const shown = Math.floor(box.h / look.h)
  const top = ui.listTop(sc, s.sel, items.length, shown)
  ui.wheelZone(box.x, box.y, box.w, box.h, (step) => {
    sc.top = (sc.top ?? 0) + 2 * step
  })
  items.slice(top, top + shown).forEach((item, i) => {
    const row = { ...box, y: box.y + look.h * i, h: look.h - 3 }
    const selected = top + i === s.sel
    rect(c, selected ? TONE.paper : TONE.row, row.x, row.y, row.w, row.h)
    if (!selected) rect(c, look.gilded(item) ? TONE.gold : TONE.slate, row.x, row.y, 3, row.h)
    look.draw(item, row, selected)
    ui.hit(row.x, row.y, row.w, look.h, () => {
      s.select(top + i)
      ui.sfx('select')
    })
  })
}
