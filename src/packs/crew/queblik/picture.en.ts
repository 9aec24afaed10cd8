// The English of Queblik's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лавка слухов': 'The Rumour Shop',
  Сугроб: 'Snowdrift',
  'Сапог в сугробе — приманка. Кто кинется откапывать, попадает в список.':
    'The boot in the drift is bait. Whoever runs to dig goes on a list.',
  Консервы: 'Tinned Food',
  'Людям из списка он вечно продаёт тушёнку по цене гороха. По ошибке.':
    'To those on the list he keeps selling stew at the price of peas. By mistake.',
  'Вывеска со слухами': 'Sign of Rumours',
  'О них он распускает хорошие слухи. Двое так нашли работу, один — жену.':
    'He spreads good rumours about them. Two found work that way, one a wife.',
  'Карта города': 'Map of the City',
  'Их дома отмечены на карте. Говорит, это адреса простаков, товар на вырост.':
    'Their homes are on his map. Just a register of easy marks, he says.',
  'Дымовая шашка': 'Smoke Bomb',
  'Если кто-то из них догадывается и идёт благодарить, есть шашка.':
    'If one of them works it out and comes to thank him, there is the smoke bomb.',
  'Большой бабах': 'The Great Blast',
  'Когда копать прибежала вся улица, у него «случайно» взорвался весь салют.':
    'The day the whole street came to dig, all his fireworks went off "by accident".',
})
