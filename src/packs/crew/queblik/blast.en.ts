// The English of Queblik in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  торговец: 'merchant',
  'БЛАНК ПРОДАН': 'FORM SOLD',
  РАСПРОДАЖА: 'SALE',
  'Святая вода! Почти новая!': 'Holy water! Hardly used!',
  'Из моего храма?!': 'From my temple?!',
  'Моль в подарок. Кошелёк — десять.': 'The moths are free. The wallet is ten.',
  'Вступил бесплатно. Место в очереди продал. Дважды.': 'Joining was free. I sold my place in the queue. Twice.',
})
