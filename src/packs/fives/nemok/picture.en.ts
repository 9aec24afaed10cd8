// The English of Nemok's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лиловая ночь': 'The Violet Night',
  'Зонт она берёт не для себя. Кто сегодня промок, ей известно с детства.':
    'The umbrella is not for her. She has always known who got wet today.',
  'Знаки на кольцах': 'Signs on the Rings',
  'На кольцах не судьбы мира. Там отмечено, сколько встреч осталось с каждым.':
    "They do not count the world's fate, but the meetings left with each person.",
  'Малое кольцо': 'The Small Ring',
  'С кем осталось мало, с теми она особенно ворчлива. Чтобы не догадались.':
    'She is grumpiest with those who have few left. So that they will not guess.',
  'Розовое кольцо': 'The Pink Ring',
  'Последнюю встречу она всякий раз переносит. Коллегия думает: капризы.':
    'She always reschedules the last meeting. The Board puts it down to whims.',
  'Большое кольцо': 'The Great Ring',
  'Так один старый почтальон живёт девятый лишний год. Всё не застанет её.':
    'One old postman is in his ninth spare year. He can never catch her at home.',
  'Девяносто звёзд': 'Ninety Stars',
  'Ваши встречи она считать бросила. Звёзды кончились гораздо раньше.':
    'She gave up counting her meetings with you. The stars ran out long before.',
})
