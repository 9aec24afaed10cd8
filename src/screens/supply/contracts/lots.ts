// A good of a contract as the player sees it.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { rect } from '../../../art/shapes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ContractLot } from './table.ts'

/**
 * Credits have no lookup in `ITEMS` here: their name is given directly, and `lotCell` likewise
 * gives them rarity 3.
 */
export const lotName = ({ id }: ContractLot): string => (id === 'credits' ? inLang('Кредиты') : ITEMS[id].name)

export function lotCell(ui: UI, c: Context, lot: ContractLot, x: number, y: number, size: number): void {
  const { id, n } = lot
  rect(c, '#000', x - 1, y - 1, size + 2, size + 2)
  rarityCell(c, x, y, size, size, id === 'credits' ? 3 : ITEMS[id].rar)
  Gfx.itemIcon(c, id, Math.round(x + 0.1 * size), Math.round(y + 0.06 * size), Math.round(0.8 * size))
  // This strip comes after the icon to keep the amount readable. In a cell of 34 the icon reaches
  // from y + 2 to y + 29, and the strip covers it from y + 23.
  rect(c, 'rgba(6, 8, 20, 0.72)', x, y + size - 11, size, 11)
  // 12_000 is shown as 12 with the suffix, while 5_000 is below the threshold and stays whole.
  const amount = n >= 10_000 ? fmt(n / 1000) + t('к', 'k') : fmt(n)
  ui.text(amount, x + size - 2, y + size - 10, { size: 9, bold: true, align: 'right' })
}
