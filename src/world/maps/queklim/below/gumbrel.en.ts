// The English of gumbrel.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Гранд-отель держит номер для своих. Своих принимают в Вуртаны.':
    'The Grand Hotel keeps its room for friends of the house. It is the Vurtany who decide who is one.',
  'За дверью бьют в сковороду. Раунд ещё идёт.': 'Behind the door somebody is banging a frying pan. The round is still on.',
  'Клеть не едет. Пропуск в Кестроду даёт Вегикс.': "The cage isn't moving. Ask Vegyx for a pass to Kestroda.",
  'Дорогу на Кемрит сторожит Калвосс. Одних не пускают.': 'Kalvoss guards the road to Kemrith. Nobody may go alone.',
  'Ход наверх завален. С той стороны тоже стучат.': 'The way up is blocked. Somebody is knocking on the other side too.',
  'Суп! Горячий, честное слово!': "Soup! It's hot, I swear!",
  'Тёплый. Тёплый суп!': 'Warm. Warm soup!',
  'Раз лампа, два лампа...': 'One lamp, two lamps...',
  'Опять сбилась.': 'Lost count again.',
  Репродуктор: 'Loudspeaker',
  'Ящик фокусника': "Conjuror's box",
  Тепломат: 'Heat machine',
  Клеть: 'Cage',
  'Дорога на Кемрит': 'Road to Kemrith',
})
