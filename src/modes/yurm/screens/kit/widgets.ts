// What every screen of the auto-chess is built of: its backdrop, emblem and ticker, the cells of units, coins and costs.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { poly, rect, ring, vgrad } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import { benchFree, costOf } from '../../run/units.ts'
import { COST_COL, UNITS } from '../../tables/units.ts'
import type { Cost, YurmRun, YurmUnit } from '../../types.ts'
import { K } from './palette.ts'

export interface YurmCellOptions {
  /** The hero to show, where it isn't the one that fights on the field. */
  kit?: string
  /** A frame around that of the cost. */
  border?: string
  /** The unit is of little use where it stands. */
  wrong?: boolean
}

/** From this size on, a cell has big stars. */
const LARGE = 40
const DARK_INK = '#1a1206'
const NEWS = { h: 16, speed: 40, gap: '   ◆   ' }

/** The backdrop of the board and of the screens around it. */
export function yurmBoardBack(ui: UI, c: Context): void {
  vgrad(
    c,
    0,
    HGT,
    [
      [0, '#0c1236'],
      [1, '#03040e'],
    ],
    ui.left,
    ui.vw,
  )
  const grain = ui.dither()
  if (grain) {
    c.fillStyle = grain
    c.fillRect(0, 0, W, HGT)
  }
  c.fillStyle = 'rgba(255, 212, 113, 0.045)'
  for (let x = 32 * Math.ceil(ui.left / 32); x < ui.right; x += 32) c.fillRect(x, 0, 1, HGT)
  for (let y = 0; y < HGT; y += 32) c.fillRect(0, y, W, 1)
}

/** The mode's emblem, a gem of half-height `r` that has turned by `spin`. */
export function yurmDiamond(ui: UI, x: number, y: number, r: number, spin: number): void {
  const c = ui.ctx
  const s = Math.cos(spin)
  const w = r * (0.55 + 0.45 * Math.abs(s))
  const belt = y - 0.15 * r
  const ridge = x + 0.4 * w * s
  const [top, bottom] = [y - r, y + 1.15 * r]
  const outline = [x, top, x + w, belt, x, bottom, x - w, belt]
  poly(c, '#1a0e02', outline)
  poly(c, '#ffe9a8', [x, top, ridge, belt, x, bottom, x - w, belt])
  poly(c, '#d99b2c', [x, top, x + w, belt, x, bottom, ridge, belt])
  poly(c, 'rgba(255, 255, 255, 0.35)', [x - w, belt, x + w, belt, x + 0.6 * w, y - 0.55 * r, x - 0.6 * w, y - 0.55 * r])
  c.beginPath()
  for (let i = 0; i < outline.length; i += 2) c.lineTo(outline[i], outline[i + 1])
  c.closePath()
  c.strokeStyle = '#5a3a0c'
  c.lineWidth = 1
  c.stroke()
}

/** A band of news that runs over the whole stage. */
export function yurmTicker(ui: UI, c: Context, y: number, news: readonly string[]): void {
  const line = news.map((text) => inLang(text) + NEWS.gap).join('')
  const w = ui.measure(line, 10, true)
  moving(() => {
    rect(c, '#000000', ui.left, y, ui.vw, NEWS.h)
    c.fillStyle = K.ledDim
    for (let x = ui.left; x < ui.right; x += 3) c.fillRect(x, y + 14, 2, 1)
    if (!w) return
    clipped(c, { x: ui.left, y, w: ui.vw, h: NEWS.h }, () => {
      const style = { size: 10, bold: true, col: K.led, shadow: false }
      for (let x = ui.left - ((ui.t * NEWS.speed) % w); x < ui.right; x += w) ui.text(line, x, y + 2, style)
    })
  })
}

/** `n` stars in a row that begins at x or is centred on it. */
export function yurmStars(ui: UI, x: number, y: number, n: number, r = 5, align: 'left' | 'center' = 'left'): void {
  const step = 2 * r + 1
  const first = (align === 'center' ? x - (n * step) / 2 : x) + r
  for (let i = 0; i < n; i++) ui.starMark(first + i * step, y, r, true)
}

