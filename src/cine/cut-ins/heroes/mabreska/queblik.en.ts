// The English of Queblik's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Доставка за ваш счёт!': 'Cash on delivery!',
  'Пробник бесплатно!': 'First sample is free!',
})
