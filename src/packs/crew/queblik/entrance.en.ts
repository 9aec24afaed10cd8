// The English of Queblik's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Не ваш билетик? Нашёл бесплатно. Возврат — сорок кредитов, я прилагаюсь.':
    'Is this your ticket? Finding it was free. Returning it is forty credits, with me thrown in.',
})
