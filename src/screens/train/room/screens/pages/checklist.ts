// The page where the zones are built, over a live view of the room.
import type { Context } from '../../../../../art/canvas.ts'
import { ell, rect, ring } from '../../../../../art/shapes.ts'
import { fmt } from '../../../../../core/format.ts'
import { inLang, t } from '../../../../../core/language.ts'
import { C, W } from '../../../../../shell/constants.ts'
import type { Hint } from '../../../../../shell/widgets/marks.ts'
import { domainLock } from '../../../../relics/domains/widgets.ts'
import { drawFundCounter, drawFundIcon, drawHex, drawWrenchIcon, drawZoneIcon } from '../../art/glyphs.ts'
import { drawRoomPreview } from '../../art/preview.ts'
import { roomBuilt, roomCanBuild, roomNextBuild, roomStars, roomZonePct, roomZoneStars } from '../../rules/furnishing.ts'
import { roomOf } from '../../rules/record.ts'
import { ROOM_ZONES, type RoomBuildDef, type RoomZoneDef } from '../../tables/index.ts'
import type { RoomEvent, RoomPage } from '../event.ts'
import {
  ALL_STARS,
  box,
  CENTRED,
  EVENT_TITLE,
  fitted,
  HEADING,
  ink,
  lines,
  onClick,
  panel,
  strip,
  tabStep,
  upDown,
} from '../parts.ts'

const HINTS: Hint[] = [
  ['Q/E', 'Зона'],
  ['↑↓', 'Предмет'],
  ['Enter', 'Построить'],
  ['D', 'Заказать декор'],
  ['Esc', 'Назад'],
]
const CARD = { x: 386, y: 108, w: 242, h: 338 }
const ROW = { x: 396, w: 222, h: 49 }

function drawZoneEntry(s: RoomEvent, c: Context, { id, name, icon }: RoomZoneDef, i: number): void {
  const { ui, game } = s
  const y = 52 + 58 * i
  const chosen = i === s.zIdx
  const percent = roomZonePct(game, id)
  const next = roomNextBuild(game, id)
  if (chosen) panel(c, box(14, y + 6, 138, 36), 'rgba(246,240,226,0.95)', '#c8a458')
  drawHex(c, 32, y + 24, 18, chosen ? '#fffaf0' : '#2a2830', chosen ? '#d2ac64' : '#8a8274', 1.5)
  drawZoneIcon(c, icon, 32, y + 22, chosen ? '#3a2e1e' : '#e8e0d0')
  strip(ui, c, box(16, y + 32, 32, 12), next ? '#26242c' : '#3a3428', `${percent}%`, 8, next ? '#e0d8c8' : C.gold)
  const top = ui.wrap(name, 94, 11, true).length > 1 ? y + 12 : y + 17
  // The others stand on the room itself, whose tiles are as light as they are.
  const look = chosen ? { col: '#2c2214', shadow: false } : { col: '#fff8ea', edge: '#2a2830' }
  lines(ui, name, 56, top, 94, { size: 11, bold: true, step: 12, ...look })
  if (next && roomCanBuild(game, next.id)) strip(ui, c, box(14, y - 1, 34, 11), '#c87828', 'Новое', 8, '#fff8e8')
  ui.hit(12, y, 144, 52, () => s.setZone(i))
}

function drawProgress({ ui, game }: RoomEvent, c: Context): void {
  const stars = roomStars(game)
  panel(c, box(386, 8, 204, 94), 'rgba(24,22,28,0.92)', '#a88c54')
  ui.text('Прогресс обустройства', 488, 13, { size: 10, bold: true, col: '#e8dec8', ...CENTRED })
  ui.bar(404, 29, 168, 8, stars / ALL_STARS, '#e8b848', '#141218')
  ui.text(`★ ${stars}/${ALL_STARS}`, 488, 39, { size: 11, bold: true, col: C.gold, ...CENTRED })
  strip(ui, c, box(404, 53, 168, 14), '#d8b868', 'Фонд экспресса', 9, '#2c2010')
  drawFundCounter(c, ui, 412, 72, roomOf(game.state).fund, true)
}

function drawBuiltRow({ ui }: RoomEvent, c: Context, { name, slot }: RoomBuildDef, y: number): void {
  rect(c, '#3e382e', ROW.x, y, ROW.w, ROW.h)
  ell(c, '#d8aa48', 414, y + 24, 11, 11)
  ui.text('✓', 414, y + 17, ink(13, '#2c1e0c', CENTRED))
  fitted(ui, name, 432, y + 10, 178, { size: 11, bold: true, col: '#f4ede0' })
  ui.text(slot ? 'Установлено · Enter: декор' : 'Установлено в комнате', 432, y + 27, { size: 9, col: C.gold })
}

