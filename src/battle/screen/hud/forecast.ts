// What the picked action would do to a foe: pulsing stretches of its bars, and numbers over them.
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import type { PreviewRow } from '../../turns/preview-rows.ts'
import type { BattleUnit } from '../../unit.ts'
import { ON_SCREEN } from '../on-screen.ts'

export type ForecastWord = readonly [text: string, col: string]

const DEADLY = '#ff6a5a'

/** The coloured words of a forecast. */
function wordsOf(row: PreviewRow): ForecastWord[] {
  const { lo, hi, tough, breaks, kill, mayKill, miss } = row
  if (miss) return [['Промах', '#b8b0d8']]
  const words: ForecastWord[] = [[String(Math.round(lo)), kill ? DEADLY : '#ffffff']]
  if (hi > lo) words.push([`~${Math.round(hi)}`, kill ? DEADLY : mayKill ? '#ffa080' : '#d8d0c0'])
  if (tough > 0) words.push([' ◆', breaks ? '#ffc048' : '#a8b8ff'])
  for (const shown of ON_SCREEN) shown.foretell?.(row, words)
  return words
}

export function previewOnBars(
  ui: UI,
  u: BattleUnit,
  row: PreviewRow,
  x: number,
  hpY: number,
  hpH: number,
  toughY: number,
  toughH: number,
  w: number,
): void {
  const c = ui.ctx
  const pulse = 0.5 + 0.35 * Math.sin(7 * ui.t)
  const column = (share: number): number => Math.round(x + w * clamp(share, 0, 1))
  const stretch = (from: number, to: number, y: number, h: number, rgb: string, alpha: number): void => {
    c.fillStyle = `rgba(${rgb}, ${alpha.toFixed(2)})`
    c.fillRect(from, y, to - from, h)
  }
  const sure = column((u.hp - row.hpLo) / u.maxHp)
  stretch(column((u.hp - row.hpHi) / u.maxHp), sure, hpY, hpH, '255, 236, 190', 0.45 * pulse)
  stretch(sure, column(u.hp / u.maxHp), hpY, hpH, '255, 255, 255', pulse)
  if (row.tough <= 0 || !u.maxTough) return
  const left = column(row.toughAfter / u.maxTough)
  stretch(left, column(u.tough / u.maxTough), toughY, toughH, row.breaks ? '255, 190, 70' : '120, 150, 255', pulse)
}

/** Writes the forecast centred on x; returns its width. */
export function previewLabel(ui: UI, row: PreviewRow, x: number, y: number, size: number): number {
  const c = ui.ctx
  const words = wordsOf(row).map(([text, col]) => ({ text, col, w: ui.measure(text, size, true) }))
  const width = words.reduce((sum, { w }) => sum + w, 0)
  let at = x - width / 2
  c.fillStyle = 'rgba(4, 6, 20, 0.7)'
  c.fillRect(Math.round(at - 3), y - 1, Math.round(width + 6), size + 4)
  for (const { text, col, w } of words) {
    ui.text(text, at, y, { size, bold: true, col })
    at += w
  }
  return width
}
