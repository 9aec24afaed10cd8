// The English of Baifam in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  следопыт: 'tracker',
  'СПАСАЕТ ДО ШЕСТИ': 'RESCUES UNTIL SIX',
  'Приём. Вижу двоих, синие. Бросаю тушёнку.': 'Come in. I see two, both blue. Deploying stew.',
  'Приём. Маг разрядился. Заряжаю шоколадом.': 'Come in. The mage is flat. Recharging with chocolate.',
  'Можно ещё взрыв!': 'Ready for another boom!',
  'Приём. Все тёплые. Стало людно. Ухожу в метель. Конец связи.':
    'Come in. Everyone is warm. It got crowded. Heading into the blizzard. Over and out.',
})
