// The English of Klehogyth's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доска в Обители': 'The Board in the Abode',
  'Партия на доске': 'The Game on the Board',
  'Уходя спать, он оставляет на доске партию. Утром камни стоят иначе.':
    'He leaves a game on the board at bedtime. By morning the stones have moved.',
  'Сторожевые башни': 'Watchtowers',
  'Стража клянётся: ночью никто не входил. Генерал впервые не выспался.':
    'The guards swear nobody came in. For the first time, the general lost sleep.',
  'Белые камни': 'White Stones',
  'Под подозрение попал чиж. Чижа отпустили, но ходы стали только сильнее.':
    'Suspicion fell on the finch. It was let go, and the moves only got stronger.',
  'Фонарь на ветру': 'A Lantern in the Wind',
  'Ветер тоже оправдан. Три года генерал отступал и был совершенно счастлив.':
    'The wind was cleared too. For three years he retreated, perfectly happy.',
  'Чёрные камни': 'Black Stones',
  'Это уборщица. Она смахивала пыль и ставила камни обратно как красивее.':
    'It was the cleaner. She dusted, and put the stones back the prettiest way.',
  'Низкий стол': 'The Low Table',
  'Он ничего ей не сказал. Только каждый вечер нарочно пылит на доску.':
    'He never told her. He just sprinkles a little dust on the board each night.',
})
