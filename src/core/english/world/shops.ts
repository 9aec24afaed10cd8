// Offers of the shops.
import { addEnDict } from '../record.ts'

addEnDict({
  'В наличии: 4.': 'In stock: 4.',
  Путь: 'Path',
  'Отладка: +1600 нефрита': 'Debug: +1600 jade',
})
