// The English of Quainyk's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  КОФЕ: 'COFFEE',
  'только чёрный': 'black, or none',
  щёлк: 'click',
  'Остановка «Кофе». Стоим четыре чашки.': 'This stop is Coffee. We wait here for four cups.',
  'Отставить кофе! Ещё раз: ОТСТАВИТЬ!': 'Drop that coffee! Once more: DROP IT!',
  'Темно? Значит, тоннель. Чиним на ходу.': 'Dark? Then it is a tunnel. We mend it as we go.',
  'До сцены полчашки. Прибыли.': 'Half a cup to the stage. And we have arrived.',
  'Следующая станция далеко. Кофе хватит всем, желающих меньше.':
    'The next station is far. There is coffee for everyone, and so far no takers.',
})
