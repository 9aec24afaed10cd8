// The picture of an offer: whose build it is, and the three cards.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ell, rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { PATHS } from '../../../../core/elements.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import { PARTS } from '../../arena/holdings.ts'
import { PIECES } from '../../registry.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdPart, HdRollCard } from '../../types.ts'
import { CARD, cardX, cardZones, drawFelt, drawPaper, drawRefreshes, drawWindow } from '../kit/deal.ts'
import { heroName } from '../kit/names.ts'
import { type HdPieceInfo, hdPieceInfo, hdRollTitle, type PieceHolder } from './piece-info.ts'
import type { HdRollScreen } from './roll.ts'

const TOP = 66
const PICTURE = 44
/** From where a changed card's picture drops. */
const DROP = 52
const BOX = 20
/** As the arena's panel shows it: it is painted already. */
const FACE = 48
const GIFTS = 2

/** Seconds stay with their number. */
const unbroken = (text: string): string => text.replace(/(\d) (?=[сs](?![а-яёa-z]))/g, '$1\u00a0')

const bodyOf = ({ hero, key }: PieceHolder): string => hero ?? key ?? ''

/** The icon of a piece as it looks on this body. */
function drawPiece(
  screen: Pick<HdRollScreen, 'game'>,
  c: Context,
  kit: string,
  part: HdPart,
  body: string,
  x: number,
  y: number,
  s: number,
): void {
  Gfx.hdAbilIcon(c, lookOf(kit, screen.game), part, CHARS[body]?.elem, x, y, s, kit)
}

function drawHeader(screen: HdRollScreen, c: Context, holder: PieceHolder): void {
  const { ui } = screen
  const body = bodyOf(holder)
  const { kit = {}, gifts = [], roll } = holder
  rect(c, 'rgba(4, 6, 16, 0.75)', 0, 6, W, 50)
  rect(c, C.brass, 0, 6, W, 1)
  rect(c, C.brass, 0, 55, W, 1)
  rect(c, '#05060f', 11, 6, 50, 50)
  rect(c, '#1b2a4a', 12, 7, FACE, FACE)
  Gfx.drawPortraitSoon(c, lookOf(body, screen.game), 12, 7, FACE)
  const who = `${inLang('Сборка:')} ${heroName(body, screen.game)}`
  ui.text(ui.clip(who, 260, 13, true, true), 70, 11, { size: 13, bold: true, serif: true, col: C.gold })
  PARTS.forEach((slot, i) => {
    const x = 70 + (BOX + 4) * i
    rect(c, '#05060f', x, 30, BOX + 2, BOX + 2)
    const id = kit[slot]
    if (id === undefined) {
      rect(c, '#18203c', x + 1, 31, BOX, BOX)
      const wave = slot === 't' || slot === 'r' ? String(TUN.custom.at[slot]) : '·'
      ui.text(wave, x + 1 + BOX / 2, 35, { size: 11, bold: true, align: 'center', col: C.dim })
    } else drawPiece(screen, c, PIECES[id].kit, PIECES[id].part, body, x + 1, 31, BOX)
  })
  ui.text(`· ${inLang('таланты')} ${gifts.length}/${GIFTS}`, 172, 36, { size: 11, col: C.sub })
  if (roll) ui.text(hdRollTitle(roll, holder), W - 14, 21, { size: 16, bold: true, serif: true, align: 'right' })
}

/** The lines at the foot of a card, from the bottom up; returns where they begin. */
function drawFoot({ ui }: HdRollScreen, c: Context, info: HdPieceInfo, x: number, w: number, foot: number): number {
  const { cost, link, linked, scale } = info
  let y = foot
  if (cost) {
    y -= 15
    ui.text(cost, x, y, { size: 11, col: C.cyan, within: w })
  }
  if (link) {
    const col = linked ? C.ok : C.sub
    const lines = ui.wrap(link, w - 14, 10)
    y -= 12 * lines.length + 2
    ell(c, linked ? C.ok : '#3a4060', x + 4, y + 6, 4, 4)
    lines.forEach((line, i) => {
      ui.text(line, x + 14, y + 12 * i, { size: 10, col })
    })
  }
  if (scale) {
    y -= 14
    ui.text(scale, x, y, { size: 10, col: C.sub, within: w })
  }
  return y
}

