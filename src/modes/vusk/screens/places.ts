// What the modes show of a team: its free places, and the marks of those who are in it.
import { rect } from '../../../cine/kit/shapes.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { MEMORY } from './palette.ts'

export const levelOf = (lvl: number): string => `${t('ур.', 'Lv.')} ${lvl}`

export function drawFree(ui: UI, x: number, y: number, size: number): void {
  rect(ui.ctx, 'rgba(2, 4, 14, 0.8)', x, y, size, size)
  ui.frameLine(x, y, size, size, MEMORY.dim)
  ui.text('+', x + size / 2, y + size / 2 - 13, { size: 22, align: 'center', col: C.dim })
}

/** The number of a hero's team or place, in the corner of a card. Another team's is lilac. */
export function drawMark(ui: UI, mark: number, x: number, y: number, other: boolean): void {
  rect(ui.ctx, '#05060f', x, y, 14, 14)
  rect(ui.ctx, other ? '#c8a8ff' : C.gold, x + 1, y + 1, 12, 12)
  ui.text(String(mark), x + 7, y + 1, { size: 10, bold: true, align: 'center', col: '#1c1208', shadow: false })
}
