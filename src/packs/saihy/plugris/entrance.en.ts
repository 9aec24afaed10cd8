// The English of Plugris's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доставка! Одна Плугрис, порция двойная. Дверь сама упала.': 'Delivery! One Plugris, double helping. The door fell by itself.',
})
