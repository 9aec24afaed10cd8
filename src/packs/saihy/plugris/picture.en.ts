// The English of Plugris's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Старая переправа': 'The Old Crossing',
  'Деревянный столб': 'Wooden Post',
  'Здесь её учил бить ногой старый паромщик. Брал по котлете за урок.':
    'An old ferryman taught her to kick here. He charged a meatball a lesson.',
  Перекладина: 'Crossbar',
  'Бить велел выше перекладины: «Достанешь — будешь сильная насовсем».':
    'Kick above the bar, he said: “Reach it, and you will be strong for good.”',
  'Вечернее небо': 'Evening Sky',
  'В двенадцать лет она достала. Он сказал: «Я имел в виду вон ту звезду».':
    'At twelve she reached it. He said: “I meant that star there.”',
  'Песок у воды': 'Sand by the Water',
  'Потом построили мост, и старик уехал. Песок у столба так и утоптан.':
    'Then the bridge was built and the old man left. The sand is still trodden.',
  'Зелёный берег': 'Green Bank',
  'Каждый вечер у неё остаётся лишний обед. Она смотрит на тот берег.':
    'Every evening she has a dinner left over. She looks at the far bank.',
  'Тихая река': 'Quiet River',
  'Она давно поняла: он просто не любил ужинать один. И всё равно прыгает.':
    'She knows by now that he just hated eating alone. She still jumps for it.',
})
