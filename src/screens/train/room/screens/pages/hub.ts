// The first page: the conductor, and the plan from which every other page opens.
import { type Context, context2d, mkCanvas } from '../../../../../art/canvas.ts'
import { Gfx } from '../../../../../art/gfx.ts'
import { lookOf } from '../../../../../art/people/look-of.ts'
import { ell, rect, ring, shaded } from '../../../../../art/shapes.ts'
import { Cache } from '../../../../../core/cache.ts'
import { t } from '../../../../../core/language.ts'
import { hash } from '../../../../../core/math.ts'
import { C, HGT, W } from '../../../../../shell/constants.ts'
import { moving } from '../../../../../shell/kept-page.ts'
import type { Hint } from '../../../../../shell/widgets/marks.ts'
import { linesOf } from '../../../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../../../world/game.ts'
import { drawFundCounter, drawHex, drawZoneIcon } from '../../art/glyphs.ts'
import { roomCharReady, roomLogReady, roomStarReady } from '../../rules/claims.ts'
import { roomCanBuild, roomNextBuild, roomStars, roomZoneStars } from '../../rules/furnishing.ts'
import { roomOf } from '../../rules/record.ts'
import { ROOM_BUILDS, ROOM_LOGS, ROOM_REWARDS, ROOM_ZONES } from '../../tables/index.ts'
import type { RoomEvent, RoomMode, RoomPage } from '../event.ts'
import { ALL_STARS, box, CENTRED, EVENT_TITLE, fitted, HEADING, ink, onClick, panel, sideways, strip, upDown } from '../parts.ts'

/** The page of each entry. The last four stand in pairs. */
const ENTRIES: readonly RoomMode[] = ['checklist', 'duty', 'log', 'rewards', 'charpick', 'rewards']
const HINTS: Hint[] = [
  ['↑↓←→', 'Выбор'],
  ['Enter', 'Открыть'],
  ['D', 'Заказать декор'],
  ['Esc', 'Выйти'],
]
const SPEECH = [
  'Шесть зон, и в каждой чего-то не хватает! Хидрескан советует дежурство: Фонд Экспресса сам себя не пополнит.',
  'После каждой смены все садятся пить чай, и в журнале дежурств прибавляется история. Хидрескан записывает всё!',
  'На 10★ положен подарок к новоселью: любой персонаж 4★ на выбор. Хидрескан уже выписал билет, осталось вписать имя.',
]
const ALL_DONE = 'Все шесть зон сияют, Хидрескан проверил пальцем! А мелочи можно менять когда угодно: «Заказать декор».'
const PAPER = '#f4ede0'
const BROWN = '#3a2e1e'

const starReady = (game: Game): boolean => ROOM_REWARDS.stars.some(({ stars }) => roomStarReady(game, stars))
const logReady = (game: Game): boolean => ROOM_REWARDS.logs.some(({ count }) => roomLogReady(game, count))

const skies = new Cache<HTMLCanvasElement>(2)

function paintSky(width: number): HTMLCanvasElement {
  const sky = mkCanvas(width, HGT)
  const g = context2d(sky)
  const night = shaded(g.createLinearGradient(0, 0, width, HGT), '#070b22', '#2e294e')
  night.addColorStop(0.55, '#172048')
  panel(g, box(0, 0, width, HGT), night)
  for (let i = 0; i < 72; i++) {
    const side = i % 7 ? 1 : 2
    rect(
      g,
      i % 4 ? 'rgba(220,234,255,0.75)' : '#fff4c8',
      Math.floor(hash(i, 4, 13) * width),
      Math.floor(hash(i, 9, 13) * HGT),
      side,
      side,
    )
  }
  g.translate((width - W) / 2, 0)
  const warmth = shaded(g.createRadialGradient(540, 240, 40, 520, 240, 310), 'rgba(236,214,158,0.42)', 'rgba(40,32,60,0)')
  warmth.addColorStop(0.65, 'rgba(184,154,96,0.22)')
  g.fillStyle = warmth
  g.arc(540, 240, 300, 0, 2 * Math.PI)
  g.fill()
  ring(g, 'rgba(242,220,154,0.28)', 1, 540, 240, 250)
  return sky
}

