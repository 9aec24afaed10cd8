// The notice, shown once, that the phone has events now.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { C, W } from '../../../shell/constants.ts'
import { NEWS } from '../../../shell/news.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { LATER, OPEN, pushNews } from '../news.ts'
import { openEvents } from './screen.ts'
import { COMET_TAB, WILL_TAB } from './standing-tabs.ts'

const BOX = { x: W / 2 - 236, y: 104, w: 472, h: 244 }
const PAGES = [
  [COMET_TAB, 'Каждый час новый подарок: 10 Особых звёздных пропусков за 7 часов. Через 5 часов круг повторится.'],
  [WILL_TAB, 'Награды за уровни освоения с 5 по 70: пропуски, нефрит и особый наряд.'],
] as const

function drawNotice(ui: UI, c: Context, sel: number, choose: (button: number) => void): void {
  const { x, y, w, h } = BOX
  shadeStage(ui, c, 0.55, '2, 3, 12')
  ui.win(x, y, w, h, { title: 'Новое в телефоне' })
  Gfx.menuIcon(c, 'events', x + 20, y + 22, 48, C.gold)
  ui.text('Открыты события', x + 80, y + 24, { size: 20, bold: true, serif: true, col: C.gold })
  ui.text('В телефоне (Esc) появился раздел «События».', x + 80, y + 52)
  PAGES.forEach(([{ icon, title }, text], i) => {
    const top = y + 86 + 54 * i
    rarityCell(c, x + 24, top, 40, 40, 5)
    Gfx.itemIcon(c, icon, x + 28, top + 3, 32)
    ui.text(title, x + 80, top - 1, { bold: true })
    paragraph(ui, text, x + 80, top + 15, w - 100, 2, { size: 11, col: C.sub })
  })
  const row = y + h - 44
  ui.button(x + 70, row, 190, 28, 'Открыть события', () => choose(OPEN), { icon: 'events', bold: true, active: sel === OPEN })
  ui.button(x + 272, row, 130, 28, 'Позже', () => choose(LATER), { active: sel === LATER })
}

export function openEventsNotice(ui: UI): void {
  ui.game!.state.flags.events_note = true
  pushNews(ui, 'events notice', drawNotice, () => openEvents(ui, COMET_TAB.id))
  ui.sfx('levelup')
}

NEWS.push({
  at: 2,
  mark: 'events',
  due: (game) => game.eventsOpen() && !game.state.flags.events_note,
  open: openEventsNotice,
})
