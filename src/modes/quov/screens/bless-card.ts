// The card of a blessing: its Path, its rarity, and what it does at its level.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rgba } from '../../../art/numbers.ts'
import { glow, poly, rect, ring, vgrad } from '../../../art/shapes.ts'
import { detailsSegs } from '../../../battle/screen/details/info-tab.ts'
import type { SkillTerm } from '../../../core/english/record.ts'
import { hash } from '../../../core/math.ts'
import { parseRichSegments } from '../../../screens/roster/skills/model/segments.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { type RichStyle, richText, richWrap, textPx } from '../../../shell/widgets/text.ts'
import { blessingOf, PATHS } from '../tables.ts'
import type { BlessingDef, Rarity } from '../types.ts'
import { pathCol, RAR_COL, RAR_DK, stars } from './palette.ts'

export interface BlessCardOptions {
  /** Focused: the card stands raised in a warm light. */
  on?: boolean
  /** What the enhanced blessing does. */
  enh?: boolean
  picked?: boolean
  note?: string
  noteHi?: boolean
}

/** The words of a text that the glossary explains. */
export const explained = (text: string): readonly SkillTerm[] => parseRichSegments(text).terms

const ART_H = 104
const NAME_LINES = 2
const TEXT_LINES = 9
/** The sky behind an emblem, and the rays around it, by rarity. */
const SPLENDOUR: Readonly<Record<Rarity, { rays: number; rings: number; light: number }>> = {
  1: { rays: 0, rings: 1, light: 0.3 },
  2: { rays: 12, rings: 1, light: 0.42 },
  3: { rays: 24, rings: 2, light: 0.6 },
}

/** The emblem of a blessing's Path: the rarer, the brighter it shines. */
export function blessArt(c: Context, { path, rar }: BlessingDef, x: number, y: number, w: number, h: number): void {
  const [own, accent] = [pathCol(path), RAR_COL[rar]]
  const { rays, rings, light } = SPLENDOUR[rar]
  const [cx, cy] = [x + w / 2, y + h / 2]
  const r = h * 0.42
  c.save()
  c.beginPath()
  c.rect(x, y, w, h)
  c.clip()
  vgrad(c, y, y + h, [[0, dark(own, 0.86)], [0.6, dark(own, 0.66)], [1, dark(own, 0.4)]], x, w) // biome-ignore format: its sky
  for (let i = 0; i < w / 5; i++) {
    rect(
      c,
      `rgba(255, 255, 255, ${0.2 + 0.5 * hash(i, rar, 3)})`,
      x + Math.floor(w * hash(i, 1, 7)),
      y + Math.floor(h * hash(i, 2, 7)),
      1,
      1,
    )
  }
  glow(c, cx, cy, h * 0.85, own, light)
  for (let i = 0; i < rays; i++) {
    const [from, to] = [-0.055, 0.055].map((turn) => (i * 2 * Math.PI) / rays + turn)
    const far = w * (i % 2 ? 0.5 : 0.8)
    const tip = [cx + far * Math.cos(from!), cy + far * Math.sin(from!), cx + far * Math.cos(to!), cy + far * Math.sin(to!)]
    poly(c, rgba(accent, 0.13), [cx, cy, ...tip])
  }
  for (let i = 0; i < rings; i++) ring(c, rgba(accent, i ? 0.4 : 0.75), 1, cx, cy, r + 5 * i)
  const size = Math.round(h * 0.62)
  Gfx.pathIcon(c, path, Math.round(cx - size / 2), Math.round(cy - size / 2), size, own)
  c.restore()
}

/** A text with its numbers in gold, or as `style` says; returns the y below it. */
export function numbersText(ui: UI, text: string, x: number, y: number, w: number, most: number, style: RichStyle = {}): number {
  const { size = 12 } = style
  const lines = richWrap(ui, detailsSegs(text), w, size).slice(0, most)
  const step = textPx(ui, size) + 3
  lines.forEach((line, i) => {
    richText(ui, line, x, y + step * i, style)
  })
  return y + step * lines.length
}

