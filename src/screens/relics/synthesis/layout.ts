// The tabs of the synthesis bench, and where its windows stand.
import type { UI } from '../../../shell/ui.ts'

export const TABS = [
  { id: 'food', label: 'Расходные предметы', glyph: 'sfood' },
  { id: 'mat', label: 'Синтез материалов', glyph: 'smat' },
  { id: 'swap', label: 'Обмен материалами', glyph: 'sswap' },
  { id: 'relic', label: 'Реликвии', glyph: 'relic' },
  { id: 'relicSalvage', label: 'Разбор Реликвий', glyph: 'rsalv' },
  { id: 'coneSalvage', label: 'Разбор Световых конусов', glyph: 'csalv' },
] as const

export type TabId = (typeof TABS)[number]['id']

const FIRST_TAB = 1

/** A number goes round the ring in both directions. */
export function tabIndex(tab: number | string = FIRST_TAB): number {
  if (typeof tab === 'number') return ((tab % TABS.length) + TABS.length) % TABS.length
  const index = TABS.findIndex(({ id }) => id === tab)
  return index < 0 ? FIRST_TAB : index
}

export const GRID = { y: 54, w: 58, h: 66, pitchX: 64, pitchY: 70, rows: 5 } as const
export const HINTS_Y = 462

export interface Panel {
  x: number
  y: number
  w: number
  h: number
  mid: number
}

export interface SynthBox {
  wide: boolean
  lx: number
  rx: number
  /** The window, and the left edge of its cells. */
  grid: { wx: number; wy: number; ww: number; wh: number; x: number; cols: number }
  panel: Panel
  slider: { x: number; y: number; w: number }
}

export function synthBox(ui: UI): SynthBox {
  const wide = ui.wide()
  const [lx, rx] = [ui.left + 12, ui.right]
  const ww = wide ? 280 : 214
  const x = lx + ww + 10
  const w = rx - 12 - x
  return {
    wide,
    lx,
    rx,
    grid: { wx: lx, wy: 44, ww, wh: 404, x: lx + (wide ? 8 : 6), cols: wide ? 4 : 3 },
    panel: { x, y: 44, w, h: 404, mid: Math.round(x + w / 2) },
    slider: { x: x + 68, y: 331, w: w - 152 },
  }
}

/** A medal on the left of the panel and a column of text beside it. */
export function titleBlock({ wide, panel }: SynthBox): { medalX: number; x: number; w: number } {
  const x = panel.x + (wide ? 168 : 136)
  return { medalX: panel.x + (wide ? 96 : 80), x, w: panel.x + panel.w - 16 - x }
}
