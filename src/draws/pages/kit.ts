// What the banner pages are painted with: figures, frames, and the blocks of their text columns.
import { type Context, clipped } from '../../art/canvas.ts'
import { inTurn, paintGradually } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import type { Look } from '../../art/people/look.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { ell, rect, ring, type Stop, vgrad } from '../../art/shapes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS, PATHS, type PathId } from '../../core/elements.ts'
import { inLang } from '../../core/language.ts'
import { W } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { fitLetters, inStandard } from '../../shell/widgets/text.ts'
import type { BannerBox } from '../screen/families.ts'
import { coneOf } from '../screen/terms.ts'

export const WARM_WHITE = '#fff4dc'
export const PALE_GOLD = '#ffe2a0'
export const PALE_LILAC = '#dcc4ff'
export const BLUE_GREY = '#b4c0dc'

export const isWide = ({ bw }: BannerBox): boolean => bw > W

/** `value` brought into 0 to `span`, from either side. */
export const wrapped = (value: number, span: number): number => ((value % span) + span) % span

export const fillBox = (c: Context, { bx, by, bw, bh }: BannerBox, stops: readonly Stop[]): void =>
  vgrad(c, by, by + bh, stops, bx, bw)

export const within = (c: Context, { bx, by, bw, bh }: BannerBox, paint: () => void): void =>
  clipped(c, { x: bx, y: by, w: bw, h: bh }, paint)

/** Strokes what `path` draws, with round ends. */
export function stroke(c: Context, col: string, width: number, path: () => void): void {
  c.strokeStyle = col
  c.lineWidth = width
  c.lineCap = 'round'
  c.beginPath()
  path()
  c.stroke()
  c.lineCap = 'butt'
}

/** A hero standing with the feet at (x, y), in the clothes of the game. */
export const standHero = (ui: UI, c: Context, id: string, x: number, y: number, scale: number): void =>
  standLook(c, lookOf(id, ui.game), x, y, scale)

export function standLook(c: Context, look: Look, x: number, y: number, scale: number): void {
  inTurn(look, 'figure', () => Gfx.drawFigure(c, look, x, y, scale), true, paintGradually)
}

/** A hero's portrait: bare, or on a card with a frame of the colour `border`. */
export function portrait(ui: UI, c: Context, id: string, x: number, y: number, size: number, border?: string): void {
  const look = lookOf(id, ui.game)
  inTurn(look, `bust ${size}`, () =>
    border ? ui.portraitCard(c, look, x, y, size, { border }) : Gfx.drawPortrait(c, look, x, y, size),
  )
}

export const pathAndElement = (hero: string): string =>
  `${inLang(PATHS[CHARS[hero].path].name)} · ${inLang(ELEMENTS[CHARS[hero].elem].name)}`

/** The largest size up to `most` at which a name is whole in the standard letters. */
export function sizeWithin(ui: UI, name: string, most: number, w: number, bold = false): number {
  let size = most
  while (size > 6 && inStandard(() => ui.measure(name, size, bold)) > w) size -= 0.5
  return size
}

/** A small name centred at x, whole: in up to `most` lines, and in smaller letters where they have no room. */
export function caption(ui: UI, name: string, x: number, y: number, w: number, most: number, col: string): void {
  let size = 8
  const fits = (lines: readonly string[]): boolean => lines.length <= most && lines.every((line) => ui.measure(line, size) <= w)
  while (size > 6 && !inStandard(() => fits(ui.wrap(name, w, size)))) size -= 0.5
  fitLetters(fits(ui.wrap(name, w, size)), () =>
    paragraph(ui, name, x, y, w, most, { size, step: size + 1, align: 'center', col, shadow: false }),
  )
}

/** The two lines of a banner's title. */
export const titleLines = (title: string): string[] => inLang(title).split('\n')

/** The largest size up to `most` at which all lines of a title fit. */
export function titleSize(ui: UI, lines: readonly string[], w: number, most: number, least = 10): number {
  let size = most
  while (size > least && lines.some((line) => ui.measure(line, size, true, true) > w)) size--
  return size
}

export function drawTitle(ui: UI, lines: readonly string[], x: number, y: number, size: number): void {
  lines.forEach((line, i) => {
    ui.text(line, x, y + i * (size + 4), { size, bold: true, serif: true, col: WARM_WHITE })
  })
}

/** The banner's name on a coloured strip of at most `most` pixels; a long one is a little smaller. */
export function nameTag(ui: UI, name: string, x: number, y: number, most: number, fill: string, col = WARM_WHITE): void {
  const size = sizeWithin(ui, name, 9, most - 4, true)
  const w = Math.min(most, Math.round(ui.measure(name, size, true)) + 12)
  rect(ui.ctx, fill, x, y, w, 14)
  ui.text(name, x + w / 2, y + 3, { size, bold: true, align: 'center', col, shadow: false, within: most - 4 })
}

function starsAndPath(ui: UI, path: PathId, x: number, y: number): number {
  const text = `★★★★★ · ${inLang(PATHS[path].name)}`
  ui.text(text, x, y, { size: 9, col: RARITY[5] })
  return x + ui.measure(text, 9)
}

export function featuredHero(ui: UI, hero: string, x: number, y: number): void {
  const { name, elem, path } = CHARS[hero]
  Gfx.elemIcon(ui.ctx, elem, x + 6, y + 6, 6)
  ui.text(name, x + 17, y, { bold: true, col: PALE_GOLD })
  Gfx.pathIcon(ui.ctx, path, starsAndPath(ui, path, x, y + 17) + 4, y + 15, 11, RARITY[5])
}

export function featuredCone(ui: UI, label: string, path: PathId, x: number, y: number, w: number): void {
  Gfx.pathIcon(ui.ctx, path, x, y, 12, PALE_GOLD)
  const room = w - 16
  ui.text(label, x + 16, y + 1, { size: sizeWithin(ui, label, 11, room, true), bold: true, col: PALE_GOLD, within: room })
  starsAndPath(ui, path, x, y + 17)
}

/** A featured four-star in a ring around (x, y). */
export function medallion(ui: UI, c: Context, pick: string, x: number, y: number, ground: string): void {
  const cone = coneOf(pick)
  ell(c, '#08060e', x, y, 17, 17)
  ell(c, ground, x, y, 15, 15)
  c.save()
  c.clip()
  if (cone) Gfx.drawConeCard(c, cone, x - 10, y - 14, 20, 28, { info: false })
  else portrait(ui, c, pick, x - 15, y - 15, 30)
  c.restore()
  ring(c, RARITY[4], 2, x, y, 16)
}

/** The summons and the guild keep a gauge on the left, a scene in the middle, and their texts between it and the picker. */
export function sceneAndColumn(box: BannerBox): { scene: BannerBox; x: number; w: number } {
  const scene = { ...box, bx: box.bx + 74, bw: isWide(box) ? 426 : 316 }
  const x = scene.bx + scene.bw + 8
  return { scene, x, w: box.bx + box.bw - 70 - x }
}
