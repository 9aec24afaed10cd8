// The room's page on the events screen: how far it has got, two doors into it, and the star milestones.
import { type Context, clipped } from '../../../../../art/canvas.ts'
import { Gfx } from '../../../../../art/gfx.ts'
import { hidreskanOutfitLook } from '../../../../../art/people/look-of.ts'
import { rect, shaded } from '../../../../../art/shapes.ts'
import { extend } from '../../../../../core/extend.ts'
import { fmt } from '../../../../../core/format.ts'
import { t } from '../../../../../core/language.ts'
import { hash } from '../../../../../core/math.ts'
import { C } from '../../../../../shell/constants.ts'
import { UI } from '../../../../../shell/ui.ts'
import type { Game } from '../../../../../world/game.ts'
import { questStep } from '../../../../../world/quests/current.ts'
import { stamp } from '../../../../phone/events/rewards.ts'
import { eventBox } from '../../../../phone/events/screen.ts'
import type { Box } from '../../../../phone/events/sky.ts'
import type { EventsScreen } from '../../../../phone/events/tabs.ts'
import { claimRoomStar, roomCharReady, roomStarReady } from '../../rules/claims.ts'
import { roomStars } from '../../rules/furnishing.ts'
import { roomEarlyReady, roomOpen } from '../../rules/progress.ts'
import { roomSeen } from '../../rules/record.ts'
import { ROOM_LOGS, ROOM_REWARDS } from '../../tables/index.ts'
import { openRoomEarly, openRoomEvent } from '../doors.ts'
import { ALL_STARS, box, EVENT_TITLE, fitted, HEADING, lines, milestoneCells, milestoneTitle, onClick, panel } from '../parts.ts'

const ROW = 46
/** The two buttons are the entries after the milestones. */
const PLAN = ROOM_REWARDS.stars.length
const GIFT = PLAN + 1
const STILL_CLOSED = 'Откройте событие после главы «Квеклим-VI» или по кнопке «Ранний доступ».'
const TRIM = '#d2ac64'

function header(c: Context, ui: UI, x: number, y: number, w: number, h: number): void {
  const at = box(x, y, w, h)
  const dusk = shaded(c.createLinearGradient(x, y, x + w, y + h), '#1e162e', '#6a4834')
  dusk.addColorStop(0.55, '#3a2638')
  panel(c, at, dusk)
  panel(c, box(x + w - 211, y + 7, 126, 54), '#0c1228', TRIM)
  for (let i = 0; i < 24; i++) {
    rect(
      c,
      i % 3 ? '#dce8ff' : '#fff4c8',
      x + w - 206 + Math.floor(116 * hash(i, 3, 19)),
      y + 12 + Math.floor(44 * hash(i, 7, 19)),
      1,
      1,
    )
  }
  rect(c, '#4e3222', x, y + h - 24, w, 24)
  rect(c, TRIM, x, y + h - 25, w, 2)
  clipped(c, at, () => Gfx.drawPortrait(c, hidreskanOutfitLook('chef'), x + w - 82, y + 10, 74))
  rect(c, C.brass, x, y + h, w, 1)
  fitted(ui, EVENT_TITLE, x + 12, y + 10, w - 90, { size: 18, bold: true, serif: true, col: HEADING })
  ui.text('Комната Гробракс · Постоянное событие', x + 12, y + 34, { size: 11, bold: true, col: C.gold })
  const offer = 'Обустройте 6 зон на втором этаже Вагона для вечеринок и получите 4★ персонажа и наряд Хидрескан.'
  const style = { size: 10, col: '#e4d8c8' }
  if (ui.wide()) fitted(ui, offer, x + 12, y + 54, w - 90, style)
  else lines(ui, offer, x + 12, y + 54, w - 90, { ...style, size: 9, step: 11, most: 2 })
}

function statusOf(game: Game): [headline: string, note: string] {
  if (!roomOpen(game)) {
    return [
      'Откроется после главы «Квеклим-VI» или по раннему доступу.',
      'Лестница в Вагоне для вечеринок ведёт в вашу будущую комнату.',
    ]
  }
  const { logs, fund } = roomSeen(game.state)
  const [stars, stories] = [`${roomStars(game)}/${ALL_STARS}★`, `${logs}/${ROOM_LOGS.length}`]
  const step = game.state.quests.room_home
  return [
    t(`Прогресс обустройства: ${stars} · Журнал: ${stories}`, `Furnishing progress: ${stars} · Journal: ${stories}`),
    step && step !== 'done'
      ? questStep(game, 'room_home').text
      : t(`Обустроено: ${stars} · Фонд: `, `Furnished: ${stars} · Fund: `) + fmt(fund),
  ]
}

