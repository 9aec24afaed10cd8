// The English of the messenger's screen and notice.
import { addEnDict } from '../../../../core/english/record.ts'

// Each key repeats, letter for letter, the Russian text that the screen's code writes. Whoever
// rewords a text there must change its key here too.
addEnDict({
  'Пока никто не написал. Сообщения приходят после важных событий и раз в день.':
    'Nobody has written yet. Messages come after important events, and once a day.',
  'Сообщений нет': 'No messages',
  'Новых сообщений нет': 'No new messages',
  'Новое сообщение': 'New message',
  'Новое сообщение. Enter, чтобы открыть': 'New message. Press Enter to open',
  'печатает...': 'typing...',
  стикер: 'sticker',
  Контакты: 'Contacts',
  Отправить: 'Send',
})
