// The English of shade.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Застывшая гостья': 'Chilled Guest',
  'Зонтик до дверей': 'Umbrella to the Door',
  'Посидите ещё': 'Do Stay a Little',
  'Никуда не спешит': 'In No Hurry',
  'Четырнадцать лет собирается уходить из гостей. Пальто надето, осталось попрощаться.':
    'Has been about to leave the party for fourteen years. Her coat is on; she only has to say goodbye.',
  'Застывшая хранительница': 'Chilled Keeper',
  'Веер полуночи': 'Midnight Fan',
  'Последний обход': 'Last Round',
  'Стережёт дверь, за которой давно нет дома. Ключ у неё с собой.':
    'Guards a door that has long had no house behind it. She carries the key.',
  'Застывший кочегар': 'Chilled Boilerman',
  'Уголь с лопаты': 'Coal off the Shovel',
  'Открыть топку': 'Open the Firebox',
  'В ту ночь он не бросил котёл. Котёл погас, кочегар ещё горит.':
    'That night he did not leave his boiler. The boiler went out; the man still burns.',
  'Застывший дворник': 'Chilled Sweeper',
  'Лопатой сверху': 'Shovel from Above',
  'Намести сугроб': 'Heap a Snowdrift',
  'Скинуть снег с крыши': 'Clear the Roof',
  'Чистит улицу от того же снега, что и тогда. Снега не становится меньше.':
    'Clears the street of the same snow as then. There is never less of it.',
})
