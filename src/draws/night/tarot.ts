// A tarot card with any picture on it.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { caption } from '../pages/kit.ts'
import { ARCANA, ROMAN } from './arcana.ts'
import { CARD_CREAM, ROOM_BLUE } from './colours.ts'

export interface TarotOptions {
  /** The card is the chosen one. */
  on?: boolean
  /** Paints the picture into its window. */
  draw?(x: number, y: number, w: number, h: number): void
}

const OUTLINE = '#05061a'
const FADED = { frame: '#c8bc94', line: '#8a7a50' }

export function tarotCard(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  arcana: number,
  { on, draw }: TarotOptions = {},
): void {
  rect(c, OUTLINE, x - 1, y - 1, w + 2, h + 2)
  rect(c, on ? CARD_CREAM : FADED.frame, x, y, w, h)
  rect(c, ROOM_BLUE, x + 2, y + 2, w - 4, h - 4)
  ui.frameLine(x + 3, y + 3, w - 6, h - 6, on ? C.gold : FADED.line)
  const lettering = { align: 'center', col: CARD_CREAM, shadow: false } as const
  ui.text(ROMAN[arcana], x + w / 2, y + 5, { ...lettering, size: Math.max(8, Math.round(w / 5)), bold: true, serif: true })
  draw?.(x + 4, y + 8 + w / 5, w - 8, h - 22 - w / 5)
  // A small card has no room for an English article.
  const name = w < 100 ? ARCANA[arcana].replace(/^The /, '') : ARCANA[arcana]
  caption(ui, name, x + w / 2, y + h - 12, w - 6, 1, CARD_CREAM)
}
