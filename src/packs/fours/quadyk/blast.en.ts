// The English of Quadyk in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'рыцарь-новобранец': 'recruit knight',
  Отзывчивость: 'Helpfulness',
  'ДОБРЫХ ДЕЛ: 1 ИЗ 1': 'GOOD DEEDS: 1 OF 1',
  'Верните даму! Доброе дело номер два!': 'Return the lady! Good deed number two!',
  'И тут он упал на мой меч. Чисто случайно.': 'And then he fell on my sword. Pure accident.',
  'Доброе дело номер три: вступить к вам. Вы ведь посчитаете?': 'Good deed number three: joining you. You will count it, right?',
})
