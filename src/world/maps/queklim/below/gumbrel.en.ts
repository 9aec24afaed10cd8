// The English of gumbrel.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Гранд-отель держит номер для своих. Своих принимают в Вуртаны.':
    'The Grand Hotel keeps its room for friends of the house. It is the Vurtany who decide who is one.',
  'За дверью бьют в сковороду. Раунд ещё идёт.': 'Behind the door somebody is banging a frying pan. The round is still on.',
  'Клеть не едет. Пропуск в Кестрода даёт Вегикс.': "The cage isn't moving. Ask Vegyx for a pass to Kestroda.",
  'Дорогу на Кемрит сторожит Калвосс. Одних не пускают.': 'Kalvoss guards the road to Kemrith. Nobody may go alone.',
  'Ход наверх завален. С той стороны тоже стучат.': 'The way up is blocked. Somebody is knocking on the other side too.',
  'Суп! Горячий, честное слово!': "Soup! It's hot, I swear!",
  'Тёплый. Тёплый суп!': 'Warm. Warm soup!',
  Соседка: 'Neighbour',
  'Грейтесь у ямы, пока светит. Внизу лампы гаснут, а тут ещё ничего.':
    "Warm yourselves at the pit while it's lit. The lamps are going out below, but up here it isn't too bad yet.",
  'Раз лампа, два лампа...': 'One lamp, two lamps...',
  'Вчера их было больше.': 'There were more of them yesterday.',
  'Еду в клети стоя. Сяду, так усну. Усну, так проеду.':
    "I stand in the cage. If I sit down, I'll fall asleep, and if I fall asleep, I'll miss my stop.",
  Кузнец: 'Smith',
  'Кую подковы. Лошадей внизу нет, зато подковы какие!':
    'I make horseshoes. There are no horses down here. But just look at these horseshoes!',
  Тепломат: 'Heat machine',
  'Щель для жетонов. Над ней надпись: «Один жетон, один час. Дуть на руки бесплатно».':
    'A slot for tokens. Above it: "One token, one hour. Blowing on your hands is free".',
  Клеть: 'Cage',
  'Дорога на Кемрит': 'Road to Kemrith',
})
