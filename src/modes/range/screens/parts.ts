// What the mode's screens are built of: glass panels, neon buttons, heroes and foes in small.
import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { foeId } from '../../../art/foes/table.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { t } from '../../../core/language.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { ButtonOptions } from '../../../shell/widgets/lists.ts'
import { TUN } from '../tables.ts'
import { RANGE } from './palette.ts'

/** A raised panel. One as wide as the band runs on to the edges of the stage. */
export function box({ ctx: c }: UI, { x, y, w, h }: Zone, col: string = RANGE.panel): void {
  rect(c, col, x, y, w, h)
  rect(c, RANGE.edge, x, y, w, 1)
  rect(c, 'rgba(0, 0, 0, 0.55)', x, y + h - 1, w, 1)
  if (w === W) return
  rect(c, RANGE.edge, x, y, 1, h)
  rect(c, 'rgba(0, 0, 0, 0.55)', x + w - 1, y, 1, h)
}

/** The dark wall behind the full screens. */
export function wall({ ctx: c }: UI): void {
  const fill = c.createLinearGradient(0, 0, 0, HGT)
  fill.addColorStop(0, RANGE.back)
  fill.addColorStop(1, '#1a0f30')
  c.fillStyle = fill
  c.fillRect(0, 0, W, HGT)
}

/** A place that can be chosen: lit under the cursor, sunken otherwise. */
export function cell(ui: UI, { x, y, w, h }: Zone, lit: boolean, frame?: string): void {
  rect(ui.ctx, lit ? RANGE.lit : 'rgba(8, 3, 16, 0.6)', x, y, w, h)
  const col = frame ?? (lit ? RANGE.accent : undefined)
  if (col) ui.frameLine(x, y, w, h, col)
}

const BUTTON = {
  active: { fill: ['#ff9ee4', '#c23f9c'], edge: '#ffd8f4', label: '#2c0522' },
  disabled: { fill: ['#2a2338', '#1c1728'], edge: '#3c3450', label: '#756a8c' },
  normal: { fill: ['#3a2660', '#22143e'], edge: '#6a4a9c', label: RANGE.light },
} as const

export function neonButton(ui: UI, { x, y, w, h }: Zone, label: string, fn?: () => void, options: ButtonOptions = {}): void {
  const { active, disabled, size = 11, bold } = options
  const { fill, edge, label: col } = BUTTON[active ? 'active' : disabled ? 'disabled' : 'normal']
  const c = ui.ctx
  const shade = c.createLinearGradient(0, y, 0, y + h)
  shade.addColorStop(0, fill[0])
  shade.addColorStop(1, fill[1])
  rect(c, '#07030e', x, y, w, h)
  c.fillStyle = shade
  c.fillRect(x + 1, y + 1, w - 2, h - 2)
  rect(c, edge, x + 1, y + 1, w - 2, 1)
  const style = { size, bold, align: 'center', col, shadow: !active, within: w - 6 } as const
  ui.text(label, x + w / 2, y + Math.round((h - size) / 2) - 1, style)
  if (fn) ui.hit(x, y, w, h, fn)
}

/** A number with the decimal mark of the language. */
export function decimal(n: number, digits?: number): string {
  const text = digits === undefined ? `${n}` : n.toFixed(digits)
  return t(text.replace('.', ','), text)
}
export const signed = (n: number): string => (n > 0 ? `+${n}` : `${n}`)

/** What can't be broken has no end of toughness. */
export const toughText = (tough: number): string => (tough >= TUN.inf ? '∞' : `${tough}`)

/** A window over a running battle: it is painted in every frame, so it is plain. */
export function pane(ui: UI, zone: Zone, title: string): void {
  const { x, y, w, h } = zone
  rect(ui.ctx, '#1c1032', x, y, w, h)
  ui.frameLine(x, y, w, h, '#07030e')
  ui.frameLine(x + 1, y + 1, w - 2, h - 2, RANGE.accent)
  ui.plate(x + 12, y - 8, title)
}

const CROSS: Zone = { x: 616, y: 3, w: 18, h: 18 }

/** The way out in the top right corner. */
export function cross(ui: UI, fn: () => void): void {
  neonButton(ui, CROSS, '×', fn, { size: 13, bold: true })
}

/** A hero's face with the colours of element and rarity. */
export function heroCard(ui: UI, c: Context, kit: string, x: number, y: number, size: number): void {
  const { elem, rarity } = CHARS[kit]
  ui.portraitCard(c, lookOf(kit, ui.game), x, y, size, { soon: true, elem, border: RARITY[rarity] })
}

/** What a new face takes at least. */
export const FACE_MS = 2

const knownFaces = new Set<string>()

/** A foe's face; a new one may come a few frames later. */
export function foeFace(c: Context, id: string, x: number, y: number, size: number): void {
  const paint = (): void => {
    Gfx.foeIcon(c, ENEMIES[id], x, y, size)
    knownFaces.add(id)
  }
  rect(c, RANGE.well, x, y, size, size)
  if (knownFaces.has(id)) paint()
  else paintSoon(paint, FACE_MS)
}

const readyFoes = new Set<string>()

/** Whether a foe can be drawn in this size, in all its frames. A new one may have to wait. */
export function foeReady(id: string, size: number): boolean {
  const key = `${id}|${size}`
  if (readyFoes.has(key)) return true
  const art = foeId(ENEMIES[id])
  const frames = Gfx.foeMoves(art) ? [0, 1] : [0]
  const ready = frames.every((frame) => paintSoon(() => Gfx.foeCanvas(art, Math.max(12, Math.round(size / 2)), frame)))
  if (ready) readyFoes.add(key)
  return ready
}
