// The English of patrol.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Дозорный Блокилос': 'Blokilos Patroller',
  'Обход по уставу': 'Rounds by the Book',
  'Выполняет приказ капитана. Капитан клянётся, что молчал.':
    "Carries out the captain's orders. The captain swears he never said a word.",
})