function drawNextRow({ ui, game }: RoomEvent, c: Context, { name, cost }: RoomBuildDef, y: number): void {
  const affordable = roomOf(game.state).fund >= cost
  rect(c, '#f4efe4', ROW.x, y, ROW.w, ROW.h)
  drawWrenchIcon(c, 414, y + 24, '#4a4238')
  fitted(ui, name, 432, y + 8, 140, ink(11, '#2a2218'))
  rect(c, affordable ? '#e4dcd0' : '#f2d6d0', 432, y + 25, 104, 18)
  drawFundIcon(c, 442, y + 34, 6)
  ui.text(fmt(cost), 452, y + 28, ink(10, affordable ? '#2a2218' : '#a82828'))
  ui.text('›', 528, y + 26, ink(13, '#5a4a32', CENTRED))
  strip(ui, c, box(576, y + 2, 38, 12), '#c88228', 'Новое', 8, '#fff8ea')
}

function drawLaterRow({ ui }: RoomEvent, c: Context, { name, cost }: RoomBuildDef, y: number): void {
  const grey = '#6e685e'
  rect(c, '#c8c2b6', ROW.x, y, ROW.w, ROW.h)
  drawWrenchIcon(c, 414, y + 24, grey)
  fitted(ui, name, 432, y + 10, 148, ink(11, '#4e483e'))
  ui.text(inLang('Цена: ') + fmt(cost), 432, y + 27, ink(9, '#6a6256', { bold: false }))
  ring(c, grey, 1, 596, y + 24, 11)
  domainLock(c, 596, y + 22, grey)
}

function drawZoneCard(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  const { id, name } = s.zone()
  const builds = s.zoneBuilds()
  const stars = roomZoneStars(game, id)
  const next = roomNextBuild(game, id)
  panel(c, CARD, 'rgba(34,30,28,0.93)', '#bfa064')
  fitted(ui, name, 398, 118, 174, { size: 14, bold: true, col: HEADING })
  ui.text(`${roomZonePct(game, id)}%`, 616, 119, { size: 13, bold: true, align: 'right', col: C.gold })
  ui.bar(398, 140, 56, 5, stars / builds.length, '#f0be50', '#181412')
  builds.forEach((build, i) => {
    ui.text('★', 468 + 28 * i, 134, { size: 14, bold: true, col: i < stars ? '#f6c858' : '#585048' })
    const y = 158 + 55 * i
    const drawRow = build === next ? drawNextRow : roomBuilt(game, build.id) ? drawBuiltRow : drawLaterRow
    drawRow(s, c, build, y)
    if (i === s.bIdx)
      panel(c, box(ROW.x - 1, y - 1, ROW.w + 2, ROW.h + 2), 'transparent', build === next ? '#b87818' : C.brassHi, 2)
    ui.hit(ROW.x, y, ROW.w, ROW.h, () => s.click('bIdx', i, () => s.doBuild(build)), { spends: i === s.bIdx })
  })
}

function drawZoneList(s: RoomEvent, c: Context): void {
  const { ui } = s
  panel(c, box(10, 8, 250, 34), 'rgba(10,12,24,0.72)', C.brass)
  ui.text(EVENT_TITLE, 18, 12, { size: 9, col: C.sub })
  ui.text('Обустройство комнаты', 18, 23, { bold: true, col: C.gold })
  ROOM_ZONES.forEach((zone, i) => {
    drawZoneEntry(s, c, zone, i)
  })
  const order = box(12, 420, 144, 28)
  panel(c, order, '#f6f0e2', '#b89448')
  ui.text(t('‹ Заказать декор', '‹ Order Decor'), 84, 427, ink(11, '#3a2e1e', CENTRED))
  onClick(ui, order, () => s.setMode('decor'))
}

function drawChecklist(s: RoomEvent, c: Context): void {
  const { ui } = s
  drawRoomPreview(ui, c, s.zone().cam, W - CARD.x)
  s.drawSparks(c)
  drawZoneList(s, c)
  drawProgress(s, c)
  ui.closeBtn(608, 10, () => s.setMode('hub'))
  drawZoneCard(s, c)
  ui.hints(HINTS, 14, 462)
}

export const CHECKLIST: RoomPage = {
  draw: drawChecklist,
  live: true,
  decides: ({ game }) => `stage ${roomStars(game)}`,
  key(s, key, code) {
    const builds = s.zoneBuilds()
    if (key === 'back') s.setMode('hub')
    else if (key === 'ok') s.doBuild(builds[s.bIdx])
    else if (key === 'left' || code === 'KeyD') s.setMode('decor')
    else if (tabStep(code)) s.setZone(s.zIdx + tabStep(code))
    else s.step('bIdx', upDown(key), builds.length)
  },
}
