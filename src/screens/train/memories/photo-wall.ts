// Dashas's cork board with its snapshots.
import { type Context, clipped, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { ell, poly, rect } from '../../../art/shapes.ts'
import { lasting } from '../../../core/cache.ts'
import { inLang } from '../../../core/language.ts'
import { hash } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawSmallBackdrop } from '../small-backdrop.ts'
import type { BookPage } from './pages.ts'
import { GOLD_BRIGHT, INK } from './palette.ts'

export const WALL_ROW = 4
export const WALL_PAGE = 8

const BOARD = { x: 56, y: 40, w: 528, h: 392 }
const PHOTO = { w: 110, h: 118 }
const [FRAME, PAPER, PENCIL] = ['#3a2414', '#fbf8f0', 'rgba(80, 50, 30, 0.6)']
const PINS = ['#e04050', '#40a0e0', '#f0c040', '#60c070']

export interface WallActions {
  flip(by: number): void
  pick(index: number): void
}

function paintCork(): HTMLCanvasElement {
  const { w, h } = BOARD
  const canvas = mkCanvas(w, h)
  const g = context2d(canvas)
  rect(g, '#b88a58', 0, 0, w, h)
  for (let i = 0; i < 900; i++)
    rect(g, i % 2 ? '#a87a4a' : '#c89a68', Math.floor(hash(i, 1, 91) * w), Math.floor(hash(i, 2, 91) * h), 2, 2)
  return canvas
}

const cork = lasting(paintCork)

function drawBoard(ui: UI, c: Context): void {
  const { x, y, w, h } = BOARD
  const board = cork()
  rect(c, FRAME, x - 6, y - 6, w + 12, h + 12)
  crisp(c, () => c.drawImage(board, x, y))
  rect(c, '#ffd0e0', x + w / 2 - 90, y + 8, 180, 22)
  ui.text('Фотостена Дашас', x + w / 2, y + 12, {
    size: 13,
    bold: true,
    serif: true,
    align: 'center',
    col: '#8a3a5a',
    shadow: false,
  })
  // The string.
  c.strokeStyle = 'rgba(255, 240, 180, 0.7)'
  c.lineWidth = 1
  c.beginPath()
  c.moveTo(x + 10, y + 46)
  c.quadraticCurveTo(x + 264, y + 62, x + 518, y + 46)
  c.stroke()
}

function emptyPlace(ui: UI, c: Context, x: number, y: number): void {
  c.strokeStyle = PENCIL
  c.lineWidth = 1
  c.setLineDash([4, 3])
  c.strokeRect(x + 0.5, y + 0.5, PHOTO.w - 1, PHOTO.h - 1)
  c.setLineDash([])
  ui.text('?', x + PHOTO.w / 2, y + 52, { size: 20, bold: true, align: 'center', col: PENCIL, shadow: false })
}

function snapshot(ui: UI, c: Context, { bg = '', cast = [] }: BookPage, number: number, x: number, y: number): void {
  const view = { x: x + 6, y: y + 6, w: 98, h: 86 }
  rect(c, 'rgba(0, 0, 0, 0.3)', x + 3, y + 4, PHOTO.w, PHOTO.h)
  rect(c, PAPER, x, y, PHOTO.w, PHOTO.h)
  clipped(c, view, () => {
    if (!drawSmallBackdrop(c, bg, view.x, view.y, 98, 92)) return
    for (const [i, who] of cast.entries()) {
      const middle = x + PHOTO.w / 2 + 30 * (i - (cast.length - 1) / 2)
      Gfx.drawSprite(c, lookOf(who, ui.game), 'down', 0, middle - 16, y + 46)
    }
    rect(c, 'rgba(255, 240, 220, 0.12)', view.x, view.y, view.w, view.h)
  })
  ui.text(String(number), x + 98, y + 98, { size: 10, align: 'right', col: '#9a8a7a', shadow: false })
}

function pageTab(ui: UI, c: Context, side: -1 | 1, live: boolean, flip: WallActions['flip']): void {
  const [x, y] = [side < 0 ? BOARD.x - 30 : BOARD.x + BOARD.w + 8, BOARD.y + 150]
  const [tip, base] = [x + 11 + 5 * side, x + 11 - 4 * side]
  rect(c, live ? FRAME : 'rgba(58, 36, 20, 0.4)', x, y, 22, 60)
  poly(c, live ? GOLD_BRIGHT : 'rgba(255, 220, 150, 0.3)', [tip, y + 30, base, y + 22, base, y + 38])
  if (live) ui.hit(x, y, 22, 60, () => flip(side))
}

export function drawPhotoWall(ui: UI, c: Context, photos: readonly BookPage[], sel: number, { flip, pick }: WallActions): void {
  const [page, pages] = [Math.floor(sel / WALL_PAGE), Math.ceil(photos.length / WALL_PAGE)]
  drawBoard(ui, c)
  for (const [slot, photo] of photos.slice(page * WALL_PAGE, (page + 1) * WALL_PAGE).entries()) {
    const index = page * WALL_PAGE + slot
    const x = BOARD.x + 22 + 126 * (slot % WALL_ROW)
    const y = BOARD.y + 54 + 136 * Math.floor(slot / WALL_ROW) - (index === sel ? 4 : 0)
    if (photo.ok) snapshot(ui, c, photo, index + 1, x, y)
    else emptyPlace(ui, c, x, y)
    if (index === sel) {
      c.strokeStyle = GOLD_BRIGHT
      c.lineWidth = 2
      c.strokeRect(x - 2, y - 2, PHOTO.w + 4, PHOTO.h + 4)
    }
    ell(c, PINS[index % PINS.length], x + PHOTO.w / 2, y, 4, 4)
    ui.hit(x, y, PHOTO.w, PHOTO.h, () => pick(index))
  }
  if (pages > 1) {
    const count = inLang(`Страница ${page + 1} из ${pages}`)
    ui.text(count, BOARD.x + BOARD.w - 20, BOARD.y + 12, { size: 11, bold: true, align: 'right', col: '#fbf0d8' })
    pageTab(ui, c, -1, page > 0, flip)
    pageTab(ui, c, 1, page < pages - 1, flip)
  }

  const strip = BOARD.y + BOARD.h - 64
  const caption = photos[sel]?.ok ? photos[sel].text : 'Здесь пока пусто. Дашас оставила место для следующего снимка.'
  rect(c, PAPER, BOARD.x + 20, strip, 488, 52)
  for (const [i, line] of ui.wrap(caption, 458, 11).slice(0, 3).entries())
    ui.text(line, BOARD.x + 34, strip + 6 + 15 * i, { size: 11, col: INK, shadow: false })
}