function drawConductor(s: RoomEvent, c: Context, still: boolean): void {
  const { ui, game } = s
  ell(c, 'rgba(0,0,0,0.38)', 204, 400, 68, 12)
  c.strokeStyle = 'rgba(242,220,154,0.45)'
  c.lineWidth = 1
  c.beginPath()
  c.ellipse(204, 400, 82, 16, 0, 0, 2 * Math.PI)
  c.stroke()
  const figure = (lift: number): void => Gfx.drawFigure(c, lookOf('hidreskan', game), 204, 396 - lift, 4)
  if (still) figure(0)
  else moving(() => figure(14 * Math.sin(s.hop * Math.PI) - Math.round(1.5 * Math.sin(2.5 * ui.t))))
  ui.hit(136, 120, 136, 286, () => {
    s.hop = 1
    s.sayIdx = (s.sayIdx + 1) % SPEECH.length
    ui.sfx('select')
  })
  const speech = s.sayIdx === 0 && roomStars(game) >= ALL_STARS ? ALL_DONE : SPEECH[s.sayIdx]
  const rows = linesOf(ui, speech, 224, 3, { size: 10 })
  panel(c, box(84, 52, 240, 13 * rows.length + 12), 'rgba(18,20,42,0.9)', C.brass)
  rows.forEach((row, i) => {
    ui.text(row, 92, 58 + 13 * i, { size: 10 })
  })
}

/** `label` has two lines. */
function drawRoundButton(
  s: RoomEvent,
  c: Context,
  entry: number,
  y: number,
  icon: string,
  label: string,
  ready: boolean,
  done = false,
): void {
  const { ui } = s
  const x = 46
  const lit = s.sel === entry
  ell(c, '#0c1028', x, y, 27, 27)
  c.fillStyle = shaded(c.createRadialGradient(x, y - 6, 4, x, y, 26), lit ? '#5e4c28' : '#2e3468', '#141838')
  c.beginPath()
  c.arc(x, y, 25, 0, 2 * Math.PI)
  c.fill()
  ring(c, lit ? C.brassHi : C.brass, lit ? 2 : 1.5, x, y, 25)
  Gfx.menuIcon(c, icon, x - 11, y - 17, 22, '#ffe8a8')
  panel(c, box(x - 38, y + 12, 76, 22), '#f2e8d0', '#8a6e38')
  label.split('\n').forEach((row, i) => {
    ui.text(row, x, y + 13 + 9 * i, ink(8, '#2c2012', CENTRED))
  })
  if (done) {
    ell(c, BROWN, x + 18, y - 18, 7, 7)
    ui.text('✓', x + 18, y - 23, ink(10, C.gold, CENTRED))
  } else if (ready) ui.badge(x + 18, y - 18)
  ui.hit(x - 40, y - 28, 80, 64, () => s.setMode(ENTRIES[entry]))
}

function drawZones(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  ROOM_ZONES.forEach(({ id, icon }, i) => {
    const x = 377 + 42 * i
    const full = !roomNextBuild(game, id)
    const started = roomZoneStars(game, id) > 0
    drawHex(c, x, 124, 18, full ? '#d8aa48' : started ? '#8c7648' : '#c8beaa', '#5a4624', 1.5)
    drawHex(c, x, 124, 14, full ? '#f6dc8c' : '#3a3228', '#a88a48')
    if (full) ui.text('✓', x, 118, ink(13, '#4a3210', CENTRED))
    else drawZoneIcon(c, icon, x, 124, started ? '#ffe8a0' : '#b8b0a0')
    ui.hit(x - 18, 106, 36, 36, () => {
      s.zIdx = i
      s.setMode('checklist')
    })
  })
}

function drawArrow({ ui }: RoomEvent, c: Context, x: number, y: number, r: number, fill: string): void {
  ell(c, fill, x, y, r, r)
  ui.text('›', x + 0.5, y - 7, ink(13, BROWN, CENTRED))
}

function drawChecklistEntry(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  const at = box(356, 208, 254, 34)
  if (s.sel === 0) panel(c, at, '#fffaf0', '#b88628', 2)
  else panel(c, at, '#e8dfd0', '#b8ad98')
  ui.text('Чек-лист обустройства', 368, 218, ink(13, BROWN))
  drawArrow(s, c, 592, 225, 10, '#d8ccb8')
  if (ROOM_BUILDS.some(({ id }) => roomCanBuild(game, id))) ui.badge(604, 212)
  onClick(ui, at, () => s.setMode('checklist'))
}

