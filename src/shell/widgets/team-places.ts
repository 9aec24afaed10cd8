// What the modes show of a team: its free places, and the marks of those who are in it.
import { t } from '../../core/language.ts'
import { C } from '../constants.ts'
import type { UI } from '../ui.ts'

function box({ ctx: c }: UI, col: string, x: number, y: number, size: number): void {
  c.fillStyle = col
  c.fillRect(x, y, size, size)
}

export const levelOf = (lvl: number): string => `${t('ур.', 'Lv.')} ${lvl}`

export function drawFree(ui: UI, x: number, y: number, size: number): void {
  box(ui, 'rgba(2, 4, 14, 0.8)', x, y, size)
  ui.frameLine(x, y, size, size, '#3a4a78')
  ui.text('+', x + size / 2, y + size / 2 - 13, { size: 22, align: 'center', col: C.dim })
}

/** The number of a hero's team or place, in the corner of a card. Another team's is lilac. */
export function drawMark(ui: UI, mark: number, x: number, y: number, other: boolean): void {
  box(ui, '#05060f', x, y, 14)
  box(ui, other ? '#c8a8ff' : C.gold, x + 1, y + 1, 12)
  ui.text(String(mark), x + 7, y + 1, { size: 10, bold: true, align: 'center', col: '#1c1208', shadow: false })
}
