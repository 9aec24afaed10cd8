// The English of menu.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Украшения для смартфона': 'Phone Decor',
  Промокод: 'Promo Code',
})
