// The English of Plugris's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Старая переправа': 'The Old Crossing',
  'Лишний обед': 'The Spare Dinner',
  'Каждый вечер у неё остаётся один лишний обед. Говорит, обсчиталась.':
    'Every evening she has one dinner left over. She says she miscounted.',
  'Столб с зарубками': 'Notched Post',
  'Здесь её учил бить ногой старый паромщик. Брал по котлете за урок.':
    'An old ferryman taught her to kick here. He charged a meatball a lesson.',
  'Змей на бечёвке': 'Kite on a String',
  'Он поднимал змея всё выше: «Достанешь — будешь сильная насовсем».':
    'He flew the kite ever higher: “Reach it, and you will be strong for good.”',
  'Вон та звезда': 'That Star There',
  'В двенадцать лет она достала. Он сказал: «Я имел в виду вон ту звезду».':
    'At twelve she reached it. He said: “I meant that star there.”',
  'Фонарь паромщика': 'The Ferryman’s Lamp',
  'Потом построили мост, и старик уехал. Фонарь она зажигает сама.':
    'Then the bridge was built and the old man left. She lights the lamp herself.',
  'Пустой паром': 'Empty Ferry',
  'Она давно поняла: он просто не любил ужинать один. И всё равно прыгает.':
    'She knows by now that he just hated eating alone. She still jumps for it.',
})
