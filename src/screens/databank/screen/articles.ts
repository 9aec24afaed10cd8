// A section of articles: the list of titles, and the article with its epigraph and its links.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { glow, poly, rect, ring } from '../../../art/shapes.ts'
import { PATHS, type PathId } from '../../../core/elements.ts'
import { drawThing } from '../../../shell/thing-picture.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { type EntryRef, isIntro } from '../model/articles.ts'
import { DB } from '../model/databank.ts'
import { CLOSED_TITLE, type SecItem } from '../model/sections.ts'
import type { BankScreen } from './bank-screen.ts'
import { drawDivider, drawNewBadge, drawStar4 } from './emblems.ts'
import { Body, type BodyLine, type Box, drawBody, drawPanel, drawThinBar, drawWrapped, roomy, TONE } from './panels.ts'
import { drawRows, drawSectionHeader } from './section-frame.ts'

const ROW = 36
const MARGIN = 20
const TOME = { w: 108, h: 138 }
const GO_ON = 'Продолжайте путешествие по Серебряной колее, чтобы открыть эту запись Базы данных.'

function layout(ui: UI): { list: Box; card: Box } {
  const list = { x: ui.left + 16, y: 48, w: roomy(ui) ? 226 : 186, h: 408 }
  const x = list.x + list.w + 14
  return { list, card: { ...list, x, w: ui.right - 16 - x } }
}

export function articleLines({ ui, game, item }: BankScreen): BodyLine[] {
  const entry = item && DB.findEntry(item.id)?.entry
  if (!entry) return []
  const { quote, quoteSrc } = entry
  const body = new Body(ui, layout(ui).card.w - 2 * MARGIN)
  const epigraph = { serif: true, col: TONE.gold }
  const filled = (text: string): string => game?.fill(text) ?? text
  if (quote)
    body
      .add(filled(quote), epigraph)
      .add(filled(quoteSrc ?? ''), { ...epigraph, align: 'right' })
      .gap()
  return body.paragraphs(filled(entry.body), { size: 11 }).done()
}

const hintOf = (id: string): string => DB.findEntry(id)?.entry.unlockHint ?? GO_ON

function drawTitle(ui: UI, c: Context, { id, label, got, hasNew }: SecItem, { x, y, w, h }: Box, selected: boolean): void {
  const intro = isIntro(id)
  const badge = hasNew && !intro
  const col = selected ? TONE.ink : intro ? TONE.gold : got ? TONE.light : TONE.grey
  const hint = got ? undefined : hintOf(id)
  const room = w - (badge ? 56 : hint ? 38 : 22)
  const lines = Math.min(2, ui.wrap(label, room, 10, intro).length)
  if (selected) {
    ui.frameLine(x - 1, y - 1, w + 2, h + 2, TONE.gold)
    drawStar4(c, x - 8, y + h / 2, 4.5, '#ffffff')
  }
  if (hint) {
    ui.text(ui.clip(hint, room, 9), x + 12, y + 18, { size: 9, col: selected ? TONE.ink : TONE.greyBlue, shadow: !selected })
    Gfx.lockIcon(c, x + w - 20, y + 11, true, { col })
  }
  drawWrapped(
    ui,
    label,
    { x: x + 12, y: y + (hint ? 10 : 17) - 6 * lines, w: room },
    12,
    { size: 10, bold: intro, col, shadow: !selected },
    2,
  )
  if (badge) drawNewBadge(c, ui, x + w - 39, y + 10)
}

function drawLinks(s: BankScreen, c: Context, card: Box, links: readonly EntryRef[]): void {
  const { ui } = s
  const inner = card.w - 2 * MARGIN
  const [cx, y] = [card.x + card.w / 2, card.y + card.h - 50]
  for (const x of [card.x + MARGIN, cx + 58]) rect(c, TONE.border, x, y, inner / 2 - 58, 1)
  ui.text('Связанные записи', cx, y - 5, { size: 9, align: 'center', col: TONE.greyBlue })
  const w = Math.floor(Math.min(138, (inner - 8 * (links.length - 1)) / links.length))
  links.forEach((link, i) => {
    const x = Math.round(cx - (links.length * (w + 8) - 8) / 2 + i * (w + 8))
    const open = DB.isUnlocked(s.game, link.entry)
    const title = open ? link.entry.title : CLOSED_TITLE
    const single = ui.measure(title, 9) <= w - 12
    const lines = single ? 1 : Math.min(2, ui.wrap(title, w - 12, 8).length)
    const style = { size: single ? 9 : 8, align: 'center', col: open ? TONE.gold : TONE.grey } as const
    c.beginPath()
    c.roundRect(x + 0.5, y + 12.5, w - 1, 27, 13.5)
    c.fillStyle = TONE.row
    c.fill()
    c.strokeStyle = open ? 'rgba(216,184,120,0.6)' : TONE.slate
    c.lineWidth = 1
    c.stroke()
    drawWrapped(ui, title, { x: x + w / 2, y: y + 26 - 5 * lines, w: w - 12 }, 10, style, 2)
    ui.hit(x, y + 12, w, 28, () => s.follow(link))
  })
}