/** Heads what a panel tells of a blessing: its picture, its name and, under that, `facts`. Returns the y below. */
export function blessHead(ui: UI, c: Context, blessing: BlessingDef, facts: string, x: number, y: number, w: number): number {
  const h = 84
  blessArt(c, blessing, x, y, w, h)
  ui.frameLine(x, y, w, h, dark(RAR_COL[blessing.rar], 0.3))
  const at = paragraph(ui, blessing.name, x, y + h + 8, w, 2, { size: 15, bold: true, serif: true, col: C.gold })
  ui.text(facts, x, at + 1, { size: 11, col: RAR_COL[blessing.rar] })
  return at + 21
}

export function blessCard(
  ui: UI,
  c: Context,
  id: string,
  x: number,
  y: number,
  w: number,
  h: number,
  options: BlessCardOptions = {},
): void {
  const blessing = blessingOf(id)
  if (!blessing) return
  const { path, rar, name, text } = blessing
  const { on, enh, picked, note } = options
  const [accent, top, right, middle] = [RAR_COL[rar], on ? y - 6 : y, x + w, x + w / 2]
  if (on) glow(c, middle, top + h / 2, h * 0.72, '#fff0c8', 0.3)
  rect(c, '#000', x - 1, top - 1, w + 2, h + 2)
  vgrad(c, top, top + h, [[0, RAR_DK[rar]], [0.5, dark(RAR_DK[rar], 0.5)], [1, '#0a0616']], x, w) // biome-ignore format: its ground
  blessArt(c, blessing, x + 5, top + 5, w - 10, ART_H)
  ui.frameLine(x + 5, top + 5, w - 10, ART_H, dark(accent, 0.3))
  ui.frameLine(x, top, w, h, on ? accent : dark(accent, 0.35))
  if (on) ui.frameLine(x + 1, top + 1, w - 2, h - 2, accent)

  ui.text(PATHS[path].name, x + 11, top + 9, { size: 10, bold: true, col: '#f4f0fc', edge: 'rgba(8, 4, 20, 0.7)' })
  // The stars lie on the picture's lower edge.
  const wide = Math.ceil(ui.measure(stars(rar), 13, true)) + 14
  rect(c, '#0a0616', middle - wide / 2, top + ART_H - 4, wide, 17)
  ui.frameLine(Math.round(middle - wide / 2), top + ART_H - 4, wide, 17, dark(accent, 0.3))
  ui.text(stars(rar), middle, top + ART_H - 2, { size: 13, bold: true, align: 'center', col: accent })
  if (enh) {
    const badge = Math.max(50, Math.ceil(ui.measure('Усилено', 9, true)) + 8)
    rect(c, C.gold, right - 9 - badge, top + 9, badge, 14)
    ui.text('Усилено', right - 9 - badge / 2, top + 11, {
      size: 9,
      bold: true,
      align: 'center',
      col: '#2e1d06',
      shadow: false,
    })
  }
  if (picked) {
    ui.diamond(right - 19, top + 38, 11, '#52d67a', '#06200c')
    ui.text('✓', right - 19, top + 31, { size: 13, bold: true, align: 'center', col: '#06200c', shadow: false })
  }

  const title = { size: 14, bold: true, serif: true, align: 'center', col: on ? C.gold : '#f4f0fc', step: 16 } as const
  const at = paragraph(ui, name, middle, top + ART_H + 18, w - 16, NAME_LINES, title) + 6
  const told = text[enh ? 1 : 0]
  const size = ui.wrap(told, w - 24, 12).length > 6 ? 11 : 12
  numbersText(ui, told, x + 12, at, w - 24, TEXT_LINES, { size })
  if (!note) return
  const { noteHi } = options
  ui.text(ui.clip(note, w - 12, 10, noteHi), middle, top + h - 18, {
    size: 10,
    bold: noteHi,
    align: 'center',
    col: noteHi ? C.gold : C.sub,
  })
}
