// The notice, shown once, that a strange signal has come in.
import type { Context } from '../../art/canvas.ts'
import { W } from '../../shell/constants.ts'
import { NEWS } from '../../shell/news.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { exchangeOpen } from '../../world/other-worlds/baitre/event.ts'
import { openEvents } from '../phone/events/screen.ts'
import { LATER, OPEN, pushNews } from '../phone/news.ts'
import { EVENT_ID } from './event-tab.ts'
import { drawExchange } from './header.ts'

/**
 * Centred like the early access question. The picture in it is 448 wide, which is this width less
 * 12 on each side.
 */
const BOX = { x: W / 2 - 236, y: 104, w: 472, h: 244 }

/**
 * Handed to pushNews as a callback, which supplies the selected button and the function to call
 * with the chosen one. Both use the numbers OPEN and LATER.
 */
function drawNotice(ui: UI, c: Context, sel: number, choose: (button: number) => void): void {
  const { x, y, w, h } = BOX
  shadeStage(ui, c, 0.55, '2, 3, 12')
  ui.win(x, y, w, h, { title: 'Новое событие' })
  drawExchange(ui, c, x + 12, y + 30, 448, 96)
  // The exchange may still be closed when the notice comes, so the text either points to the
  // message on the phone or says when the event opens. Without a game the second text is used.
  const text =
    ui.game && exchangeOpen(ui.game)
      ? 'Rudazara поймал странный сигнал. Сообщение от Хидрескан ждёт в телефоне.'
      : 'Событие откроется после главы «Квеклим-VI». Во вкладке события есть ранний доступ.'
  paragraph(ui, text, x + 20, y + 138, 432, 99, { size: 11, step: 15 })
  const row = y + h - 46
  ui.button(x + 56, row, 170, 28, 'Открыть событие', () => choose(OPEN), { icon: 'events', bold: true, active: sel === OPEN })
  ui.button(x + w - 226, row, 170, 28, 'Позже', () => choose(LATER), { active: sel === LATER })
}

/**
 * Needs a loaded game. The flag is set before the notice is shown, so due() is false from then on,
 * whichever button is pressed.
 */
export function newEventNotice(ui: UI): void {
  ui.game!.state.flags.ks_note = true
  pushNews(ui, 'exchange notice', drawNotice, () => openEvents(ui, EVENT_ID))
  ui.sfx('levelup')
}

NEWS.push({
  at: 4,
  mark: 'events',
  // Whoever has read the message needs no notice.
  due: (game) => {
    // events_note has to be set already, so this notice can't come up before that flag. ks_note
    // stops it from coming twice. The double negation turns a flag that may be missing into a
    // plain boolean.
    const { events_note, ks_note, ks_signal } = game.state.flags
    return game.eventsOpen() && !!events_note && !ks_note && !ks_signal
  },
  open: newEventNotice,
})
