// The English of Queblik in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  торговец: 'merchant',
  Связи: 'Connections',
  'БЛАНК ПРОДАН': 'FORM SOLD',
  РАСПРОДАЖА: 'SALE',
  'Это вода из моего храма!': 'This is water from my temple!',
  'Моль в подарок. Кошелёк — десять.': 'The moths are free. The wallet is ten.',
  'Вступил бесплатно. Место в очереди продал за сорок.': 'Joining was free. I sold my place in the queue for forty.',
})