/** An aeon's page ends with the sign of its Path, where the text leaves room. */
function drawSign(c: Context, { label }: SecItem, cx: number, top: number, end: number): void {
  const path = Object.keys(PATHS).find((id) => label.endsWith(PATHS[id as PathId].name))
  const size = Math.min(96, end - top)
  if (!path || size < 48) return
  const cy = (top + end) / 2
  glow(c, cx, cy, size, TONE.gold, 0.14)
  Gfx.pathIcon(c, path as PathId, cx - size / 2, cy - size / 2, size, TONE.gold)
}

/** A locked tome: boards with brass corners, and a clasp. */
function paintTome(g: Context): void {
  const { w, h } = TOME
  rect(g, '#d8cba8', 10, 6, w - 10, h - 8)
  for (let y = 10; y < h - 4; y += 4) rect(g, '#a89870', w - 6, y, 6, 1)
  rect(g, '#2c3f80', 4, 0, w - 10, h)
  rect(g, '#1b2858', 4, 0, 14, h)
  for (const y of [16, h - 22]) rect(g, '#c9a45c', 4, y, 14, 4)
  ring(g, '#c9a45c', 2, w / 2 + 5, h / 2, 30)
  drawStar4(g, w / 2 + 5, h / 2, 27, '#e0c07a')
  for (const y of [0, h]) {
    const way = y ? -1 : 1
    poly(g, '#c9a45c', [w - 6, y, w - 6, y + 20 * way, w - 26, y])
  }
  rect(g, '#8a6a30', w - 30, h / 2 - 7, 30, 14)
  rect(g, '#e0c07a', w - 16, h / 2 - 13, 18, 26)
  rect(g, '#1a1206', w - 9, h / 2 - 5, 4, 10)
}

function drawClosed({ ui }: BankScreen, c: Context, card: Box, { id }: SecItem): void {
  const [x, y] = [card.x + card.w / 2, card.y + 232]
  glow(c, x, y - 70, 150, '#7a8ce6', 0.28)
  ui.platform(c, x, y, 90)
  drawThing(c, 'tome', x - TOME.w / 2, y - TOME.h, TOME.w, TOME.h, paintTome)
  ui.text('Запись закрыта', x, y + 34, { size: 15, bold: true, serif: true, align: 'center', col: TONE.gold })
  drawWrapped(ui, hintOf(id), { x, y: y + 60, w: 280 }, 16, { size: 12, align: 'center', col: TONE.light })
}

/** Gives the keys that do something here. */
function drawArticle(s: BankScreen, c: Context, card: Box, item: SecItem): Hint[] {
  const { ui } = s
  if (!item.got) {
    drawClosed(s, c, card, item)
    return []
  }
  const inner = card.w - 2 * MARGIN
  const cx = card.x + card.w / 2
  ui.text(ui.fitText(item.label, 13, inner, true), cx, card.y + 12, { size: 13, bold: true, align: 'center', col: TONE.gold })
  drawDivider(c, cx, card.y + 34.5, 0.46 * inner)
  const links = s.links()
  const [y, h] = [card.y + 46, card.h - 46 - (links.length ? 54 : 8)]
  const text = s.body()
  const long = drawBody(ui, c, { x: card.x + MARGIN, y, w: inner, h }, text, s.bodySc, 15)
  drawSign(c, item, cx, y + 15 * text.length + 8, y + h - 8)
  if (links.length) drawLinks(s, c, card, links)
  const scrolls: Hint[] = [
    ['Колесо', 'Текст'],
    ['Q/E', 'Листать'],
  ]
  return [...(long ? scrolls : []), ...(links.length ? ([['1-3', 'Связанные']] as const) : [])]
}

export function drawArticles(s: BankScreen, c: Context): void {
  const { ui, item } = s
  const { list, card } = layout(ui)
  drawSectionHeader(s, c)
  drawRows(
    s,
    c,
    { ...list, w: list.w - 6 },
    {
      h: ROW,
      gilded: ({ id }) => isIntro(id),
      draw: (one, row, selected) => drawTitle(ui, c, one, row, selected),
    },
  )
  const shown = Math.floor(list.h / ROW)
  drawThinBar(c, list.x + list.w - 2, list.y, shown * ROW - 3, s.sc.top ?? 0, shown, s.secItems().length)
  drawPanel(ui, c, card, 56)
  const hints = item ? drawArticle(s, c, card, item) : []
  ui.hints([['↑↓', 'Выбор записи'], ...hints, ['Esc', 'Назад']], list.x, 462)
}