/** Returns the y below it. In the narrow form the headline has a row to itself. */
function drawStatus(ui: UI, scr: EventsScreen, x: number, y: number, w: number): number {
  const { game, pick } = scr
  const open = roomOpen(game)
  const wide = ui.wide()
  const [headline, note] = statusOf(game)
  const top = wide ? y + 2 : y + 17
  const planW = open ? 134 : 128
  const planX = x + w - 4 - planW
  const giftX = planX - 114
  const room = giftX - x - 12
  fitted(ui, headline, x + 8, y + 2, wide ? room : w - 16, { size: 11, bold: true, col: open ? C.gold : C.cream })
  if (wide) fitted(ui, note, x + 8, y + 17, room, { size: 10, col: C.sub })
  else lines(ui, note, x + 8, top + 2, room, { size: 9, col: C.sub, step: 12, most: 2 })
  const gift = roomSeen(game.state).charGot ? 'Герой выбран' : 'Персонаж 4★'
  ui.button(giftX, top, 108, 26, gift, () => cosmicHomePick(ui, scr, GIFT), { size: 10, active: pick === GIFT })
  if (roomCharReady(game)) ui.badge(giftX + 104, top + 2)
  const look = { size: open ? 10 : 11, bold: true, active: pick === PLAN }
  ui.button(planX, top, planW, 26, open ? 'План обустройства' : 'Ранний доступ', () => cosmicHomePick(ui, scr, PLAN), look)
  return top + (wide ? 32 : 30)
}

function drawMilestone(ui: UI, c: Context, scr: EventsScreen, i: number, at: Box): void {
  const { game } = scr
  const { x, y, w, h } = at
  const row = ROOM_REWARDS.stars[i]
  const chosen = scr.pick === i
  const wide = ui.wide()
  const cells = wide ? 280 : 196
  panel(c, at, chosen ? 'rgba(80,90,170,0.45)' : 'rgba(20,24,60,0.6)')
  rect(c, chosen ? C.brassHi : '#3a4070', x, y, 3, h)
  fitted(ui, milestoneTitle(row), x + 10, y + 5, cells - 14, { size: 11, bold: true, col: chosen ? C.gold : C.cream })
  fitted(
    ui,
    t(`Обустроить предметы мебели до ${row.stars}★`, `Furnish the room up to ${row.stars}★`),
    x + 10,
    y + 22,
    cells - 14,
    { size: 9, col: C.sub },
  )
  milestoneCells(ui, c, row, x + cells, y + 4, 34, 38)
  if (roomSeen(game.state).starGot.includes(row.stars)) stamp(ui, x + w - 42, y + 21, 'ЕСТЬ')
  else if (roomStarReady(game, row.stars)) {
    if (wide) ui.button(x + w - 104, y + 8, 92, 24, 'Получить', undefined, { size: 10, bold: true, active: chosen })
    else ui.badge(x + w - 14, y + 10)
  } else if (wide) ui.text(`${roomStars(game)}/${row.stars}★`, x + w - 16, y + 14, { size: 10, align: 'right', col: C.dim })
  onClick(ui, at, () => cosmicHomePick(ui, scr, i))
}

function refusal(game: Game, stars: number): string {
  if (roomSeen(game.state).starGot.includes(stars)) return 'Эта награда уже получена.'
  return roomOpen(game)
    ? t(`Нужно достичь ${stars}/30★ обустройства комнаты.`, `The room has to be furnished to ${stars}/30★.`)
    : STILL_CLOSED
}

export function cosmicHomePick(ui: UI, scr: EventsScreen, i: number): void {
  const { game } = scr
  scr.pick = i
  if (i < PLAN) {
    const { stars } = ROOM_REWARDS.stars[i]
    if (!scr.report(claimRoomStar(game, stars))) ui.toast(refusal(game, stars))
  } else if (roomOpen(game)) openRoomEvent(ui, i === GIFT ? 'charpick' : 'hub')
  else if (i === PLAN && roomEarlyReady(game)) openRoomEarly(ui)
  else {
    ui.sfx('deny')
    if (i === GIFT) ui.toast(STILL_CLOSED)
  }
}

const page = extend(UI, {
  cosmicHomePage(c: Context, scr: EventsScreen): void {
    const { px, py, pw } = eventBox(this)
    const [x, y, w] = [px + 4, py + 4, pw - 8]
    header(c, this, x, y, w, 76)
    const top = drawStatus(this, scr, x, y + 82, w)
    for (const i of ROOM_REWARDS.stars.keys()) drawMilestone(this, c, scr, i, box(x, top + ROW * i, w, 42))
  },
})

type Page = typeof page
declare module '../../../../../shell/ui.ts' {
  interface UI extends Page {}
}
