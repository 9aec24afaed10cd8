// The convention's page among the events: a card for each of its four days.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { rewardCell, stamp } from '../../screens/phone/events/rewards.ts'
import { eventBox } from '../../screens/phone/events/screen.ts'
import { EVENT_TABS, type EventsScreen } from '../../screens/phone/events/tabs.ts'
import { C } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { within } from '../pages/kit.ts'
import type { BannerBox } from '../screen/families.ts'
import { claimConDay, conDays } from './badges.ts'
import { hallBack } from './hall.ts'
import { COL, DAYS } from './tromito.ts'

const TITLE = 'Четыре дня Тромито'
const DAY_COLOURS = [...Object.values(COL), '#8a7aff']

function attendance(game: Game): string {
  const { days } = conDays(game)
  return t(`Вход: ${days} из ${DAYS.length}`, `Visits: ${days} of ${DAYS.length}`)
}

function drawHeader(ui: UI, c: Context, header: BannerBox): void {
  const { bx, by, bw, bh } = header
  within(c, header, () => hallBack(ui, c, { ...header, by: by - 30, bh: bh + 30 }, ui.t))
  rect(c, 'rgba(6, 8, 36, 0.6)', bx, by, bw, bh)
  ui.text(TITLE, bx + 14, by + 54, { size: 18, bold: true, serif: true, col: C.gold })
  ui.text('Заходите в игру четыре разных дня. Каждый день конвента даёт бейджи.', bx + 14, by + 78, { size: 10 })
}

function drawDay(
  ui: UI,
  c: Context,
  scr: EventsScreen,
  i: number,
  { bx: x, by: y, bw: w, bh: h }: BannerBox,
  wide: boolean,
): void {
  const { days, got } = conDays(scr.game)
  const [reached, claimed, selected] = [i < days, got[i], scr.pick === i]
  const [col, middle, cell] = [DAY_COLOURS[i], x + w / 2, wide ? 56 : 48]
  const button = wide && reached && !claimed
  const claim = (): void => conDayPick(ui, scr, i)
  rect(c, selected ? '#2c2460' : '#0e1030', x, y, w, h)
  rect(c, col, x, y, w, 22)
  ui.text(DAYS[i].label, middle, y + 5, { bold: true, align: 'center', col: '#fff' })
  ui.text(inLang('День ') + (i + 1), middle, y + 31, { size: 13, serif: true, bold: true, align: 'center' })
  rewardCell(ui, c, 'badge', DAYS[i].badges, middle - cell / 2, y + 54, cell)
  const status = claimed ? 'Получено' : reached ? 'Можно забрать' : 'Ещё не наступил'
  const tone = claimed ? C.ok : reached ? C.gold : C.dim
  ui.text(status, middle, y + (wide ? 122 : 116), { size: 10, bold: reached && !claimed, align: 'center', col: tone })
  if (selected) ui.frameLine(x, y, w, h, C.brassHi)
  ui.hit(x, y, w, h, claim)
  if (claimed) stamp(ui, middle, y + 153, 'БЫЛ')
  if (button) ui.button(x + 14, y + h - 32, w - 28, 26, 'Получить', claim, { bold: true, active: selected })
}

function conDayPick(ui: UI, scr: EventsScreen, i: number): void {
  scr.pick = i
  if (scr.report(claimConDay(scr.game, i))) return
  ui.toast(conDays(scr.game).got[i] ? 'Эта награда уже получена.' : 'Этот день конвента ещё не наступил.')
}

const daysPage = extend(UI, {
  tromitoPage(c: Context, scr: EventsScreen): void {
    const { px, py, pw, wide } = eventBox(this)
    const header = { bx: px + 4, by: py + 4, bw: pw - 8, bh: 96 }
    const [top, gap] = [header.by + header.bh + 10, wide ? 8 : 3]
    const w = Math.floor((header.bw - 8 - 3 * gap) / DAYS.length)
    drawHeader(this, c, header)
    DAYS.forEach((_, i) => {
      drawDay(this, c, scr, i, { bx: header.bx + 4 + i * (w + gap), by: top, bw: w, bh: 230 }, wide)
    })
    const footer = attendance(scr.game) + t(' · новый день в 04:00', ' · a new day at 04:00')
    this.text(footer, px + pw / 2, top + 244, { size: 11, align: 'center', col: C.sub })
  },
})

EVENT_TABS.push({
  id: 'tromito',
  title: TITLE,
  icon: 'badge',
  page: 'tromitoPage',
  done: (game) => DAYS.every((_, i) => conDays(game).got[i]),
  sub: attendance,
  key(ui, scr, key) {
    if (key === 'ok') conDayPick(ui, scr, scr.pick)
    if (key !== 'left' && key !== 'right') return
    scr.pick = (scr.pick + (key === 'left' ? DAYS.length - 1 : 1)) % DAYS.length
    ui.sfx('select')
  },
})

type DaysPage = typeof daysPage
declare module '../../shell/ui.ts' {
  interface UI extends DaysPage {}
}
