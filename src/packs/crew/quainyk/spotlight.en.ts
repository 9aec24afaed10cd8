// The English of Quainyk's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  КОФЕ: 'COFFEE',
  'только чёрный': 'black, or none',
  щёлк: 'click',
  'Остановка «Кофе». Стоим четыре чашки.': 'This stop: Coffee. Waiting time: four cups.',
  'Отставить кофе! Ещё раз: ОТСТАВИТЬ!': 'Drop that coffee! I repeat: DROP IT!',
  'Темно? Значит, тоннель. Чиним на ходу.': 'Dark? Must be a tunnel. Repairs as we go.',
  'До сцены полчашки. Прибыли.': 'Half a cup to the stage. Now arriving.',
  'Следующая станция далеко. Кофе хватит всем. Желающих пока ноль.':
    'The next station is far. Coffee for everyone. Takers so far: none.',
})