function drawBody(
  screen: HdRollScreen,
  c: Context,
  holder: PieceHolder,
  { path, id, left }: HdRollCard,
  i: number,
  y: number,
): void {
  const { ui, reels } = screen
  const x = cardX(i) + 10
  const room = CARD.w - 20
  const lit = screen.sel === i
  const info = hdPieceInfo(id, holder, screen.game)
  Gfx.pathIcon(c, path, x, y + 8, 20)
  ui.text(PATHS[path].name, x + 26, y + 12, { size: 11, col: C.sub })

  const { kit, part } = info
  const top = y + 36
  let beside = x
  if (kit && part) {
    beside += PICTURE + 8
    rect(c, '#05060f', x - 1, top - 1, PICTURE + 2, PICTURE + 2)
    const picture = (): void =>
      clipped(c, { x, y: top, w: PICTURE, h: PICTURE }, () => {
        drawPiece(screen, c, kit, part, bodyOf(holder), x, top - Math.round(reels.falling(i) * DROP), PICTURE)
      })
    if (reels.falling(i)) moving(picture)
    else picture()
  }
  const names = ui.wrap(info.name, x + room - beside, 12, true).slice(0, 3)
  names.forEach((line, row) => {
    const style = { size: 12, bold: true, col: lit ? C.gold : C.cream }
    ui.text(line, beside, top + 15 * row + (names.length === 1 ? 15 : names.length === 2 ? 7 : 0), style)
  })
  ui.text(info.from, x, y + 86, { size: 10, col: C.sub, within: room })
  rect(c, 'rgba(242, 220, 154, 0.2)', x, y + 101, room, 1)

  const foot = y + CARD.h - CARD.strip
  const most = Math.floor((drawFoot(screen, c, info, x, room, foot - 4) - y - 108) / 16)
  const told = [
    ...ui.wrap(unbroken(info.text), room, 13).map((line) => ({ line, col: C.cream as string })),
    ...(info.alone ? ui.wrap(unbroken(info.alone), room, 13).map((line) => ({ line, col: C.sub as string })) : []),
  ]
  told.slice(0, most).forEach(({ line, col }, row) => {
    ui.text(line, x, y + 109 + 16 * row, { size: 13, col })
  })
  drawRefreshes(ui, c, left, cardX(i), y)
}

function drawCard(screen: HdRollScreen, c: Context, holder: PieceHolder, card: HdRollCard, i: number): void {
  const { ui, reels } = screen
  const lit = screen.sel === i
  const x = cardX(i)
  const y = TOP - (lit ? 4 : 0)
  drawPaper(ui, c, x, y, [lit ? '#1d3a58' : '#13243f', '#070c1e'], lit ? '#56d4ff' : undefined)
  if (reels.landed(i)) drawBody(screen, c, holder, card, i, y)
  else {
    const box = drawWindow(ui, c, x, y)
    moving(() => reels.draw(c, i, ...box))
  }
  cardZones(screen, i, y)
}

function drawClock({ ui, live, net }: HdRollScreen): void {
  if (!net) return
  const left = live ? Math.ceil(Math.max(0, live.arena.breakT)) : Math.ceil(net.draftLeft())
  const text = live
    ? t(`Партия не остановлена · перерыв ${left} с`, `The game goes on · break ${left} s`)
    : t(`Бросок за столом · осталось ${left} с`, `A roll at the table · ${left} s left`)
  ui.text(text, W / 2, 436, { size: 11, align: 'center', col: left <= 5 ? C.bad : C.gold })
}

export function paintRoll(screen: HdRollScreen, c: Context): void {
  const { ui } = screen
  drawFelt(ui, c, ['#102230', '#0a1020', '#04050c'], '#2cc8ff', 0.1)
  const holder = screen.holder()
  if (!holder?.roll) return
  drawHeader(screen, c, holder)
  holder.roll.cards.forEach((card, i) => {
    drawCard(screen, c, holder, card, i)
  })
  moving(() => drawClock(screen))
  const leave = screen.live ? 'Меню' : screen.armed ? 'Ещё раз: покинуть стол' : 'Покинуть'
  const hints: readonly Hint[] = [
    ['←→', 'Карточка'],
    ['R', 'Обновить'],
    ['Enter', 'Взять'],
    ...(screen.lost ? [['Esc', leave] as const] : []),
  ]
  ui.hints(hints, W / 2, 458, { align: 'center' })
}
