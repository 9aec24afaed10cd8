// Small things that every screen of growth draws: an item in its cell, a text that floats up.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'

export const LIGHT_BLUE = '#a8d0ff'

export const levelText = (level: number | string): string => `${inLang('Ур.')} ${level}`

/** "Name ×2, Other ×1"; a line never breaks before a count. */
export const itemList = (items: readonly (readonly [id: string, count: number])[]): string =>
  items.map(([id, count]) => `${ITEMS[id]?.name ?? id}\u00a0×${count}`).join(', ')

export function itemCell(c: Context, id: string, x: number, y: number, size: number): void {
  const margin = Math.round(size / 10)
  c.fillStyle = '#05060f'
  c.fillRect(x - 1, y - 1, size + 2, size + 2)
  Gfx.rarityCell(c, x, y, size, size, ITEMS[id]?.rar ?? 3)
  Gfx.itemIcon(c, id, x + margin, y + margin - 1, size - 2 * margin)
}

export interface Floating {
  text: string
  /** Seconds left. */
  t: number
}

const FLOAT_TIME = 0.8

/** Sounds what was gained, and gives the text that tells it. */
export function cheer(ui: UI, { from, to, gain = 0 }: { from: number; to: number; gain?: number }): Floating {
  ui.sfx(to > from ? 'levelup' : 'confirm')
  const text = to > from ? `${inLang('Уровень')} ${to}!` : `+${fmt(gain)} ${t('опыта', 'EXP')}`
  return { text, t: FLOAT_TIME }
}

export const aged = (fx: Floating | undefined, dt: number): Floating | undefined =>
  fx && fx.t > dt ? { text: fx.text, t: fx.t - dt } : undefined

/** Centred on `x`, rising by so many pixels from `y`. Its dark band keeps it readable on any picture. */
export function drawFloating(ui: UI, c: Context, fx: Floating | undefined, x: number, y: number, rise: number): void {
  if (!fx) return
  const top = Math.round(y - (1 - fx.t / FLOAT_TIME) * rise)
  c.save()
  c.globalAlpha = Math.min(1, fx.t * 6)
  band(c, x, top - 6, 260, 34)
  ui.text(fx.text, x, top, { size: 22, bold: true, serif: true, align: 'center', col: C.gold })
  c.restore()
}

/** A dark strip, centred on `x`, that fades at its ends. */
export function band(c: Context, x: number, y: number, w: number, h: number): void {
  const fill = c.createLinearGradient(x - w / 2, 0, x + w / 2, 0)
  fill.addColorStop(0, 'rgba(6, 8, 24, 0)')
  fill.addColorStop(0.18, 'rgba(6, 8, 24, 0.85)')
  fill.addColorStop(0.82, 'rgba(6, 8, 24, 0.85)')
  fill.addColorStop(1, 'rgba(6, 8, 24, 0)')
  c.fillStyle = fill
  c.fillRect(x - w / 2, y, w, h)
}
