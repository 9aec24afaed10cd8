// The numbered rules of a salvage, each with its sign.
import { Gfx } from '../../../art/gfx.ts'
import { C, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawBox } from '../../../shell/widgets/question.ts'
import { textPx } from '../../../shell/widgets/text.ts'

export interface SalvageRule {
  text: string
  /** A menu icon or an item. */
  sign: { menu: string } | { item: string; set?: string }
}

const WIDTH = 500
/**
 * The text starts 6 to the left of this and wraps at 500 - 92 - 24 = 384, which leaves 30 pixels
 * free at the right.
 */
const TEXT_X = 92
const SIGN = 40
const GAP = 14

function drawSign(ui: UI, sign: SalvageRule['sign'], x: number, y: number): void {
  const c = ui.ctx
  if ('item' in sign) {
    // The relic or item has no rarity of its own here; its ground is drawn as rarity 4 in every
    // case.
    Gfx.rarityCell(c, x, y, SIGN, SIGN, 4)
    return Gfx.itemIcon(c, sign.item, x + 4, y + 3, 32, sign.set)
  }
  c.fillStyle = 'rgba(3, 5, 20, 0.5)'
  c.fillRect(x, y, SIGN, SIGN)
  ui.frameLine(x, y, SIGN, SIGN, 'rgba(201, 164, 92, 0.5)')
  Gfx.menuIcon(c, sign.menu, x + 8, y + 8, 24, C.gold)
}

export function openSalvageRules(ui: UI, name: string, title: string, rules: readonly SalvageRule[]): void {
  const draw = (): void => {
    const step = textPx(ui, 11) + 3
    const paragraphs = rules.map(({ text }) => ui.wrap(text, WIDTH - TEXT_X - 24, 11))
    // A row is never lower than its sign. If a line takes 16, two lines need 32 and the row stays
    // 40, while three make it 48; whichever is shorter is centred.
    const heights = paragraphs.map(({ length }) => Math.max(SIGN, length * step))
    // The 66 covers the 22 above the first row and the button, whose top is 40 above the bottom.
    // It leaves 4 pixels after the last gap.
    const h = 66 + heights.reduce((sum, height) => sum + height + GAP, 0)
    const [x, top] = drawBox(ui, title, WIDTH, h)
    ui.closeBtn(x + WIDTH - 30, top - 10, () => ui.pop())
    let y = top + 22
    for (const [i, lines] of paragraphs.entries()) {
      const textY = y + Math.round((heights[i] - lines.length * step) / 2)
      drawSign(ui, rules[i].sign, x + 20, y + (heights[i] - SIGN) / 2)
      ui.text(`${i + 1}.`, x + 70, textY, { size: 11, bold: true, col: C.gold })
      lines.forEach((line, row) => {
        ui.text(line, x + TEXT_X - 6, textY + row * step, { size: 11 })
      })
      y += heights[i] + GAP
    }
    ui.button(W / 2 - 70, top + h - 40, 140, 26, 'Понятно', () => ui.pop(), { active: true })
  }
  const key = (pressed?: string): void => {
    if (pressed === 'ok' || pressed === 'back') ui.pop()
  }
  ui.push({ name, still: true, draw, key })
}
