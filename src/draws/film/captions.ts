// What the banners' own films write over a reveal: the result's plate, its stars, and what is said.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { C, W } from '../../art/stage.ts'
import { eOut, hgrad, rect } from '../../cine/kit.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../core/elements.ts'
import { inLang, t } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { star4 } from '../intros/ticket.ts'
import type { DrawFilm } from './draw-show.ts'
import { faded, pathOf } from './overlays.ts'

/** Colours by rarity. */
export type Tones = Readonly<Record<number, string>>

export const fullName = ({ kind, id, name }: WarpResult): string => (kind === 'char' && CHARS[id]?.fullName) || name

/** Stars in a row, the first one's middle at the point. */
export function sparkRow(c: Context, x: number, y: number, n: number, col: string, s: number): void {
  for (let i = 0; i < n; i++) star4(c, x + 2.4 * s * i, y, s, col, 0.3)
}

/** The small tag of a hero who is new, with its upper left corner at the point. */
export function newTag(ui: UI, c: Context, x: number, y: number, w = 38, col = '#e8c860'): void {
  rect(c, col, x, y, w, 12)
  ui.text('НОВЫЙ', x + w / 2, y + 2, { size: 8, bold: true, align: 'center', col: '#1a1406', shadow: false, within: w })
}

/** The Path's sign, the name, the stars and the kind of a result. It slides in from the left while `a` runs from 0 to 1. */
export function resultPlate(
  { ui, ink }: DrawFilm,
  c: Context,
  result: WarpResult,
  a: number,
  { base, hot }: { base: Tones; hot: Tones },
): void {
  faded(c, a, () => {
    const { kind, id, rar, res } = result
    const x = ui.left + 36 - Math.round(50 * (1 - eOut(a)))
    const y = 178
    const name = fullName(result)
    const size = ui.measure(name, 22, true, true) > 240 ? 16 : 22
    const fresh = kind === 'char' && res === 'new'
    hgrad(c, x - 36, x + 334, y - 10, y + 78, [
      [0, `rgba(${ink.shade}, 0.8)`],
      [0.7, `rgba(${ink.shade}, 0.45)`],
      [1, `rgba(${ink.shade}, 0)`],
    ])
    ui.diamond(x + 20, y + 22, 20, `rgba(${ink.shade}, 0.92)`, base[rar])
    const path = pathOf(result)
    if (path) Gfx.pathIcon(c, path, x + 8, y + 10, 24, hot[rar])
    ui.text(name, x + 50, y + (size === 22 ? 2 : 6), { size, bold: true, serif: true, col: '#ffffff' })
    if (fresh) newTag(ui, c, Math.round(x + 56 + ui.measure(name, size, true, true)), y + 6)
    sparkRow(c, x + 58, y + 38, rar, base[rar], 5)
    const pathName = path ? ` · ${inLang(PATHS[path].name)}` : ''
    if (kind === 'cone') return ui.text(inLang('Световой конус') + pathName, x + 50, y + 54, { size: 11, col: C.sub })
    const { elem } = CHARS[id]
    Gfx.elemIcon(c, elem, x + 57, y + 60, 6)
    ui.text(`${pathName.slice(3)} · ${inLang(ELEMENTS[elem].name)}`, x + 68, y + 54, { size: 11, col: C.sub })
  })
}

/** A line on a band in the middle of the screen's foot. One that is too long for it takes two rows and grows upward. */
export function subtitle({ ui, ink }: DrawFilm, c: Context, text: string, a: number, y = 430): void {
  if (!text) return
  faded(c, a, () => {
    const rows = ui.wrap(text, 566, 12)
    const w = Math.ceil(Math.max(...rows.map((row) => ui.measure(row, 12)))) + 34
    const top = y - 16 * (rows.length - 1)
    rect(c, `rgba(${ink.shade}, 0.8)`, Math.round((W - w) / 2), top, w, 6 + 16 * rows.length)
    for (const [i, row] of rows.entries()) ui.text(row, W / 2, top + 4 + 16 * i, { align: 'center' })
  })
}

/** What somebody says, with the name before it where it isn't plain who speaks. */
export function spoken(film: DrawFilm, c: Context, text: string, a: number, speaker = '', y?: number): void {
  if (!text) return
  const line = t(`«${text}»`, `“${inLang(text)}”`)
  subtitle(film, c, speaker ? `${inLang(speaker)}: ${line}` : line, a, y)
}
