// The page of the rewards for account levels: stations along a rail, four at a time.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, glow, path, poly, rect, ring, vgrad } from '../../../art/shapes.ts'
import { GROBRAX_WILL } from '../../../core/content/rewards.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { extend } from '../../../core/extend.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { clamp, lerp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import { willGive, willOwned } from '../../../world/events/will.ts'
import type { Game } from '../../../world/game.ts'
import { TL_MAX } from '../../../world/levels.ts'
import { grobraxLevel } from '../../../world/rewards/experience.ts'
import { rewardList } from './formats.ts'
import { outfitCell, rewardCell, stamp } from './rewards.ts'
import { eventBox } from './screen.ts'
import { type Box, scatterStars } from './sky.ts'
import { turnWillTo, WILL_PAGE, WILL_PAGES, willPageOf } from './standing-tabs.ts'
import type { EventsScreen } from './tabs.ts'

const TAG = 'Постоянное событие'
const LAYOUT = {
  narrow: { first: 64, step: 104, cell: 30, button: 88, stars: 70, note: 10 },
  wide: { first: 84, step: 152, cell: 34, button: 104, stars: 95, note: 11 },
}
/** The middle and the rim of a medallion. */
const MEDALS = { claimed: ['#3a4260', '#1a1e34'], last: ['#7a4ab8', '#2a1858'], plain: ['#3a5ab8', '#141e58'] } as const
const PALE_BLUE = '#5a6aa8'
const OUTFIT_ORANGE = '#ffb860'

interface Station {
  i: number
  lvl: number
  x: number
  y: number
  claimed: boolean
  ready: boolean
  last: boolean
  selected: boolean
}

function dashed(c: Context, paint: () => void): void {
  c.setLineDash([3, 3])
  paint()
  c.setLineDash([])
}

function drawSky(c: Context, box: Box, stars: number): void {
  const { x, y, w, h } = box
  vgrad(
    c,
    y,
    y + h,
    [
      [0, '#0a1440'],
      [0.7, '#12225a'],
      [1, '#1c2a5e'],
    ],
    x,
    w,
  )
  scatterStars(c, box, stars, 0.5)
  clipped(c, box, () => {
    for (const r of [90, 150, 230]) ring(c, 'rgba(160, 180, 255, 0.1)', 1, x + w - 60, y + 70, r)
  })
}

function drawTitle(ui: UI, c: Context, x: number, y: number): void {
  Gfx.menuIcon(c, 'guide', x, y, 14, C.sub)
  ui.text('Опыт новичка', x + 18, y + 1, { size: 10, col: C.sub })
  ui.text('Воля Гробракс', x, y + 17, { size: 24, bold: true, serif: true, col: '#fff' })
  const w = Math.ceil(ui.measure(TAG, 10)) + 28
  rect(c, 'rgba(4, 6, 20, 0.55)', x, y + 50, w, 18)
  ui.frameLine(x, y + 50, w, 18, PALE_BLUE)
  ring(c, C.gold, 1, x + 11, y + 59, 4.5)
  path(c, C.gold, 1, [x + 11, y + 56, x + 11, y + 59, x + 13.5, y + 60])
  ui.text(TAG, x + 21, y + 53, { size: 10 })
}

function noteOf(game: Game, page: number, stations: readonly Station[]): { text: string; col: string } {
  const bought = stations.find(({ i, claimed }) => !claimed && willOwned(game, i))
  const outfit = bought && OUTFITS[String(GROBRAX_WILL[bought.i].give.outfit)]
  if (outfit) {
    const [name, price] = [outfit.name, fmt(outfit.price)]
    const text = t(
      `«${name}» уже куплен: на 70 уровне придёт ${price} нефрита.`,
      `"${name}" is already bought: level 70 brings ${price} jade.`,
    )
    return { text, col: C.gold }
  }
  if (page) return { text: 'Дальний путь до 70 уровня: на последней станции ждёт особый наряд.', col: C.cream }
  return { text: 'Повышайте уровень освоения: на каждой станции пути ждёт награда.', col: C.cream }
}

function drawMedallion(ui: UI, c: Context, { x, y, lvl, claimed, ready, last, selected }: Station): void {
  if (ready || selected || last) glow(c, x, y, 62, ready || selected ? C.gold : '#b080ff', 0.5)
  ell(c, '#000', x, y, 41, 41)
  const [middle, rim] = claimed ? MEDALS.claimed : last ? MEDALS.last : MEDALS.plain
  const face = c.createRadialGradient(x, y - 12, 4, x, y, 39)
  face.addColorStop(0, middle)
  face.addColorStop(1, rim)
  c.fillStyle = face
  c.beginPath()
  c.arc(x, y, 39, 0, 2 * Math.PI)
  c.fill()
  ring(c, selected ? C.brassHi : ready || last ? C.brass : PALE_BLUE, selected ? 3 : 1.5, x, y, 39)
  ring(c, 'rgba(255, 255, 255, 0.14)', 1, x, y, 34)
  if (last) {
    dashed(c, () => ring(c, C.brass, 1, x, y, 45))
    for (const side of [-45, 45]) ui.diamond(x + side, y, 3.5, C.brassHi)
  }
  ui.diamond(x, y - 39, 4, claimed ? PALE_BLUE : C.brassHi, '#000')
  const small = { size: 9, align: 'center', col: last && !claimed ? C.gold : '#c8d0f0' } as const
  ui.text(t('Уровень', 'Rarorezo'), x, y - 25, small)
  ui.text(t('освоения', 'Level'), x, y - 15, small)
  ui.text(String(lvl), x, y - 2, { size: 26, bold: true, serif: true, align: 'center', col: claimed ? C.sub : '#fff' })
}

function drawStation(ui: UI, c: Context, scr: EventsScreen, station: Station, railY: number): void {
  const { i, x, y, lvl, claimed, ready, selected } = station
  const { cell, button } = ui.wide() ? LAYOUT.wide : LAYOUT.narrow
  const gift = willGive(scr.game, i)
  const outfit = typeof gift.outfit === 'string' && !willOwned(scr.game, i) ? gift.outfit : undefined
  const goods = rewardList(gift)
  const [cellY, special] = [y + 52, outfit && !claimed]
  const foot = cellY + cell + 8
  const thread = claimed || ready ? 'rgba(242, 220, 154, 0.7)' : 'rgba(154, 166, 208, 0.4)'
  // The thread to the rail passes behind the rewards and their words.
  dashed(c, () => {
    path(c, thread, 1, [x, y + 42, x, cellY])
    path(c, thread, 1, [x, foot + (special ? 40 : 26), x, railY])
  })
  drawMedallion(ui, c, station)
  ui.hit(x - 48, y - 44, 96, railY - y + 44, () => scr.select(i))
  let left = x - ((goods.length + (outfit ? 1 : 0)) * (cell + 6) - 6) / 2
  if (outfit) {
    outfitCell(ui, c, outfit, left, cellY, cell)
    left += cell + 6
  }
  goods.forEach(([id, count], k) => {
    rewardCell(ui, c, id, count, left + k * (cell + 6), cellY, cell)
  })
  if (claimed) stamp(ui, x, foot + 11, 'Получено')
  else if (ready)
    ui.button(x - button / 2, foot, button, 22, 'Получить', () => scr.claim(i), { size: 11, bold: true, active: selected })
  else ui.text(t(`С ${lvl} уровня`, `At level ${lvl}`), x, foot + 5, { size: 11, align: 'center', col: C.sub })
  if (special) ui.text('Особый наряд', x, foot + 26, { size: 9, align: 'center', col: OUTFIT_ORANGE })
}

/** The x of a level on a line whose points stand for levels. */
function markerX(points: readonly { lvl: number; x: number }[], lvl: number): number {
  const next = points.findIndex((point) => point.lvl >= lvl)
  if (next <= 0) return points.at(next)!.x
  const [from, to] = [points[next - 1], points[next]]
  return lerp(from.x, to.x, (lvl - from.lvl) / (to.lvl - from.lvl))
}

function drawProgress(ui: UI, c: Context, lvl: number, stations: readonly Station[], { x, y, w }: Omit<Box, 'h'>): void {
  const first = stations[0].i
  const before = { lvl: GROBRAX_WILL[first - 1]?.lvl ?? 1, x }
  const after = { lvl: GROBRAX_WILL[first + WILL_PAGE]?.lvl ?? TL_MAX, x: x + w }
  const marker = markerX([before, ...stations, after], lvl)
  ui.rail(x, y, w, lvl >= TL_MAX ? 1 : (marker - x) / w)
  for (const station of stations) ui.diamond(station.x, y, 6, lvl >= station.lvl ? C.gold : '#3a4070', '#000')
  const label = t('Текущий уровень освоения: ', 'Current Rarorezo Level: ') + lvl
  const labelW = Math.ceil(ui.measure(label, 11, true)) + 16
  const left = Math.round(clamp(marker - labelW / 2, x - 8, x + w + 8 - labelW))
  poly(c, C.brass, [marker, y + 10, marker + 6, y + 17, marker - 6, y + 17])
  rect(c, 'rgba(4, 6, 20, 0.85)', left, y + 17, labelW, 21)
  ui.frameLine(left, y + 17, labelW, 21, C.brass)
  ui.text(label, left + 8, y + 21, { size: 11, bold: true, col: C.gold })
}

/** 128 wide. */
function willPager(ui: UI, _c: Context, scr: EventsScreen, x: number, y: number): void {
  const page = willPageOf(scr)
  ui.button(x, y, 24, 22, '◄', () => turnWillTo(scr, page - 1), { disabled: page === 0 })
  ui.text(`${t('Стр. ', 'Page ')}${page + 1} / ${WILL_PAGES}`, x + 64, y + 5, {
    size: 11,
    bold: true,
    align: 'center',
    col: C.gold,
  })
  ui.button(x + 104, y, 24, 22, '►', () => turnWillTo(scr, page + 1), { disabled: page === WILL_PAGES - 1 })
  for (let i = 0; i < WILL_PAGES; i++) {
    const dot = x + 64 + 12 * (i - (WILL_PAGES - 1) / 2)
    ui.diamond(dot, y + 30, 3.5, i === page ? C.brassHi : PALE_BLUE)
    ui.hit(dot - 6, y + 22, 12, 16, () => turnWillTo(scr, i))
  }
}

const will = extend(UI, {
  willPage(c: Context, scr: EventsScreen): void {
    const { game } = scr
    const { px, py, pw, ph, wide } = eventBox(this)
    const layout = wide ? LAYOUT.wide : LAYOUT.narrow
    const [page, level, railY] = [willPageOf(scr), grobraxLevel(game), py + ph - 58]
    const stations = GROBRAX_WILL.slice(page * WILL_PAGE, (page + 1) * WILL_PAGE).map(({ lvl }, k): Station => {
      const [i, claimed] = [page * WILL_PAGE + k, game.state.will.includes(lvl)]
      const [x, y] = [px + layout.first + layout.step * k, py + 190 - 12 * k]
      return { i, lvl, x, y, claimed, ready: !claimed && level >= lvl, last: lvl >= TL_MAX, selected: i === scr.pick }
    })
    drawSky(c, { x: px + 4, y: py + 4, w: pw - 8, h: ph - 8 }, layout.stars)
    drawTitle(this, c, px + 18, py + 12)
    const { text, col } = noteOf(game, page, stations)
    this.text(text, px + 18, py + 87, { size: layout.note, col, within: pw - 28 })
    willPager(this, c, scr, px + pw - 142, py + 16)
    for (const station of stations) drawStation(this, c, scr, station, railY)
    drawProgress(this, c, level, stations, { x: px + 18, y: railY, w: pw - 36 })
  },
})

type Will = typeof will
declare module '../../../shell/ui.ts' {
  interface UI extends Will {}
}