function drawDutyEntry(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  const at = box(356, 260, 254, 92)
  const fill = c.createLinearGradient(at.x, at.y, at.x + at.w, at.y + at.h)
  if (s.sel === 1) panel(c, at, shaded(fill, '#5c4e36', '#8a7248'), C.brassHi, 2)
  else panel(c, at, shaded(fill, '#463c2c', '#68583c'), '#a89060')
  drawHex(c, 568, 306, 32, 'rgba(242,220,154,0.18)', 'rgba(242,220,154,0.45)')
  Gfx.menuIcon(c, 'mission', 554, 292, 28, '#f4dfb0')
  fitted(ui, 'Начать дежурство', 368, 272, 146, { size: 15, bold: true, col: HEADING })
  drawArrow(s, c, 526, 280, 9, PAPER)
  const turn = s.running()?.turn
  const state = turn ? t(`Смена в разгаре (ход ${turn}/4)`, `Shift under way (turn ${turn}/4)`) : 'Пополнение Фонда Экспресса'
  fitted(ui, state, 368, 300, 168, { size: 10, col: '#e8d8b0' })
  ui.text(t('Проведено смен: ', 'Shifts worked: ') + roomOf(game.state).shifts, 368, 318, { size: 10, col: C.gold })
  onClick(ui, at, () => s.setMode('duty'))
}

/** `label` has two lines. */
function drawTile(s: RoomEvent, c: Context, entry: number, x: number, label: string, count: string, ready: boolean): void {
  const { ui } = s
  const at = box(x, 360, 124, 76)
  if (s.sel === entry) panel(c, at, '#4e4230', C.brassHi, 2)
  else panel(c, at, '#362e22', '#8a7650')
  label.split('\n').forEach((row, i) => {
    ui.text(row, x + 10, at.y + 10 + 15 * i, { size: 11, bold: true, col: PAPER })
  })
  ui.text(count, x + 10, at.y + 50, { size: 11, bold: true, col: C.gold })
  if (ready) ui.badge(x + 112, at.y + 8)
  onClick(ui, at, () => s.setMode(ENTRIES[entry]))
}

function drawPlan(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  const { fund, logs, starGot } = roomOf(game.state)
  rect(c, 'rgba(18,16,28,0.88)', 342, 46, 282, 402)
  rect(c, PAPER, 348, 78, 270, 174)
  panel(c, box(346, 50, 274, 28), shaded(c.createLinearGradient(0, 50, 0, 78), '#725c3a', '#4a3a22'))
  c.strokeStyle = '#e6cf94'
  c.lineWidth = 1.5
  c.strokeRect(344, 48, 278, 398)
  ui.text('План обустройства', 483, 55, { size: 15, bold: true, serif: true, col: HEADING, ...CENTRED })
  strip(ui, c, box(368, 84, 230, 18), '#faecc4', `★ ${roomStars(game)}/${ALL_STARS}`, 12, '#6e4e16')
  drawZones(s, c)
  strip(ui, c, box(370, 150, 226, 15), '#e8c872', 'Фонд экспресса', 10, '#3a280c')
  drawFundCounter(c, ui, 406, 170, fund)
  drawChecklistEntry(s, c)
  drawDutyEntry(s, c)
  drawTile(s, c, 2, 356, t('Журнал\nдежурств', 'Duty\nJournal'), `${logs}/${ROOM_LOGS.length}`, logReady(game))
  drawTile(
    s,
    c,
    3,
    486,
    t('Выплата за\nобустройство', 'Furnishing\nPayouts'),
    `${starGot.length}/${ROOM_REWARDS.stars.length}`,
    starReady(game),
  )
}

/** `still` when something is drawn over it. */
export function drawHub(s: RoomEvent, c: Context, still = false): void {
  const { ui, game } = s
  c.drawImage(
    skies.get(`${ui.vw}`, () => paintSky(ui.vw)),
    ui.left,
    0,
  )
  ui.plate(12, 10, EVENT_TITLE)
  ui.button(526, 10, 76, 22, 'Правила', () => s.setMode('rules'), { size: 10, icon: 'guide' })
  ui.closeBtn(608, 10, () => ui.pop())
  drawConductor(s, c, still)
  drawRoundButton(
    s,
    c,
    4,
    312,
    'team',
    t('Персонаж\nв награду', 'Reward\ncharacter'),
    roomCharReady(game),
    !!roomOf(game.state).charGot,
  )
  drawRoundButton(s, c, 5, 392, 'events', t('Награды\nсобытия', 'Event\nrewards'), starReady(game) || logReady(game))
  drawPlan(s, c)
  ui.hints(HINTS, 14, 462)
}

export const HUB: RoomPage = {
  draw: drawHub,
  key(s, key, code) {
    if (key === 'back') s.ui.pop()
    else if (key === 'ok') s.setMode(ENTRIES[s.sel])
    else if (code === 'KeyD') s.setMode('decor')
    else if (sideways(key)) s.select('sel', s.sel < 2 ? s.sel : s.sel ^ 1)
    else s.step('sel', upDown(key), ENTRIES.length)
  },
}
