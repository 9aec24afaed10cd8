// The English of tables.ts.
import { addEnDict } from '../../core/english/record.ts'

// Each key is the whole Russian text as tables.ts holds it, punctuation included, so a wording
// changed there has to change here too. A key never carries the sender: `expand` cuts a step at
// its first bar, so 'kaiskyn|[Автоответ] …', used as a step, gives `who` 'kaiskyn' and a text that
// starts at '[Автоответ]', and that text alone is looked up here. Status lines and captions have
// no sender to cut.
addEnDict({
  'Снимаю, не моргать.': "Shooting. Don't blink.",
  'В архиве.': 'In the archive.',
  'Кофе готов, нужны добровольцы.': 'Coffee ready. Volunteers wanted.',
  'Рисую, спина против.': 'Drawing. My back objects.',
  'Приходите ко мне за наградами Гробракс!': 'Come to me for your Grobrax rewards!',
  'Отвечает кукла.': 'A doll will answer.',
  'На балконе, у телескопа.': 'On the balcony, at the telescope.',
  'Цел.': 'In one piece.',
  'Ушёл, цены прежние.': 'Gone out. Prices unchanged.',
  'Приём без очереди, увы.': 'No queue at the clinic, alas.',
  'Великий Мрак занят (уроки).': 'The Great Gloom is busy (sums).',
  'Тресодрун пишет за меня.': 'Tresodrun types for me.',
  'ГРОМЧЕ!': 'LOUDER!',
  'Читаю устав, а не роман.': 'Reading regulations, not a novel.',
  'Наденьте шапку.': 'Put a hat on.',
  'Многоуважаемый собеседник, я на совещании.': 'Esteemed correspondent, I am in a meeting.',

  'Есть кадр!': 'Got it!',
  'Одобрено!': 'Approved!',
  'Это как?': 'How so?',
  'Муа-ха-ха!': 'Mwa-ha-ha!',
  'Это он рад': "He's glad",
  'У окна, дубль один': 'At the window, take one',
  'Дубль сорок четыре': 'Take forty-four',

  '[Автоответ] Кайскин занята. Кукла прочла и ничего не почувствовала.':
    '[Auto-reply] Kaiskyn is busy. The doll has read this and felt nothing.',
  'Вне зоны доступа. Нарочно.': 'Out of range. On purpose.',
  'Осмотр начинается слева.': 'The tour begins on the left.',
})
