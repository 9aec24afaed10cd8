// The English of Todrem's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вуртаны! Захватываем конвекцию!': 'Vurtany! We are conquering the convection!',
  'Под столом никого! Я проверила!': 'Nobody under the table! I checked!',
  'Великий Мрак! И Великий Бур!': 'The Great Gloom! And the Great Drill!',
  'Великий Мрак победила. Приз принимает печеньем.': 'The Great Gloom has won. She takes her prize in biscuits.',
})
