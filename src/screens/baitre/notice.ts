// The notice, shown once, that a strange signal has come in.
import { NEWS } from '../../shell/news.ts'
import type { UI } from '../../shell/ui.ts'
import { exchangeOpen } from '../../world/regions/baitre/event.ts'
import { openEvents } from '../phone/events/screen.ts'
import { newsPage, pushNews } from '../phone/news.ts'
import { EVENT_ID } from './event-tab.ts'
import { drawExchange } from './header.ts'

const drawNotice = newsPage({
  title: 'Новое событие',
  picture: drawExchange,
  paragraphs: ({ game }) => [
    game && exchangeOpen(game)
      ? 'Rudazara поймал странный сигнал. Сообщение от Хидрескан ждёт в телефоне.'
      : 'Событие откроется после главы «Квеклим-VI». Во вкладке события есть ранний доступ.',
  ],
  open: 'Открыть событие',
  later: 'Позже',
})

export function newEventNotice(ui: UI): void {
  ui.game!.state.flags.ks_note = true
  pushNews(ui, 'exchange notice', drawNotice, () => openEvents(ui, EVENT_ID))
  ui.sfx('levelup')
}

NEWS.push({
  at: 4,
  mark: 'events',
  // It waits for the quiet of the journey: the station's end has news enough. Whoever has read the message needs no notice.
  due: (game) => {
    const { events_note, ks_note, ks_signal, departed } = game.state.flags
    return game.eventsOpen() && !!events_note && !!departed && !ks_note && !ks_signal
  },
  open: newEventNotice,
})
