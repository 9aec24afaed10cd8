// The English of the Glaiklor Path's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'НАВЫК ГЛАЙКЛОР': 'GLAIKLOR SKILL',
  'Ни разу не проигрывал. Чисто случайно.': 'Never lost once. Purely by accident.',
  'КАМЕНЬ…': 'ROCK…',
  'НОЖНИЦЫ…': 'SCISSORS…',
  'БУМАГА!': 'PAPER!',
  ПЛОЛОК: 'PLOLOK',
  'Ха-ха-ха! Некому шутить? Тогда я сам!': 'Ha-ha-ha! No jokers left? Allow me!',
  'Плолок выходит на сцену': 'Plolok takes the stage',
})
