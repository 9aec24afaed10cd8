// The hero of a finished game, and all that was worn in the end.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { kitPartOf, PARTS } from '../../arena/holdings.ts'
import { KITS } from '../../registry.ts'
import { pieceName } from '../../run/piece-texts.ts'
import type { HdBuild, HdSummary } from '../../run/types.ts'
import { heroName } from '../kit/names.ts'

const FACE = 90
const CELL = 26
/** A relic's upgrade adds so many levels. */
const PER_UPGRADE = 3

function cell(ui: UI, c: Context, x: number, y: number, s: number): void {
  rect(c, '#04050e', x, y, s, s)
  ui.frameLine(x, y, s, s, '#3a4270')
}

function drawItems(ui: UI, c: Context, { items }: HdBuild, x: number, y: number): void {
  items.forEach((item, i) => {
    const [left, top] = [x + (CELL + 3) * (i % 3), y + (CELL + 3) * Math.floor(i / 3)]
    cell(ui, c, left, top, CELL)
    if (!item) return
    Gfx.hdItemIcon(c, item, left + 1, top + 1, CELL - 2)
    const up = item.up * PER_UPGRADE
    if (!up) return
    const label = `+${up}`
    const w = Math.ceil(ui.measure(label, 9, true)) + 2
    rect(c, 'rgba(4, 5, 14, 0.8)', left + CELL - w - 1, top + CELL - 11, w, 10)
    ui.text(label, left + CELL - 2, top + CELL - 11, { size: 9, bold: true, align: 'right', col: C.gold })
  })
}

function drawKit(ui: UI, c: Context, { kit = {}, gifts = [] }: HdBuild, hero: string, x: number, y: number): void {
  PARTS.forEach((slot, i) => {
    const [left, top] = [x + 25 * (i % 2), y + 25 * Math.floor(i / 2)]
    cell(ui, c, left, top, 22)
    const piece = kit[slot]
    if (!piece) return
    const owner = kitPartOf(piece)
    Gfx.hdAbilIcon(c, lookOf(owner, ui.game), piece.slice(-1), CHARS[hero]?.elem, left + 1, top + 1, 20, owner)
  })
  gifts.forEach((gift, i) => {
    ui.text(pieceName(gift), x + 56, y + 4 + 15 * i, { size: 10, col: C.ok, within: 120 })
  })
}

function drawPicks(ui: UI, { tr, ei }: HdBuild, hero: string, x: number, y: number, w: number): void {
  const kit = KITS[hero]
  const rows = [
    [inLang('След'), kit?.tr[tr ?? -1]?.name],
    [inLang('Эйдолон'), kit?.ei[ei ?? -1]?.name],
  ] as const
  rows.forEach(([label, name], i) => {
    const [at, top] = [x + ui.measure(`${label}: `, 10), y + 18 * i]
    ui.text(`${label}:`, x, top, { size: 10, col: C.sub })
    ui.text(name ?? 'нет', at, top, { size: 10, col: name ? C.cream : C.dim, within: x + w - at })
  })
}

export function drawHeroPanel(ui: UI, c: Context, sum: HdSummary, x: number, y: number, w: number, h: number): void {
  const { hero, lvl, deaths, build } = sum
  ui.win(x, y, w, h, { title: 'Герой' })
  const [left, top] = [x + 10, y + 16]
  rect(c, ELEMENTS[CHARS[hero]?.elem ?? 'phys'].dark, left, top, FACE, FACE)
  Gfx.drawPortraitSoon(c, lookOf(hero, ui.game), left, top, FACE)
  ui.frameLine(left, top, FACE, FACE, C.brass)
  const title = `${inLang(heroName(hero, ui.game))}, ${t('ур.', 'Lv.')} ${lvl}`
  ui.text(ui.clip(title, w - 20, 13, true), left, y + 114, { size: 13, bold: true, col: C.gold })
  ui.text(t(`Гибели: ${deaths}`, `Deaths: ${deaths}`), left, y + 132, { size: 11, col: C.sub })
  drawItems(ui, c, build, x + w - 3 * (CELL + 3) - 5, y + 17)

  const { cone } = build
  if (cone) {
    Gfx.drawConeCard(c, cone.id, left, y + 152, 40, 56, { info: false })
    ui.text(`S${cone.sup}`, left + 50, y + 172, { size: 13, bold: true, col: C.gold })
  }
  if (build.kit) drawKit(ui, c, build, hero, left, y + 216)
  else drawPicks(ui, build, hero, left, y + 214, w - 20)
}
