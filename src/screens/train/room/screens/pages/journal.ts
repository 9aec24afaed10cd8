// The duty journal: the stories that shifts have opened, and what the journal pays.
import type { Context } from '../../../../../art/canvas.ts'
import { Gfx } from '../../../../../art/gfx.ts'
import { rect } from '../../../../../art/shapes.ts'
import { inLang, t } from '../../../../../core/language.ts'
import { C } from '../../../../../shell/constants.ts'
import type { Hint } from '../../../../../shell/widgets/marks.ts'
import { claimRoomLog, roomLogReady } from '../../rules/claims.ts'
import { roomOf } from '../../rules/record.ts'
import { ROOM_LOGS, ROOM_REWARDS, type RoomLogReward } from '../../tables/index.ts'
import type { RoomEvent, RoomPage } from '../event.ts'
import { box, CENTRED, fitted, onClick, panel, say, spacePage, upDown } from '../parts.ts'
import { drawStory, type StoryLayout } from './story.ts'

const HINTS: Hint[] = [
  ['↑↓', 'История'],
  ['F', 'Забрать награды журнала'],
  ['Esc', 'Назад'],
]
const STORY: StoryLayout = { x: 276, y: 88, cell: 38, nameSize: 11, w: 284, step: 13, most: 4, pitch: 52 }

function drawClosed({ ui, game, lIdx }: RoomEvent, c: Context): void {
  const n = lIdx + 1
  const next = t(
    `Проведите ещё дежурство по Экспрессу, чтобы открыть запись #${n}.`,
    `Do another shift on the Express to open entry #${n}.`,
  )
  const how = lIdx === roomOf(game.state).logs ? next : 'Каждое дежурство открывает одну запись.'
  Gfx.menuIcon(c, 'archive', 426, 150, 32, C.dim)
  ui.text('История ещё не открыта', 442, 194, { size: 13, bold: true, ...CENTRED })
  fitted(ui, how, 442, 216, 340, { size: 10, col: C.sub, ...CENTRED })
}

function drawMilestone(s: RoomEvent, c: Context, { count, jade }: RoomLogReward, i: number): void {
  const { ui, game } = s
  const { logs, logGot } = roomOf(game.state)
  const claimed = logGot.includes(count)
  const ready = roomLogReady(game, count)
  const at = box(28 + 118 * i, 408, 112, 36)
  const { x, y } = at
  if (ready) panel(c, at, 'rgba(90,76,36,0.85)', C.brassHi)
  else panel(c, at, claimed ? 'rgba(30,36,58,0.7)' : 'rgba(18,22,44,0.85)', '#464e78')
  Gfx.itemIcon(c, 'jade', x + 4, y + 6, 22)
  fitted(ui, t(`${count} зап. · +${jade}`, `${count} logs · +${jade}`), x + 30, y + 6, 80, {
    size: 9,
    bold: true,
    col: claimed ? C.dim : C.cream,
  })
  const [state, col] = claimed ? ['Получено', C.ok] : ready ? ['Забрать!', C.gold] : [`${logs}/${count}`, C.sub]
  ui.text(state, x + 30, y + 20, { size: 9, col })
  onClick(ui, at, () => {
    if (s.report(claimRoomLog(game, count))) return
    if (roomOf(game.state).logGot.includes(count)) say(ui, 'deny', 'Награда уже получена.')
    else say(ui, 'deny', t(`Нужно открыть записей журнала: ${count}.`, `Journal entries needed: ${count}.`))
  })
}

function drawLog(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  const { logs } = roomOf(game.state)
  const { length } = ROOM_LOGS
  spacePage(ui, c, 'Журнал дежурств Экспресса')
  ui.text(t(`Открыто историй: ${logs} из ${length}`, `Stories open: ${logs} of ${length}`), 236, 15, {
    size: 11,
    bold: true,
    col: C.gold,
  })
  ui.closeBtn(608, 10, () => s.setMode('hub'))

  ui.win(16, 42, 236, 332)
  const rows = ROOM_LOGS.map(({ title }, i) => ({
    label: `${i + 1}. ${i < logs ? title : inLang('Запись закрыта')}`,
    disabled: i >= logs,
  }))
  ui.list(26, 54, 216, rows, s.lIdx, { rowH: 25, max: 12, size: 10, onClick: (i) => s.select('lIdx', i) })

  ui.win(260, 42, 364, 332)
  if (s.lIdx < logs) {
    ui.text(ROOM_LOGS[s.lIdx].title, 276, 56, { size: 14, bold: true, serif: true, col: C.gold })
    rect(c, C.brassDk, 276, 78, 332, 1)
    drawStory(s, c, ROOM_LOGS[s.lIdx], STORY)
  } else drawClosed(s, c)

  ui.win(16, 380, 608, 72)
  ui.text('Награды журнала', 28, 390, { size: 11, bold: true, col: C.gold })
  ROOM_REWARDS.logs.forEach((row, i) => {
    drawMilestone(s, c, row, i)
  })
  ui.hints(HINTS, 14, 464)
}

function claimAll(s: RoomEvent): void {
  const got = ROOM_REWARDS.logs.flatMap(({ count }) => claimRoomLog(s.game, count) ?? [])
  if (!s.report(got)) say(s.ui, 'deny', 'Сейчас нет готовых наград журнала.')
}

export const JOURNAL: RoomPage = {
  draw: drawLog,
  key(s, key, code) {
    if (key === 'back') s.setMode('hub')
    else if (code === 'KeyF') claimAll(s)
    else s.step('lIdx', upDown(key), ROOM_LOGS.length)
  },
}
