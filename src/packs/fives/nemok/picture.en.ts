// The English of Nemok's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Зонтик: 'Umbrella',
  'Зонт она берёт не для себя. Кто сегодня промок, ей известно с детства.':
    'The umbrella is not for her. She has always known who got wet today.',
  Счёты: 'Abacus',
  'На счётах не судьбы мира. Там отложено, сколько встреч осталось с каждым.':
    "It does not count the world's fate, but the meetings left with each person.",
  'Нить с узелками': 'Knotted Thread',
  'С кем осталось мало, с теми она особенно ворчлива. Чтобы не догадались.':
    'She is grumpiest with those who have few left. So that they will not guess.',
  'Листок календаря': 'Calendar Leaf',
  'Последнюю встречу она всякий раз переносит. Коллегия думает: капризы.':
    'She always reschedules the last meeting. The Board puts it down to whims.',
  'Письмо до востребования': 'Undelivered Letter',
  'Так один старый почтальон живёт девятый лишний год. Всё не застанет её.':
    'One old postman is in his ninth spare year. He can never catch her at home.',
  'Чашка для гостя': "The Guest's Cup",
  'Ваши встречи она считать бросила. Костяшки кончились гораздо раньше.':
    'She gave up counting her meetings with you. The beads ran out long before.',
})
