// The signs of a strategy's quality and of an affix's danger.
import type { Context } from '../../../../art/canvas.ts'
import { poly, rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { STRAT_Q } from '../../strats/table.ts'
import type { StratQ } from '../../strats/types.ts'
import { qualityLook } from './palette.ts'

export function yurmStratChip(ui: UI, c: Context, q: StratQ, x: number, y: number): void {
  rect(c, '#000000', x, y, 13, 13)
  rect(c, qualityLook(q).col, x + 1, y + 1, 11, 11)
  const letter = inLang(STRAT_Q[q])[0]
  ui.text(letter, x + 6.5, y + 2, { size: 9, bold: true, align: 'center', col: '#1a1206', shadow: false })
}

/** A red triangle for each degree of danger, or a single grey one. */
export function yurmDanger(c: Context, x: number, y: number, count: number): void {
  for (let i = 0; i < Math.max(1, count); i++) {
    const left = x + 5 * i
    poly(c, '#1a0408', [left - 1, y + 9, left + 4, y - 1, left + 9, y + 9])
    poly(c, count > 0 ? '#ff5a5a' : '#8a8fa4', [left, y + 8, left + 4, y, left + 8, y + 8])
  }
}
