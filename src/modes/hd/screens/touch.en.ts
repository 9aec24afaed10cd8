// The English of the touch screen's keys.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Ульта: 'Ult',
  Лавка: 'Shop',
  Возврат: 'Recall',
  Волна: 'Wave',
  Метка: 'Ping',
  Фразы: 'Emotes',
})
