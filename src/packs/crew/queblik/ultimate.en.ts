// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доставка за ваш счёт!': 'Cash on delivery!',
})