/** A unit in the frame of its cost, with its stars. */
export function yurmCell(
  ui: UI,
  c: Context,
  unit: Pick<YurmUnit, 'id' | 'star' | 'lv'>,
  x: number,
  y: number,
  s: number,
  options: YurmCellOptions = {},
): void {
  const { kit = UNITS[unit.id].kitOn, border, wrong } = options
  const col = COST_COL[costOf(unit)]
  ui.portraitCard(c, lookOf(kit, ui.game), x, y, s, { soon: true, elem: CHARS[kit]?.elem, border: border ?? col })
  if (border) ui.frameLine(x + 1, y + 1, s - 2, s - 2, col)
  const large = s >= LARGE
  const h = large ? 12 : 9
  rect(c, 'rgba(4, 6, 20, 0.72)', x + 1, y + s - h, s - 2, h - 1)
  const r = large ? 4.5 : 3
  if (unit.star * (2 * r + 1) <= s) yurmStars(ui, x + s / 2, y + s - h / 2, unit.star, r, 'center')
  else {
    // A row of four runs out of the smallest cells.
    ui.text(`${unit.star}`, x + s / 2 - 1, y + s - h - 1, { size: 9, bold: true, align: 'right', col: K.gold })
    ui.starMark(x + s / 2 + 4, y + s - h / 2, 3.5, true)
  }
  if (!wrong) return
  rect(c, '#d8323a', x + s - 10, y, 10, 11)
  ui.text('!', x + s - 5, y, { size: 10, bold: true, align: 'center', col: '#ffffff', shadow: false })
}

/** While the bench is full, heroes who are promised become coins at best, unless they make a star with others. */
export function yurmBenchNote(ui: UI, run: YurmRun, x: number, y: number, w: number): void {
  if (benchFree(run) >= 0) return
  ui.text('Мест нет: обещанные герои могут не прийти.', x, y, { size: 9, align: 'center', col: C.bad, within: w })
}

/** An empty place. */
export function yurmSlot(ui: UI, c: Context, x: number, y: number, s: number, label = '', on = false): void {
  rect(c, on ? 'rgba(255, 212, 113, 0.14)' : 'rgba(8, 12, 38, 0.85)', x, y, s, s)
  ui.frameLine(x, y, s, s, on ? K.gold : '#3c4884')
  if (!label) return
  const size = s >= LARGE ? 14 : 10
  ui.text(label, x + s / 2, y + (s - size) / 2 - 1, { size, align: 'center', col: '#5468b4' })
}

export function yurmCostChip(ui: UI, x: number, y: number, cost: Cost, label = String(cost)): void {
  const c = ui.ctx
  rect(c, '#000000', x, y, 13, 13)
  rect(c, COST_COL[cost], x + 1, y + 1, 11, 11)
  ui.text(label, x + 6.5, y + 2, { size: 9, bold: true, align: 'center', col: DARK_INK, shadow: false })
}

export function yurmCoin(ui: UI, x: number, y: number, r: number): void {
  const c = ui.ctx
  c.beginPath()
  c.arc(x, y, r, 0, 2 * Math.PI)
  c.fillStyle = K.gold
  c.fill()
  ring(c, '#4a3008', 1, x, y, r + 0.5)
  const light = Math.max(1, 0.4 * r)
  rect(c, '#fff6d4', x - r / 2, y - r / 2, light, light)
  ui.diamond(x, y, r / 2, K.goldDk)
}

/** A plate with six corners, one of them on top. */
export function yurmHex(ui: UI, x: number, y: number, r: number, col: string, label = ''): void {
  const hexagon = (radius: number, fill: string): void => {
    const corners = Array.from({ length: 6 }, (_, i) => ((2 * i + 1) * Math.PI) / 6)
    poly(
      ui.ctx,
      fill,
      corners.flatMap((angle) => [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]),
    )
  }
  hexagon(r + 1, '#000000')
  hexagon(r, col)
  if (label) ui.text(label, x, y - 6, { size: 10, bold: true, align: 'center', col: DARK_INK, shadow: false })
}

/** The badge of a rank tier, centred. */
export function yurmRankMark(ui: UI, tier: number, x: number, y: number, s: number): void {
  Gfx.yurmRankIcon(ui.ctx, tier, x - s / 2, y - s / 2, s)
}

export function yurmHeart(c: Context, x: number, y: number, r: number): void {
  c.beginPath()
  for (const side of [-1, 1]) c.arc(x + (side * r) / 2, y - r / 4, r / 2, 0, 2 * Math.PI)
  c.fillStyle = '#ff6a7a'
  c.fill()
  poly(c, '#ff6a7a', [x - r, y, x + r, y, x, y + r])
}

/** The sign of a kind of node, centred. */
export function yurmNodeGlyph(c: Context, kind: string, x: number, y: number, col: string): void {
  Gfx.yurmNodeIcon(c, kind, x - 7, y - 7, 14, col)
}
